/*
 * Ties one image path to its gold lettering.
 */
import { lettering, pictures } from '../declare';

export default pictures({
  'res/Image/Charge/3days_txt_d.png': lettering('累充三日', 'gold', 76),
});
