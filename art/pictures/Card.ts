/*
 * Pairs the paths of the card pictures with the functions that draw them. The first table holds
 * fixed paths and paths with a `#`, whose function gets an id; the `each` calls go through
 * `tables.card`, take the file name from the row and draw from its columns. Close-ups, whole
 * figures, settings and mottos go through `portraitOf`, which throws for an unknown card, so a new
 * row needs its portrait first.
 */
import { tables } from '../../tables';
import { each, pictures } from '../declare';
import { down, drawing, edged, rect } from '../drawing';
import { fullFigure } from '../figures/figure';
import { wordPicture } from '../fonts';
import { fitted, medal, plate, rankTone } from '../ornaments';
import { quality, shade } from '../palette';
import { stranger, streamer } from '../people';
import { closeUp, settingOf, wholeFigure } from './Card/portrait';
import { portraitOf } from './Card/portraits';
import { beam, reveal, revealStage } from './Card/reveal';
import { employee } from './OrderOffice/skeletons';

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
  402: 'sailboat',
  403: 'party-popper',
  404: 'crescent-moon',
  405: 'compass',
};

/**
 * In this first table `quality` is the list of tones; in the callbacks further down that
 * destructure it, it is the row's own number, which picks from `rankTone`. The remainder keeps a
 * skill's tone between 2 and 5: skill 203 gets 2 + 3 = 5. A skill without an icon gets sparkles.
 */
export default pictures(
  {
    'res/Image/Card/beam.png': beam,
    'res/Image/Card/revealStage.jpg': revealStage,
    'res/Image/Card/standing_#.png': id => fullFigure(streamer(id), false),
    'res/Image/Card/hero112.png': () => fullFigure(stranger('Card/hero112', false), false),
    'res/Image/CardTag/bg_#.png': id =>
      drawing(96, 36, rect(1, 1, 94, 34, down(shade(quality[id % 7], 0.3), quality[id % 7]), 17, edged('#fff', 2)), {
        grid: '17,20,17,20',
      }),
    'res/Image/card/icon_#.png': id => closeUp(streamer(id), portraitOf(id), 112, 270),
    'res/Image/card_skill/skillIcon_#.png': id => medal(skillIcons[id] ?? 'sparkles', quality[2 + (id % 4)]),
    'res/DragonBones/Huode/renwuhuode.sk': reveal,
    'res/DragonBones/card/roleSkPath_#.sk': id => employee(streamer(id)),
  },
  each(
    tables.card,
    card => `res/Image/Card/${card.avatar}.png`,
    ({ id }) => closeUp(streamer(id), portraitOf(id), 170, 370),
  ),
  each(
    tables.card,
    card => `res/Image/Card/${card.bigImg}.png`,
    ({ id }) => wholeFigure(streamer(id), portraitOf(id)),
  ),
  each(
    tables.card,
    card => `res/Image/Card/setting_${card.id}.jpg`,
    ({ id }) => settingOf(portraitOf(id)),
  ),
  each(
    tables.card,
    card => `res/Image/Card/${card.name_icon}.png`,
    ({ name, quality }) => fitted(wordPicture(name, rankTone[quality], 68), 300, 100),
  ),
  each(
    tables.card,
    card => `res/Image/Card/${card.desc_icon}.png`,
    ({ id, quality }) => fitted(plate(portraitOf(id).motto, rankTone[quality], 28), 360, 50),
  ),
  each(
    tables.card,
    card => `res/Image/Package/${card.avatar}.png`,
    ({ id }) => closeUp(streamer(id), portraitOf(id), 128, 270),
  ),
);
