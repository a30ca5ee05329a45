import { numbered, pictures, sign } from '../declare';
import { balloons, bow, friends, ribbon, roundButton, square, storey, storeys } from './CompanyLevelUp/house';

export default pictures(
  {
    'res/Image/Background/bg_01.jpg': square,
    'res/Image/CompanyLevelUp/friends.png': friends,
    'res/Image/CompanyLevelUp/balloons.png': balloons,
    'CompanyLevelUp/ribbon.png': ribbon,
    'CompanyLevelUp/bow.png': bow,
    'CompanyLevelUp/works.png': sign('building-construction'),
    'CompanyLevelUp/btnDetail.png': () => roundButton('clipboard', 'sky'),
    'CompanyLevelUp/btnLevelUp.png': () => roundButton('hammer-and-wrench', 'gold'),
    'CompanyLevelUp/btnSpeedUp.png': () => roundButton('rocket', 'mint'),
    'CompanyLevelUp/btnAppoint.png': () => roundButton('necktie', 'rose'),
  },
  numbered(storeys.length, n => `res/Image/CompanyLevelUp/storey_${n}.png`, storey),
);
