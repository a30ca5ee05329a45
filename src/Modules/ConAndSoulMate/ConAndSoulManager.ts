/*
 * Keeps the player's soul mates in step with the server and answers what the screens and red
 * points ask about them. BeautyInfoToc rebuilds the roster, stories, fashions and stamina from the
 * full list; later replies replace single records through UpdateSmPBeauty and then tell events, so
 * that listeners find the new state. Handlers that report a gain or a rise take the old record
 * before that replacement. Dates run through a queue of asked ids and a timed sequence, both of
 * which CleanData empties.
 */
import { bus, Dictionary, eventKey, getInstance, sumOf, tell } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { BaseManager } from '../../Manager/BaseManager';
import { type TimeSequenceItem, TimeSequenceManager } from '../../Manager/TimeSequenceManager';
import { claw } from '../CatchDoll/CatchDollManager';
import { chat } from '../Chat/ChatManager';
import { comics } from '../Comic/ComicManager';
import { CommonEnum } from '../Common/CommonEnum';
import { GoodsColor, ShareResult } from '../Common/enums';
import { Global } from '../Common/Global';
import { icons } from '../Common/links/icons';
import { commonNumber } from '../Config/commonValue';
import { rowsOf } from '../Config/rowsOf';
import type { beauty_level } from '../Config/Tables';
import type * as proto from '../Net/Proto';
import { OperaManager } from '../Opera/OperaManager';
import { ShareTopic } from '../Share/enums';
import { ShareModel } from '../Share/ShareModel';
import { AwardsTip } from '../TipAlert/AwardsTip';
import { Tips } from '../TipAlert/Tips';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { ConAndSoulModel } from './ConAndSoulModel';
import { EnumViewStepType, SoulMateFeature, StoryState, spiritMaxRow } from './enums';
import { canPay, fashionRow, holds, rowOf, unlockLevel } from './lookups';
import { SmSpiritData } from './SoulMate/SmSpiritData';
import { SoulMateData } from './SoulMate/SoulMateData';
import { MessageGiftSendSucc } from './View/MessageGiftSendSucc';
import { Panel_ConAndSoulMate } from './View/Panel_ConAndSoulMate';
import { PopViewActivateFashion } from './View/PopViewActivateFashion';
import { PopViewFashionUpgrade } from './View/PopViewFashionUpgrade';
import { PopViewSMLevelUp } from './View/PopViewSMLevelUp';
import { PopViewSmCompose } from './View/PopViewSmCompose';
import { PopViewSmWishComplete } from './View/PopViewSmWishComplete';
import { SoulMateRoleView } from './View/SoulMateRoleView';

/** For how many seconds the notice of a gift shows. */
const noticeTime = 1;

/** The soul mates of the player, with their stamina, stories and fashions. */
export class ConAndSoulManager extends BaseManager {
  static readonly EventSMCompose = eventKey('ConAndSoulManager.EventSMCompose');
  static readonly EventSMWishUpdate = eventKey<[smId: number]>('ConAndSoulManager.EventSMWishUpdate');
  static readonly EventSMRoleUpdate = eventKey<[smId: number]>('ConAndSoulManager.EventSMRoleUpdate');
  static readonly EventSMAppearanceUpdate = eventKey<[smId: number]>('ConAndSoulManager.EventSMAppearanceUpdate');
  static readonly EventSMGiftUpdate = eventKey<[giftId: number]>('ConAndSoulManager.EventSMGiftUpdate');
  static readonly EventSMSpiritChange = eventKey('ConAndSoulManager.EventSMSpiritChange');
  static readonly EventSMUnlockStory = eventKey<[storyOrSmId: number]>('ConAndSoulManager.EventSMUnlockStory');
  static readonly EventSMLevelUp = eventKey<[smId: number]>('ConAndSoulManager.EventSMLevelUp');
  static readonly EventSMStoryAward = eventKey<[storyId: number]>('ConAndSoulManager.EventSMStoryAward');
  static readonly EventSMFashionUpgrade = eventKey('ConAndSoulManager.EventSMFashionUpgrade');
  static readonly EventSMBuyPresent = eventKey('ConAndSoulManager.EventSMBuyPresent');

