/*
 * Checks drawn pictures from their makers to the images and sheets built from them: whether the
 * renderer accepts them, whether margins and skeletons fit what exists, whether wrong names are
 * reported, and whether the sizes come out right. The broad tests on rendering and skeletons run
 * over `samples`, with one path for each family of numbered names. They collect faults in a list
 * and compare it with an empty one, so that a failure names all the offenders of a run.
 */
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { expect, onTestFinished, test } from 'vitest';
import { draw, makerOf, singlePaths } from '../art';
import { file } from '../art/declare';
import { drawing, rect } from '../art/drawing';
import { mainIcons } from '../art/icons';
import { kit } from '../art/kit';
import { tables } from '../tables';
import { needsOf } from '../tools/build/needs';
import { checkPictures } from '../tools/check/pictures';
import { write } from '../tools/files';
import { forRenderer, makeImage, makeSheet } from '../tools/raster';

const isPicture = (path: string) => /\.(png|jpg)$/.test(path);

/** The first path of each family whose names differ by numbers only. */
const families = (paths: string[]) => {
  const first = new Map<string, string>();
  for (const path of paths) {
    // With this, img_7.png and img_12.png both become img_#.png, and the one that comes first
    // stands for both.
    const family = path.replace(/\d+/g, '#');
    if (!first.has(family)) first.set(family, path);
  }
  return [...first.values()];
};

/**
 * Paths without a maker are dropped here, which the `draw(path)!` in the tests below relies on.
 */
const samples = families([...singlePaths, ...needsOf([JSON.stringify(tables)]).pictures]).filter(makerOf);

