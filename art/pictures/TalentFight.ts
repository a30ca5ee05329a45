/*
 * Ties the talents' medals and the parts of the club house to their paths; the house itself is
 * drawn in `floors`.
 */
import { pictures } from '../declare';
import { medal, ribbonWords } from '../ornaments';
import { quality } from '../palette';
import * as house from './TalentFight/floors';

/**
 * Read by id, so the order must stay.
 */
const talents = [
  '',
  'microphone',
  'brain',
  'high-voltage',
  'handshake',
  'money-with-wings',
  'flexed-biceps',
  'glowing-star',
];

/**
 * Medal tones go round six: id 5 takes `quality[6]`, id 6 takes `quality[1]`. Clubs repeat
 * likewise, 7 being 1 again, and need ids from 1 up, as 0 would look at place -1.
 */
export default pictures({
  'res/Image/Talent/img_#.png': id => medal(talents[id] ?? 'star', quality[1 + (id % 6)], 110),
  'res/Image/talent_fight/bgRes_#.png': id => house.clubs[(id - 1) % house.clubs.length](),

  'res/Image/TalentFight/talent_bg_001.jpg': house.vacant,
  'res/Image/TalentFight/night.jpg': house.night,
  'res/Image/TalentFight/street.png': house.street,
  'res/Image/TalentFight/shutter.png': house.shutter,
  'res/Image/TalentFight/snapshot.png': house.snapshot,
  'res/Image/TalentFight/won.png': () => ribbonWords('交友成功', 'rose', 'gold'),
  'TalentFight/unlit.png': house.unlit,
  'TalentFight/padlock.png': house.padlock,
  'TalentFight/awardSlot.png': house.awardSlot,
  'TalentFight/sign.png': house.sign,
  'TalentFight/kiosk.png': house.kiosk,
  'TalentFight/hearts.png': house.hearts,
});
