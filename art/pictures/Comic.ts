import { pictures, piece } from '../declare';
import { scene } from '../scenes';

export default pictures({
  'Comic/bubble.png': piece('panel'),
  'Comic/caption.png': piece('card_night'),
  'res/Image/Comic/corridor.jpg': () => scene('office', 'Comic/corridor'),
  'res/Image/Comic/kitchen.jpg': () => scene('cafe', 'Comic/kitchen'),
  'res/Image/Comic/kitten.jpg': () => scene('room', 'Comic/kitten'),
  'res/Image/Comic/sofa.jpg': () => scene('room', 'Comic/sofa'),
  'res/Image/Comic/studio.jpg': () => scene('darkStudio', 'Comic/studio'),
});
