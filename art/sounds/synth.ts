/** A small synthesiser: instruments play notes into a mix, and the mix becomes stereo sound. */

export const rate = 32000;

export interface Sound {
  left: Float32Array;
  right: Float32Array;
}

/**
 * Must be a power of two, because the lookup wraps with a bit mask. A phase of 1.25 turns gives
 * 5120 & 4095 = 1024, a quarter turn; negative phases wrap too.
 */
const tableSize = 4096;
const sines = Float32Array.from({ length: tableSize }, (_, i) => Math.sin((i / tableSize) * 2 * Math.PI));
/** The sine of a phase counted in turns. */
const sine = (turns: number) => sines[(turns * tableSize) & (tableSize - 1)];

/**
 * Has 512 entries for each unit, up to 16; beyond that the lookup stays on the last, nearly zero
 * entry. Arguments must not be negative, or they miss the table and give NaN.
 */
const ebbs = Float32Array.from({ length: 8192 }, (_, i) => Math.exp(-i / 512));
/** Falls from 1 towards 0, like exp(-x). */
const ebb = (x: number) => ebbs[Math.min(8191, (x * 512) | 0)];

/** One sound has always the same noise. */
export function noiseMaker(seed = 1) {
  let state = seed;
  return () => {
    // `Math.imul` keeps the low 32 bits of the product, which a plain multiplication could lose to
    // rounding. Divided by 2^31, the signed state lies from -1 to just below 1.
    state = (Math.imul(state, 1664525) + 1013904223) | 0;
    return state / 2147483648;
  };
}

interface Voice {
  /** Seconds: how fast it rises, fades while held, and ends after the note. */
  attack: number;
  decay: number;
  /**
   * A time constant and not the end: `Mix.note` renders four of these after the note, when this
   * factor is down to about 2 percent.
   */
  release: number;
  gain: number;
  /** The part that goes to the hall. */
  hall: number;
  pan?: number;
  wave(turns: number, seconds: number, hertz: number): number;
}

/**
 * One period of a tone with six partials. Whole-number multiples wrap inside the table, so its end
 * meets its start; the peaks go beyond 1.
 */
const softSaws = sines.map((_, i) =>
  [1, 0.5, 0.3, 0.18, 0.1, 0.05].reduce((sum, strength, n) => sum + strength * sines[(i * (n + 1)) % tableSize], 0),
);
const softSaw = (turns: number) => softSaws[(turns * tableSize) & (tableSize - 1)];

