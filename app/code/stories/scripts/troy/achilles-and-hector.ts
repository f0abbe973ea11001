// The sixth chapter of the Tale of Troy: a sulk costs Achilles his friend, and both great heroes fall.
import type { ActorAction, StoryScene } from '../../script'
import { changes, chapterCard, falls, GROUND as G, WALL } from './staging'

/** Once round the city: in at the left of the picture and out at its right. */
const lap = (who: string, from: number, to: number): ActorAction =>
  ({ who, enter: 'left', at: [1500, G], dance: 'run', steady: true, from, to })

/** The end of a fight with Hector: both rush into a cloud of dust, and are seen again when it has cleared. */
const scuffle = (greek: string): ActorAction[] => [
  { who: greek, move: [590, G], dance: 'swordfight', from: 0.42, to: 0.5 },
  { who: 'hector', move: [690, G], dance: 'swordfight', from: 0.42, to: 0.5 },
  { who: 'cloud', show: [640, G], dance: 'none', from: 0.5 },
  { who: greek, hide: true, from: 0.5 },
  { who: 'hector', hide: true, from: 0.5 },
  { who: 'cloud', hide: true, from: 0.75 },
]

const THE_QUARREL: StoryScene[] = [
  {
    bg: 'troy-beach',
    tune: 'troy-theme',
    set: { shipA: [200, 590], tentAch: [1040, 600], agamemnon: [480, G], achilles: [780, G] },
    lines: [
      {
        say: 'Then one day, Achilles and King Agamemnon had a terrible quarrel.',
        do: [
          { who: 'achilles', look: 'angry', from: 0.25 },
          { who: 'agamemnon', look: 'angry', from: 0.45 },
        ],
      },
      {
        by: 'agamemnon',
        say: 'I am the king! I get the best prize, and you do as I say!',
        do: [
          { who: 'agamemnon', look: 'point' },
          { who: 'agamemnon', dance: 'stomp', from: 0.75, to: 1.05 },
        ],
      },
      {
        by: 'achilles',
        say: 'Then you can fight your war without me. I am going to my tent!',
        hold: 0.2,
        do: [
          { who: 'agamemnon', look: 'angry' },
          { who: 'achilles', exit: 'right', dance: 'stomp', from: 0.6 },
          { sfx: 'doorSlam', at: 0.98, gain: 0.5 },
        ],
      },
    ],
  },
  {
    bg: 'troy-tent-inside',
    weather: 'music',
    every: 4,
    tune: 'none',
    set: { armour: [960, G + 10], achillesTunic: { at: [600, G + 15], look: 'sit', dance: 'sway' } },
    lines: [
      {
        say: 'And there he sat, day after day, playing music. He would not come out.',
        do: [
          { sfx: 'lyre', gain: 0.45 },
          { sfx: 'lyre', at: 0.55, gain: 0.45 },
        ],
      },
    ],
  },
  {
    bg: 'troy-beach',
    weather: 'dust',
    every: 4,
    tune: 'troy-battle',
    set: {
      shipA: [260, 590],
      shipB: [520, 560],
      greekA: { at: [600, G + 10], look: 'scared' },
      greekB: { at: [760, G + 15], look: 'scared' },
    },
    lines: [
      {
        say: 'Without him, the Greeks were afraid. Hector chased them all the way back to their ships.',
        do: [
          { sfx: 'armyCharge', at: 0.25, gain: 0.35 },
          { who: 'hector', enter: 'right', at: [880, G], dance: 'run', flip: true, from: 0.25, to: 0.55 },
          { who: 'hector', look: 'cheer', from: 0.55 },
          { who: 'trojanA', enter: 'right', at: [1030, G + 10], dance: 'run', flip: true, from: 0.35, to: 0.62 },
          { who: 'trojanB', enter: 'right', at: [1160, G + 5], dance: 'run', flip: true, from: 0.45, to: 0.68 },
          { who: 'greekA', exit: 'left', dance: 'run', from: 0.5, to: 0.95 },
          { who: 'greekB', exit: 'left', dance: 'run', from: 0.48, to: 1.02 },
        ],
      },
    ],
  },
]

