/*
 * Shows the wall of slots and the contests for them. Where a state needs another holder, a running
 * battle or a full store, the server's slots are changed before the game enters. The steps then
 * build on each other: a page of the wall, a slot on it, a contest, the window with its result,
 * and what follows once that is closed.
 */
import { type Slot, slotsOf } from '../../../server/contests/slots';
import { set } from '../../engine';
import { BillboardFightFail } from '../../Modules/Billboard/View/BillboardFightFail';
import { BillboardFightSucc } from '../../Modules/Billboard/View/BillboardFightSucc';
import { BillboardView } from '../../Modules/Billboard/View/BillboardView';
import { SceneMain } from '../../Modules/MainUI/View/SceneMain';
import { contestSlot, openSlot, openWall } from '../battleSteps';
import type { Visit } from '../entry';
import { answerAlert, pass, previews, see, touch, until } from '../preview';

const slot = (page: number, name: string) => async () => {
  await openWall(page);
  await openSlot(name);
};

/**
 * Makes a `before` that overwrites only the fields that `change` returns. Times are given from the
 * role's `now`, so `now + 50` still lies ahead whatever the date; an id that no slot has changes
 * nothing.
 */
const changed =
  (id: number, change: (now: number) => Partial<Slot>) =>
  ({ role }: Visit) => {
    for (const one of slotsOf(role)) if (one.row.id === id) set(one, change(role.now));
  };

const contested = changed(101, now => ({ battle: now + 50 }));
const filled = changed(203, () => ({ claimed: 0 }));
/**
 * Protection goes together with the holder, so that an empty slot keeps no trace of the last one.
 */
const vacated = (id: number) => changed(id, () => ({ holder: 0, protect: 0 }));

async function awards() {
  await openWall();
  await touch('我的收益');
}

async function challengeTheBest() {
  // `slot` only makes the step; the second pair of brackets runs it.
  await slot(1, '首页头条')();
  await touch('争夺');
}

async function win() {
  await openWall();
  await contestSlot('新秀橱窗');
  // Passes over the fight itself, so that the window with the result can be awaited next.
  await pass(25);
  await see(BillboardFightSucc);
}

export default previews({
  wall: { before: contested, show: () => openWall() },
  vacancy: {
    before: vacated(102),
    show: () => openWall(),
  },
  channels: () => openWall(2),
  lastPage: { before: changed(301, now => ({ battle: now + 50, protect: now + 500 })), show: () => openWall(3) },
  rival: slot(1, '新秀橱窗'),
  protected: slot(1, '热门推荐'),
  contested: { before: contested, show: slot(1, '首页头条') },
  vacant: slot(2, '游戏频道'),
  own: slot(2, '户外频道'),
  full: { before: filled, show: slot(2, '户外频道') },
  fullOnWall: { before: filled, show: () => openWall(2) },
  tooWeak: challengeTheBest,
  async buyCard() {
    await touch((await openWall()).clickArea);
  },
  won: win,
  async lost() {
    await challengeTheBest();
    // This slot's holder is stronger, so an alert stands between the touch and the battle.
    // `tooWeak` stops at it; here it has to be answered.
    await answerAlert(/当前人气较低/);
    await pass(25);
    await see(BillboardFightFail);
  },
  async awards() {
    await win();
    // `win` ends with the result still open, and the wall's button is reached only after it is
    // confirmed.
    await touch('确定');
    await touch('我的收益');
  },
  async inTheCity() {
    await win();
    await touch('确定');
    await touch((await see(BillboardView)).btn_close);
    // The name in the city may follow the closing of the wall with a delay, so the text itself is
    // awaited.
    await until(() => SceneMain.instance?.billboardText.text === '星梦');
  },
  noAwards: {
    // Clears the awards already stored and also the holder of slot 203, so that neither is left to
    // show.
    before(visit) {
      visit.role.slotAwards = [];
      vacated(203)(visit);
    },
    show: awards,
  },
});
