import { eventKey, getInstance, sum, sumOf, tell } from '../../Common';
import { chat } from '../Chat/ChatManager';
import { CommonEnum } from '../Common/CommonEnum';
import { GoodsType, ShareResult } from '../Common/enums';
import { Global } from '../Common/Global';
import { icons } from '../Common/links/icons';
import type { BuildingData } from '../Company/LevelUp/BuildingData';
import { companyLevel } from '../Company/LevelUp/CompanyLevelUpManager';
import { config } from '../Config/ConfigManager';
import { rowsOf } from '../Config/rowsOf';
import type { Award, Cost, card_skill } from '../Config/Tables';
import { draws } from '../Draw/DrawManager';
import { GrowSysManager } from '../GrowSys/GrowSysManager';
import { guide } from '../Guide/GuideManager';
import { mainUi } from '../MainUI/MainUiManager';
import type { p_attr, p_awards, p_card } from '../Net/Proto';
import { orders } from '../Order/OrderManager';
import { heldOf } from '../Package/heldOf';
import { ShareTopic } from '../Share/enums';
import { ShareModel } from '../Share/ShareModel';
import { Tips } from '../TipAlert/Tips';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { CardModel } from './CardModel';
import { CardTables } from './CardTables';
import { type CardChange, CardTab, universalFragment } from './enums';
import type { CardAbilityView } from './View/CardAbilityView';
import type { CardAdvanceView } from './View/CardAdvanceView';
import type { CardLevelUpView } from './View/CardLevelUpView';
import type { CardMulLevelUpView } from './View/CardMulLevelUpView';
import type { CardOverView } from './View/CardOverView';
import type { CardSkillView } from './View/CardSkillView';
import type { CardStarView } from './View/CardStarView';
import type { PanelCardView } from './View/PanelCardView';
import type { PromoteConfirmView } from './View/PromoteConfirmView';
import type { CardAdvanceUpView, CardStarUpView } from './View/resultBoxes';

const isHeld = ([, goodsId, count]: Cost) => heldOf(goodsId) >= count;

/** A price in diamonds of one kind can be paid with both kinds. */
function canPay([type, amount, count = 0]: Award): boolean {
  const { gold, diamond, diamond_white } = Global.role_attr;
  if (type === GoodsType.Gold) return gold >= amount;
  if (type === GoodsType.BidDiamond || type === GoodsType.Diamond) return diamond + diamond_white >= amount;
  return type !== GoodsType.Prop || heldOf(amount) >= count;
}

/** The player's streamers: what can be done with each, and the way of new ones to their reveal. */
export class CardManager extends CardTables {
  static readonly EventGetNewCard = eventKey<[cardId: number]>('CardManager.EventGetNewCard');
  static readonly EventCardUpdate = eventKey<[cardId: number]>('CardManager.EventCardUpdate');

  /** Sorted when the whole list arrives; cards that join later stand at the end. */
  cardList: p_card[] = [];
  /** Whether universal fragments may make up for what a star lacks. */
  isAutoWangNeng = false;

  /** The levels that were asked for and not answered, oldest first. */
  askedLevels: { id: number; count: number; price: number }[] = [];

  /** Gained, and not yet handed to the reveal or the tutorial. */
  NewCardList: number[] = [];
  /** What the summary of a draw may show as new. */
  AwardNewCard: number[] = [];
  /** They wait for the reveal. */
  ShowCardList: number[] = [];
  /** Goods that came in place of cards which the player had already. */
  OldCarAwards: p_awards[] = [];
  /** The same by card, until the awards that promised it have shown. */
  exchanges: { cardId: number; goods: p_awards[] }[] = [];
  /** Whether the tutorial has a turn after the reveal. */
  IsShowNewCardGuid = true;
  /** The card that was revealed last. */
  ShareNewCardId: number | null = null;

  IsAutoScrolllToTop = false;
  /** The card on whose detail the card screen opens; 0 for none. */
  JumpCardId = 0;
  jumpCardTab = CardTab.Level;

  // The card screen and its parts, for as long as it is kept.
  PanelCardView: PanelCardView | null = null;
  CardOverView: CardOverView | null = null;
  CardLevelUpView: CardLevelUpView | null = null;
  CardAdvanceView: CardAdvanceView | null = null;
  CardStarView: CardStarView | null = null;
  cardSkillViwe: CardSkillView | null = null;
  CardAdvanceUpView: CardAdvanceUpView | null = null;
  CardStarUpView: CardStarUpView | null = null;
  cardMulLevelUpView: CardMulLevelUpView | null = null;
  cardAbilityView: CardAbilityView | null = null;
  promoteConfirmView: PromoteConfirmView | null = null;

