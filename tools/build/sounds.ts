/** Plays the scores of art/sounds and packs them as MP3 and Ogg files. */
import { readFileSync } from 'node:fs';
import { createMp3Encoder, createOggEncoder } from 'wasm-media-encoders';
import { play } from '../../art/sounds/band';
import { type Effect, effects } from '../../art/sounds/effects';
import { music } from '../../art/sounds/music';
import { Mix, rate, type Sound } from '../../art/sounds/synth';
import { cached, type Files, forAll, hash, isCached } from '../files';
import { runTool } from '../runTool';

const formats = { mp3: createMp3Encoder, ogg: createOggEncoder };
type Format = keyof typeof formats;

const [synth, band, drawn] = ['synth', 'band', 'effects'].map(name => readFileSync(`art/sounds/${name}.ts`, 'utf8'));

/** Every sound file, with its key in the cache. */
export const sounds = [
  ...Object.entries(music).map(([name, song]) => ({
    path: `res/Music/${name}.mp3`,
    key: hash(JSON.stringify(song) + synth + band),
    make: () => pack(play(song), 'mp3'),
  })),
  ...Object.entries(effects).flatMap(([name, effect]) =>
    (['mp3', 'ogg'] as const).map(format => ({
      path: `res/Sound/${name}.${format}`,
      key: `${name} ${format} ${hash(synth + drawn)}`,
      make: () => pack(draw(effect), format),
    })),
  ),
];

export async function makeSounds(): Promise<Files> {
  // Playing keeps a process busy, and this one has pictures to draw.
  if (!sounds.every(({ key }) => isCached(key))) await runTool('record');
  return new Map(await forAll(sounds, async ({ path, key, make }) => [path, await cached(key, make)] as const));
}

function draw({ seconds, loudness = 0.13, draw }: Effect) {
  // The hall dies away behind the last note.
  const mix = new Mix(seconds + 0.3);
  draw(mix);
  const sound = mix.finish(loudness);
  const end = Math.round(0.3 * rate);
  for (const side of [sound.left, sound.right]) {
    for (let i = 0; i < end; i++) side[side.length - 1 - i] *= i / end;
  }
  return sound;
}

async function pack({ left, right }: Sound, format: Format) {
  const encoder = await formats[format]();
  // Without a rate of its own the MP3 encoder would choose a lower one.
  const quality = format === 'mp3' ? { vbrQuality: 8, outputSampleRate: rate } : { vbrQuality: 0 };
  encoder.configure({ sampleRate: rate, channels: 2, ...quality } as Parameters<typeof encoder.configure>[0]);
  const parts: Uint8Array[] = [];
  for (let at = 0; at < left.length; at += rate)
    parts.push(encoder.encode([left.subarray(at, at + rate), right.subarray(at, at + rate)]).slice());
  parts.push(encoder.finalize().slice());
  const packed = new Uint8Array(Buffer.concat(parts));
  return format === 'mp3' ? withLength(packed, left.length) : packed;
}

/**
 * Puts a first frame before an MP3 that tells how long it is and how much silence the encoder added; without it loops
 * have a gap.
 */
function withLength(mp3: Uint8Array, samples: number) {
  const view = new DataView(mp3.buffer);
  const kilobits = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320];
  let frames = 0;
  for (let at = 0; at + 4 <= mp3.length; frames++) {
    const header = view.getUint32(at);
    at += Math.floor((144_000 * kilobits[(header >> 12) & 15]) / rate) + ((header >> 9) & 1);
  }
  const delay = 576;
  const first = Buffer.alloc(Math.floor((144_000 * kilobits[1]) / rate));
  first.writeUInt32BE(((view.getUint32(0) & 0xffff_0dff) | (1 << 12)) >>> 0);
  first.write('Xing', 36);
  first.writeUInt32BE(3, 40);
  first.writeUInt32BE(frames, 44);
  first.writeUInt32BE(mp3.length + first.length, 48);
  first.write('LAME3.100', 52);
  first.writeUIntBE((delay << 12) | Math.min(4095, frames * 1152 - delay - samples), 73, 3);
  return new Uint8Array(Buffer.concat([first, mp3]));
}
