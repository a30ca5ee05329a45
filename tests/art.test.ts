import { Resvg } from '@resvg/resvg-js';
import { expect, test } from 'vitest';
import { composedPaths } from '../art/composed';
import { draw } from '../art/draw';
import { withIcons } from '../art/emoji';
import { kit } from '../art/kit';
import { skeleton } from '../art/skeletons';
import screens from '../layouts/screens.json';

const isPicture = (path: string) => /\.(png|jpg)$/.test(path);

/** The first path of each family whose names differ by numbers only. */
const families = (paths: string[]) => {
  const first = new Map<string, string>();
  for (const path of paths) {
    const family = path.replace(/\d+/g, '#');
    if (!first.has(family)) first.set(family, path);
  }
  return [...first.values()];
};

test('the renderer takes the drawing of every kind of picture', () => {
  const named = JSON.stringify(screens).match(/res\/[^"]+/g)!;
  const paths = [...new Set([...named, ...families(composedPaths())])].filter(isPicture);
  const faults: string[] = [];
  for (const path of paths) {
    try {
      const { width, height, svg } = draw(path)!;
      const source = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${withIcons(svg)}</svg>`;
      const fitTo = { mode: 'width' as const, value: Math.ceil(width / 4) };
      new Resvg(source, { fitTo, font: { loadSystemFonts: false } }).render();
    } catch (error) {
      faults.push(`${path}: ${error}`);
    }
  }
  expect(paths.length).toBeGreaterThan(300);
  expect(faults).toEqual([]);
});

test('the margins of kit pieces fit into their pictures', () => {
  const faults = Object.entries(kit).filter(([, make]) => {
    const { width, height, grid } = make();
    const [top, right, bottom, left] = (grid ?? '0,0,0,0').split(',').map(Number);
    return top + bottom > height || left + right > width;
  });
  expect(faults.map(([name]) => name)).toEqual([]);
});

test('skeletons move only bones, slots and pieces that they have', () => {
  const faults: string[] = [];
  const paths = [
    ...families(composedPaths()),
    'res/DragonBones/fashion/manSK_1.sk',
    'res/DragonBones/live_gift/effects_3001.sk',
  ];
  for (const path of paths.filter(p => p.endsWith('.sk'))) {
    const { file, pieces } = skeleton(path)!;
    const bones = new Set(file.bones.map(bone => bone.name));
    const slots = new Map(file.slots.map(slot => [slot.name, slot]));
    const wrong = [
      ...file.slots.filter(slot => !bones.has(slot.bone)).map(slot => slot.bone),
      ...file.slots.flatMap(slot => Object.values(slot.skins).map(skin => skin.frame)).filter(frame => !pieces[frame]),
      ...file.clips.flatMap(clip => Object.keys(clip.bones ?? {})).filter(bone => !bones.has(bone)),
      ...file.clips.flatMap(clip =>
        Object.entries(clip.slots ?? {})
          .filter(([name, { skin }]) => skin?.some(([, worn]) => !slots.get(name)?.skins[worn]) ?? !slots.has(name))
          .map(([name]) => name),
      ),
    ];
    if (wrong.length) faults.push(`${path}: ${wrong.join(', ')}`);
  }
  expect(faults).toEqual([]);
});
