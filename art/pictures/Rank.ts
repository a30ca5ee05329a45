/*
 * Ties the output path of each ranking picture to the function or sign that makes it, adding
 * numbered sets for places and posters taken from the rankings table.
 */
import { RankActivity } from '../../tables/rankings';
import { each, lettering, numbered, pictures, sign } from '../declare';
import { crown, nobody, placeMedal, step, trophy } from '../honours';
import { gallery } from './Rank/gallery';
import { admirers, hall, honourBar, pedestal, searchlight, shrine } from './Rank/hall';
import { poster, raceSky, rocket } from './Rank/race';

/**
 * Several activities may share a `rankId`; the set leaves one poster for each. A new ranking in
 * the table gets its poster without a change here.
 */
export default pictures(
  {
    'Rank/boy.png': sign('male-sign'),
    'Rank/gril.png': sign('female-sign'),
    'Rank/nobody.png': nobody,
    'Rank/noCup.png': () => trophy(4),

    'res/Image/Rank/hall.jpg': hall,
    'res/Image/Rank/gallery.png': gallery,
    'RankHall/searchlight.png': searchlight,
    'RankHall/worshipped.png': lettering('膜拜成功', 'gold'),
    'res/Image/Rank/shrine.jpg': shrine,
    'res/Image/Rank/admirers.png': admirers,

    'res/Image/Rank/event_bg_event1.jpg': raceSky,
    'res/Image/Rank/rocket.png': rocket,
  },
  each([...new Set(RankActivity.map(({ rankId }) => rankId))], id => `res/Image/Rank/poster_${id}.png`, poster),
  numbered(3, n => `Rank/rank_icon${n}.png`, placeMedal),
  numbered(3, n => `Rank/rank_under_${n}.png`, honourBar),
  numbered(3, n => `Rank/crown_${n}.png`, crown),
  numbered(3, n => `Rank/step_${n}.png`, step),
  numbered(3, n => `RankHall/pedestal_${n}.png`, pedestal),
);
