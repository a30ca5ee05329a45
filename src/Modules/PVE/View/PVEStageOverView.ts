import { bus } from '../../../Common';
import { type Box, type List, Sequence, type Sprite, set } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { WinEffects } from '../../Animation/WinEffects';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType, GoodsType, PlayerCommonState } from '../../Common/enums';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { GuideFightStep } from '../../Guide/enums';
import { guide } from '../../Guide/GuideManager';
import type { m_fight_dungeon_end_toc, p_awards } from '../../Net/Proto';
import { OperaManager } from '../../Opera/OperaManager';
import { mergedAwards } from '../../Package/mergedAwards';
import { CommonItem } from '../../Package/View/CommonItem';
import { player } from '../../Player/PlayerManager';
import { Figure } from '../../Player/View/Figure';
import { sounds } from '../../Sound/SoundManager';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { stages } from '../PVEManager';
import { Advice, FailupItem } from './FailupItem';

const starWays = [
  { from: { x: 194, y: 188 }, to: { x: 200, y: 231 } },
  { from: { x: 360, y: 140 }, to: { x: 359, y: 188 } },
  { from: { x: 531, y: 189 }, to: { x: 518, y: 222 } },
];
const timeLineTime = 500;
const awardsX = { from: -550, to: 194 };
const grid = { columns: 4, rows: 2, gap: 10, scaleOfTwoRows: 0.78 };

const short = (amount: number) => GameStringUtil.GetMoneyFormatZh(amount);
const scaled = (scale: number) => ({ scaleX: scale, scaleY: scale });

/** What a fight has brought: stars and awards, or advice for the next try. */
export class PVEStageOverView extends ui.PVE.Panel_PVEStageOverUI {
  declare awardList: List<p_awards, Box>;
  private effects = new WinEffects(this.animatorWin1, this.animatorWin2);
  private winner = this.podium.addChild(new Figure());
  private stars = [this.Star1, this.Star2, this.Star3].map(node => ({ node, flight: new Sequence() }));
  private awardsArrival = new Sequence();
  /** The result shows only after the story of a lesson. */
  private waitsForStory = false;

  override onInit() {
    new FailupItem(this.failUpBox1, Advice.LevelCard, () => this.OnReturn());
    new FailupItem(this.failUpBox2, Advice.AdvanceCard, () => this.OnReturn());
    this.closeMask.on('click', this, this.OnReturn, [true]);
    this.btn_winAgain.on('click', this, this.onAgainClick);
    this.btn_loseAgain.on('click', this, this.onAgainClick);
    this.btn_winNext.on('click', this, this.onNextClick);
    BaseItemRender.setListHandler(this.awardList, (cell, { id, count }) => itemIn(cell).SetData(id, count));
  }

  override onShow() {
    const result = stages().GetPveStageData();
    this.Win.visible = this.Lose.visible = false;
    bus().on(CommonEnum.EventKey_Oprea_end, this, this.onStoryEnd);
    bus().on(CommonEnum.EventKey_EndGuide, this, this.onLessonEnd);
    this.waitsForStory = !!result?.win && guide().onFightState(result.dungeon_id, GuideFightStep.Win);
    if (!this.waitsForStory) this.SetData();
    const hud = upperPanel();
    hud.ShowUpSystemBtnsUI(false);
    hud.ShowBottomSystemBtnUI(false);
    hud.ShowUpMonneyUI(false);
  }

  override onHide() {
    bus().off(CommonEnum.EventKey_Oprea_end, this, this.onStoryEnd);
    this.effects.stop();
    this.celebrating.stop();
    this.stopAnimation();
  }

  override onDispose() {
    this.stopAnimation();
  }

  /** After a lesson without a story, the result shows too. Such a lesson may be over before `onShow` is. */
  private onLessonEnd() {
    this.timer.afterFrames(1, this, () => OperaManager.playing || this.onStoryEnd());
  }

  private onStoryEnd() {
    if (this.waitsForStory) this.SetData();
  }

