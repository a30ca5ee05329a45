/** Makes the pictures at the top of the README: node tools/run.mjs cover */
import sharp from 'sharp';
import { runTool } from './runTool';

/**
 * Lays the screens out in a grid on a clear ground. The `look` tool must first leave a picture of
 * each in .build/look/, so its failure ends the run.
 */
const shown = [
  'Login.title',
  'MainUI.city',
  'WebCastRoom.gift',
  'Card.star',
  'PVE.starBay',
  'ConAndSoulMate.florist',
  'Battle.running',
  'Weal.lunch',
  'BossBallroom.hall',
  'CatchDoll.machine',
];
const columns = 5;
const [width, height, gap] = [200, 356, 10];

if (!(await runTool('look', ...shown))) process.exit(1);
const screens = shown.map(async (name, i) => ({
  input: await sharp(`.build/look/${name}.png`).resize(width, height).toBuffer(),
  left: (i % columns) * (width + gap),
  top: Math.floor(i / columns) * (height + gap),
}));
/**
 * No gap follows the last column or row: 5 * 210 - 10 = 1040 by 2 * 366 - 10 = 722. The screens
 * must fill whole rows.
 */
const size = { width: columns * (width + gap) - gap, height: (shown.length / columns) * (height + gap) - gap };
await sharp({ create: { ...size, channels: 4, background: '#0000' } })
  .composite(await Promise.all(screens))
  .webp({ quality: 84 })
  .toFile('README.webp');