  // The roster

  SetCardList(list: p_card[] | null) {
    const isFirst = !this.cardList.length;
    this.cardList = (list ?? []).sort(this.CardSortFun);
    if (isFirst && this.PanelCardView?.IsActive()) this.PanelCardView.SetData();
    orders().AllCardDataUpdate();
  }

  UpdateCard(cardInfo: p_card, reasonType?: CardChange) {
    const { id } = cardInfo;
    const index = this.cardList.findIndex(card => card.id === id);
    if (index < 0) {
      this.cardList.push(cardInfo);
      tell(CardManager.EventGetNewCard, [id]);
    } else {
      this.cardList[index] = cardInfo;
      tell(CardManager.EventCardUpdate, [id]);
      orders().AllCardDataUpdate();
    }
    this.showUpdate(id, reasonType);
    upperPanel().updateBottomBtnRedPointByType(icons.Icon_Card);
  }

  GetCardList(): readonly p_card[] {
    return this.cardList;
  }

  GetCardInfo(cardId: number): p_card | null {
    return this.cardList.find(card => card.id === cardId) ?? null;
  }

  HasGetCard(cardId: number): boolean {
    return !!this.GetCardInfo(cardId);
  }

  HasCardCount(): number {
    return this.cardList.length;
  }

  GetTotalLvOfOwnCard(): number {
    return sum(this.cardList.map(card => card.level));
  }

  /** The best first. */
  readonly CardSortFun = (a: p_card, b: p_card): number => {
    const quality = ({ id }: p_card) => this.GetCardConfig(id)?.quality ?? 0;
    return quality(b) - quality(a) || b.star - a.star || b.level - a.level || b.stage - a.stage || a.id - b.id;
  };

  /** All cards but one, those first who are best for the department. */
  GetCardListEx(removeId: number, data?: BuildingData | null): p_card[] {
    const skill = ({ id }: p_card) => companyLevel().getCardSkillValue(id, data);
    return this.cardList.filter(card => card.id !== removeId).sort((a, b) => skill(b) - skill(a));
  }

  // Power

  /** The attributes that count, each with what it is worth. */
  weighAttributes(attr: p_attr | null): { id: number; name: string; value: number; power: number }[] {
    return Object.entries(GrowSysManager.AttrEffectId).flatMap(([field, effectId]) => {
      const value = Number(attr?.[field as keyof p_attr]);
      const effect = value ? config().GetConfigByIdAync('effect', effectId) : null;
      return effect ? { id: effectId, name: effect.name, value, power: value * effect.tie } : [];
    });
  }

  GetCardPower(cardId: number): number {
    return sum(this.weighAttributes(this.GetCardInfo(cardId)?.attr ?? null).map(({ power }) => power));
  }

  /** What the stages below the card's own add to its first attribute. */
  GetStageAddZhiXing(cardId: number): number {
    const reached = this.GetCardInfo(cardId)?.stage ?? 0;
    const passed = rowsOf('card_stage').filter(row => row.card_id === cardId && row.stage < reached);
    return sum(passed.map(row => row.attr_list[0]?.[1] ?? 0));
  }

  // Growing

  GetLevelUpNeedGoldByCardId(cardId: number): number {
    const card = this.GetCardInfo(cardId);
    return card ? this.GetLevelUpNeedGold(cardId, card.level) : 0;
  }

  /** Without what the levels that were asked for will take. */
  get goldLeft(): number {
    return Global.role_attr.gold - sumOf(this.askedLevels, ({ price }) => price);
  }

  /** For what is left of the price. */
  isLevelUpMoneyEnough({ id }: p_card): boolean {
    return this.goldLeft >= this.priceOfLevels(id, 1);
  }

  /** The card as it will be once the levels that it waits for have come: the next tap is paid by that. */
  soon<T extends Pick<p_card, 'level' | 'exp'>>(id: number, card: T): T {
    const ahead = sumOf(this.askedLevels, asked => (asked.id === id ? asked.count : 0));
    return ahead ? { ...card, level: card.level + ahead, exp: 0 } : card;
  }

  /** What the next levels take together. */
  priceOfLevels(id: number, count: number): number {
    const card = this.GetCardInfo(id);
    if (!card) return 0;
    const { level, exp } = this.soon(id, card);
    const prices = Array.from({ length: count }, (_, i) => this.GetLevelUpNeedGold(id, level + i));
    return sum(prices) - exp;
  }

  /** How many whole levels the player's gold can buy, up to so many. */
  payableLevels(id: number, most: number): number {
    let count = 0;
    while (count < most && this.goldLeft >= this.priceOfLevels(id, count + 1)) count++;
    return count;
  }

