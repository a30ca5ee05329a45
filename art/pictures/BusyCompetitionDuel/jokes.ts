/** The six jokes. Their origin lies at a fighter's feet; they go, or look, to the right. */
import type { Key } from '../../../src/engine';
import { EnumBusyBuffType as Buff } from '../../../src/Modules/BusyCompetition/enums';
import { type Joke, jokes } from '../../../src/Modules/BusyCompetition/View/fight/jokes';
import { circle, outlined, oval, rect, times } from '../../drawing';
import { centred } from '../../shapes';
import { type Actor, curve, during, move, play, sway } from '../../skeletons/acts';
import { light, ring } from '../../skeletons/things';
import * as things from './things';

/** The actors of one action, which lasts `ms`. */
type Scene = (ms: number) => Actor[];

/** Its clips loop: each is a little longer than its turn, so that it never begins again. */
const staged = (joke: Joke, run: Scene, atk: Scene) => ({
  prop: joke.prop,
  // The scenes are built only when this is called. They get the joke's own duration, not the
  // longer one of the clip, so the keys they set by `ms` are done 150 before the clip's end.
  skeleton: () =>
    play([-200, -520, 400, 540], {
      run: { ms: joke.run + 150, actors: run(joke.run) },
      atk: { ms: joke.atk + 150, actors: atk(joke.atk) },
    }),
});

/**
 * `backOut` shoots a little past `size` before it settles, which gives the bounce. It takes 240 ms
 * from `at`.
 */
const popUp = (at: number, size = 1) => move(at, at + 240, 0, size, 'backOut');
/**
 * Covers the last 200 ms of a scene, so it must be given the scene's own `ms`.
 */
const fadeOut = (ms: number) => move(ms - 200, ms, 1, 0);
/** Thrown from one height to another, `rise` above the straight way. */
const arc = (ms: number, from: number, to: number, rise: number) =>
  curve(0, ms, part => from + (to - from) * part - 4 * rise * part * (1 - part), 14);

/**
 * These three pieces are built once, when the module loads, and the scenes below put the same ones
 * in several places.
 */
const star = centred(44, 44, things.star(17));
const bang = centred(150, 150, things.star(66, '#fff7c0', '#ff7a1f', 9, 0.6));
const puff = centred(90, 64, things.puff);

/**
 * The burst lasts 320 ms from `at`, of which `popUp` takes the first 240, so it is at full size
 * only briefly before it is gone.
 */
const flash = (x: number, y: number, at: number): Actor => ({
  piece: bang,
  x,
  y,
  scale: popUp(at),
  alpha: during(at, at + 320, 30, 120),
});

/** Things that fly apart from a point. */
const scatter = (piece: Actor['piece'], count: number, [x, y]: number[], at: number, reach = 130) =>
  times(count, (i): Actor => {
    // Spreads the pieces evenly over the circle. The extra 0.3, about 17 degrees, keeps the first
    // from flying off exactly level: eight pieces go at 17, 62, 107 degrees and so on.
    const angle = (i / count) * 2 * Math.PI + 0.3;
    // `quintOut` throws the pieces out fast and lets them slow down at `reach`, as after a bang.
    return {
      piece,
      x: move(at, at + 600, x, x + Math.cos(angle) * reach, 'quintOut'),
      y: move(at, at + 600, y, y + Math.sin(angle) * reach, 'quintOut'),
      alpha: during(at, at + 600, 40, 250),
    };
  });

/**
 * The run and the strike both show this piece, and the strike takes over where the run left off:
 * the throw ends at y -30 after two full turns, and the second arc starts at -30 with no turn.
 * Changing one end without the other makes the peel jump. The second arc passes y -471 half way:
 * -30 - 41 - 400.
 */
const peel = centred(140, 124, things.peel);

