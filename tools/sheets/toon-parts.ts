// Every part of the character tables, worn by somebody plain: a child, or an animal for what grows
// on animals.
import {
  drawToon,
  PARTS,
  type PartGroup,
  SHEET_H,
  SHEET_W,
  type ToonSpec,
} from '../../app/code/stickers/toons/rig'
import type { SheetSource } from './sources'
import '../../app/code/stickers/toons/parts'

const SCALE = 0.6

/**
 * Wears neither hat nor deco, so that a part added by WEARERS is the only one of its group.
 */
const CHILD: ToonSpec = {
  id: 'child',
  name: '',
  hair: { style: 'short', color: '#8a5a2b' },
  outfit: { top: '#5b7bff', bottom: '#3c3566', shoes: '#ff4757' },
}
const ANIMAL: ToonSpec = { id: 'animal', name: '', fur: '#e0a05a', ears: { type: 'round' } }

/**
 * The Record type demands an entry for every PartGroup, so a new group fails to compile until
 * somebody wears it.
 */
const WEARERS: Record<PartGroup, (type: string) => ToonSpec> = {
  hair: style => ({ ...CHILD, hair: { style, color: '#c98a3c' } }),
  hat: hat => ({ ...CHILD, hat }),
  // The outfit is spread again because a bare outfit with deco would replace the whole object and
  // lose top, bottom and shoes.
  deco: deco => ({ ...CHILD, outfit: { ...CHILD.outfit, deco } }),
  held: held => ({ ...CHILD, held }),
  ears: type => ({ ...ANIMAL, ears: { type } }),
  muzzle: type => ({ ...ANIMAL, muzzle: { type } }),
  tail: type => ({ ...ANIMAL, tail: { type } }),
  marks: type => ({ ...ANIMAL, marks: [{ type }] }),
  extra: extra => ({ ...CHILD, extras: [extra] }),
}

const groups = Object.keys(WEARERS) as PartGroup[]

export default {
  width: SHEET_W * SCALE,
  height: SHEET_H * SCALE,
  columns: 8,
  background: '#cfe8ff',
  // PARTS is read when the items are asked for, after the imports have run. Groups follow the key
  // order of WEARERS.
  items: () =>
    groups.flatMap(group =>
      [...PARTS[group].keys()].map(name => ({
        name: `${group} ${name}`,
        draw(ctx) {
          ctx.scale(SCALE, SCALE)
          drawToon(ctx, WEARERS[group](name))
        },
      })),
    ),
} satisfies SheetSource
