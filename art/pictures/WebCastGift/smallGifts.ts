/** Gifts that come all the time: their animations are short, and play beside the streamer's face, above the shelf. */
import { down, drawing, path, random, stroke, times } from '../../drawing';
import { wordPicture } from '../../fonts';
import { type Actor, during, move, play, sway } from '../../skeletons/acts';
import { balloon, giftIcon, glowStick, luckyBag, megaphone, neon, rose } from './gifts';
import { glint, goldStar, halo, smallHeart, spray, stageBox } from './props';

/**
 * One parent actor holds all the children, so its alpha fades the whole gift and single parts need
 * no fade of their own. The fade is told to end 40 ms before the clip: for 1700 ms it ends at
 * 1660.
 */
const show = (ms: number, ...children: Actor[]) =>
  play(stageBox, { play: { ms, actors: [{ alpha: during(0, ms - 40, 120, 300), children }] } });

/** A gift on its shelf: it floats, and dances among glints when it is chosen. */
export function onShelf(id: number) {
  // The size of 116 matches the box given to play, which runs from -58 to 58 on both axes round
  // the origin. Glints at even places shrink from 0.6 while those at odd places grow from 0.1, so
  // they twinkle in turn.
  const piece = giftIcon(id, 116);
  const glints = [
    [-56, -36],
    [58, -22],
    [-50, 34],
    [52, 40],
  ].map(
    ([x, y], i): Actor => ({
      piece: glint('#ffe184'),
      x,
      y,
      scale: i % 2 ? sway(0, 1200, 600, 0.1, 0.6) : sway(0, 1200, 600, 0.6, 0.1),
    }),
  );
  return play([-58, -58, 116, 116], {
    idle: { ms: 2400, actors: [{ piece, y: sway(0, 2400, 2400, 0, -4) }] },
    open: {
      ms: 1200,
      actors: [{ piece, y: -4, rotation: sway(0, 1200, 1200, -6, 6), scale: sway(0, 1200, 600, 1, 1.1) }, ...glints],
    },
  });
}

/** The front row waves them. */
export function glowSticks() {
  const ms = 1500;
  const stick = (i: number): Actor => {
    // Both values depend on the distance from the middle stick. The middle one (i = 3) starts at 0
    // ms and rests lowest, at y = 70; the outermost start at 150 ms and rest at y = -2, so the row
    // opens outwards in a shallow curve.
    const [at, y] = [Math.abs(i - 3) * 50, 70 + Math.abs(i - 3) * -24];
    return {
      x: (i - 3) * 96,
      y: move(at, at + 350, y + 140, y, 'backOut'),
      rotation: sway(0, ms, 700, -20 + i, 14 + i),
      alpha: during(at, ms, 150),
      children: [
        { piece: glowStick(neon[i % neon.length]), y: -100, scale: 0.85 },
        { piece: glint(), y: -182, scale: sway(at, ms, 500, 0.2, 0.8) },
      ],
    };
  };
  return show(ms, ...times(7, stick));
}

/**
 * Each stem is an actor at y = 110 with its rose 70 above that point, so turning the actor swings
 * the flower about its foot. The middle rose opens first, at 0 ms, and the side ones follow at 140
 * and 200 ms.
 */
export function roses() {
  const ms = 1700;
  const petal = drawing(40, 40, path('M6 34 C0 12 16 0 36 6 C40 26 26 40 6 34Z', down('#ff9ab4', '#f0285f')));
  const stem = (rotation: number, at: number, scale: number): Actor => ({
    y: 110,
    rotation: move(at, at + 500, 0, rotation, 'backOut'),
    scale: move(at, at + 450, 0, scale, 'backOut'),
    children: [{ piece: rose(), y: -70 }],
  });
  return show(ms, {
    x: 215,
    y: move(0, ms, -70, -110),
    children: [
      halo('#ff8fc4', 1.9, { alpha: 0.6 }),
      stem(-30, 140, 0.95),
      stem(30, 200, 0.95),
      stem(0, 0, 1.2),
      ...spray([petal, petal, glint('#ffe184')], { at: 250, count: 15, reach: 240, ms: 1350, fall: 130 }),
    ],
  });
}

