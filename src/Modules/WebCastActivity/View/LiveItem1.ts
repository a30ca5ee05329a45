/*
 * Draws the row of a team show: the shared entry sets texts, awards and buttons, and two seats
 * show the leader and the teammate. SetData fills the whole row, while a team event redraws just
 * the seats and the team's name.
 */
import { bus } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import type { live_type } from '../../Config/Tables';
import { team } from '../../Team/TeamManager';
import { PanelTeamInfo } from '../../Team/View/PanelTeamInfo';
import { ShowEntry } from './ShowEntry';
import { WebCastActivityTeamBox } from './WebCastActivityTeamBox';

type Cell = ui.WebCastActivity.Panel_WebCastActivityUI.liveList1;

/** A team show in the programme, with the player's team. */
export class LiveItem1 extends BaseItemRender<Cell> {
  private entry = new ShowEntry(this.nodeItem);
  private seats: WebCastActivityTeamBox[];

  constructor(cell: Cell) {
    super(cell);
    const boxes = [cell.teamBox1, cell.teamBox2];
    this.seats = boxes.map(box => new WebCastActivityTeamBox(box));
    for (const box of boxes) box.on('click', this, () => views().popView(PanelTeamInfo));
    // Set once per cell and not in SetData, so filling a cell again adds no second handler.
    bus().on(CommonEnum.EventKey_ActivityTeamUpdate, this, this.updateTeamInfo);
  }

  SetData(data: live_type) {
    this.entry.show(data);
    this.nodeItem.liveBg.skin = `res/Image/WebCast/${data.icon}.png`;
    // isOpen reads the row that entry.show has stored, so that call has to come first.
    this.nodeItem.teamBox.visible = this.entry.isOpen;
    this.updateTeamInfo();
  }

  private updateTeamInfo() {
    const leader = team().getLeaderInfo();
    if (leader) this.nodeItem.teamNameTxt.text = `${leader.name}的队伍`;
    this.seats[0].onShow(leader);
    this.seats[1].onShow(team().getTeammateInfo());
  }
}
