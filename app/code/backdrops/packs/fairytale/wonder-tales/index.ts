// The fairy tales from the mermaid's rock to the swans' lake, in the picker's order.
import { addBackdrops } from '../../../library'
import { chickenLegHut } from './chicken-leg-hut'
import { christmasParlour } from './christmas-parlour'
import { goldenAppleGarden } from './golden-apples'
import { lilyPond } from './lily-pond'
import { mermaidRock } from './mermaid-rock'
import { rabbitHole } from './rabbit-hole'
import { roseTreeGarden } from './rose-trees'
import { crookedTown, parade } from './streets'
import { swanLake } from './swan-lake'
import { teaParty } from './tea-party'
import { woodcarversWorkshop } from './woodcarver'

addBackdrops('fairytale', [
  { id: 'mermaid-rock', name: 'Rock by the sea', draw: mermaidRock },
  { id: 'thumbelina-pond', name: 'On a lily pad', draw: lilyPond },
  { id: 'pied-piper-town', name: 'Crooked town by the river', draw: crookedTown },
  { id: 'emperors-parade', name: 'Street decked for a parade', draw: parade },
  { id: 'chicken-leg-hut', name: 'Hut on chicken legs', draw: chickenLegHut },
  { id: 'golden-apple-garden', name: 'Garden of golden apples', draw: goldenAppleGarden },
  { id: 'wonderland-tea-table', name: 'Tea party under a tree', draw: teaParty },
  { id: 'rabbit-hole', name: 'Down the rabbit hole', draw: rabbitHole },
  { id: 'rose-tree-garden', name: 'Garden of rose trees', draw: roseTreeGarden },
  { id: 'woodcarvers-workshop', name: "Woodcarver's workshop", draw: woodcarversWorkshop },
  { id: 'christmas-parlour', name: 'Parlour on Christmas Eve', draw: christmasParlour },
  { id: 'swan-lake', name: 'Moonlit lake', draw: swanLake },
])
