/*
 * Pairs picture paths with the functions that draw them: a backdrop, two missiles and a film of
 * circling stars. `comet` returns a drawing function, so both missiles share one shape and differ
 * in tone and head. `dazed` is handed to `film` uncalled and works out its stars from the time `t`
 * alone.
 */
import { pictures } from '../declare';
import { across, circle, drawing, group, path, radial } from '../drawing';
import { type Effect, film, polar } from '../films';
import { veil } from '../palette';
import { all, twinkle } from '../shapes';
import { arena } from './BossFight/arena';
import { token } from './BossFight/effects';

/** Flies to the right; its head is the picture's middle. */
const comet = (tone: string, head: string) => () =>
  drawing(
    240,
    80,
    path('M120 18 Q60 24 0 40 Q60 56 120 62Z', across(veil(tone, 0), tone)) +
      path('M120 31 L30 40 L120 49Z', across('#ffffff00', '#ffffff')) +
      all(4, i => twinkle(28 + i * 20, 40 + (i % 2 ? -1 : 1) * (10 + i * 5), 4 + i * 1.5)) +
      circle(120, 40, 40, radial('#ffffff', veil(tone, 0.6), veil(tone, 0))) +
      token(head, 94, 14, 52),
  );

/** Stars circle whoever is hit. The film lies 20 to the right of the figure. */
const dazed: Effect = t =>
  group(
    'translate(-20 -20)',
    all(18, i => {
      const lag = i % 6;
      // A step of 2.094 is a third of a circle, so the three trails of six stars stand evenly
      // apart. As `t` runs from 0 to 1 each moves to where the next began, and the film closes
      // without a jump.
      const [x, y] = polar((t + Math.floor(i / 6)) * 2.094 - lag * 0.2, 62);
      return twinkle(x, y * 0.4 - x * 0.3, 17 - lag * 2.6, veil(lag ? '#ffd76a' : '#fffbe0', 1 - lag * 0.13));
    }),
  );

export default pictures(
  {
    'res/Image/test/bg.jpg': () =>
      arena({ wall: '#4a3a90', velvet: '#c8307a', floor: '#3a3a88', crest: 'glowing-star' }),
    'res/Image/test/test_skill.png': comet('#ff7fb8', 'sparkling-heart'),
    'res/Image/test/test_water.png': comet('#6fd8ff', 'droplet'),
  },
  film('Boss/Skill/Boss/boss_guiji', 256, 400, dazed),
);