  /** All who are offered to the player's sex, befriended or not. */
  readonly soulMateDict = new Dictionary<SoulMateData>();
  /**
   * Null until setSpirit first runs. The object then outlives CleanData, which only stops its
   * timer.
   */
  smSpiritData: SmSpiritData | null = null;
  viewType = EnumViewStepType.ListView;
  /** The page that opens when the server next sends its list of soul mates. */
  jumpViewType = EnumViewStepType.None;
  /** The screen enters itself here for as long as it exists. */
  conAndSoulUI: Panel_ConAndSoulMate | null = null;
  ShareNewSoulId: number | null = null;
  /** To whom the gifts go that wait for their reply, oldest first. */
  askedGifts: number[] = [];
  /** What the gift was worth that was given last. */
  lastGiftFavour = 0;
  IsStoryUnlockRedPoint = false;
  IsSkillUnlockRedPoint = false;
  IsSmLevelUpRedPoint = false;

  /**
   * A story without an entry counts as unread. Each story reply replaces the whole table, so
   * nothing may be kept here that the server doesn't send.
   */
  private _storyData = new Dictionary<StoryState>();
  private _fashionData = new Dictionary<proto.p_beauty_skin>();
  /**
   * Indexed by level, not by position in the table, so levels can be used directly as slice
   * bounds.
   */
  private _smLevelDatas: beauty_level[] = [];
  /** The dates that wait for their reply, oldest first. */
  private askedDates: number[] = [];
  /** The dates whose outcome is being shown. */
  private dateSequences = new Set<TimeSequenceItem>();

  Init() {
    for (const row of rowsOf('beauty_level')) this._smLevelDatas[row.level] = row;
    // The red point depends on what the bag can pay for and on the stamina, so a change in either
    // redraws it.
    bus().on(CommonEnum.EventKey_PackageItem, this, this.updateIcon);
    bus().on(ConAndSoulManager.EventSMSpiritChange, this, this.updateIcon);
  }

  override CleanData() {
    this.jumpViewType = EnumViewStepType.None;
    this.soulMateDict.clear();
    this._storyData.clear();
    this._fashionData.clear();
    this.askedDates = [];
    this.askedGifts = [];
    this.lastGiftFavour = 0;
    this.smSpiritData?.StartTimer(false);
    // endSequence deletes from the set that is being walked. A Set allows this for the current
    // element without skipping the next. Stopping the sequences keeps their later steps from
    // running after the data is gone.
    for (const sequence of this.dateSequences) this.endSequence(sequence);
  }

  // Screens

  ShowView(isShow: boolean) {
    // Closing without a screen does nothing. An active screen is only told to show again, which
    // lets it pick up a changed viewType, rather than being opened a second time.
    if (!isShow) this.conAndSoulUI?.close();
    // A link may lead from one of its pages to another.
    else if (this.conAndSoulUI?.IsActive()) this.conAndSoulUI.onShow();
    else views().openView(Panel_ConAndSoulMate);
  }

  ChangeToUI(viewType: EnumViewStepType) {
    // Stored even while no screen exists; only an existing one is switched at once.
    this.viewType = viewType;
    this.conAndSoulUI?.ChangeToViewType(viewType);
  }

  /** The screen will open on her page, if she is befriended. */
  SetJumpSmId(id: number) {
    // Must run before the list arrives, because BeautyInfoToc uses up jumpViewType with the next
    // reply. An unknown or unbefriended id leaves an earlier jump as it was.
    if (!this.GetSoulMateData(id)?.HasKnow) return;
    SoulMateRoleView.smID = id;
    this.jumpViewType = EnumViewStepType.SmRole;
  }

  ShowOperaOrComic(typeNum: number, id: number, endFunc?: () => void, caller: unknown = null) {
    // Makes the callback optional and runs it with `caller` as its `this`, so either kind of scene
    // gets a plain function. Types up to 1 play an opera, higher ones a comic.
    const whenOver = () => endFunc?.call(caller);
    if (typeNum <= 1) OperaManager.start(id, whenOver);
    else comics().startComic(id, whenOver);
  }

