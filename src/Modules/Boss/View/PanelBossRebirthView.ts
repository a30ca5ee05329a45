/*
 * Offers the player a paid revival after the own role has fallen in a boss fight. Opening checks
 * the fight and the role, then fills in the price, its icon, the tired hint and the surrender
 * countdown. A click on OK goes through onOkClick to revive, which sends the request or shows a
 * tip that money is short. Cancel and close both give up the fight.
 */
import { getInstance } from '../../../Common';
import * as ui from '../../../ui';
import { GoodsType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { countDown } from '../../Common/time/countDown';
import { bag } from '../../Package/PackageManager';
import { Alert } from '../../TipAlert/Alert';
import { Tips } from '../../TipAlert/Tips';
import { banquets } from '../BossManager';
import { BossModel } from '../BossModel';
import { BanquetState } from '../enums';
import { BossItemController } from '../item/BossItemController';
import { bossSetting } from '../lookups';

/**
 * A function rather than a constant, so the setting is looked up at the time of use and not while
 * the module loads; a missing one counts as 0.
 */
const currency = () => bossSetting(2) ?? 0;
const price = () => bossSetting(3) ?? 0;
const secondsToSurrender = () => bossSetting(4) ?? 0;

/** The offer to rise again. The scene closes it, when it hides or the role has risen. */
export class PanelBossRebirthView extends ui.Boss.Panel_BossRebirthUI {
  override onInit() {
    const { isInFight, banquetId, mainRoleDeadTime } = banquets();
    // Either may have happened while its files were loading.
    if (!isInFight || !BossItemController.instance?.getMainRoleItem()?.unit.isDead) return this.close();
    this.img_iconMoney.skin = bag().GetMoneyIcon(currency());
    this.txt_cost.text = String(price());
    this.txt_tip.visible = banquets().getTiredTime(banquetId) >= Global.GetServerTime();
    if (mainRoleDeadTime !== null) {
      // The countdown takes a point in time, not a length: a death at 1000 with 30 seconds to
      // surrender ends at 1030.
      countDown(this.txt_leftTime, mainRoleDeadTime + secondsToSurrender(), left => `(${left}秒后自动认输)`);
    }
    this.btn_ok.on('click', this, onOkClick);
    for (const button of [this.btn_cancel, this.btn_close]) button.on('click', this, this.onCancelClick);
  }

  private onCancelClick() {
    if (banquets().isInFight) banquets().leaveState(BanquetState.fight);
    else this.close();
  }
}

function onOkClick() {
  const isEnough = Global.IsMoneyEnough(currency(), price());
  // A shortage leads to the question about diamonds just when the price is in BidDiamond; with
  // another currency revive(false) shows the tip.
  if (isEnough || currency() !== GoodsType.BidDiamond) return revive(isEnough);
  Alert.ShowAlert('绑钻不足，不足部分是否使用钻石?', () =>
    revive(Global.IsMoneyEnough(GoodsType.Diamond, price() - Global.role_attr.diamond)),
  );
}

function revive(canPay: boolean) {
  if (canPay) getInstance(BossModel).reviveTos();
  else Tips.ShowTip('货币不足，无法重拾信心');
}
