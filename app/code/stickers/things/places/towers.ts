// Towers of stone: a castle's tower, its gatehouse and a lighthouse.
import {
  arch, battlements, beam, C, CX, cut, FLAT, GROUND, glow, grassBeside, HOLLOW, INK, lighter, mound, type Pen, panel,
  pillarShade, shaped, sticks, stonework, type Tracer, traceArch, wash,
} from '../kit'
import { DARK, doorKnob, FAINT, gleam, LAMPLIGHT, ROOF_RED } from './props'

const STRAP_IRON = '#5b6677'
const DARK_STONE = '#a1a5b8'

/** A wall of blocks from y down to the ground, some of them dark. */
function masonry(g: Pen, x: number, y: number, w: number, seed: number, dark: readonly number[] = []) {
  panel(g, x, y, w, GROUND - y, 3, C.stone, () => {
    stonework(g, x, y, w, GROUND - y, seed, C.stone, { bold: { color: DARK_STONE, blocks: dark } })
    pillarShade(g, x, y, w, GROUND)
  })
}

function slit(g: Pen, x: number, top: number, w: number, h: number) {
  g.rect(x - w / 2, top, w, h, w / 2, HOLLOW, { lw: 5 })
}

function strap(g: Pen, y: number, w: number) {
  g.rect(CX - w / 2, y, w, 11, 2, STRAP_IRON, { lw: 3.5 })
}

export function castleTower(g: Pen) {
  g.rect(CX - 6, 22, 12, 84, 5, C.woodDark, { lw: 5 })
  g.poly([[248, 28], [312, 48], [248, 70]], C.red, { lw: 5.5 })

  masonry(g, 164, 150, 152, 6, [1, 3, 8, 10, 15, 20, 21])
  battlements(g, 146, 124, 188, C.stone, 3)
  slit(g, CX, 194, 26, 62)

  shaped(g, ctx => traceArch(ctx, CX, GROUND, 70, 100), C.wood, () => {
    g.path('M228 320 V420 M252 320 V420', null, FAINT)
    for (const y of [350, 394]) strap(g, y, 80)
  })
  doorKnob(g, 260, 378)

  grassBeside(g, 150, 332)
}

export function castleGate(g: Pen, look: string) {
  const towers: [x: number, dark: number[]][] = [[96, [1, 5, 11, 15, 19]], [384, [1, 6, 12, 13, 16]]]

  for (const [x] of towers) {
    g.rect(x - 5, 22, 10, 50, 4, C.woodDark, { lw: 4.5 })
    g.poly([[x + 7, 25], [x + 45, 37], [x + 7, 50]], C.yellow, { lw: 5 })
  }

  masonry(g, 132, 222, 216, 12)
  battlements(g, 140, 196, 200, C.stone, 3)

  for (const [x, dark] of towers) {
    masonry(g, x - 48, 150, 96, x, dark)
    slit(g, x, 196, 22, 52)
    g.poly([[x - 60, 154], [x, 62], [x + 60, 154]], ROOF_RED)
    g.path(`M${x - 10} 98 L${x - 35} 138`, null, gleam(6))
  }

  arch(g, CX, GROUND, 152, 184, lighter(C.stone, 0.07))
  const wayIn: Tracer = ctx => traceArch(ctx, CX, GROUND, 116, 160)
  if (look === 'open') shaped(g, wayIn, HOLLOW, () => openPassage(g))
  else shaped(g, wayIn, C.wood, () => shutDoors(g))
}

function shutDoors(g: Pen) {
  g.path('M201 260 V420 M220 260 V420 M260 260 V420 M279 260 V420', null, FAINT)
  g.line([[CX, 260], [CX, GROUND]], INK, 5)
  for (const y of [308, 386]) strap(g, y, 140)
  for (const x of [223, 257]) {
    g.circle(x, 354, 8, null, { lw: 10 })
    g.circle(x, 354, 8, null, { lw: 4.5, ink: C.gold })
  }
}

function openPassage(g: Pen) {
  g.poly([[182, GROUND], [208, 388], [272, 388], [298, GROUND]], '#4b3b70', FLAT)

  const bars = [196, 218, CX, 262, 284]
  sticks(g, bars.map(x => [[x, 250], [x, 296]]), C.metalDark, 5, 3)
  sticks(g, [[[176, 276], [304, 276]]], C.metalDark, 5, 3)
  for (const x of bars) g.poly([[x - 6.5, 293], [x + 6.5, 293], [x, 308]], C.metalDark, { lw: 2 })
}

export function lighthouse(g: Pen, look: string) {
  const lit = look === 'on'

  if (lit) g.mirror(CX, () => beam(g, CX, 118, [CX + 218, 52], [CX + 218, 184], LAMPLIGHT, 0.75))

  cut(g, [[186, 392], [210, 160], [270, 160], [294, 392]], C.white, () => {
    for (const y of [160, 252, 344]) g.rect(180, y, 120, 46, 0, C.red, FLAT)
    g.poly([[254, 160], [300, 160], [300, 392], [266, 392]], INK, wash(0.09))
  })
  g.rect(231, 214, 18, 30, 9, C.glass, { lw: 4.5 })
  arch(g, CX, 372, 36, 54, C.woodDark, { lw: 5.5 })
  g.circle(248, 348, 3.5, C.gold, FLAT)

  mound(g, [[136, GROUND], [152, 388], [192, 372], [CX, 364], [292, 374], [328, 390], [344, GROUND]], C.rock)
  g.path('M196 376 L204 394 L194 408 M284 388 L276 402 L286 416', null, { lw: 4, alpha: 0.4 })

  if (lit) glow(g, CX, 118, 62, LAMPLIGHT, 0.55)
  g.rect(214, 92, 52, 58, 3, lit ? LAMPLIGHT : C.glass)
  g.path('M231.5 94 V148 M248.5 94 V148', null, { lw: 3.5 })
  g.rect(194, 148, 92, 16, 6, DARK)
  g.path('M204 94 C206 35 274 35 276 94 Z', C.red)
  g.circle(CX, 42, 8, C.gold, { lw: 5 })
}
