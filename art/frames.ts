/** The frames of the effects: "Animation/<atlas>/<flag>_00001.png" and so on, drawn by the time that has passed. */
import { tables } from '../tables';
import {
  blur,
  circle,
  type Drawing,
  down,
  drawing,
  fade,
  group,
  icon,
  oval,
  path,
  radial,
  random,
  rect,
  stroke,
  times,
} from './drawing';
import { quality, shade, veil } from './palette';

/** Draws the moment t, from 0 to 1, around the middle (0, 0) of a frame with half the size w, h. */
type Effect = (t: number, w: number, h: number) => string;
/**
 * The size is that of the whole frame, but draw works from its middle and gets the halves, as
 * animationFrame moves the origin there first. A film of 256 by 400 calls draw with w = 128 and h
 * = 200, so x runs from -128 to 128.
 */
interface Film {
  width: number;
  height: number;
  draw: Effect;
}

/**
 * Swings from 0 at t = 0 to 1 at t = 0.5 and back to 0 at t = 1. Its period is 1, so callers may
 * add a phase to t without taking a remainder, and what it drives joins up when the film starts
 * again.
 */
const wave = (t: number) => (1 - Math.cos(t * 2 * Math.PI)) / 2;
/**
 * Takes radians; as y points down, growing angles go clockwise on the screen. The result has the
 * type number[] and not a pair, which is why boss_guiji casts it before spreading it into circle.
 */
const polar = (angle: number, r: number) => [Math.cos(angle) * r, Math.sin(angle) * r].map(v => +v.toFixed(1));
/**
 * The four tips lie s away from the centre, and the curves between them have their control point
 * in the centre itself, which pulls the sides in to a thin star.
 */
const twinkle = (x: number, y: number, s: number, tone = '#ffffff') =>
  path(
    `M${x} ${y - s} Q${x} ${y} ${x + s} ${y} Q${x} ${y} ${x} ${y + s} Q${x} ${y} ${x - s} ${y} Q${x} ${y} ${x} ${y - s}Z`,
    tone,
  );

/** A breathing light with slowly turning rays. */
const glow =
  (tone: string, rays = 12): Effect =>
  (t, w, h) => {
    const r = Math.min(w, h);
    const beam = path(`M0 0 L${-r * 0.09} ${-r} H${r * 0.09}Z`, down(veil(tone, 0), veil(tone, 0.55)));
    // Over the whole film the rays turn only by the gap between two of them: 30 degrees for 12
    // rays. As the rays are alike, t = 1 would look just like t = 0, and the loop shows no jump.
    // The number of rays therefore also sets the speed of turning.
    return (
      group(`rotate(${(t * 360) / rays})`, times(rays, i => group(`rotate(${(i * 360) / rays})`, beam)).join('')) +
      circle(0, 0, r * (0.62 + 0.08 * wave(t)), radial(veil('#ffffff', 0.75), veil(tone, 0.45), veil(tone, 0)))
    );
  };

/** Rings and sparks that fly outwards. */
const burst =
  (tone: string, sparks = 16): Effect =>
  (t, w, h) => {
    const r = Math.min(w, h);
    // Fast at first and slow at the end: 0.75 of the way is done at t = 0.5.
    const out = 1 - (1 - t) ** 2;
    const fly = times(sparks, i => {
      // Needs no random numbers: the index alone spreads the sparks over three distances, 0.62,
      // 0.77 and 0.92 of the way, and turns the odd ones a little further. So a spark keeps its
      // direction from frame to frame.
      const [x, y] = polar((i / sparks) * 6.283 + (i % 2) * 0.12, r * out * (0.62 + (i % 3) * 0.15));
      return twinkle(x, y, r * 0.11 * (1.2 - t), i % 2 ? '#ffffff' : tone);
    });
    // Stays nearly solid for long and goes quickly at the end: 0.88 at t = 0.5, but 0.27 at t =
    // 0.9. The ring gets thinner meanwhile, down to a width of 0.5.
    return fade(
      +(1 - t ** 3).toFixed(2),
      circle(0, 0, r * (0.3 + out * 0.5), radial('#ffffffd9', veil(tone, 0.5), veil(tone, 0))) +
        `<circle r="${(r * out * 0.86).toFixed(1)}" fill="none" stroke="${tone}" stroke-width="${(r * 0.09 * (1 - t) + 0.5).toFixed(1)}"/>` +
        fly.join(''),
    );
  };

