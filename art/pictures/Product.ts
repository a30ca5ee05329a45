/*
 * Maps picture paths to the makers that draw them, with simple icons and stock buildings standing
 * for the production scene. A still entry is either the result of `sign` or a function that does
 * its drawing when it is called. The animated pieces come from `film`, which takes a path, a
 * width, a height and a motion, and they are handed to `pictures` as further arguments after the
 * table. Nothing here is kept between calls.
 */
import { building, buildingOf } from '../buildings';
import { pictures, sign } from '../declare';
import { both, drive, film, frame, gold, hop, lamp, rose, sparkle, spin } from '../films';
import { iconPicture } from '../icons';
import { splendour, worker } from '../skeletons/things';

/**
 * Several paths share a building on purpose or by number: 63 serves four of them, so changing what
 * that number draws changes all four. The `#` path passes an id, and the remainder by 3 picks the
 * icon: 3 gives the headphone, 4 the mobile phone, 5 the laptop. In the loop, odd n drives the
 * tractor with 1 and hops the construction worker, while even n uses -1 and hops the package. The
 * two films of each n are flattened into one argument list.
 */
export default pictures(
  {
    'Product/boxIcon.png': sign('package'),
    'Product/tiexiangzi_02.png': sign('toolbox'),
    'Product/tiexiangzi_03.png': sign('toolbox'),
    'Product/xiangzi_02.png': sign('package'),
    'Product/xiangzi_03.png': sign('package'),
    'res/Image/Product/analysisDepart.png': () => building(buildingOf(65)),
    'res/Image/Product/cardEntrance.png': () => building(buildingOf(64)),
    'res/Image/Product/company.png': () => building(buildingOf(62)),
    'res/Image/Product/designDepart.png': () => building(buildingOf(63)),
    'res/Image/Product/factory_1.png': () => building(buildingOf(65)),
    'res/Image/Product/factory_2.png': () => building(buildingOf(60)),
    'res/Image/Product/factory_3.png': () => building(buildingOf(61)),
    'res/Image/Product/factory_station.png': () => building(buildingOf(61)),
    'res/Image/Product/finincePart.png': () => building(buildingOf(62)),
    'res/Image/Product/humanResource.png': () => building(buildingOf(60)),
    'res/Image/Product/orderEntrance.png': () => building(buildingOf(63)),
    'res/Image/Product/purchasePart_di.png': () => building(buildingOf(62)),
    'res/Image/Product/purchasePart_lv1.png': () => building(buildingOf(61)),
    'res/Image/Product/salesDepart.png': () => building(buildingOf(63)),
    'res/Image/Product/station.png': () => building(buildingOf(63)),
    'res/Image/Product/storePart_di.png': () => building(buildingOf(65)),
    'res/Image/Product/storePart_lv1.png': () => building(buildingOf(62)),
    'res/Image/ProductionIcon/car1_3.png': sign('delivery-truck'),
    'res/Image/ProductionIcon/pro001.png': sign('mobile-phone'),
    'res/Image/ProductionIcon/pro002.png': sign('laptop'),
    'res/Image/ProductionIcon/pro003.png': sign('headphone'),
    'res/Image/ProductionIcon/unknown.png': sign('package'),
    'res/Image/ProductionIcon/pd2.png': sign('headphone'),
    'res/Image/ProductionIcon/pro015.png': sign('mobile-phone'),
    'res/Image/pd_Production/icon_#.png': id => iconPicture(['headphone', 'mobile-phone', 'laptop'][id % 3]),
    'Animation/SkJiXieBi/jxb.sk': () => splendour('#ffd76a', ['play', 'idle', 'play1', 'play2', 'play3'], 240),
    'res/DragonBones/Product/JXB_Q.sk': () => worker('mechanical-arm', 160),
  },
  ...[1, 2, 3, 4].flatMap(n => [
    film(`Factory/forklift_${n}`, 130, 110, drive('tractor', n % 2 ? 1 : -1)),
    film(`Factory/porter_${n}`, 100, 130, hop(n % 2 ? 'construction-worker' : 'package')),
  ]),
  film('Factory/billboard', 160, 110, both(frame([rose, gold], 0.2), sparkle('#ffffff', 8))),
  film('Factory/fan', 80, 80, spin('cyclone')),
  film('Factory/worker', 110, 130, hop('mechanic')),
  film('Factory/red_light', 70, 70, lamp('#ff4a5c')),
  film('Factory/blue_light', 70, 70, lamp('#3fb0ff')),
  film('Factory/blue_light_2', 70, 70, lamp('#5fd0ff')),
);
