/** Before the show: a microphone waits for somebody else. */
import { across, clip, down, drawing, icon, outlined, path, place, rect, stroke, text } from '../../drawing';
import { bust } from '../../figures/figure';
import { streamer } from '../../people';
import { bunting } from '../../selling';
import { all, at, brass, glow, mirrored, sparkle } from '../../shapes';
import { bulb, glitter } from '../../stage';

/**
 * The fold height in velvet and the floor at 188 are written as plain numbers that fit 214, so a
 * new height has to be carried over there by hand.
 */
const [width, height] = [640, 214];

/**
 * Three folds 34 wide stand 26 apart, so neighbours overlap by 8 at the top and no gap shows. The
 * first starts at -8, beyond the edge.
 */
const velvet = () =>
  all(3, i => path(`M${i * 26 - 8} 0 h34 q-4 110 -14 214 h-30Z`, across('#8f1257', '#f0418f', '#a3175f')));

/**
 * Widens from 32 at the top to 184 at y 200, fading out on the way.
 */
const beam = (x: number, tone: string) =>
  path(`M${x - 16} -10 h32 L${x + 92} 200 H${x - 92}Z`, down(tone, '#ffffff00'));

/** Shown by its outline: whoever will stand here. */
const guest = (x: number) =>
  at(
    x,
    0,
    path(
      'M0 52 C24 52 36 70 34 92 C33 106 26 116 16 122 C44 128 56 148 58 192 H-58 C-56 148 -44 128 -16 122 C-26 116 -33 106 -34 92 C-36 70 -24 52 0 52Z',
      '#2a1260b3',
      `${outlined('#ffe9a0', 3.5)} stroke-dasharray="9 8"`,
    ) + text(0, 112, '?', 46, '#ffe9a0'),
  );

/**
 * The floor is painted after beams, figures and microphone stand because it hides their lower
 * ends: the guest's outline runs to 192, the floor's brass edge starts at 186.
 */
export const freeSpot = () =>
  drawing(
    width,
    height,
    clip(
      rect(0, 0, width, height, '#000', 20),
      rect(0, 0, width, height, down('#2a1260', '#6a2aa8 60', '#c24fb0')) +
        glitter('backstage', 22, 20, 150, width) +
        bunting(40, 320, -6, 12) +
        bunting(320, 600, -6, 12) +
        beam(196, '#ffd0e899') +
        beam(430, '#fff1a8b3') +
        glow(196, 100, 110, '#ff9cc8', 0.5) +
        place(bust({ ...streamer(2002), mood: 'laugh', pose: 'wave' }, 230, 186, 440), 76, 6, 240) +
        guest(430) +
        stroke('M314 200 V112', '#d9c6ff', 5) +
        icon('microphone', 290, 66, 52) +
        rect(0, 188, width, 26, down('#5a2fa8', '#2a1660')) +
        rect(0, 186, width, 4, brass) +
        mirrored(320, velvet()) +
        sparkle(520, 60, 15) +
        sparkle(352, 46, 10) +
        all(13, i => bulb(26 + i * 49, 202, 3.2)),
    ),
  );
