import { getInstance } from '../../../Common';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { ShopType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { NavigateManager } from '../../Common/NavigateManager';
import { ConfigManager } from '../../Config/ConfigManager';
import { DustShopManager } from '../../Dust/DustShopManager';
import { DustShopModel } from '../../Dust/DustShopModel';
import { canPay } from '../../Dust/purchaseCount';
import { Tips } from '../../TipAlert/Tips';
import { WebCastManager } from '../../WebCast/WebCastManager';
import { WebCastActivityManager } from '../../WebCastActivity/WebCastActivityManager';
import { ActivityManager } from '../ActivityManager';
import { ActivityModel } from '../ActivityModel';
import { SevenDayTab } from '../enums';
import { isClaimable, isClaimed } from '../items';
import { isFreeToTake, shopEntry } from '../sevenDays';
import { Panel_SevenDay } from './Panel_SevenDay';

type Cell = ui.Activity.Panel_SevenDayUI['targetList']['$cells'][number];

const gain = { skin: 'Common/btn_001.png', labelColors: '#8c5c08', labelStrokeColor: '#fff1b8' };
const go = { skin: 'Common/btn_002.png', labelColors: '#ffffff', labelStrokeColor: '#9e2672' };
const brokenRow = '配置错误无法执行';

const isShop = () => Panel_SevenDay.Instance?.CurTabIndex === SevenDayTab.shop;
const taskRow = (id: number) => getInstance(ConfigManager).GetConfigByIdAync('task_seven', id);
const offerRow = (id: number) => getInstance(DustShopManager).getCfg(id);
const targetOf = (id: number) => getInstance(ActivityManager).GetSevenTargetById(id);

/** A target of the seven days or, on the last tab, an offer of their shop. */
export class SevenDayRender extends BaseItemRender<Cell> {
  private id = 0;

  constructor(cell: Cell) {
    super(cell);
    cell.btn1.on('click', this, this.onBtnGet);
  }

  SetData(id: number) {
    this.id = id;
    this.showState(null, false);
    if (isShop()) this.showOffer();
    else this.showTarget();
  }

  onBtnGet() {
    if (isShop()) this.buy();
    else this.claimOrGo();
  }

  /** A mark takes the place of the button. */
  private showState(mark: string | null, isWaiting: boolean) {
    const cell = this.nodeItem;
    cell.btn1.visible = !mark;
    Object.assign(cell.t4Img, { visible: !!mark, skin: mark });
    cell.redImg.visible = isWaiting;
    cell.lit.visible = isWaiting;
  }

  private showTarget() {
    const row = taskRow(this.id);
    if (!row) return;
    const cell = this.nodeItem;
    const target = targetOf(this.id);
    const { t1: title, t2: progress } = cell;
    cell.boxPrice.visible = cell.nowPrice.visible = false;
    title.text = row.des;
    progress.visible = true;
    progress.text = target ? `(${target.count}/${row.need})` : '';
    progress.x = title.x + title.textWidth + 10;
    Object.assign(cell.btn1, isClaimable(target) ? { ...gain, label: '领 取' } : { ...go, label: '前 往' });
    this.showState(isClaimed(target) ? 'Vip/tzzx_005.png' : null, isClaimable(target));
    cell.box1.show(Global.isMan ? row.awards_boy : row.awards_girl);
  }

  private showOffer() {
    const row = offerRow(this.id);
    const goods = row && getInstance(ConfigManager).GetConfigByIdAync('goods', Global.isMan ? row.id_boy : row.id_girl);
    if (!row || !goods) return;
    const cell = this.nodeItem;
    const entry = shopEntry(this.id);
    const isSoldOut = !!entry && entry.total_cnt <= 0;
    cell.t1.text = goods.name;
    cell.t2.visible = false;
    cell.boxPrice.visible = true;
    cell.nowPrice.visible = !isSoldOut;
    cell.opriceTxt.text = row.original_cost;
    cell.priceIcon.skin = cell.nowPrice.skin = CommonEnum.MoneyImgByType(row.price_type);
    Object.assign(cell.btn1, { ...gain, label: `  ${row.price}` });
    this.showState(isSoldOut ? 'Common/qrmb_02.png' : null, isFreeToTake(this.id));
    cell.box1.show([[row.type, goods.id, row.amount]]);
  }

  private buy() {
    if (!offerRow(this.id)) return Tips.ShowTip(brokenRow);
    const entry = shopEntry(this.id);
    if (!entry) return;
    if (entry.total_cnt <= 0) Tips.ShowTip('已达购买上限');
    else if (!canPay(entry.price_type, entry.price)) Tips.ShowTip('货币不足');
    else getInstance(DustShopModel).ShopBuyTos(ShopType.sevenShop, entry.id, 1);
  }

  private claimOrGo() {
    const row = taskRow(this.id);
    const target = targetOf(this.id);
    if (!row) Tips.ShowTip(brokenRow);
    else if (isClaimed(target)) Tips.ShowTip('已经领取过');
    else if (isClaimable(target)) getInstance(ActivityModel).m_seven_target_commit(this.id);
    else follow(row.goTo);
  }
}

/** A guest has to leave the other's room first. */
function follow(link: number) {
  const rooms = getInstance(WebCastManager);
  if (!getInstance(WebCastActivityManager).isMyRoom && rooms.otherWebCastInfo) return rooms.askToLeave();
  Panel_SevenDay.Instance?.closePanel();
  getInstance(NavigateManager).OnLink(link);
}