/** Stars that light up one after the other, as large as a part of the frame. */
const sparkle =
  (tone: string, n = 14, seed = 5, part = 0.16): Effect =>
  (t, w, h) => {
    const next = random(seed);
    return times(n, () => {
      const [x, y, start] = [(next() * 2 - 1) * w * 0.86, (next() * 2 - 1) * h * 0.86, next()];
      // The phase start lets the stars peak at different moments. At its peak a star reaches part
      // of the smaller half: with 0.16 and a frame of 256 that is about 20 from centre to tip.
      const size = wave((t + start) % 1) * Math.min(w, h) * part;
      return size > 1 ? twinkle(+x.toFixed(1), +y.toFixed(1), +size.toFixed(1), next() > 0.4 ? '#ffffff' : tone) : '';
    }).join('');
  };

/** A light that runs around a rounded frame. */
const frame =
  (tones: string[], round = 0.36): Effect =>
  (t, w, h) => {
    const r = Math.min(w, h) * round;
    const length = 4 * (w + h) - 8 * r + 2 * Math.PI * r;
    // The outline lies 4 inside the frame, because half of a stroke falls outside its line: the
    // widest one, 6, reaches out by 3 and is not cut off.
    const line = (color: string, width: number, more = '') =>
      `<rect x="${4 - w}" y="${4 - h}" width="${2 * w - 8}" height="${2 * h - 8}" rx="${r}" fill="none" stroke="${color}" stroke-width="${width}" ${more}/>`;
    // Dash and gap add up to exactly one length, and the offset moves by one length while t goes
    // from 0 to 1, so the light comes back to its start without a jump. The second light runs half
    // a round ahead. The remainder lets a list with a single tone serve both.
    const run = (i: number) =>
      line(
        tones[i % tones.length],
        3.5,
        `stroke-linecap="round" stroke-dasharray="${length * 0.18} ${length * 0.82}" stroke-dashoffset="${-((t + i / 2) % 1) * length}"`,
      );
    return (
      fade(+(0.45 + 0.4 * wave(t)).toFixed(2), line(veil(tones[0], 0.7), 6)) + run(0) + run(1) + line('#ffffff80', 1.4)
    );
  };

/** A shine that sweeps across. */
const sweep =
  (tone: string): Effect =>
  (t, w, h) => {
    // Goes from -1.3 w to 1.3 w. The band reaches 0.2 w to either side of x, so at both ends it
    // lies wholly outside the frame (its near edge is at 1.1 w) and the restart is not seen.
    const x = (t * 2.6 - 1.3) * w;
    return (
      path(
        `M${x - w * 0.2} ${h} L${x} ${-h} H${x + w * 0.2} L${x} ${h}Z`,
        down(veil(tone, 0.1), veil('#ffffff', 0.85), veil(tone, 0.1)),
      ) + sparkle(tone, 8)(t, w, h)
    );
  };

/** Icons that pop up, hop, rise, or turn. */
const hop =
  (name: string): Effect =>
  (t, w, h) => {
    const s = Math.min(w, h) * 1.4;
    // Height and width change against each other: at t = 0.25, on the way up, the icon is 1.08
    // high and 0.92 wide, and at t = 0.75, on the way down, the other way round.
    const squash = 1 + 0.08 * Math.sin(t * 6.283);
    // The icon is placed with its foot at the origin, from -s to 0, so that the scaling squashes
    // it towards the ground and not towards its middle. The shadow stays where it is while the
    // icon hops by up to a quarter of h.
    return (
      oval(0, h * 0.8, s * 0.32, s * 0.06, '#2a1a4f40') +
      group(
        `translate(0 ${(h * 0.78 - wave(t) * h * 0.25).toFixed(1)}) scale(${(2 - squash).toFixed(3)} ${squash.toFixed(3)})`,
        icon(name, -s / 2, -s, s),
      )
    );
  };
