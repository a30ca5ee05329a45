/*
 * Declares the party images: a shared rose button and rose lettering.
 */
import { lettering, pictures, piece } from '../declare';

export default pictures({
  'res/Image/Party/server_link_btn.png': piece('btn_rose'),
  'res/Image/Party/server_txt_kfkh.png': lettering('开服狂欢', 'rose'),
});
