/*
 * Binds the paths of the career planning screen to the functions that draw them, nearly all from
 * the room module. Functions that need arguments are wrapped, while plan, emblem and goalBadge are
 * handed over bare because they take the number standing for # in their paths.
 */
import { pictures } from '../declare';
import { plate } from '../ornaments';
import { arrow, emblem, goal, goalBadge, light, plan, planner, reached, room, tab } from './CyberCelebrity/room';

export default pictures({
  'res/Image/strategy/room.jpg': room,
  'res/Image/strategy/light.png': light,
  'res/Image/strategy/planner.png': planner,
  'res/Image/strategy/goal.png': goal,
  'res/Image/strategy/reached.png': reached,
  'res/Image/strategy/desc_#.png': plan,
  'res/Image/strategy/icon_#.png': emblem,
  'res/Image/strategy_goal/icon_#.png': goalBadge,
  'CyberCelebrity/tab.png': () => tab('#4a3a86', '#2f2266', '#6a58b0'),
  'CyberCelebrity/tab_on.png': () => tab('#ff7fc0', '#8a4fd8', '#ffd76a'),
  'CyberCelebrity/arrow.png': arrow,
  'CyberCelebrity/claimed.png': () => plate('已领取', 'mint', 26),
  'CyberCelebrity/active.png': () => plate('已激活', 'mint', 36),
});
