import { numbered, pictures, piece, sign } from '../declare';
import { down, drawing, rect } from '../drawing';
import { arrows, both, burst, film, fountain, frame, glow, gold, hop, sparkle, sweep } from '../films';
import { stranger } from '../people';
import { scene } from '../scenes';
import { figureSkeleton, heights } from '../skeletons/figure';
import { worker } from '../skeletons/things';

const platform = (light: number) =>
  drawing(
    480,
    120,
    rect(4, 20, 472, 40, down('#b9a8f0', '#7c62c9'), 18) +
      rect(30, 56, 420, 56, down('#6a4fb0', '#4a358a'), 10) +
      rect(40, 28, 400, 6, '#ffffff80', 3) +
      rect(60 + light, 76, 200, 10, '#8fe8ff', 5),
  );

export default pictures(
  {
    'Order/AtkFx.png': sign('collision'),
    'Order/GetCoinFx.png': sign('coin'),
    'Order/sld_guangdian.png': piece('glow'),
    'res/Image/Order/box.png': sign('wrapped-gift'),
    'res/Image/Order/box2.png': sign('wrapped-gift'),
    'res/Image/test/test_skill.png': sign('fire'),
    'res/Image/test/test_water.png': sign('droplet'),
    'res/DragonBones/Order/JXB_01.sk': () => worker('mechanical-arm', 200),
    'res/DragonBones/Order/kpxr_worker.sk': () =>
      figureSkeleton(stranger('operator', true, { outfit: 'street', extra: 'headphones' }), heights.fight),
  },
  ...(['a.png', 'b.png', 'c.jpg'] as const).map(layer =>
    numbered(
      4,
      n => `res/Image/Order/beijing0${n}${layer}`,
      n => scene('factory', `Order/beijing0${n}${layer[0]}`),
    ),
  ),
  ...['kongzhitai', 'pingtai', 'shengjiang'].map(name =>
    numbered(
      4,
      n => `res/Image/Order/${name}0${n}.png`,
      n => platform(n * 14),
    ),
  ),
  ...['chuxian', 'jiaosechuxian'].map(name => film(`Order/InFactory/slsc_${name}`, 160, 160, burst(gold))),
  ...['dh_dianji', 'dh_bao'].map(name => film(`Order/InFactory/${name}`, 160, 160, burst(gold))),
  ...['c', 'd'].map(kind => film(`Order/CardAtkFx/slsc_feixinbaodian${kind}`, 160, 160, burst(gold))),
  film('Order/Screen/gift', 120, 120, both(glow(gold, 8), hop('wrapped-gift'))),
  film('Order/Screen/level_box', 94, 94, both(glow(gold, 10), sparkle(gold, 6))),
  film('Order/Screen/level_box_open', 120, 120, burst(gold)),
  film('Order/Screen/bar', 460, 60, sweep(gold)),
  film('Order/Screen/time_left', 340, 80, frame(['#ff5f6f', '#ffffff'], 0.9)),
  film('Order/Screen/inspire', 200, 200, both(burst(gold), arrows(gold))),
  film('Order/InFactory/slsc_jinbifeixin', 120, 120, fountain('coin')),
  film('Order/InFactory/slsc_wancheng', 200, 200, burst(gold)),
);
