import { pictures, piece } from '../declare';
import { bust } from '../figures/figure';
import { wordPicture } from '../fonts';
import { fitted, medal } from '../ornaments';
import { gloss } from '../palette';
import { player } from '../people';
import { splendour } from '../skeletons/things';
import { countdown, skillBanner, skillEffect } from './Match/skeletons';

export default pictures({
  'Match/guangzhu.png': piece('glow'),
  'Match/quguang.png': piece('rays'),
  'res/Image/skill_buff/icon_#.png': id =>
    medal(
      ['', 'megaphone', 'fireworks', 'snowflake'][id] ?? 'sparkles',
      ['#b06bff', '#ff9f3d', '#ff5470', '#4fb2ff'][id] ?? '#b06bff',
      64,
    ),
  'res/Image/skill_pk/image_#.png': id => bust(id % 2 ? player(true, 5) : player(false, 5), 360, 400),
  'res/Image/skill_pk/name_icon_#.png': id => {
    const names: Record<number, string> = { 1: '暖场互动', 2: '礼物互动', 11: '全场应援', 12: '礼物风暴' };
    return fitted(wordPicture(names[id] ?? '全场焦点', 'gold', 50), 320, 75);
  },
  'res/Image/skill_pk/talk_icon_#.png': id =>
    fitted(wordPicture(id % 10 === 1 ? '全场给我燃起来' : '礼物都刷起来', 'sky', 36), 360, 54),
  'res/DragonBones/Title/countdown.sk': countdown,
  'res/DragonBones/Title/jineng_1.sk': () => skillBanner(gloss.rose, true),
  'res/DragonBones/Title/jineng_2.sk': () => splendour('#ff8fc4', ['play'], 400),
  'res/DragonBones/Title/jineng_3.sk': () => skillBanner(gloss.sky, false),
  'res/DragonBones/Title/jineng_4.sk': () => splendour('#8fe0ff', ['play'], 400),
  'res/DragonBones/skill_pk/resource_#.sk': skillEffect,
});
