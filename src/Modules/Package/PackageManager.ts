import { Debug, getInstance, StringUtil, sumOf, tell } from '../../Common';
import { LayerType } from '../../Core/Layer/LayerType';
import { views } from '../../Core/View/UIManager';
import { call, type Fn } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { contest } from '../BusyCompetition/BusyCompetitionManager';
import { chat } from '../Chat/ChatManager';
import { CommonEnum } from '../Common/CommonEnum';
import { GoodsColor, GoodsType, MenuType } from '../Common/enums';
import { Global } from '../Common/Global';
import { NavigateManager } from '../Common/links/NavigateManager';
import { FunUtil } from '../Common/money/FunUtil';
import { GameStringUtil } from '../Common/texts/GameStringUtil';
import { rowsOf } from '../Config/rowsOf';
import type { Cost, FuncLink, goods } from '../Config/Tables';
import { equipment } from '../Equipment/EquipmentManager';
import { synthesis } from '../ItemCompound/ItemCompoundManager';
import { PanelMainUI } from '../MainUI/View/PanelMainUI';
import { p_equip, p_goods } from '../Net/Proto';
import { PanelChangeName } from '../Player/View/PanelChangeName';
import { Alert } from '../TipAlert/Alert';
import { AwardsTip } from '../TipAlert/AwardsTip';
import { Tips } from '../TipAlert/Tips';
import { QuickUse } from '../UIUpPanel/QuickUse';
import { BaseItemVo } from './BaseItemVo';
import { EquipItemVo } from './EquipItemVo';
import { type EnumBtnsViewType, EnumTipBtnType, UseType } from './enums';
import { goodsRows } from './goodsRows';
import { PackageModel } from './PackageModel';
import { TipBtnData } from './TipBtnData';
import { BatchUseView } from './View/BatchUseView';
import { ChooseAwardView } from './View/ChooseAwardView';
import { GoodsFromTip } from './View/GoodsFromTip';
import type { PanelPackage } from './View/PanelPackage';
import { Popview_ExpAddUse } from './View/Popview_ExpAddUse';

/** An item that lies in the bag. */
type Stack = BaseItemVo & { m_pgoods: p_goods };

const frames: Record<number, string> = {
  [GoodsColor.Gray]: 'Common/k_00.png',
  [GoodsColor.Blue]: 'Common/k_2.png',
  [GoodsColor.Purple]: 'Common/k_3.png',
  [GoodsColor.Orange]: 'Common/k_4.png',
  [GoodsColor.Red]: 'Common/k_5.png',
  [GoodsColor.Pink]: 'Common/k_6.png',
};

const fashion = 7;
/** Goods that are offered for quick use only when they arrive, not again with all that the bag holds. */
const incomeCards = [1020011, 1020012];

/** What a screen needs: [type, type id, count], or the type id of which one will do. */
type Need = number[] | number;

/** The player's bag, and the rules for using what lies in it. Equipment lies with `EquipmentManager`. */
export class PackageManager extends BaseManager {
  /** Tickets for recruiting. */
  static readonly HrCardId1 = 1001001;
  static readonly HrCardId2 = 1001002;
  /** Maintenance spray. It once came in three qualities, hence the three names. */
  static readonly QhsId = 6;
  static readonly QhsIdx = 6;
  static readonly QhsIdxr = 6;

  private _packData: Stack[] = [];
  /** The bag screen, while there is one. */
  PackageView: PanelPackage | null = null;
  /** The item whose tip is open. */
  clickPackItem: BaseItemVo | null = null;
  /** No tip is open that the bag screen has opened. */
  tipOnlyShowFromBtn = true;
  private _tipBtns: TipBtnData[] | null = null;
  /** The types of the items that the server has yet to answer for: its answers don't name them. */
  itemsInUse: (number | undefined)[] = [];
  /** What the last batch left over. */
  lastBatchUseDate: BaseItemVo[] | null = null;

  constructor() {
    super();
    FunUtil.UseBindDiamond = (diamond, handler) => this.UseBindDiamond(diamond, handler);
  }

  override CleanData() {
    this._packData = [];
    this.forgetTip();
    this._tipBtns = null;
    this.lastBatchUseDate = null;
    this.itemsInUse = [];
  }

  // Types

  get cfgGeneralsDic() {
    return goodsRows();
  }

  GetGeneralBaseCfg(typeId: number): goods | null {
    return this.cfgGeneralsDic.get(typeId);
  }