const THE_BORROWED_ARMOUR: StoryScene[] = [
  {
    bg: 'troy-tent-inside',
    tune: 'none',
    set: { armour: [960, G + 10], achillesTunic: { at: [600, G + 15], look: 'sit' } },
    lines: [
      {
        say: 'Then his friend Patroclus came in. “Lend me your armour,” he said. “They will think that I am you!”',
        do: [
          { who: 'patroclus', enter: 'left', at: [330, G], to: 0.32 },
          { who: 'patroclus', talk: true, from: 0.35 },
          { who: 'patroclus', look: 'point', from: 0.38, to: 0.7 },
          { who: 'achillesTunic', look: 'think', from: 0.7 },
        ],
      },
      {
        by: 'achillesTunic',
        say: 'Take it, my friend, and save the ships. But then come back to me.',
        do: [
          { who: 'achillesTunic', look: 'talk', to: 0.7 },
          { who: 'achillesTunic', look: 'sad', from: 0.7 },
          { who: 'armour', hide: true, from: 0.8 },
          ...changes('patroclus', 'patroclusArmour', [330, G], 0.8),
          { who: 'patroclusArmour', look: 'cheer', from: 0.8 },
          { sfx: 'transform', at: 0.8, gain: 0.35 },
        ],
      },
    ],
  },
  {
    bg: 'troy-plain',
    weather: 'dust',
    every: 4,
    tune: 'troy-battle',
    set: { trojanA: [800, G], trojanB: [960, G + 15] },
    lines: [
      {
        say: 'The trick worked! “It is Achilles!” cried the Trojans, and they ran.',
        do: [
          { sfx: 'armyCharge', gain: 0.35 },
          { who: 'patroclusArmour', enter: 'left', at: [440, G], dance: 'run', to: 0.35 },
          { who: 'myrmidon', enter: 'left', at: [250, G + 15], dance: 'run', from: 0.1, to: 0.42 },
          { who: 'trojanA', look: 'scared', from: 0.25 },
          { who: 'trojanB', look: 'scared', from: 0.3 },
          { who: 'trojanA', exit: 'right', dance: 'run', from: 0.76, to: 1.05 },
          { who: 'trojanB', exit: 'right', dance: 'run', from: 0.74, to: 1 },
        ],
      },
      {
        say: 'But Hector did not run. The two men fought, round and round in the dust. And brave Patroclus fell.',
        hold: 1.2,
        do: [
          { who: 'hector', enter: 'right', at: [840, G], flip: true, to: 0.2 },
          { who: 'hector', dance: 'swordfight', from: 0.22, to: 0.5 },
          { who: 'patroclusArmour', dance: 'swordfight', from: 0.22, to: 0.5 },
          { sfx: 'swordFight', at: 0.22, gain: 0.4 },
          ...scuffle('patroclusArmour'),
          { who: 'myrmidon', look: 'scared', from: 0.5 },
          ...falls('patroclusArmour', [600, 660], 0.75),
          { who: 'hector', show: [840, G], look: 'sad', dance: 'none', from: 0.75 },
          { sfx: 'tragicChord', at: 0.78, gain: 0.35 },
          { who: 'myrmidon', look: 'sad', from: 0.8 },
        ],
      },
    ],
  },
  {
    bg: 'troy-tent-inside',
    tune: 'troy-lament',
    set: { achillesTunic: { at: [640, G + 15], look: 'sad' } },
    lines: [
      {
        say: 'When Achilles heard that his friend had died, he cried and cried.',
        do: [
          { sfx: 'lamentChord', gain: 0.25 },
          { who: 'achillesTunic', dance: 'shake', from: 0.6, to: 1 },
        ],
      },
      {
        by: 'achillesTunic',
        say: 'He was my best friend. Now I will fight again!',
        do: [{ who: 'achillesTunic', look: 'angry', from: 0.45 }],
      },
      {
        say: 'His mother came up from the sea, with a shining shield and new armour. He put it all on.',
        do: [
          { who: 'thetis', show: [300, G], dance: 'none', from: 0.05 },
          { sfx: 'goddessAppear', at: 0.05, gain: 0.35 },
          { who: 'thetis', look: 'point', from: 0.33, to: 0.78 },
          { who: 'shield', show: [480, 590], size: 0.9, dance: 'pulse', from: 0.35 },
          { sfx: 'sparkleBurst', at: 0.75, gain: 0.4 },
          { who: 'shield', hide: true, from: 0.78 },
          ...changes('achillesTunic', 'achilles', [640, G + 15], 0.78),
          { who: 'achilles', look: 'cheer', from: 0.8 },
        ],
      },
    ],
  },
]

