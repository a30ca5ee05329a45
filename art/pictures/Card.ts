import { tables } from '../../tables';
import { each, pictures, piece } from '../declare';
import { down, drawing, icon, place, rect, text } from '../drawing';
import { bust, fullFigure, head } from '../figures/figure';
import { wordPicture } from '../fonts';
import { iconPicture } from '../icons';
import { cardBack, fitted, medal, plate, rankTone } from '../ornaments';
import { gloss, quality, shade } from '../palette';
import { stranger, streamer } from '../people';
import { nameOf, rowOf } from '../rows';
import { figureSkeleton, heights } from '../skeletons/figure';
import { reveal } from './Card/skeletons';

const skillIcons: Record<number, string> = {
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

export default pictures(
  {
    'Card/kaipaizhaopin.png': recruitCard,
    'Card/py031.png': piece('money'),
    'Card/py032.png': piece('card_mist'),
    'res/Image/Card/head135.png': () => head(stranger('Card/head135'), 128),
    'res/Image/Card/hero112.png': () => fullFigure(stranger('Card/hero112', false), false),
    'res/Image/Card/hero132.png': () => fullFigure(stranger('Card/hero132', true), false),
    'res/Image/CardTag/bg_#.png': id =>
      drawing(
        96,
        36,
        rect(1, 1, 94, 34, down(shade(quality[id % 7], 0.3), quality[id % 7]), 17, 'stroke="#fff" stroke-width="2"'),
        { grid: '17,20,17,20' },
      ),
    'res/Image/card/atkBulletPath_#.png': id => iconPicture(['musical-note', 'red-heart', 'star', 'rose'][id % 4], 64),
    'res/Image/card/icon_#.png': id => head(streamer(id), 112),
    'res/Image/card_skill/skillIcon_#.png': id => medal(skillIcons[id] ?? 'sparkles', quality[2 + (id % 4)]),
    'res/DragonBones/Huode/renwuhuode.sk': reveal,
    'res/DragonBones/card/roleSkPath_#.sk': id => figureSkeleton(streamer(id), heights.fight),
  },
  each(
    tables.card,
    card => `res/Image/Card/${card.avatar}.png`,
    ({ id }) => bust(streamer(id), 170, 170, 290),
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
);