/** Lobbed under the other's feet, it shoots out from under them and lands on their head. */
const banana = staged(
  jokes[Buff.Debuf_HpDown],
  ms => [{ piece: peel, y: arc(ms - 120, -220, -30, 260), rotation: move(0, ms - 120, 0, 720) }],
  ms => [
    flash(0, -24, 0),
    ...[-170, -80, 10].map(
      (x): Actor => ({
        piece: puff,
        x,
        y: move(540, 1000, -14, -50),
        scale: popUp(540),
        alpha: during(540, 1000, 40, 300),
      }),
    ),
    {
      piece: peel,
      x: move(0, 900, 0, -250),
      y: arc(900, -30, -112, 400),
      rotation: move(0, 900, 0, -720),
      alpha: fadeOut(ms),
    },
    ...times(4, (i): Actor => {
      // In radians: 9 over the whole time is about 1.4 rounds, and the four stars keep a quarter
      // of a circle apart.
      const angle = (part: number) => part * 9 + (i * Math.PI) / 2;
      // Much wider than high, 74 against 20, so the circle looks tilted around a head at -250,
      // -150. It starts at 600, before the peel comes down at 900.
      return {
        piece: star,
        x: curve(600, ms, part => -250 + 74 * Math.cos(angle(part)), 18),
        y: curve(600, ms, part => -150 + 20 * Math.sin(angle(part)), 18),
        alpha: during(600, ms, 100),
      };
    }),
  ],
);

const snowflake = centred(36, 36, things.snowflake);
/**
 * Shared by both scenes so that the teller does not change between them. The run brings it to
 * -130, -340, and the strike opens with it in that very place and fades it out by 400, which is
 * why it passes 400 as the time to sway.
 */
const punchline = (ms: number): Actor[] => [
  { piece: centred(180, 196, things.speech) },
  { piece: centred(130, 110, things.penguin), rotation: sway(0, ms, 260, -10, 10) },
];

/** A penguin tells it and laughs alone. The other freezes, and a crow passes through the silence. */
const coldJoke = staged(
  jokes[Buff.Debuf_AtkDown],
  ms => [{ x: move(0, ms, 130, -130), y: -340, scale: popUp(0), children: punchline(ms) }],
  ms => [
    { x: -130, y: -340, alpha: move(150, 400, 1, 0), children: punchline(400) },
    {
      x: sway(300, ms, 110, -2, 2),
      scaleY: move(0, 300, 0, 1, 'backOut'),
      alpha: fadeOut(ms),
      children: [{ piece: centred(204, 420, things.ice), y: -190 }],
    },
    ...times(9, (i): Actor => {
      // Scatters the flakes without a random number, so the clip comes out the same each time. The
      // remainder gives -130, -33, 64, -99 for the first four. They set off 110 ms apart, the last
      // at 880.
      const [from, x] = [i * 110, ((i * 97) % 260) - 130];
      const [y, alpha] = [move(from, from + 900, -420, -120), during(from, from + 900)];
      return { piece: snowflake, x, y, alpha, rotation: move(from, from + 900, 0, 160) };
    }),
    ...times(6, (i): Actor => {
      const piece = centred(20, 20, circle(0, 0, 7, '#ffffff', outlined('#231a3d', 2)));
      // The dots stand 24 apart, from -300 to -180, and appear one by one: the first at 560, the
      // sixth at 1410. The silence thus grows while the crow is passing.
      return { piece, x: -300 + i * 24, y: -300, alpha: during(560 + i * 170, ms, 30, 200) };
    }),
    {
      x: move(200, ms, -300, -100),
      y: sway(200, ms, 420, -312, -296),
      alpha: during(200, ms, 150),
      children: [
        { piece: centred(120, 70, things.crow) },
        { piece: centred(56, 88, things.wing), y: -4, scaleY: sway(200, ms, 300, 1, -0.7) },
      ],
    },
  ],
);

/**
 * What differs between the gallop and the bite. `stride` is the legs' greatest swing in degrees,
 * `head` and `jaw` are rotations over time, and `held` is what he has between his teeth, nothing
 * if left out.
 */
interface DogPose {
  stride: number;
  head: Key[];
  jaw: Key[];
  held?: Actor[];
}

