/*
 * Shows the team's name, its total power and two slots, all read from the manager at each drawing.
 * onShow redraws the whole and asks for fresh friend data; a change of the friend list redraws
 * just the slots.
 */
import { bus } from '../../../Common';
import * as ui from '../../../ui';
import { FriendManager, friends } from '../../Friend/FriendManager';
import { team } from '../TeamManager';
import { PanelTeamBox } from './PanelTeamBox';

/** The team: its leader, and the mate or a free seat. */
export class PanelTeamInfo extends ui.Team.Panel_TeamInfoUI {
  /**
   * Field initialisers run right after the parent's constructor, so box1 and box2 have to exist by
   * then.
   */
  private leaderSlot = new PanelTeamBox(this.box1);
  private mateSlot = new PanelTeamBox(this.box2);

  override onInit() {
    this.btnClose.on('click', this, this.close, [true]);
    // The slots grey their talk button by friendship, which may change while the panel is open.
    bus().on(FriendManager.EventFriendListUpdate, this, this.showMembers);
  }

  /** Also whenever the team changes. */
  override onShow() {
    const leader = team().getLeaderInfo();
    friends().tryRefreshData();
    if (leader) this.labTeamName.text = `${leader.name}的队伍`;
    this.labTeamCount.text = team().getTeamTotalPower();
    this.showMembers();
  }

  private showMembers() {
    this.leaderSlot.onShow(team().getLeaderInfo());
    this.mateSlot.onShow(team().getTeammateInfo());
  }
}