  /** An item that nobody holds. */
  GetItemVo(typeId: number): BaseItemVo | null {
    const row = this.GetGeneralBaseCfg(typeId);
    if (!row) return null;
    if (row.type !== GoodsType.Equip) {
      const item = new BaseItemVo();
      item.InitDataByCfg(row);
      item.m_pgoods = new p_goods();
      return item;
    }
    const equip = new EquipItemVo();
    equip.m_pequip = new p_equip();
    equip.InitDataByCfg(row);
    return equip;
  }

  CreateBaseVo(typeId: number): BaseItemVo | null {
    const row = this.GetGeneralBaseCfg(typeId);
    if (!row) return null;
    const item = new BaseItemVo();
    item.InitDataByCfg(row);
    return item;
  }

  GetItemBgColor(color: number, _type = 1): string {
    return frames[color] ?? 'Common/k_1.png';
  }

  GetMoneyIcon(type: number): string {
    const { BidDiamond, Diamond, Gold } = GoodsType;
    return CommonEnum.MoneyImgByType(type === BidDiamond || type === Diamond ? type : Gold);
  }

  // What the server says

  BagInfoToc(list: p_goods[] | null) {
    this._packData = [];
    for (const record of list ?? []) this.append(record);
    this.UpdatePackView();
    tell(CommonEnum.EventKey_PackageItem);
  }

  UpdtPackItems(list: p_goods[]) {
    for (const record of list) {
      if (record.current_num < 1) this.DeletPackItem(record.id);
      else this.AddPackItem(record);
    }
    this.UpdatePackView();
    tell(CommonEnum.EventKey_PackageItem, [list]);
  }

  AddPackItem(record: p_goods) {
    let item = this.GetPackGoodsByInstId(record.id);
    if (item) {
      const grew = item.m_pgoods.current_num < record.current_num;
      item.InitByPgoods(record);
      if (!grew) return;
    } else {
      item = this.append(record);
      if (!item) return;
      this.UpdatePackView();
      if (item.kind === fashion || item.useType === UseType.Direct) {
        tell(CommonEnum.RedPoint_GrowSys);
      }
    }
    if (this.CheckItemQuickUse(item)) {
      QuickUse.Ins.AddShowItem(item);
      this.AllItemToQuickUse([record.id]);
    }
    this.addMsg(record.type_id);
  }

  DeletPackItem(instId: number) {
    const index = this._packData.findIndex(item => item.m_pgoods.id === instId);
    if (index < 0) {
      this.UpdatePackView();
      return;
    }
    this._packData.splice(index, 1);
    QuickUse.Ins.UpdateShow();
  }

  UpdatePackView() {
    if (this.PackageView?.visible) this.PackageView.RefreshPackList(1);
  }

  private append(record: p_goods): Stack | null {
    const item = this.CreateBaseVo(record.type_id);
    if (!item) {
      Debug.logError(`错误的typeid：${record.type_id}`);
      return null;
    }
    const stack = Object.assign(item, { m_pgoods: record });
    this._packData.push(stack);
    return stack;
  }

  private addMsg(typeId: number) {
    const row = this.GetGeneralBaseCfg(typeId);
    if (!row) return;
    const { color, name } = row;
    chat().addSystemMsg(`你获得：<${CommonEnum.chatColor(color)}>${name}</>`);
  }

  // What the bag holds

  GetPackGoodsNumByTypeId(typeId: number): number {
    return countOf(this.GetPackGoodsByTypeId(typeId));
  }

  GetPackGoodsNumByTypeIdBind(typeId: number, isBind: boolean): number {
    return countOf(this.GetPackGoodsByTypeId(typeId).filter(item => item.isBind === isBind));
  }

  /** Also for equipment, worn pieces included unless told otherwise. */
  GetItemCountByItemArr(award: number[] | null, includeWear = true): number {
    if (!award) return 0;
    const [type, typeId] = award;
    if (type === GoodsType.Equip) return equipment().GetEquipCountByTypeID(typeId, includeWear);
    return this.GetPackGoodsNumByTypeId(typeId);
  }

  /** Whoever uses the first leaves for last what can be sold. */
  GetPackGoodsByTypeId(typeId: number): Stack[] {
    return this._packData.filter(item => item.id === typeId).sort((a, b) => Number(b.isBind) - Number(a.isBind));
  }

  GetOnePackGoodByTypeId(typeId: number): Stack | null {
    return this.GetPackGoodsByTypeId(typeId)[0] ?? null;
  }

