/*
 * Runs the page of a duel. Each `onShow` subscribes to the bus and lets the contest's state decide
 * what is set up: the list of strategies while the fight is prepared, otherwise the last round and
 * its replay. The replay and the item shows work on the same two fighters and the same timer, so
 * both are stopped before a phase is set up and when the page goes. The end of the countdown is
 * handed to the replay, which ends the phase.
 */
import { bus, clamp } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Point, set } from '../../../engine';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { commonValue } from '../../Config/commonValue';
import { BusyCompetitionManager, contest } from '../BusyCompetitionManager';
import type { ItemSkill, p_biz_unit } from '../Data/records';
import { EnumFightState } from '../enums';
import * as events from './fight/events';
import { Fighter, Fighters } from './fight/Fighter';
import { ItemShows } from './fight/ItemShows';
import { RoelUIItemTip, ShopItemTip } from './fight/itemTips';
import { Replay } from './fight/Replay';
import { ShopItemsView } from './fight/ShopItemsView';
import { PhaseClock } from './PhaseClock';

/** Owned strategies first, then those that are used up. */
function strategiesOf(unit?: p_biz_unit | null): events.ShopListItemData[] {
  // Without a unit each count is 0 and nothing is used, so the result is an empty list.
  const all = contest().allShopItemCfgs.map(({ id }) => ({
    itemID: id,
    count: unit?.own_items?.find(item => item.id === id)?.count ?? 0,
    used: !!unit?.use_items?.some(item => item.id === id),
  }));
  // Items that are neither owned nor used drop out. With 3 (two left), 7 and 5 (none left, used)
  // and 9 (none, unused), the list is 3, 5, 7. Owned items keep the order of the configuration.
  const usedUp = all.filter(({ count, used }) => count <= 0 && used).sort((a, b) => a.itemID - b.itemID);
  return [...all.filter(({ count }) => count > 0), ...usedUp];
}

/** The page of a duel: first the choice of strategies, then the fight. A new phase comes with a new `onShow`. */
export class Panel_Fight extends ui.BusyCompetition.Panel_FightUI {
  /** 0 for none. */
  static FightShopSelectItemID = 0;

  /**
   * Must stay above `itemShows` and `replay`: fields are set in the order of their lines, and both
   * take the fighters when they are built.
   */
  readonly fighters = new Fighters(
    new Fighter(this.RoleLeft, this.RoleUI1, true),
    new Fighter(this.RoleRight, this.RoleUI2, false),
  );
  readonly itemShows = new ItemShows(this.fighters, this.timer);
  private readonly replay = new Replay(this.fighters, this.itemShows, this.timer);
  private readonly _shopItemsView = new ShopItemsView(this.ShopItems);
  private readonly _shopItemTip = new ShopItemTip(this.ShopItemTip);
  private readonly _roleUIItemTip = new RoelUIItemTip(this.RoleUIShopItemTip);
  private readonly countdown = new PhaseClock(this.TxtTime, () => this.replay.endPhase());
  /**
   * Keeps a second disposal from handing the same figures to the pool twice.
   */
  private isDisposed = false;

  override onInit() {
    this._shopItemsView.setTip(commonValue(221) ?? '');
    loadPicture(this.BgScene, 'res/Image/Boss/BusyComp.jpg');
    this.ShopTipClickMask.on('click', this, this.OnClickShopTipMask);
  }

  override onShow() {
    const { view } = contest();
    // From here on the screen can refresh, hide and close this page.
    if (view) view.ChildView = this;
    bus().on(events.EventCloseShopTip, this, this.EventCloseShopTip);
    bus().on(events.EventRoleItemUsed, this, this.EventRoleItemUsed);
    bus().on(events.EventClickShopItem, this, this.EventClickShopItem);
    bus().on(events.EventClickRoleItemIcon, this, this.EventClickRoleItemIcon);
    bus().on(BusyCompetitionManager.EventRoleInfoChange, this, this.EventRoleInfoChange);
    Panel_Fight.FightShopSelectItemID = 0;
    this.OnClickShopTipMask();
    this.living.play(0, true);
    this.UpdateView();
  }

  override onHide() {
    bus().offCallers(new Set([this]));
    this.stopPlaying();
    this.countdown.stop();
    this.living.stop();
    for (const { figure } of this.fighters.both) figure.rest();
  }

  override onDispose() {
    if (this.isDisposed) return;
    this.isDisposed = true;
    this.stopPlaying();
    for (const { figure } of this.fighters.both) figure.ToPool();
    const { view } = contest();
    // Another page may have entered itself by now, and its entry must stay.
    if (view?.ChildView === this) view.ChildView = null;
  }

