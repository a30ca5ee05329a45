/** A streamer who has more gifts than she can hold. */
import { across, down, path, place, rect } from '../../drawing';
import { bust } from '../../figures/figure';
import { streamer } from '../../people';
import { popupScene } from '../../popupScene';
import { bunting } from '../../selling';
import { all, glow, heart, mirrored, sparkle } from '../../shapes';
import { neon } from '../../stage';
import { fullChest } from './furniture';
import { giftIcon } from './gifts';

/**
 * The width is used for centring and for the right-hand chest, but the neon heart also has fixed
 * numbers, 467 and 517, which are 577 - 110 and 577 - 60. A new width needs those changed by hand.
 */
const [width, height] = [577, 250];
const table = 214;

/**
 * Later shapes cover earlier ones. The streamer is painted before the table, which hides her lower
 * edge, and the chests and gifts come after it, so they stand in front. The chests lie 10 from
 * either side: 577 - 182 + 172 = 567.
 */
export const thanks = () =>
  popupScene(
    width,
    height,
    rect(0, 0, width, height, down('#6a2aa8', '#e0509f 70', '#ffb0d4')) +
      all(14, i => rect(i * 42, 0, 21, height, '#ffffff0f')) +
      mirrored(width / 2, path('M60 -10 H84 L230 260 H110Z', down('#fff6cf73', '#fff6cf00'))) +
      neon(`M${width / 2} 214 C60 130 110 10 ${width / 2} 74 C467 10 517 130 ${width / 2} 214Z`, '#ffb3d9', 5) +
      bunting(-10, width + 10, 26) +
      glow(width / 2, 130, 150, '#fff0d0', 0.75) +
      place(bust({ ...streamer(2005), mood: 'laugh', pose: 'cheer' }, 320, 250, 430), width / 2 - 160, 18, 320) +
      rect(0, table, width, 40, down('#8a3fc8', '#4a1f8f')) +
      rect(0, table - 4, width, 9, across('#ffe9c2', '#f5b23d', '#ffe9c2')) +
      place(fullChest(), 10, 66, 172) +
      place(fullChest(), width - 182, 66, 172) +
      place(giftIcon(3004), 178, 148, 74) +
      place(giftIcon(3003), 326, 150, 72) +
      heart(206, 64, 10, '#ffffff') +
      heart(372, 56, 8, '#ffe1ef') +
      sparkle(182, 110, 9, '#fff6c9') +
      sparkle(396, 104, 11, '#fff6c9'),
  );
