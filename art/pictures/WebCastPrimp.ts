import { pictures } from '../declare';
import { furniture } from './LiveRoom/furniture';

export default pictures({
  'res/Image/LiveDress/22011.png': furniture[2][0],
  'res/Image/LiveDress/23010.png': furniture[3][0],
  'res/Image/LiveDress/24010.png': furniture[4][0],
  'res/Image/LiveDress/25010.png': furniture[5][0],
  'res/Image/LiveDress/33010.png': furniture[3][0],
  'res/Image/LiveDress/34010.png': furniture[4][0],
  'res/Image/LiveDress/35010.png': furniture[5][0],
  'res/Image/LiveDress/36010.png': furniture[6][0],
});