  newSmSharHandler(param: ShareResult) {
    const id = this.ShareNewSoulId;
    if (param === ShareResult.success && id) getInstance(ShareModel).WxShareCTakeTos(ShareTopic.soulMate, id, 1);
  }

  private updateIcon() {
    upperPanel().UpdateUpBtnRedPoint(icons.Icon_SoulMate);
  }

  // The roster

  GetSoulMateData(id: number): SoulMateData | null {
    return this.soulMateDict.get(id);
  }

  GetSmLevelData(level: number): beauty_level | null {
    return this._smLevelDatas[level] ?? null;
  }

  /** By rising id. */
  get soulMates() {
    return this.soulMateDict.getEntrys().map(({ value }) => value);
  }

  get befriended() {
    return this.soulMates.filter(mate => mate.HasKnow);
  }

  getTotalCharm() {
    return sumOf(this.befriended, mate => mate.TotalCharm);
  }

  GetHighestCharmSM(filter?: ((mate: SoulMateData) => boolean) | null): SoulMateData | null {
    const candidates = filter ? this.befriended.filter(filter) : this.befriended;
    // Sorting in place is harmless to the roster, since `befriended` builds a new array on each
    // access. The sort is stable, so of two equals the one earlier in the roster wins; with no
    // candidates the result is null.
    return candidates.sort((a, b) => b.TotalCharm - a.TotalCharm)[0] ?? null;
  }

  /** The favour that lies between two records. */
  getExpDiff(before: proto.p_beauty, after: proto.p_beauty) {
    // Each row's exp is what its level takes to complete. From level 2 with 30 to level 4 with 10,
    // where rows 2 and 3 hold 100 and 150, the slice gives 250 and the start value 10 - 30 = -20,
    // so 230. Within one level the slice is empty and the plain difference remains.
    const passed = this._smLevelDatas.slice(before.level, after.level);
    return passed.reduce((sum, { exp }) => sum + exp, after.exp - before.exp);
  }

  /** The favour that she lacks for her last level. */
  getExpToMax(smId: number) {
    // A soul mate without a record counts as level 1 with no favour. The slice leaves out the last
    // row, as nothing follows that level. With 5 levels, level 3 and 40 exp, and rows 3 and 4 of
    // 100 and 150, the result is 250 - 40 = 210.
    const { level = 1, exp = 0 } = this.GetSoulMateData(smId)?.P_Beauty ?? {};
    return sumOf(this._smLevelDatas.slice(level, -1), row => row.exp) - exp;
  }

  getStoryUnlockLevel() {
    return unlockLevel(SoulMateFeature.Story);
  }

  getWishUnlockLevel() {
    return unlockLevel(SoulMateFeature.Wish);
  }

  getFashionUnlockLevel() {
    return unlockLevel(SoulMateFeature.Fashion);
  }

  getCatchDollUnlockLevel() {
    return unlockLevel(SoulMateFeature.CatchDoll);
  }

  getWishShopUnlockLevel() {
    return unlockLevel(SoulMateFeature.WishShop);
  }

  getSendGiftUnlockLevel() {
    return unlockLevel(SoulMateFeature.SendGift);
  }

  getDateUnlockLevel() {
    return unlockLevel(SoulMateFeature.Date);
  }

  // Fashions, stories, gifts and stamina

  GetFashionData(fashionId: number): proto.p_beauty_skin | null {
    return this._fashionData.get(fashionId);
  }

  HasGetFashion(fashionId: number) {
    return this._fashionData.contain(fashionId);
  }

  /** Also for the soul mates of others, whose fashion the player may lack. */
  getFashionSKUrl(smId: number, fashionId: number) {
    // A fashion that the player lacks is looked up at star 0. An id of 0 means no fashion is worn
    // and falls back to her default skeleton.
    if (fashionId > 0) return fashionRow(fashionId, this.GetFashionData(fashionId)?.star ?? 0)?.skeleton2 ?? null;
    return rowOf('beauty', smId)?.defaultSkeleton2 ?? null;
  }

