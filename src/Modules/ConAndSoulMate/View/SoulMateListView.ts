import { bus } from '../../../Common';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { rowsOf } from '../../Config/rowsOf';
import { TopBarType } from '../../UIUpPanel/TopBarType';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { ConAndSoulManager, mates } from '../ConAndSoulManager';
import { SoulMatePanelCtrl } from './SoulMatePanelCtrl';

/** The roster: who is befriended, and who can still be met. */
export class SoulMateListView extends ui.ConAndSoulMate.SoulMateListViewUI {
  private roster: SoulMatePanelCtrl;

  override onInit() {
    this.roster = new SoulMatePanelCtrl(this.PanelView);
    this.BtnClose.on('click', this, () => mates().ShowView(false));
    bus().on(ConAndSoulManager.EventSMCompose, this, this.updateView);
    bus().on(ConAndSoulManager.EventSMSpiritChange, this, this.updateView);
    bus().on(CommonEnum.EventKey_GetShareDAwards, this, this.updateView);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.updateView);
    const screen = mates().conAndSoulUI;
    if (screen) screen.ChildView = this;
  }

  override onShow() {
    // It may have finished loading in a screen that is closed.
    if (!this.IsActive()) return;
    this.updateView();
    this.living.play(0, true);
    upperPanel().ShowUpMonneyUI(true, TopBarType.showBack);
  }

  override onHide() {
    this.living.stop();
  }

  private updateView() {
    if (!this.IsActive()) return;
    this.roster.UpdateView();
    this.textTotalCharm.text = String(mates().getTotalCharm());
    this.bossSkillList.array = rowsOf('skill');
  }
}
