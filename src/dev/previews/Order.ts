import { getInstance, tell } from '../../Common';
import { type List, set } from '../../engine';
import { CommonEnum } from '../../Modules/Common/CommonEnum';
import { GrowSysManager } from '../../Modules/GrowSys/GrowSysManager';
import { orders } from '../../Modules/Order/OrderManager';
import { MsgUI_StageUp } from '../../Modules/Order/View/MsgUI_StageUp';
import { MsgUI_StageUpFail } from '../../Modules/Order/View/MsgUI_StageUpFail';
import { MsgUI_StageUpSucc } from '../../Modules/Order/View/MsgUI_StageUpSucc';
import { PanelOrderComplete } from '../../Modules/Order/View/PanelOrderComplete';
import type { PanelOrderProduct } from '../../Modules/Order/View/PanelOrderProduct';
import { ShareManager, shares } from '../../Modules/Share/ShareManager';
import { feedOrders } from '../OrderFeed';
import { showFalls } from '../orderOfficeFalls';
import { openOffice } from '../orderOfficeSteps';
import { type Preview, pass, previews, see, touch, until } from '../preview';

type Feed = ReturnType<typeof feedOrders>;
type Play = (screen: PanelOrderProduct, feed: Feed) => unknown;

const fighting = (row: number) => until(() => orders().MonsterData?.MonsterID === row);
const resize = (screen: PanelOrderProduct) => touch(screen.findChild('RolesUI/Btn1'));

/** The screen in a running fight, with the list as the sample role finds it: closed. */
const fed = (play: Play, after = 1, start: Partial<Pick<Feed, 'stage' | 'nth' | 'bossFate'>> = {}): Preview => ({
  after,
  async show() {
    const feed = set(feedOrders(), start);
    const screen = await openOffice();
    feed.play(screen);
    showFalls(screen._sceneAnimView);
    await pass(1);
    await play(screen, feed);
  },
});

async function callBoss(screen: PanelOrderProduct) {
  await touch(screen.BtnStageUp);
  await touch((await see(MsgUI_StageUp)).BtnStageUp);
  await fighting(1003);
}

const order = (id: number, seconds: number, then?: Play): Preview =>
  fed(async (screen, feed) => {
    await resize(screen);
    feed.start(id);
    await fighting(id);
    await pass(seconds);
    await then?.(screen, feed);
  });

export default previews({
  empty: openOffice,
  newcomer: { as: 'newcomer', show: async () => resize(await openOffice()) },
  closed: fed(() => {}),
  idle: fed(resize),
  employees: fed(async screen => {
    await resize(screen);
    await resize(screen);
  }),
  levelUp: fed(async screen => {
    await resize(screen);
    await pass(0.5);
    await touch(screen.findChild<List>('RolesUI/ListRole').cells[0].findChild('BtnLvUp1/Btn'));
  }, 0.35),
  fall: fed(screen => resize(screen).then(() => until(() => orders().inOrderDieAnim)), 0.5),
  mastered: fed(resize, 1, { nth: 21 }),
  levelLimit: fed(resize, 1, { stage: 5, nth: 21 }),
  boss: fed(callBoss, 12, { nth: 21, bossFate: 'timesOut' }),
  bossTimedOut: fed(screen => callBoss(screen).then(() => pass(20).then(() => see(MsgUI_StageUpFail))), 1.5, {
    nth: 21,
    bossFate: 'timesOut',
  }),
  bossBeaten: fed(screen => callBoss(screen).then(() => see(MsgUI_StageUpSucc)), 1.5, { nth: 21 }),
  mainOrder: order(101, 2),
  dailyOrder: order(2001, 3),
  breakthrough: order(3003, 20),
  countdown: order(2008, 24),
  start: order(2008, 0, screen => until(() => screen._panel_Timer._txtTime.text === '1')),
  limited: order(2008, 45),
  limitedExp: fed(async (_, feed) => {
    feed.start(2007);
    await touch(/^(否|取消前往)$/);
    await pass(42);
    orders().SetOrderInspireTimes(2007, 5);
  }),
  complete: order(3001, 0, () => see(PanelOrderComplete)),
  proficiency: fed(screen => resize(screen).then(() => screen.ShowProficientAnim(true)), 0.9),
  tip: fed(screen => screen.OnClickTip()),
  presents: fed(async screen => {
    const growth = set(getInstance(GrowSysManager), { getLevelBoxList: () => [10, 20] });
    shares().showOrderShareBtn(true);
    tell(CommonEnum.EventKey_RefreshLevelBox);
    Reflect.deleteProperty(growth, 'getLevelBoxList');
    ShareManager.showBtn = false;
    await resize(screen);
  }, 2),
});
