// The third chapter of the Tale of Troy: Helen runs away with Paris, and the Greeks gather and set sail.
import type { StoryScene } from '../../script'
import { chapterCard, GROUND as G } from './staging'

export const A_THOUSAND_SHIPS: StoryScene[] = [
  chapterCard(3, 'A Thousand Ships', { ship: { at: [640, 650], size: 1.1 } }),
  {
    bg: 'troy-sparta-hall',
    tune: 'court-lyre',
    set: { menelaus: [420, G], helen: [560, G] },
    lines: [
      {
        say: 'The most beautiful woman was Helen. But she had a husband already: King Menelaus of Sparta.',
        do: [
          { who: 'helen', look: 'happy', from: 0.2 },
          { who: 'menelaus', look: 'happy', from: 0.6 },
        ],
      },
      {
        say: 'One day Prince Paris came to visit, and the king made him welcome.',
        do: [
          { sfx: 'heraldCall', gain: 0.3 },
          { who: 'parisPrince', enter: 'left', at: [230, G], to: 0.5 },
          { who: 'menelaus', look: 'wave', flip: true, from: 0.5 },
        ],
      },
      {
        say: 'Soon he had to go on a trip. And Paris and Helen ran away to Troy.',
        do: [
          { who: 'menelaus', exit: 'left', to: 0.35 },
          { who: 'parisPrince', move: [700, G], from: 0.3, to: 0.58 },
          { who: 'parisPrince', exit: 'right', from: 0.62, to: 1.02 },
          { who: 'helen', exit: 'right', from: 0.62, to: 1.08 },
        ],
      },
    ],
  },
  {
    bg: 'troy-sparta-hall',
    lead: 0.2,
    lines: [
      {
        say: 'The king came home. No Helen! He stamped and he shouted, and he ran to tell his big brother.',
        do: [
          { who: 'menelaus', enter: 'left', at: [620, G], to: 0.24 },
          { who: 'menelaus', look: 'surprised', from: 0.24, to: 0.42 },
          { who: 'menelaus', look: 'angry', from: 0.42 },
          { who: 'menelaus', dance: 'stomp', from: 0.42, to: 0.72 },
          { sfx: 'giantStomps', at: 0.42, gain: 0.4 },
          { who: 'menelaus', exit: 'left', dance: 'run', from: 0.74 },
        ],
      },
    ],
  },
  {
    bg: 'troy-greek-harbour',
    tune: 'troy-theme',
    set: { agamemnon: { at: [640, G], size: 1.08 }, menelaus: { at: [505, G + 5], look: 'angry' } },
    lines: [
      {
        by: 'agamemnon',
        say: 'Kings of Greece, come with me! We will sail to Troy and bring Helen home!',
        do: [
          { sfx: 'troyHorn', gain: 0.3 },
          { who: 'agamemnon', look: 'point', to: 0.7 },
          { who: 'agamemnon', look: 'cheer', from: 0.7 },
        ],
      },
      {
        say: 'Along came Odysseus, who was full of clever tricks.',
        hold: 0.15,
        do: [
          { who: 'odysseus', enter: 'left', at: [160, G + 5], to: 0.5 },
          { who: 'odysseus', look: 'wave', from: 0.5 },
        ],
      },
      {
        say: 'Along came Ajax, as big as a tower.',
        hold: 0.15,
        do: [
          { who: 'ajax', enter: 'left', at: [345, G + 10], size: 1.3, dance: 'stomp', to: 0.75 },
          { sfx: 'giantStomps', gain: 0.4 },
        ],
      },
      {
        say: 'And here came Achilles, the greatest hero, with his friend Patroclus.',
        do: [
          { who: 'achilles', enter: 'right', at: [880, G], to: 0.3 },
          { who: 'achilles', look: 'cheer', from: 0.3 },
          { sfx: 'crowdCheer', at: 0.3, gain: 0.3 },
          { who: 'patroclus', enter: 'right', at: [1030, G + 5], from: 0.45, to: 0.75 },
        ],
      },
    ],
  },
  {
    bg: 'troy-river-styx',
    weather: 'mist',
    every: 4,
    tune: 'court-forest',
    // At the water's edge, with the baby on her hand.
    set: { thetis: { at: [470, 525], look: 'point' } },
    lines: [
      {
        say: 'When he was a baby, his mother held him by the heel and dipped him in a magic river. Out he came, shining!',
        do: [
          { who: 'baby', ride: 'thetis', by: [88, -108], to: 0.45 },
          { who: 'baby', move: [558, 495], turn: 0.5, dance: 'still', from: 0.45, to: 0.58 },
          { sfx: 'brook', at: 0.5, gain: 0.4 },
          { who: 'baby', move: [558, 417], turn: 0.5, dance: 'still', from: 0.68, to: 0.85 },
          { sfx: 'sparkleBurst', at: 0.7, gain: 0.4 },
          { who: 'baby', look: 'happy', from: 0.8 },
        ],
      },
      {
        say: 'Now nothing could hurt him. But that one little heel had stayed dry.',
        do: [
          { who: 'baby', move: [580, 545], arc: 50, dance: 'still', to: 0.15 },
          { who: 'baby', look: 'cheer' },
          { who: 'thetis', look: 'happy', from: 0.1 },
          { sfx: 'xyloUp', at: 0.33, gain: 0.35 },
        ],
      },
    ],
  },
  {
    bg: 'troy-open-sea',
    tune: 'troy-voyage',
    set: { fleet: [380, 430], ship: [-200, 620] },
    lines: [
      {
        say: 'So a thousand ships sailed over the sea.',
        hold: 0.2,
        do: [
          { who: 'fleet', move: [1500, 430], steady: true, to: 1.9 },
          { who: 'ship', move: [1480, 620], steady: true, dance: 'rock', from: 0.1, to: 1.8 },
          { sfx: 'shipCreak', gain: 0.35 },
          { sfx: 'seagull', at: 0.85, gain: 0.35 },
        ],
      },
      { wait: 2.2, do: [{ sfx: 'rowing', gain: 0.5 }] },
    ],
  },
]
