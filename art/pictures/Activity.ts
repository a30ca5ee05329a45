/*
 * Pairs two families of numbered image paths with functions that draw a title banner or an
 * activity icon from the id they receive.
 */
import { pictures } from '../declare';
import { iconPicture } from '../icons';
import { banner } from '../ornaments';

/**
 * An id that is absent here gets 'party-popper', the same icon that 101 names outright.
 */
const activityIcons: Record<number, string> = {
  101: 'party-popper',
  201: 'money-bag',
  202: 'gem-stone',
  303: 'video-camera',
  401: 'coin',
  402: 'confetti-ball',
  403: 'calendar',
  404: 'dizzy',
  501: 'rosette',
};

/**
 * Banner ids count from 1: 1 to 4 take the list entries in order and 5 starts again at 'dream'. An
 * id of 0 would look up index -1 and find no entry.
 */
export default pictures({
  'res/Image/Bar/bgName_#.png': id =>
    banner(
      ['dream', 'treasure', 'stage', 'dusk'][(id - 1) % 4],
      [['party-popper', 'gem-stone', 'trophy', 'wrapped-gift'][(id - 1) % 4]],
      680,
      150,
      ['嗨翻派对', '累充福利', '赛事开启', '七日好礼'][(id - 1) % 4],
    ),
  'res/Image/CommonActivity/icon_#.png': id => iconPicture(activityIcons[id] ?? 'party-popper'),
});
