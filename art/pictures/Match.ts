import { pictures, piece } from '../declare';

export default pictures({
  'Match/guangzhu.png': piece('glow'),
  'Match/quguang.png': piece('rays'),
});
