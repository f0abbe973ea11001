// Games and prizes: jingles, an old console, sports and table games, in the picker's order.
import { addPack } from '../kit'
import { boom8bit, hit8bit, pauseGame, pinball, readySetGo } from './arcade'
import { batHit, bowlingStrike, kickBall, pingPong, swishNet } from './balls'
import {
  bonusPoints, extraLife, gameOver, levelUp, secretFound, treasureChest, youLose, youWin,
} from './jingles'
import { checkpoint, correctDing, gemPickup, keyJingle, shieldUp, unlockDoor } from './pickups'
import { crowdAww, crowdCheer, goalHorn, refWhistle } from './stadium'
import { cardShuffle, diceRoll, timesUp, wheelSpin } from './table-games'

addPack('game', [
  { id: 'levelUp', name: 'Level up', icon: '📈', len: 1.5, fn: levelUp },
  { id: 'youWin', name: 'You win!', icon: '🏆', len: 2.4, fn: youWin },
  { id: 'gameOver', name: 'Game over', icon: '👾', len: 2.2, fn: gameOver },
  { id: 'youLose', name: 'You lose', icon: '💔', len: 1.4, fn: youLose },
  { id: 'extraLife', name: 'Extra life', icon: '❤️\u200d🩹', len: 0.8, fn: extraLife },
  { id: 'bonusPoints', name: 'Bonus points', icon: '🎯', len: 1.3, fn: bonusPoints },
  { id: 'secretFound', name: 'Secret found', icon: '🔍', len: 1.4, fn: secretFound },
  { id: 'treasureChest', name: 'Treasure!', icon: '💰', len: 2.3, fn: treasureChest },

  { id: 'gemPickup', name: 'Gem', icon: '💎', len: 0.9, fn: gemPickup },
  { id: 'keyJingle', name: 'Got the key', icon: '🗝️', len: 0.9, fn: keyJingle },
  { id: 'unlockDoor', name: 'Unlock', icon: '🔓', len: 1.1, fn: unlockDoor },
  { id: 'checkpoint', name: 'Checkpoint', icon: '🚩', len: 0.9, fn: checkpoint },
  { id: 'correctDing', name: 'Correct!', icon: '✅', len: 0.85, fn: correctDing },
  { id: 'shieldUp', name: 'Shield', icon: '🛡️', len: 1.1, fn: shieldUp },

  { id: 'hit8bit', name: 'Ouch!', icon: '🕹️', len: 0.35, fn: hit8bit },
  { id: 'boom8bit', name: 'Blocky boom', icon: '🧨', len: 1.1, fn: boom8bit },
  { id: 'pauseGame', name: 'Pause', icon: '⏸️', len: 0.45, fn: pauseGame },
  { id: 'readySetGo', name: 'Ready, steady, go!', icon: '🚦', len: 2.2, fn: readySetGo },
  { id: 'pinball', name: 'Pinball', icon: '🪩', len: 1.5, fn: pinball },

  { id: 'refWhistle', name: 'Whistle', icon: '😗', len: 1.3, fn: refWhistle },
  { id: 'crowdCheer', name: 'Crowd cheer', icon: '🥳', len: 3, fn: crowdCheer },
  { id: 'crowdAww', name: 'Crowd "aww"', icon: '😞', len: 1.9, fn: crowdAww },
  { id: 'goalHorn', name: 'Goal!', icon: '🥅', len: 2.3, fn: goalHorn },
  { id: 'kickBall', name: 'Kick', icon: '⚽', len: 0.55, fn: kickBall },
  { id: 'batHit', name: 'Bat and ball', icon: '⚾', len: 0.95, fn: batHit },
  { id: 'swishNet', name: 'Swish!', icon: '🏀', len: 1.3, fn: swishNet },
  { id: 'bowlingStrike', name: 'Strike!', icon: '🎳', len: 2.2, fn: bowlingStrike },
  { id: 'pingPong', name: 'Ping-pong', icon: '🏓', len: 2.1, fn: pingPong },

  { id: 'diceRoll', name: 'Dice roll', icon: '🎲', len: 1.7, fn: diceRoll },
  { id: 'cardShuffle', name: 'Shuffle cards', icon: '🃏', len: 1.4, fn: cardShuffle },
  { id: 'wheelSpin', name: 'Spin the wheel', icon: '🎡', len: 3.2, fn: wheelSpin },
  { id: 'timesUp', name: "Time's up!", icon: '⏱️', len: 1.9, fn: timesUp },
])
