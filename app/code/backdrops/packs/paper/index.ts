// Papers, patterns and surfaces, in the picker's order.
import { addBackdrops } from '../../library'
import { castleStones } from './olden/castle-stones'
import { redCurtain, tartan, wizardCloth } from './olden/cloths'
import { dutchTiles } from './olden/dutch-tiles'
import { greekKey } from './olden/greek-key'
import { goldenLilies, harlequin, heraldicChecks } from './olden/heraldry'
import { illuminatedPage } from './olden/manuscript'
import { mosaic } from './olden/mosaic'
import { parchment } from './olden/props'
import { seaChart } from './olden/sea-chart'
import { thousandFlowers } from './olden/thousand-flowers'
import { midnight, nightStars, plain, rainbow, sand, spotlight, sunset } from './plain/colors'
import { bubbles, clouds, confetti, flowers, hearts, leaves, rainbows, stars } from './plain/motifs'
import { candyStripes, comicBurst, honeycomb, picnicChecks, polkaDots, stripes, waves, zigzags } from './plain/patterns'
import { blackboard, brickWall, lawn, linedPaper, planks, squaredPaper } from './plain/surfaces'

addBackdrops('paper', [
  // Plain colours.
  { id: 'paper-snow', name: 'Snow', draw: plain('#ffffff', '#e3eefa', { strength: 0 }) },
  { id: 'paper-sky', name: 'Sky blue', draw: plain('#7fd0ff', '#d9f3ff') },
  { id: 'paper-ocean', name: 'Deep sea blue', draw: plain('#2a78c8', '#58aef0', { rgb: '160,220,255' }) },
  { id: 'paper-mint', name: 'Mint', draw: plain('#8fe6c6', '#d6f8ea') },
  { id: 'paper-grass', name: 'Grass green', draw: plain('#6fc953', '#a9e48c', { rgb: '230,255,200' }) },
  { id: 'paper-sunshine', name: 'Sunshine yellow', draw: plain('#ffdf4a', '#fff2a6', { x: 940, y: 200, strength: 0.45 }) },
  { id: 'paper-sand', name: 'Sand', draw: sand },
  { id: 'paper-peach', name: 'Peach', draw: plain('#ffb98e', '#ffe4cf') },
  { id: 'paper-tomato', name: 'Tomato red', draw: plain('#ee5d57', '#ff9486', { rgb: '255,200,180' }) },
  { id: 'paper-bubblegum', name: 'Bubblegum pink', draw: plain('#ff97cc', '#ffd2ea') },
  { id: 'paper-lilac', name: 'Lilac', draw: plain('#bfa8ff', '#e9defc') },
  { id: 'paper-midnight', name: 'Midnight', draw: midnight },
  { id: 'paper-sunset', name: 'Sunset', draw: sunset },
  { id: 'paper-rainbow', name: 'Rainbow', draw: rainbow },

  // Patterns.
  { id: 'paper-dots', name: 'Polka dots', draw: polkaDots },
  { id: 'paper-stripes', name: 'Stripes', draw: stripes },
  { id: 'paper-candy-stripes', name: 'Candy stripes', draw: candyStripes },
  { id: 'paper-checks', name: 'Picnic checks', draw: picnicChecks },
  { id: 'paper-zigzags', name: 'Zigzags', draw: zigzags },
  { id: 'paper-waves', name: 'Waves', draw: waves },
  { id: 'paper-hearts', name: 'Hearts', draw: hearts },
  { id: 'paper-stars', name: 'Stars', draw: stars },
  { id: 'paper-rainbows', name: 'Rainbows', draw: rainbows },
  { id: 'paper-flowers', name: 'Flowers', draw: flowers },
  { id: 'paper-clouds', name: 'Clouds', draw: clouds },
  { id: 'paper-bubbles', name: 'Bubbles', draw: bubbles },
  { id: 'paper-leaves', name: 'Leaves', draw: leaves },
  { id: 'paper-honeycomb', name: 'Honeycomb', draw: honeycomb },
  { id: 'paper-confetti', name: 'Confetti', draw: confetti },
  { id: 'paper-burst', name: 'Comic burst', draw: comicBurst },
  { id: 'paper-spotlight', name: 'Spotlight', draw: spotlight },
  { id: 'paper-starry', name: 'Night stars', draw: nightStars },

  // Surfaces.
  { id: 'paper-blackboard', name: 'Blackboard', draw: blackboard },
  { id: 'paper-squared', name: 'Squared paper', draw: squaredPaper },
  { id: 'paper-lined', name: 'Lined paper', draw: linedPaper },
  { id: 'paper-bricks', name: 'Brick wall', draw: brickWall },
  { id: 'paper-planks', name: 'Wooden planks', draw: planks },
  { id: 'paper-lawn', name: 'Lawn', draw: lawn },

  // Old papers, cloths and tiles.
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
