/** The morning sky over a role's first seven days. */
import {
  across,
  circle,
  clip,
  down,
  drawing,
  group,
  icon,
  outlined,
  oval,
  path,
  place,
  random,
  rect,
  stroke,
} from '../../drawing';
import type { Look } from '../../figures/look';
import { shade } from '../../palette';
import { cloud, skyline } from '../../scenes';
import { all, halo, sparkle } from '../../shapes';
import { holdingUp } from '../../skeletons/holding';
import { present } from '../../wares';
import { confetti, gilt, inHand, star } from './festive';

/**
 * Seven rings round one centre, with radii from 350 down to 260. They are 15 apart but 15.5 wide,
 * so neighbours overlap a little and no sky shows between them. They are whole circles; the violet
 * ground of the morning picture cuts them down to an arch.
 */
const rainbow = ['#ff8fb0', '#ffb877', '#ffe98a', '#a4f0b8', '#8fdcff', '#9fb0ff', '#d0a0ff']
  .map((tone, i) => circle(470, 470, 350 - i * 15, 'none', `stroke="${tone}b3" stroke-width="15.5"`))
  .join('');

/**
 * Painted from back to front. The violet ground comes last and starts at y 430, ten units above
 * the end of the sky, so it covers the seam, the lower part of the rainbow and whatever of the
 * clouds hangs below that height.
 */
export const morning = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 440, down('#4f9dff', '#9fc4ff 45', '#ffc9e6 80', '#ffe6c2')) +
      rainbow +
      halo(540, 300, 230, '#fff6d6', 0.7) +
      skyline(random('week'), 420, 110, '#c9a8f5', '#fff6d6', 52) +
      cloud(60, 400, 1.2) +
      cloud(330, 412, 1) +
      cloud(680, 390, 1.1) +
      cloud(330, 120, 0.5) +
      confetti('week', 44, 720, 380) +
      rect(0, 430, 720, 850, '#7a4fe0'),
  );

/**
 * The black fill of the skin merely gives the clip its shape; the colour comes from the tone, the
 * stripes and the shading laid inside it. The ropes go down first, so that the gilt band hides
 * their upper ends and the basket their lower ones.
 */
export function airship(tone: string) {
  // Starts at the top centre and ends in a flat cut at y 96, from x 38 to 62, which the band at 92
  // to 99 covers.
  const skin = 'M50 4 C108 4 104 62 62 96 H38 C-4 62 -8 4 50 4Z';
  // The narrow oval on top of the pale one leaves two pale bands, at the widest from x 20 to 37
  // and from 63 to 80. Both ovals run from y -4 to 100, past the skin, and rely on the clip to
  // trim them.
  const stripes = oval(50, 48, 30, 52, '#fff6fb') + oval(50, 48, 13, 52, shade(tone, 0.1));
  return drawing(
    100,
    130,
    stroke('M39 96 L42 114 M61 96 L58 114', '#8a5a3a', 2) +
      clip(
        path(skin, '#000'),
        rect(0, 0, 100, 100, tone) + stripes + rect(0, 0, 100, 100, across('#ffffff59', '#ffffff00 40', '#3a146640')),
      ) +
      rect(36, 92, 28, 7, gilt, 3) +
      rect(39, 111, 22, 16, down('#f2bd7a', '#c9823a'), 4),
  );
}

/** A bank of clouds in front of the hostess; the days, the list and the boxes stand on it. */
export const board = () =>
  drawing(
    720,
    900,
    all(10, i => circle(i * 80, 46 + (i % 2) * 6, 44, '#ffffff')) +
      rect(0, 44, 720, 856, down('#ffffff', '#f1e2ff 5', '#8a5be6 14', '#7a4fe0 75')) +
      rect(14, 204, 692, 508, down('#5f38c4', '#4a28a6'), 24, outlined('#e6d6ff')) +
      path('M0 742 Q360 706 720 742 V900 H0Z', down('#3d2090', '#24135c')) +
      stroke('M0 742 Q360 706 720 742', '#ffd76a', 4) +
      group(
        'translate(0 744)',
        all(16, i => sparkle(20 + i * 46, 14 + ((i * 37) % 90), 3 + (i % 3) * 2, '#ffffff59')),
      ),
  );

const hostess: Look = {
  hair: 'twin',
  hairColor: '#ffb066',
  eye: '#2fa58a',
  outfit: 'campus',
  main: '#ff7fb0',
  accent: '#ffd24d',
  mood: 'wink',
  extra: 'ribbon',
};

/**
 * The 120 given to inHand and the 120 given to place belong together: the half turn goes round the
 * middle of that square, so a present of another size would end up off centre in the hand.
 */
export const guide = () => holdingUp(hostess, inHand(120, place(present('#7c4dff', '#ffd24d'), 0, 0, 120)), 180);

/** A leaf of a tear-off calendar. */
export const dayLeaf = (isChosen: boolean) =>
  drawing(
    92,
    116,
    rect(2, 12, 88, 102, isChosen ? '#e08a00' : '#a98be0', 14) +
      rect(
        2,
        8,
        88,
        101,
        isChosen ? down('#fffbe0', '#ffd76a') : down('#ffffff', '#efe4ff'),
        14,
        outlined(isChosen ? '#ffab1f' : '#cdb6f5'),
      ) +
      path(
        'M2 22 Q2 8 16 8 H76 Q90 8 90 22 V42 H2Z',
        isChosen ? down('#ff6fae', '#e02f7f') : down('#9a74ff', '#6a3fe0'),
      ) +
      [22, 64].map(x => rect(x, 1, 6, 13, gilt, 3)).join(''),
  );

/**
 * Position is the day less one, so day 1 takes 'party-popper' and day 7 'trophy'. Days outside 1
 * to 7 fall back to 'wrapped-gift' in dayIcon.
 */
const subjects = ['party-popper', 'star-struck', 'dress', 'laptop', 'automobile', 'love-letter', 'trophy'];

/**
 * The flat shadow is drawn first, for the icon to stand on.
 */
export const dayIcon = (day: number) =>
  drawing(64, 64, oval(32, 60, 22, 3.5, '#2a1a4f26') + icon(subjects[day - 1] ?? 'wrapped-gift', 3, 1, 58));

/**
 * The star's lowest points reach y 47 + 44 * 0.809, about 82.6, so it fits a picture that is less
 * high than wide, with room for the outline.
 */
export const scoreStar = () =>
  drawing(92, 88, halo(46, 46, 46, '#ffe9a8', 0.7) + star(46, 47, 44, gilt, outlined('#fff6cf', 2)));
