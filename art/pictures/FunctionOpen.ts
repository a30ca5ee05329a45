/*
 * Draws what announces newly opened features: tickets in three states, the buttons for their
 * presents, a banner, two letterings and a film of a burst with sparkles. A ticket is a gradient
 * card, split at 362 by a dotted line. Its left side stays free for the icon, and its right side
 * takes markup that is passed in as the stub. Setting up a ticket returns a function, so the card
 * itself is drawn later, while the padlock for its stub is made on loading.
 */
import { lettering, pictures } from '../declare';
import {
  across,
  circle,
  clip,
  down,
  drawing,
  group,
  icon,
  outlined,
  path,
  place,
  radial,
  random,
  rect,
  stroke,
  text,
} from '../drawing';
import { both, burst, film, gold, sparkling } from '../films';
import { kit, rays } from '../kit';
import { colour, deep, shade } from '../palette';
import { all, sparkle } from '../shapes';

/** A ticket with a seat for the feature's icon, and a stub for its present. */
const ticket =
  (from: string, to: string, rim: string, stub = '') =>
  () =>
    drawing(
      640,
      124,
      rect(2, 2, 636, 120, across(from, to), 22, outlined(rim)) +
        rect(14, 8, 612, 5, '#ffffff40', 3) +
        stroke('M362 18 V108', rim, 3, 'stroke-dasharray="2 10"') +
        stub,
    );

/**
 * Plain markup and not a drawing, because it is put into the ticket as its stub. Icon and words
 * are both centred on 441.
 */
const padlock = () => icon('locked', 418, 20, 46) + text(441, 96, '未开启', 22, colour.soft);

const box = (x: number, size: number, tone: string, ribbon: string) => {
  // Boxes of any size stand on the same ground at 184: one of 112 starts at 72, one of 70 at 114.
  const [top, middle] = [184 - size, x + size / 2];
  return (
    path(`M${middle} ${top} c-50 -46 -50 10 0 0 c50 -46 50 10 0 0Z`, ribbon, outlined(deep(ribbon), 2)) +
    rect(x, top, size, size, down(shade(tone, 0.2), deep(tone, 0.15)), 6) +
    rect(x - 6, top, size + 12, size * 0.24, shade(tone, 0.35), 6) +
    rect(middle - size * 0.09, top, size * 0.18, size, ribbon)
  );
};

function presents() {
  // The sparkles draw x, y and radius from it in that order.
  const next = random('presents');
  // The large box comes after the two small ones and stands in front, as its lid overlaps both.
  const view =
    rect(0, 0, 640, 190, across('#6a3fe0', '#f06fb8')) +
    place(rays('#ffffff'), 300, -80, 380) +
    circle(490, 110, 130, radial('#fff3c999', '#fff3c900')) +
    all(14, () => sparkle(next() * 640, next() * 190, 3 + next() * 7)) +
    icon('balloon', 556, 14, 76) +
    box(372, 70, '#3fc1ff', '#ffffff') +
    box(548, 62, '#2fcf9a', '#ffe184') +
    box(440, 112, '#ffb82e', '#ff4f97') +
    text(32, 88, '升级解锁新玩法', 42, '#fff3b0', { at: 'start', rim: '#4c22b8' }) +
    text(34, 136, '每开启一项，都有一份见面礼', 24, '#ffffff', { at: 'start', rim: '#4c22b8' });
  // The rays start above the banner and would run past its edges; the clip cuts them off and
  // rounds the corners.
  return drawing(640, 190, clip(rect(0, 0, 640, 190, '#000', 22), view));
}

/**
 * The dot sits over the upper right end, for which the canvas leaves 12 free above the button.
 */
const claim = () =>
  drawing(
    140,
    70,
    rect(2, 12, 130, 54, down('#ffe184', '#ffab1f'), 27, outlined('#d97f00')) +
      text(67, 48, '领取', 26, '#ffffff', { rim: '#a35200' }) +
      place(kit.dot(), 112, 2, 28),
  );

const claimed = () =>
  drawing(
    140,
    80,
    group(
      'rotate(-10 70 40)',
      rect(12, 16, 116, 48, '#ffffff26', 10, outlined('#ffffff')) + text(70, 50, '已领取', 27, '#ffffff'),
    ),
  );

export default pictures(
  {
    'FunctionOpen/claim.png': claim,
    'FunctionOpen/claimed.png': claimed,
    'FunctionOpen/xgn_1.png': ticket('#fffaff', '#f3eaff', colour.line, padlock()),
    'FunctionOpen/xgn_2.png': ticket('#7646ff', '#c765d8', '#ffd76a'),
    'FunctionOpen/xgn_3.png': ticket('#f6f4fa', '#e6e2ee', colour.grey, padlock()),
    'res/Image/OpenFunction/presents.png': presents,
    'res/Image/OpenFunction/jsxxt_001.png': lettering('解锁新功能', 'gold'),
    'res/Image/OpenFunction/xxtjs.png': lettering('新功能开启', 'gold'),
  },
  film('openNew/jsxgl_qian', 256, 256, both(burst('#ffffff', 10), sparkling(gold, 40, 7, 0.05))),
);