const HECTORS_LAST_DAY: StoryScene[] = [
  {
    bg: 'greek-troy',
    set: { hector: [560, G], andromache: [760, G + 5] },
    lines: [
      {
        say: 'At the gate, Hector said goodbye. But his big helmet made the baby cry.',
        do: [
          { who: 'andromache', look: 'sad' },
          { who: 'andromache', dance: 'rock', from: 0.6 },
          { who: 'hector', look: 'surprised', from: 0.72 },
        ],
      },
      {
        say: 'So he took it off. It was only Daddy! And the baby laughed.',
        do: [
          ...changes('hector', 'hectorHome', [560, G], 0.3),
          { who: 'hectorHome', look: 'happy', from: 0.3 },
          { who: 'andromache', look: 'happy', dance: 'none', from: 0.45 },
          { sfx: 'giggle', at: 0.88, gain: 0.4 },
        ],
      },
      {
        by: 'andromache',
        say: 'Stay here with us. Please do not go out there.',
        do: [
          { who: 'andromache', look: 'sad' },
          { who: 'hectorHome', look: '', from: 0.2 },
        ],
      },
      {
        by: 'hectorHome',
        say: 'I wish I could, my love. But the city needs me. Take care of our little boy.',
        hold: 0.8,
        do: [
          ...changes('hectorHome', 'hector', [560, G], 0.95),
          { who: 'hector', look: '', talk: true, from: 0.95 },
        ],
      },
    ],
  },
  {
    bg: 'greek-troy',
    tune: 'troy-battle',
    set: {
      hecuba: { at: [1105, WALL], size: 0.4 },
      priam: { at: [1182, WALL], size: 0.4 },
      hector: { at: [840, G], flip: true },
    },
    lines: [
      {
        by: 'achilles',
        say: 'There you are, Hector! Come here and fight with me!',
        talkFrom: 0.35,
        do: [
          { sfx: 'troyHorn', gain: 0.25 },
          { who: 'achilles', enter: 'left', at: [400, G], dance: 'run', to: 0.35 },
          { who: 'achilles', look: 'point', from: 0.4 },
        ],
      },
      {
        say: 'Even Hector was afraid. They ran once around the city. They ran twice around the city.',
        do: [
          { sfx: 'runningFeet', gain: 0.45 },
          { who: 'hector', exit: 'right', dance: 'run', flip: false, to: 0.18 },
          { who: 'achilles', exit: 'right', dance: 'run', from: 0.04, to: 0.24 },
          lap('hector', 0.3, 0.55),
          lap('achilles', 0.36, 0.62),
          lap('hector', 0.68, 0.92),
          lap('achilles', 0.74, 1),
        ],
      },
      {
        say: 'The third time, Hector turned. He fought as well as he could. But Achilles was stronger, and Hector fell.',
        hold: 0.8,
        do: [
          { who: 'hector', enter: 'left', at: [840, G], dance: 'run', to: 0.18 },
          { who: 'hector', flip: true, from: 0.19 },
          { who: 'achilles', enter: 'left', at: [440, G], dance: 'run', from: 0.05, to: 0.22 },
          { who: 'hector', dance: 'swordfight', from: 0.25, to: 0.5 },
          { who: 'achilles', dance: 'swordfight', from: 0.25, to: 0.5 },
          { sfx: 'swordFight', at: 0.25, gain: 0.4 },
          ...scuffle('achilles'),
          ...falls('hector', [820, 660], 0.75),
          { who: 'achilles', show: [440, G], look: 'angry', dance: 'none', from: 0.75 },
          { sfx: 'tragicChord', at: 0.78, gain: 0.35 },
        ],
      },
      {
        say: 'Up on the wall, his mother and father cried. And so did all of Troy.',
        hold: 1,
        do: [
          { sfx: 'lamentChord', gain: 0.25 },
          { who: 'priam', look: 'sad' },
          { who: 'hecuba', look: 'sad', dance: 'shake' },
        ],
      },
    ],
  },
  {
    bg: 'troy-tent-inside',
    tune: 'troy-lament',
    set: { achillesTunic: { at: [860, G + 10], look: 'sad' } },
    lines: [
      {
        say: 'That night an old man came to the tent, all alone. It was King Priam.',
        do: [
          { who: 'priam', enter: 'left', at: [460, G + 10], steady: true, to: 0.7 },
          { who: 'achillesTunic', look: 'surprised', from: 0.7 },
        ],
      },
      {
        by: 'priam',
        say: 'You have a father too. Think of him, and let me take my son home.',
        do: [
          { who: 'priam', look: 'sad' },
          { who: 'achillesTunic', look: 'think', from: 0.4 },
        ],
      },
      {
        say: 'Achilles thought of his father, far away. And the two enemies cried together.',
        do: [
          { who: 'achillesTunic', look: 'sad', from: 0.15 },
          { who: 'achillesTunic', dance: 'shake', from: 0.65, to: 1 },
          { sfx: 'violinSad', at: 0.7, gain: 0.25 },
        ],
      },
      {
        by: 'achillesTunic',
        say: 'Take him home, old king. For twelve days, nobody will fight.',
        do: [{ who: 'achillesTunic', look: '' }],
      },
      {
        say: 'So for a little while there was peace, because two sad men had been kind.',
        hold: 1,
        do: [
          { who: 'priam', look: 'happy', from: 0.25 },
          { who: 'achillesTunic', look: 'happy', from: 0.45 },
        ],
      },
    ],
  },
]

