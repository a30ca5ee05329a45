import { pictures, piece } from '../declare';
import { drawing, group } from '../drawing';
import { iconPicture } from '../icons';

const hand = (shift: number) =>
  drawing(110, 110, group(`translate(${shift} ${shift})`, iconPicture('backhand-index-pointing-up', 110, 0.9).svg));

export default pictures({
  'Guide/hand_01.png': () => hand(0),
  'Guide/hand_02.png': () => hand(-8),
  'Guide/xs_03.png': piece('glow'),
});
