/*
 * Draws the party that is open at present through a PartyBoard and counts down to its end. The
 * board is built once in onInit, since update relies on it. Each showing draws afresh from the
 * activity manager, so a redraw that updateView skipped while the panel was hidden isn't lost.
 */
import * as ui from '../../../ui';
import { links } from '../../Common/links/NavigateManager';
import { countDown, stopCountDown } from '../../Common/time/countDown';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { ActivityManager, activities } from '../ActivityManager';
import { endOf } from '../period';
import { PartyBoard, type PartyLists } from './PartyBoard';

/** The party with which a server opens. */
export class PanelParty extends ui.Vip.Panel_PartyUI {
  static ins: PanelParty | null = null;

  declare list: PartyLists['list'];
  declare listItem: PartyLists['listItem'];
  declare numList: PartyLists['numList'];
  private board: PartyBoard;

  /** One that is hidden catches up when it shows. */
  static updateView() {
    if (PanelParty.ins?.IsActive()) PanelParty.ins.update();
  }

  override onInit() {
    PanelParty.ins = this;
    this.closeBtn.on('click', this, this.close, [true]);
    this.board = new PartyBoard(this, {
      pointsId: ActivityManager.hiId,
      // Looked up at the time of a claim, as the open party may have changed since the panel was
      // built.
      activityId: () => activities().getOpenParty()?.id,
      awardsOf: ({ awards }) => (Array.isArray(awards) ? awards : []),
      follow: link => links().OnLink(link),
    });
  }

  override onShow() {
    this.living.play(0, true);
    this.update();
  }

  override onHide() {
    this.living.stop();
    // Uses the same label as update, which starts the countdown on it.
    stopCountDown(this.timeTxt);
  }

  override onDispose() {
    if (PanelParty.ins === this) PanelParty.ins = null;
  }

  update() {
    const party = activities().getOpenParty();
    // With no open party there is no end to count down to, so the panel closes before the board is
    // touched.
    if (!party) return this.close();
    this.board.show(activities().getPList2(), activities().getPList1());
    countDown(this.timeTxt, endOf(party), TimeUtil.toDDHHMM);
  }
}
