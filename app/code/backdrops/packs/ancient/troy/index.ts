// The backgrounds of the Trojan War, in the picker's order. They keep one map, so that a film can cut between
// them: the sea and the Greeks' camp lie on the left, and Troy on the right.
import { addBackdrops } from '../../../library'
import { troyCity } from './city'
import { beachBelowTroy, greekHarbour, openSea } from './coast'
import { troyAtDawn } from './dawn'
import { gatesAtNight } from './gates'
import { onTheWalls } from './lookout'
import { magicRiver } from './magic-river'
import { mountIda } from './mount-ida'
import { olympusFeast } from './olympus'
import { plainOfTroy } from './plain'
import { spartaHall } from './sparta'
import { tentInside } from './tent'

addBackdrops('ancient', [
  { id: 'troy-olympus-feast', name: 'Feast of the gods', draw: olympusFeast },
  { id: 'troy-mount-ida', name: 'Mount Ida', draw: mountIda },
  { id: 'troy-sparta-hall', name: 'Palace of Sparta', draw: spartaHall },
  { id: 'troy-greek-harbour', name: 'The Greek fleet gathers', draw: greekHarbour },
  { id: 'troy-open-sea', name: 'The wine-dark sea', draw: s => openSea(s) },
  { id: 'troy-thousand-ships', name: 'The wine-dark sea', draw: s => openSea(s, { fleet: true }), filmOnly: true },
  { id: 'troy-beach', name: 'Beach below Troy', draw: beachBelowTroy },
  { id: 'troy-plain', name: 'The plain of Troy', draw: s => plainOfTroy(s, { cold: false }) },
  { id: 'troy-plain-winter', name: 'The plain of Troy in winter', draw: s => plainOfTroy(s, { cold: true }) },
  { id: 'troy-on-the-walls', name: 'On the walls of Troy', draw: s => onTheWalls(s, { camp: true }) },
  { id: 'troy-before-the-war', name: 'On the walls of Troy', draw: s => onTheWalls(s, { camp: false }), filmOnly: true },
  { id: 'troy-tent-inside', name: "Inside a hero's tent", draw: tentInside },
  { id: 'troy-city', name: 'The city of Troy', draw: s => troyCity(s, { night: false }) },
  { id: 'troy-city-night', name: 'Troy at night', draw: s => troyCity(s, { night: true }) },
  { id: 'troy-gates-night', name: 'Gates of Troy at night', draw: s => gatesAtNight(s, { open: false }) },
  { id: 'troy-gates-night-open', name: 'Gates of Troy open at night', draw: s => gatesAtNight(s, { open: true }) },
  { id: 'troy-dawn-smoke', name: 'Troy at dawn', draw: troyAtDawn },
  { id: 'troy-river-styx', name: 'The magic river', draw: magicRiver },
])
