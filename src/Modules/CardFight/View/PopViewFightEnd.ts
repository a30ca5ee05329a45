import { clamp } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Sprite, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { config } from '../../Config/ConfigManager';
import type { m_fight_dungeon_end_toc } from '../../Net/Proto';
import { stageRow } from '../../PVE/stageRows';
import type { CardFightManager } from '../CardFightManager';
import { FightScoreWithCond } from '../CommonUse/FightScoreWithCond';
import { hpBar } from '../enums';
import { fightSetting } from '../settings';

/** By stars. */
const grades = [
  'CardFight/tp_1010_004.png',
  'CardFight/tp_1010_001.png',
  'CardFight/tp_1010_002.png',
  'CardFight/tp_1010_003.png',
];
const banners = {
  won: 'res/Image/CardFight/shougouchenggong.png',
  lost: 'res/Image/CardFight/shougoushibai.png',
};

/** Marks what the second and the third star ask for; the first comes with any win. */
class SldierWithCond extends FightScoreWithCond {
  override SetScoreCond(scores: number[]) {
    this._scoreCondCtrls.forEach((mark, i) => {
      const isShown = i > 0 && i < scores.length;
      mark.Show(isShown);
      if (!isShown) return;
      mark.Score = scores[i];
      mark.SetPosX(this.CountNumImageWidth(scores[i]));
    });
  }
}

/** How a fight has ended. A tap or a countdown leads on to the stage's result. */
export class PopViewFightEnd extends ui.CardFight.PopViewFightEndUI {
  private fight: CardFightManager;
  private outcome: m_fight_dungeon_end_toc;
  private secondsLeft = 0;

  override onInit(fight: CardFightManager, outcome: m_fight_dungeon_end_toc) {
    // The player may have left while it was loading.
    if (!fight.isAtOutcome) return this.close();
    this.fight = fight;
    this.outcome = outcome;
    this.on('click', this, this.OnClickContinueBtn);
  }

  override onShow() {
    const { win, star } = this.outcome;
    this.showSeconds(fightSetting('secondsAfterFight'));
    this.timer.every(1000, this, this.countDown);
    loadPicture(this.ImgWin, win ? banners.won : banners.lost);
    this.ImgSliderState.skin = grades[clamp(star, 0, grades.length - 1)];
    this.rays.visible = win;
    this.showBoss();
    this.showHp();
    slideIn(this.ImgWin, [-360, 380, 361], 0);
    slideIn(this.NodeInfo, [-720, 12, 0], 50);
    this.stamping.play();
    if (win) this.turning.play(0, true);
  }

  private showBoss() {
    const boss = config().GetConfigByIdAync('Character', this.fight.mapData?.characterID ?? 0);
    this.BossInfo.visible = !!boss;
    if (!boss) return;
    loadPicture(this.ImageIcon, boss.head);
    this.TextName.text = boss.name;
    this.TextWord.text = boss.desc;
    this.TextPower.text = String(boss.power);
  }

  private showHp() {
    const { dungeon_id, rem_hp } = this.outcome;
    const stage = stageRow(dungeon_id);
    const targets = stage ? [stage.target1, stage.target2, stage.target3] : [];
    const hp = this.fight.GetPlayerDataByID()?.hp || 1;
    const bar = new SldierWithCond(this.HpSlider, 'ProgressFront', hpBar.width, hpBar.height);
    bar.MaxNum = hp;
    bar.Num = rem_hp;
    bar.SetScoreCond(targets.map(percent => (percent * hp) / 100));
    this.TextMapName.text = stage?.stageName ?? '';
    this.TextHp.text = `流量剩余${Math.floor((100 * rem_hp) / hp)}%`;
  }

  private showSeconds(seconds: number) {
    this.secondsLeft = seconds;
    this.TxtClickTime.text = `(${seconds}s)`;
  }

  private countDown() {
    this.showSeconds(this.secondsLeft - 1);
    if (this.secondsLeft <= 0) this.OnClickContinueBtn();
  }

  OnClickContinueBtn() {
    this.fight.FigthEndDropFinishCB();
    this.close();
  }
}

/** From the left, a little too far, and back. */
function slideIn(node: Sprite, [from, tooFar, rest]: number[], delay: number) {
  node.x = from;
  Tween.to(node, { x: tooFar }, 100, { delay });
  Tween.to(node, { x: rest }, 50, { delay: delay + 100 });
}
