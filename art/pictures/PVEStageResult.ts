/** After a fight: the night of the award, or the dressing room and its advice. */
import { pictures } from '../declare';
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
  radial,
  random,
  rect,
  stroke,
  text,
  times,
} from '../drawing';
import { bust, fullFigure } from '../figures/figure';
import type { Look } from '../figures/look';
import { polar } from '../films';
import { kit } from '../kit';
import { ribbonWords } from '../ornaments';
import { deep, type Gloss, gloss, quality } from '../palette';
import { soulMate, streamer } from '../people';
import { places, windowView } from '../scenes';
import { all, halo, standing, twinkle } from '../shapes';

const golden = across('#e08f10', '#fff3b0 30', '#ffc23d 60', '#d97f00');

/**
 * The corners go round in steps of 36° from straight up, since y grows downwards and the angle
 * starts at -90°. Even corners are tips at the full radius, odd ones notches at 0.52 of it: for
 * radius 80, corner 0 is (0, -80) and corner 1 lies 41.6 from the centre.
 */
const starPoint = (i: number, radius: number) => polar((i * Math.PI) / 5 - Math.PI / 2, i % 2 ? radius * 0.52 : radius);
const starShape = (radius: number) => `M${times(10, i => starPoint(i, radius)).join('L')}Z`;

/** Cut like a gem. */
function bigStar(isLit: boolean) {
  // Ten triangles meet at the centre, light and dark by turns. The last one ends at corner 10,
  // which is corner 0 after a full turn, so the ring closes without a special case.
  const facets = all(10, i =>
    path(`M0 0L${starPoint(i, 80)}L${starPoint(i + 1, 80)}Z`, i % 2 ? '#ffffff59' : '#e0700033'),
  );
  const lit =
    path(starShape(84), '#b8600a', outlined('#b8600a', 18)) +
    path(starShape(82), down('#fff6b8', '#ffc21f', '#ff9a1f'), outlined('#fff6d0', 7)) +
    facets +
    twinkle(-24, -30, 17);
  // Both states share one canvas and one centre, so the star stays put when the pictures are
  // swapped. The centre is at 101, below the middle, because a star reaches further up than down:
  // at radius 84 the tip is 84 above it, the lower points about 68 below.
  return drawing(
    190,
    190,
    standing(95, 101, 1, isLit ? lit : path(starShape(80), '#1d0f45b3', outlined('#9a7fe0', 7))),
  );
}

function awardNight() {
  const next = random('award night');
  // The bulbs span 0.9π to 2.1π, 216° over the top of a ring around (360, 700). Dividing by count
  // - 1 puts a bulb at either end, so count must be at least 2. With 23 bulbs on radius 270 the
  // middle one, i = 11, sits at 1.5π, which is (360, 430).
  const arch = (radius: number, count: number) =>
    circle(360, 700, radius, 'none', outlined('#ffd76a59', 12)) +
    all(count, i => {
      const [x, y] = polar(Math.PI * (0.9 + (1.2 * i) / (count - 1)), radius);
      return halo(360 + x, 700 + y, 20, '#fff3b0', 0.8) + circle(360 + x, 700 + y, 5, '#ffffff');
    });
  // The 18 beams are 760 long, more than the 734 or so from their centre to a corner, so no beam
  // ends inside the picture.
  return drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#22115a', '#6a2fb8 30', '#e05fa8 60', '#22115a 75')) +
      all(18, i =>
        group(`translate(360 640) rotate(${i * 20})`, path('M0 0 L-50 -760 H50Z', down('#ffffff00', '#ffe9c933'))),
      ) +
      halo(360, 620, 360, '#ffe9b8', 0.85) +
      arch(270, 23) +
      arch(350, 29) +
      all(40, i => twinkle(next() * 720, next() * 700, 3 + (i % 4) * 3, '#fff1c9cc')),
  );
}