export function cheer() {
  const ms = 1700;
  // The same curve is stroked twice: the white line of 12 under the yellow one of 7 leaves a white
  // rim of 2.5 on either side.
  const arc = drawing(
    50,
    140,
    stroke('M10 8 Q70 70 10 132', '#ffffff', 12) + stroke('M10 8 Q70 70 10 132', '#ffc94d', 7),
  );
  // A wave lasts 600 ms and the next starts after 190, so they overlap. The fifth runs from 1010
  // to 1610 ms, inside the 1700 of the clip; a sixth would end at 1800. Waves are children of the
  // megaphone's tilted parent, so they travel along its tilt of -14.
  const wave = (i: number): Actor => {
    const at = 250 + i * 190;
    return {
      piece: arc,
      x: move(at, at + 600, 100, 290),
      scale: move(at, at + 600, 0.6, 1.7),
      alpha: during(at, at + 600, 80, 350),
    };
  };
  return show(
    ms,
    {
      x: -230,
      y: -90,
      rotation: -14,
      scale: move(0, 350, 0.2, 1, 'backOut'),
      children: [...times(5, wave), { piece: megaphone(), scale: sway(250, ms, 280, 1.1, 1.22) }],
    },
    {
      x: 200,
      y: -170,
      children: [
        ...spray([goldStar(), smallHeart()], { at: 450, count: 10, reach: 190 }),
        {
          piece: wordPicture('加油!', 'gold', 76),
          rotation: sway(450, ms, 600, -12, -4),
          scale: move(400, 750, 0, 1, 'backOut'),
        },
      ],
    },
  );
}

/** They rise to the left and right of the streamer. */
export function balloons() {
  const ms = 2400;
  // All balloons draw from this one generator, each in the order x, y, length of rise, size. An
  // added or moved draw changes every later balloon too.
  const next = random('balloons');
  const tones = ['#ff4f8f', '#b07bff', '#ffb84d', '#ff4f8f', '#5fc8ff'];
  const rising = (i: number): Actor => {
    // Even balloons go left and odd ones right, at least 150 from the middle, which keeps the face
    // clear. The last of the 18 starts at 850 ms.
    const [at, x] = [i * 50, (i % 2 ? 1 : -1) * (150 + next() * 170)];
    const y = 250 + next() * 300;
    return {
      piece: i % 4 === 3 ? smallHeart() : balloon(tones[i % tones.length]),
      x: sway(at, ms, 1400, x, x + 26),
      y: move(at, ms, y, y - 650 - next() * 350),
      rotation: sway(at, ms, 1400, 8, -8),
      scale: 0.7 + next() * 0.6,
      alpha: during(at, ms, 250),
    };
  };
  return show(ms, ...times(18, rising));
}

export function surprise() {
  const ms = 2200;
  // The moment that ties the parts together. The bag lands at 350 ms, shakes until 800 and is
  // upright again at 850, when the treasures fly. Its scale is squeezed to 0.95 at 790, swells to
  // 1.5 at 890 and springs back to 1.2 by 1650. Keys must stay in rising time, so an earlier burst
  // leaves less room for the shaking.
  const bursts = 850;
  const treasures = [goldStar(), smallHeart(), glint('#ffe184'), goldStar(), smallHeart('#b07bff')];
  return show(ms, {
    y: -30,
    children: [
      halo('#ffd76a', 2.6, { alpha: during(bursts - 200, ms, 250, 900, 0.4) }),
      { y: -90, children: spray(treasures, { at: bursts, count: 26, reach: 330, ms: 1300, fall: 200, size: 1.2 }) },
      {
        piece: luckyBag(),
        y: move(0, 350, -200, 0, 'backOut'),
        rotation: [[300, 0], ...sway(350, bursts - 50, 150, -9, 9), [bursts, 0]],
        scale: [
          [350, 1.1],
          [bursts - 60, 0.95],
          [bursts + 40, 1.5, 'elasticOut'],
          [bursts + 800, 1.2],
        ],
      },
    ],
  });
}
