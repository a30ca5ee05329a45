/*
 * Binds the image and skeleton paths of a battle to the functions that draw them. A path with #
 * stands for a family: the number in its place reaches the function, which looks up its words,
 * colours or friend in the tables. What comes in a rose and a sky version goes through each over
 * sides, so that one function serves both paths. The figure, name and call of a skill are separate
 * pictures, made in the sizes that skillBanner keeps blank for them.
 */
import { each, pictures } from '../declare';
import { drawing, icon, place } from '../drawing';
import { bust } from '../figures/figure';
import { wordPicture } from '../fonts';
import { fitted, medal, ribbonWords } from '../ornaments';
import { gloss } from '../palette';
import { streamer } from '../people';
import { splendour } from '../skeletons/things';
import * as pieces from './Battle/pieces';
import { club, examHall, fans, loft, studio } from './Battle/rooms';
import { countdown, shower, skillBanner } from './Battle/skeletons';
import { versus } from './CardFight/pieces';

/** By the type of skill: the friend who calls it out, and what it brings. */
const skills: Record<number, { name: string; call: string; friend: number; tone: string; signs: string[] }> = {
  1: { name: '暖场互动', call: '公屏都刷起来', friend: 2001, tone: '#ff8fc4', signs: ['sparkling-heart', 'thumbs-up'] },
  2: { name: '礼物互动', call: '对面的也来看看', friend: 2002, tone: '#8fe0ff', signs: ['snowflake', 'wrapped-gift'] },
  11: { name: '全场应援', call: '全场给我燃起来', friend: 2003, tone: '#ffd76a', signs: ['megaphone', 'glowing-star'] },
  12: {
    name: '礼物风暴',
    call: '礼物雨来啦',
    friend: 2005,
    tone: '#b59bff',
    signs: ['wrapped-gift', 'rocket', 'gem-stone'],
  },
};

/**
 * The type must be a key of skills (1, 2, 11 or 12), because destructuring a missing entry throws.
 * Type 11 gives friend 2003 with the megaphone, the first of its signs, laid over the lower right
 * of the figure. The canvas of 360 by 400 has to stay equal to the blank skillHero in the banner.
 */
const caller = (type: number) => {
  const { friend, signs } = skills[type];
  const figure = bust({ ...streamer(friend), mood: 'laugh', pose: 'wave' }, 360, 350, 420);
  return drawing(360, 400, place(figure, 0, 0, 360) + icon(signs[0], 236, 236, 110));
};

const buffs: Record<number, [sign: string, tone: string]> = {
  1: ['megaphone', '#ff4f97'],
  2: ['wrapped-gift', '#b06bff'],
  3: ['snowflake', '#4fb2ff'],
};

/**
 * These strings serve both as keys of gloss and as parts of the file names, so renaming one
 * touches both.
 */
const sides = ['rose', 'sky'] as const;

/**
 * The crowds need a row besides their side, hence the outer map: row 2 with sky gives
 * Battle/fans_sky2.png and calls fans('sky', 2).
 */
export default pictures(
  {
    'res/Image/Battle/backdrop.jpg': pieces.backdrop,
    'res/Image/prestige_npc/scene_1.jpg': examHall,
    'res/Image/prestige_npc/scene_21.jpg': club,
    'res/Image/prestige_npc/scene_31.jpg': loft,
    'Battle/seam.png': pieces.seam,
    'Battle/heatFrame.png': pieces.heatFrame,
    'Battle/heatSpark.png': pieces.heatSpark,
    'Battle/versus.png': () => ({ ...versus(), scale: 3 }),
    'Title/Title20.png': () => pieces.campBadge('rose'),
    'Title/Title21.png': () => pieces.campBadge('sky'),
    'res/Image/Battle/lost.png': () => ribbonWords('比拼失败', 'grape', 'grey'),
    'res/Image/Battle/emptyStage.png': pieces.emptyStage,

    'res/Image/skill_buff/icon_#.png': id => medal(...buffs[id], 96),
    'res/Image/skill_pk/image_#.png': caller,
    'res/Image/skill_pk/name_icon_#.png': type => fitted(wordPicture(skills[type].name, 'gold', 64), 320, 75),
    'res/Image/skill_pk/talk_icon_#.png': type => fitted(wordPicture(skills[type].call, 'grape', 36), 360, 54),
    'res/DragonBones/skill_pk/resource_#.sk': type => shower(skills[type].tone, skills[type].signs),
    'res/DragonBones/Title/countdown.sk': countdown,
    'res/DragonBones/Title/jineng_1.sk': () => skillBanner(gloss.rose, true),
    'res/DragonBones/Title/jineng_2.sk': () => splendour('#ff8fc4', ['play'], 400),
    'res/DragonBones/Title/jineng_3.sk': () => skillBanner(gloss.sky, false),
    'res/DragonBones/Title/jineng_4.sk': () => splendour('#8fe0ff', ['play'], 400),
  },
  each(sides, side => `res/Image/Battle/studio_${side}.jpg`, studio),
  each(sides, side => `res/Image/Battle/corner_${side}.png`, pieces.corner),
  each(sides, side => `Battle/heat_${side}.png`, pieces.heatFill),
  each(sides, side => `Battle/plate_${side}.png`, pieces.namePlate),
  ...[1, 2].map(row =>
    each(
      sides,
      side => `Battle/fans_${side}${row}.png`,
      side => fans(side, row),
    ),
  ),
);
