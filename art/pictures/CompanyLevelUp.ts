/*
 * Ties the paths of the level-up pictures to the house drawings and to icon buttons made in place.
 * The storeys are not listed by hand: their number is the length of the storeys list, so one added
 * there gets a path too.
 */
import { numbered, pictures, sign } from '../declare';
import { iconButton } from '../ornaments';
import { balloons, bow, friends, ribbon, square, storey, storeys } from './CompanyLevelUp/house';

export default pictures(
  {
    'res/Image/Background/bg_01.jpg': square,
    'res/Image/CompanyLevelUp/friends.png': friends,
    'res/Image/CompanyLevelUp/balloons.png': balloons,
    'CompanyLevelUp/ribbon.png': ribbon,
    'CompanyLevelUp/bow.png': bow,
    'CompanyLevelUp/works.png': sign('building-construction'),
    'CompanyLevelUp/btnDetail.png': () => iconButton('clipboard', 'sky'),
    'CompanyLevelUp/btnLevelUp.png': () => iconButton('hammer-and-wrench', 'gold'),
    'CompanyLevelUp/btnSpeedUp.png': () => iconButton('rocket', 'mint'),
    'CompanyLevelUp/btnAppoint.png': () => iconButton('necktie', 'rose'),
  },
  numbered(storeys.length, n => `res/Image/CompanyLevelUp/storey_${n}.png`, storey),
);
