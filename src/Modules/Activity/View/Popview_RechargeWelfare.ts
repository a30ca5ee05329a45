/*
 * Shows the midweek recharge awards under two tabs, one activity for each. The chosen tab is
 * static and leads through kinds to the activity that the server is running, whose rewards fill
 * the list for a certain level. That level is either the player's own or the one recorded with the
 * activity, and it decides whether a level-up calls for a redraw. Changes are followed while the
 * page shows, and onShow catches up on earlier ones.
 */
import { bus } from '../../../Common';
import type { List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { EquipmentManager } from '../../Equipment/EquipmentManager';
import type { p_party } from '../../Net/Proto';
import { activities } from '../ActivityManager';
import { EnumActCfgPage, EnumViewType, EnumWeekendActType } from '../enums';
import { EventPartyViewChange } from '../events';
import { activityRow, type Reward, rewardsOf } from '../rewards';
import { follow, hoardOf, showReward } from './RewardItem';
import { ViewTypeBtn } from './ViewTypeBtn';

/**
 * A tab that isn't listed here, such as None, leads to no activity, and the page then shows its
 * empty state.
 */
const kinds: { [Tab in EnumViewType]?: EnumWeekendActType } = {
  [EnumViewType.LeiChongFuli]: EnumWeekendActType.ZZ_LeiChongFuLi,
  [EnumViewType.MeiTianChongZhi]: EnumWeekendActType.ZZ_MeiRiChongZhi,
};

/** Whether its awards go by the player's present level, and not by the one that the server has recorded for it. */
const followsRoleLevel = (activity: p_party) => (activityRow(activity)?.level_type ?? 1) <= 0;

type Cell = ui.Activity.Popview_RechargeWelfareUI.ListItems;

function drawRow(cell: Cell, reward: Reward) {
  const { item, need } = reward;
  const { TxtWord, TxtVal } = cell;
  // The wording is picked by the static tab and not by the reward, so SelectViewType has to be set
  // before the list is filled, as OnClickViewType does.
  const wording = activities().rechargeTipTxts[Popview_RechargeWelfare.SelectViewType] ?? '';
  TxtWord.text = wording.replaceAll('{0}', String(need));
  TxtVal.text = `${item.cur}/${need}`;
  follow(TxtVal, TxtWord, 9);
  showReward(cell, reward, hoardOf(reward));
}

/** Awards for what is recharged in the middle of the week: in all, and today. */
export class Popview_RechargeWelfare extends ui.Activity.Popview_RechargeWelfareUI {
  static readonly EventPartyViewChange = EventPartyViewChange;
  static SelectViewType = EnumViewType.None;
  /** The level whose awards show. */
  static ActRoleLv = 1;
  /** The activity that showed last. */
  static ActID = 0;

  declare ListItems: List<Reward, Cell>;
  private _viewBtns = [EnumViewType.LeiChongFuli, EnumViewType.MeiTianChongZhi].map(
    type => new ViewTypeBtn(this.ViewBtns, type, () => this.OnClickViewType(type)),
  );

  override onInit() {
    BaseItemRender.setListHandler(this.ListItems, drawRow);
    // Sets the static tab back to the first one, whatever an earlier instance had left in it.
    this.OnClickViewType(EnumViewType.LeiChongFuli);
    const { weekMidView } = activities();
    if (weekMidView) weekMidView.ChildView = this;
  }

  override onShow() {
    bus().on(EventPartyViewChange, this, this.UpdateView);
    bus().on(EquipmentManager.EventRoleLvChange, this, this.EventRoleLvChange);
    this.UpdateView();
  }

  override onHide() {
    bus().off(EventPartyViewChange, this, this.UpdateView);
    bus().off(EquipmentManager.EventRoleLvChange, this, this.EventRoleLvChange);
  }

  OnClickViewType(type: EnumViewType) {
    Popview_RechargeWelfare.SelectViewType = type;
    this.UpdateView();
    this.ChangeSelectViewBtn(type);
  }

  UpdateView() {
    const { activity } = this;
    this.empty.visible = !activity;
    if (!activity) {
      // Clears rows left from the other tab or from an activity that has ended. ActRoleLv and
      // ActID keep their last values.
      this.ListItems.array = [];
      return;
    }
    // With a level_type of 0 the awards follow the player as he levels. With 1, or without a row,
    // they stay at the level the server recorded.
    const level = followsRoleLevel(activity) ? Global.level : activity.level;
    Popview_RechargeWelfare.ActRoleLv = level;
    Popview_RechargeWelfare.ActID = activity.id;
    // Makes copies that carry the activity's id, so the rewards from rewardsOf aren't altered.
    this.ListItems.array = rewardsOf(activity, level).map(reward => ({ ...reward, actID: activity.id }));
    this.ListItems.scrollTo(0);
  }

  private get activity() {
    const kind = kinds[Popview_RechargeWelfare.SelectViewType];
    return kind ? activities().GetServerActByPage(EnumActCfgPage.ZhouZhongHuoDong, kind) : null;
  }

  private ChangeSelectViewBtn(type: EnumViewType) {
    for (const button of this._viewBtns) button.ChangeSelect(button.viewType === type);
  }

  private EventRoleLvChange() {
    // For an activity with a recorded level the awards would come out the same, and the redraw
    // would throw the list back to its top for nothing.
    if (this.activity && followsRoleLevel(this.activity)) this.UpdateView();
  }
}
