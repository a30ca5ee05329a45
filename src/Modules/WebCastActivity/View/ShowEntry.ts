import { views } from '../../../Core/View/UIManager';
import type * as ui from '../../../ui';
import { GoodsType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { live_type } from '../../Config/Tables';
import { Alert } from '../../TipAlert/Alert';
import { Tips } from '../../TipAlert/Tips';
import { room } from '../../WebCast/WebCastManager';
import { offerRun } from '../runPurchase';
import { shows } from '../WebCastActivityManager';
import { PanelWebCastActivity } from './PanelWebCastActivity';

type Cell = ui.WebCastActivity.Panel_WebCastActivityUI.liveList | ui.WebCastActivity.Panel_WebCastActivityUI.liveList1;

/** How much there is of these depends on the score. */
const plentiful = [GoodsType.Gold, GoodsType.MarketCost, GoodsType.Exp];

const closeProgramme = () => views().closeView2(PanelWebCastActivity);

/** Starts a show from the programme. A visitor is asked first. */
export function enterShow({ id, name }: live_type) {
  if (shows().isMyRoom) {
    if (shows().enterLive(id)) closeProgramme();
    return;
  }
  const host = room().otherWebCastInfo?.role_name ?? '';
  Alert.ShowAlert(GameStringUtil.asWritten(`是否退出${host}的直播间，并进入${name}？`), () => {
    shows().enterLiveByExitOther(id);
    closeProgramme();
  });
}

/** What the entries of both tabs share: texts, awards, runs and buttons. */
export class ShowEntry {
  private data: live_type;

  constructor(
    private cell: Cell,
    private enter: (show: live_type) => void,
  ) {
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
    if (!shows().getActivtyInfo(this.data.id)) return;
    const { isMyRoom, isRunning, liveType } = shows();
    if (isMyRoom && liveType) {
      Tips.ShowTip('正在活动中！');
      if (!isRunning) return;
      closeProgramme();
      room().enterWebCastMain();
    } else if (!shows().hasRun(this.data.id)) {
      Tips.ShowTip('活动次数不足！');
      offerRun(this.data);
    } else this.enter(this.data);
  }

  private showAwards(awards: number[][]) {
    const { awardList } = this.cell;
    awardList.show(awards);
    for (const item of awardList.cells) item.SetNumTxt(plentiful.includes(item.typeId) ? '大量' : '', undefined, 32);
  }
}