  isAtLevelCap(card: p_card): boolean {
    return card.level >= this.GetMaxLevel(card.stage);
  }

  CanLevelUp(cardId: number): boolean {
    const card = this.GetCardInfo(cardId);
    return !!card && !this.isAtLevelCap(card) && this.isLevelUpMoneyEnough(card);
  }

  /** Any gold will do: what is too little for a level is paid towards it. */
  TryUpgradeCard(cardID: number, times = 1) {
    const card = this.GetCardInfo(cardID);
    if (!card) return;
    if (this.isAtLevelCap(card)) Tips.ShowTip('已达到当前阶级最高等级');
    else if (Global.role_attr.gold === 0) Tips.ShowTip('金币不足');
    else getInstance(CardModel).UpgradeCardTos(cardID, times);
  }

  /** The reason shows as a tip by itself; the gold that was set aside is free again. */
  AddExpFail() {
    this.CardLevelUpView?.updatePrices();
    this.CardOverView?.ShowRedPoint();
  }

  isStageUpMaterialEnough(card: p_card): boolean {
    return this.GetAdvanceCfg(card.id, card.stage)?.need_list.every(isHeld) ?? true;
  }

  CanAdvanceUp(cardId: number): boolean {
    const card = this.GetCardInfo(cardId);
    if (!card || !this.GetAdvanceCfg(cardId, card.stage + 1)) return false;
    const stage = this.GetAdvanceCfg(cardId, card.stage);
    return !!stage && card.level >= stage.need_lv && this.isStageUpMaterialEnough(card);
  }

  /** Without the help of universal fragments. */
  CanStarUp(cardId: number): boolean {
    const card = this.GetCardInfo(cardId);
    if (!card || !this.GetStarCfg(cardId, card.star + 1)) return false;
    return this.GetStarCfg(cardId, card.star)?.need_list.every(isHeld) ?? false;
  }

  GetCommonStarUpItemId(): number {
    return universalFragment;
  }

  GetCommonStarUpItemNum(): number {
    return heldOf(universalFragment);
  }

  canGrow(id: number): boolean {
    return this.CanAdvanceUp(id) || this.CanStarUp(id) || this.CanLevelUp(id) || this.hasCanPromoteJob(id);
  }

  canRecruit(cardId: number): boolean {
    const price = this.GetCardConfig(cardId)?.need_list[0];
    return !!price && !this.HasGetCard(cardId) && isHeld(price);
  }

  ShowRedPoint(): boolean {
    return this.cardList.some(({ id }) => this.canGrow(id)) || rowsOf('card').some(({ id }) => this.canRecruit(id));
  }

  // Jobs

  GetCardNextJobs(cardId: number): number[] {
    const card = this.GetCardInfo(cardId);
    if (!card) return [];
    const jobs = this.GetCardConfig(cardId)?.jobs ?? [];
    if (!card.active_job?.length) return jobs.slice(0, 1);
    const isActive = (job = 0) => card.active_job.includes(job);
    return jobs.filter(job => !isActive(job) && isActive(this.getJob(job)?.preJobId));
  }

  /** A second job of the same layer has a price of its own. */
  priceOfJob(card: p_card, jobId: number): Award[] {
    return this.getJob(jobId)?.[this.hasActivateSameLayerJob(card, jobId) ? 'cost2' : 'cost'] ?? [];
  }

  canPromoteJob(card: p_card, jobId: number): boolean {
    const job = this.getJob(jobId);
    if (!job || card.active_job?.includes(jobId) || card.stage < job.advanceLevel) return false;
    if (job.preJobId > 0 && !card.active_job?.includes(job.preJobId)) return false;
    return this.priceOfJob(card, jobId).every(canPay);
  }

  /** Promotion is switched off. */
  hasCanPromoteJob(_cardId: number): boolean {
    return false;
  }

  GetPromoteJobCost(_cardId: number, _jobId: number) {}

  // Manage levels

  GetCardManageLevel(cardId: number): number {
    return this.GetCardInfo(cardId)?.mng_lv ?? 0;
  }

  GetCardManageTotalLevel(): number {
    return sum(this.cardList.map(card => card.mng_lv));
  }

  GetManageLevelCurExp(cardId: number): number {
    return this.GetCardInfo(cardId)?.mng_exp ?? 0;
  }

  /** 0 at the top. */
  GetManageLevelUpTotalExp(cardId: number): number {
    const level = this.GetCardManageLevel(cardId);
    const next = this.manageRow(level + 1);
    return next ? next.need_exp - (this.manageRow(level)?.need_exp ?? 0) : 0;
  }