function dogParts(ms: number, { stride, head, jaw, held = [] }: DogPose): Actor[] {
  const { dog } = things;
  // Swings between `by` and `-by`, so the sign decides which legs go together. Each far leg moves
  // with the near leg at the other end of the body, while its neighbour swings the opposite way.
  const leg = (x: number, tone: string, by: number): Actor => ({
    piece: centred(44, 92, dog.leg(tone)),
    x,
    y: -42,
    rotation: sway(0, ms, 230, by, -by),
  });
  // Later parts cover earlier ones: far legs and tail, near legs, body, head. Jaw and head share
  // one group and so turn together, with the jaw's own rotation on top. `held` comes between the
  // two, so that the head covers it and it looks gripped.
  return [
    leg(-24, '#d98324', -stride),
    leg(38, '#d98324', stride),
    { piece: centred(80, 92, dog.tail), x: -50, y: -70, rotation: sway(0, ms, 160, -18, 18) },
    leg(-36, '#ffbf52', stride),
    leg(26, '#ffbf52', -stride),
    { piece: centred(120, 70, dog.body), y: -58 },
    {
      x: 48,
      y: -98,
      rotation: head,
      children: [
        { piece: centred(92, 36, dog.jaw), x: 8, y: 16, rotation: jaw },
        ...held,
        { piece: centred(132, 124, dog.head) },
      ],
    },
  ];
}

/**
 * The run uses it as it is, and the strike copies it with an `x` of its own, which leaves this
 * object unchanged. It goes before the dog in both lists, so that it lies under him.
 */
const dogShadow: Actor = { piece: centred(170, 24, oval(0, 0, 80, 10, '#2a1a4f40')), x: -50 };

/** He gallops up, hangs on by his teeth, and comes down with a piece of underpants. */
const watchdog = staged(
  jokes[Buff.Debuf_Dog],
  ms => [
    dogShadow,
    ...times(
      3,
      (i): Actor => ({
        piece: puff,
        x: move(i * 180, i * 180 + 340, -110, -190),
        y: -18,
        scale: 0.7,
        alpha: during(i * 180, i * 180 + 340, 40, 250),
      }),
    ),
    {
      x: -50,
      y: sway(0, ms, 230, 0, -20),
      scale: popUp(0, 1.15),
      children: dogParts(ms, { stride: 48, head: sway(0, ms, 230, -6, 4), jaw: sway(0, ms, 230, 4, 30) }),
    },
  ],
  ms => [
    { ...dogShadow, x: move(560, 760, -60, -130) },
    flash(40, -170, 80),
    {
      x: [
        [0, -50],
        [120, -66],
        [560, -76],
        [760, -130],
      ],
      y: [
        [0, 0, 'quintOut'],
        [120, -50],
        [560, -46, 'sineInOut'],
        [760, 0],
      ],
      rotation: [...sway(0, 560, 140, -20, -4), [760, 0]],
      scale: 1.15,
      alpha: move(ms - 80, ms, 1, 0),
      children: dogParts(560, {
        stride: 30,
        head: [...sway(0, 560, 110, -8, 14), [760, -16]],
        jaw: move(0, 120, 34, 2),
        held: [
          {
            piece: centred(60, 56, things.rag),
            x: 52,
            y: 42,
            rotation: sway(480, ms, 260, 24, 0),
            scale: popUp(480, 1.15),
          },
        ],
      }),
    },
  ],
);

const can = centred(70, 126, things.can);
/**
 * From the lowest cell to the highest: `battery` puts them at y 35, 13, -9 and -31. While drinking
 * they light up at 0, 320, 640 and 960. The strike passes 0 for all, so the battery is already
 * full when it starts.
 */
const cells = ['#ff4f5f', '#ffc23d', '#9fe04a', '#3fe08a'];

/** Each cell lights up at its time. */
const battery = (lightsAt: (cell: number) => number): Actor[] => [
  { piece: centred(60, 116, things.battery) },
  ...cells.map((tone, i) => ({
    piece: centred(36, 20, things.charge(tone)),
    y: 35 - i * 22,
    alpha: move(lightsAt(i) - 60, lightsAt(i), 0, 1),
  })),
];

