import { numbered, pictures, sign } from '../declare';
import { circle, drawing, icon, oval, path, radial, slant, times } from '../drawing';
import { wordPicture } from '../fonts';
import { iconPicture } from '../icons';
import { packs } from '../ornaments';

/** Diamonds for sale: the more, the higher the heap. */
function gems(id: number) {
  const n = id > 100 ? 2 : Math.min(7, id + 1);
  const heap = times(n, i => {
    const row = i < 4 ? 0 : 1;
    const x = 80 + (i - row * 4 - (Math.min(n, 4) - 1 - row) / 2) * 36;
    return icon(id > 100 ? packs[(id + i) % 7] : 'gem-stone', x - 30, 66 - row * 36, 60);
  });
  return drawing(
    160,
    140,
    oval(80, 124, 66, 9, '#2a1a4f33') +
      circle(80, 74, 66, radial('#e0f6ff', '#e0f6ff00')) +
      heap.join('') +
      path('M128 26 l5 -12 5 12 12 5 -12 5 -5 12 -5 -12 -12 -5z', slant('#ffffff', '#fff3b0')),
  );
}

export default pictures(
  {
    'Vip/tzzx_001.png': sign('calendar'),
    'Vip/tzzx_002.png': sign('spiral-calendar'),
    'Vip/tzzx_003.png': sign('chart-increasing'),
    'Vip/tzzx_004.png': sign('chart-increasing-with-yen'),
    'res/Image/Vip/tzzx_006.png': sign('money-bag'),
    'res/Image/Vip/tzzx_007.png': sign('gem-stone'),
    'res/Image/pay/icon_#.png': id => iconPicture(id > 100 ? packs[id % 7] : 'gem-stone'),
    'res/Image/pay/picture_#.png': gems,
  },
  numbered(
    14,
    n => `Vip/enent_icon_vip${n}.png`,
    n => wordPicture(`VIP${n}`, 'gold', 40),
  ),
);