  getMySMFashionSKUrl(smId: number) {
    const record = this.GetSoulMateData(smId)?.P_Beauty;
    return record ? this.getFashionSKUrl(smId, record.skin) : null;
  }

  /** Whether the bag holds its price, even if it is held already. */
  CanActivateFashion(fashionId: number) {
    // The row at star 0 carries the price of getting the fashion; the rows after it carry the
    // price of the next star.
    return canPay(fashionRow(fashionId, 0)?.items[0]);
  }

  CanUpgradeFashion(fashionId: number) {
    const held = this.GetFashionData(fashionId);
    const row = held && fashionRow(fashionId, held.star);
    // The row of the present star holds the price of the next one, so the top star is ruled out
    // before the bag is checked.
    return !!row && row.star < row.maxStar && canPay(row.items[0]);
  }

  HasViewStory(storyId: number) {
    // These three questions compare by order, so StoryState must keep Unread below Read and Read
    // below the state in which the award is taken.
    return this.storyState(storyId) > StoryState.Unread;
  }

  CanGetStoryAward(storyId: number) {
    return this.storyState(storyId) === StoryState.Read;
  }

  HasGetStoryAward(storyId: number) {
    return this.storyState(storyId) > StoryState.Read;
  }

  private storyState(storyId: number) {
    return this._storyData.get(storyId) ?? StoryState.Unread;
  }

  /** The server never tells how often a gift was sent. */
  getSendGiftTimes(_smId: number, _itemId: number) {
    return 0;
  }

  hasSendTimesLimit(giftId: number) {
    return (rowOf('beauty_gift', giftId)?.times ?? 0) > 0;
  }

  /** -1 for what is no gift. */
  getRestSendGiftTimes(smId: number, itemId: number) {
    // A gift without a limit has times 0 and so gives 0 - 0 = 0 here, just like one that is used
    // up. Ask hasSendTimesLimit first to tell them apart.
    const gift = rowOf('beauty_gift', itemId);
    return gift ? gift.times - this.getSendGiftTimes(smId, itemId) : -1;
  }

  IsSpiritEnough(smID: number) {
    const record = this.GetSoulMateData(smID)?.P_Beauty;
    const date = record && rowOf('beauty_date', record.date_id);
    // False as well when there is no record, no row for her current date, or no stamina from the
    // server yet.
    return !!date && !!this.smSpiritData && this.smSpiritData.Num >= date.spirit;
  }

  // Red points

  ShowRedPoint() {
    // Asked first because it is the one reason that needs no befriended soul mate. The others, the
    // claw's included, count only once there is one.
    if (this.IsAnySmCanCompose()) return true;
    return (
      this.IsAnySmComposed() &&
      (this.IsAnySmSpiritEnough() ||
        this.IsAnySmCanCompleteWish() ||
        this.HasAvailableGift() ||
        this.IsAnySmShowFashionRedPoint() ||
        this.IsAnySmHasAwardAvailableStory() ||
        claw().showRedPoint())
    );
  }

  IsAnySmCanCompose() {
    return this.soulMates.some(mate => !mate.HasKnow && canPay(mate.Cfg.piece[0]));
  }

  IsAnySmComposed() {
    return this.befriended.length > 0;
  }

  IsAnySmSpiritEnough() {
    return this.befriended.some(({ id }) => this.InvitesToDate(id));
  }

  /** On her last level she can still be dated, but doesn't ask for it. */
  InvitesToDate(smID: number) {
    const mate = this.GetSoulMateData(smID);
    // IsSpiritEnough alone doesn't check whether dates are unlocked, so callers that want to
    // prompt the player should ask here.
    return !!mate && this.IsSpiritEnough(smID) && mate.isDateUnlock() && !mate.IsMaxLevel;
  }

  IsAnySmCanCompleteWish() {
    return this.befriended.some(({ id }) => this.HasCanCompleteWish(id));
  }

  HasCanCompleteWish(smID: number) {
    return !!this.GetSoulMateData(smID)?.checkWishRedPoint();
  }

  HasAvailableGift() {
    return this.befriended.some(({ id }) => this.HasAvailabelGiftBySm(id));
  }

