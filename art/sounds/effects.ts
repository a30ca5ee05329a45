/*
 * Builds the game's short sounds out of small parts: notes, drum hits, glides, motors, rushing air
 * and claps. The helpers return functions, so nothing is written until an effect's `draw` is
 * called with a mix. The parts of an effect add into that one mix, with start times in seconds
 * from its beginning, so they may overlap and need no particular order. Phases and noise are set
 * up anew in each draw, so one draw does not affect the next. Glides and motors read their pitch
 * names while the table is built, runs of notes while drawing.
 */
import { bandPass, type DrumName, hertz, type Mix, noiseMaker, pitch, rate, type VoiceName, voices } from './synth';

/** A short sound: how long it is, how loud, and what is in it. */
export interface Effect {
  /**
   * A mix of this length that does not loop drops whatever runs past the end. Release tails are
   * long, 2 seconds for a bell, so they are often cut: a new length changes how the effect ends.
   */
  seconds: number;
  /**
   * The table's own values lie between 0.1 and 0.12, below the 0.14 that `Mix.finish` takes by
   * default.
   */
  loudness?: number;
  draw(mix: Mix): void;
}

/** Notes one after the other, `gap` seconds apart; "+" joins those that sound together. */
function run(voice: VoiceName, notes: string, gap: number, seconds = 0.25, start = 0) {
  return (mix: Mix) => {
    // Exactly one blank parts the names; a second would make an empty name, on which `pitch`
    // throws. With 'g4+a#4 f#4+a4' and a gap of 0.35, the first pair starts at 0 and the second at
    // 0.35. `seconds` may exceed the gap, and then the notes overlap.
    for (const [i, names] of notes.split(' ').entries()) {
      for (const name of names.split('+')) mix.note(voices[voice], pitch(name), start + i * gap, seconds);
    }
  };
}

function drum(name: DrumName, ...times: number[]) {
  return (mix: Mix) => {
    for (const time of times) mix.drum(name, time);
  };
}

/** A tone that glides. */
function glide(from: string, to: string, seconds: number, start = 0, gain = 0.3) {
  // `low` is where the glide begins, even if it is the higher one: `sigh` falls from g5 to c5, and
  // the ratio is then under 1.
  const [low, high] = [hertz(pitch(from)), hertz(pitch(to))];
  return (mix: Mix) => {
    // The phase is summed sample by sample because the pitch keeps changing; time multiplied by
    // the current pitch would bend it too far. This relies on `mix.add` asking for the samples in
    // order.
    let turns = 0;
    mix.add(start, seconds, gain, 0, 0.2, s => {
      // Equal times cover equal musical intervals: from c5 to c6 the middle of the glide is f#5.
      turns += (low * (high / low) ** (s / seconds)) / rate;
      // The half wave is zero at the start and close to zero at the end, which avoids clicks. `s`
      // stays below `seconds`, so the base of the power is not negative and the result not NaN.
      return Math.sin(turns * 2 * Math.PI) * Math.sin((Math.PI * s) / seconds) ** 0.6;
    });
  };
}

/** A motor that speeds up. */
function revving(from: string, to: string, seconds: number, start: number) {
  const [low, high] = [hertz(pitch(from)), hertz(pitch(to))];
  return (mix: Mix) => {
    let turns = 0;
    mix.add(start, seconds, 0.2, 0, 0.1, s => {
      turns += (low * (high / low) ** (s / seconds)) / rate;
      // The second sine runs at half the speed, an octave lower.
      const growl = Math.sin(turns * 2 * Math.PI) + 0.6 * Math.sin(turns * Math.PI);
      // `tanh` squashes the sum into -1 to 1, and the flattened peaks add rough overtones.
      return Math.tanh(3 * growl) * Math.sin((Math.PI * s) / seconds) ** 0.5;
    });
  };
}

/** Air that rushes past, from one pitch to another. */
function rush(from: number, to: number, seconds: number, start = 0, gain = 0.5) {
  return (mix: Mix) => {
    let now = 0;
    // The filter asks for its centre at each sample and reads `now`. The path is straight in
    // hertz: 500 to 4000 passes 2250 halfway. The fixed seed gives the same noise at each draw.
    const air = bandPass(() => from + ((to - from) * now) / seconds, 2, noiseMaker(2));
    mix.add(start, seconds, gain, 0, 0.2, s => {
      // Must come before `air()`, or the filter would lag a sample behind.
      now = s;
      return air() * Math.sin((Math.PI * s) / seconds) ** 2;
    });
  };
}

function clapping(seconds: number, hands: number) {
  return (mix: Mix) => {
    for (let i = 0; i < hands; i++) {
      const at = (i / hands) * seconds;
      // The remainder scatters the claps by 0 to 0.066 seconds in a fixed pattern: hand 1 gives 19
      // / 1500, about 0.013. Loudness swells from 0.35 to 0.75 in the middle and sinks again.
      mix.drum('clap', at + ((i * 7919) % 100) / 1500, 0.35 + 0.4 * Math.sin((Math.PI * at) / seconds));
    }
  };
}

