// Every part of every pack of characters, with its default choices and in all looks, worn by somebody plain:
// a child, or an animal for what animals have. The groups are the part tables, and emblem, charge and split.
import '../../app/code/stickers/catalog'
import { makeCanvas } from '../../app/code/core/canvas'
import { trimCanvas } from '../../app/code/stickers/sprites'
import {
  CHARGE_NAMES,
  drawCharge,
  drawEmblem,
  EMBLEM_NAMES,
  GOLD,
  SPLIT_NAMES,
} from '../../app/code/stickers/toons/people/kit'
import {
  addParts,
  drawToon,
  LOOKS,
  PARTS,
  type PartGroup,
  type PartRef,
  SHEET_H,
  SHEET_W,
  type ToonSpec,
} from '../../app/code/stickers/toons/rig'
import type { SheetSize, SheetSource } from './sources'

interface Worn {
  id: string
  group: string
  spec: ToonSpec
}

/** Any characters, registered or not, in all looks: also for trying a part with other choices. */
export const wornSheets =
  (wearers: readonly Worn[]) =>
  (size: SheetSize): SheetSource => {
    const scale = size === 'full' ? 1 : 0.55
    const [width, height] = size === 'small' ? [120, 120] : [SHEET_W * scale, SHEET_H * scale].map(Math.round)

    function show(ctx: CanvasRenderingContext2D, spec: ToonSpec, look: string) {
      const sheet = makeCanvas(SHEET_W, SHEET_H, { willReadFrequently: true })
      drawToon(sheet.ctx, spec, look)
      const picture = (size === 'small' && trimCanvas(sheet.canvas, 12)) || sheet.canvas
      const k = Math.min(width / picture.width, height / picture.height)
      ctx.imageSmoothingQuality = 'high'
      ctx.drawImage(picture, (width - k * picture.width) / 2, 0, k * picture.width, k * picture.height)
    }

    return {
      width,
      height,
      columns: Math.floor(1920 / width),
      background: '#cfe8ff',
      items: () =>
        wearers.flatMap(({ id, group, spec }) =>
          [...LOOKS.keys()].map(look => ({
            name: `${group} ${id} ${look}`.trim(),
            id,
            group,
            look,
            draw: ctx => show(ctx, spec, look),
          })),
        ),
    }
  }

const dressed = (wearer: ToonSpec, deco: PartRef) => ({ ...wearer, outfit: { ...wearer.outfit, deco } })

const WEARING: Record<PartGroup, (wearer: ToonSpec, type: string) => ToonSpec> = {
  hair: (wearer, style) => ({ ...wearer, hair: { style, color: '#c98a3c' } }),
  hat: (wearer, hat) => ({ ...wearer, hat }),
  deco: dressed,
  held: (wearer, held) => ({ ...wearer, held }),
  ears: (wearer, type) => ({ ...wearer, ears: { type } }),
  muzzle: (wearer, type) => ({ ...wearer, muzzle: { type } }),
  tail: (wearer, type) => ({ ...wearer, tail: { type } }),
  marks: (wearer, type) => ({ ...wearer, marks: [{ type }] }),
  extra: (wearer, extra) => ({ ...wearer, extras: [extra] }),
}

const REGISTERED = (Object.keys(WEARING) as PartGroup[]).flatMap(group =>
  [...PARTS[group].keys()].map(id => ({ id, group })),
)

/** The ears and marks that people have; all others grow on animals. */
const HUMAN = ['elf', 'freckles', 'eye-mask', 'rosy', 'whiskers', 'clown', 'stubble']

const isForAnimals = (group: PartGroup, id: string) =>
  /^palf?-/.test(id) || (['ears', 'muzzle', 'tail', 'marks'].includes(group) && !HUMAN.includes(id))

addParts('extra', {
  /** An emblem or a charge on the chest, and large in the empty corner above. */
  'sheet-picture': {
    torso(g, m, _spec, _pose, { name, charge }: { name: string; charge?: boolean }) {
      const draw = charge ? drawCharge : drawEmblem
      draw(g, name, m.cx, m.shoulderY + 0.5 * m.torsoH, charge ? 22 : 16, GOLD)
      g.at(70, 66, () => draw(g, name, 0, 0, 22, GOLD), { s: 2.4 })
    },
  },
})

/** All parts on this person, or on this animal. */
export function partsOn(person: ToonSpec, animal: ToonSpec): Worn[] {
  const picture = (group: string) => (id: string) => ({
    id,
    group,
    spec: { ...person, extras: [{ type: 'sheet-picture', name: id, charge: group === 'charge' }] },
  })
  return [
    ...REGISTERED.map(({ id, group }) => {
      const shirt = group === 'deco' ? { outfit: { top: '#5b7bff' } } : {}
      return {
        id,
        group,
        spec: WEARING[group](isForAnimals(group, id) ? { ...animal, ...shirt } : person, id),
      }
    }),
    ...EMBLEM_NAMES.map(picture('emblem')),
    ...CHARGE_NAMES.map(picture('charge')),
    ...SPLIT_NAMES.map(id => ({
      id,
      group: 'split',
      spec: dressed(person, { type: 'court-surcoat', split: id }),
    })),
  ]
}

export const CHILD: ToonSpec = {
  id: 'child',
  name: '',
  hair: { style: 'short', color: '#8a5a2b' },
  outfit: { top: '#5b7bff', bottom: '#3c3566', shoes: '#ff4757' },
}

export const ANIMAL: ToonSpec = { id: 'animal', name: '', fur: '#e0a05a', ears: { type: 'round' } }

export default wornSheets(partsOn(CHILD, ANIMAL))