  GetPackGoodsByInstId(instId: number): Stack | null {
    return this._packData.find(item => item.m_pgoods.id === instId) ?? null;
  }

  GetUnBindPackGoods(): BaseItemVo[] {
    return this._packData.filter(item => !item.isBind);
  }

  /** What a tab of the bag lists; 0 for everything but equipment. */
  GetDataByMenuType(menuType: number): BaseItemVo[] {
    return this.listBy('menuType', menuType);
  }

  GetDataByKind(kind: number): BaseItemVo[] {
    return this.listBy('kind', kind);
  }

  private listBy(field: 'menuType' | 'kind', value: number): BaseItemVo[] {
    if (value === MenuType.Equip) return equipment().getEquipListByPart(0);
    return this._packData.filter(item => value === 0 || item[field] === value);
  }

  /** The red point of the bag. */
  checkRedPoint(): boolean {
    return synthesis().showRedPoint();
  }

  // Where more can be had

  /** The links to the sources of an item, open ones first. */
  GetFuncLinksByTypeId(typeId: number): FuncLink[] | null {
    const link = this.GetGeneralBaseCfg(typeId)?.link;
    if (!link) return null;
    const rows: FuncLink[] = JSON.parse(link)
      .map((id: number) => getInstance(NavigateManager).GetCfgLinkById(id))
      .filter(Boolean);
    const isOpen = (row: FuncLink) => Number(getInstance(NavigateManager).IsLinkOpen(row.id));
    return rows.sort((a, b) => isOpen(b) - isOpen(a));
  }

  ShowGoodsFromTip(typeId: number) {
    const links = this.GetFuncLinksByTypeId(typeId);
    if (!links?.length) return;
    // The player may come from something that lies above all pop-ups, and would hide this one.
    const isAbove = AwardsTip.IsShowing || views().getView(BatchUseView);
    views().popView(GoodsFromTip, [typeId, links], isAbove ? LayerType.UIMessage : null);
  }

  // Tips

  /** The buttons of all tips, each at the index of its type. */
  get tipBtns(): TipBtnData[] {
    if (!this._tipBtns) {
      this._tipBtns = [];
      for (const row of rowsOf('Package_TipBtns')) this._tipBtns[row.id] = new TipBtnData(row);
    }
    return this._tipBtns;
  }

  OnTipBtnClick(btnType: EnumTipBtnType, typeID: number, tipViewType: EnumBtnsViewType) {
    if (btnType === EnumTipBtnType.Use) this.UsePgood(this.clickPackItem);
    else if (btnType === EnumTipBtnType.GetFrom) {
      if (this.CanShowItemFrom()) {
        this.ShowGoodsFromTip(typeID);
        equipment().OnClickEquipTipBtn(EnumTipBtnType.None, typeID, tipViewType);
      }
      views().getView(Popview_ExpAddUse)?.close();
    } else equipment().OnClickEquipTipBtn(btnType, typeID, tipViewType);
  }

  /** The sources would lead out of the business contest. */
  CanShowItemFrom() {
    return !contest().inBusyGame;
  }

  /** The next tip is not the bag screen's, unless that says so again. */
  forgetTip() {
    this.clickPackItem = null;
    this.tipOnlyShowFromBtn = true;
  }

  // Using items

  UsePgood(itemVo: BaseItemVo | null, needCheck = true) {
    if (!itemVo || (needCheck && !this.CheckCanUse(itemVo))) return;
    const { id, name, useType, goTo = 0 } = itemVo;
    const { id: stack, current_num: count } = itemVo.m_pgoods ?? new p_goods();
    const price = itemVo.cost?.[0]?.[1] ?? 0;
    const useOne = () => this.UseItem(id, stack, 1);
    switch (useType) {
      case UseType.Direct:
        if (count > 1) views().showMessageUI(BatchUseView, [itemVo]);
        else useOne();
        break;
      case UseType.Link:
        followLink(goTo);
        break;
      case UseType.Equipment:
        Debug.logError(`背包物品 设备类型使用:  id=${id}`);
        break;
      case UseType.OpenWithGold:
        if (Global.role_attr.gold < price) Tips.ShowTip(`${Global.Money_1}数量不足无法开启`);
        else useOne();
        break;
      case UseType.OpenWithBindDiamond:
        FunUtil.UseBindDiamond(price, useOne);
        break;
      case UseType.OpenWithDiamond:
        if (Global.role_attr.diamond_white < price) Tips.ShowTip(`${Global.Money_3}数量不足无法开启`);
        else ask(StringUtil.format('您即将消耗 {0}*{1} 开启{2}', Global.Money_3, price, name), useOne);
        break;
      case UseType.ChooseAward:
        if (itemVo.m_pgoods) views().popView(ChooseAwardView, [id, stack, itemVo.param as Cost[]]);
        break;
      case UseType.Rename:
        views().popView(PanelChangeName, [stack]);
        break;
    }
  }