  HasAvailabelGiftBySm(smId: number) {
    const mate = this.GetSoulMateData(smId);
    if (!mate?.isSendGiftUnlock() || mate.IsMaxLevel) return false;
    // Gifts are matched to the player's own sex, not to hers, and one held piece is enough.
    return rowsOf('beauty_gift').some(({ id, sex }) => sex === Global.role_base.sex && holds(id));
  }

  IsAnySmShowFashionRedPoint() {
    return this.befriended.some(({ id }) => this.ShowFashionRedPoint(id));
  }

  ShowFashionRedPoint(smID: number) {
    return this.HasFashionCanActivate(smID) || this.HasFashionCanUpgrade(smID);
  }

  HasFashionCanActivate(smID: number) {
    // The ownership check is needed because CanActivateFashion looks only at the price.
    return this.openFashions(smID).some(id => !this.HasGetFashion(id) && this.CanActivateFashion(id));
  }

  HasFashionCanUpgrade(smID: number) {
    return this.openFashions(smID).some(id => this.CanUpgradeFashion(id));
  }

  private openFashions(smID: number) {
    const mate = this.GetSoulMateData(smID);
    // While the feature is locked the list is empty, which turns off both fashion red points at
    // once.
    return mate?.isFashionUnlock() ? mate.Cfg.skins : [];
  }

  IsAnySmHasAwardAvailableStory() {
    return this.befriended.some(({ id }) => this.hasAwardAvailableStory(id));
  }

  hasAwardAvailableStory(smId: number) {
    const mate = this.GetSoulMateData(smId);
    if (!mate?.P_Beauty || !mate.isStoryUnlock()) return false;
    const { level } = mate.P_Beauty;
    return mate.Cfg.storyIds.some(id => {
      const story = rowOf('beauty_story', id);
      // Unread stories count too: reaching the level is enough until the award has been taken.
      return !!story && story.level <= level && !this.HasGetStoryAward(id);
    });
  }

  // Dates

  /** The scene comes first; the server is asked when it is over. */
  BeautyDate(smId: number, dateId: number) {
    const date = rowOf('beauty_date', dateId);
    // Handed on as the scene's end callback, so a date without a row in the table shows no scene
    // and asks nothing.
    const ask = () => getInstance(ConAndSoulModel).BeautyDateTos(smId, dateId);
    if (date) this.ShowOperaOrComic(date.consortViewType, date.consortID, ask);
  }

  set TosDataID(dateId: number) {
    // Assigning adds to the queue instead of replacing a value. Each reply or refusal takes one id
    // off the front, so after asking for 3 and then 5, the first answer belongs to 3. An answer
    // that didn't shift would pair all later ones with the wrong date.
    this.askedDates.push(dateId);
  }

  onDateRefused() {
    this.askedDates.shift();
  }

  BeautyDateToc({ beauty, awards, drop, date }: proto.m_beauty_date_toc) {
    // Taken off before the check on `beauty`, so that an empty reply still uses up its place in
    // the queue.
    const dateId = this.askedDates.shift();
    if (!beauty) return;
    // Called without the level-up flag: the popup has to wait for the favour effect and the drops,
    // so the old record is kept for the callback below.
    const beforeRise = this.UpdateSmPBeauty(beauty);
    // A reply that matches no asked date, or a date without a row, shows a favour of 0.
    const favour = (dateId !== undefined && rowOf('beauty_date', dateId)?.exp) || 0;
    this.showDate(favour, drop, () => {
      if (beforeRise) this.showLevelUp(beforeRise, awards);
      this.conAndSoulUI?.EnableClickMask(false);
    });
    // Stamina, event and icon are updated at once, while the sequence is still playing.
    this.setSpirit(date);
    tell(ConAndSoulManager.EventSMRoleUpdate, beauty.id);
    this.updateIcon();
  }