const rise =
  (name: string, n = 7, seed = 3): Effect =>
  (t, w, h) => {
    // Starting from the same seed for each frame gives an icon the same column, phase and size
    // throughout the film. This also needs the same count of numbers per icon whatever t is: here
    // three are taken before t comes into play.
    const next = random(seed);
    return times(n, () => {
      const [x, start, s] = [(next() * 2 - 1) * w * 0.7, next(), Math.min(w, h) * (0.22 + next() * 0.22)];
      const part = (t + start) % 1;
      // Solid until part is about 0.58, then fading to 0 at part = 1, for example 0.6 at 0.75. So
      // an icon has vanished at the top before it starts again at the bottom.
      return fade(
        +Math.min(1, 2.4 * (1 - part)).toFixed(2),
        icon(
          name,
          +(x - s / 2 + Math.sin(part * 6) * 6).toFixed(1),
          +(h * 0.8 - part * h * 1.7 - s / 2).toFixed(1),
          +s.toFixed(1),
        ),
      );
    }).join('');
  };
const spin =
  (name: string): Effect =>
  (t, w, h) => {
    const s = Math.min(w, h) * 1.7;
    return group(`rotate(${t * 360})`, icon(name, -s / 2, -s / 2, s));
  };
const fountain =
  (name: string, n = 12): Effect =>
  (t, w, h) => {
    // The seed is the name of the icon, so fountains of the same icon throw alike, and those of
    // different icons differ.
    const next = random(name);
    return (
      times(n, () => {
        const [vx, vy, s] = [(next() * 2 - 1) * w, h * (1.4 + next()), Math.min(w, h) * (0.16 + next() * 0.14)];
        // A throw with gravity, where smaller y is higher. With vy = 2 h an icon starts at 0.6 h,
        // turns at t = 0.59 near -0.4 h and falls again. Raising the last factor without the one
        // before it makes the throws lower and shorter.
        const y = h * 0.6 - vy * t * 1.7 + h * 2.9 * t * t;
        return t > 0.96 ? '' : icon(name, +(vx * t - s / 2).toFixed(1), +(y - s / 2).toFixed(1), +s.toFixed(1));
      }).join('') + (t < 0.5 ? circle(0, h * 0.5, w * (0.3 + t), radial('#fff3b0b0', '#ffd76a00')) : '')
    );
  };
const drive =
  (name: string, to: number): Effect =>
  (t, w, h) => {
    const s = Math.min(w, h) * 1.5;
    // The vehicle bounces twice per loop but does not travel. A value of -1 for "to" mirrors it,
    // so that it faces the other way; other sizes than 1 and -1 would stretch it sideways.
    return group(
      `translate(0 ${(Math.abs(Math.sin(t * 6.283)) * -h * 0.08).toFixed(1)}) scale(${to} 1)`,
      icon(name, -s / 2, -s / 2, s),
    );
  };
const lamp =
  (tone: string): Effect =>
  (t, w, h) => {
    const r = Math.min(w, h);
    return (
      circle(0, 0, r, radial(veil(tone, 0.3 + 0.6 * wave(t)), veil(tone, 0))) +
      circle(0, 0, r * 0.24, shade(tone, 0.5 * wave(t)), 'stroke="#fff" stroke-width="2"')
    );
  };
const arrows =
  (tone: string, turn = 0): Effect =>
  (t, w, h) =>
    group(
      `rotate(${turn})`,
      times(4, i => {
        // The four arrows are a quarter of a loop apart and otherwise alike, so the picture
        // repeats after each quarter of t. The opacity is 0 at both ends of the way, which hides
        // the leap from the top back to the bottom. A turn of 180 makes them sink.
        const part = (t + i / 4) % 1;
        const y = h * (0.8 - part * 1.7);
        return fade(
          +Math.sin(part * Math.PI).toFixed(2),
          path(`M${-w * 0.34} ${y + 16} L0 ${y - 14} L${w * 0.34} ${y + 16} L0 ${y + 4}Z`, down('#ffffff', tone)),
        );
      }).join(''),
    );
const confetti: Effect = (t, w, h) => {
  const next = random(11);
  return times(40, i => {
    // The three numbers are taken in a fixed order and independently of t, so a piece keeps its
    // column, phase and first angle in all frames.
    const [x, start, turn] = [(next() * 2 - 1) * w, next(), next() * 360];
    const part = (t + start) % 1;
    return group(
      `translate(${(x + Math.sin(part * 8 + i) * 10).toFixed(1)} ${((part * 2 - 1) * h).toFixed(1)}) rotate(${Math.round(turn + part * 500)})`,
      rect(-5, -3, 10, 6, quality[1 + (i % 6)], 1.5),
    );
  }).join('');
};
/**
 * The effects share t and the size and are joined in the order given. What comes later is painted
 * over what came before, so a glow belongs in front of the thing it shines behind.
 */
