import type { Picture, SkeletonPlayer } from '../../../engine';
import { showPicture } from '../../Card/View/looks';
import { showFigure } from '../../JobAppointment/View/staff';

interface Classroom {
  room: Picture;
  pupil: SkeletonPlayer;
  desk: Picture;
}

/** A card at her desk in the room of a course: at work, or glad that it is done. */
export function showClassroom({ room, pupil, desk }: Classroom, type: number, cardId: number, isDone = false) {
  showPicture(room, `res/Image/Train/room_${type}.png`);
  showPicture(desk, `res/Image/Train/desk_${type}.png`);
  showFigure(pupil, cardId, isDone ? 'jieshao' : 'work');
}