test('the renderer takes the drawing of every kind of picture', async () => {
  const paths = samples.filter(isPicture);
  const faults: string[] = [];
  for (const path of paths) {
    try {
      const { width, height, svg } = draw(path)!;
      const source = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${await forRenderer(svg, 0.25)}</svg>`;
      // Rounded up, so that a picture less than 4 wide still gets a width of 1 and not 0.
      const fitTo = { mode: 'width' as const, value: Math.ceil(width / 4) };
      new Resvg(source, { fitTo, font: { loadSystemFonts: false } }).render();
    } catch (error) {
      faults.push(`${path}: ${error}`);
    }
  }
  // Without a lower bound, an empty list of samples would pass, since the loop would find no
  // faults.
  expect(paths.length).toBeGreaterThan(300);
  expect(faults).toEqual([]);
});

test.each(['svg', 'png', 'webp'] as const)('an artist hands in a drawing as %s', async ending => {
  // Red fills the left half of 400 by 200; the right half stays transparent.
  const red = '<path fill="red" d="M0 0H200V200H0"/>';
  const svg = Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="400" height="200">${red}</svg>`);
  const contents = ending === 'svg' ? svg : await sharp(svg).toFormat(ending, { lossless: true }).toBuffer();
  write(`.build/artist/half.${ending}`, contents);
  // The path starts at art/pictures, so two steps up lead to the folder that `write` has filled. A
  // drawing of 40 by 20 at a scale of 1.5 makes 60 by 30.
  const picture = await makeImage(file(`../../.build/artist/half.${ending}`, 40, 20)(), 1.5);
  const { data, info } = await sharp(picture.file).raw().toBuffer({ resolveWithObject: true });
  // The site's pictures are lossy.
  const colourAt = (x: number) => [...data.subarray((15 * info.width + x) * 4).subarray(0, 4)].map(one => one > 127);
  expect(info).toMatchObject({ width: 60, height: 30 });
  // Row 15 is in the middle of 30. With 60 pixels in a row and 4 bytes in a pixel, x = 10 begins
  // at byte (15 * 60 + 10) * 4 = 3640.
  expect(colourAt(10), 'red').toEqual([true, false, false, true]);
  expect(colourAt(50)[3], 'opaque').toBe(false);
  // A missing file is reported by `file` itself, before the maker is called.
  expect(() => file(`Mail/lost.${ending}`, 40, 20)).toThrow(`art/pictures/Mail/lost.${ending}`);
});

test('the margins of kit pieces fit into their pictures', () => {
  const faults = Object.entries(kit).filter(([, make]) => {
    const { width, height, grid } = make();
    // Margins that together just equal the size still pass.
    const [top, right, bottom, left] = (grid ?? '0,0,0,0').split(',').map(Number);
    return top + bottom > height || left + right > width;
  });
  expect(faults.map(([name]) => name)).toEqual([]);
});

test('skeletons move only bones, slots and pieces that they have', () => {
  const faults: string[] = [];
  for (const path of samples.filter(p => p.endsWith('.sk'))) {
    const { file, pieces } = draw<'sk'>(path)!;
    const bones = new Set(file.bones.map(bone => bone.name));
    const slots = new Map(file.slots.map(slot => [slot.name, slot]));
    // Names that lead nowhere, of four kinds: the bone of a slot, the frame of a skin, a bone that
    // a clip moves and a slot that a clip changes. In the last kind, a clip with a `skin` list is
    // checked against the skins of that slot, and an entry without a skin name is skipped. Without
    // the list, `some` gives undefined and the slot merely has to exist.
    const wrong = [
      ...file.slots.filter(slot => !bones.has(slot.bone)).map(slot => slot.bone),
      ...file.slots.flatMap(slot => Object.values(slot.skins).map(skin => skin.frame)).filter(frame => !pieces[frame]),
      ...file.clips.flatMap(clip => Object.keys(clip.bones ?? {})).filter(bone => !bones.has(bone)),
      ...file.clips.flatMap(clip =>
        Object.entries(clip.slots ?? {})
          .filter(
            ([name, { skin }]) => skin?.some(([, worn]) => worn && !slots.get(name)?.skins[worn]) ?? !slots.has(name),
          )
          .map(([name]) => name),
      ),
    ];
    if (wrong.length) faults.push(`${path}: ${wrong.join(', ')}`);
  }
  expect(faults).toEqual([]);
});

test.each<[string, string[], RegExp?]>([
  ['a drawn one, a numbered one', ['Common/card.png', 'res/Image/car/img_7.png']],
  ['the pieces beside a skeleton', ['res/DragonBones/fashion/manSK_1.png']],
  ['a misspelt name', ['Common/btn_roes.png'], /draws "Common\/btn_roes.png"/],
  ['a wrong ending', ['res/Image/car/img_7.jpg'], /draws "res\/Image\/car\/img_7.jpg"/],
])('the check of pictures: %s', (_, named, problem) => {
  expect(checkPictures(named)).toEqual(problem ? [expect.stringMatching(problem)] : []);
});

test('an entry of the main screen without an icon is named', () => {
  const all = { ...mainIcons };
  // The icons are shared by the tests here, so the entry has to come back even if the expectation
  // below fails.
  onTestFinished(() => void Object.assign(mainIcons, all));
  delete mainIcons[13];
  expect(checkPictures([])).toEqual([expect.stringMatching(/^art\/icons.ts: .*"邮件", row 13 /)]);
});

test('a sheet cuts transparent edges off, but not those of what stretches, and holds equal pictures once', async () => {
  const spot = drawing(100, 80, rect(30, 20, 10, 40, '#ff0000'));
  const { frames } = await makeSheet(
    { spot, twin: spot, paper: { ...spot, grid: '9,9,9,9' }, none: drawing(9, 9, '') },
    2,
  );
  // At scale 2 the spot of 10 by 40 at (30, 20) becomes 20 by 80 at (60, 40). One pixel more is
  // kept on each side, hence 22 by 82 at (59, 39).
  const cut = { frame: { w: 22, h: 82 }, spriteSourceSize: { x: 59, y: 39 }, sourceSize: { w: 200, h: 160 } };
  expect(frames).toMatchObject({ spot: cut, paper: { frame: { w: 200, h: 160 } }, none: { sourceSize: { w: 18 } } });
  expect(frames.twin).toEqual(frames.spot);
});

test('pictures that outgrow their sheet are an error', async () => {
  // Painted right to its edges, so that cutting transparent ones off can't make it any shorter.
  const line = drawing(4100, 2, rect(0, 0, 4100, 2, '#ff0000'));
  await expect(makeSheet({ line }, 1)).rejects.toThrow('outgrow a sheet');
});
