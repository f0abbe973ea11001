// Old papers, cloths and tiles, in the picker's order.
import { addBackdrops } from '../../../library'
import { castleStones } from './castle-stones'
import { redCurtain, tartan, wizardCloth } from './cloths'
import { dutchTiles } from './dutch-tiles'
import { greekKey } from './greek-key'
import { goldenLilies, harlequin, heraldicChecks } from './heraldry'
import { illuminatedPage } from './manuscript'
import { mosaic } from './mosaic'
import { parchment } from './props'
import { seaChart } from './sea-chart'
import { thousandFlowers } from './thousand-flowers'

addBackdrops('paper', [
  { id: 'paper-parchment', name: 'Old parchment', draw: s => parchment(s, { stains: 8 }) },
  { id: 'paper-sea-chart', name: 'Old sea chart', draw: seaChart },
  { id: 'paper-fleur-de-lis', name: 'Golden lilies', draw: goldenLilies },
  { id: 'paper-heraldic-checks', name: 'Heraldic checks', draw: heraldicChecks },
  { id: 'paper-harlequin', name: 'Harlequin diamonds', draw: harlequin },
  { id: 'paper-tartan', name: 'Tartan', draw: tartan },
  { id: 'paper-greek-key', name: 'Greek key border', draw: greekKey },
  { id: 'paper-mosaic', name: 'Roman mosaic', draw: mosaic },
  { id: 'paper-dutch-tiles', name: 'Blue and white tiles', draw: dutchTiles },
  { id: 'paper-thousand-flowers', name: 'Thousand flowers', draw: thousandFlowers },
  { id: 'paper-manuscript', name: 'Illuminated page', draw: illuminatedPage },
  { id: 'paper-castle-stones', name: 'Castle stones', draw: castleStones },
  { id: 'paper-curtain', name: 'Red curtain', draw: redCurtain },
  { id: 'paper-wizard-cloth', name: "Wizard's cloth", draw: wizardCloth },
])
