// A knight's swords, shields and armour, and the engines of war, in the book's order.
import { addThings } from '../../kit'
import { gauntlet, greatHelm, plumedHelmet, suitOfArmour } from './armour'
import { lionBanner, pennantLine } from './banners'
import { crossbow, longbow, quiver } from './bows'
import { batteringRam, cannon, catapult } from './engines'
import { battleAxe, flail, halberd, lance, mace, spear, warHammer } from './hand-weapons'
import { archeryTarget, practiceDummy, weaponsRack } from './practice-yard'
import { dragonShield, eagleShield, lionShield, quarteredShield, roseShield, roundShield, towerShield } from './shields'
import { daggerAndSheath, goldenSword, greatSword, knightSword, rapier, shortSword, woodenSword } from './swords'

addThings('stuff', 'Swords and shields', {
  'knight-sword': { name: "Knight's sword", draw: knightSword },
  'royal-sword': { name: 'Golden sword', draw: goldenSword },
  'great-sword': { name: 'Two-handed sword', draw: greatSword },
  'short-sword': { name: 'Short sword', draw: shortSword },
  'dagger': { name: 'Dagger and sheath', draw: daggerAndSheath },
  'rapier': { name: 'Rapier', draw: rapier },
  'wooden-sword': { name: 'Wooden sword', draw: woodenSword },
  'shield-lion': { name: 'Lion shield', draw: lionShield },
  'shield-eagle': { name: 'Eagle shield', draw: eagleShield },
  'shield-dragon': { name: 'Dragon shield', draw: dragonShield },
  'shield-rose': { name: 'Rose shield', draw: roseShield },
  'shield-tower': { name: 'Tower shield', draw: towerShield },
  'shield-quartered': { name: 'Quartered shield', draw: quarteredShield },
  'round-shield': { name: 'Round shield', draw: roundShield },
  'plumed-helmet': { name: 'Helmet with a plume', draw: plumedHelmet },
  'great-helm': { name: 'Great helm', draw: greatHelm },
  'suit-of-armour': { name: 'Suit of armour', draw: suitOfArmour },
  'gauntlet': { name: 'Gauntlet', draw: gauntlet },
  'jousting-lance': { name: 'Jousting lance', draw: lance },
  'battle-axe': { name: 'Battle-axe', draw: battleAxe },
  'mace': { name: 'Mace', draw: mace },
  'flail': { name: 'Flail', draw: flail },
  'war-hammer': { name: 'War hammer', draw: warHammer },
  'knight-spear': { name: 'Spear', draw: spear },
  'halberd': { name: 'Halberd', draw: halberd },
  'longbow': { name: 'Longbow', draw: longbow },
  'crossbow': { name: 'Crossbow', draw: crossbow },
  'arrow-quiver': { name: 'Quiver of arrows', draw: quiver },
  'heraldic-banner': { name: 'Lion banner', draw: lionBanner },
  'pennant-line': { name: 'Line of pennants', draw: pennantLine },
  'catapult': { name: 'Catapult', draw: catapult },
  'cannon': { name: 'Cannon', draw: cannon },
  'battering-ram': { name: 'Battering ram', draw: batteringRam },
  'archery-target': { name: 'Archery target', draw: archeryTarget },
  'practice-dummy': { name: 'Practice dummy', draw: practiceDummy },
  'weapons-rack': { name: 'Weapons rack', draw: weaponsRack },
})
