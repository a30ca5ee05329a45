/*
 * Shows the player's points, winning streak, fights and wins, and the milestones whose rewards
 * depend on the number of fights. Milestones, needed numbers, rewards and tip places are matched
 * by index alone, so their orders must agree. Opening the window fills everything, while a later
 * change of the player's own record renews only the red points. A click on a milestone either
 * picks a waiting reward or opens a tip that lists what it holds.
 */
import { bus } from '../../../Common';
import { eventKey } from '../../../Common/Event/eventKey';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Label, set } from '../../../engine';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { commonValue } from '../../Config/commonValue';
import { AwardsTip } from '../../TipAlert/AwardsTip';
import { tellClosed } from '../../TipAlert/tellClosed';
import { BusyCompetitionManager, contest } from '../BusyCompetitionManager';
import { listIn } from '../Data/listIn';
import { fillCells } from './hall/fillCells';

/** Where the tip of each milestone opens. */
const tipPlaces = [
  { x: 48, y: 499 },
  { x: 160, y: 499 },
  { x: 48, y: 633 },
  { x: 160, y: 633 },
];

const ownUnit = () => contest().selfRole?.bizUnit;

/** The player's record in the contest, and the rewards for numbers of fights. */
export class MsgUI_Award extends ui.BusyCompetition.MsgUI_AwardUI {
  static readonly EventGetTimesAwardSucc = eventKey('MsgUI_Award.EventGetTimesAwardSucc');

  private readonly _awardsNeedTimes = listIn(201);
  private readonly _awardsCfg = listIn<number[][] | undefined>(202);
  private claimable: number[] = [];
  /** The milestone that the player has asked for. */
  private _getAwardTimesIndex = -1;

  private get milestones() {
    return this.Award1.children;
  }

  override onInit() {
    this.milestones.forEach((milestone, i) => {
      milestone.findChild('ImgIcon').on('click', this, this.OnClickTimesAward, [i]);
    });
    this.BtnClose.on('click', this, this.close, [true]);
    this.AwardItemsTip.on('click', this, this.hideTip);
  }

  override onShow() {
    bus().on(BusyCompetitionManager.EventRoleInfoChange, this, this.EventRoleInfoChange);
    bus().on(MsgUI_Award.EventGetTimesAwardSucc, this, this.EventGetTimesAwardSucc);
    this.hideTip();
    this.UpdateView();
  }

  UpdateView() {
    this.milestones.forEach((milestone, i) => {
      const times = this._awardsNeedTimes[i];
      milestone.findChild<Label>('TxtTimes').text = times === undefined ? '' : `${times}场`;
    });
    loadPicture(this.Award2.findChild('ImgIcon'), commonValue(203) ?? '');
    // Without a record each value is 0, and a streak below 0 also shows as 0. The order below is
    // that of the children 1 to 4 of `record`.
    const { point = 0, streak = 0, pk_count = 0, win_count = 0 } = ownUnit() ?? {};
    [point, Math.max(0, streak), pk_count, win_count].forEach((value, i) => {
      this.record.findChild<Label>(`${i + 1}/TxtVal`).text = value;
    });
    this.UpdateTimeAwardRedPoint();
  }

  private UpdateTimeAwardRedPoint() {
    // Turns numbers of fights into indexes: if 5, 10 and 20 are needed, a waiting 10 gives 1. A
    // number not in the list gives -1, which fits no milestone.
    this.claimable = ownUnit()?.pk_award_ids?.map(times => this._awardsNeedTimes.indexOf(times)) ?? [];
    this.mark('ImgRedPoint', this.claimable);
  }

  /**
   * Also hides the sign on milestones that are not listed, so passing a single index moves the
   * selection.
   */
  private mark(sign: string, indexes: number[]) {
    this.milestones.forEach((milestone, i) => {
      milestone.findChild(sign).visible = indexes.includes(i);
    });
  }

  private OnClickTimesAward(index: number) {
    const awards = this._awardsCfg[index];
    if (!awards) return;
    if (this.claimable.includes(index)) {
      // Kept for `EventGetTimesAwardSucc`, which looks up the rewards to show by it.
      this._getAwardTimesIndex = index;
      tellClosed();
    } else {
      this.mark('ImgSelect', [index]);
      this.ShowInfo(awards, tipPlaces[index]);
    }
  }

  private ShowInfo(awards: number[][], place: { x: number; y: number }) {
    const tip = set(this.AwardItemsTip.findChild('View'), place);
    fillCells(tip.findChild('Items'), awards, (cell, award, i) => {
      // A step of 130 comes to 104 at the cells' scale, hence the width of `Bg`: three awards
      // stand at 0, 130 and 260 and need 314.
      cell.x = i * 130;
      cell.setDataByArray(award);
    });
    // The cells show at 0.8 of their size.
    tip.findChild('Bg').width = 2 + 104 * awards.length;
    this.AwardItemsTip.visible = true;
  }

  private hideTip() {
    this.AwardItemsTip.visible = false;
  }

  private EventRoleInfoChange(_isAdded: boolean, roleID: number) {
    if (roleID === Global.role_id) this.UpdateTimeAwardRedPoint();
  }

  private EventGetTimesAwardSucc() {
    // Until a waiting reward has been clicked the index is -1, which finds no entry, so nothing is
    // shown.
    const awards = this._awardsCfg[this._getAwardTimesIndex];
    if (awards) AwardsTip.ShowAward(awards);
  }
}