  // New cards

  /** What has come for these awards; some still name a card that the player had already. */
  asReceived(awards: p_awards[]): p_awards[] {
    return awards.flatMap(award => {
      const isFor = ({ id, count }: p_awards) => award.id === id && award.count === count;
      const place = this.exchanges.findIndex(({ cardId, goods }) => award.id === cardId || goods.some(isFor));
      const [exchange] = place < 0 ? [] : this.exchanges.splice(place, 1);
      return exchange?.cardId === award.id ? exchange.goods : [award];
    });
  }

  GetNewRole(cardId: number) {
    if (!this.IsNewCard(cardId)) {
      this.NewCardList.push(cardId);
      if (!this.AwardNewCard.includes(cardId)) this.AwardNewCard.push(cardId);
      this.announce(cardId);
    }
    if (this.PanelCardView?.IsActive()) this.PanelCardView.SetData();
  }

  /** After a recruit from fragments: only the newest is revealed. */
  ShowNewRole() {
    this.reveal(this.NewCardList.slice(-1));
  }

  /** Reveals the streamers who came among other awards, once the player has closed those. */
  showAwardedRoles() {
    if (this.NewCardList.length) this.reveal([...new Set([...this.ShowCardList, ...this.NewCardList])]);
  }

  /** Reveals these cards, with no lesson and no summary after them. */
  private reveal(ids: number[]) {
    this.ShowCardList = ids;
    this.CleanNewCardList();
    this.AwardNewCard = [];
    this.IsShowNewCardGuid = false;
    draws().ShowAwardCards();
  }

  /** Takes the next card that waits for the reveal; 0 when none does. */
  GetShowCardId(): number {
    return this.ShowCardList.shift() ?? 0;
  }

  IsNewCard(cardId: number): boolean {
    return this.NewCardList.includes(cardId);
  }

  CleanNewCardList() {
    this.NewCardList = [];
  }

  newCardSharHandler(param: ShareResult) {
    const id = this.ShareNewCardId;
    if (param === ShareResult.success && id !== null) getInstance(ShareModel).WxShareCTakeTos(ShareTopic.card, id, 1);
    guide().onGetNewCard();
  }

  private announce(cardId: number) {
    const row = this.GetCardConfig(cardId);
    if (!row) return;
    const line = (ground: number) => {
      const tinted = (text: string) => `<${CommonEnum.chatColor(row.quality, ground)}>${text}</>`;
      return `你获得新${tinted(this.GetCardQualityString(row.quality))}朋友：${tinted(row.name)}`;
    };
    chat().addSystemMsg(line(0));
    chat().addLatestMsg(line(1));
  }

  // The card screen

  JumpShowCardDetailView(cardID: number) {
    this.JumpCardId = cardID;
    mainUi().OnClickIcon(icons.Icon_Card);
  }

  UpdateGoodsNum() {
    if (!this.CardOverView?.IsActive()) return;
    for (const tab of [this.CardAdvanceView, this.CardStarView]) if (tab?.IsActive()) tab.UpdateItemList();
  }

  showCardSkillView(skill: card_skill) {
    this.cardAbilityView?.show(skill);
  }

  OnCardMulLevelUp() {
    if (this.CardOverView?.IsActive()) this.cardMulLevelUpView?.show();
  }

  forgetScreen() {
    this.PanelCardView = this.CardOverView = null;
    this.CardLevelUpView = this.CardAdvanceView = this.CardStarView = this.cardSkillViwe = null;
    this.CardAdvanceUpView = this.CardStarUpView = null;
    this.cardMulLevelUpView = this.cardAbilityView = this.promoteConfirmView = null;
  }

  /** A screen that is covered or closed leaves the HUD alone, and catches up when it shows again. */
  private showUpdate(cardId: number, reason?: CardChange) {
    if (!this.PanelCardView?.IsActive()) return;
    if (this.CardOverView?.IsActive()) this.CardOverView.showUpdate(cardId, reason);
    else this.PanelCardView.SetData();
  }

  /** Draws are switched off. */
  needShowCardDrawItem(): boolean {
    return false;
  }

  HasFreeDrawTimes(): boolean {
    return draws().HasFreeTime();
  }

  override CleanData() {
    this.cardList = [];
    this.askedLevels = [];
    this.NewCardList = [];
    this.ShowCardList = [];
    this.OldCarAwards = [];
    this.exchanges = [];
    this.IsAutoScrolllToTop = true;
    this.JumpCardId = 0;
  }
}

export const cards = () => getInstance(CardManager);
