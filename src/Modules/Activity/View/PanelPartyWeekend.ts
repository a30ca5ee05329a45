/*
 * Shows the weekend party as a page inside the weekend screen, with a PartyBoard doing the
 * drawing. On creation the page hands itself to that screen as its current child, through which
 * the screen can pass on its own hiding. Server news arrives through the static updateView, which
 * redraws whatever instance exists.
 */
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { links } from '../../Common/links/NavigateManager';
import { ActivityManager, activities } from '../ActivityManager';
import { EnumActCfgPage, EnumWeekendActType, FinishType } from '../enums';
import { periodText } from '../period';
import { PartyBoard, type PartyLists } from './PartyBoard';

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
    const host = activities().weekendView;
    if (host) host.ChildView = this;
    this.board = new PartyBoard(this, {
      pointsId: ActivityManager.hiWeekendId,
      activityId: () => activities().getWeekendP_Party()?.id,
      // Depends on the role's level, which is read anew at every draw. It yields undefined where
      // no awards are found.
      awardsOf: ({ id }) => activities().GetActRechargeAwards(id, Global.role_base.level)?.items,
      follow(link) {
        activities().ShowWeekendView(false);
        links().OnLink(link);
      },
    });
  }

  override onShow() {
    this.update();
  }

  override onDispose() {
    // A newer instance may already hold the field, so an instance clears none but its own
    // reference.
    if (PanelPartyWeekend.ins === this) PanelPartyWeekend.ins = null;
  }

  update() {
    this.board.show(activities().getPListWeekend(FinishType.score), activities().getPListWeekend(FinishType.award));
    // The period comes from the running configuration row and not from the party itself. Without
    // such a row the label is hidden and keeps its old text.
    const party = activities().getRunningCfg(EnumActCfgPage.ZhouMoHuoDong, EnumWeekendActType.WeekendHey);
    this.TxtActivityTime.visible = !!party;
    if (party) this.TxtActivityTime.text = periodText(party);
  }
}
