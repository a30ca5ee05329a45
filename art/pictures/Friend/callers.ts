/** Who stands behind the windows of the friends: somebody who looks for people, and somebody who knocks. */
import { alcove } from '../../alcove';
import { circle, down, drawing, group, icon, outlined, radial, random, rect, stroke } from '../../drawing';
import type { Look } from '../../figures/look';
import { bulbs, cloud, skyline, stars, sun } from '../../scenes';
import { holdingUp } from '../../skeletons/holding';

/** The evening over the town. */
export function balcony() {
  // One generator feeds the stars, both skylines and the bulbs in turn, so another draw from it,
  // or another order, changes what comes after.
  const next = random('balcony');
  // Painted from far to near: the darker skyline covers the foot of the paler one.
  return alcove(
    rect(0, 0, 600, 280, down('#4a2cb0', '#b06ae0 50', '#ff9cb8 82', '#ffd0a0')) +
      stars(next, 26, 130) +
      sun(300, 210, 46, '#ffe3a8') +
      cloud(130, 150, 0.6, '#f6b8ec') +
      cloud(470, 120, 0.5, '#e9b0f5') +
      skyline(next, 290, 96, '#9a60d6', null, 44) +
      skyline(next, 300, 76, '#6a3fc0', '#ffe9a0', 58) +
      bulbs(46, 30, next),
  );
}

const searcher: Look = {
  hair: 'pony',
  hairColor: '#e8895a',
  eye: '#4f9a6f',
  outfit: 'smart',
  main: '#7f6bd0',
  accent: '#ffd76a',
  mood: 'wink',
  extra: 'ribbon',
};

/** With a heart under it. */
const magnifier = () =>
  drawing(
    124,
    170,
    stroke('M62 12 V66', '#e09a4a', 15) +
      circle(62, 112, 48, radial('#ffffff66', '#8fe0ff8c')) +
      group('rotate(180 62 112)', icon('sparkling-heart', 32, 82, 60)) +
      circle(62, 112, 48, 'none', outlined('#ffd76a', 11)) +
      stroke('M96 128 q-6 16 -20 20', '#ffffffd9', 6),
  );

/**
 * The glass is handed over head down, with its handle at the top, as the flowers are too. Its
 * heart is turned around the middle of the lens and so stays centred there.
 */
export const seeker = () => holdingUp(searcher, magnifier(), 178);

const guest: Look = {
  man: true,
  hair: 'comma',
  hairColor: '#5a4a8a',
  eye: '#5f7fd8',
  outfit: 'daily',
  main: '#8fd0a8',
  accent: '#ffd76a',
  mood: 'laugh',
};

/**
 * Turned around the middle of the picture, 65 70, which is also the middle of the icon, so it
 * fills the same square as before.
 */
const flowers = () => drawing(130, 140, group('rotate(180 65 70)', icon('bouquet', 0, 5, 130)));

export const visitor = () => holdingUp(guest, flowers(), 166);