/**
 * A wide dark stroke under a narrower light one gives the handles a rim of 3.5 on either side.
 * They are painted before the bowl, which covers their ends.
 */
const cup = () =>
  drawing(
    300,
    360,
    standing(
      150,
      0,
      1,
      halo(0, 150, 150, '#fff6d0', 0.7) +
        stroke('M-70 76 C-140 56 -128 160 -52 176 M70 76 C140 56 128 160 52 176', '#c9780f', 19) +
        stroke('M-70 76 C-140 56 -128 160 -52 176 M70 76 C140 56 128 160 52 176', '#ffd75a', 12) +
        path(
          'M-82 52 H82 C82 150 56 196 16 212 V248 L52 276 H-52 L-16 248 V212 C-56 196 -82 150 -82 52Z',
          golden,
          outlined('#b8600a', 4),
        ) +
        rect(-92, 38, 184, 22, golden, 11, outlined('#b8600a', 4)) +
        standing(0, 126, 1, path(starShape(42), down('#ff9cc8', '#ff3f8a'), outlined('#ffffff', 5))) +
        rect(-74, 274, 148, 86, down('#6a3fc0', '#35188f'), 10, outlined('#ffd76a', 4)) +
        twinkle(-62, 74, 22) +
        twinkle(100, 24, 16),
    ),
  );

/** The front rows, from behind. Below them the floor is dark. */
function fans() {
  const fan = (i: number, tone: string) => {
    // Lean and colour both hang on i % 3, so they go together: pink leans 6 to the left, blue 4
    // and yellow 14 to the right. The glow adds the alpha 59 to the same colour, which must
    // therefore have six digits.
    const stick = `M22 16 l${(i % 3) * 10 - 6} -66`;
    const light = ['#ff8fd0', '#8fe0ff', '#ffe08a'][i % 3];
    return (
      stroke(stick, `${light}59`, 18) +
      stroke(stick, light, 8) +
      circle(0, 0, 23, tone) +
      rect(-36, 20, 72, 80, tone, 28)
    );
  };
  // The remainders only make the heads uneven: in the back row i = 1 stands at 72 + 7 = 79. The
  // darker front row comes later and so covers the back one, and the floor from y = 150 hides
  // where the bodies end, at 172 or lower.
  return drawing(
    720,
    600,
    all(12, i => standing(i * 64, 72 + ((i * 29) % 22), 1, fan(i, '#40208a'))) +
      all(11, i => standing(i * 70 + 20, 112 + ((i * 17) % 18), 1, fan(i + 1, '#24124f'))) +
      rect(0, 150, 720, 450, down('#24124f', '#150a33')),
    { scale: 1 },
  );
}

function confetti() {
  const next = random('winner');
  // Each scrap takes x, y and angle from next in that order, so one more call in between would
  // shift all that follow. Every fifth is a curl; the others use entries 1 to 6 of quality, as i =
  // 7 takes entry 2.
  const scrap = (i: number) =>
    group(
      `translate(${next() * 720} ${20 + next() * 860}) rotate(${next() * 180})`,
      i % 5 ? rect(-9, -4, 18, 8, quality[1 + (i % 6)], 2) : stroke('M-16 0 q8 -12 16 0 t16 0', '#ffe08a', 4),
    );
  return drawing(720, 900, all(90, scrap), { scale: 1 });
}

/**
 * The translucent sheet over the whole canvas dims the wall and the window painted before it,
 * while mirror, bulbs and icons come after and stay bright. Odd bulbs hang on the right edge of
 * the mirror, even ones on the left: i = 7 is at (330, 570).
 */
