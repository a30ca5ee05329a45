/*
 * Declares the pictures and films for the cars, their showroom and the goods used on them. Most
 * paths point straight at a drawing function of `hall` or `supplies`; paths with a `#` receive an
 * id and draw that car. The films pair a path and a frame size with an effect.
 */
import { car } from '../cars';
import { lettering, pictures } from '../declare';
import { circle, down, drawing, edged, place, rect, text } from '../drawing';
import { burst, film, gold, sparkling } from '../films';
import * as hall from './LuxuryCar/showroom';
import * as supplies from './LuxuryCar/supplies';

/** Lies on the lower edge of an icon. */
const flag = (words: string, ground: string, ink: string) =>
  drawing(100, 34, rect(1, 1, 98, 32, ground, 16, edged('#ffffff', 2)) + text(50, 26, words, 25, ink));

/**
 * Icon and large image of a car come from the same `car(id)`; the icon sets it 156 wide at 2 2,
 * which leaves 2 free on either side of the 160 canvas. `finishLine` draws as soon as it is called
 * and therefore needs an arrow around it, whereas `lettering` is entered by its result.
 */
export default pictures(
  {
    'LuxuryCar/car_title_1.png': () => flag('可激活', down('#ffe98a', '#ffb82e'), '#6b3200'),
    'LuxuryCar/car_title_2.png': () => flag('未拥有', down('#4b3d7a', '#2c2157'), '#ffffff'),
    'res/Image/car/icon_#.png': id => drawing(160, 90, place(car(id), 2, 2, 156)),
    'res/Image/car/img_#.png': id => car(id),
    'res/Image/Background/haoche_bg.png': hall.showroom,
    'res/Image/goods/icon_1060001.png': supplies.oil,
    'res/Image/goods/icon_1060002.png': supplies.turbo,
    'res/Image/goods/icon_1060003.png': supplies.engine,
    'res/Image/goods/icon_1060012.png': supplies.lamp,
    'LuxuryCar/nameSign.png': hall.nameSign,
    'LuxuryCar/headlight.png': hall.headlight,
    'LuxuryCar/taillight.png': hall.taillight,
    'LuxuryCar/onShow.png': hall.onShow,
    'LuxuryCar/paintShop.png': hall.paintShop,
    'LuxuryCar/onward.png': hall.onward,
    'LuxuryCar/topLevel.png': () => hall.finishLine('已满级'),
    'LuxuryCar/topStar.png': () => hall.finishLine('已满星'),
    'LuxuryCar/levelUp.png': lettering('升级成功', 'gold'),
    'LuxuryCar/shutter.png': () => drawing(80, 80, circle(40, 40, 39, '#120a2ec0')),
  },
  film('Car/ring', 640, 116, hall.ring, 0.6),
  film('Car/glints', 560, 180, sparkling('#fff3c4', 9, 7, 0.2), 0.75),
  film('Car/flash', 640, 380, burst(gold, 20), 0.4),
  film('Car/stars', 640, 380, sparkling(gold, 26, 3, 0.18), 0.4),
);
