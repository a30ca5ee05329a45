/*
 * Shows the guide's lessons, each for a newcomer and each at a chosen step. One builder prepares
 * the role, meets the lesson and follows it as far as asked, so an entry is just a lesson, a step
 * count and a delay.
 */
import { followLesson, meet, prepareFor } from '../guideSteps';
import { type Preview, previews } from '../preview';

/** A lesson after so many of its steps. */
const lesson = (id: number, steps = 0, after = 1): Preview => ({
  as: 'newcomer',
  // The same id is used here and in `meet`. For instance, `lesson(109, 2, 0.8)` prepares and meets
  // 109, then follows two steps.
  before: ({ role }) => prepareFor(id, role),
  async show({ role }) {
    await meet(id, role);
    await followLesson(steps);
  },
  after,
});

export default previews({
  firstNews: lesson(100, 0, 4),
  room: lesson(101),
  income: lesson(101, 1),
  giftBox: lesson(101, 2),
  gifts: lesson(101, 3),
  collected: lesson(101, 4),
  taskBar: lesson(101, 5),
  curtainCall: lesson(102),
  claim: lesson(102, 1),
  power: lesson(103),
  firstFight: lesson(103, 1),
  roomLevel: lesson(104),
  recruit: lesson(105),
  levelUp: lesson(106),
  levelled: lesson(106, 1),
  microphone: lesson(107),
  wear: lesson(107, 1),
  worn: lesson(107, 2),
  cityButton: lesson(108),
  city: lesson(109),
  wayBack: lesson(109, 1),
  stroll: lesson(109, 2, 0.8),
  umbrella: lesson(109, 3),
  promotion: lesson(110),
  soulMates: lesson(111),
  guild: lesson(112),
  present: lesson(120),
  sign: lesson(120, 1),
  companyNews: lesson(121, 0, 4),
  player: lesson(122),
  carNews: lesson(123, 0, 4),
  radioNews: lesson(124, 0, 4),
});
