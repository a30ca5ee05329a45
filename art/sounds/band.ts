import { type DrumName, Mix, pitch, type VoiceName, voices } from './synth';

/**
 * A piece of music. Everything is written in steps, `steps` to a bar; "|" and blanks only help the eye.
 *
 * A melody has one word a step: a note ("f#5"), "." to hold it, "-" for silence. Patterns have one character a step and
 * repeat each bar or every few bars.
 */
export interface Song {
  /** Beats a minute. */
  tempo: number;
  beats: number;
  steps: number;
  /** How late every second step comes, 0 to 0.33. */
  swing?: number;
  /** One chord a bar, or two joined by "/". */
  chords: string;
  melodies: { voice: VoiceName; notes: string; loud?: number; pan?: number }[];
  /** Chord tones by number from 1 (8 is the octave), "." holds, "-" is silent; "x" plays the whole chord. */
  parts: {
    voice: VoiceName;
    pattern: string;
    octave: number;
    loud?: number;
    pan?: number;
    from?: number;
    to?: number;
  }[];
  /** "X" loud, "x" soft. */
  drums?: { [drum in DrumName]?: string };
  /** The first bar with drums. */
  drumsFrom?: number;
}

const kinds: Record<string, number[]> = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  '6': [0, 4, 7, 9],
  m6: [0, 3, 7, 9],
  '7': [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  add9: [0, 4, 7, 14],
  sus4: [0, 5, 7],
  '7sus4': [0, 5, 7, 10],
  dim: [0, 3, 6, 9],
  m7b5: [0, 3, 6, 10],
};

function chord(name: string) {
  const [, root, kind] = /^([A-G]#?)(.*)$/.exec(name)!;
  return { root: pitch(`${root.toLowerCase()}0`) % 12, tones: kinds[kind] };
}

export function play(song: Song) {
  const { beats, steps, tempo, swing = 0 } = song;
  const barSeconds = (beats * 60) / tempo;
  const step = barSeconds / steps;
  const chords = song.chords.trim().split(/[\s|]+/);
  const mix = new Mix(chords.length * barSeconds, true);
  const time = (at: number) => (at + (at % 2 ? swing : 0)) * step;
  const total = chords.length * steps;

  const chordAt = (at: number) => {
    const halves = chords[Math.floor(at / steps)].split('/');
    return chord(halves[Math.floor(((at % steps) / steps) * halves.length)]);
  };
  /** How many steps a note lasts, from the signs behind it. */
  const lengthAt = (signs: ArrayLike<string>, at: number) => {
    let length = 1;
    while (length < steps * 2 && signs[(at + length) % signs.length] === '.') length++;
    return length;
  };

  for (const { voice, notes, loud = 1, pan = 0 } of song.melodies) {
    const words = notes.trim().split(/[\s|]+/);
    if (total % words.length) throw new Error(`${words.length} steps of melody in a song of ${total}`);
    for (let at = 0; at < words.length; at++) {
      if (!/^[a-g]/.test(words[at])) continue;
      const accent = at % steps === 0 ? 1.1 : at % 2 ? 0.85 : 1;
      mix.note(voices[voice], pitch(words[at]), time(at), lengthAt(words, at) * step * 0.95, loud * accent, pan);
    }
  }

  for (const { voice, pattern, octave, loud = 1, pan = 0, from = 0, to = chords.length } of song.parts) {
    const signs = pattern.replace(/[\s|]/g, '');
    for (let at = from * steps; at < to * steps; at++) {
      const sign = signs[at % signs.length];
      if (sign === '.' || sign === '-') continue;
      const { root, tones } = chordAt(at);
      const seconds = lengthAt(signs, at % signs.length) * step * 0.92;
      const base = 12 * (octave + 1);
      if (sign === 'x') {
        // Close to the chord before: every tone in the octave above the base.
        for (const tone of tones)
          mix.note(voices[voice], base + ((root + tone) % 12), time(at), seconds, loud * 0.7, pan);
        continue;
      }
      const index = Number(sign) - 1;
      const tone = sign === '8' ? 12 : tones[index % tones.length] + 12 * Math.floor(index / tones.length);
      const lowered = root > 7 ? root - 12 : root;
      mix.note(voices[voice], base + lowered + tone, time(at), seconds, loud, pan);
    }
  }

  for (const [drum, pattern] of Object.entries(song.drums ?? {})) {
    const signs = pattern.replace(/[\s|]/g, '');
    for (let at = (song.drumsFrom ?? 0) * steps; at < total; at++) {
      const sign = signs[at % signs.length];
      if (sign === 'x' || sign === 'X') mix.drum(drum as DrumName, time(at), sign === 'X' ? 1 : 0.6);
    }
  }
  return mix.finish();
}
