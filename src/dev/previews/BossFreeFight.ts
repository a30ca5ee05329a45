/*
 * Looks at one free fight at set frames, thirty to the second: `course.met - 15` is half a second
 * before `course.met`.
 */
import { course, playFreeFight } from '../bossFreeFight';
import { previews } from '../preview';

const at = (frame: number) => ({ show: playFreeFight, after: frame / 30 });

export default previews({
  walkingIn: at(course.met - 15),
  blows: at(course.friendFalls - 58),
  oneDown: at(course.friendFalls + 55),
  end: at(course.end + 10),
});