const both =
  (...effects: Effect[]): Effect =>
  (t, w, h) =>
    effects.map(effect => effect(t, w, h)).join('');

const gold = '#ffd76a';
const rose = '#ff8fc4';
const violet = '#b59bff';
const sky = '#8fe0ff';

const film = (width: number, height: number, draw: Effect): Film => ({ width, height, draw });
const middle = (draw: Effect) => film(256, 400, draw);

/** By atlas and flag; what stands around a figure or an item has the middle where the game's pivot expects it. */
const films: Record<string, Film> = {
  'LevelUp/burst': film(256, 256, burst(gold)),
  'LevelUp/sparkle': film(256, 256, sparkle(gold, 20)),
  'LevelUp/glow_back': film(256, 256, glow(gold)),
  'LevelUp/glow_front': film(256, 256, sparkle(gold, 16, 9)),
  'LevelUp/power_up': film(256, 128, both(arrows(gold), sparkle(gold, 12))),
  'LevelUp/gssj_jssj': film(256, 256, both(glow(gold), sparkle('#ffffff', 12))),
  'Title/glow': film(256, 256, glow(gold, 14)),
  'Title/burst': film(256, 256, burst(gold, 20)),
  'Glow/claim': film(120, 120, frame([gold, '#ffffff'], 0.4)),
  'Glow/orange': film(76, 76, frame([quality[4], '#fff3b0'])),
  'Glow/red': film(76, 76, frame([quality[5], '#ffd0d8'])),
  'Glow/rainbow': film(76, 76, frame([quality[6], sky])),
  'Glow/button': film(96, 44, frame([gold, '#ffffff'], 0.98)),
  'Glow/sign_in': film(160, 160, burst(rose)),
  'Glow/mystery': film(120, 120, both(glow(violet, 10), sparkle(violet, 9))),
  'Glow/money': film(112, 36, both(sweep(gold), sparkle(gold, 10))),
  'Equipment/spray': film(256, 256, both(rise('bubbles', 9), sparkle(sky, 12))),
  'Equipment/shine': film(256, 256, both(burst(sky), sparkle('#ffffff', 12))),
  'Equipment/compose': film(256, 256, both(glow(violet), burst(gold))),
  'Lottery/wheel': film(300, 300, both(glow(gold, 16), burst(rose))),
  'Ship/glow_silver': film(300, 200, glow('#dfe9ff')),
  'Ship/sparkle_silver': film(300, 200, sparkle('#dfe9ff', 18)),
  'Ship/glow_gold': film(300, 200, glow(gold)),
  'Ship/sparkle_gold': film(300, 200, sparkle(gold, 18)),
  'Cruise/glow': film(160, 160, glow(sky)),
  'Cruise/burst': film(200, 200, burst(gold)),
  'Cruise/goal': film(200, 200, both(glow(gold), sparkle(rose, 10))),
  'Cruise/trail': film(120, 120, sparkle(sky, 12)),
  'Collection/star': film(140, 140, both(glow(gold, 8), spin('glowing-star'))),
  'Collection/burst': film(220, 220, burst(gold)),
  'Collection/glow': film(220, 220, glow(violet)),
  'Collection/shine': film(220, 120, sweep('#ffffff')),
  'Factory/billboard': film(160, 110, both(frame([rose, gold], 0.2), sparkle('#ffffff', 8))),
  'Factory/fan': film(80, 80, spin('cyclone')),
  'Factory/worker': film(110, 130, hop('mechanic')),
  'Factory/red_light': film(70, 70, lamp('#ff4a5c')),
  'Factory/blue_light': film(70, 70, lamp('#3fb0ff')),
  'Factory/blue_light_2': film(70, 70, lamp('#5fd0ff')),
  ...Object.fromEntries(times(4, i => [`Factory/forklift_${i + 1}`, film(130, 110, drive('tractor', i % 2 ? -1 : 1))])),
  ...Object.fromEntries(
    times(4, i => [`Factory/porter_${i + 1}`, film(100, 130, hop(i % 2 ? 'package' : 'construction-worker'))]),
  ),
  'Order/Screen/gift': film(120, 120, both(glow(gold, 8), hop('wrapped-gift'))),
  'Order/Screen/level_box': film(94, 94, both(glow(gold, 10), sparkle(gold, 6))),
  'Order/Screen/level_box_open': film(120, 120, burst(gold)),
  'Order/Screen/bar': film(460, 60, sweep(gold)),
  'Order/Screen/time_left': film(340, 80, frame(['#ff5f6f', '#ffffff'], 0.9)),
  'Order/Screen/inspire': film(200, 200, both(burst(gold), arrows(gold))),
  'Boss/Scene/dead': middle(rise('dizzy', 6)),
  'Boss/Scene/spotlight': middle(
    (t, w, h) =>
      path(
        `M-20 ${-h} H20 L${w * 0.7} ${h * 0.9} H${-w * 0.7}Z`,
        down(veil('#fff6c9', 0.7 + 0.2 * wave(t)), '#fff6c91a'),
      ) + oval(0, h * 0.88, w * 0.7, 18, '#fff6c980'),
  ),
  'Boss/Scene/confetti': middle(confetti),
  'Boss/Scene/flash': middle(burst('#ffffff', 8)),
  'Boss/Scene/owner': middle(both(frame([gold], 0.5), hop('crown'))),
  'Boss/Scene/fall': film(248, 234, both(burst(gold, 22), fountain('glowing-star', 10))),
  'Boss/Sea/light': middle(sparkle('#e8fbff', 20)),
  'Boss/Sea/dolphin': middle((t, w, h) =>
    t > 0.9
      ? ''
      : group(
          `translate(${((t * 2 - 0.9) * w * 0.7).toFixed(1)} ${(-Math.sin(t * 3.3) * h * 0.35 + 60).toFixed(1)}) rotate(${Math.round(-50 + t * 110)}) scale(-1 1)`,
          icon('dolphin', -55, -55, 110),
        ),
  ),
  'Boss/Sea/wave': film(200, 90, (t, w) =>
    times(3, i =>
      stroke(
        `M${-w * 0.9 + i * 14} ${i * 18 - 14 + 6 * wave(t)} q${w * 0.3} ${-16 - 8 * wave(t + i / 3)} ${w * 0.6} 0 t${w * 0.6} 0 t${w * 0.5} 0`,
        '#ffffffb0',
        6 - i,
      ),
    ).join(''),
  ),
  'Boss/Sea/bird': film(120, 120, (t, _w, h) =>
    group(
      `translate(0 ${(wave(t) * h * 0.2).toFixed(1)}) scale(1 ${(0.8 + 0.3 * wave(t)).toFixed(2)})`,
      icon('dove', -40, -40, 80),
    ),
  ),
  'Boss/Buff/health_down': middle(both(arrows('#ff5f6f', 180), rise('broken-heart', 4))),
  'Boss/Buff/revive': middle(both(glow('#a8ffc9'), rise('sparkling-heart', 6))),
  'Boss/Buff/attack_up': middle(both(arrows('#ffb02e'), rise('flexed-biceps', 4))),
  'Boss/Buff/attack_down': middle(both(arrows(violet, 180), rise('snowflake', 5))),
  'Boss/Buff/health_up': middle(both(arrows('#5fe08a'), rise('green-heart', 5))),
  'Boss/Drop/blue': middle(glow(quality[2], 8)),
  'Boss/Drop/purple': middle(glow(quality[3], 8)),
  'Boss/Drop/orange': middle(glow(quality[4], 10)),
  'Boss/Drop/red': middle(glow(quality[5], 12)),
  'Boss/Skill/Boss/boss_guiji': middle((t, w, h) =>
    group(
      `rotate(${t * 360})`,
      times(6, i =>
        circle(...(polar(i * 0.5, Math.min(w, h) * 0.7) as [number, number]), 16 - i * 2.2, veil(rose, 1 - i * 0.14)),
      ).join(''),
    ),
  ),
  'Negotiation/baodian_hong': film(100, 100, burst('#ff5f6f')),
  'Negotiation/baodian_huang': film(100, 100, burst(gold)),
  'Negotiation/guquan_qian': film(120, 140, fountain('glowing-star')),
  'Negotiation/yusuan_qian': film(120, 140, fountain('coin')),
  'SoulMate/hd_qian': film(150, 256, rise('red-heart', 9)),
  'SoulMate/hd_qian2': film(150, 256, both(rise('sparkling-heart', 10), sparkle(rose, 10))),
  'Mammon/csxt_guang': film(300, 300, glow(gold, 16)),
  'Mammon/csxt_bao': film(300, 300, both(burst(gold), fountain('coin'))),
  'Mammon/csxt_xian': film(200, 40, sweep(gold)),
  'openNew/jsxgl_qian': film(256, 256, both(burst('#ffffff', 10), sparkle(gold, 40, 7, 0.05))),
  'Order/InFactory/slsc_jinbifeixin': film(120, 120, fountain('coin')),
  'Order/InFactory/slsc_wancheng': film(200, 200, burst(gold)),
  'Order/OrderCome/ddlx_qian': film(300, 300, both(glow(rose), sparkle(gold, 12))),
  ...Object.fromEntries(
    times(3, i => [
      `effect_box${i + 1}/imgbox${i + 1}`,
      film(160, 160, both(glow([gold, violet, rose][i], 10), hop(['wrapped-gift', 'purse', 'trophy'][i]))),
    ]),
  ),
};
/**
 * Rows of the table without a film of their own still get a picture of 160 by 160. The test sees
 * atlas and flag together and minds the case: "Glow/new" would become a burst, "Title/glow_new" a
 * glow.
 */
