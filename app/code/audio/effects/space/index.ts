// Space and robots: ray guns, starships, machines and whoever lives out there, in the picker's order.
import { addPack } from '../kit'
import { blaster, forceField, glitch, radar, rayGun, redAlert, scanner } from './battle-stations'
import { computer, powerOff, powerOn, radioBeep, robotWalk, satellite, servo } from './machines'
import { airlock, spaceHum, teleporter, tractorBeam } from './on-board'
import { alienTalk, meteor, moonBounce } from './planets'
import { flyBy, hyperspace, liftOff, warpDrive } from './starships'

addPack('space', [
  { id: 'blaster', name: 'Blaster', icon: '🎯', len: 0.55, fn: blaster },
  { id: 'rayGun', name: 'Pew pew pew', icon: '💥', len: 0.8, fn: rayGun },
  { id: 'redAlert', name: 'Red alert', icon: '🔴', len: 2.4, fn: redAlert },
  { id: 'radar', name: 'Radar ping', icon: '📡', len: 2, fn: radar },
  { id: 'scanner', name: 'Scanner', icon: '🔦', len: 1.6, fn: scanner },
  { id: 'forceField', name: 'Force field', icon: '🛡️', len: 2.2, fn: forceField },
  { id: 'glitch', name: 'Glitch', icon: '📺', len: 0.9, fn: glitch },

  { id: 'warpDrive', name: 'Warp drive', icon: '🌌', len: 2.6, fn: warpDrive },
  { id: 'hyperspace', name: 'Hyperspace', icon: '💫', len: 2, fn: hyperspace },
  { id: 'flyBy', name: 'Spaceship', icon: '🪐', len: 2.2, fn: flyBy },
  { id: 'liftOff', name: '3, 2, 1, lift-off!', icon: '⏱️', len: 3.2, fn: liftOff },
  { id: 'meteor', name: 'Meteor', icon: '☄️', len: 2.2, fn: meteor },
  { id: 'spaceHum', name: 'Space hum', icon: '🌑', len: 3.6, fn: spaceHum },
  { id: 'tractorBeam', name: 'Tractor beam', icon: '🧲', len: 2.3, fn: tractorBeam },
  { id: 'teleporter', name: 'Teleporter', icon: '🌀', len: 2.2, fn: teleporter },
  { id: 'airlock', name: 'Airlock door', icon: '🚪', len: 1.6, fn: airlock },

  { id: 'robotWalk', name: 'Robot walking', icon: '🦿', len: 2.2, fn: robotWalk },
  { id: 'servo', name: 'Robot arm', icon: '🦾', len: 1, fn: servo },
  { id: 'powerOn', name: 'Machine on', icon: '🔌', len: 2, fn: powerOn },
  { id: 'powerOff', name: 'Machine off', icon: '🔋', len: 2, fn: powerOff },
  { id: 'computer', name: 'Computer', icon: '🖥️', len: 1.6, fn: computer },
  { id: 'satellite', name: 'Satellite', icon: '🛰️', len: 2.2, fn: satellite },
  { id: 'radioBeep', name: 'Radio beep', icon: '📻', len: 0.9, fn: radioBeep },

  { id: 'alienTalk', name: 'Alien talking', icon: '👽', len: 1.6, fn: alienTalk },
  { id: 'moonBounce', name: 'Moon bounce', icon: '🌙', len: 2.2, fn: moonBounce },
])
