/*
 * Gathers particle textures, particle settings and animated glows under their resource paths. The
 * first argument holds functions that draw a picture or return a setting when called; the film
 * calls after it give a name, a frame size and a painter. A painter is made from its colours
 * first, and both joins two of them into one film. Settings refer to textures by path, so a
 * renamed texture needs its textureName changed too.
 */
import type { ParticleSetting } from '../../src/engine';
import { pictures } from '../declare';
import { blur, circle, down, drawing, icon, rect } from '../drawing';
import { arrows, both, burst, film, frame, glowing, gold, rose, sky, sparkling, sweep, violet } from '../films';
import { quality } from '../palette';
import { twinkle } from '../shapes';

/**
 * Base of the three particle settings. The first .part entry returns this very object, not a copy;
 * the smoke and heart entries spread it, so a change here reaches them wherever they set no value
 * of their own, as with spread.
 */
const stream: ParticleSetting = {
  duration: 0.9,
  textureName: 'res/Particle/star.png',
  rate: 40,
  speed: [10, 60],
  angle: [0, 360],
  scale: [0.7, 0.05],
  alpha: [1, 0],
  spread: [16, 16],
  lighter: true,
};

/**
 * In the derived settings the spread of stream comes first so that the fields after it win; placed
 * last, it would undo them.
 */
export default pictures(
  {
    'res/Particle/heart.png': () => drawing(48, 48, icon('red-heart', 2, 2, 44)),
    'res/Particle/smoke.png': () => drawing(64, 64, blur(5, circle(32, 32, 18, '#ffffffb0'))),
    'res/Particle/star.png': () => drawing(48, 48, twinkle(24, 24, 22)),
    'res/Particle/trail.png': () => drawing(16, 64, rect(0, 0, 16, 64, down('#ffb3dd00', '#fff3fb', '#ffb3dd00'))),
    'res/Effect/feixin_lizitongyong1.part': () => stream,
    'res/Effect/feixin_yan1.part': () => ({
      ...stream,
      duration: 1.2,
      textureName: 'res/Particle/smoke.png',
      rate: 24,
      speed: [6, 26],
      scale: [0.4, 1.3],
      alpha: [0.6, 0],
      lighter: false,
    }),
    'res/Particle/heart.part': () => ({
      ...stream,
      textureName: 'res/Particle/heart.png',
      rate: 14,
      speed: [30, 80],
      angle: [250, 290],
      scale: [0.4, 0.9],
      lighter: false,
    }),
  },
  film('LevelUp/burst', 256, 256, burst(gold)),
  film('LevelUp/sparkle', 256, 256, sparkling(gold, 20)),
  film('LevelUp/glow_back', 256, 256, glowing(gold)),
  film('LevelUp/glow_front', 256, 256, sparkling(gold, 16, 9)),
  film('LevelUp/power_up', 256, 128, both(arrows(gold), sparkling(gold, 12))),
  film('LevelUp/gssj_jssj', 256, 256, both(glowing(gold), sparkling('#ffffff', 12))),
  film('Title/glow', 256, 256, glowing(gold, 14)),
  film('Title/burst', 256, 256, burst(gold, 20)),
  film('Glow/claim', 120, 120, frame([gold, '#ffffff'], 0.4)),
  film('Glow/orange', 76, 76, frame([quality[4], '#fff3b0'])),
  film('Glow/red', 76, 76, frame([quality[5], '#ffd0d8'])),
  film('Glow/rainbow', 76, 76, frame([quality[6], sky])),
  film('Glow/button', 96, 44, frame([gold, '#ffffff'], 0.98)),
  film('Glow/sign_in', 160, 160, burst(rose)),
  // These never leave the screen, so they have a small atlas of their own.
  film('Hud/mystery', 120, 120, both(glowing(violet, 10), sparkling(violet, 9))),
  film('Hud/money', 112, 36, both(sweep(gold), sparkling(gold, 10))),
);