const filmOf = (name: string) => films[name] ?? film(160, 160, /guang|glow/.test(name) ? glow(gold) : burst(gold));

/**
 * A function and not a constant, so the table is read at each call and not while this module
 * loads.
 */
const effects = () => tables.Animation;
/**
 * The five digits must match the pattern in animationFrame, which reads these names back: flag 3
 * of "Title/glow" becomes "Animation/Title/glow_00003.png".
 */
const frameName = (atlas: string, flag: string, i: number) =>
  `Animation/${atlas}/${flag}_${String(i).padStart(5, '0')}.png`;

/** The members of "res/atlas/Animation/<atlas>.atlas", or of all of them. */
export const animationFrames = (atlas?: string) =>
  effects()
    .filter(row => !atlas || row.atlas === atlas)
    .flatMap(row => times(row.end - row.start + 1, i => frameName(row.atlas, row.flag, row.start + i)));

export function animationFrame(path: string): Drawing | null {
  // The atlas may hold slashes and the flag underscores:
  // "Animation/Order/Screen/level_box_00002.png" gives "Order/Screen", "level_box" and "00002". If
  // the path has another form, all three stay undefined, no row fits, and the result is null.
  const [, atlas, flag, n] = /^Animation\/(.+)\/([^/]+)_(\d{5})\.png$/.exec(path) ?? [];
  const row = effects().find(r => r.atlas === atlas && r.flag === flag);
  if (!row) return null;
  const { width, height, draw } = filmOf(`${atlas}/${flag}`);
  // Divides by the count of frames, not by the last step. With a row from 1 to 8, frame 1 gets 0
  // and frame 8 gets 0.875. The moment 1 is left out because in the looping effects it equals 0
  // and would be shown twice.
  const t = (+n - row.start) / (row.end - row.start + 1);
  return drawing(width, height, group(`translate(${width / 2} ${height / 2})`, draw(t, width / 2, height / 2)));
}

/** A soft dot, star or heart for particles, or the strip that a trail is made of. */
export const particlePicture = (name: string): Drawing => {
  // The first fitting test wins, and a part of the name is enough: "star_trail" becomes a strip,
  // and "start" counts as a star. A name that fits none of them gets the soft dot.
  if (/trail/.test(name)) return drawing(16, 64, rect(0, 0, 16, 64, down('#ffb3dd00', '#fff3fb', '#ffb3dd00')));
  if (/smoke|yan/.test(name)) return drawing(64, 64, blur(5, circle(32, 32, 18, '#ffffffb0')));
  if (/heart/.test(name)) return drawing(48, 48, icon('red-heart', 2, 2, 44));
  if (/note/.test(name)) return drawing(48, 48, icon('musical-note', 2, 2, 44));
  if (/star/.test(name)) return drawing(48, 48, twinkle(24, 24, 22));
  return drawing(48, 48, circle(24, 24, 24, radial('#ffffff', '#fff3b0b0 40', '#ffd76a00')));
};