  private UpdateView() {
    const { selfRole, targetRole, stateLeftTime, _beforeFightTimerMaxTime } = contest();
    const isPreparing = contest().IsInState(EnumFightState.FightReady);
    this.stopPlaying();
    this.fighters.left.enter(selfRole);
    this.fighters.right.enter(targetRole);
    this.ImgState.skin = isPreparing ? 'BusyCompetition/pvp_state_1.png' : 'BusyCompetition/pvp_state_2.png';
    // The big count of the preparation may still be running. `start` alone would leave it on the
    // screen; `stop` hides it.
    if (!isPreparing) this.countdown.stop();
    // One second less than the state says, but not below 0: 10 becomes 9. In the fight the second
    // argument is 0, and then the big count never begins.
    this.countdown.start(Math.max(0, stateLeftTime - 1), isPreparing ? _beforeFightTimerMaxTime : 0);
    // When nothing is left to play, the clock stops again, so its end can't reach the replay.
    if (isPreparing) this.prepare();
    else if (!this.fight()) this.countdown.stop();
  }

  private prepare() {
    this.UpdateShopItems();
    this._shopItemsView.Show(true);
    // The player sees the strategies chosen so far. The opponent's stay empty until the fight
    // shows what both have used.
    this.fighters.left.panel.ShowBuffByItemID(contest().SelfPkUseItems());
    this.fighters.right.panel.ShowBuffByItemID([]);
  }

  /** False when there is no round to play. */
  private fight(): boolean {
    if (!this.replay.showLastRound()) return false;
    const { left, right } = this.fighters;
    left.panel.ShowBuffByItemID(contest().RolePkAllUseItems(Global.role_id));
    right.panel.ShowBuffByItemID(contest().RolePkAllUseItems(right.roleID ?? 0));
    // After the last round its result stays on view and the list is brought up to date, but no
    // replay starts.
    if (contest().IsAllRoundEnd) {
      this.UpdateShopItems();
      return false;
    }
    this.replay.StartFightRount();
    this._shopItemsView.Show(false);
    return true;
  }

  private stopPlaying() {
    this.replay.stop();
    this.itemShows.stop();
  }

  private UpdateShopItems() {
    this._shopItemsView.ShowItems(strategiesOf(contest().selfRole?.bizUnit));
  }

  // Items

  private EventRoleItemUsed(skills: ItemSkill[]) {
    this.itemShows.showAll(skills);
  }

  private EventRoleInfoChange(_isAdded: boolean, roleID: number) {
    const unit = contest().selfRole?.bizUnit;
    // Changes of other roles don't touch this page. The list follows the player's own in both
    // phases; the panel does so only during the preparation, and in the fight it keeps what was
    // set there.
    if (roleID !== Global.role_id || !unit) return;
    this.UpdateShopItems();
    if (!contest().IsInState(EnumFightState.FightReady)) return;
    const { panel } = this.fighters.left;
    panel.SetDataHpItem(unit);
    panel.ShowBuffByItemID(unit.use_items?.map(({ id }) => id));
  }

  // Tips: one at a time, and the next tap closes it

  private EventClickShopItem(item: events.ShopListItemData) {
    const list = this._shopItemsView;
    Panel_Fight.FightShopSelectItemID = item.itemID;
    // The tip is held inside the screen: an item at 40 would give -33 and gets 0, one at 600 would
    // give 527 and gets 459.
    set(this.ShopItemTip, { x: clamp(list.GetItemPosX(item.itemID) - 73, 0, 459), y: list.BgGlobalY - 50 });
    this._shopItemTip.SetData(item);
    this.showTip(this._shopItemTip);
    list.UpdateSelect();
  }

  private EventClickRoleItemIcon(itemID: number, { x, y }: Point) {
    this._roleUIItemTip.SetItemID(itemID);
    set(this._roleUIItemTip.tipSp, { x: clamp(x, 131, 590), y });
    this.showTip(this._roleUIItemTip);
  }

  private EventCloseShopTip() {
    // This event is meant for the shop's tip alone. Without the check it would also close the tip
    // of a role's item.
    if (this.ShopItemTip.visible) this.showTip(null);
  }

  private OnClickShopTipMask() {
    this.showTip(null);
  }

  private showTip(shown: ShopItemTip | RoelUIItemTip | null) {
    // Showing one tip hides the other, and null hides both. The mask is there just as long as a
    // tip is, so that it catches the next tap and doesn't block the page otherwise.
    for (const tip of [this._shopItemTip, this._roleUIItemTip]) tip.Show(tip === shown);
    this.ShopTipClickMask.visible = !!shown;
  }
}
