/*
 * Shows, under a tab for each of seven days, which award a number of group shares brings. The
 * chosen tab filters the rows of `ShareAward`, and a cell works out its state from the counts in
 * `shares()` and the age of the role in days.
 */
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { ShareType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { rowsOf } from '../../Config/rowsOf';
import type { ShareAward } from '../../Config/Tables';
import { sdk } from '../../GameSDK/SDKManager';
import { Tips } from '../../TipAlert/Tips';
import { tellClosed } from '../../TipAlert/tellClosed';
import { shares } from '../ShareManager';

type Cell = ui.Share.PanelShareUI.list;

const days = 7;

/** The platform shares from its own menu only. */
function shareToGroup() {
  sdk().share(1, ShareType.group);
  Tips.ShowTip('点击右上角的菜单，转发给好友');
}

class ShareItem extends BaseItemRender<Cell> {
  constructor(cell: Cell) {
    super(cell);
    cell.btn1.on('click', this, tellClosed);
    cell.btn2.on('click', this, shareToGroup);
  }

  SetData({ day, num, award }: ShareAward) {
    const { t1, t3, t4, box1, btn1, btn2 } = this.nodeItem;
    const { shareBCount, shareBtakes } = shares();
    const isToday = day === Global.getCreateDay();
    const isTaken = shareBtakes.includes(num);
    box1.show(award);
    t1.text = `分享到${num}个群`;
    // The count stops at the goal: 5 shares on a row that needs 3 show "3/3".
    t3.text = isToday ? `${Math.min(shareBCount, num)}/${num}` : '';
    t4.visible = isToday && isTaken;
    // On the current day just one of the mark and the two buttons shows. For a row that needs 3, 2
    // shares show `btn2`, 3 show `btn1`, and a taken award shows `t4`. On other days all three are
    // hidden.
    btn1.visible = isToday && !isTaken && shareBCount >= num;
    btn2.visible = isToday && !isTaken && shareBCount < num;
  }
}

/** What sharing to groups brings on each of a role's first days. */
export class SharePanel extends ui.Share.PanelShareUI {
  declare list: ListOf<ShareItem>;

  override onInit() {
    const today = Global.getCreateDay();
    shares().shareView = this;
    this.btnClose.on('click', this, this.close, [true]);
    BaseItemRender.setListHandler(this.list, ShareItem);
    this.tab.labels = Array.from({ length: days }, (_, index) => `第${index + 1}天`).join(',');
    // Tabs count from 0: day 3 selects index 2. After day 7 the first tab is selected.
    this.tab.selectedIndex = today <= days ? today - 1 : 0;
    // Set after the index, so the first selection can't call it; `onShow` fills the list instead.
    this.tab.selectHandler = () => this.update();
  }

  override onShow() {
    this.update();
  }

  override onDispose() {
    if (shares().shareView === this) shares().shareView = null;
  }

  update() {
    this.list.array = rowsOf('ShareAward').filter(({ day }) => day === this.tab.selectedIndex + 1);
  }
}