  private showDate(favour: number, drop: proto.p_awards[], whenOver: () => void) {
    const sequence = getInstance(TimeSequenceManager).CreateTimeSequence();
    this.dateSequences.add(sequence);
    sequence
      .AddTimeNode(0, () => {
        // The mask blocks clicks from the first step until whenOver lifts it. The screen is looked
        // up anew at each step, as it may have closed in between.
        this.conAndSoulUI?.EnableClickMask(true);
        Tips.ShowTip(`好感度+${favour}`);
      })
      .AddTimeNode(1, () => this.conAndSoulUI?.ShowFavorFx())
      .AddTimeNode(2, () => {
        // Dropped from the set before the follow-up runs, so the set holds only sequences that
        // CleanData still has to stop.
        this.endSequence(sequence);
        if (drop.length) AwardsTip.ShowPanel(drop, whenOver);
        else whenOver();
      })
      .StartTimer();
  }

  private endSequence(sequence: TimeSequenceItem) {
    sequence.RemoveTimer();
    this.dateSequences.delete(sequence);
  }

  // What else the server says

  BeautyInfoToc({ list, date, skins }: proto.m_beauty_info_toc) {
    const gender = Global.isMan ? 1 : 2;
    this.soulMateDict.clear();
    for (const row of rowsOf('beauty')) if (row.gender === gender) this.soulMateDict.set(row.id, new SoulMateData(row));
    // The roster must be filled first, because UpdateSmPBeauty drops a record whose soul mate
    // isn't in it.
    for (const record of list) this.UpdateSmPBeauty(record);
    this.setStoryData(date?.story ?? []);
    this.setFashionData(skins);
    this.setSpirit(date);

    // A list that was asked for in the background leaves the player on the page that shows.
    const model = getInstance(ConAndSoulModel);
    const { isShowSoulMateView } = model;
    // The reply to a second tap doesn't open it again: by then, the player may have gone on.
    model.isShowSoulMateView = false;
    // A requested jump wins over the list page. With neither a jump nor a request to show,
    // viewType stays as it is.
    if (this.jumpViewType !== EnumViewStepType.None) this.viewType = this.jumpViewType;
    else if (isShowSoulMateView) this.viewType = EnumViewStepType.ListView;
    this.jumpViewType = EnumViewStepType.None;
    if (isShowSoulMateView) model.showSoulMateView();
  }

  BeautyComposeToc({ beauty }: proto.m_beauty_compose_toc) {
    const mate = beauty && this.GetSoulMateData(beauty.id);
    if (!mate) return;
    const { id, name, consortViewType, consortID } = mate.Cfg;
    // The record goes in before the event, so listeners that query the roster find her new state.
    this.UpdateSmPBeauty(beauty);
    tell(ConAndSoulManager.EventSMCompose);
    // The popup waits for the end of the scene, while the icon and the chat message below don't.
    this.ShowOperaOrComic(consortViewType, consortID, () => views().popView(PopViewSmCompose, [id]));
    this.updateIcon();
    const red = CommonEnum.getColorStr(GoodsColor.Red);
    chat().addSystemMsg(`你结识了新知己<${red}>${name}</>，你们的故事由此开始`);
  }

  BeautyWishToc({ beauty }: proto.m_beauty_wish_toc) {
    if (!beauty) return;
    this.UpdateSmPBeauty(beauty, true);
    tell(ConAndSoulManager.EventSMRoleUpdate, beauty.id);
    // Raised before EventSMWishUpdate, so its listeners can already read it.
    this.IsSkillUnlockRedPoint = true;
    tell(ConAndSoulManager.EventSMWishUpdate, beauty.id);
    views().popView(PopViewSmWishComplete, [beauty.id]);
    this.updateIcon();
  }

  BeautyEndlessWishToc({ beauty }: proto.m_beauty_endless_wish_toc) {
    // Read before the update swaps the record; afterwards the lookup would return the new one and
    // the gain would be 0. This also ends the handler for someone who had no record yet.
    const before = beauty && this.GetSoulMateData(beauty.id)?.P_Beauty;
    if (!before) return;
    this.UpdateSmPBeauty(beauty);
    tell(ConAndSoulManager.EventSMRoleUpdate, beauty.id);
    tell(ConAndSoulManager.EventSMWishUpdate, beauty.id);
    showGain(0, beauty.power - before.power);
  }

