import { pictures } from '../declare';
import { down, drawing, place, rect, text } from '../drawing';
import { car } from '../vehicles';

/** Lies on the lower edge of an icon. */
const flag = (words: string, ground: string, ink: string) =>
  drawing(100, 34, rect(1, 1, 98, 32, ground, 16, 'stroke="#ffffff" stroke-width="2"') + text(50, 26, words, 25, ink));

export default pictures({
  'LuxuryCar/car_title_1.png': () => flag('可激活', down('#ffe98a', '#ffb82e'), '#6b3200'),
  'LuxuryCar/car_title_2.png': () => flag('未拥有', down('#4b3d7a', '#2c2157'), '#ffffff'),
  'res/Image/car/icon_#.png': id => drawing(160, 90, place(car(id), 2, 2, 156)),
  'res/Image/car/img_#.png': id => car(id),
});
