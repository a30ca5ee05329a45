/** The sound booth beside the stage: who looks after the sound, and the player's pass. */
import { across, circle, down, drawing, outlined, path, place, random, rect, stroke, text } from '../../drawing';
import { bust } from '../../figures/figure';
import { medal } from '../../ornaments';
import { gloss, veil } from '../../palette';
import { stranger } from '../../people';
import { popupScene } from '../../popupScene';
import { all, at, brass, glow, star } from '../../shapes';
import { neon } from '../../stage';

/**
 * The neon line in `booth` writes this width out as 617, so it has to follow a change.
 */
const [width, height] = [617, 336];
const desk = 268;
/** Where the player's picture and name go. */
export const pass = { x: 30, y: 62, width: 326, height: 216 };

/**
 * Made once, as the module loads, and handed to `bust` when the booth is drawn.
 */
const engineer = stranger('engineer', false, {
  hair: 'bob',
  hairColor: '#ff8f6b',
  eye: '#3fa0b8',
  outfit: 'street',
  main: '#5f6fe0',
  accent: '#ffd76a',
  mood: 'wink',
  pose: 'wave',
  extra: 'headphones',
});

/** What the window of the booth shows: lamps over a stage, and the crowd before it. */
function stageView() {
  const next = random('booth');
  // The heads stand about 14 apart with a radius of 13, so they close into one dark row. The
  // raised light sticks come last, in front of it.
  return (
    rect(0, 0, width, 236, down('#2a1260', '#8a2fb0 60', '#ff7fb8')) +
    all(5, i =>
      at(70 + i * 120, -6, path('M-12 0 H12 L86 250 H-86Z', down('#fff6cf80', '#fff6cf00')), 1, (i - 2) * -9),
    ) +
    star(310, 150, 54, '#ffe18466', outlined('#fff1b8', 3)) +
    all(46, i => circle(i * 14 + next() * 10, 214 + next() * 22, 13, '#1c1040')) +
    all(16, i => {
      // Drawn before the lean below, which takes the next value and tips the stick up to 7 to
      // either side.
      const x = 16 + i * 39 + next() * 12;
      return stroke(`M${x} 206 l${next() * 14 - 7} -30`, ['#8fe0ff', '#ff9cc8', '#ffe27a'][i % 3], 5);
    })
  );
}

/**
 * Scatters the handles without chance: `(i * 17) % 30` gives 0, 17, 4 and so on, and stays below
 * 30, so a handle 11 high never leaves its slot of 46.
 */
const fader = (x: number, i: number) =>
  rect(x - 3, desk + 14, 6, 46, '#0f0828', 3) +
  rect(x - 9, desk + 18 + ((i * 17) % 30), 18, 11, down('#ffffff', '#b9a8e8'), 3) +
  circle(x, desk + 6, 3, ['#5fe0b0', '#ffd76a', '#ff7fb8'][i % 3]);

/**
 * The strap goes first, so that the card covers its ends. Strap and slot have fixed places around
 * 193, the middle of `pass` (30 + 326 / 2), and must move with it; the rest is reckoned from
 * `pass`.
 */
const staffPass = () =>
  path(`M150 0 L182 ${pass.y + 4} h22 L236 0 h-24 L193 ${pass.y - 18} 174 0Z`, down('#ff4f97', '#ff8fc0')) +
  rect(pass.x + 4, pass.y + 8, pass.width, pass.height, '#1a0a3d59', 22) +
  rect(pass.x, pass.y, pass.width, pass.height, down('#ffffff', '#f1e6ff'), 20) +
  path(
    `M${pass.x} ${pass.y + 46} v-26 q0 -20 20 -20 h${pass.width - 40} q20 0 20 20 v26Z`,
    across(gloss.grape[1], '#c24fd0', gloss.rose[1]),
  ) +
  rect(pass.x, pass.y + 46, pass.width, 3, brass) +
  rect(170, pass.y + 7, 46, 9, '#2a1260', 4.5) +
  text(pass.x + 18, pass.y + 34, '工作证', 24, '#ffffff', { at: 'start' }) +
  star(pass.x + pass.width - 28, pass.y + 25, 13, '#ffe184');

/**
 * The engineer is placed before the desk, which hides where the figure ends, and after the glow,
 * which lies behind. The pass comes last, over the faders at the left.
 */
export const booth = () =>
  popupScene(
    width,
    height,
    stageView() +
      rect(0, 232, width, 40, down('#3b2a78', '#1f1447')) +
      neon('M0 232 H617', '#8fe0ff', 3) +
      glow(476, 150, 170, '#fff0d0', 0.55) +
      place(bust(engineer, 330, 300, 430), 312, 28, 330) +
      path(`M0 ${desk + 6} Q308 ${desk - 16} ${width} ${desk + 6} V${height} H0Z`, down('#5b43a8', '#241250 30')) +
      all(24, i => fader(16 + i * 25.4, i)) +
      staffPass(),
  );

/** Lights up while there is sound. */
export const level = () =>
  drawing(
    176,
    34,
    all(14, i => {
      const tone = i < 8 ? '#5fe0b0' : i < 12 ? '#ffd76a' : '#ff7fb8';
      // Uneven but fixed heights: bar 1 gets 19, bar 2 gets 26, bar 3 gets 13. The highest is 29,
      // which fits above the base line at 33.
      const tall = 12 + ((i * 7) % 20);
      return rect(i * 12.6 + 1, 33 - tall, 8.5, tall, down(tone, veil(tone, 0.55)), 3);
    }),
  );

export const knob = (name: string, tone: string) => medal(name, tone, 68);