  BeautyGiftToc({ beauty }: proto.m_beauty_gift_toc) {
    const before = beauty && this.GetSoulMateData(beauty.id)?.P_Beauty;
    if (!before) return;
    this.UpdateSmPBeauty(beauty, true);
    showGain(this.getExpDiff(before, beauty), beauty.charm + beauty.gift_charm + beauty.wish_charm - before.power);
    tell(ConAndSoulManager.EventSMRoleUpdate, beauty.id);
    this.updateIcon();
  }

  BeautySkinToc({ beauty }: proto.m_beauty_skin_toc) {
    const before = beauty && this.GetSoulMateData(beauty.id)?.P_Beauty;
    if (!before) return;
    // Compared with the old record, so putting on the same fashion again, or taking one off (skin
    // 0), shows no message.
    if (beauty.skin && beauty.skin !== before.skin) Tips.ShowTip('穿戴成功');
    this.UpdateSmPBeauty(beauty, true);
    tell(ConAndSoulManager.EventSMAppearanceUpdate, beauty.id);
    tell(ConAndSoulManager.EventSMRoleUpdate, beauty.id);
  }

  BeautyFashionUpgradeToc({ skin, beauty }: proto.m_beauty_skin_upgrade_toc) {
    if (!skin) return;
    // Has to be read before the next line overwrites it: the upgrade popup compares both records,
    // and a missing one means the fashion is new.
    const before = this.GetFashionData(skin.id);
    this._fashionData.set(skin.id, skin);
    if (beauty) this.UpdateSmPBeauty(beauty);
    if (skin.star === 0 || !before) views().popView(PopViewActivateFashion, [skin.id]);
    else views().popView(PopViewFashionUpgrade, [before, skin]);
    tell(ConAndSoulManager.EventSMFashionUpgrade);
  }

  BeautyStoryReadToc({ id, story }: proto.m_beauty_story_read_toc) {
    this.setStoryData(story);
    tell(ConAndSoulManager.EventSMUnlockStory, id);
  }

  BeautyStoryAwardToc({ id, story }: proto.m_beauty_story_award_toc) {
    this.setStoryData(story);
    tell(ConAndSoulManager.EventSMUnlockStory, id);
    tell(ConAndSoulManager.EventSMStoryAward, id);
    tell(ConAndSoulManager.EventSMBuyPresent);
  }

  /** If her level has risen, returns the record from before. */
  private UpdateSmPBeauty(pBeauty: proto.p_beauty, isShowLevelUpUI = false): proto.p_beauty | null {
    const mate = this.GetSoulMateData(pBeauty.id);
    if (!mate) return null;
    const before = mate.P_Beauty;
    mate.P_Beauty = pBeauty;
    // A first record is no rise, so befriending her opens no level-up popup. From level 3 to 5 the
    // old record is returned once; from 3 to 3 the result is null, though the new record is stored
    // in both cases.
    if (!before || before.level >= pBeauty.level) return null;
    if (isShowLevelUpUI) this.showLevelUp(before, []);
    return before;
  }

  private showLevelUp(before: proto.p_beauty, awards: proto.p_awards[]) {
    // One that still shows would keep this one from opening.
    views().closeView4(PopViewSMLevelUp);
    views().popView(PopViewSMLevelUp, [before, awards]);
  }

  private setSpirit(date: proto.p_beauty_date | null) {
    // Created on the first call even when `date` is null, and reused from then on. A null date
    // leaves the last known stamina in place.
    this.smSpiritData ??= new SmSpiritData(commonNumber(spiritMaxRow));
    if (date) this.smSpiritData.SetHpAndTime(date.hp, date.next_time);
  }

  private setStoryData(story: proto.p_kvi[]) {
    this._storyData.clear();
    for (const { key, value } of story) this._storyData.set(key, value);
  }

  private setFashionData(fashions: proto.p_beauty_skin[]) {
    this._fashionData.clear();
    for (const fashion of fashions) this._fashionData.set(fashion.id, fashion);
  }
}

const showGain = (favour: number, charm: number) =>
  views().showMessageUI(MessageGiftSendSucc, [favour, charm, noticeTime]);

export const mates = () => getInstance(ConAndSoulManager);
