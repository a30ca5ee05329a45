/** The rehearsal room in which a streamer learns something new. What she learns lies in the light. */
import { across, circle, down, oval, path, place, radial, rect, stroke } from '../../drawing';
import { bust } from '../../figures/figure';
import { pendant } from '../../furniture';
import { stranger } from '../../people';
import { popupScene } from '../../popupScene';
import { all } from '../../shapes';
import { bulb, glitter } from '../../stage';

const [width, height] = [557, 252];
/**
 * Top of the floor, which is 40 deep and so ends just at the picture's height of 252; the two have
 * to change together.
 */
const bar = 212;

const coach = stranger('voice coach', false, {
  hair: 'bob',
  hairColor: '#ff9c6b',
  eye: '#3f8fd0',
  outfit: 'business',
  main: '#7f6bd0',
  accent: '#ffd76a',
  mood: 'smile',
  pose: 'wave',
  extra: 'glasses',
});

/** A mirror with lamps around it. */
const mirror = () =>
  rect(296, 26, 230, 200, down('#ffe9c2', '#f0a860'), 20) +
  rect(308, 38, 206, 188, down('#8f7ff0', '#ffb8dc'), 12) +
  path('M330 38 h36 l-58 110 V74Z M402 38 h18 l-110 188 h-2 v-30Z', '#ffffff40') +
  all(6, i => bulb(302, 50 + i * 32, 4) + bulb(520, 50 + i * 32, 4)) +
  all(6, i => bulb(326 + i * 34, 32, 4));

/**
 * Painted from back to front. The floor comes after the mirror, since it has to cover its lower
 * end: the mirror reaches down to 226, the floor starts at 212. The beam is 240 wide at its foot
 * with its middle at 170, and the bright pool on the floor lies around the same x, so both must
 * move together.
 */
export const lesson = () =>
  popupScene(
    width,
    height,
    rect(0, 0, width, height, down('#35188f', '#7a3fd6 60', '#d873c8')) +
      all(14, i => rect(i * 42, 0, 21, height, '#ffffff0d')) +
      pendant(60, 16, '#3fc1ff') +
      mirror() +
      circle(410, 140, 130, radial('#fff0d0b3', '#fff0d000')) +
      path('M150 -10 H190 L290 240 H50Z', down('#fff6cfa6', '#fff6cf1a')) +
      place(bust(coach, 300, 240, 420), 266, 22, 300) +
      glitter('lesson', 12, 30, 180, 290) +
      rect(0, bar, width, 40, down('#c98a5c', '#7d4a30')) +
      rect(0, bar - 4, width, 9, across('#ffe9c2', '#f0b878', '#ffe9c2')) +
      oval(170, bar + 6, 104, 13, '#ffffff4d') +
      stroke('M20 236 H536', '#2a1a4f26', 2),
  );
