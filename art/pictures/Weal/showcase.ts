/** Where one prize has the stage to itself: the seven days and the first recharge. */
import {
  across,
  circle,
  clip,
  type Drawing,
  down,
  drawing,
  edged,
  group,
  icon,
  oval,
  path,
  place,
  radial,
  rect,
  stroke,
  times,
} from '../../drawing';
import { fullFigure } from '../../figures/figure';
import { colour, type Gloss, gloss, veil } from '../../palette';
import { streamer } from '../../people';
import { paperConfetti, sunburst } from '../../selling';
import { all, bothSides, brass, sparkle } from '../../shapes';
import { figureSkeleton } from '../../skeletons/figure';
import { chest, flask, present, shoppingBag, stand } from '../../wares';
import { gemHeap } from './presents';

/**
 * The number after a colour is its place in per cent. Light folds at 30 and 75 lie between darker
 * ones.
 */
const velvet = across('#b81f62', '#ff5fa2 30', '#c9286e 45', '#ff7fb5 75', '#b81f62');

/** The right one, with the middle of the stage at 0. */
const curtain =
  path('M360 130 H236 C240 330 290 480 330 540 C290 620 276 740 282 830 H360Z', velvet) +
  stroke(
    'M276 150 C280 330 310 460 340 530 M316 150 C318 300 334 440 348 530 M340 560 C318 640 312 740 314 826',
    '#8a1f5559',
    4,
  ) +
  rect(314, 526, 56, 20, brass, 10) +
  path('M250 120 L20 760 H-190Z', down('#fff6c959', '#fff6c900'));

/**
 * The body's lower edge is half of the same ellipse as the top, 220 by 44, moved down to 768. The
 * nine lamps follow it along a parabola: the middle one sits at y 791 and the outer ones at 791 -
 * 16 * 1.15 = 772.6, which keeps them all some 21 above the edge. The top is painted after the
 * body to cover its straight upper side.
 */
const pedestal =
  oval(360, 790, 250, 44, veil(colour.night, 0.4)) +
  path('M140 726 V768 A220 44 0 0 0 580 768 V726Z', across('#d97f00', '#ffe184 35', '#f5b23d 70', '#d97f00')) +
  oval(360, 726, 220, 44, down('#ffffff', '#ffe3f0'), edged('#ffd76a', 5)) +
  all(9, i => circle(180 + i * 45, 791 - (i - 4) ** 2 * 1.15, 6, '#fffbe8'));

/**
 * The curtain is drawn around 0, so the group moves the pair to 360, the middle. The eight ovals
 * are centred on y 140, and the panel painted after them hides their upper halves, which leaves a
 * scalloped hem; the brass strip then covers the seam. The floor lines stand 90 apart at the
 * horizon and 220 apart at the bottom, for depth.
 */
export const stage = () =>
  drawing(
    720,
    1128,
    rect(0, 0, 720, 1128, down('#2c1670', '#7a3fd0 50', '#c06be0 62')) +
      circle(360, 520, 330, radial('#ffd9f2a6', '#ffd9f200')) +
      paperConfetti('seven days', 44, 720, 700) +
      rect(0, 720, 720, 408, down('#6b3fc4', '#35188f')) +
      stroke(times(9, i => `M${360 + (i - 4) * 90} 720 L${360 + (i - 4) * 220} 1128`).join(' '), '#ffffff14', 3) +
      group('translate(360 0)', bothSides(curtain)) +
      pedestal +
      all(8, i => oval(45 + i * 90, 140, 52, 34, down('#ff7fb5', '#c9286e'), edged('#ffd76a', 4))) +
      rect(0, 0, 720, 140, down('#35188f', '#4c22b8')) +
      rect(0, 136, 720, 6, brass),
  );

/** The golden one is pale, for the dark number on it. */
export const dayButton = (tone: Gloss) => () => {
  // `gloss` gives its shades from light to dark. The dark disc lies 4 lower than the one above it
  // and shows as the thickness of the button. The outer function only fixes the tone; the picture
  // is drawn when the returned function is called.
  const [light, main, dark] = gloss[tone];
  const face = tone === 'gold' ? down('#ffffff', '#fffbe8') : down(main, dark);
  return drawing(
    84,
    88,
    circle(42, 46, 40, dark) + circle(42, 42, 40, down(light, main)) + circle(42, 42, 32, face, edged('#fff', 2)),
  );
};

