/*
 * Reports offline earnings before they are claimed. The old figures come from the player's current
 * data, and the new ones are worked out here by adding the award. Opening fills in the texts and
 * then counts gold and experience up from 0; confirming, closing by the button or sharing
 * successfully sends the claim and closes the panel.
 */
import { getInstance } from '../../../Common';
import { Tween } from '../../../engine';
import * as ui from '../../../ui';
import { EnumSoundType, GoodsType, ShareResult } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { config } from '../../Config/ConfigManager';
import type { p_offline } from '../../Net/Proto';
import { player } from '../../Player/PlayerManager';
import { shares } from '../../Share/ShareManager';
import { sounds } from '../../Sound/SoundManager';
import { ProductModel } from '../ProductModel';

const countingTime = 900;

const format = (amount: number) => GameStringUtil.GetMoneyFormatZh(amount);
const levelRow = (level: number) => config().GetConfigByIdAync('level', level, 'level', false);
/** Undefined at the last level. */
const expToLeave = (level: number) => (levelRow(level + 1) ? levelRow(level)?.exp : undefined);

/** A level is passed only with more experience than it needs. */
function levelWith(earned: number): number {
  let level = Global.level;
  let rest = Global.role_base.exp + earned;
  // If level 5 needs 100 and level 6 needs 150, then 250 passes level 5 and leaves 150, which is
  // not more than 150, so the result is 6. The last level has no need and ends the loop.
  for (let need = expToLeave(level); need !== undefined && rest > need; need = expToLeave(++level)) rest -= need;
  return level;
}

/** What the live room has earned while the player was away. Both buttons claim it. */
export class PanelProductReport extends ui.Product.Panel_PorductReportUI {
  data: p_offline;
  private shownPart = 1;

  /** How much of the earnings has been counted, from 0 to 1. */
  get countedPart() {
    return this.shownPart;
  }
  set countedPart(part: number) {
    // The tween writes here at each step, so setting the part also rewrites both texts, rounded to
    // whole amounts.
    this.shownPart = part;
    this.txt_gold.text = format(Math.round(part * this.earned(GoodsType.Gold)));
    this.txt_exp.text = format(Math.round(part * this.earned(GoodsType.Exp)));
  }

  override onInit(record: p_offline) {
    this.data = record;
    this.btn_close.on('click', this, this.getRewards);
    this.btn_confirm.on('click', this, this.getRewards);
    this.refresh();
    this.living.play(0, true);
    // Runs after refresh, which has set the part to 1: that value is where the count from 0 ends.
    Tween.from(this, { countedPart: 0 }, countingTime, { ease: 'quintOut' });
    sounds().PlaySound(EnumSoundType.AwardsShow);
  }

  override onDispose() {
    // Placed here so that the next popup follows however this panel was closed.
    player().ShowNextPop();
  }

  refresh() {
    const { gold } = Global.role_attr;
    this.countedPart = 1;
    this.txt_offlineTime.text = TimeUtil.toTime(this.data.time);
    this.txt_oldGold.text = format(gold);
    this.txt_curGold.text = format(gold + this.earned(GoodsType.Gold));
    this.txt_oldLevel.text = `Lv.${Global.level}`;
    this.txt_curLevel.text = `Lv.${levelWith(this.earned(GoodsType.Exp))}`;
  }

  getRewards() {
    // The panel closes without waiting for the reply; ProductModel announces the success later.
    getInstance(ProductModel).getOfflineRewardTos();
    this.close();
  }

  shareDouble() {
    shares().doShare((result: ShareResult) => {
      // The panel may have been closed while sharing was under way, and by its buttons that has
      // already sent the claim.
      if (result === ShareResult.success && !this.destroyed) this.getRewards();
    });
  }

  private earned(type: GoodsType) {
    // If a type is listed twice the last entry counts, without adding up; a missing type gives 0.
    return this.data.award.findLast(award => award.type === type)?.count ?? 0;
  }
}
