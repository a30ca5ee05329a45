/*
 * Shows the contest hall filled, empty, scrolled or counting down, then what opens from its doors,
 * and the results of a duel. Nearly all scenes enter the hall first and then touch or scroll what
 * the entering returned.
 */
import { set } from '../../engine';
import { contest } from '../../Modules/BusyCompetition/BusyCompetitionManager';
import { MsgUI_Award } from '../../Modules/BusyCompetition/View/MsgUI_Award';
import { watchDuel } from '../busyCompetitionDuel';
import { avatarsIn, enterHall, openHall, showResult } from '../busyCompetitionHall';
import { pass, previews, see, touch } from '../preview';

type Door = 'ImgShop' | 'BtnRabk' | 'BtnAwards' | 'BtnClose' | 'ImgIntro';

/**
 * Returns a step, so that nothing runs until the scene is shown. Passing `openHall` as `enter`
 * gives the empty variants, with the same touch.
 */
const behind =
  (door: Door, enter = () => enterHall()) =>
  async () =>
    touch((await enter())[door]);

const scrolledTo = (x: number) => async () => {
  const hall = await enterHall({ others: 3 });
  await pass(1);
  hall.Panel.scrollTo(x);
};

async function afterLoss(winner_id: number) {
  await enterHall();
  // Has to follow `enterHall`: `selfRole` is read without a check and would throw if it were still
  // missing.
  set(contest().selfRole!.bizUnit!, { streak: 0 });
  await showResult({ winner_type: 1, winner_id });
}

export default previews({
  hall: () => enterHall(),
  left: scrolledTo(0),
  right: scrolledTo(360),
  async menu() {
    await touch(avatarsIn(await enterHall({ others: 1 }))[1]._clickArea);
  },
  async menuInCorner() {
    const hall = await enterHall({ others: 1 });
    await pass(0.1);
    // Adding the scroll value keeps the avatar at the same place in the visible part, however far
    // the hall is scrolled: at a value of 200, x becomes 760.
    await touch(set(avatarsIn(hall)[1], { x: hall.Panel.hScrollBar.value + 560, y: 1140 })._clickArea);
  },
  countdown: { show: () => enterHall({ seconds: 8 }), after: 2.5 },
  empty: openHall,
  rules: behind('ImgIntro'),
  shop: behind('ImgShop'),
  shopEmpty: behind('ImgShop', openHall),
  ranking: behind('BtnRabk'),
  rankingEmpty: behind('BtnRabk', openHall),
  rewards: behind('BtnAwards'),
  async rewardTip() {
    await behind('BtnAwards', openHall)();
    await touch((await see(MsgUI_Award)).Award1.findChild('Item4/ImgIcon'));
  },
  quit: behind('BtnClose'),
  async won() {
    await watchDuel();
    // Waits out the duel, which is won at about 47 seconds, before the result is shown.
    await pass(52);
    await showResult();
  },
  // The winner's id alone tells these two apart: 7 is another contestant, 0 is nobody.
  lost: () => afterLoss(7),
  drawn: () => afterLoss(0),
});
