/** The studio's cat, which never takes its headphones off. */
import { circle, down, drawing, outlined, oval, path, rect, stroke } from './drawing';
import { colour, deep, gloss, veil } from './palette';

/**
 * Both cats share this paint and outline, so a change here reaches heads, ears and paws together;
 * the sleeping cat's tail repeats the outline's colour by hand.
 */
const fur = down('#ffffff', '#efe4ff 60', '#d3bff5');
const furLine = outlined('#8d73c9', 3);
/**
 * Takes the upper left corner; a radius of half the width makes both ends full half circles. Drawn
 * after the headband, a cup hides its open end: the band that stops at x 49 lies under the cup
 * from 38 to 55.
 */
const headphone = (x: number, y: number) =>
  rect(x, y, 17, 32, down(gloss.rose[0], gloss.rose[1]), 8.5, outlined(gloss.rose[2], 2.5));
/**
 * One curve drawn twice: 5 wide over 9 leaves a deeper rim of 2 on either side.
 */
const headband = (d: string) => stroke(d, deep(gloss.rose[2], 0.2), 9) + stroke(d, gloss.rose[0], 5);
const blush = (x: number, y: number) => oval(x, y, 7, 4.5, '#ff9cc88c');

/** Asleep on its cushion: nothing to do here. */
export const sleepingCat = () => {
  const glint = (x: number, y: number, size: number) =>
    path(
      `M${x} ${y - size} Q${x} ${y} ${x + size} ${y} Q${x} ${y} ${x} ${y + size} Q${x} ${y} ${x - size} ${y} Q${x} ${y} ${x} ${y - size}Z`,
      '#ffc94d',
    );
  // A Z from its upper left corner; dividing by 3.5 keeps its weight in proportion, about 3.7 at
  // size 13 and 6.6 at 23.
  const snore = (x: number, y: number, size: number) =>
    stroke(`M${x} ${y} h${size} l${-size} ${size} h${size}`, '#9b7bff', size / 3.5);
  const tail = 'M182 148 C196 168 150 172 118 160';
  return drawing(
    240,
    200,
    oval(120, 184, 92, 13, veil(colour.grape, 0.18)) +
      oval(120, 168, 84, 22, down('#8a5cff', '#5a2bd0')) +
      oval(120, 160, 84, 21, down('#c6a8ff', '#8f62f5')) +
      oval(120, 156, 68, 14, '#ffffff40') +
      path('M66 152 C64 112 100 92 136 94 C174 96 190 124 184 152 Q126 170 66 152Z', fur, furLine) +
      stroke(tail, '#8d73c9', 21) +
      stroke(tail, '#eadcff', 15) +
      stroke('M140 100 q4 9 0 17 M156 104 q5 9 2 17', '#c9b0f0', 5) +
      path('M56 106 L52 72 L78 88Z M106 88 L130 74 L128 108Z', fur, furLine) +
      path('M59 95 L57 80 L69 88Z M114 89 L125 82 L124 97Z', '#ffb3d1') +
      oval(91, 120, 43, 34, fur, furLine) +
      stroke('M66 119 q8 8 16 0 M100 119 q8 8 16 0', '#5b3f94', 4) +
      path('M87 127 h8 l-4 5z', '#ff7fb0') +
      stroke('M91 132 q-5 6 -9 2 M91 132 q5 6 9 2', '#5b3f94', 2.5) +
      blush(63, 131) +
      blush(119, 131) +
      headband('M49 115 C48 66 134 66 133 115') +
      headphone(38, 104) +
      headphone(127, 104) +
      snore(146, 62, 13) +
      snore(166, 38, 18) +
      snore(192, 10, 23) +
      glint(26, 74, 11) +
      glint(206, 92, 9) +
      glint(58, 40, 7),
  );
};

/** It looks over the edge of a window, which lies 88 below the upper edge of the picture. */
export const peepingCat = () => {
  const eye = (x: number) =>
    oval(x, 68, 8, 9.5, '#4a2c86') + circle(x - 2.5, 64, 3.2, '#ffffff') + circle(x + 3, 72, 1.6, '#d9c6ff');
  // `x` is the left edge of a paw 26 wide, which reaches from y 73 to 96 and so hangs 8 over the
  // window's edge.
  const paw = (x: number) =>
    path(`M${x} 84 q0 -11 13 -11 q13 0 13 11 v2 q0 10 -13 10 q-13 0 -13 -10z`, fur, furLine) +
    stroke(`M${x + 9} 88 v5 M${x + 17} 88 v5`, '#b79be8', 2.5);
  // Both halves mirror about x 74, so the outer edges of a pair add up to 148, as with the paws
  // from 32 to 58 and from 90 to 116. The head ends flat at y 88, and the paws come last to lie
  // over it.
  return drawing(
    148,
    100,
    path('M34 52 L28 10 L62 32Z M86 32 L120 10 L114 52Z', fur, furLine) +
      path('M38 40 L35 20 L52 32Z M96 32 L113 20 L110 40Z', '#ffb3d1') +
      path('M26 88 C18 46 46 26 74 26 C102 26 130 46 122 88Z', fur, furLine) +
      stroke('M66 30 v9 M74 29 v12 M82 30 v9', '#c9b0f0', 4.5) +
      eye(54) +
      eye(94) +
      path('M70 77 h8 l-4 5z', '#ff7fb0') +
      blush(40, 80) +
      blush(108, 80) +
      headband('M25 72 C22 8 126 8 123 72') +
      headphone(14, 56) +
      headphone(117, 56) +
      paw(32) +
      paw(90),
  );
};
