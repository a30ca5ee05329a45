import { views } from '../../../Core/View/UIManager';
import { pointer } from '../../../engine';
import type * as ui from '../../../ui';
import { GoodsType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { TimeUtil } from '../../Common/time/TimeUtil';
import type { live_type } from '../../Config/Tables';
import { teamSize } from '../../Team/rules';
import { team } from '../../Team/TeamManager';
import { Alert } from '../../TipAlert/Alert';
import { Tips } from '../../TipAlert/Tips';
import { partyNameOf } from '../../WebCast/Room/RoomParty';
import { room } from '../../WebCast/WebCastManager';
import { ShowType } from '../enums';
import { offerRun } from '../runPurchase';
import { shows } from '../WebCastActivityManager';
import { PanelWebCastActivity } from './PanelWebCastActivity';

type Cell = ui.WebCastActivity.Panel_WebCastActivityUI.liveList | ui.WebCastActivity.Panel_WebCastActivityUI.liveList1;

/** How much there is of these depends on the score. */
const plentiful = [GoodsType.Gold, GoodsType.MarketCost, GoodsType.Exp];

/** The way to the live room. On a slow line the city still lies beneath for a while. */
function leaveProgramme() {
  pointer.leadAway();
  views().closeView2(PanelWebCastActivity);
}

/** What keeps the own room from a show, and for how long. */
function partyInTheWay(): string | null {
  const { inviteParty } = room();
  const left = inviteParty.time - Global.GetServerTime();
  return inviteParty.type && left > 0 ? `正在${partyNameOf(inviteParty)}，还剩${TimeUtil.toTime(left)}` : null;
}

/** What the player has agreed to on the way in. */
interface Agreed {
  isAlone?: boolean;
  leaves?: boolean;
}

/** Starts a show from the programme. Looks at everything anew after each answer, as a mate may have left meanwhile. */
function tryToEnter(show: live_type, agreed: Agreed = {}) {
  const { isMyRoom, isRunning, liveType } = shows();
  const ask = (question: string, more: Agreed) =>
    Alert.ShowAlert(question, () => tryToEnter(show, { ...agreed, ...more }));
  if (isMyRoom && liveType) {
    Tips.ShowTip('正在活动中！');
    if (!isRunning) return;
    leaveProgramme();
    return room().enterWebCastMain();
  }
  const party = partyInTheWay();
  if (party) return Tips.ShowTip(party);
  if (!shows().hasRun(show.id)) {
    Tips.ShowTip('活动次数不足！');
    return offerRun(show);
  }
  const isAlone = show.id === ShowType.hotMoment && team().getTeamMemberCount() < teamSize;
  if (isAlone && !agreed.isAlone) {
    return ask('是否单人进入直播活动，组队参与可获得更多的奖励。', { isAlone });
  }
  if (isMyRoom) return shows().enterLive(show.id) && leaveProgramme();
  if (!agreed.leaves) {
    const host = room().otherWebCastInfo?.role_name ?? '';
    return ask(GameStringUtil.asWritten(`是否退出${host}的直播间，并进入${show.name}？`), { leaves: true });
  }
  shows().enterLiveByExitOther(show.id);
  leaveProgramme();
}

/** What the entries of both tabs share: texts, awards, runs and buttons. */
export class ShowEntry {
  private data: live_type;

  constructor(private cell: Cell) {
    cell.addLiveNum.on('click', this, () => offerRun(this.data));
    cell.btnGet.on('click', this, this.onGoToClick);
  }

  get isOpen(): boolean {
    return Global.level >= this.data.open_lv;
  }

  show(data: live_type) {
    const { liveName, liveDesc, liveNum, btnGet, openTxt, lockBox } = this.cell;
    const { have = 0, buys = 0 } = shows().getActivtyInfo(data.id) ?? {};
    this.data = data;
    liveName.text = data.name;
    liveDesc.text = data.desc;
    // Runs that were bought on earlier days are not among those of today.
    liveNum.text = `${have}/${Math.max(have, data.init_cnt + buys)}`;
    btnGet.visible = this.isOpen;
    lockBox.visible = !this.isOpen;
    openTxt.text = `等级${data.open_lv}开启`;
    this.showAwards(Global.isMan ? data.drop_show_boy : data.drop_show_girl);
  }

  private onGoToClick() {
    // Right after the login, the server has still to tell which runs are left.
    if (shows().getActivtyInfo(this.data.id)) tryToEnter(this.data);
  }

  private showAwards(awards: number[][]) {
    const { awardList } = this.cell;
    awardList.show(awards);
    for (const item of awardList.cells) item.SetNumTxt(plentiful.includes(item.typeId) ? '大量' : '', undefined, 32);
  }
}
