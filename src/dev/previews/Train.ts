/*
 * Shows the training centre, the choice of pupils, the courses and the results. Every entry starts
 * from the open centre; helpers then touch a text or an empty slot, and preparation in `before`
 * decides what the centre holds.
 */
import { set } from '../../engine';
import { SingleTrainCompleteView } from '../../Modules/Train/View/resultViews';
import type { Visit } from '../entry';
import { pass, previews, see, touch, touchOutside } from '../preview';
import { choosePupil, openTraining, touchEmptySlot } from '../trainSteps';

async function tap(words: string) {
  await openTraining();
  await touch(words);
}

const pupils = () => openTraining().then(touchEmptySlot);

async function course(name: string) {
  await openTraining();
  // `choosePupil` runs first, as an argument, and gives the view in which the course is touched.
  await touch(name, await choosePupil('糖糖'));
}

function allHaveEnded({ role }: Visit) {
  // Copies the first training under another index and card, so the role must have one already.
  role.trainings.push({ ...role.trainings[0], index: 3, card_id: 2002, type: 1 });
  // Ending exactly now makes all of them ready to be collected together.
  for (const training of role.trainings) training.etime = role.now;
}

export default previews({
  centre: openTraining,
  locked: async () => (await openTraining()).slotList.scrollTo(3),
  pupils,
  noPupils: {
    // Used for its effect: `set` changes each card in place.
    before: ({ role }) => role.cards.map(card => set(card, { mng_lv: 20, mng_exp: 0 })),
    show: pupils,
  },
  selfStudy: { show: () => course('自习'), after: 2 },
  masterClass: { show: () => course('名师班'), after: 2 },
  endEarly: () => tap('终止交往'),
  result: () => tap('完成交往'),
  results: { before: allHaveEnded, show: () => tap('一键完成'), after: 4 },
  async offer() {
    await tap('完成交往');
    await see(SingleTrainCompleteView);
    await pass(1);
    await touchOutside();
  },
});
