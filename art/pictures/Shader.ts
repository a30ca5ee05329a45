import { pictures } from '../declare';
import { across, drawing, group, rect } from '../drawing';

/** For the light sweep. Its edges are dark, since they repeat beyond it. */
const lightBeam = () =>
  drawing(128, 128, group('skewX(-18)', rect(60, 0, 48, 128, across('#ffffff00', '#ffffff', '#ffffff00'))));

export default pictures({ 'res/Image/Common/lightBeam.png': lightBeam });
