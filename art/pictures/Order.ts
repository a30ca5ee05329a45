import { pictures, sign } from '../declare';
import { arrows, both, burst, film, frame, glow, gold, hop, sparkle, sweep } from '../films';

export default pictures(
  {
    'res/Image/Order/box.png': sign('wrapped-gift'),
    'res/Image/Order/box2.png': sign('wrapped-gift'),
    'res/Image/test/test_skill.png': sign('fire'),
    'res/Image/test/test_water.png': sign('droplet'),
  },
  film('Order/Screen/gift', 120, 120, both(glow(gold, 8), hop('wrapped-gift'))),
  film('Order/Screen/level_box', 94, 94, both(glow(gold, 10), sparkle(gold, 6))),
  film('Order/Screen/level_box_open', 120, 120, burst(gold)),
  film('Order/Screen/bar', 460, 60, sweep(gold)),
  film('Order/Screen/time_left', 340, 80, frame(['#ff5f6f', '#ffffff'], 0.9)),
  film('Order/Screen/inspire', 200, 200, both(burst(gold), arrows(gold))),
);
