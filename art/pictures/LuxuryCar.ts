import { lettering, pictures } from '../declare';
import { drawing, place } from '../drawing';
import { car } from '../vehicles';

export default pictures({
  'LuxuryCar/car_title_1.png': lettering('可激活', 'gold'),
  'LuxuryCar/car_title_2.png': lettering('未拥有', 'grey'),
  'res/Image/car/icon_#.png': id => drawing(160, 90, place(car(id), 2, 2, 156)),
  'res/Image/car/img_#.png': id => car(id),
});