const backstage = () =>
  drawing(
    720,
    1280,
    rect(0, 0, 720, 1280, down('#1d1a4f', '#3f3588 45', '#150f38 75')) +
      all(9, i => rect(i * 84, 0, 42, 760, '#ffffff08')) +
      windowView(420, 290, 250, 300, standing(0, -200, 1, places.rain(random('backstage')))) +
      rect(0, 0, 720, 1280, '#1d154540') +
      rect(30, 280, 300, 420, down('#8f9fe0', '#4a4a9f'), 24, outlined('#2a1f5c', 26)) +
      all(10, i =>
        standing(
          i % 2 ? 330 : 30,
          300 + Math.floor(i / 2) * 90,
          1,
          halo(0, 0, 56, '#ffe9b0', 0.7) + circle(0, 0, 12, '#fff8e0'),
        ),
      ) +
      icon('hot-beverage', 420, 616, 78) +
      icon('studio-microphone', 560, 580, 116),
  );

/** 林夏 has a word of comfort. */
const coach = () =>
  drawing(
    440,
    520,
    clip(rect(0, 0, 440, 520, '#000'), place(fullFigure({ ...streamer(2005), pose: 'wave' }, false), 0, 0, 440)),
  );

/** A tile: who grows, in which way, and what that takes. */
const advice = (name: string, hint: string, who: Look, tone: Gloss, sign: 'up' | 'star_on') => () => {
  // The outer call only keeps the words and the look; the tile is drawn when the function it
  // returns is called.
  const [light, main, dark] = gloss[tone];
  // The dark strip comes last, over the bust, so that both lines of white and yellow text have an
  // even ground.
  const picture =
    rect(0, 0, 300, 310, down(light, main)) +
    all(10, i => group(`translate(120 130) rotate(${i * 36})`, path('M0 0 L-30 -240 H30Z', '#ffffff30'))) +
    place(bust({ ...who, mood: 'laugh', pose: 'relaxed' }, 220, 230, 400), 6, 0, 220) +
    place(kit[sign](), 194, 84, 88) +
    place(kit[sign](), 232, 36, 48) +
    rect(0, 212, 300, 98, deep(dark, 0.45));
  // The frame lies outside the clip, or the clip would shave its corners.
  return drawing(
    300,
    310,
    clip(rect(2, 2, 296, 306, '#000', 24), picture) +
      rect(3, 3, 294, 304, 'none', 23, outlined('#ffffff', 4)) +
      text(150, 255, `${name} ›`, 34, '#ffffff') +
      text(150, 290, hint, 22, '#ffe9a8'),
  );
};

export default pictures({
  'res/Image/PVE/awardNight.jpg': awardNight,
  'res/Image/PVE/passed.png': () => ribbonWords('闯关成功', 'rose', 'gold'),
  'res/Image/PVE/cup.png': cup,
  'res/Image/PVE/fans.png': fans,
  'res/Image/PVE/confetti.png': confetti,
  'PVENew/bigStar_on.png': () => bigStar(true),
  'PVENew/bigStar_off.png': () => bigStar(false),
  'PVENew/beam.png': () =>
    drawing(
      60,
      180,
      path('M28 180 L0 0 H60 L32 180Z', down('#bfe8ff00', '#bfe8ff99')) +
        oval(30, 176, 6, 4, radial('#ffffff', '#ffffff00')),
    ),

  'res/Image/PVE/backstage.jpg': backstage,
  'res/Image/PVE/failed.png': () => ribbonWords('闯关失败', 'grape', 'grey'),
  'res/Image/PVE/coach.png': coach,
  'PVENew/fail_icon_kpsj.png': advice('朋友升级', '花金币，马上涨人气', streamer(2001), 'sky', 'up'),
  'PVENew/fail_icon_kpsz.png': advice('朋友突破', '突破等级，属性大涨', streamer(2003), 'grape', 'up'),
  'PVENew/fail_icon_kpsx.png': advice('朋友升星', '集齐碎片，再添一星', streamer(2002), 'gold', 'star_on'),
  'PVENew/fail_icon_hysj.png': advice('知己升级', '多陪陪最懂你的人', soulMate(1), 'rose', 'up'),
});
