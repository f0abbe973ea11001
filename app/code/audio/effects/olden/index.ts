// Castles and Romans: the sounds of knights, kings, legions and minstrels, in the picker's order.
import { addPack } from '../kit'
import { castleDoor, chains, drawbridge, dungeonDoor, knightWalk, portcullis } from './castle'
import { coinsPour, feastHall, gobletClink, quill, scroll } from './great-hall'
import { bagpipes, harpsichord, lute, lyre } from './minstrels'
import { arenaCrowd, chariotRace, legionMarch, romanHorn } from './rome'
import { coronationBells, heraldCall, kingArrives, royalFanfare } from './royalty'
import { arrowShot, arrowVolley, cannon, catapult, crossbow } from './siege'
import { huntingHorn, vikingHorn, warDrums } from './signals'
import { anvil, forgeBellows, torch } from './smithy'
import { shieldBash, swordClash, swordDraw, swordFight, swordSwish } from './swords'
import { gallopPast, joust, warHorse } from './tournament'

addPack('olden', [
  { id: 'swordClash', name: 'Sword clash', icon: '⚔️', len: 1.3, fn: swordClash },
  { id: 'swordDraw', name: 'Draw a sword', icon: '🗡️', len: 1.25, fn: swordDraw },
  { id: 'swordSwish', name: 'Sword swish', icon: '💨', len: 0.8, fn: swordSwish },
  { id: 'swordFight', name: 'Sword fight', icon: '🤺', len: 2.9, fn: swordFight },
  { id: 'shieldBash', name: 'Shield bash', icon: '🛡️', len: 0.75, fn: shieldBash },

  { id: 'arrowShot', name: 'Bow and arrow', icon: '🏹', len: 1.25, fn: arrowShot },
  { id: 'arrowVolley', name: 'Volley of arrows', icon: '🌧️', len: 2.8, fn: arrowVolley },
  { id: 'crossbow', name: 'Crossbow', icon: '🎯', len: 1.5, fn: crossbow },
  { id: 'catapult', name: 'Catapult', icon: '🪨', len: 3.7, fn: catapult },
  { id: 'cannon', name: 'Cannon', icon: '💣', len: 3, fn: cannon },

  { id: 'drawbridge', name: 'Drawbridge', icon: '🌉', len: 3.5, fn: drawbridge },
  { id: 'portcullis', name: 'Portcullis', icon: '🏰', len: 2.4, fn: portcullis },
  { id: 'castleDoor', name: 'Castle door', icon: '🚪', len: 3.8, fn: castleDoor },
  { id: 'dungeonDoor', name: 'Dungeon door', icon: '🗝️', len: 3.4, fn: dungeonDoor },
  { id: 'chains', name: 'Chains', icon: '⛓️', len: 1.8, fn: chains },
  { id: 'knightWalk', name: 'Knight walking', icon: '🥾', len: 2.4, fn: knightWalk },

  { id: 'gallopPast', name: 'Gallop past', icon: '🏇', len: 3.2, fn: gallopPast },
  { id: 'warHorse', name: 'War horse', icon: '🐴', len: 2, fn: warHorse },
  { id: 'joust', name: 'Joust', icon: '🐎', len: 4.7, fn: joust },

  { id: 'royalFanfare', name: 'Royal fanfare', icon: '🎺', len: 3.8, fn: royalFanfare },
  { id: 'heraldCall', name: "Herald's trumpet", icon: '📯', len: 1.7, fn: heraldCall },
  { id: 'kingArrives', name: 'The king arrives', icon: '👑', len: 4.6, fn: kingArrives },
  { id: 'coronationBells', name: 'Coronation bells', icon: '🔔', len: 4.9, fn: coronationBells },

  { id: 'anvil', name: 'Anvil', icon: '🔨', len: 2.3, fn: anvil },
  { id: 'forgeBellows', name: 'Forge bellows', icon: '⚒️', len: 3.4, fn: forgeBellows },
  { id: 'feastHall', name: 'Feasting hall', icon: '🍗', len: 4.2, fn: feastHall },
  { id: 'gobletClink', name: 'Goblets clink', icon: '🥂', len: 1, fn: gobletClink },
  { id: 'coinsPour', name: 'Pouring coins', icon: '💰', len: 2.3, fn: coinsPour },
  { id: 'scroll', name: 'Scroll', icon: '📜', len: 1.5, fn: scroll },
  { id: 'quill', name: 'Quill pen', icon: '🪶', len: 2.1, fn: quill },
  { id: 'torch', name: 'Torch', icon: '🔥', len: 2.3, fn: torch },

  { id: 'legionMarch', name: 'Marching legion', icon: '🏛️', len: 3.3, fn: legionMarch },
  { id: 'romanHorn', name: 'Roman horn', icon: '🦅', len: 3.3, fn: romanHorn },
  { id: 'arenaCrowd', name: 'Arena crowd', icon: '🏟️', len: 4.4, fn: arenaCrowd },
  { id: 'chariotRace', name: 'Chariot race', icon: '🏁', len: 3.4, fn: chariotRace },
  { id: 'lyre', name: 'Lyre', icon: '🎵', len: 3, fn: lyre },

  { id: 'lute', name: 'Lute', icon: '🪕', len: 3.4, fn: lute },
  { id: 'harpsichord', name: 'Harpsichord', icon: '🎹', len: 2.6, fn: harpsichord },
  { id: 'bagpipes', name: 'Bagpipes', icon: '🎶', len: 4.3, fn: bagpipes },
  { id: 'huntingHorn', name: 'Hunting horn', icon: '🦌', len: 2.6, fn: huntingHorn },
  { id: 'warDrums', name: 'War drums', icon: '🥁', len: 3.2, fn: warDrums },
  { id: 'vikingHorn', name: 'Viking horn', icon: '🐂', len: 2.9, fn: vikingHorn },
])
