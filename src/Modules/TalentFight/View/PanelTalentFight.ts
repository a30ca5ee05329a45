/*
 * Shows the ladder of clubs and keeps it current while the panel is open. Each opening empties the
 * list, fills it from the manager and then listens for the update event until the panel hides.
 * TalentFightItem draws the rows.
 */
import { bus } from '../../../Common';
import type { List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { banquets } from '../../Boss/BossManager';
import { makeSpringy } from '../../Common/lists/springy';
import { tellClosed } from '../../TipAlert/tellClosed';
import { TalentFightEvent } from '../TalentFightEvent';
import type { TalentFightInfo } from '../TalentFightInfo';
import { clubs } from '../TalentFightManager';
import { TalentFightItem } from './TalentFightItem';

/** A house with a club on each floor. */
export class PanelTalentFight extends ui.TalentFight.Panel_TalentFightUI {
  declare talentList: List<TalentFightInfo, TalentFightItem['nodeItem']>;

  override onInit() {
    makeSpringy(this.talentList, 30);
    BaseItemRender.setListHandler(this.talentList, TalentFightItem);
    this.shopBtn.on('click', this, this.shopClick);
    this.btn_close.on('click', this, () => this.close());
  }

  override onShow() {
    banquets().endBossFightSettle();
    // The empty list is the mark by which refresh() knows the first fill of this opening. Without
    // it, a second opening would not scroll to the player's clubs.
    this.talentList.array = [];
    this.refresh();
    bus().on(TalentFightEvent.TalentFightEvent_UpdateInfo, this, this.refresh);
  }

  override onHide() {
    bus().off(TalentFightEvent.TalentFightEvent_UpdateInfo, this, this.refresh);
  }

  refresh() {
    // Has to be read before the array is replaced. Later updates find a filled list and don't
    // scroll, so they don't pull the player away from the floor in view.
    const isFirst = !this.talentList.array.length;
    this.talentList.array = clubs().ladder();
    // The player's own clubs stand below those that are still locked.
    if (isFirst) this.talentList.scrollTo(this.talentList.array.length);
    this.emptyTip.visible = !this.talentList.array.length;
  }

  private shopClick() {
    tellClosed();
  }
}
