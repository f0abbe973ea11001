// What dogs and cats leave behind: a bone, a fish's skeleton and muddy paw prints.
import { C, CX, FLAT, INK, joined, type Pen, type Point, scaled, sticks, TAU, type Tracer, tilted } from '../kit'

const BONE = '#fff3dc'
const BONE_SHADE = '#ead7ae'
const MUD = '#7d4e2a'

export function bone(g: Pen) {
  const ends = [CX - 134, CX + 134]
  const knobs = ends.flatMap(x => [189, 251].map((y): Tracer => ctx => ctx.arc(x, y, 40, 0, TAU)))
  tilted(g, CX, 220, -0.5, () => {
    joined(g, [ctx => ctx.rect(CX - 134, 193, 268, 54), ...knobs], BONE)
    g.line([[CX - 96, 237], [CX + 96, 237]], BONE_SHADE, 9)
    for (const x of ends) g.path(ctx => ctx.arc(x, 251, 29, 0.25, 2.3), null, { lw: 9, ink: BONE_SHADE })
  })
}

export function fishBone(g: Pen) {
  const ribs = [[206, 76], [252, 66], [298, 54], [340, 40]].map(
    ([x, reach]): Point[] => [[x + 18, 220 - reach], [x, 220], [x + 18, 220 + reach]],
  )
  const head: Point[] = [[52, 228], [84, 182], [134, 156], [172, 160], [182, 220], [172, 280], [132, 285], [84, 266]]
  tilted(g, CX, 220, -0.12, () => {
    sticks(g, [[[150, 220], [384, 220]], ...ribs], BONE, 12, g.lw)
    g.poly([[378, 220], [436, 160], [420, 220], [436, 280]], BONE)
    g.blob(head, BONE, { tension: 0.8 })
    g.circle(120, 204, 17, C.night, FLAT)
    g.line([[60, 244], [98, 252]], INK, 4.5)
  })
}

export function footprints(g: Pen) {
  for (const [x, y] of [[108, 329], [258, 261], [320, 109]]) scaled(g, x, y, 1.3, pawPrint, { rot: 0.77, lw: 5.5 })
}

function pawPrint(g: Pen) {
  const pad: Point[] = [[0, -22], [19, -11], [36, 20], [25, 41], [0, 36], [-25, 41], [-36, 20], [-19, -11]]
  g.blob(pad, MUD, { tension: 0.9 })
  g.mirror(0, () => {
    g.ellipse(40, -28, 12, 16.5, MUD, { rot: 0.5 })
    g.ellipse(15, -52, 12, 16.5, MUD, { rot: 0.16 })
  })
}
