/** The room from which a fan watches the show, behind what has been said in it. */
import { alcove } from '../../alcove';
import { circle, down, group, path, random, rect } from '../../drawing';
import { cityWindow } from '../../furniture';
import { veil } from '../../palette';
import { bulbs } from '../../scenes';
import { all, glow, heart, sparkle, star } from '../../shapes';

/**
 * The floating hearts append "cc" to the first two tones for transparency, so these must stay
 * six-digit colours.
 */
const tones = ['#ff7fb8', '#ffffff', '#8fe0ff', '#ffe27a', '#c9a2ff'];

/** Words too far off to be read. */
const remark = (x: number, y: number, width: number, tone: string) =>
  group(
    `translate(${x} ${y})`,
    rect(0, 0, width, 32, veil(tone, 0.92), 16) +
      path('M20 30 L16 44 36 30Z', veil(tone, 0.92)) +
      circle(17, 16, 9, '#5a2fa873') +
      rect(32, 12, width - 46, 8, '#5a2fa840', 4),
  );

/**
 * The group is moved first and then turned, so the poster tilts about its own centre. The mark
 * must therefore be drawn around 0, 0.
 */
const poster = (x: number, y: number, turn: number, tone: string, mark: string) =>
  group(
    `translate(${x} ${y}) rotate(${turn})`,
    rect(-27, -36, 54, 72, '#ffffff', 5) + rect(-22, -31, 44, 62, tone, 3) + mark,
  );

export function fanRoom() {
  // The hearts take three numbers each and the bulbs go on with the same generator, so adding a
  // heart also changes what the bulbs receive.
  const next = random('fan room');
  // The window is centred on 300 in a wall 600 wide. The glow is painted after it and softens it,
  // while posters and remarks come later and stay clear.
  return alcove(
    rect(0, 0, 600, 280, down('#4a2494', '#a04fd0 60', '#ff9cc8')) +
      all(15, i => rect(i * 42, 0, 21, 280, '#ffffff0d')) +
      cityWindow(206, 64, 188, 130, 2, 'fan room') +
      glow(300, 190, 190, '#ffe0f0', 0.75) +
      poster(96, 168, -7, down('#ff9cc8', '#d42f78'), heart(0, 0, 15, '#ffffff')) +
      poster(508, 172, 6, down('#8fd8ff', '#5f6fe0'), star(0, 0, 17, '#ffe27a')) +
      remark(122, 92, 104, tones[0]) +
      remark(392, 84, 116, tones[3]) +
      all(9, i => heart(60 + next() * 480, 60 + next() * 180, 5 + next() * 6, `${tones[i % 2]}cc`)) +
      sparkle(178, 150, 9) +
      sparkle(424, 150, 11, '#fff6c9') +
      bulbs(44, 26, next),
  );
}
