import { pictures, sign } from '../declare';
import { circle, drawing, icon, oval, radial } from '../drawing';

const dolls = ['', 'rabbit-face', 'bear', 'panda', 'fox', 'unicorn'];

export default pictures({
  'res/Image/CatchDoll/small_2.png': sign('teddy-bear'),
  'res/Image/CatchDoll_Doll/img_#.png': id =>
    drawing(
      120,
      130,
      oval(60, 122, 40, 6, '#2a1a4f33') +
        circle(60, 60, 52, radial('#fff6d0', '#fff6d000')) +
        icon(dolls[id] ?? 'teddy-bear', 8, 10, 104),
    ),
});
