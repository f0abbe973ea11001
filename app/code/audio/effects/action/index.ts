// Crash, bang: the everyday noises of things that fall, run, ring and are worked with.
import { addPack } from '../kit'
import { biff, boink, giantStomps, glassSmash, longFall, metalClang, potsCrash, thud, tumble } from './crashes'
import { alarmClock, doorbell, doorCreak, doorSlam, floorCreak, knockKnock, phoneRing } from './doors'
import { bubbleWrap, cameraSnap, corkPop, paperRip, pourWater, squelch, tapDrip, typing } from './house'
import { ballBounce, bedSprings, footsteps, rulerTwang, runningFeet, swoop, zipUp, zoomPast } from './moves'
import { drill, hammering, sawing, scissors, sweeping } from './workshop'

addPack('action', [
  { id: 'thud', name: 'Thud', icon: '🪨', len: 0.4, fn: thud },
  { id: 'potsCrash', name: 'Pots and pans', icon: '🍳', len: 1.75, fn: potsCrash },
  { id: 'glassSmash', name: 'Smash', icon: '🪟', len: 1.2, fn: glassSmash },
  { id: 'metalClang', name: 'Clang', icon: '🔩', len: 1.5, fn: metalClang },
  { id: 'boink', name: 'Boink', icon: '🥴', len: 0.4, fn: boink },
  { id: 'biff', name: 'Biff!', icon: '🥊', len: 0.3, fn: biff },
  { id: 'tumble', name: 'Tumble', icon: '🪜', len: 1.8, fn: tumble },
  { id: 'giantStomps', name: 'Giant steps', icon: '👣', len: 2.4, fn: giantStomps },
  { id: 'longFall', name: 'Long fall', icon: '🕳️', len: 1.95, fn: longFall },

  { id: 'zoomPast', name: 'Zoom', icon: '🏎️', len: 1.25, fn: zoomPast },
  { id: 'swoop', name: 'Swoop', icon: '🦅', len: 0.85, fn: swoop },
  { id: 'zipUp', name: 'Zip up', icon: '🧥', len: 0.7, fn: zipUp },
  { id: 'footsteps', name: 'Footsteps', icon: '👞', len: 1.7, fn: footsteps },
  { id: 'runningFeet', name: 'Running', icon: '🏃', len: 1.6, fn: runningFeet },
  { id: 'ballBounce', name: 'Bouncy ball', icon: '🏀', len: 1.55, fn: ballBounce },
  { id: 'bedSprings', name: 'Bouncy bed', icon: '🛏️', len: 1.4, fn: bedSprings },
  { id: 'rulerTwang', name: 'Twang', icon: '📏', len: 1.15, fn: rulerTwang },

  { id: 'knockKnock', name: 'Knock knock', icon: '✊', len: 0.42, fn: knockKnock },
  { id: 'doorCreak', name: 'Creaky door', icon: '🗝️', len: 1.8, fn: doorCreak },
  { id: 'doorSlam', name: 'Slam', icon: '🚪', len: 0.75, fn: doorSlam },
  { id: 'floorCreak', name: 'Creaky floor', icon: '🪵', len: 1.15, fn: floorCreak },
  { id: 'doorbell', name: 'Ding-dong', icon: '🛎️', len: 1.6, fn: doorbell },
  { id: 'phoneRing', name: 'Ring ring', icon: '☎️', len: 1.65, fn: phoneRing },
  { id: 'alarmClock', name: 'Alarm clock', icon: '🔔', len: 1.9, fn: alarmClock },

  { id: 'cameraSnap', name: 'Camera', icon: '📸', len: 0.7, fn: cameraSnap },
  { id: 'typing', name: 'Typing', icon: '⌨️', len: 1.65, fn: typing },
  { id: 'pourWater', name: 'Pouring', icon: '🥛', len: 2, fn: pourWater },
  { id: 'tapDrip', name: 'Drip', icon: '💧', len: 1.6, fn: tapDrip },
  { id: 'corkPop', name: 'Fizzy pop', icon: '🥤', len: 0.8, fn: corkPop },
  { id: 'squelch', name: 'Squelch', icon: '🥾', len: 0.75, fn: squelch },
  { id: 'paperRip', name: 'Rip', icon: '📄', len: 0.85, fn: paperRip },
  { id: 'bubbleWrap', name: 'Bubble wrap', icon: '📦', len: 1.35, fn: bubbleWrap },

  { id: 'hammering', name: 'Hammer', icon: '🔨', len: 1.35, fn: hammering },
  { id: 'sawing', name: 'Saw', icon: '🪚', len: 1.85, fn: sawing },
  { id: 'drill', name: 'Drill', icon: '🛠️', len: 1.55, fn: drill },
  { id: 'sweeping', name: 'Sweeping', icon: '🧹', len: 1.65, fn: sweeping },
  { id: 'scissors', name: 'Snip snip', icon: '✂️', len: 1, fn: scissors },
])
