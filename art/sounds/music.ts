import type { Song } from './band';

/** The game's music by the name of its file in res/Music/. */
export const music: Record<string, Song> = {
  /** The company and the city. */
  city: {
    tempo: 104,
    beats: 4,
    steps: 8,
    swing: 0.12,
    chords: `Fmaj7 G6 Em7 Am7 | Dm7 G7 Cmaj7 C6 | Fmaj7 G6 Em7 Am7 | Dm7 G7 C6 C7
      Am7 Em7 Fmaj7 Cmaj7 | Dm7 Em7 Fmaj7 G7sus4/G7`,
    melodies: [
      {
        voice: 'bell',
        notes: `a5 . c6 . a5 g5 . e5 | g5 . . d5 . e5 g5 . | b5 . g5 . e5 . d5 e5 | c5 . . . - . e5 g5
          a5 . f5 . a5 c6 . a5 | b5 . a5 g5 . f5 d5 . | e5 . . g5 . . e5 . | g5 . . . - . . .
          a5 . c6 . a5 g5 . e5 | g5 . . d5 . e5 g5 . | b5 . g5 . e5 . g5 b5 | c6 . . . - . e5 g5
          a5 . f5 . a5 c6 . a5 | b5 . d6 . b5 . g5 . | c6 . . . g5 . e5 . | c5 . . . - . . .
          e5 . e5 d5 . c5 . a4 | b4 . d5 . g5 . . . | a5 . a5 g5 . f5 . e5 | g5 . e5 . c5 . . .
          d5 . f5 . a5 . c6 . | b5 . g5 . e5 . g5 . | a5 . b5 . c6 . d6 . | d6 . c6 . b5 . . .`,
      },
      {
        voice: 'flute',
        loud: 0.5,
        pan: -0.3,
        notes: `- - - - - - - - | - - - - - - - - | - - - - - - - - | - - - - - - - - | - - - - - - - -
          - - - - - - - - | - - - - - - - - | - - - - c5 . d5 . | f5 . . . . . . . | d5 . . . . . . . | e5 . . . . . . .
          c5 . . . . . . . | f5 . . . . . . . | d5 . . . . . . . | e5 . . . . . . . | - - - - - - - -
          c5 . . . . . . . | b4 . . . . . . . | a4 . . . . . . . | g4 . . . . . . . | f4 . . . a4 . . .
          g4 . . . b4 . . . | c5 . . . . . . . | d5 . . . - - - -`,
      },
    ],
    parts: [
      { voice: 'keys', pattern: 'x.-x.-x.', octave: 4, loud: 0.75, pan: 0.2 },
      { voice: 'bass', pattern: '1.-15.8.|1.-15-3.', octave: 2 },
      { voice: 'strings', pattern: 'x.......', octave: 4, loud: 0.5, from: 8 },
      { voice: 'pluck', pattern: '13584853', octave: 4, loud: 0.35, pan: -0.35, from: 16 },
    ],
    drums: { kick: 'X--xX---', snare: '--x---x-', hat: 'xXxXxXxX', shaker: 'x-x-x-x-' },
  },

  /** The opening story. */
  rain: {
    tempo: 76,
    beats: 4,
    steps: 8,
    chords: 'Cadd9 G Am7 Fmaj7 | Cadd9 G F6 Gsus4/G | Am7 Em7 Fmaj7 Cmaj7 | Dm7 G7 Cadd9 Gsus4',
    melodies: [
      {
        voice: 'piano',
        notes: `e5 . . . g5 . . . | d5 . . . . . b4 d5 | c5 . . . e5 . . . | a4 . . . . . - .
          e5 . . . g5 . c6 . | b5 . . . g5 . d5 . | a5 . . . g5 . f5 . | g5 . . . . . - .
          c6 . . . b5 . a5 . | g5 . . . e5 . . . | f5 . . . e5 . c5 . | e5 . . . . . - .
          f5 . . . a5 . . . | g5 . f5 . e5 . d5 . | c5 . . . . . . . | d5 . . . . . - .`,
      },
    ],
    parts: [
      { voice: 'piano', pattern: '12345432', octave: 3, loud: 0.5, pan: -0.2 },
      { voice: 'strings', pattern: 'x.......', octave: 4, loud: 0.6 },
      { voice: 'bass', pattern: '1.......', octave: 2, loud: 0.6, from: 4 },
    ],
    drums: { shaker: '--x---x-', cymbal: `X-------${'-'.repeat(56)}` },
    drumsFrom: 8,
  },

  /** Busy work on the orders. */
  studio: {
    tempo: 116,
    beats: 4,
    steps: 16,
    chords: 'Dm7 G7 Cmaj7 Am7 | Dm7 G7 Em7 A7 | Fmaj7 G6 Em7 Am7 | Dm7 G7 C6 C6',
    melodies: [
      {
        voice: 'marimba',
        notes: `a5 . - a5 . - c6 . . . a5 . f5 . - . | g5 . - g5 . - b5 . . . g5 . d5 . - . | e5 . - g5 . - b5 . . . g5 . e5 . - . | c5 . . . e5 . . . a5 . . . . . - .
          a5 . - a5 . - c6 . . . a5 . f5 . - . | g5 . - g5 . - b5 . . . d6 . b5 . - . | b5 . - g5 . - e5 . . . g5 . b5 . - . | a5 . . . . . g5 . e5 . . . - . - .
          c6 . . . a5 . . c6 . . a5 . f5 . . . | b5 . . . g5 . . b5 . . g5 . d5 . . . | g5 . . . e5 . . g5 . . b5 . g5 . . . | a5 . . . e5 . . . c5 . . . - . . .
          f5 . - a5 . - c6 . - . a5 . f5 . - . | g5 . - b5 . - d6 . - . b5 . g5 . - . | c6 . . . g5 . . . e5 . . . g5 . . . | c6 . . . - . . . - . . . - . . .`,
      },
    ],
    parts: [
      { voice: 'keys', pattern: '--x.---x.---x.--', octave: 4, loud: 0.8, pan: 0.25 },
      { voice: 'bass', pattern: '1.--1.8-5.--3.5.', octave: 2 },
      { voice: 'brass', pattern: '------------xx--|----------------', octave: 4, loud: 0.7, from: 8, pan: -0.2 },
    ],
    drums: { kick: 'X-----x-X--x----', clap: '----X-------X---', hat: 'x-X-x-X-x-X-x-Xx', rim: '---x------x-----' },
  },

  /** Time off. */
  evening: {
    tempo: 88,
    beats: 4,
    steps: 8,
    swing: 0.3,
    chords: 'Cmaj7 Am7 Dm7 G7 | Em7 Am7 Dm7 G7 | Fmaj7 Fm6 Em7 A7 | Dm7 G7 C6 G7sus4',
    melodies: [
      {
        voice: 'flute',
        notes: `g5 . . e5 . . g5 . | a5 . . . g5 e5 . . | f5 . . d5 . . f5 . | e5 . d5 . . . - .
          g5 . . b5 . . g5 . | c6 . . . a5 . e5 . | f5 . a5 . . c6 . a5 | g5 . . . . . - .
          a5 . . c6 . . a5 . | g#5 . . f5 . . . . | g5 . . b5 . . g5 . | e5 . . c#5 . . . .
          d5 . f5 . a5 . . c6 | b5 . a5 . g5 . f5 . | e5 . . . . . . . | - . . . - . . .`,
      },
    ],
    parts: [
      { voice: 'keys', pattern: 'x..x..x.', octave: 4, loud: 0.8, pan: 0.15 },
      { voice: 'bass', pattern: '1..15.3.', octave: 2, loud: 0.9 },
      { voice: 'pluck', pattern: '-3-4-5-4', octave: 4, loud: 0.35, pan: -0.3, from: 8 },
    ],
    drums: { kick: 'X--x----', rim: '--x---x-', shaker: 'xxxxxxxx' },
  },

  /** A large order, against a stubborn client. */
  boss: {
    tempo: 132,
    beats: 4,
    steps: 16,
    chords: 'Am Am F G | Am Am Dm E7 | F G Em Am | Dm F E7sus4 E7',
    melodies: [
      {
        voice: 'brass',
        notes: `a4 . . . . . c5 . e5 . . . . . . . | d5 . . . c5 . . . b4 . . . c5 . . . | a4 . . . . . c5 . f5 . . . . . . . | g5 . . . f5 . . . d5 . . . b4 . . .
          a4 . . . . . c5 . e5 . . . . . . . | a5 . . . g5 . . . e5 . . . c5 . . . | d5 . . . . . f5 . a5 . . . . . . . | g#5 . . . . . . . b5 . . . . . . .
          c6 . . . a5 . . . f5 . . . a5 . . . | b5 . . . g5 . . . d5 . . . g5 . . . | g5 . . . e5 . . . b4 . . . e5 . . . | a5 . . . . . . . - . . . . . . .
          f5 . . . e5 . . . d5 . . . a4 . . . | a5 . . . g5 . . . f5 . . . c5 . . . | b4 . . . . . . . e5 . . . . . . . | g#5 . . . . . . . . . . . - . . .`,
      },
    ],
    parts: [
      { voice: 'bass', pattern: '1-11-1-11-11-8-5', octave: 2 },
      { voice: 'pluck', pattern: '1323134313231343', octave: 4, loud: 0.6, pan: 0.3 },
      { voice: 'strings', pattern: 'x...............', octave: 4, loud: 0.9 },
    ],
    drums: {
      kick: 'X---X---X---X---',
      snare: '----X-------X--x',
      hat: 'x-X-x-X-x-X-x-X-',
      tom: `${'-'.repeat(48)}--------x-x-X-X-`,
    },
  },

  /** A banquet in evening dress. */
  banquet: {
    tempo: 138,
    beats: 3,
    steps: 6,
    swing: 0.08,
    chords: `Cmaj7 Cmaj7 Em7 A7 | Dm7 Dm7 G7 G7 | Dm7 G7 Em7 Am7 | D7 D7 Dm7 G7
      Cmaj7 Cmaj7 Em7 A7 | Dm7 Dm7 Fm6 Fm6 | Cmaj7 A7 Dm7 G7 | C6 C6 Dm7 G7`,
    melodies: [
      {
        voice: 'bell',
        notes: `g5 . . . e5 . | c6 . . . . . | b5 . . . g5 . | a5 . . . . . | f5 . . . a5 . | c6 . . . a5 . | b5 . . . . . | - . d5 . f5 .
          a5 . . . f5 . | b5 . . . g5 . | g5 . . . e5 . | c6 . . . . . | a5 . . . f#5 . | d6 . . . c6 . | a5 . . . . . | b5 . g5 . d5 .
          g5 . . . e5 . | c6 . . . . . | b5 . . . g5 . | c#6 . . . . . | d6 . . . a5 . | f5 . . . a5 . | g#5 . . . . . | f5 . . . d5 .
          e5 . g5 . c6 . | b5 . a5 . g5 . | a5 . f5 . d5 . | b4 . d5 . f5 . | e5 . . . . . | . . . . - . | - . . . . . | - . . . . .`,
      },
    ],
    parts: [
      { voice: 'keys', pattern: '--x.x.', octave: 4, loud: 0.8, pan: 0.2 },
      { voice: 'bass', pattern: '1.....|5.....', octave: 2 },
      { voice: 'strings', pattern: 'x.....', octave: 4, loud: 0.6, from: 16, pan: -0.1 },
    ],
    drums: { hat: '--x-xx', cymbal: `x-----${'-'.repeat(42)}`, rim: '--x-x-' },
  },

  /** The island: sun, sand and a marimba. */
  island: {
    tempo: 100,
    beats: 4,
    steps: 8,
    chords: 'C6 F G C6 | Am7 Dm7 G7 C6 | F C6 G Am7 | Dm7 G7 C6 C6',
    melodies: [
      {
        voice: 'marimba',
        notes: `e5 . g5 e5 . g5 . c6 | a5 . f5 a5 . . c6 . | b5 . g5 b5 . d6 . b5 | c6 . g5 . e5 . - .
          e5 . a5 e5 . a5 . c6 | f5 . a5 f5 . . d5 . | g5 . b5 g5 . f5 . d5 | e5 . . . - . . .
          c6 . a5 c6 . a5 . f5 | g5 . e5 g5 . . c6 . | d6 . b5 d6 . b5 . g5 | c6 . . a5 . . e5 .
          f5 . a5 . c6 . a5 . | b5 . g5 . d5 . f5 . | e5 . g5 . c6 . . . | - . . . - . . .`,
      },
    ],
    parts: [
      { voice: 'pluck', pattern: 'x-xx-xx-', octave: 4, loud: 0.75, pan: -0.25 },
      { voice: 'bass', pattern: '1..5..8.', octave: 2 },
      { voice: 'flute', pattern: '5.......|4.......', octave: 4, loud: 0.4, from: 8, pan: 0.3 },
    ],
    drums: { kick: 'X---x---', rim: '---x--x-', shaker: 'xXxXxXxX', tom: '------xx' },
  },

  /** Daily orders, stages and contests. */
  challenge: {
    tempo: 140,
    beats: 4,
    steps: 16,
    chords: 'Am F G Em | F G Am Am | Dm Am F G | Dm F G G',
    melodies: [
      {
        voice: 'pluck',
        loud: 1.3,
        notes: `e5 . a5 . e5 . a5 . c6 . b5 . a5 . g5 . | a5 . . . f5 . . . c5 . . . f5 . a5 . | b5 . g5 . b5 . d6 . b5 . g5 . d5 . g5 . | e5 . . . g5 . . . b5 . . . - . . .
          a5 . c6 . a5 . f5 . a5 . c6 . f6 . c6 . | b5 . d6 . b5 . g5 . b5 . d6 . g6 . d6 . | c6 . . . b5 . . . a5 . . . e5 . . . | a5 . . . . . . . - . . . . . . .
          f5 . a5 . d6 . . . c6 . a5 . f5 . . . | e5 . a5 . c6 . . . b5 . a5 . e5 . . . | f5 . a5 . c6 . . . a5 . f5 . a5 . . . | g5 . b5 . d6 . . . b5 . g5 . b5 . . .
          d6 . . . a5 . . . f5 . . . a5 . . . | c6 . . . a5 . . . f5 . . . c6 . . . | b5 . . . . . . . d6 . . . . . . . | b5 . . . g5 . . . d5 . . . b4 . . .`,
      },
    ],
    parts: [
      { voice: 'bass', pattern: '1-1-8-1-1-1-8-5-', octave: 2 },
      { voice: 'strings', pattern: 'x...............', octave: 4, loud: 0.8 },
      { voice: 'brass', pattern: 'x-----x-----x---', octave: 4, loud: 0.7, from: 4, pan: 0.2 },
    ],
    drums: { kick: 'X---X---X---X-x-', clap: '----X-------X---', hat: '--X---X---X---X-', open: '--------------x-' },
  },

  /** Soul mates, and tender scenes. */
  tender: {
    tempo: 70,
    beats: 4,
    steps: 8,
    chords: 'Fmaj7 Em7 Dm7 Cmaj7 | Fmaj7 G6 Am7 Am7 | Dm7 G7 Cmaj7 Am7 | Dm7 G7sus4 C6 C6',
    melodies: [
      {
        voice: 'piano',
        notes: `a5 . . . e5 . . . | g5 . . . d5 . . . | f5 . . . c5 . d5 . | e5 . . . . . - .
          a5 . . . c6 . . . | b5 . . . d6 . b5 . | c6 . . . . . b5 . | a5 . . . . . - .
          f5 . . . a5 . . . | b5 . a5 . g5 . f5 . | e5 . . . g5 . . . | c5 . . . . . - .
          d5 . . . f5 . a5 . | g5 . . . . . f5 . | e5 . . . . . . . | . . . . - . . .`,
      },
    ],
    parts: [
      { voice: 'keys', pattern: '13453543', octave: 3, loud: 0.55, pan: -0.2 },
      { voice: 'strings', pattern: 'x.......', octave: 4, loud: 0.8 },
      { voice: 'bass', pattern: '1...5...', octave: 2, loud: 0.6 },
    ],
  },

  /** Trouble in a story. */
  mystery: {
    tempo: 84,
    beats: 4,
    steps: 8,
    chords: 'Am Am F Dm | Am Am Bm7b5 E7 | F Dm Am E7 | F Dm E7 E7',
    melodies: [
      {
        voice: 'flute',
        notes: `a4 . . . . . e5 . | d#5 . . . e5 . . . | c5 . . . . . a4 . | d5 . . . . . - .
          a4 . . . . . e5 . | g5 . . . e5 . . . | f5 . . . d5 . b4 . | e5 . . . . . - .
          a5 . . . f5 . . . | f5 . . . d5 . . . | e5 . . . c5 . a4 . | g#4 . . . . . - .
          a4 . c5 . f5 . . . | e5 . d5 . a4 . . . | b4 . . . d5 . . . | g#4 . . . . . . .`,
      },
    ],
    parts: [
      { voice: 'pluck', pattern: '1-3-5-3-', octave: 3, loud: 0.9, pan: 0.25 },
      { voice: 'strings', pattern: 'x.......', octave: 3, loud: 0.9 },
      { voice: 'bass', pattern: '1.....1-', octave: 2, loud: 0.8 },
    ],
    drums: { tom: 'x-------', shaker: '--x---x-' },
  },

  /** Pranks and happy scenes. */
  merry: {
    tempo: 126,
    beats: 4,
    steps: 8,
    swing: 0.2,
    chords: 'C6 C6 F G7 | C6 Am7 Dm7 G7 | F C6 D7 G7 | C6 A7 Dm7/G7 C6',
    melodies: [
      {
        voice: 'pluck',
        loud: 1.4,
        notes: `c5 . e5 . g5 . e5 . | a5 . g5 . e5 . - . | f5 . a5 . c6 . a5 . | b5 . g5 . - . g5 .
          c6 . g5 . e5 . g5 . | a5 . e5 . c5 . - . | d5 . f5 . a5 . f5 . | g5 . - . g5 a5 b5 .
          c6 . a5 . f5 . a5 . | g5 . e5 . c5 . e5 . | f#5 . a5 . d6 . c6 . | b5 . g5 . - . . .
          e5 . g5 . c6 . g5 . | a5 . c#6 . e6 . c#6 . | d6 . a5 . b5 . g5 . | c6 . - . c6 . - .`,
      },
    ],
    parts: [
      { voice: 'bass', pattern: '1-5-1-5-', octave: 2, loud: 0.9 },
      { voice: 'keys', pattern: '-x-x-x-x', octave: 4, loud: 0.6, pan: 0.2 },
    ],
    drums: { kick: 'X---X---', snare: '--x---x-', hat: 'x-x-x-xx', rim: '-----x--' },
  },
};