export const voices = {
  /** An electric piano. */
  keys: {
    attack: 0.004,
    decay: 1.1,
    release: 0.18,
    gain: 0.2,
    hall: 0.25,
    wave: (turns, s) => {
      const bell = 0.25 * ebb(s * 9) * sine(turns * 14);
      return sine(turns + 0.22 * ebb(s * 2.5) * sine(turns)) + bell;
    },
  },
  piano: {
    attack: 0.003,
    decay: 1.5,
    release: 0.25,
    gain: 0.26,
    hall: 0.35,
    wave: (turns, s) => {
      // Higher partials use the square of this and so die sooner: after a third of a second it is
      // 0.37, its square 0.14.
      const bright = ebb(s * 3);
      return (
        sine(turns) +
        0.5 * bright * sine(turns * 2.002) +
        0.28 * bright * bright * sine(turns * 3.004) +
        0.12 * bright * bright * sine(turns * 4.01)
      );
    },
  },
  bell: {
    attack: 0.002,
    decay: 0.9,
    release: 0.5,
    gain: 0.17,
    hall: 0.5,
    wave: (turns, s) => sine(turns + 0.35 * ebb(s * 5) * sine(turns * 3)) + 0.2 * sine(turns * 2),
  },
  marimba: {
    attack: 0.002,
    decay: 0.28,
    release: 0.2,
    gain: 0.34,
    hall: 0.3,
    wave: (turns, s) => sine(turns) + 0.4 * ebb(s * 30) * sine(turns * 4) + 0.1 * ebb(s * 60) * sine(turns * 10),
  },
  pluck: {
    attack: 0.002,
    decay: 0.35,
    release: 0.12,
    gain: 0.2,
    hall: 0.25,
    wave: (turns, s) => {
      const bright = ebb(s * 8);
      return (
        sine(turns) +
        0.6 * bright * sine(turns * 2) +
        0.5 * bright * bright * sine(turns * 3) +
        0.3 * bright ** 3 * sine(turns * 5)
      );
    },
  },
  flute: {
    attack: 0.05,
    decay: 6,
    release: 0.12,
    gain: 0.17,
    hall: 0.45,
    wave: (turns, s) => {
      const bent = turns + 0.012 * Math.min(1, s * 2) * sine(s * 5.2);
      return sine(bent) + 0.22 * sine(bent * 2) + 0.06 * sine(bent * 3);
    },
  },
  strings: {
    attack: 0.25,
    decay: 12,
    release: 0.5,
    gain: 0.05,
    hall: 0.5,
    // `s * hertz` is the phase again, so the copies run 0.4 percent sharp and 0.35 percent flat
    // and beat against the first.
    wave: (turns, s, hertz) =>
      softSaw(turns) + softSaw(turns + s * hertz * 0.004) + softSaw(turns - s * hertz * 0.0035),
  },
  brass: {
    attack: 0.03,
    decay: 2.5,
    release: 0.1,
    gain: 0.08,
    hall: 0.3,
    wave: (turns, s, hertz) => softSaw(turns) + softSaw(turns + s * hertz * 0.003),
  },
  bass: {
    attack: 0.005,
    decay: 0.8,
    release: 0.06,
    gain: 0.36,
    hall: 0,
    wave: (turns, s) => sine(turns) + 0.35 * ebb(s * 6) * sine(turns * 2) + 0.12 * sine(turns * 3),
  },
} satisfies Record<string, Voice>;

export type VoiceName = keyof typeof voices;
export type DrumName = 'kick' | 'snare' | 'clap' | 'hat' | 'open' | 'shaker' | 'rim' | 'tom' | 'cymbal';

const fade = (s: number, seconds: number) => Math.exp(-s / seconds);

/**
 * `make` runs once for a hit, so noise and filters start afresh and hits that overlap do not
 * disturb one another.
 */
const drums: Record<
  DrumName,
  { seconds: number; gain: number; hall: number; pan: number; make(): (s: number) => number }
> = {
  kick: {
    seconds: 0.35,
    gain: 0.6,
    hall: 0.02,
    pan: 0,
    // The second phase term adds 5.2 * 26 = 135 hertz at first, so the pitch drops from about 183
    // to 48.
    make: () => s => sine(48 * s + 5.2 * (1 - Math.exp(-s * 26))) * fade(s, 0.11),
  },
  snare: {
    seconds: 0.3,
    gain: 0.26,
    hall: 0.2,
    pan: 0.05,
    make: () => {
      const noise = noiseMaker(5);
      return s => noise() * fade(s, 0.07) + 0.7 * sine(190 * s) * fade(s, 0.05);
    },
  },
  clap: {
    seconds: 0.3,
    gain: 0.24,
    hall: 0.35,
    pan: -0.1,
    make: () => {
      const band = bandPass(1400, 1.2, noiseMaker(9));
      // Three bursts of 0.01 seconds, each falling from 1 towards 0, then a fading tail.
      return s => 3 * band() * (s < 0.03 ? 1 - ((s * 100) % 1) : fade(s - 0.03, 0.06));
    },
  },
  hat: {
    seconds: 0.07,
    gain: 0.1,
    hall: 0.03,
    pan: 0.25,
    make: () => {
      const noise = highPass(noiseMaker(3));
      return s => noise() * fade(s, 0.018);
    },
  },
  open: {
    seconds: 0.35,
    gain: 0.09,
    hall: 0.08,
    pan: 0.25,
    make: () => {
      const noise = highPass(noiseMaker(4));
      return s => noise() * fade(s, 0.1);
    },
  },
  shaker: {
    seconds: 0.12,
    gain: 0.07,
    hall: 0.08,
    pan: -0.3,
    make: () => {
      const noise = highPass(noiseMaker(7));
      return s => noise() * Math.min(1, s / 0.02) * fade(s, 0.03);
    },
  },
  rim: {
    seconds: 0.1,
    gain: 0.2,
    hall: 0.3,
    pan: -0.2,
    make: () => s => (sine(1700 * s) + sine(820 * s)) * fade(s, 0.012),
  },
  tom: {
    seconds: 0.5,
    gain: 0.4,
    hall: 0.2,
    pan: -0.1,
    make: () => s => sine(92 * s + 1.6 * (1 - Math.exp(-s * 16))) * fade(s, 0.14),
  },
  cymbal: {
    seconds: 2.2,
    gain: 0.09,
    hall: 0.3,
    pan: 0.2,
    make: () => {
      const noise = highPass(noiseMaker(11));
      return s => noise() * fade(s, 0.6);
    },
  },
};