  SetData() {
    const result = stages().GetPveStageData();
    if (!result) return;
    this.Win.visible = result.win;
    this.Lose.visible = !result.win;
    if (result.win) this.SetSuccData(result);
    else this.SetFailData(result);
    player().PopNewCardTip();
  }

  private SetSuccData({ star, add_exp, items }: m_fight_dungeon_end_toc) {
    const awards = items ?? [];
    this.textExp.text = short(add_exp);
    this.textGold.text = short(awards.findLast(({ type }) => type === GoodsType.Gold)?.count ?? 0);
    this.showAwards(mergedAwards(awards.filter(({ type }) => type !== GoodsType.Gold && type !== GoodsType.Exp)));
    this.winner.update();
    this.effects.play();
    this.celebrating.play(0, true);
    this.winning.play();
    sounds().PlaySound(EnumSoundType.StageWin);
    this.PlayAnimation(star);
  }

  /** The list is as large as its awards, so that they stand in the middle. */
  private showAwards(awards: p_awards[]) {
    const columns = Math.min(awards.length, grid.columns);
    const rows = Math.min(Math.ceil(awards.length / grid.columns), grid.rows);
    if (awards.length) {
      this.awardList.width = (CommonItem.width + grid.gap) * columns;
      this.awardList.height = (CommonItem.height + grid.gap) * rows;
    }
    set(this.awardList, scaled(rows > 1 ? grid.scaleOfTwoRows : 1));
    this.awardList.array = awards;
    this.awardList.renderNow();
  }

  private SetFailData({ dungeon_id }: m_fight_dungeon_end_toc) {
    this.losing.play();
    sounds().PlaySound(EnumSoundType.StageFail);
    guide().onFightState(dungeon_id, GuideFightStep.Lost);
  }

  // The stars land one after the other, and then the awards arrive

  private PlayAnimation(starCount: number) {
    this.stopAnimation();
    this.stars.forEach(({ node, flight }, i) => {
      const { from, to } = starWays[i];
      set(node, { ...from, ...scaled(1.5), visible: false });
      if (i >= starCount) return;
      flight
        .to(node, { ...to, ...scaled(0.9) }, 200)
        .to(node, scaled(1.1), 100)
        .to(node, scaled(1), 100);
      this.timer.after(i * 100, node, launch, [node, flight]);
    });

    this.awardGo.x = awardsX.from;
    this.awardsArrival.to(this.awardGo, { x: awardsX.to }, timeLineTime / 3);
    for (const item of this.awardList.cells.map(itemIn)) {
      item.arrive();
      set(item, scaled(0));
      this.awardsArrival.to(item, scaled(1), timeLineTime / 3, 'elasticInOut');
    }
    this.timer.after(timeLineTime, this.awardsArrival, this.awardsArrival.play);
  }

  private stopAnimation() {
    this.timer.stop(this.awardsArrival, this.awardsArrival.play);
    this.awardsArrival.reset();
    for (const { node, flight } of this.stars) {
      this.timer.stop(node, launch);
      flight.reset();
    }
  }

  // Leaving

  /** Closes the result, even from beneath a screen that it has just opened. */
  OnReturn(checkPopviewShow = true) {
    this.close();
    if (!checkPopviewShow) return;
    // The awards have been seen here, and a new level shows after them.
    player().checkShowDelayLvUp();
    player().enterState(PlayerCommonState.Normal);
  }

  private onAgainClick() {
    if (stages().EnterGame(stages().GetCurFightStageId())) this.OnReturn(false);
  }

  private onNextClick() {
    stages().goToNextStage(() => this.OnReturn(false));
  }
}

function launch(star: Sprite, flight: Sequence) {
  star.visible = true;
  flight.play();
}

/** It grows from the middle of its cell. */
function itemIn(cell: Box) {
  const [x, y] = [CommonItem.width / 2, CommonItem.height / 2];
  return scriptOf(cell, () => cell.addChild(set(new CommonItem(), { x, y, pivotX: x, pivotY: y })));
}
