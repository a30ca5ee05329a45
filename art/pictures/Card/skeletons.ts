/*
 * Builds a skeleton with a single clip, "play", in which a figure rises onto a lit floor and her
 * rank, name and description pop in one after another. The parts are first assembled with the
 * marks of quality 2. Then the slots of the marks are rewritten: each loses its one picture and
 * gets four, for the qualities 2 to 5, as skins to choose from. The slot names tie the parts, the
 * clip and the marks together, so a name has to be changed in all three.
 */
import type { Key } from '../../../src/engine/skeleton';
import { down, drawing, oval } from '../../drawing';
import { wordPicture } from '../../fonts';
import { kit, rays } from '../../kit';
import { gloss } from '../../palette';
import type { Skeleton } from '../../skeletons/figure';

import { assemble, both, clip, type Piece, ring, stars, turn } from '../../skeletons/things';

/** The reveal of a new streamer: her pictures and the marks of her quality are put in for each card. */
export function reveal(): Skeleton {
  // Indexed by quality, like the tones below. The first two entries just fill the places of 0 and
  // 1, which the loop at the end does not ask for.
  const grades = ['', '', 'R', 'SR', 'SSR', 'SP'];
  const tones = ['grey', 'mint', 'sky', 'grape', 'gold', 'rose'] as const;
  // The keys are slot names, by which that loop finds the slots to rewrite.
  const marks = {
    pingji_01: (q: number) => wordPicture(grades[q], tones[q], 92),
    pingji_02: (q: number) => rays(gloss[tones[q]][0], 360),
    pingji_03: (q: number) => stars(gloss[tones[q]][0], 300),
    pingji_04: (q: number) => ring(gloss[tones[q]][1], 300),
  };
  const parts: Piece[] = [
    { name: 'pingji_02', drawing: marks.pingji_02(2), y: -90, scale: 2.3, lighter: true },
    { name: 'pingji_04', drawing: marks.pingji_04(2), y: -90, scale: 1.9, lighter: true },
    {
      name: 'floor',
      drawing: drawing(
        560,
        120,
        oval(280, 60, 276, 54, '#ffe08a') + oval(280, 54, 270, 50, down('#b28cff', '#6a42d0')),
      ),
      y: 392,
    },
    { name: 'hero', drawing: drawing(480, 960, ''), y: -74, scale: 0.94 },
    { name: 'pingji_03', drawing: marks.pingji_03(2), y: -90, scale: 2.1, lighter: true },
    { name: 'plate', drawing: kit.ribbon_grape(), y: 470, scale: 1.5 },
    { name: 'namePic', drawing: drawing(250, 84, ''), y: 452 },
    { name: 'desc', drawing: drawing(180, 51, ''), y: 532 },
    { name: 'pingji_01', drawing: marks.pingji_01(2), x: -210, y: -430 },
  ];
  // The last pop, at 1000, ends at 1420, so the finished picture stands for a moment.
  const ms = 1800;
  // The key at 0 holds the start value until the time comes: pop(250, 0.7) stays at 0.7 up to 250
  // and reaches 1 at 670.
  const pop = (at: number, from = 0): Key[] => [
    [0, from],
    [at, from, 'backOut'],
    [at + 420, 1],
  ];
  // Holds 0 in the same way, so the part stays hidden until its time.
  const appear = (at: number): Key[] => [
    [0, 0],
    [at, 0],
    [at + 260, 1],
  ];
  const skeleton = assemble([-360, -640, 720, 1280], parts, [
    clip(
      'play',
      ms,
      {
        hero: {
          ...both(pop(250, 0.7)),
          y: [
            [0, 160],
            [250, 160, 'quintOut'],
            [800, 0],
          ],
        },
        floor: both(pop(100)),
        pingji_02: { rotation: turn(ms, 50), ...both(pop(200, 0.2)) },
        pingji_03: { rotation: turn(ms, -40), ...both(pop(500, 0.1)) },
        pingji_04: both([
          [0, 0.1],
          [300, 0.1, 'quintOut'],
          [1100, 1.5],
        ]),
        pingji_01: both(pop(900, 3)),
        plate: { scaleX: pop(700) },
        namePic: both(pop(850)),
        desc: both(pop(1000)),
      },
      {
        hero: { alpha: appear(250) },
        pingji_01: { alpha: appear(900) },
        pingji_04: {
          alpha: [
            [0, 0],
            [300, 1],
            [1100, 0],
          ],
        },
        namePic: { alpha: appear(850) },
        desc: { alpha: appear(1000) },
      },
    ),
  ]);
  for (const slot of skeleton.file.slots) {
    const mark = marks[slot.name as keyof typeof marks];
    // Slots without a mark, such as the floor or the hero, keep what they have.
    if (!mark) continue;
    // pingji_03 gives pz3_, and with the quality pz3_2 to pz3_5.
    const prefix = `pz${slot.name.slice(-1)}_`;
    slot.skins = {};
    slot.skin = `${prefix}2`;
    delete skeleton.pieces[slot.name];
    for (const q of [2, 3, 4, 5]) {
      skeleton.pieces[`${prefix}${q}`] = mark(q);
      slot.skins[`${prefix}${q}`] = { frame: `${prefix}${q}` };
    }
  }
  return skeleton;
}
