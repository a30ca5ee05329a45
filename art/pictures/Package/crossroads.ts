/** Where ways part in the town, behind the places at which an item can be had. */
import { alcove } from '../../alcove';
import { circle, down, group, outlined, path, radial, random, rect, stroke } from '../../drawing';
import { deep, shade } from '../../palette';
import { cloud, lamp, skyline, sun, tree } from '../../scenes';
import { all, sparkle } from '../../shapes';

/** It points to the left; a sign that points to the right is turned over. */
const arm = (y: number, tone: string, mark: string) =>
  path(`M-62 ${y} L-44 ${y - 17} H34 V${y + 17} H-44Z`, down(shade(tone, 0.3), tone), outlined('#ffffff', 3)) +
  group(`translate(-12 ${y})`, mark);

/**
 * Both marks are drawn around (0, 0), because arm moves them into place at (-12, y).
 */
const bag = path('M-9 -4 H9 L11 10 H-11Z', '#ffffff') + stroke('M-5 -4 q0 -8 5 -8 t5 8', '#ffffff', 2.5);
const flag = path('M-6 -10 L10 -4 -6 3Z', '#ffffff') + stroke('M-6 -11 V11', '#ffffff', 3);

/**
 * With turned = 1 the upper arm points left and the lower, flipped once more, right; -1 swaps them
 * and turns the marks over too. The foot is at y = 280, so an arm at -142 hangs at 138 in the
 * picture.
 */
const post = (x: number, turned: number, top: string, below: string) =>
  group(
    `translate(${x} 280) scale(${turned} 1)`,
    rect(-5, -178, 10, 178, down('#d9a06a', '#8a5232'), 4) +
      circle(0, -180, 9, down('#fff1b8', '#f5b23d')) +
      arm(-142, top, bag) +
      group('scale(-1 1)', arm(-98, below, flag)),
  );

/**
 * The awning is five strips of 21, starting 6 before the wall: for x = 190 it runs from 184 to 289
 * over a wall from 190 to 282. The wall ends at 168 + 112 = 280, the ground line that the posts
 * and the lamp use as well.
 */
const shopFront = (x: number, tone: string) =>
  rect(x, 168, 92, 112, down(shade(tone, 0.35), tone), 6) +
  rect(x + 12, 212, 40, 68, '#fff1c2', 4) +
  rect(x + 60, 212, 22, 68, deep(tone, 0.4), 4) +
  all(5, i => path(`M${x - 6 + i * 21} 178 h21 v14 a10.5 9 0 0 1 -21 0Z`, i % 2 ? '#ffffff' : '#ff7fb8'));

export function crossroads() {
  const next = random('crossroads');
  return alcove(
    rect(0, 0, 600, 280, down('#5b4ae0', '#c58bf0 50', '#ffb8cc 78', '#ffe0b0')) +
      circle(300, 190, 230, radial('#fff3d98c', '#fff3d900')) +
      sun(404, 96, 26, '#fff0c0') +
      cloud(180, 74, 0.5) +
      cloud(470, 128, 0.42) +
      skyline(next, 280, 130, '#a97ee6', '#ffe9a8', 50, 600) +
      tree(50, 282, 0.5, '#5fc89a') +
      shopFront(190, '#8f7ff0') +
      shopFront(330, '#ff9f7a') +
      lamp(560, 280) +
      path('M150 280 Q250 246 300 244 Q350 246 450 280Z', '#efdcff') +
      post(138, 1, '#ff5fa2', '#3fb8e8') +
      post(462, -1, '#ffab2e', '#7c4dff') +
      sparkle(200, 130, 9, '#fffbe0') +
      sparkle(420, 176, 7),
  );
}
