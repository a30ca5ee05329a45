import { getInstance } from '../../../Common';
import * as ui from '../../../ui';
import { GoodsType, ShareResult } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { ConfigManager } from '../../Config/ConfigManager';
import type { p_offline } from '../../Net/Proto';
import { PlayerManager } from '../../Player/PlayerManager';
import { ShareManager } from '../../Share/ShareManager';
import { ProductModel } from '../ProductModel';

const expToLeave = (level: number) => getInstance(ConfigManager).GetConfigByIdAync('level', level, 'level')?.exp;

/** A level is passed only with more experience than it needs. */
function levelWith(earned: number): number {
  let level = Global.level;
  let rest = Global.role_base.exp + earned;
  for (let need = expToLeave(level); need !== undefined && rest > need; need = expToLeave(++level)) rest -= need;
  return level;
}

/** What the live room has earned while the player was away. Both buttons claim it. */
export class PanelProductReport extends ui.Product.Panel_PorductReportUI {
  data: p_offline;

  override onInit(record: p_offline) {
    this.data = record;
    this.btn_close.on('click', this, this.getRewards);
    this.btn_confirm.on('click', this, this.getRewards);
    this.refresh();
    this.living.play(0, true);
  }

  override onDispose() {
    getInstance(PlayerManager).ShowNextPop();
  }

  refresh() {
    const earned = (type: GoodsType) => this.data.award.findLast(award => award.type === type)?.count ?? 0;
    const [gold, exp] = [earned(GoodsType.Gold), earned(GoodsType.Exp)];
    const format = GameStringUtil.GetMoneyFormatZh;
    this.txt_offlineTime.text = TimeUtil.toTime(this.data.time);
    this.txt_exp.text = format(exp);
    this.txt_gold.text = format(gold);
    this.txt_oldGold.text = format(Global.role_attr.gold);
    this.txt_curGold.text = format(Global.role_attr.gold + gold);
    this.txt_oldLevel.text = `Lv.${Global.level}`;
    this.txt_curLevel.text = `Lv.${levelWith(exp)}`;
  }

  getRewards() {
    getInstance(ProductModel).getOfflineRewardTos();
    this.close();
  }

  shareDouble() {
    getInstance(ShareManager).doShare((result: ShareResult) => {
      if (result === ShareResult.success && !this.destroyed) this.getRewards();
    });
  }
}
