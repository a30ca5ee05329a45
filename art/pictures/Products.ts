/*
 * Maps picture paths to the makers that draw the factory yard: its ground, halls, offices,
 * vehicles, workers and menu buttons. Shapes come from the modules under `Products`, and sizes and
 * door positions from `sizes`, so a hall and its ground can be given the same door. Families of
 * paths are generated: offices from the keys of `offices`, factories from size and kind, and
 * moving things once from the front and once from behind. Everything ends up as arguments of one
 * `pictures` call.
 */
import { each, numbered, type Pictures, pictures, sign } from '../declare';
import { blinkingLamp, both, film, frame, gold, rose, sparkling } from '../films';
import { iconPicture } from '../icons';
import { iconButton } from '../ornaments';
import { splendour } from '../skeletons/things';
import { ground } from './Products/ground';
import * as halls from './Products/halls';
import { driving, fleets, operator, porter, robotArm, smoke, standing, truck } from './Products/movers';
import { door, frames, type Office, offices } from './Products/sizes';
import { carton, crate, framed } from './Products/solids';

/**
 * Returns a maker, so nothing is drawn while the table is being built. The box is centred on the
 * origin: a side of 19 starts at -9.5 in both directions. `frames.box` stays the same whatever the
 * side, so a larger box has to be checked against it.
 */
const box =
  (make: typeof carton, tone: string, side = 19) =>
  () =>
    framed(frames.box, make([-side / 2, -side / 2], side, tone));

/** Everything that is seen from the front and from behind. */
const sideOf = (isFront: boolean): Pictures[] => {
  // Forklifts use this number directly, so the front views are 1 and 3 and the rear views 2 and 4.
  // Porters count the other way: `3 - n` and `5 - n` make the front views 2 and 4. The trucks use
  // 3 for the front and 5 for behind.
  const n = isFront ? 1 : 2;
  const { width, height } = frames.forklift;
  // The number of boxes is both part of the file name and the load that is drawn, so each fleet
  // has four stills per side, from empty to three boxes.
  const loads = [0, 1, 2, 3];
  return [
    each(
      loads,
      boxes => `ProductCar/chache0${boxes}_${n}.png`,
      boxes => standing(fleets.purchase, isFront, boxes),
    ),
    each(
      loads,
      boxes => `ProductCar/chachetie0${boxes}_${n}.png`,
      boxes => standing(fleets.store, isFront, boxes),
    ),
    each(
      ['dingdan', 'dingdankong'],
      name => `ProductCar/${name}_${isFront ? 3 : 5}_00000.png`,
      name => truck(isFront, name === 'dingdan'),
    ),
    film(`Factory/forklift_${n}`, width, height, driving(fleets.purchase, isFront)),
    film(`Factory/forklift_${n + 2}`, width, height, driving(fleets.store, isFront)),
    film(`Factory/porter_${3 - n}`, 36, 56, porter(isFront, true)),
    film(`Factory/porter_${5 - n}`, 36, 56, porter(isFront, false)),
  ];
};

/**
 * Entries such as `halls.depotGround(...)` are called here and return the maker, while
 * `halls.store` is the maker itself; mixing the two up would put the wrong thing in the table. The
 * loops add three sizes of four kinds, so twelve factories. The cast on `Object.keys` is needed
 * because TypeScript types the keys as plain strings, which `halls.office` does not accept. A new
 * key in `offices` gets its path here without further work.
 */
export default pictures(
  {
    'Product/boxIcon.png': () => framed({ x: -14, y: -21, width: 28, height: 30 }, carton([-6.5, -6.5], 13)),
    'Product/tiexiangzi_02.png': box(crate, '#5fc4f0'),
    'Product/tiexiangzi_03.png': box(crate, '#a88ff0'),
    'Product/xiangzi_02.png': box(carton, '#e8a860'),
    'Product/xiangzi_03.png': box(carton, '#d8905a'),
    'Product/conveyor.png': halls.conveyor,
    'Product/door.png': halls.doorLeaf,
    'Product/level.png': halls.levelSeal,
    'Product/scaffold.png': halls.scaffold,
    'Product/menu_detail.png': () => iconButton('clipboard', 'sky'),
    'Product/menu_levelUp.png': () => iconButton('hammer-and-wrench', 'gold'),
    'Product/menu_speedUp.png': () => iconButton('rocket', 'mint'),
    'Product/menu_shop.png': () => iconButton('shopping-cart', 'gold'),
    'Product/menu_bag.png': () => iconButton('package', 'mint'),
    'Product/menu_order.png': () => iconButton('delivery-truck', 'rose'),
    'res/Image/Product/yard.jpg': ground,
    'res/Image/Product/plot.png': halls.plot,
    'res/Image/Product/factory_station.png': halls.factoryGround,
    'res/Image/Product/purchasePart_lv1.png': halls.purchase,
    'res/Image/Product/purchasePart_di.png': halls.depotGround('#e8bcd0', door.purchase),
    'res/Image/Product/storePart_lv1.png': halls.store,
    'res/Image/Product/storePart_di.png': halls.depotGround('#b8c4f2', door.store),
    'res/Image/Product/orderEntrance.png': halls.orderHouse,
    'res/Image/Product/station.png': halls.depotGround('#dcb8f2', door.order),
    'res/DragonBones/Product/JXB_Q.sk': robotArm,
    'res/Image/ProductionIcon/car1_3.png': sign('delivery-truck'),
    'res/Image/ProductionIcon/pro001.png': sign('mobile-phone'),
    'res/Image/ProductionIcon/pro002.png': sign('laptop'),
    'res/Image/ProductionIcon/pro003.png': sign('headphone'),
    'res/Image/ProductionIcon/unknown.png': sign('package'),
    'res/Image/ProductionIcon/pd2.png': sign('headphone'),
    'res/Image/ProductionIcon/pro015.png': sign('mobile-phone'),
    'res/Image/pd_Production/icon_#.png': id => iconPicture(['headphone', 'mobile-phone', 'laptop'][id % 3]),
    'Animation/SkJiXieBi/jxb.sk': () => splendour('#ffd76a', ['play', 'idle', 'play1', 'play2', 'play3'], 240),
  },
  each(Object.keys(offices) as Office[], name => `res/Image/Product/${name}.png`, halls.office),
  ...[1, 2, 3].map(size =>
    numbered(
      4,
      kind => `res/Image/Product/factory_${size}_${kind}.png`,
      kind => halls.factory(size, kind),
    ),
  ),
  ...[true, false].flatMap(sideOf),
  film('Factory/billboard', 100, 56, both(frame([rose, gold], 0.2), sparkling('#ffffff', 8)), 1.5),
  film('Factory/fan', 80, 100, smoke, 1.5),
  film('Factory/worker', 56, 72, operator),
  film('Factory/red_light', 30, 30, blinkingLamp('#ff4a5c')),
  film('Factory/blue_light', 30, 30, blinkingLamp('#3fb0ff')),
  film('Factory/blue_light_2', 30, 30, both(blinkingLamp('#5ff0ff'), sparkling('#ffffff', 4, 5, 0.4))),
);
