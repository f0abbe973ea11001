// The enchanted things, treasures and toys of fairy tales, in the book's order.
import { addThings } from '../../kit'
import { goldenEgg, magicBeans, singingHarp } from './beanstalk'
import { drinkMeBottle, littleDoor, playingCards, pocketWatch, teaTower } from './down-the-rabbit-hole'
import { enchantedRose, fairyDust, magicMirror, tinderbox } from './enchanted'
import { firebirdFeather, flyingMortar, flyingTrunk } from './flying'
import { peaMattresses, threeBeds, threeChairs } from './furniture'
import { glassSlipper, redShoes, sevenLeagueBoots } from './shoes'
import { spindle, spinningWheel, strawToGold } from './spinning'
import { onceUponATime, popUpStorybook, theEnd } from './storybooks'
import { marionette, musicBox, nutcracker, puppetBooth } from './toys'
import { goldenBall, goodiesBasket, jewelCart } from './woodland'

addThings('stuff', 'Fairy-tale things', {
  'glass-slipper': { name: 'Glass slipper', draw: glassSlipper },
  'magic-mirror': { name: 'Magic mirror', draw: magicMirror, looks: ['face', 'cracked'] },
  'spinning-wheel': { name: 'Spinning wheel', draw: spinningWheel },
  'spindle': { name: 'Spindle', draw: spindle },
  'enchanted-rose': { name: 'Enchanted rose', draw: enchantedRose, looks: ['falling'] },
  'magic-beans': { name: 'Magic beans', draw: magicBeans },
  'golden-egg': { name: 'Golden egg', draw: goldenEgg },
  'singing-harp': { name: 'Golden harp', draw: singingHarp, looks: ['singing'] },
  'goodies-basket': { name: 'Basket of goodies', draw: goodiesBasket },
  'three-chairs': { name: 'Three chairs', draw: threeChairs, looks: ['broken'] },
  'three-beds': { name: 'Three beds', draw: threeBeds },
  'pea-mattresses': { name: 'Mattresses and a pea', draw: peaMattresses },
  'golden-ball': { name: 'Golden ball', draw: goldenBall },
  'straw-to-gold': { name: 'Straw spun into gold', draw: strawToGold },
  'jewel-cart': { name: 'Cart of jewels', draw: jewelCart },
  'tinderbox': { name: 'Tinderbox', draw: tinderbox },
  'seven-league-boots': { name: 'Seven-league boots', draw: sevenLeagueBoots },
  'red-shoes': { name: 'Red dancing shoes', draw: redShoes },
  'flying-trunk': { name: 'Flying trunk', draw: flyingTrunk },
  'nutcracker': { name: 'Nutcracker', draw: nutcracker },
  'music-box': { name: 'Music box', draw: musicBox },
  'marionette': { name: 'Marionette', draw: marionette },
  'puppet-booth': { name: 'Puppet-show booth', draw: puppetBooth },
  'fairy-dust': { name: 'Jar of fairy dust', draw: fairyDust },
  'pop-up-storybook': { name: 'Storybook castle', draw: popUpStorybook },
  'scroll-once-upon-a-time': { name: 'Once upon a time', draw: onceUponATime },
  'scroll-the-end': { name: 'The End', draw: theEnd },
  'little-door': { name: 'Little door and golden key', draw: littleDoor },
  'drink-me-bottle': { name: 'Drink-me bottle', draw: drinkMeBottle },
  'tea-tower': { name: 'Teapot and teacups', draw: teaTower },
  'playing-cards': { name: 'Playing cards', draw: playingCards },
  'pocket-watch': { name: 'Pocket watch', draw: pocketWatch },
  'flying-mortar': { name: 'Flying mortar and pestle', draw: flyingMortar },
  'firebird-feather': { name: 'Firebird feather', draw: firebirdFeather },
})