  CheckCanUse(_itemVo: BaseItemVo): boolean {
    return true;
  }

  UseItem(_typeId: number, instId: number, num: number): boolean {
    return getInstance(PackageModel).UseItemTos(instId, num);
  }

  /** Pays with bound diamonds, and after a question with plain ones what is missing. The server takes them. */
  UseBindDiamond(diamond: number, handler: Fn | null) {
    if (!handler) return;
    const { diamond: bound, diamond_white: plain } = Global.role_attr;
    if (bound >= diamond) call(handler);
    else if (bound + plain < diamond) Tips.ShowTip('费用不足');
    else {
      const text = StringUtil.format('{0}不足是否使用{1}{2}', Global.Money_2, diamond - bound, Global.Money_3);
      ask(GameStringUtil.ReplaceDiamond(text, '#ffffff', 26), handler);
    }
  }

  // What screens ask before the player pays

  /** Whether one of them is there; if not, the player sees where to get the first. */
  judgeItemEnoughOne(list: Need[]): boolean {
    if (list.some(need => this.isMet(need))) return true;
    if (list.length) this.ShowGoodsFromTip(typeOf(list[0]));
    return false;
  }

  /** Whether all are there; if not, the player sees where to get the first that is missing. */
  judgeItemEnoughByAll(list: Need[]): boolean {
    const missing = list.find(need => !this.isMet(need));
    if (missing === undefined) return true;
    this.ShowGoodsFromTip(typeOf(missing));
    return false;
  }

  private isMet(need: Need): boolean {
    return this.GetPackGoodsNumByTypeId(typeOf(need)) >= (typeof need === 'number' ? 1 : need[2]);
  }

  /** What a price in diamonds would be paid with; bound ones go first. */
  judgeVipEnoughItem(cost: number[][]): [isEnough: boolean, currency: number, amount: number] {
    const [type, amount] = cost[0];
    const { BidDiamond, Diamond } = GoodsType;
    const purses = type === BidDiamond ? [BidDiamond, Diamond] : type === Diamond ? [Diamond] : [];
    const payable = purses.find(purse => Global.IsMoneyEnough(purse, amount));
    return [!!payable, payable ?? purses[0] ?? 0, amount];
  }

  // Quick use: the HUD offers items when they arrive

  CheckItemQuickUse(item: BaseItemVo | null): boolean {
    return !!item && item.quickUse === 1 && item.menuType !== MenuType.Equip && Global.level >= item.level_min;
  }

  /** What had to wait in the bag for this level. */
  offerAtLevel(level: number) {
    for (const item of this._packData) {
      if (item.level_min === level && this.CheckItemQuickUse(item)) QuickUse.Ins.AddShowItem(item);
    }
  }

  AllItemToQuickUse(exGoodsIDs: number[] | null = null) {
    const items = this._packData.filter(
      item =>
        !incomeCards.includes(item.id) &&
        item.kind !== fashion &&
        this.CheckItemQuickUse(item) &&
        !exGoodsIDs?.includes(item.m_pgoods.id),
    );
    for (const item of items) QuickUse.Ins.AddShowItem(item, false);
    if (items.length) QuickUse.Ins.UpdateShow();
  }
}

const countOf = (items: Stack[]) => sumOf(items, item => item.m_pgoods.current_num);
const typeOf = (need: Need) => (typeof need === 'number' ? need : need[1]);
const ask = (text: string, confirmed: Fn) => Alert.ShowAlert(text, confirmed, '确定', null, '取消');

function followLink(id: number) {
  if (!getInstance(NavigateManager).IsLinkOpen(id)) {
    Tips.ShowTip('功能未开启！');
    return;
  }
  views().closeAllPopViews();
  const current = views().getCurrentView();
  if (current && current.constructor !== PanelMainUI && views().getOpenListLength() > 1) {
    current.close(false);
  }
  getInstance(NavigateManager).OnLink(id);
}

export const bag = () => getInstance(PackageManager);
