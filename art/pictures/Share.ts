import { pictures, sign } from '../declare';
import { wordPicture } from '../fonts';
import { iconPicture } from '../icons';
import { banner, packs } from '../ornaments';
import { scene } from '../scenes';

export default pictures({
  'res/Image/Share/djlb.png': sign('wrapped-gift'),
  'res/Image/Share/sjlb.png': sign('wrapped-gift'),
  'res/Image/GroupShare/img_#.png': () => banner('dream', ['busts-in-silhouette', 'wrapped-gift'], 560, 300),
  'res/Image/GroupShare/itemImg_#.png': id => iconPicture(packs[id % 7]),
  'res/Image/GroupShare/titleImg_#.png': id => wordPicture(['邀请好友', '升级有礼', '分享有礼'][id % 3], 'gold', 48),
  'res/Image/Share/img_#.jpg': id => scene(['room', 'night', 'office'][id % 3], `share ${id}`, 500, 400),
});
