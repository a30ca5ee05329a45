/** What the headers of picture and sound files tell, for places that can't decode them. */

export function imageSize(bytes: Uint8Array): { width: number; height: number } | null {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  const word = (at: number) => String.fromCharCode(...bytes.subarray(at, at + 4));
  // The furthest fixed read below, the height of a VP8X chunk, ends at byte 29.
  if (bytes.length < 30) return null;
  if (word(1).startsWith('PNG')) return { width: view.getUint32(16), height: view.getUint32(20) };
  if (word(0) === 'RIFF') return webpSize(view, word(12));
  if (view.getUint16(0) === 0xffd8) return jpegSize(view);
  return null;
}

function webpSize(view: DataView, chunk: string) {
  const uint24 = (at: number) => view.getUint16(at, true) + (view.getUint8(at + 2) << 16);
  // Both sizes are stored less one, in 24 bits.
  if (chunk === 'VP8X') return { width: uint24(24) + 1, height: uint24(27) + 1 };
  // The upper two bits of each are a scaling hint, so they are masked off.
  if (chunk === 'VP8 ') return { width: view.getUint16(26, true) & 0x3fff, height: view.getUint16(28, true) & 0x3fff };
  // Lossless: 14 bits of width less one, then 14 of height, after a signature byte at 20.
  const bits = view.getUint32(21, true);
  return { width: (bits & 0x3fff) + 1, height: ((bits >> 14) & 0x3fff) + 1 };
}

function jpegSize(view: DataView) {
  let at = 2;
  while (at + 9 < view.byteLength) {
    const marker = view.getUint8(at + 1);
    // These three lie in the range of frame markers but carry no size.
    const isFrame = marker >= 0xc0 && marker <= 0xcf && marker !== 0xc4 && marker !== 0xc8 && marker !== 0xcc;
    if (isFrame) return { width: view.getUint16(at + 7), height: view.getUint16(at + 5) };
    // A segment's length counts its own two bytes but not the marker: 16 moves on by 18.
    at += 2 + view.getUint16(at + 2);
  }
  return null;
}

/** Seconds of an MP3 or Ogg file, 0 when unknown. */
export function soundLength(bytes: Uint8Array): number {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  if (bytes.length < 64) return 0;
  return view.getUint32(0) === 0x4f676753 ? oggLength(view) : mp3Length(view);
}

function oggLength(view: DataView) {
  const rate = view.getUint32(40, true);
  // Searched from the end, as the last page's position counts all samples: 441000 at 44100 Hz make
  // 10 s.
  for (let at = view.byteLength - 27; at >= 0; at--) {
    if (view.getUint32(at) === 0x4f676753) return view.getUint32(at + 6, true) / rate;
  }
  return 0;
}

const mp3Rates = [44100, 48000, 32000];
const mp3Kilobits = {
  1: [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320],
  2: [0, 8, 16, 24, 32, 40, 48, 56, 64, 80, 96, 112, 128, 144, 160],
};

function mp3Length(view: DataView) {
  let start = 0;
  if (view.getUint32(0) >>> 8 === 0x494433) {
    // Seven bits per byte: 0, 0, 2, 1 give 257. The tag's own ten bytes aren't counted.
    const tag = [6, 7, 8, 9].reduce((size, at) => (size << 7) | view.getUint8(at), 0);
    start = tag + 10;
  }
  // The margin of 64 covers the reads below, which end within 48 bytes of the start.
  for (; start + 64 < view.byteLength; start++) {
    const header = view.getUint32(start);
    const version = (header >> 19) & 3;
    const rate = mp3Rates[(header >> 10) & 3];
    // Goes on byte by byte until sync bits, version, layer III and sample rate are all valid.
    if (header >>> 21 !== 0x7ff || version === 1 || ((header >> 17) & 3) !== 1 || !rate) continue;
    const newest = version === 3;
    const hertz = newest ? rate : version === 2 ? rate / 2 : rate / 4;
    const mono = ((header >> 6) & 3) === 3;
    // The info mark follows the side information, whose length depends on version and channels.
    const info = start + 4 + (newest ? (mono ? 17 : 32) : mono ? 9 : 17);
    const mark = view.getUint32(info);
    const counted = (mark === 0x58696e67 || mark === 0x496e666f) && view.getUint32(info + 4) & 1;
    // Frames times samples per frame: 1000 frames of 1152 at 44100 Hz last about 26.1 s.
    if (counted) return (view.getUint32(info + 8) * (newest ? 1152 : 576)) / hertz;
    const kilobits = mp3Kilobits[newest ? 1 : 2][(header >> 12) & 15];
    // Without a frame count the first frame's bit rate stands for all: 160000 bytes at 128 make 10
    // s.
    return kilobits ? ((view.byteLength - start) * 8) / (kilobits * 1000) : 0;
  }
  return 0;
}
