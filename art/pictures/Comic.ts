/*
 * Names the pictures of the comic and ties each to the function that draws it.
 */
import { each, pictures } from '../declare';
import { circle, drawing, radial } from '../drawing';
import { balloon, captionBox, paper, rush, shout } from './Comic/ink';
import * as lostMicrophone from './Comic/lostMicrophone';

/**
 * Whatever `lostMicrophone` exports becomes a picture under its own name. Its exports must
 * therefore be functions that draw without arguments; helpers there stay unexported.
 */
export default pictures(
  {
    'res/Image/Comic/balloonLeft.png': () => balloon('left'),
    'res/Image/Comic/balloonRight.png': () => balloon('right'),
    'res/Image/Comic/caption.png': captionBox,
    'res/Image/Comic/jq_di.jpg': paper,
    'res/Image/Comic/shout.png': shout,
    'res/Image/Mansion/jq_06_01.png': () =>
      drawing(720, 900, rush(360, 420, 230, '#ffe08a44') + circle(360, 420, 360, radial('#ffb8e0cc', '#b06bff00'))),
  },
  each(
    Object.entries(lostMicrophone),
    ([name]) => `res/Image/Comic/${name}.png`,
    ([, draw]) => draw(),
  ),
);
