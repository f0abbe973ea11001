// Music: drums, keys and bells, winds, strings and the whole orchestra, in the picker's order.
import { addPack } from '../kit'
import { bigBell, cowbell, musicBox, sleighBells, triangle } from './bells'
import { airHorn, bugle, oompah, trumpetCharge } from './brass'
import { bassDrum, cymbal, drumFill, maracas, snareDrum, tambourine, timpani } from './drums'
import { pianoHappy, pianoSad, pianoTinkle, xyloDown, xyloUp } from './keys'
import { banjo, bassSlide, strum, violinSad, violinScreech } from './strings'
import { dunDunDun, orchHit, recordScratch } from './surprises'
import { accordion, fluteTrill, harmonica, kazooTune } from './winds'

addPack('music', [
  { id: 'bassDrum', name: 'Boom drum', icon: '🪘', len: 0.7, fn: bassDrum },
  { id: 'snareDrum', name: 'Snare drum', icon: '🥢', len: 0.35, fn: snareDrum },
  { id: 'drumFill', name: 'Drum fill', icon: '🤘', len: 2.2, fn: drumFill },
  { id: 'cymbal', name: 'Cymbal crash', icon: '📀', len: 2.2, fn: cymbal },
  { id: 'timpani', name: 'Kettle drums', icon: '🎼', len: 2.7, fn: timpani },
  { id: 'tambourine', name: 'Tambourine', icon: '💃', len: 1.3, fn: tambourine },
  { id: 'maracas', name: 'Maracas', icon: '🪇', len: 1.4, fn: maracas },
  { id: 'triangle', name: 'Triangle', icon: '🔺', len: 1.8, fn: triangle },
  { id: 'cowbell', name: 'Cowbell', icon: '🐄', len: 0.9, fn: cowbell },
  { id: 'sleighBells', name: 'Sleigh bells', icon: '🛷', len: 1.4, fn: sleighBells },

  { id: 'xyloUp', name: 'Xylophone up', icon: '🌈', len: 1.1, fn: xyloUp },
  { id: 'xyloDown', name: 'Xylophone down', icon: '🪜', len: 1.2, fn: xyloDown },
  { id: 'pianoHappy', name: 'Happy piano', icon: '🎹', len: 2.4, fn: pianoHappy },
  { id: 'pianoSad', name: 'Sad piano', icon: '😔', len: 3, fn: pianoSad },
  { id: 'pianoTinkle', name: 'Piano tinkle', icon: '🎶', len: 1.6, fn: pianoTinkle },
  { id: 'bigBell', name: 'Big bell', icon: '🕛', len: 3.6, fn: bigBell },
  { id: 'musicBox', name: 'Music box', icon: '🎁', len: 3, fn: musicBox },

  { id: 'trumpetCharge', name: 'Charge!', icon: '🎺', len: 1.8, fn: trumpetCharge },
  { id: 'bugle', name: 'Wake-up bugle', icon: '📯', len: 2.5, fn: bugle },
  { id: 'oompah', name: 'Oom-pah', icon: '🐘', len: 2.1, fn: oompah },
  { id: 'airHorn', name: 'Air horn', icon: '📣', len: 1.4, fn: airHorn },
  { id: 'fluteTrill', name: 'Flute trill', icon: '🪈', len: 1.5, fn: fluteTrill },
  { id: 'kazooTune', name: 'Kazoo', icon: '🤪', len: 1.6, fn: kazooTune },
  { id: 'accordion', name: 'Accordion', icon: '🪗', len: 2.4, fn: accordion },
  { id: 'harmonica', name: 'Harmonica', icon: '🤠', len: 1.9, fn: harmonica },

  { id: 'strum', name: 'Guitar strum', icon: '🏕️', len: 2.3, fn: strum },
  { id: 'banjo', name: 'Banjo', icon: '🪕', len: 2, fn: banjo },
  { id: 'bassSlide', name: 'Double bass', icon: '🎻', len: 1.5, fn: bassSlide },
  { id: 'violinSad', name: 'Sad violin', icon: '😢', len: 3, fn: violinSad },
  { id: 'violinScreech', name: 'Squeaky violin', icon: '🙉', len: 1.25, fn: violinScreech },

  { id: 'orchHit', name: 'Orchestra hit', icon: '🎭', len: 1.4, fn: orchHit },
  { id: 'dunDunDun', name: 'Dun dun dunnn!', icon: '😱', len: 3, fn: dunDunDun },
  { id: 'recordScratch', name: 'Record scratch', icon: '💿', len: 0.8, fn: recordScratch },
])
