import { RichText } from '../kit';
import { Gift } from './parts/gift';

export default (
  <Gift headline="Share/gift.png" picture="res/Image/Share/sjlb.png" back="bg" take="b1" double="b2">
    <RichText var="html" y={462} width={600} align="center" valign="middle" fontSize={26} leading={0} color="#ffffff" />
  </Gift>
);
