/*
 * Assigns a drawing to each picture path of the main screen. Where a path contains #, the drawing
 * function takes an id, which it uses to look up an icon or a table row. The fixed list is joined
 * with the groups of the city and the bars, and with series made from data: an icon per row of
 * tables.MainUI, the VIP words and the walkers.
 */
import { tables } from '../../tables';
import { city } from '../city';
import { each, numbered, padded, pictures, sign } from '../declare';
import { circle, type Drawing, down, drawing, edged, icon, path, rect, slant, text, textWidth } from '../drawing';
import { wordPicture } from '../fonts';
import { mainIcons } from '../icons';
import { colour, gloss, veil } from '../palette';
import { rowOf } from '../rows';
import { all } from '../shapes';
import { nightStars, searchlights, skyLife } from '../skeletons/sky';
import { house, walker, walkers } from '../skeletons/street';
import { hud } from './MainUI/bars';
import * as taskBadge from './MainUI/taskBadge';

/** The way back to the city stands among the entries at the bottom. */
const cityButton = 67;

/** An entry of the main screen: a round icon with its name, or the sign of a house in the city. */
function entry(id: number): Drawing {
  // Without a row the name is empty and the round form is drawn, unless the id is that of the city
  // button.
  const row = rowOf('MainUI', id);
  const name = row?.name ?? '';
  const sign = mainIcons[id];
  if (row?.Pos === 100) {
    // The extra 84 holds the icon and the margins. A name 104 wide gives 188 and is centred at
    // (188 + 44) / 2 = 116, clear of the icon, which ends at 52. The 26 must match the size passed
    // to text below.
    const w = Math.max(150, textWidth(name, 26) + 84);
    return drawing(
      w,
      60,
      rect(2, 8, w - 4, 50, veil('#3a1d78', 0.35), 25) +
        rect(2, 4, w - 4, 50, down('#ffffff', '#f3e8ff'), 25, edged(colour.grape, 4)) +
        icon(sign, 12, 9, 40) +
        text((w + 44) / 2, 38, name, 26, '#5a2fc0'),
    );
  }
  // Entries at the bottom have no disk, so their icon grows from 58 to 76; both sizes stay centred
  // on 50.
  const bottom = row?.Pos === 210 || id === cityButton;
  return drawing(
    100,
    106,
    (bottom ? '' : circle(50, 44, 41, '#fffffff0', edged('#b59bff', 4))) +
      icon(sign, bottom ? 12 : 21, bottom ? 2 : 13, bottom ? 76 : 58) +
      text(50, 99, name, 23, '#fff', { rim: '#5a2fc0' }),
  );
}

/**
 * Six wedges share the corner (0, 0) and swing from nearly level, through (380, 40), to steep,
 * through (130, 390).
 */
const sunlight = () =>
  drawing(
    360,
    360,
    all(6, i =>
      path(`M0 0 L${380 - i * 50} ${40 + i * 70} L${350 - i * 56} ${76 + i * 74}Z`, slant('#fff6c9b0', '#fff6c900')),
    ),
  );

export default pictures(
  {
    'MainUI/btn_mystery.png': sign('crystal-ball'),
    'MainUI/task.png': taskBadge.goal,
    'MainUI/task_new.png': taskBadge.checklist,
    'MainUINew/power.png': sign('fire'),
    'res/Image/MainUI/qt_yangguang_00001.png': sunlight,
    'res/Image/MainUI/OpenIcon_#.png': id =>
      drawing(
        200,
        200,
        circle(100, 104, 94, veil('#3a1d78', 0.3)) +
          circle(100, 98, 94, down('#ffffff', '#e9dcff'), edged('#ffc94d', 8)) +
          icon(mainIcons[id], 40, 38, 120),
      ),
    'res/Image/MainUI/PopupRes_#.png': id => {
      // Any id other than 28 gets the second wording.
      const words = id === 28 ? '首充大礼' : '会员特权';
      const [light, full] = gloss.rose;
      const rim = edged('#ffffff', 3);
      const balloon = rect(2, 2, 94, 32, down(light, full), 16, rim);
      // The tail starts at 30 and the balloon reaches down to 34, so painting the balloon second
      // hides the tail's upper rim.
      return drawing(98, 46, path('M38 30 H60 L49 44Z', full, rim) + balloon + text(49, 25, words, 19, '#ffffff'));
    },
    'res/DragonBones/MainUI/searchlights.sk': searchlights,
    'res/DragonBones/MainUI/skyLife.sk': skyLife,
    'res/DragonBones/MainUI/nightStars.sk': nightStars,
    'res/DragonBones/MainUI/effects_#.sk': id => {
      // Only the size from the first rectangle of pos is used, with 200 by 300 when pos is
      // undefined. The row itself must exist.
      const { pos: [[, , width, height]] = [[0, 0, 200, 300]], LockTip } = rowOf('MainUI', id)!;
      // A stage goes by its name alone.
      return house(id, width, height, /「(.+)」/.exec(LockTip)?.[1] ?? LockTip);
    },
  },
  city,
  hud,
  each(
    tables.MainUI,
    ({ id }) => `MainUINew/Icon_${id}.png`,
    ({ id }) => entry(id),
  ),
  numbered(
    14,
    n => `MainUI/vip_${padded(n, 3)}.png`,
    n => wordPicture(`V${n}`, 'gold', 30),
  ),
  numbered(
    walkers.length,
    n => `res/DragonBones/MainUI/walker_${n}.sk`,
    n => walker(walkers[n - 1]),
  ),
);
