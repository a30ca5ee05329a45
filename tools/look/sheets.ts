/*
 * Joins finished pictures into sheets of up to eight, each under a caption that turns red and
 * gives the number of flaws if there are any. The old sheets of the same title go first; then the
 * list is cut into slices, and each slice becomes one numbered file. The pictures are read back
 * from their paths, so they must be on disk before.
 */
import { existsSync, readdirSync, rmSync } from 'node:fs';
import sharp from 'sharp';
import { write } from '../files';
import { fontFile } from '../font';

interface Shot {
  name: string;
  path: string;
  flaws: number;
}

const columns = 4;
const perSheet = 2 * columns;
const [width, height] = [360, 640];
const [gap, captionHeight] = [12, 40];

/** Puts pictures of screens side by side, with their names, and gives the paths of the sheets. */
export async function writeSheets(shots: Shot[], folder: string, title: string): Promise<string[]> {
  for (const file of existsSync(folder) ? readdirSync(folder) : []) {
    // `Mail-2.png` belongs to the title `Mail`. Without this, a run with fewer pictures would
    // leave the last sheets of a longer one.
    if (file.replace(/-\d+\.png$/, '') === title) rmSync(`${folder}/${file}`);
  }
  const paths: string[] = [];
  for (let first = 0; first < shots.length; first += perSheet) {
    const path = `${folder}/${title}-${paths.length + 1}.png`;
    write(path, await sheetOf(shots.slice(first, first + perSheet)));
    paths.push(path);
  }
  return paths;
}

async function sheetOf(shots: Shot[]): Promise<Buffer> {
  const parts = shots.map(async ({ name, path, flaws }, i) => {
    // The sixth shot, `i` = 5, is in column 1 of row 1: left 12 + 372 = 384, top 680, its picture
    // 40 lower.
    const left = gap + (i % columns) * (width + gap);
    const top = Math.floor(i / columns) * (height + captionHeight);
    const text = flaws ? `<span color="#ff8a8a">${name} (${flaws})</span>` : `<span color="#ffffff">${name}</span>`;
    return [
      {
        input: {
          text: {
            text,
            font: `Noto Sans Hans Bold ${Math.min(22, 560 / name.length)}`,
            fontfile: fontFile,
            rgba: true,
          },
        },
        left,
        top: top + 12,
      },
      { input: await sharp(path).resize(width, height).toBuffer(), left, top: top + captionHeight },
    ];
  });
  // A single row shrinks to its shots: three give 12 + 3 * 372 = 1128 by 692 pixels.
  const size = {
    width: gap + Math.min(columns, shots.length) * (width + gap),
    height: gap + Math.ceil(shots.length / columns) * (height + captionHeight),
  };
  return sharp({ create: { ...size, channels: 3, background: '#1c1230' } })
    .composite((await Promise.all(parts)).flat())
    .png({ compressionLevel: 3 })
    .toBuffer();
}