const side = 420;
/**
 * Made once and shared by all prizes, with radii 11, 17, 23, 11 and 17.
 */
const glints = all(5, i => sparkle([50, 370, 96, 340, 300][i], [170, 130, 70, 250, 50][i], 11 + (i % 3) * 6));
/**
 * The glints are added last so that they lie in front of the things.
 */
const prize = (svg: string) => drawing(side, side, svg + glints);
/** One large thing between two small ones. */
const trio = (large: Drawing, left: Drawing, right: Drawing) =>
  prize(stand(large, 210, 394, 300) + stand(left, 74, 404, 130) + stand(right, 350, 406, 120));
/**
 * Turns a bare icon into a `Drawing`, which is what `stand` and `trio` are given for the wares
 * too.
 */
const thing = (name: string) => drawing(96, 96, icon(name, 0, 2, 96));
/**
 * The sizes are chosen to fill the box: the lowest row of three runs from 48 - 28.12 - 19 = 0.88
 * to 95.12, inside the 96.
 */
const gems = drawing(96, 96, gemHeap(48, 94, 3, 38, 'pink-gem'));

/** What the rows of `gift_seven` bring. */
export const prizes = [
  {
    words: '人气主播糖糖',
    // The figure is 214 wide and starts at 103, so its middle is at 210, half of `side`. It comes
    // after the present and the bag and stands in front of them.
    draw: () =>
      prize(
        stand(present('#3fc1ff', '#ffffff'), 84, 400, 120) +
          stand(thing('money-bag'), 336, 400, 116) +
          place(fullFigure(streamer(2003)), 103, -10, 214),
      ),
  },
  { words: '万能碎片包', draw: () => trio(present('#7c4dff', '#ffe184'), thing('puzzle-piece'), gems) },
  { words: '金币大礼包', draw: () => trio(thing('money-bag'), thing('coin'), present('#2fcf9a', '#ffffff')) },
  { words: '元气补给站', draw: () => trio(flask('#3fc1ff', icon('high-voltage', 31, 50, 34)), flask('#ff5fa2'), gems) },
  { words: '豪车加速包', draw: () => trio(shoppingBag('#ff9f3d'), thing('racing-car'), thing('money-bag')) },
  { words: '神秘惊喜箱', draw: () => trio(chest('#4fb2ff', 'glowing-star'), gems, present('#ffb82e', '#ff4f97')) },
  { words: '星光终极大奖', draw: () => trio(chest('#ff5470', 'crown'), gems, thing('trophy')) },
];

/** The streamer that the first recharge brings. */
export const star = () => figureSkeleton({ ...streamer(2005), pose: 'wave', mood: 'laugh' }, 900, 1.2);

/**
 * One shape for three uses in `giftCard`: the clip, the ground and the border. They fit each other
 * only as long as they share these numbers.
 */
const card = (paint: string, more = '') => rect(10, 70, 660, 860, paint, 44, more);

/**
 * The heap's lowest row reaches about x 690, past the card's edge at 670, and the clip cuts it off
 * there. The brass border is drawn after the clip and outside it, since the clip would otherwise
 * take away the outer half of its line. The thin inner line keeps 12 from the card on every side.
 */
export const giftCard = () =>
  drawing(
    680,
    940,
    clip(
      card('#000'),
      card(down('#5a2fc0', '#e0409a 45', '#ffb36b 75')) +
        sunburst(190, 380, 520) +
        circle(190, 380, 260, radial('#fff6dcd9', '#fff6dc00')) +
        paperConfetti('first recharge', 46, 680, 620) +
        gemHeap(600, 640, 4, 56) +
        stand(chest('#7c4dff', 'gem-stone'), 470, 640, 200) +
        stand(present('#3fc1ff', '#ffffff'), 350, 630, 96),
    ) +
      card('none', edged(brass, 10)) +
      rect(22, 82, 636, 836, 'none', 34, edged('#ffffff80', 2)),
  );