const THE_HEEL: StoryScene = {
  bg: 'greek-troy',
  tune: 'troy-battle',
  set: { parisPrince: { at: [1105, WALL], size: 0.4 }, trojanA: [760, G], trojanB: [940, G + 15] },
  lines: [
    {
      say: 'But the war began again, and nobody could stop Achilles.',
      do: [
        { sfx: 'armyCharge', gain: 0.35 },
        { who: 'achilles', enter: 'left', at: [480, G], dance: 'run', to: 0.45 },
        { who: 'achilles', look: 'cheer', from: 0.45 },
        { who: 'trojanA', look: 'scared', from: 0.2 },
        { who: 'trojanB', look: 'scared', from: 0.25 },
        { who: 'trojanA', exit: 'right', dance: 'run', from: 0.6 },
        { who: 'trojanB', exit: 'right', dance: 'run', from: 0.58, to: 0.92 },
      ],
    },
    {
      say: 'High on the wall stood Paris. He aimed at Achilles with a golden arrow.',
      hold: 0.1,
      do: [
        { who: 'parisPrince', look: 'point', flip: true, from: 0.3 },
        { who: 'arrow', show: [1015, 232], flip: true, look: 'gold', from: 0.75 },
        { who: 'arrow', turn: -0.095, from: 0.75, to: 0.77 },
        { sfx: 'goldenArrow', at: 0.75, gain: 0.4 },
      ],
    },
    {
      // A second line of words would cover the heel.
      say: 'The arrow came down on his heel, the one place that had stayed dry.',
      do: [
        { who: 'arrow', move: [560, G - 38], steady: true, to: 0.55 },
        { who: 'arrow', hide: true, from: 0.56 },
        { who: 'achilles', look: 'surprised', from: 0.56 },
        { sfx: 'tragicChord', at: 0.58, gain: 0.35 },
      ],
    },
    {
      say: 'And so the great Achilles fell. He never saw his home again.',
      tune: 'troy-lament',
      hold: 1.3,
      do: [
        { who: 'achilles', move: [520, 665], turn: 0.25, dance: 'still', then: 'still', to: 0.3 },
        { who: 'achilles', look: 'rest', from: 0.3 },
        { sfx: 'lamentChord', at: 0.35, gain: 0.25 },
      ],
    },
  ],
}

export const ACHILLES_AND_HECTOR: StoryScene[] = [
  chapterCard(6, 'Achilles and Hector', { shield: { at: [640, 650], size: 1.15 } }),
  ...THE_QUARREL,
  ...THE_BORROWED_ARMOUR,
  ...HECTORS_LAST_DAY,
  THE_HEEL,
]
