import { pictures, piece, sign } from '../declare';

export default pictures({
  'WebCastActivity/Live_hd_04.png': sign('white-circle'),
  'WebCastActivity/Live_hd_05.png': sign('black-circle'),
  'WebCastActivity/Live_hd_31.png': piece('barrage_own'),
  'WebCastActivity/Live_hd_32.png': piece('barrage_gold'),
});
