import { StringUtil } from '../../../Common';
import { type Box, type List, type Picture, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { rowsOf } from '../../Config/rowsOf';
import type { Award, checkpoint } from '../../Config/Tables';
import { growth } from '../../GrowSys/GrowSysManager';
import { runsPerBigSweep, StageType, starsPerStage } from '../enums';
import { stages } from '../PVEManager';
import { isFight, stageRow } from '../stageRows';
import { fillWithAwards } from './fillWithAwards';
import { warnIfWeak } from './warnIfWeak';

const awardScale = 0.85;
const enterX = { alone: 290, besideSweeps: 480 };
const powerColor = { short: '#d82121', enough: '#ffe56d' };

const short = (amount: number) => GameStringUtil.GetMoneyFormatZh(amount);

/** What a stage asks and what it brings, with the ways to play it. */
export class PopStageInfo extends ui.PVE.Pop_StageInfoUI {
  declare awardList: List<Award, Box>;
  curStageId = 0;

  override onInit(stageId: number) {
    const row = stageRow(stageId);
    if (!row) return this.close();
    this.curStageId = stageId;
    this.btnClose.on('click', this, this.close, [true]);
    this.btnEnterGame.on('click', this, this.askToEnter, [row]);
    this.btnSweep.on('click', this, this.OnSweep, [1]);
    this.btnSweep10.on('click', this, this.OnSweep, [runsPerBigSweep]);
    this.ShowStageInfo(row);
    this.ani1.play(0, false);
  }

  private ShowStageInfo(row: checkpoint) {
    const stars = stages().starsOf(row.id);
    const canSweep = stars >= starsPerStage && row.stageType !== StageType.Story;
    this.imgStage.skin = row.pveImgStage;
    this.textStageName.text = row.stageName;
    this.textStageDescript.innerHTML = StringUtil.Str2ColorCode(row.descript);
    this.textConsume.text = String(row.cost_energy);
    this.showRunsLeft();
    this.textAwards.text = stars ? '通关奖励' : '首通奖励';
    fillWithAwards(this.awardList, stars ? row.awardList : row.firstAwardList, awardScale);
    this.btnSweep.visible = this.btnSweep10.visible = canSweep;
    this.btnEnterGame.x = canSweep ? enterX.besideSweeps : enterX.alone;

    for (const node of [this.ptTxt, this.textLeftTimes, this.box_exp, this.textExecPower, this.starBox]) {
      node.visible = isFight(row);
    }
    if (!isFight(row)) return;
    this.showGains(row);
    this.showPower(row);
    this.showStars(stars);
  }

  /** Also when a new day begins. */
  showRunsLeft() {
    const limit = stageRow(this.curStageId)?.fight_times ?? 0;
    const runsToday = stages().GetStageStatusById(this.curStageId)?.fight_times ?? 0;
    this.textLeftTimes.text = `${limit - runsToday}/${limit}`;
  }

  private showGains({ reward_value }: checkpoint) {
    const level = rowsOf('level').find(({ level }) => level === Global.level);
    this.textExp.text = short((level?.base_exp ?? 0) * reward_value);
    this.txtGold.text = short((level?.base_gold ?? 0) * reward_value);
  }

  private showPower({ recommendExec }: checkpoint) {
    const { fightPoint } = growth();
    const color = fightPoint < recommendExec ? powerColor.short : powerColor.enough;
    const compared = `<${color}>(${short(fightPoint)}/${short(recommendExec)})</>`;
    this.textExecPower.innerHTML = StringUtil.Str2ColorCode(`推荐人气：${compared}`);
  }

  private showStars(stars: number) {
    for (let i = 0; i < starsPerStage; i++) {
      const star: Picture = this.starBox.findChild(`Star${i + 1}`);
      star.skin = i < stars ? 'PVENew/tp_013.png' : 'PVENew/tp_012.png';
      if (i >= stars) continue;
      star.scaleX = star.scaleY = 0;
      Tween.to(star, { scaleX: 1, scaleY: 1 }, 400, { ease: 'quintOut', delay: 400 + 100 * i });
    }
  }

  private askToEnter(row: checkpoint) {
    if (!stages().checkLevelEnough(row)) return;
    if (stages().GetEnergy() < row.cost_energy) stages().checkBuyEnergy();
    else warnIfWeak(row, () => this.EnterGame());
  }

  EnterGame() {
    // It may have been closed behind the question.
    if (!this.destroyed && stages().EnterGame(this.curStageId)) this.close();
  }

  OnSweep(count: number) {
    if (stages().SweepWithStageID(this.curStageId, count)) this.close();
  }
}
