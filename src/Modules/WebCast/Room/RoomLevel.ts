import { getInstance, ViewUtil } from '../../../Common';
import { type Box, type Label, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { live_upgrade } from '../../Config/Tables';
import { growth } from '../../GrowSys/GrowSysManager';
import { guide } from '../../Guide/GuideManager';
import { sounds } from '../../Sound/SoundManager';
import { Tips } from '../../TipAlert/Tips';
import { giftRankings } from '../../WebCastRank/WebCastRankManager';
import { showGiftIcon } from '../View/giftPictures';
import type { PanelwebCastMain } from '../View/PanelwebCastMain';
import { room } from '../WebCastManager';
import { WebCastModel } from '../WebCastModel';
import { perHour } from './RoomIncome';
import { levelRow } from './rows';

const topLevel = 120;
/** Where the contribution's numbers end. */
const countEnd = 515;

const short = (amount: number) => GameStringUtil.GetMoneyFormatZh(amount);

/** The first thing that the room lacks for a level: `need` stands below the bar, `refusal` answers a tap. */
function obstacleTo({ level, power, contribute }: live_upgrade): { need: string; refusal: string } | null {
  if (Global.level < level) return { need: `要求主角到达${level}级`, refusal: '主角等级不足' };
  if (growth().fightPoint < power) return { need: `要求主角人气${power}`, refusal: '主角人气不足' };
  return room().contribute < contribute ? { need: '', refusal: '贡献度不足' } : null;
}

/** The own room's level, what it earns, and the way to the next one. */
export class RoomLevel {
  constructor(private view: PanelwebCastMain) {
    view.upBtn.on('click', this, this.clickUpBtn);
    // Drinks, cards and parties come and end at any time.
    view.timer.every(1000, this, this.showIncome);
  }

  initMyInfo() {
    const { view } = this;
    const { webCastLv } = room();
    view.myLv.text = webCastLv;
    this.showIncome();
    this.showProgress(levelRow(webCastLv + 1), webCastLv >= topLevel);
    this.showRank();
  }

  private showIncome() {
    const { webCastLv, addGold, addExp } = room();
    const period = levelRow(webCastLv)?.cd;
    this.view.moneyTxt.text = period ? perHour(addGold, period) : '';
    this.view.expTxt.text = period ? perHour(addExp, period) : '';
  }

  private showProgress(next: live_upgrade | null, isTop: boolean) {
    const { curExpTxt, maxExpTxt, expBar, needLv, needBox, upBtn, upRedPoint, maxImg } = this.view;
    const { contribute } = room();
    const obstacle = next && obstacleTo(next);
    maxExpTxt.text = next ? short(next.contribute) : ' ';
    maxExpTxt.x = countEnd - maxExpTxt.width;
    curExpTxt.text = isTop ? '' : `${short(contribute)}/`;
    curExpTxt.x = maxExpTxt.x - curExpTxt.width;
    curExpTxt.color = next && contribute >= next.contribute ? '#00ff00' : '#ffffff';
    expBar.setValue(next ? contribute / next.contribute : 1, true);
    needLv.text = obstacle?.need ?? '';
    needBox.visible = !!needLv.text;
    maxImg.visible = isTop;
    upBtn.visible = !!next && !isTop;
    // The data of the first room come after its screen.
    if (!obstacle && !upRedPoint.visible) this.view.timer.afterFrames(1, this, this.callLesson);
    upRedPoint.visible = !obstacle;
    upBtn.gray = !!obstacle;
  }

  private callLesson() {
    if (this.view.IsActive()) guide().onSubjectShown(this.view);
  }

  private showRank() {
    const { roomRankBox, roomRankTxt, rankGiftIcon } = this.view;
    const { liveRank, giftType } = room();
    const gift = liveRank ? giftRankings().getGiftId(giftType) : null;
    roomRankBox.visible = liveRank > 0;
    roomRankTxt.text = liveRank || '';
    showGiftIcon(gift, rankGiftIcon);
  }

  private clickUpBtn() {
    const next = levelRow(room().webCastLv + 1);
    if (!next) return;
    const obstacle = obstacleTo(next);
    if (obstacle) Tips.ShowTip(obstacle.refusal);
    else getInstance(WebCastModel).m_live_upgrade_tos();
  }

  /** The room has just risen: a panel compares its income before and now. */
  showUpLvView() {
    const { view } = this;
    const panel: Box = view.addChild(ViewUtil.CloneViewComp(ui.WebCast.Panel_WebCastMainUI, 'upLvView'));
    panel.visible = true;
    Tips.standAsideFor(panel);
    for (const [name, text] of Object.entries(comparison())) panel.findChild<Label>(name).text = text;

    Tween.from(panel, { scaleX: 0.4, scaleY: 0.4 }, 260, { ease: 'backOut' });
    Tween.from(panel.findChild('curLvTxt'), { scaleX: 2.6, scaleY: 2.6 }, 420, { ease: 'backOut' });
    // It fades late, so that it can be read.
    Tween.to(panel, { alpha: 0 }, 1000, { delay: 500, ease: part => part ** 6, done: () => this.endPanel(panel) });
    this.clearStage();
    view.lvSK.play('play', false);
    view.streamer.act('win');
    sounds().PlaySound(EnumSoundType.OccupationPromote);
  }

  /** For a moment there are only the streamer and the news. */
  private clearStage() {
    const { dimmer, controls } = this.view;
    dimmer.alpha = 0.7;
    controls.alpha = 0;
    Tween.to(dimmer, { alpha: 0 }, 500, { delay: 1100, replace: true });
    Tween.to(controls, { alpha: 1 }, 500, { delay: 1100, replace: true });
  }

  private endPanel(panel: Box) {
    panel.destroy();
    this.initMyInfo();
  }
}

/** By the names of the panel's texts. */
function comparison(): Record<string, string> {
  const { webCastLv, addGold, addExp } = room();
  const [lastExp, lastGold] = room().getPreExpAndGold(webCastLv);
  const period = levelRow(webCastLv)?.cd;
  const income = (amount: number) => (period ? perHour(amount, period) : '');
  return {
    lastLvTxt: `Lv.${webCastLv - 1}`,
    curLvTxt: `Lv.${webCastLv}`,
    lastGoldTxt: income(lastGold),
    curGoldTxt: income(addGold),
    lastExpTxt: income(lastExp),
    currExpTxt: income(addExp),
  };
}
