import { numbered, pictures, piece, sign } from '../declare';
import { iconPicture } from '../icons';

export default pictures(
  {
    'Market/left_tabs_common.png': piece('segment_off'),
    'Market/left_tabs_highlight.png': piece('segment_on'),
    'res/Image/Market/market07.png': sign('balance-scale'),
  },
  numbered(
    9,
    n => `Market/icon_tabs_00${n}.png`,
    n => iconPicture(['balance-scale', 'headphone', 'racing-car', 'wrapped-gift', 'dress', 'joker'][n % 6], 56),
  ),
);
