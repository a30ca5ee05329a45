import { lettering, pictures, piece, sign } from '../declare';

export default pictures({
  'Friend/friend_015.png': sign('envelope'),
  'Friend/friend_016.png': sign('envelope-with-arrow'),
  'Friend/friend_017.png': sign('wrapped-gift'),
  'Friend/friend_018.png': lettering('新', 'rose'),
  'Friend/friend_020.png': lettering('已读', 'grey'),
  'Friend/friend_line.png': piece('line'),
  'Friend/yj002.png': piece('row'),
});
