/*
 * Gives the order screen its pictures by pairing asset paths with the functions that draw them.
 * Single pictures stand in the record, families of pictures get their paths from a name or a tone
 * through `each`, and moving lights are declared as films with a size and an effect. The drawing
 * itself is done in the imported modules.
 */
import { each, pictures } from '../declare';
import { both, burst, film, frame, glowing, gold, sparkling } from '../films';
import {
  badgeStripe,
  beckon,
  disc,
  fill,
  fullBar,
  groove,
  inspire,
  levelUp,
  mark,
  orders,
  power,
  present,
  raise,
  stop,
  stopwatch,
  ticket,
} from './Order/screen';
import { skyline } from './Order/skyline';

/**
 * `as const` keeps the pattern of the path in the type, where a plain template would widen to
 * `string`.
 */
const file = (name: string) => `res/Image/Order/${name}.png` as const;

/**
 * In the shorthand object the variable's name becomes the file name, so renaming `groove` there
 * also moves its picture to another path.
 */
export default pictures(
  {
    'Common/btn_ss.png': () => ({ ...disc('grape'), scale: 1.4 }),
    'Common/btn_ss2.png': () => ({ ...disc('sky'), scale: 1.4 }),
    'Common/icon_gb.png': () => mark('M7 7 L25 25 M25 7 L7 25'),
    'Common/icon_ss.png': () => mark('M6 14 L16 5 26 14 M6 26 L16 17 26 26'),
    'res/Image/Order/skyline.png': skyline,
    'res/Image/Order/box.png': () => present('rose', 'gold'),
    'res/Image/Order/box2.png': () => present('sky', 'rose'),
  },
  each(
    Object.entries({ badgeStripe, groove, inspire, orders, power, stop, stopwatch, ticket }),
    ([name]) => file(name),
    ([, draw]) => ({ ...draw(), scale: 2 }),
  ),
  each(['rose', 'gold', 'mint'] as const, tone => file(`fill_${tone}`), fill),
  each(['rose', 'gold'] as const, tone => file(`raise_${tone}`), raise),
  film('Order/Screen/gift', 120, 120, both(glowing(gold, 8), sparkling(gold, 8))),
  film('Order/Screen/level_box', 94, 94, sparkling(gold, 9)),
  film('Order/Screen/level_box_open', 120, 120, burst(gold)),
  film('Order/Screen/bar', 340, 153, fullBar, 1),
  film('Order/Screen/time_left', 356, 74, frame(['#ff5f6f', '#ffffff'], 0.55), 1),
  film('Order/Screen/inspire', 188, 194, beckon, 1),
  film('Order/Screen/level_up', 696, 100, levelUp, 1),
);
