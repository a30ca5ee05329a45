/*
 * Pairs the paths of the training screens with their drawers. Fixed pictures stand in the first
 * table; emblem, classroom and desk are numbered by course.
 */
import { lettering, numbered, pictures } from '../declare';
import { plate } from '../ornaments';
import { assembly } from './Train/graduation';
import * as rooms from './Train/rooms';

/**
 * Has to agree with the rows of courses and emblems in rooms.ts: a fourth course without a row
 * there would make classroom and desk throw.
 */
const courses = 3;

export default pictures(
  {
    'Train/busy.png': () => plate('培训中', 'grape', 26),
    'Train/done.png': () => plate('已完成', 'mint', 24),
    'Train/hourglass.png': rooms.hourglass,
    'res/Image/Train/assembly.jpg': assembly,
    'res/Image/Train/breakTime.png': rooms.breakTime,
    'res/Image/Train/complete.png': lettering('培训完成', 'gold', 96),
    'res/Image/Train/morning.png': rooms.morning,
    'res/Image/Train/shut.png': rooms.shutRoom,
    'res/Image/Train/stage.png': rooms.stageFront,
    'res/Image/Train/vacant.png': rooms.vacantRoom,
  },
  numbered(courses, type => `Train/course_${type}.png`, rooms.emblem),
  numbered(courses, type => `res/Image/Train/room_${type}.png`, rooms.classroom),
  numbered(courses, type => `res/Image/Train/desk_${type}.png`, rooms.desk),
);
