/** The assembly hall, where courses end. */
import { circle, down, drawing, oval, path, radial, rect } from '../../drawing';
import { cityWindow, pendant, plant } from '../../furniture';
import { bunting } from '../../selling';
import { all, gilt, mirrored, sparkle } from '../../shapes';
import { confetti } from '../../stage';

/** Where the floor of the stage begins. */
export const stageLine = 830;
/**
 * The floor takes what stageLine leaves of the height, here 610.
 */
const size = { width: 720, height: 1440 };

/**
 * A thin upright line down to the stage; eleven of them, 60 apart, divide the wall of 720 into
 * twelve panels.
 */
const panel = (x: number) => rect(x, 190, 2, stageLine - 190, '#ffffff1f');

/**
 * It starts at -12, so the edge of the picture cuts it, and the mirror supplies the right one.
 * Shaft and foot both end at stageLine, whatever its value. The string is built while the module
 * loads, so stageLine must be declared above it.
 */
const pillar =
  rect(-8, 170, 40, stageLine - 170, down('#c9b0ff', '#7a55d6'), 6) +
  rect(-12, 160, 50, 18, gilt, 6) +
  rect(-12, stageLine - 24, 50, 24, gilt, 5);

/** Below the stage it is dark, for what has been learned. */
export const assembly = () =>
  drawing(
    size.width,
    size.height,
    rect(0, 0, size.width, stageLine, down('#33208f', '#7d4fd8 55', '#f29ac4')) +
      all(11, i => panel(60 * (i + 1))) +
      mirrored(360, cityWindow(48, 236, 132, 270, 2, 'graduation')) +
      circle(360, 520, 330, radial('#fff3c9e6', '#ffd9a866 55', '#ffd9a800')) +
      mirrored(360, pillar + pendant(236, 96, '#ff5fa2') + plant(104, stageLine - 4, 1.9)) +
      confetti('graduation', 46, size.width, 620) +
      bunting(0, 360, 176, 30) +
      bunting(360, 720, 176, 30) +
      [90, 250, 470, 630].map((x, i) => sparkle(x, 210 + (i % 2) * 60, 9, '#fff6d9')).join('') +
      rect(0, stageLine, size.width, size.height - stageLine, down('#4a2a9a', '#241350 45', '#1a0d3d')) +
      oval(360, stageLine + 8, 370, 30, radial('#ffe9b080', '#ffe9b000')) +
      path(`M0 ${stageLine - 4} H720 v8 H0Z`, gilt),
  );
