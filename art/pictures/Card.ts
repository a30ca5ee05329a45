import { tables } from '../../tables';
import { each, lettering, numbered, pictures, piece, sign } from '../declare';
import { down, drawing, icon, place, rect, text } from '../drawing';
import { fullFigure, head } from '../figures/figure';
import { wordPicture } from '../fonts';
import { iconPicture } from '../icons';
import { kit, rays } from '../kit';
import { cardBack, fitted, medal, plate, rank, rankColor, rankTone } from '../ornaments';
import { gloss, quality, shade } from '../palette';
import { stranger, streamer } from '../people';
import { nameOf, rowOf } from '../rows';
import { figureSkeleton, heights } from '../skeletons/figure';
import { recruit, reveal } from './Card/skeletons';

const skillIcons: Record<number, string> = {
  101: 'microphone',
  102: 'megaphone',
  103: 'glowing-star',
  201: 'racing-car',
  202: 'money-with-wings',
  203: 'graduation-cap',
  301: 'two-hearts',
  302: 'musical-notes',
  303: 'shield',
  304: 'fireworks',
  305: 'headphone',
  401: 'water-wave',
};

/** The way to new streamers, as a card among theirs. */
const recruitCard = () =>
  drawing(
    130,
    213,
    place(cardBack(3, 156, 220), 0, 0, 130, 213) +
      icon('busts-in-silhouette', 25, 46, 80) +
      text(65, 170, '招募主播', 26, '#fff', { rim: gloss.grape[2] }),
  );

const grades = ['r', 'sr', 'ssr', 'sp'];

export default pictures(
  {
    'Card/card_job_t1.png': lettering('内容部', 'rose'),
    'Card/card_job_t2.png': lettering('公关部', 'sky'),
    'Card/card_job_t3.png': lettering('策划部', 'grape'),
    'Card/card_puzzle.png': sign('puzzle-piece'),
    'Card/card_star.png': piece('star_on'),
    'Card/card_star2.png': piece('star_off'),
    'Card/fetter_off.png': sign('broken-chain'),
    'Card/fetter_on.png': sign('link'),
    'Card/halo_01.png': () => ({ ...rays('#fff1a8', 512), width: 256, height: 256 }),
    'Card/kaipaizhaopin.png': recruitCard,
    'Card/py031.png': piece('money'),
    'Card/py032.png': piece('card_mist'),
    'res/Image/Card/head135.png': () => head(stranger('Card/head135'), 128),
    'res/Image/Card/hero112.png': () => fullFigure(stranger('Card/hero112', false), false),
    'res/Image/Card/hero132.png': () => fullFigure(stranger('Card/hero132', true), false),
    'res/Image/Card/sxcg.png': lettering('升星成功', 'gold'),
    'res/Image/Card/szcg.png': lettering('升职成功', 'gold'),
    'res/Image/CardTag/bg_#.png': id =>
      drawing(
        96,
        36,
        rect(1, 1, 94, 34, down(shade(quality[id % 7], 0.3), quality[id % 7]), 17, 'stroke="#fff" stroke-width="2"'),
        { grid: '17,20,17,20' },
      ),
    'res/Image/card/atkBulletPath_#.png': id => iconPicture(['musical-note', 'red-heart', 'star', 'rose'][id % 4], 64),
    'res/Image/card/cardItemBg_#.png': q => cardBack(q, 156, 220),
    'res/Image/card/headBg_#.png': q => kit[`frame_${[0, 1, 2, 3, 4, 5][q] ?? 0}`](),
    'res/Image/card/icon_#.png': id => head(streamer(id), 112),
    'res/Image/card/imgHalo_#.png': q => rays(rankColor(q)[0], 400),
    'res/Image/card/imgQuality2_#.png': q => wordPicture(rank[q] ?? 'R', rankTone[q], 32),
    'res/Image/card/imgQuality_#.png': q => wordPicture(rank[q] ?? 'R', rankTone[q], 50),
    'res/Image/card/overViewBg_#.png': q => cardBack(q, 320, 460),
    'res/Image/card_skill/skillIcon_#.png': id => medal(skillIcons[id] ?? 'sparkles', quality[2 + (id % 4)]),
    'res/DragonBones/Card/kezhaomu_1.sk': () => recruit(true),
    'res/DragonBones/Card/kezhaomu_2.sk': () => recruit(false),
    'res/DragonBones/Huode/renwuhuode.sk': reveal,
    'res/DragonBones/card/roleSkPath_#.sk': id => figureSkeleton(streamer(id), heights.fight),
  },
  each(
    tables.card,
    card => `res/Image/Card/${card.avatar}.png`,
    ({ id }) => head(streamer(id), 128),
  ),
  each(
    tables.card,
    card => `res/Image/Card/${card.bigImg}.png`,
    ({ id }) => fullFigure(streamer(id), false),
  ),
  each(
    tables.card,
    card => `res/Image/Card/${card.name_icon}.png`,
    ({ id }) =>
      fitted(wordPicture(nameOf('card', id), rankTone[rowOf('card', id)?.quality ?? 5] ?? 'rose', 56), 250, 84),
  ),
  each(
    tables.card,
    card => `res/Image/Card/${card.desc_icon}.png`,
    ({ id }) => fitted(plate(['星光主播', '温柔电台', '元气担当', '控场高手'][id % 4], 'grape', 30), 180, 51),
  ),
  each(
    tables.card,
    card => `res/Image/Package/${card.avatar}.png`,
    ({ id }) => head(streamer(id), 128),
  ),
  numbered(
    4,
    n => `Card/card_${grades[n - 1]}.png`,
    n => cardBack(n + 1, 156, 220),
  ),
  numbered(
    4,
    n => `Card/card_s_${grades[n - 1]}.png`,
    n => wordPicture(rank[n + 1], rankTone[n + 1], 32),
  ),
);
