import { lettering, pictures } from '../declare';
import { gloss } from '../palette';
import * as studio from './Ask/studio';

export default pictures({
  'res/Image/Ask/studio.jpg': studio.backWall,
  'res/Image/Ask/floor.jpg': studio.floor,
  'res/Image/Ask/screen.png': studio.screen,
  'res/Image/Ask/audience.png': studio.audience,
  'res/Image/Ask/confetti.png': studio.shower,
  'res/DragonBones/Ask/host.sk': studio.host,
  'Ask/sign.png': studio.sign,
  'Ask/bulbs.png': studio.signBulbs,
  'Ask/beam.png': studio.beam,
  'Ask/clock.png': studio.clock,
  'Ask/alarm.png': studio.alarm,
  'Ask/trophy.png': studio.trophy,
  'Ask/option.png': () => studio.option(['#4b36c9', '#241a7a'], '#8fe0ff'),
  'Ask/optionRight.png': () => studio.option([gloss.mint[1], '#0b7553'], '#d9fff0'),
  'Ask/optionWrong.png': () => studio.option(['#f0456e', '#a31445'], '#ffd0dc'),
  'Ask/right.png': lettering('回答正确', 'mint', 60),
  'Ask/wrong.png': lettering('回答错误', 'rose', 60),
  'Ask/late.png': lettering('时间到', 'sky', 60),
  'Ask/over.png': lettering('答题完成', 'gold', 76),
});
