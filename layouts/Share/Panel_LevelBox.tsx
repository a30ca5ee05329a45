import { gloss } from '../../art/palette';
import { Price } from '../kit';
import { Gift } from './parts/gift';

export default (
  <Gift
    headline="Share/levelBox.png"
    picture="res/Image/Share/djlb.png"
    back="img_bg"
    take="btn_get"
    double="btn_double"
  >
    <Price money="boundDiamond" textVar="txt_money" x={236} y={470} width={240} fontSize={44} color={gloss.gold[0]} />
  </Gift>
);
