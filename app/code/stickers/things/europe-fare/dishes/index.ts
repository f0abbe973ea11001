// The breads, suppers, cakes and sweets of Europe, in the book's order.
import { addThings } from '../../kit'
import { breadBasket, cinnamonBun, pretzel } from './breads'
import { cherryCake, chocolateCake, creamTea } from './cakes'
import { cheeseWheels, fondue } from './cheese'
import { easterEggs, gingerbreadHeart, panettone } from './festive'
import { appleStrudel, churros, custardTart } from './pastries'
import { fishAndChips, paella } from './seafood'
import { beetrootSoup, greekSalad } from './soup-and-salad'
import { pierogi, sausages, spaghetti } from './suppers'
import { chocolateBar, crepe, macarons, waffle } from './sweets'

addThings('food', 'A taste of Europe', {
  'bread-basket': { name: 'Basket of bread', draw: breadBasket },
  'pretzel': { name: 'Pretzel', draw: pretzel },
  'cheese-wheels': { name: 'Cheese wheels', draw: cheeseWheels },
  'spaghetti': { name: 'Spaghetti', draw: spaghetti },
  'paella': { name: 'Paella', draw: paella },
  'fish-and-chips': { name: 'Fish and chips', draw: fishAndChips },
  'sausages': { name: 'Sausages and mustard', draw: sausages },
  'waffle': { name: 'Waffle', draw: waffle },
  'crepe': { name: 'Crepe', draw: crepe },
  'macarons': { name: 'Macarons', draw: macarons },
  'cherry-cake': { name: 'Black Forest cake', draw: cherryCake },
  'apple-strudel': { name: 'Apple strudel', draw: appleStrudel },
  'churros': { name: 'Churros and chocolate', draw: churros },
  'fondue': { name: 'Cheese fondue', draw: fondue },
  'cream-tea': { name: 'Cream tea', draw: creamTea },
  'greek-salad': { name: 'Greek salad', draw: greekSalad },
  'pierogi': { name: 'Dumplings', draw: pierogi },
  'beetroot-soup': { name: 'Beetroot soup', draw: beetrootSoup },
  'cinnamon-bun': { name: 'Cinnamon bun', draw: cinnamonBun },
  'custard-tart': { name: 'Custard tart', draw: custardTart },
  'chocolate-cake': { name: 'Chocolate cake', draw: chocolateCake },
  'gingerbread-heart': { name: 'Gingerbread heart', draw: gingerbreadHeart },
  'chocolate-bar': { name: 'Bar of chocolate', draw: chocolateBar },
  'easter-eggs': { name: 'Basket of painted eggs', draw: easterEggs },
  'panettone': { name: 'Festive fruit loaf', draw: panettone },
})
