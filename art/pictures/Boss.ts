/*
 * Gives two ready-made button pieces their paths among the pictures.
 */
import { pictures, piece } from '../declare';

export default pictures({
  'Boss/banquet_new_002.png': piece('btn_sky'),
  'Boss/banquet_new_003.png': piece('btn_lilac'),
});
