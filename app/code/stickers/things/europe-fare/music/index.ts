// The instruments of old Europe, in the book's order.
import { addThings } from '../../kit'
import { baton, metronome, musicStand } from './conductor'
import { alphorn, huntingHorn } from './horns'
import { accordion, harpsichord } from './keyboards'
import { castanets, kettleDrums, tambourine } from './percussion'
import { bagpipes, recorder } from './pipes'
import { balalaika, harp, lute, violin } from './strings'

addThings('stuff', 'Music of old Europe', {
  'violin': { name: 'Violin and bow', draw: violin },
  'folk-harp': { name: 'Harp', draw: harp },
  'lute': { name: 'Lute', draw: lute },
  'bagpipes': { name: 'Bagpipes', draw: bagpipes },
  'accordion': { name: 'Accordion', draw: accordion },
  'recorder': { name: 'Recorder', draw: recorder },
  'tambourine': { name: 'Tambourine', draw: tambourine },
  'hunting-horn': { name: 'Hunting horn', draw: huntingHorn },
  'kettle-drums': { name: 'Kettle drums', draw: kettleDrums },
  'castanets': { name: 'Castanets', draw: castanets },
  'harpsichord': { name: 'Harpsichord', draw: harpsichord },
  'alphorn': { name: 'Alphorn', draw: alphorn },
  'balalaika': { name: 'Balalaika', draw: balalaika },
  'baton': { name: "Conductor's baton", draw: baton },
  'metronome': { name: 'Metronome', draw: metronome, looks: ['tock'] },
  'music-stand': { name: 'Music stand', draw: musicStand },
})
