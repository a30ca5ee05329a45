/*
 * Shows the leader and the mate on the HUD, and redraws them when the team changes or the player's
 * own level, name or VIP level does. The living bar is kept in a static field, through which
 * show() and the team's model reach it; the field is null before onInit and after the bar is
 * disposed. A wish to show the bar that comes too early is remembered and met in onInit.
 */
import { bus } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import type { Sprite } from '../../../engine';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import type { p_team_role } from '../../Net/Proto';
import { team } from '../TeamManager';
import { PanelTeamInfo } from './PanelTeamInfo';
import { showMember } from './showMember';

/** The two seats of the team on the HUD. They lead to the team's pop-up, and can be folded away. */
export class TeamBarView extends ui.Team.TeamBarViewUI {
  static Instance: TeamBarView | null = null;
  /** The HUD may ask for it while its files still load. */
  private static isWanted = false;

  static show(visible: boolean) {
    const bar = TeamBarView.Instance;
    TeamBarView.isWanted = visible;
    if (!bar) return;
    bar.visible = visible;
    if (visible) bar.updateView();
  }

  override onInit() {
    TeamBarView.Instance = this;
    this.visible = TeamBarView.isWanted;
    this.teamBox.on('click', this, () => views().popView(PanelTeamInfo));
    this.titleImg.on('click', this, this.toggleFold);
    const { EventKey_RoleLevUp, EventKey_NameUpdt, EventKey_VipUpdate } = CommonEnum;
    // For the player, showMember takes name and levels from their live sources and not from the
    // team's record, so these changes come without a team message and need a redraw of their own.
    for (const event of [EventKey_RoleLevUp, EventKey_NameUpdt, EventKey_VipUpdate]) {
      bus().on(event, this, this.updateView);
    }
  }

  override onShow() {
    this.updateView();
  }

  override onDispose() {
    // A newer bar may have taken the field already, and its entry has to stay.
    if (TeamBarView.Instance === this) TeamBarView.Instance = null;
  }

  updateTeamView() {
    // The pop-up doesn't listen for team changes itself; calling its onShow again brings it up to
    // date.
    views().getView(PanelTeamInfo)?.onShow();
    this.updateView();
  }

  private updateView() {
    showSeat(this.box1, team().getLeaderInfo());
    showSeat(this.box2, team().getTeammateInfo());
  }

  toggleFold() {
    // The visibility of the box is the only record of the fold, so it flips first and the skin
    // follows: an open bar becomes hidden and gets the picture for unfolding.
    this.teamBox.visible = !this.teamBox.visible;
    this.titleImg.skin = this.teamBox.visible ? 'Team/fold.png' : 'Team/unfold.png';
  }
}

function showSeat(seat: Sprite, member: p_team_role | null) {
  showMember(seat, member);
  seat.findChild('vacancy').visible = !member;
}
