// The seventh chapter of the Tale of Troy: the Greeks leave a present on the beach, and the Trojans take it in.
import type { StoryScene } from '../../script'
import { chapterCard, GROUND as G } from './staging'

export const THE_WOODEN_HORSE: StoryScene[] = [
  chapterCard(7, 'The Wooden Horse', { horse: { at: [640, 650], size: 1.3 } }),
  {
    bg: 'troy-beach',
    tune: 'troy-horse',
    set: {
      shipA: [200, 590],
      tentA: [950, 600],
      menelaus: { at: [310, G + 10], look: 'sad' },
      agamemnon: { at: [460, G], look: 'sad' },
      odysseus: [640, G],
      greekA: { at: [830, G + 15], look: 'sit' },
      ajax: { at: [1120, G + 15], size: 1.3, look: 'sad' },
    },
    lines: [
      {
        say: 'Ten years! The Greeks were tired, and they wanted to go home.',
        do: [{ sfx: 'waves', gain: 0.35 }],
      },
      {
        by: 'odysseus',
        say: 'We cannot break the gate. So let the Trojans open it for us!',
        do: [
          { who: 'odysseus', look: 'think', to: 0.45 },
          { who: 'odysseus', look: 'point', from: 0.45 },
        ],
      },
      {
        by: 'odysseus',
        say: 'We will build a great big wooden horse. And we will hide inside it!',
        do: [
          { who: 'odysseus', look: 'cheer', from: 0.2 },
          { who: 'agamemnon', look: 'surprised', from: 0.4 },
          { who: 'menelaus', look: 'surprised', from: 0.45 },
          { who: 'ajax', look: 'happy', from: 0.7 },
          { who: 'greekA', look: 'cheer', from: 0.72 },
        ],
      },
    ],
  },
  {
    bg: 'troy-beach',
    set: {
      shipA: [200, 590],
      tentA: [1110, 590],
      horse: { at: [720, 640], look: 'building' },
      tools: [430, 660],
      epeius: [300, G],
    },
    lines: [
      {
        say: 'The carpenter hammered all day, and he cut wood all night. And there it was!',
        do: [
          { who: 'epeius', dance: 'nod', to: 0.85 },
          { sfx: 'hammering', gain: 0.35 },
          { sfx: 'sawing', at: 0.45, gain: 0.35 },
          { who: 'horse', look: '', from: 0.86 },
          { sfx: 'tada', at: 0.86, gain: 0.35 },
          { who: 'epeius', look: 'cheer', from: 0.88 },
        ],
      },
      {
        say: 'It had a secret door in its tummy. Odysseus climbed inside. So did his men. Then the door shut.',
        do: [
          { who: 'horse', look: 'hatch' },
          { who: 'odysseus', enter: 'left', at: [640, G + 5], to: 0.3 },
          { who: 'odysseus', move: [720, 470], size: 0.6, dance: 'none', from: 0.35, to: 0.55 },
          { who: 'odysseus', hide: true, from: 0.56 },
          { who: 'greekA', enter: 'left', at: [520, G + 10], from: 0.05, to: 0.35 },
          { who: 'greekA', move: [720, 470], size: 0.6, dance: 'none', from: 0.55, to: 0.72 },
          { who: 'greekA', hide: true, from: 0.73 },
          { sfx: 'trapdoor', at: 0.84, gain: 0.45 },
          { who: 'horse', look: '', from: 0.85 },
        ],
      },
      {
        say: 'The rest of the army packed up the camp, and went off in their ships.',
        do: [
          { who: 'tentA', hide: true, from: 0.35 },
          { sfx: 'poof', at: 0.35, gain: 0.35 },
          { who: 'tools', hide: true, from: 0.42 },
          { who: 'epeius', exit: 'left', from: 0.35, to: 0.8 },
          { who: 'shipA', exit: 'left', steady: true, flip: true, from: 0.6, to: 1.1 },
          { sfx: 'shipCreak', at: 0.6, gain: 0.35 },
        ],
      },
    ],
  },
  {
    bg: 'troy-open-sea',
    set: { fleet: { at: [-200, 450], size: 0.8, flip: true }, island: [960, 560] },
    lines: [
      {
        say: 'But they did not go far. They slipped behind an island, and there they hid.',
        hold: 0.9,
        do: [
          { who: 'fleet', flip: false, move: [930, 460], steady: true, to: 0.8 },
          { who: 'fleet', size: 0.6, from: 0.5, to: 0.85 },
          { who: 'fleet', hide: true, from: 0.9 },
          { sfx: 'shipCreak', gain: 0.35 },
          { sfx: 'tiptoe', at: 0.55, gain: 0.4 },
        ],
      },
    ],
  },
  {
    bg: 'troy-beach',
    tune: 'none',
    set: { horse: [560, 650] },
    lines: [
      {
        say: 'In the morning the Trojans came to the beach. No ships! No tents! No Greeks!',
        do: [
          { sfx: 'seagull', gain: 0.3 },
          { who: 'trojanA', enter: 'right', at: [850, G], to: 0.42 },
          { who: 'trojanB', enter: 'right', at: [980, G + 15], from: 0.12, to: 0.48 },
          { who: 'priam', enter: 'right', at: [1105, G + 5], from: 0.24, to: 0.54 },
          { who: 'trojanA', look: 'surprised', from: 0.52 },
          { who: 'trojanB', look: 'surprised', from: 0.68 },
          { who: 'priam', look: 'surprised', from: 0.85 },
        ],
      },
      {
        say: 'There was only a horse. A very big, very quiet horse.',
        do: [
          { who: 'trojanA', look: 'point', flip: true, from: 0.1 },
          { sfx: 'mystery', at: 0.3, gain: 0.35 },
        ],
      },
      {
        say: '“They have gone!” the Trojans shouted. “The war is over!”',
        tune: 'troy-olympus',
        do: [
          { who: 'trojanA', look: 'cheer', dance: 'jump', flip: false },
          { who: 'trojanB', look: 'cheer', dance: 'jump', from: 0.08 },
          { who: 'priam', look: 'happy', from: 0.2 },
          { sfx: 'crowdCheer', at: 0.2, gain: 0.3 },
        ],
      },
      {
        say: 'But one Greek had stayed, to tell a lie. “It is a present,” he said. “Take it home, and it will bring you luck.”',
        do: [
          { who: 'sinon', enter: 'left', at: [270, G + 10], to: 0.3 },
          { who: 'sinon', talk: true, from: 0.35 },
          { who: 'trojanA', look: 'think', dance: 'none', from: 0.15 },
          { who: 'trojanB', look: '', dance: 'none', from: 0.15 },
          { who: 'priam', look: 'think', from: 0.35 },
          { who: 'trojanA', look: 'happy', from: 0.85 },
          { who: 'priam', look: 'happy', from: 0.9 },
        ],
      },
      {
        by: 'cassandra',
        say: 'No, it is a trick! There are men inside! Leave it on the beach!',
        do: [
          { who: 'cassandra', enter: 'right', at: [1210, G + 22], dance: 'run', to: 0.15 },
          { who: 'cassandra', look: 'scared', dance: 'shake', from: 0.15 },
          { who: 'sinon', look: 'surprised', from: 0.25 },
        ],
      },
      {
        say: 'Cassandra was right, of course. But everybody just laughed.',
        do: [
          { who: 'trojanA', look: 'happy' },
          { who: 'trojanB', look: 'happy' },
          { sfx: 'audienceLaugh', at: 0.55, gain: 0.3 },
          { who: 'cassandra', look: 'sad', dance: 'none', from: 0.6 },
          { who: 'sinon', look: 'happy', from: 0.65 },
        ],
      },
    ],
  },
  {
    bg: 'greek-troy',
    set: { horse: { at: [190, 670], size: 1.65 }, trojanA: [420, G + 25], trojanB: [560, G + 35] },
    lines: [
      {
        say: 'So they pulled the big horse up the road, and right into the city.',
        hold: 0.8,
        do: [
          { sfx: 'woodenWheels', gain: 0.45 },
          { who: 'horse', move: [640, 480], size: 0.9, dance: 'none', steady: true, to: 1.05 },
          { who: 'horse', hide: true, from: 1.06 },
          // They keep ahead of it, and are through the gate first.
          { who: 'trojanA', move: [670, 478], size: 0.5, steady: true, to: 0.8 },
          { who: 'trojanA', hide: true, from: 0.81 },
          { who: 'trojanB', move: [705, 478], size: 0.5, steady: true, to: 0.7 },
          { who: 'trojanB', hide: true, from: 0.71 },
        ],
      },
    ],
  },
  {
    bg: 'troy-city-night',
    weather: 'music',
    every: 4,
    set: {
      horse: [640, 610],
      girl: [230, G + 20],
      boy: [370, G + 25],
      trojanA: [880, G + 15],
      trojanB: [1050, G + 20],
      priam: [1180, G + 5],
    },
    lines: [
      {
        // A second line of words would reach the sleeping children's faces.
        say: 'What a party! They danced and danced, until one by one they fell asleep.',
        hold: 1,
        do: [
          { sfx: 'cityFeast', gain: 0.35 },
          { who: 'girl', dance: 'jig', to: 0.62 },
          { who: 'boy', dance: 'jig', to: 0.62 },
          { who: 'trojanA', dance: 'jig', to: 0.62 },
          { who: 'trojanB', dance: 'cheer', to: 0.62 },
          { who: 'priam', dance: 'sway', to: 0.62 },
          { sfx: 'yawn', at: 0.68, gain: 0.35 },
          { who: 'girl', look: 'sleep', from: 0.7 },
          { who: 'boy', look: 'sleep', from: 0.73 },
          { who: 'trojanA', look: 'sleep', from: 0.76 },
          { who: 'trojanB', look: 'sleep', from: 0.79 },
          { who: 'priam', look: 'sleep', from: 0.82 },
        ],
      },
    ],
  },
]