function highPass(next: () => number) {
  let before = 0;
  return () => {
    const value = next();
    const out = value - before;
    before = value;
    return out;
  };
}

export function bandPass(hertz: number | (() => number), sharpness: number, next: () => number) {
  let low = 0;
  let band = 0;
  return () => {
    // The centre is read anew at each sample, so it may move. This kind of filter runs away if `f`
    // grows too large; the cap at 7000 holds it to about 1.27.
    const f = 2 * Math.sin((Math.PI * Math.min(7000, typeof hertz === 'number' ? hertz : hertz())) / rate);
    // `low` moves first, with the old `band`, and the next line needs the new `low`.
    low += f * band;
    band += f * (next() - low - band / sharpness);
    return band;
  };
}

const names = ['c', 'c#', 'd', 'd#', 'e', 'f', 'f#', 'g', 'g#', 'a', 'a#', 'b'];

/** The semitone number of a name such as "f#4"; 60 is "c4". */
export function pitch(name: string) {
  // A name that does not fit the pattern throws, as `exec` returns null. 'a4' gives 9 + 12 * 5 =
  // 69, which `hertz` turns into 440.
  const [, letter, octave] = /^([a-g]#?)(\d)$/.exec(name)!;
  return names.indexOf(letter) + 12 * (Number(octave) + 1);
}

export const hertz = (semitone: number) => 440 * 2 ** ((semitone - 69) / 12);

/** Collects sound. With `loop`, what reaches beyond the end sounds on at the start. */
export class Mix {
  private dry: Sound;
  private hall: Float32Array;

  constructor(
    readonly seconds: number,
    private loop = false,
  ) {
    const length = Math.round(seconds * rate);
    this.dry = { left: new Float32Array(length), right: new Float32Array(length) };
    this.hall = new Float32Array(length);
  }

  note(voice: Voice, semitone: number, start: number, seconds: number, loudness = 1, pan = voice.pan ?? 0) {
    const tone = hertz(semitone);
    const { attack, decay, release, wave } = voice;
    // Notes above c4 get softer: c6 is 84 and gets 1 - 24 / 90 = 0.73.
    const low = semitone < 60 ? 1 : 1 - (semitone - 60) / 90;
    // Factors for a single sample, multiplied up in `level`; this needs `add` to call the wave
    // once for a sample, in order.
    const fading = Math.exp(-1 / (rate * decay));
    const ending = Math.exp(-1 / (rate * release));
    let level = 1;
    this.add(start, seconds + release * 4, voice.gain * loudness * low, pan, voice.hall, s => {
      level *= s < seconds ? fading : fading * ending;
      return wave(s * tone, s, tone) * level * (s < attack ? s / attack : 1);
    });
  }

  drum(name: DrumName, start: number, loudness = 1) {
    const { seconds, gain, hall, pan, make } = drums[name];
    this.add(start, seconds, gain * loudness, pan, hall, make());
  }

  /** Any sound at all, given by its value at each second. */
  add(start: number, seconds: number, gain: number, pan: number, hall: number, wave: (s: number) => number) {
    const { left, right } = this.dry;
    const from = Math.round(start * rate);
    const count = Math.round(seconds * rate);
    // Square roots keep the power equal wherever the sound sits; in the middle each side gets
    // about 0.99 of the gain. `pan` must stay within -1 and 1, or a root is NaN.
    const toLeft = gain * Math.sqrt((1 - pan) / 2) * 1.4;
    const toRight = gain * Math.sqrt((1 + pan) / 2) * 1.4;
    for (let i = 0, at = from; i < count; i++, at++) {
      if (at >= left.length) {
        if (!this.loop) return;
        // Counting goes on from the wrapped place, so the rest of a tail lands on the beginning.
        at -= left.length;
      }
      const value = wave(i / rate);
      left[at] += value * toLeft;
      right[at] += value * toRight;
      this.hall[at] += value * gain * hall;
    }
  }

  /** The finished sound, as loud as the others. */
  finish(loudness = 0.14): Sound {
    const { left, right } = this.dry;
    // The right side's lines are 23 samples longer, so the echoes differ between the sides and the
    // hall sounds wide.
    const [hallLeft, hallRight] = [0, 23].map(spread => reverberate(this.hall, spread, this.loop));
    let power = 0;
    for (let i = 0; i < left.length; i++) {
      // Writes into the mix's own arrays, so `finish` is for one call: a second would add the hall
      // again.
      left[i] += hallLeft[i];
      right[i] += hallRight[i];
      power += left[i] ** 2 + right[i] ** 2;
    }
    // Brings the root mean square of both sides to `loudness`: 0.07 would get a gain of 2. The
    // tiny addend keeps a silent mix from dividing by zero.
    const gain = loudness / Math.sqrt(power / left.length / 2 + 1e-12);
    for (const side of [left, right]) {
      // `tanh` rounds off peaks instead of clipping them, and the result stays within 0.9.
      for (let i = 0; i < side.length; i++) side[i] = Math.tanh(side[i] * gain * 1.1) * 0.9;
    }
    return this.dry;
  }
}

/** A hall of four echoes and two scatterers; a loop runs twice, so that its start already carries its end. */
function reverberate(input: Float32Array, spread: number, loop: boolean) {
  const output = new Float32Array(input.length);
  const echoes = [1116, 1277, 1422, 1617].map(size => ({ line: new Float32Array(size + spread), at: 0, soft: 0 }));
  const scatter = [556, 341].map(size => ({ line: new Float32Array(size + spread), at: 0 }));
  // The first pass of a loop fills the echo lines; its output is overwritten by the second.
  for (let pass = loop ? 0 : 1; pass < 2; pass++) {
    for (let i = 0; i < input.length; i++) {
      let value = 0;
      for (const echo of echoes) {
        const heard = echo.line[echo.at];
        echo.soft += 0.65 * (heard - echo.soft);
        // The feedback factor is below 1, so echoes die out, and since `soft` is smoothed they
        // grow duller as they repeat.
        echo.line[echo.at] = input[i] + echo.soft * 0.83;
        echo.at = (echo.at + 1) % echo.line.length;
        value += heard * 0.3;
      }
      for (const one of scatter) {
        const heard = one.line[one.at];
        // Stored before `value` changes below, since the line needs the incoming value.
        one.line[one.at] = value + heard * 0.5;
        one.at = (one.at + 1) % one.line.length;
        value = heard - value * 0.5;
      }
      output[i] = value;
    }
  }
  return output;
}