const all =
  (...parts: ((mix: Mix) => void)[]) =>
  (mix: Mix) => {
    for (const part of parts) part(mix);
  };

/** The game's effects by the name of their file in res/Sound/. */
export const effects: Record<string, Effect> = {
  click: {
    seconds: 0.16,
    loudness: 0.1,
    draw: all(run('marimba', 'e5', 0, 0.03), run('marimba', 'b5', 0, 0.02, 0.03)),
  },
  back: { seconds: 0.25, loudness: 0.1, draw: run('marimba', 'b5 e5', 0.06, 0.04) },
  close: { seconds: 0.22, loudness: 0.1, draw: run('marimba', 'g5 c5', 0.05, 0.03) },
  receive: { seconds: 0.8, draw: run('bell', 'g5 c6 e6 g6', 0.06, 0.1) },
  level_up: { seconds: 0.9, draw: all(run('bell', 'c5 e5 g5 c6', 0.07, 0.15), rush(500, 4000, 0.4, 0, 0.25)) },
  stage_up: {
    seconds: 1.6,
    draw: all(run('brass', 'c5+e5+g5 f5+a5+c6 g5+b5+d6', 0.16, 0.3), run('bell', 'g5 b5 d6 g6', 0.08, 0.3, 0.4)),
  },
  star_up: { seconds: 1.5, draw: all(run('bell', 'e6 g6 c7 e7', 0.09, 0.4), glide('c5', 'c6', 0.35, 0, 0.15)) },
  won: {
    seconds: 2.6,
    draw: all(
      run('brass', 'g4+c5+e5 g4+c5+e5 g4+c5+e5 a4+c5+f5 b4+d5+g5 c5+e5+g5', 0.17, 0.16),
      run('brass', 'c5+e5+g5+c6', 0, 1, 1.05),
      run('bell', 'c6 e6 g6 c7', 0.1, 0.4, 1.1),
      drum('cymbal', 1.05),
      drum('tom', 0, 0.17, 0.34),
    ),
  },
  lost: { seconds: 2.2, draw: run('brass', 'g4+a#4 f#4+a4 f4+g#4 e4+g4', 0.35, 0.32) },
  order: {
    seconds: 1.3,
    draw: all(run('bell', 'g5+b5 e5+g5', 0.22, 0.3), run('bell', 'g5+b5 e5+g5', 0.22, 0.3, 0.55)),
  },
  tap: { seconds: 0.2, loudness: 0.12, draw: all(drum('kick', 0), run('marimba', 'g5', 0, 0.02)) },
  finished: {
    seconds: 1.2,
    draw: all(run('bell', 'c6 g6 c7', 0.08, 0.2), drum('clap', 0), run('bell', 'e7 c7 e7', 0.06, 0.05, 0.3)),
  },
  magic: { seconds: 1.4, draw: run('bell', 'e6 f#6 g#6 b6 c#7 e7 f#7 g#7', 0.06, 0.2) },
  chest: {
    seconds: 1.6,
    loudness: 0.11,
    draw: all(
      drum('rim', 0.05, 0.16, 0.27),
      rush(400, 4000, 0.3, 0.3, 0.3),
      run('bell', 'g5 c6 e6 g6 c7+e7', 0.07, 0.3, 0.42),
    ),
  },
  /** A party popper. */
  awards: {
    seconds: 1.8,
    draw: all(
      drum('clap', 0),
      drum('tom', 0),
      rush(900, 5000, 0.35, 0, 0.3),
      run('bell', 'c5+g5 e5+c6 g5+e6 c6+g6', 0.08, 0.3, 0.08),
      run('bell', 'e7 c7 g7 e7 c7', 0.09, 0.05, 0.5),
    ),
  },
  heart: { seconds: 1, draw: run('bell', 'a5 c#6 e6 a6', 0.09, 0.3) },
  heartbeat: { seconds: 1.9, loudness: 0.1, draw: drum('kick', 0, 0.24, 0.9, 1.14) },
  giggle: {
    seconds: 0.7,
    draw: all(
      glide('e5', 'a5', 0.1),
      glide('f#5', 'b5', 0.1, 0.13),
      glide('g5', 'c6', 0.1, 0.26),
      glide('a5', 'd6', 0.14, 0.39),
    ),
  },
  surprise: { seconds: 0.9, draw: all(glide('c5', 'c6', 0.18), run('bell', 'g6', 0, 0.3, 0.2)) },
  sigh: { seconds: 0.9, draw: glide('g5', 'c5', 0.8, 0, 0.2) },
  applause: { seconds: 2.6, loudness: 0.11, draw: clapping(2.2, 130) },
  phone: { seconds: 1.6, draw: run('bell', 'e6 g6 e6 g6 e6 g6 e6 g6 e6 g6', 0.07, 0.05) },
  message: { seconds: 0.6, draw: run('marimba', 'd6 a6', 0.09, 0.08) },
  camera: { seconds: 0.35, draw: all(drum('rim', 0, 0.09), drum('hat', 0.02, 0.1)) },
  knock: { seconds: 0.8, draw: drum('tom', 0, 0.17, 0.34) },
  thunder: { seconds: 2.2, draw: all(rush(300, 60, 2, 0, 1), drum('tom', 0, 0.08, 0.2)) },
  engine: {
    seconds: 4.8,
    draw: all(
      rush(200, 1400, 1, 0.2, 0.7),
      revving('c2', 'c3', 0.9, 0.2),
      revving('g2', 'e3', 1.7, 1),
      revving('a2', 'c4', 1.1, 2.6),
      rush(3500, 400, 0.7, 3.1, 0.8),
      run('bell', 'c6 e6 g6 c7', 0.09, 0.3, 3.5),
    ),
  },
  launch: {
    seconds: 5.6,
    draw: all(
      run('marimba', 'a5 a5 a5 a6', 0.37, 0.12, 0.15),
      rush(70, 500, 2.6, 1.1, 1.2),
      glide('c4', 'c7', 1.4, 2.55, 0.1),
      drum('kick', 1.25, 3.95),
      drum('cymbal', 3.95),
      run('bell', 'c7 g6 e7 c7 g7', 0.11, 0.4, 3.95),
    ),
  },
  fairy_tale: {
    seconds: 6.6,
    draw: all(
      run('bell', 'c5 d5 e5 g5 a5 c6 d6 e6 g6', 0.13, 0.3, 0.6),
      glide('g5', 'g7', 0.9, 1.8, 0.08),
      drum('cymbal', 2.7),
      run('strings', 'c4+g4+e5 f4+a4+f5 g4+c5+g5', 0.9, 1, 2.7),
      run('bell', 'c7 g6 a6 c7 d7 e7 g7 c7', 0.34, 0.5, 3.05),
    ),
  },
  hurt: { seconds: 0.35, draw: all(drum('snare', 0), glide('e5', 'e4', 0.18)) },

  // The owners of the clubs, as they come to a banquet.

  /** Cups, steam and a late-night piano. */
  espresso: {
    seconds: 2.1,
    draw: all(
      drum('rim', 0, 0.13),
      rush(2200, 5200, 0.5, 0.15, 0.3),
      run('keys', 'd4+f4+a4+c5 g4+b4+d5+f5 c4+e4+g4+b4', 0.32, 0.4, 0.55),
      run('flute', 'a5 g5 e5', 0.16, 0.2, 1.2),
    ),
  },
  /** A coin drops, and the machine wakes up. */
  arcade: {
    seconds: 1.6,
    draw: all(
      run('pluck', 'b5 e6', 0.08, 0.2),
      run('marimba', 'c5 g5 e5 c6 g5 e6 c6 g6 c7', 0.07, 0.05, 0.45),
      drum('hat', 0.45, 0.59, 0.73, 0.87, 1.01),
    ),
  },
  rock: {
    seconds: 2.1,
    draw: all(
      drum('kick', 0, 0.28, 0.56, 0.84),
      drum('snare', 0.14, 0.42, 0.7),
      run('brass', 'e3+b3+e4 g3+d4+g4 a3+e4+a4 e3+b3+e4', 0.28, 0.26),
      run('pluck', 'e5 g5 a5 b5 d6 e6', 0.06, 0.2, 0.84),
      drum('cymbal', 0.84),
    ),
  },
  /** Heels, strings, and the photographers. */
  catwalk: {
    seconds: 2.2,
    draw: all(
      drum('rim', 0, 0.26, 0.52, 0.78),
      run('strings', 'f4+a4+c5 g4+b4+d5', 0.52, 0.5),
      run('bell', 'a5 c6 e6 a6', 0.08, 0.3, 1.04),
      drum('hat', 1.1, 1.17, 1.42, 1.49, 1.6),
    ),
  },
  /** A gong, a zither, and money. */
  fortune: {
    seconds: 2.2,
    draw: all(
      drum('cymbal', 0),
      glide('c3', 'a2', 1.2, 0, 0.3),
      run('pluck', 'c5 d5 e5 g5 a5 c6 d6 e6', 0.07, 0.25, 0.3),
      run('bell', 'b6 e7 b6 e7 c7', 0.07, 0.05, 1.05),
    ),
  },
  diva: {
    seconds: 2.5,
    draw: all(
      run('strings', 'e4+g#4+b4 a4+c#5+e5', 0.7, 0.8),
      run('bell', 'e6 b5 g#5 e6 b6 g#6 e7', 0.1, 0.4),
      run('flute', 'b5 c#6 e6', 0.22, 0.4, 0.8),
    ),
  },
};
