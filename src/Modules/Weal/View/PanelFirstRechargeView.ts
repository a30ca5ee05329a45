import { views } from '../../../Core/View/UIManager';
import type { Box, List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { icons } from '../../Common/links/icons';
import { awardState, showClaim } from '../../Common/nodes/claims';
import { globalRow } from '../../Config/globalRow';
import type { Award } from '../../Config/Tables';
import { mainUi } from '../../MainUI/MainUiManager';
import { itemIn } from '../../Package/View/itemIn';
import { player } from '../../Player/PlayerManager';
import { firstRechargeRow } from '../enums';
import { weal } from '../WealManager';
import { wealModel } from './shared';

/** What the first recharge brings: it leads to the shop, and afterwards hands the awards out. */
export class PanelFirstRechargeView extends ui.Weal.Panel_FirstRechargeUI {
  declare awardList: List<Award, Box>;

  override onInit() {
    BaseItemRender.setListHandler(this.awardList, (cell, award) => itemIn(cell, 0.8).setDataByArray(award, true));
    const awards: Award[] = globalRow(Global.isMan ? firstRechargeRow.man : firstRechargeRow.girl)?.global_any ?? [];
    this.awardList.repeatX = awards.length;
    this.awardList.array = awards;

    const hasPaid = weal().hasAlreadyCharge();
    const isTaken = hasPaid && !weal().firstChargeShow();
    this.btn_go.disabled = isTaken;
    const words = { canGet: '领取奖励', goTo: '前往充值' };
    showClaim({ button: this.btn_go, dot: this.dot }, awardState(hasPaid, isTaken), words);
    this.btn_go.on('click', this, this.go);
    this.btn_close.on('click', this, this.close, [true]);
    this.living.play(0, true);
  }

  override onDispose() {
    player().ShowNextPop();
  }

  private go() {
    if (weal().firstChargeWaits()) return wealModel().getFirstRechargeTos();
    // It may have come over another window, which would hide the shop.
    views().closeAllPopViews();
    mainUi().OnClickIcon(icons.Icon_Shop);
  }
}