/** A flat battery is filled from a can, until sparks fly. */
const drink = staged(
  jokes[Buff.Addbuf_HpUp],
  ms => [
    { x: -108, y: -310, scale: popUp(0), children: battery(i => i * 320) },
    ...times(9, (i): Actor => {
      // Nine drops, 70 ms apart, each on its way for 220: the first leaves at 280, after the can
      // has popped up, and the last arrives at 1060.
      const from = 280 + i * 70;
      const [x, y] = [move(from, from + 220, 62, 6), move(from, from + 220, -322, -278)];
      return { piece: centred(20, 20, things.drop), x, y, alpha: during(from, from + 220, 20) };
    }),
    {
      piece: can,
      x: 116,
      y: -346,
      scale: popUp(0),
      rotation: [[0, 0, 'sineInOut'], ...sway(300, ms, 260, -112, -120)],
    },
  ],
  ms => [
    { x: -108, y: -310, scale: sway(0, ms, 230, 1, 1.2), alpha: fadeOut(ms), children: battery(() => 0) },
    {
      piece: can,
      x: move(0, ms, 116, 220),
      y: arc(ms, -346, -40, 110),
      rotation: move(0, ms, -112, 300),
      scaleY: move(0, 120, 1, 0.55),
      alpha: fadeOut(ms),
    },
    ...scatter(centred(36, 60, things.spark), 8, [0, -210], 0, 160),
  ],
);

/**
 * Used silent in the run and playing in the strike. The drop ends at y 0, where the strike shows
 * the band without any shift, so the instruments stay in place between the clips.
 */
function band(ms: number, isPlaying: boolean): Actor[] {
  // Without playing this is the plain value `a`, which is also where the swing starts, so the
  // music sets in without a jerk.
  const beat = (a: number, b: number) => (isPlaying ? sway(0, ms, 300, a, b) : a);
  // The same stick serves both hands. The left goes from 20 to 105 while the right goes from -105
  // to -20, so one is up when the other is down and they strike in turn.
  const stick = centred(30, 144, things.drumstick);
  return [
    {
      x: 138,
      y: -72,
      children: [
        { piece: centred(140, 164, things.drum), scaleY: beat(1, 0.93) },
        { piece: stick, x: -66, y: -66, rotation: beat(20, 105) },
        { piece: stick, x: 66, y: -66, rotation: beat(-105, -20) },
      ],
    },
    { piece: centred(128, 72, things.trumpet), x: -112, y: -300, rotation: beat(4, -8), scale: beat(0.9, 1.05) },
  ];
}

/** A drum drops in and a trumpet blares into the ear, until the fighter burns for battle. */
const warSong = staged(
  jokes[Buff.Addbuf_AtkUp],
  ms => [{ y: move(0, ms, -160, 0, 'backOut'), alpha: move(0, 120, 0, 1), children: band(ms, false) }],
  ms => [
    ...[-72, 66, -38, 32, -2].map(
      (x, i): Actor => ({
        x,
        scale: popUp(200 + i * 60, 1.2 - i * 0.1),
        alpha: fadeOut(ms),
        children: [
          {
            piece: centred(76, 104, things.flame),
            y: -34,
            scaleY: sway(0, ms, 200 + i * 20, 0.9, 1.2),
            rotation: sway(0, ms, 330, -6, 6),
          },
        ],
      }),
    ),
    ...times(
      5,
      (i): Actor => ({
        piece: ring('#ffe184'),
        x: 138,
        y: -106,
        scale: move(i * 300, i * 300 + 450, 0.2, 0.9),
        alpha: during(i * 300, i * 300 + 450, 30, 350),
      }),
    ),
    { alpha: fadeOut(ms), children: band(ms, true) },
    ...times(7, (i): Actor => {
      // A note sets off every 170 ms and flies for 700, so several are in the air at once. Its
      // goal repeats every 3 in x and every 4 in y; the two repeat together only after 12, so the
      // seven notes end in seven different places.
      const from = i * 170;
      return {
        piece: centred(44, 56, things.note(['#ff4f97', '#ffab1f', '#22aef5'][i % 3])),
        x: move(from, from + 700, 50, 130 + (i % 3) * 34),
        y: move(from, from + 700, -290, -400 + (i % 4) * 46),
        rotation: sway(from, from + 700, 350, -16, 16),
        alpha: during(from, from + 700, 80, 250),
      };
    }),
  ],
);

