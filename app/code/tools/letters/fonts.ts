// The fonts that the letters tool offers, in the order of their buttons.

export interface LetteringFont {
  id: string
  name: string
  family: string
  weight?: string
  /** Brings fonts that come out larger or smaller than the others to the same size. */
  scale?: number
}

/** The start-up loads each of them: text in a font that is still loading is drawn in another one. */
export const FONTS: readonly LetteringFont[] = [
  { id: 'fredoka', name: 'Friendly', family: 'Fredoka', weight: '600' },
  { id: 'titan', name: 'Chunky', family: 'Titan One' },
  { id: 'castle', name: 'Castle', family: 'Grenze Gotisch', weight: '800', scale: 1.1 },
  { id: 'roman', name: 'Roman', family: 'Cinzel Decorative', weight: '900', scale: 0.84 },
  { id: 'olden', name: 'Olden', family: 'MedievalSharp' },
  { id: 'fairy', name: 'Fairy', family: 'Henny Penny', scale: 0.9 },
  { id: 'legend', name: 'Legend', family: 'Uncial Antiqua', scale: 0.84 },
  { id: 'bangers', name: 'Comic', family: 'Bangers' },
  { id: 'luckiest', name: 'Cartoon', family: 'Luckiest Guy' },
  { id: 'creepster', name: 'Spooky', family: 'Creepster' },
  { id: 'pixel', name: 'Pixels', family: 'Press Start 2P', scale: 0.62 },
  { id: 'pacifico', name: 'Fancy', family: 'Pacifico' },
  { id: 'marker', name: 'Marker', family: 'Permanent Marker' },
  { id: 'shade', name: 'Blocky', family: 'Bungee Shade', scale: 0.8 },
  { id: 'bubbles', name: 'Bubbly', family: 'Rubik Bubbles' },
]
