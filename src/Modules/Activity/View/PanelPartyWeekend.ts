import { getInstance } from '../../../Common';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { NavigateManager } from '../../Common/NavigateManager';
import { ActivityManager } from '../ActivityManager';
import { EnumActCfgPage, EnumWeekendActType, FinishType } from '../enums';
import { periodText } from '../period';
import { PartyBoard, type PartyLists } from './PartyBoard';

const activity = () => getInstance(ActivityManager);

/** The party among the weekend's activities: a page of their screen. */
export class PanelPartyWeekend extends ui.Vip.Panel_PartyWeekendUI {
  static ins: PanelPartyWeekend | null = null;

  declare list: PartyLists['list'];
  declare listItem: PartyLists['listItem'];
  declare numList: PartyLists['numList'];
  private board: PartyBoard;

  static updateView() {
    PanelPartyWeekend.ins?.update();
  }

  override onInit() {
    PanelPartyWeekend.ins = this;
    const host = activity().weekendView;
    if (host) host.ChildView = this;
    this.board = new PartyBoard(this, {
      pointsId: ActivityManager.hiWeekendId,
      activityId: () => activity().getWeekendP_Party()?.id,
      awardsOf: ({ id }) => activity().GetActRechargeAwards(id, Global.role_base.level)?.items,
      follow(link) {
        activity().ShowWeekendView(false);
        getInstance(NavigateManager).OnLink(link);
      },
    });
  }

  override onShow() {
    this.update();
  }

  override onDispose() {
    if (PanelPartyWeekend.ins === this) PanelPartyWeekend.ins = null;
  }

  update() {
    this.board.show(activity().getPListWeekend(FinishType.score), activity().getPListWeekend(FinishType.award));
    const party = activity().getRunningCfg(EnumActCfgPage.ZhouMoHuoDong, EnumWeekendActType.WeekendHey);
    this.TxtActivityTime.visible = !!party;
    if (party) this.TxtActivityTime.text = periodText(party);
  }
}