/**
 * Both scenes show it at x 130, and the strike starts at y -90, the `charmY` of the run. Moving it
 * in one scene means moving it in the other.
 */
const charm = centred(72, 140, things.amulet);
/**
 * The height of the cord's piece before stretching, and so the divisor that turns a distance into
 * a scale. The rectangle of 100 and the offset of -50, which puts the lower end on the charm, are
 * written for this length and must change with it.
 */
const cordLength = 100;

/** The soul sets off, glad of its rest; the charm lassoes it and hauls it back to work. */
const amulet = staged(
  jokes[Buff.Addbuf_Revive],
  ms => {
    // `caught` is the moment at which the noose closes: the soul changes its look, its sway turns
    // into a quick struggle and the charm begins to shake.
    const [x, caught, charmY] = [130, 800, -90];
    // The soul's way up, the first tug, a last pull upwards and the return. The cord is computed
    // from the same keys, so a change here moves both. The times are in order only if `ms` is
    // above 1350, because the tug ends at 1050 and the next key is at `ms - 300`.
    const height: Key[] = [
      [0, -70],
      [caught, -350, 'sineInOut'],
      [caught + 250, -330, 'sineInOut'],
      [ms - 300, -390],
      [ms, -70],
    ];
    const soul = (isCaught: boolean) => centred(136, 150, things.soul(isCaught));
    // Turns the soul's height into the cord's stretch, with the same times and easing, so that the
    // end stays with the noose 20 below the soul's middle. At -350 it is (-90 + 350 - 20) / 100 =
    // 2.4, and at -330 it is 2.2. At the end, at -70, it would be -0.4 and turn the cord upside
    // down, so it stops at 0. The first key is left out because the cord only shoots up in the 160
    // ms before the catch.
    const cord = height.slice(1).map(([at, y, ease]): Key => [at, Math.max(0, (charmY - y - 20) / cordLength), ease]);
    // The cord lies behind the soul, and the charm in front of both. The two looks of the soul are
    // swapped within 30 ms inside one group, so position and sway carry on unbroken.
    return [
      {
        x,
        y: charmY,
        scaleY: [[caught - 160, 0], ...cord],
        children: [{ piece: centred(8, cordLength, rect(-3, -50, 6, 100, '#ff3355')), y: -50 }],
      },
      {
        x,
        y: height,
        rotation: [...sway(0, caught, 500, -8, 8), ...sway(caught + 20, ms, 130, -9, 9)],
        scale: [...popUp(0, 1.15), [ms - 200, 1.15], [ms, 0.3]],
        children: [
          { piece: soul(false), alpha: move(caught, caught + 30, 1, 0) },
          {
            alpha: move(caught, caught + 30, 0, 1),
            children: [{ piece: soul(true) }, { piece: centred(86, 28, things.noose), y: 20 }],
          },
        ],
      },
      { piece: charm, x, y: charmY, scale: popUp(380), rotation: sway(caught, ms, 200, -12, 12) },
    ];
  },
  ms => [
    { piece: light('#ffe184'), y: -190, scale: move(0, 500, 1, 2.6), alpha: during(0, 700, 40, 500), lighter: true },
    flash(60, -110, 0),
    {
      piece: charm,
      x: 130,
      y: move(0, 500, -90, -250, 'backOut'),
      rotation: sway(0, ms, 400, -10, 10),
      alpha: fadeOut(ms),
    },
    ...scatter(centred(36, 36, things.glint), 10, [0, -200], 0, 170),
  ],
);

/**
 * The caller names the files by each joke's `prop`, so the order here does not matter, unlike that
 * of the icons.
 */
export const stagedJokes = [banana, coldJoke, watchdog, drink, warSong, amulet];
