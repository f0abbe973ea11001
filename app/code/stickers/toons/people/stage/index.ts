// The playhouse: ruffs, doublets, masks and the other things of the stage, and the page of those who act and
// are acted there. Other packs borrow these parts by name, so the names never change.
import '../ancient'
import { onFace, worn } from '../kit/fitting'
import { beside } from '../kit/grips'
import { addHeld, addPeople, addPeopleParts, LUMP, STAYS_PUT } from '../kit'
import { bodice, doublet, forepart, ghost, longSleeves, motley, pompoms, ruff } from './costumes'
import { bonnet, domino, donkey, goatee, sideLocks, sideLocksBack, skullcap, tear } from './heads'
import { PLAYERS } from './players'
import { lute, mask, skull } from './props'
import { hose } from './stockings'

addPeopleParts('hat', {
  'stage-bonnet': worn(bonnet, { room: 25 }),
  'stage-skullcap': worn(skullcap, { hidesHair: true }),
})

addPeopleParts('hair', {
  'stage-side-locks': worn(sideLocks, { back: sideLocksBack, overEars: true }),
})

addPeopleParts('deco', {
  'stage-doublet': doublet,
  'stage-bodice': bodice,
  'stage-motley': motley,
})

addPeopleParts('extra', {
  'stage-hose': hose,
  'stage-forepart': forepart,
  'stage-domino': onFace(domino),
  'stage-ruff': ruff,
  'stage-tear': onFace(tear),
  'stage-long-sleeves': longSleeves,
  'stage-pompoms': pompoms,
  'stage-goatee': onFace(goatee),
  'stage-donkey': onFace(donkey),
  'stage-ghost': ghost,
})

addHeld({
  'stage-mask': [mask, { face: 'wide' }],
  'stage-skull': [beside(skull, 6, 35), LUMP],
  'stage-lute': [lute, { ...STAYS_PUT, handled: true }],
})

addPeople('Playhouse and the stage', PLAYERS)
