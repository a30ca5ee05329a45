/** Somebody who follows the hand and the task bar, and on the screens that they lead to touches what stands out. */
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { views } from '../../src/Core/View/UIManager';
import { pass, shown, textOf, touch } from '../../src/dev/play';
import { clock, pointer, type Sprite } from '../../src/engine';
import { CardNewRoleView } from '../../src/Modules/Card/View/CardNewRoleView';
import { PanelCardView } from '../../src/Modules/Card/View/PanelCardView';
import { ComicView } from '../../src/Modules/Comic/View/ComicView';
import { Panel_Equip } from '../../src/Modules/Equipment/View/Panel_Equip';
import { getNode, getRect, middleOf } from '../../src/Modules/Guide/targets';
import { MissionState } from '../../src/Modules/Mission/enums';
import { missions } from '../../src/Modules/Mission/MissionManager';
import { NewspaperPopView } from '../../src/Modules/Newspaper/View/NewspaperPopView';
import { PropPopView } from '../../src/Modules/Newspaper/View/PropPopView';
import { OperaManager } from '../../src/Modules/Opera/OperaManager';
import { OperaView } from '../../src/Modules/Opera/View/OperaView';
import { player } from '../../src/Modules/Player/PlayerManager';
import { OpenFunction } from '../../src/Modules/Player/View/OpenFunction';
import { PopStageInfo } from '../../src/Modules/PVE/View/PopStageInfo';
import { PVEOperaOverView } from '../../src/Modules/PVE/View/PVEOperaOverView';
import { PVEStageOverView } from '../../src/Modules/PVE/View/PVEStageOverView';
import { PVEStageView } from '../../src/Modules/PVE/View/PVEStageView';
import { AwardsView } from '../../src/Modules/TipAlert/View/AwardsView';
import { upperPanel } from '../../src/Modules/UIUpPanel/UIUpperPanelManager';
import { PanelGiftBox } from '../../src/Modules/WebCast/View/PanelGiftBox';
import { PanelwebCastMain } from '../../src/Modules/WebCast/View/PanelwebCastMain';
import { PanelWebCastActivity } from '../../src/Modules/WebCastActivity/View/PanelWebCastActivity';
import { PanelWebCastActivityComplete } from '../../src/Modules/WebCastActivity/View/PanelWebCastActivityComplete';
import { PanelPrimp } from '../../src/Modules/WebCastPrimp/View/PanelPrimp';
import { PanelPrimpPopView } from '../../src/Modules/WebCastPrimp/View/PanelPrimpPopView';

type Choice = Sprite | null | undefined;
type Habit = (screen: Sprite) => Choice;

const task = () => missions().GetMainTask();
const isDone = () => task()?.state === MissionState.done;
const saying = (words: RegExp, within: Sprite) => shown(within).findLast(node => words.test(textOf(node)));
const ifShown = (node: Choice) => (node && shown().includes(node) ? node : null);
/** No notice passes over it, and no window is still on its way. */
function isFree(node: Sprite) {
  const area = getRect(node);
  return !!area && shown(node).includes(pointer.hit(middleOf(area).x, middleOf(area).y));
}

const roomButton = () => getNode(upperPanel().BottomBtnsUI, 'Btn');

const on =
  <T extends Sprite>(kind: new () => T, choose: (screen: T) => Choice): Habit =>
  screen =>
    screen instanceof kind ? choose(screen) : null;

/** Other screens, such as fights and shows, are only watched. */
const habits = [
  on(AwardsView, awards => awards.imgBlackMask),
  on(OpenFunction, news => news),
  on(NewspaperPopView, paper => paper.btn_click),
  on(PropPopView, keepsake => keepsake.btn_gain),
  on(OperaView, story => story.img_end),
  on(ComicView, comic => comic),
  on(CardNewRoleView, reveal => reveal.closeBtn),
  on(PVEOperaOverView, curtain => curtain.img_mask),
  on(PVEStageOverView, result => result.closeMask),
  on(PopStageInfo, info => info.btnEnterGame),
  on(PVEStageView, map => map.m_mainTaskBar.mainTaskBg),
  on(PanelwebCastMain, room => room.m_mainTaskBar.mainTaskBg),
  on(PanelGiftBox, box => (isDone() ? box.btnClose : box.getGiftBtn.disabled ? null : box.getGiftBtn)),
  on(PanelPrimp, ({ closeBtn, itemList }) => (isDone() ? closeBtn : saying(/^(激活|升星)$/, itemList))),
  on(PanelPrimpPopView, dress => (isDone() ? dress.btnReturn : saying(/^(激活|升星)$/, dress))),
  on(PanelCardView, ({ cardOverView, btnClose }) =>
    isDone()
      ? (ifShown(getNode(cardOverView, 'BtnReturn')) ?? btnClose)
      : getNode(cardOverView, 'ViewStack/item1/Exp/LevelUpBox/BtnUpgrade'),
  ),
  on(Panel_Equip, ({ ChildView }) => (isDone() ? roomButton() : getNode(ChildView, 'BtnMaintain'))),
  on(PanelWebCastActivity, programme => getNode(programme, 'liveList/cells/0/btnGet')),
  on(PanelWebCastActivityComplete, grade => grade.btnCancel),
];

/** What the player would touch now. */
function nextChoice(): Choice {
  const awards = shown(LayerManager.UIMessage).find(node => node instanceof AwardsView);
  const popUp = awards ?? LayerManager.UIPop.children.at(-1);
  const awaitsPopUp = player().isShowPoping || OperaManager.playing;
  const top = popUp ?? (awaitsPopUp ? null : views().getCurrentView());
  if (!top || views().loadingView) return null;
  const choice = ifShown(habits.map(habit => habit(top)).find(Boolean));
  return choice && isFree(choice) ? choice : null;
}

/** Touches something if the screen calls for it, and lets a second pass in a few long frames. */
export async function makeMove(beforeTouch: () => void) {
  const choice = nextChoice();
  if (choice) {
    beforeTouch();
    await touch(choice);
  }
  for (let frame = 0; frame < 4; frame++) {
    clock.step(250, false);
    await pass(0.01);
  }
}
