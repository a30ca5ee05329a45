/*
 * Draws one cell of the seven-day panel and handles its button. The list gives only an id; the
 * open tab decides whether that id means a task or a shop offer, both when the cell is drawn and
 * when it is tapped. Config rows supply the texts and awards, while the activity and shop records
 * supply progress, claims and stock. A tap then claims, buys or follows the task's link.
 */
import { getInstance } from '../../../Common';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { AwardState, ShopType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { links } from '../../Common/links/NavigateManager';
import { needsTopUp } from '../../Common/money/needsTopUp';
import { payAtOnce } from '../../Common/money/payInDiamonds';
import { awardState, type ClaimWords, showClaim } from '../../Common/nodes/claims';
import { config } from '../../Config/ConfigManager';
import { shops } from '../../Dust/DustShopManager';
import { DustShopModel } from '../../Dust/DustShopModel';
import { canPay } from '../../Dust/purchaseCount';
import { Tips } from '../../TipAlert/Tips';
import { room } from '../../WebCast/WebCastManager';
import { shows } from '../../WebCastActivity/WebCastActivityManager';
import { activities } from '../ActivityManager';
import { ActivityModel } from '../ActivityModel';
import { SevenDayTab } from '../enums';
import { isClaimable, isClaimed } from '../items';
import { isFreeToTake, shopEntry } from '../sevenDays';
import { Panel_SevenDay } from './Panel_SevenDay';

type Cell = ui.Activity.Panel_SevenDayUI['targetList']['$cells'][number];

const targetWords = { canGet: '领 取', goTo: '前 往' };
const brokenRow = '配置错误无法执行';

/**
 * Asked anew at each draw and tap. Id 3, for instance, is a row of `task_seven` on a target tab
 * and an offer on the shop tab; without a panel it counts as a target.
 */
const isShop = () => Panel_SevenDay.Instance?.CurTabIndex === SevenDayTab.shop;
const taskRow = (id: number) => config().GetConfigByIdAync('task_seven', id);
const offerRow = (id: number) => shops().getCfg(id);
const targetOf = (id: number) => activities().GetSevenTargetById(id);

/** A target of the seven days or, on the last tab, an offer of their shop. */
export class SevenDayRender extends BaseItemRender<Cell> {
  /**
   * The button is bound once, in the constructor, so its handler finds the current row through
   * this field.
   */
  private id = 0;

  constructor(cell: Cell) {
    super(cell);
    cell.btn1.on('click', this, this.onBtnGet);
  }

  SetData(id: number) {
    this.id = id;
    // Resets the button first, because both methods below return early when a config row is
    // missing, and a reused cell would otherwise keep its former state.
    this.showState(AwardState.unFinish, targetWords);
    if (isShop()) this.showOffer();
    else this.showTarget();
  }

  onBtnGet() {
    if (isShop()) this.buy();
    else this.claimOrGo();
  }

  /** `mark` is the picture that takes the button's place once the award is claimed. */
  private showState(state: AwardState, words: ClaimWords, mark: string | null = null) {
    const { btn1: button, redImg: dot, t4Img: stamp, lit } = this.nodeItem;
    stamp.skin = mark;
    showClaim({ button, dot, stamp, lit }, state, words);
  }

  private showTarget() {
    const row = taskRow(this.id);
    if (!row) return;
    const cell = this.nodeItem;
    const target = targetOf(this.id);
    const { t1: title, t2: progress } = cell;
    // These nodes belong to offers. A cell that showed one before has to hide them again.
    cell.boxPrice.visible = cell.nowPrice.visible = cell.topUpNote.visible = cell.freeMark.visible = false;
    title.text = row.des;
    progress.visible = true;
    // Without a record of the target the progress stays blank; with a count of 3 and a need of 5
    // it reads (3/5).
    progress.text = target ? `(${target.count}/${row.need})` : '';
    // Measured after the title is set: a title at x 20 that is 100 wide puts the progress at 130.
    progress.x = title.x + title.textWidth + 10;
    this.showState(awardState(isClaimable(target), isClaimed(target)), targetWords, 'Vip/tzzx_005.png');
    cell.box1.show(Global.isMan ? row.awards_boy : row.awards_girl);
  }

  private showOffer() {
    const row = offerRow(this.id);
    const goods = row && config().GetConfigByIdAync('goods', Global.isMan ? row.id_boy : row.id_girl);
    if (!row || !goods) return;
    const cell = this.nodeItem;
    const entry = shopEntry(this.id);
    // An offer without a shop entry counts as in stock here, though `buy` does nothing for it.
    const isSoldOut = !!entry && entry.total_cnt <= 0;
    const { price_type, price } = row;
    cell.t1.text = goods.name;
    cell.t2.visible = false;
    cell.boxPrice.visible = true;
    cell.nowPrice.visible = !isSoldOut;
    cell.topUpNote.visible = !isSoldOut && canPay(price_type, price) && needsTopUp(price_type, price);
    cell.opriceTxt.text = row.original_cost;
    cell.priceIcon.skin = cell.nowPrice.skin = CommonEnum.MoneyImgByType(price_type);
    // An offer is drawn like an award that can be claimed, with its price as the button's word;
    // selling out takes the place of having been claimed.
    this.showState(awardState(true, isSoldOut), { canGet: `  ${price}` }, 'Common/qrmb_02.png');
    // Comes after showState, which hands the same dot and light to showClaim; here only a free
    // offer may light them.
    cell.redImg.visible = cell.lit.visible = cell.freeMark.visible = isFreeToTake(this.id);
    cell.box1.show([[row.type, goods.id, row.amount]]);
  }

  private buy() {
    if (!offerRow(this.id)) return Tips.ShowTip(brokenRow);
    // The purchase takes its price and id from the shop entry, while the cell shows the price of
    // the config row.
    const entry = shopEntry(this.id);
    if (!entry) return;
    const buy = () => getInstance(DustShopModel).ShopBuyTos(ShopType.sevenShop, entry.id, 1);
    // Stock is tested before money, so a sold-out offer reports the limit even to a player who
    // could not pay.
    if (entry.total_cnt <= 0) Tips.ShowTip('已达购买上限');
    else if (!canPay(entry.price_type, entry.price)) Tips.ShowTip('货币不足');
    else payAtOnce(() => [entry.price_type, entry.price], buy);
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

/** Follows a link. A guest in somebody's live room is asked to leave it first. */
function follow(link: number) {
  const rooms = room();
  // In another's room the link is dropped after the question; it is not followed later.
  if (!shows().isMyRoom && rooms.otherWebCastInfo) return rooms.askToLeave();
  Panel_SevenDay.Instance?.closePanel();
  links().OnLink(link);
}
