/*
 * Moves one coin along its curve, first to the floor and later to the money bar. `ChangeState`
 * sets the state and its times, and these times decide the rest: whether the coin still moves, may
 * be tapped, or can be recycled. The owner calls `UpdatePos` per frame and `ToPool` once
 * `CanRecycle` is true. A coin on the floor stays until `flyOff`.
 */
import { Pool } from '../../../Common';
import { clock, Picture, Rect, type Sprite, set } from '../../../engine';
import { BezierPathItem } from '../../CardFight/CommonUse/BezierPathItem';
import { Vec2 } from '../../CardFight/CommonUse/Vec2';
import { EnumMoneyType } from '../../Common/enums';
import { MathUtil } from '../../Common/MathUtil';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { inLayer } from './places';

/**
 * The order counts: `ToNextState` adds 1, and the checks compare with `<` and `>=`.
 */
export enum CoinState {
  Falling = 0,
  Lying = 1,
  Flying = 2,
}

const flightTime = 1000;
const tilts = [345, 15, 0];

/** A coin that a fallen product drops. It lies on the floor until it is tapped or collected. */
export class OrderKillCoinItem extends BezierPathItem {
  static override readonly PoolIdentityName = 'Order.OrderKillCoinItem';

  override item = new Picture('CommonNew/OrderCoin.png');
  State = CoinState.Falling;

  static override GetFromPool() {
    return Pool.getItemByClass(OrderKillCoinItem.PoolIdentityName, OrderKillCoinItem);
  }

  override ToPool() {
    this.item.visible = false;
    Pool.recover(OrderKillCoinItem.PoolIdentityName, this);
  }

  InitCoin(parent: Sprite, pivotX: number, pivotY: number, x: number, y: number) {
    const rotation = tilts[MathUtil.rangle(tilts.length)];
    // A finger is wider than a coin.
    const hitArea = new Rect(pivotX - 28, pivotY - 28, 56, 56);
    parent.addChild(set(this.item, { pivotX, pivotY, x, y, rotation, hitArea }));
    this.item.on('click', this, this.OnClickCoinCB);
  }

  ChangeState(state: CoinState, poses: Vec2[], time: number, recoverTime: number | null = null) {
    this.State = state;
    // Lying has no curve, so its times are set here instead of by `StartMove`.
    if (state !== CoinState.Lying) return this.StartMove(poses, time, recoverTime);
    this.startTime = clock.now;
    this.endTime = clock.now + time;
    this.recoverTime = clock.now + (recoverTime ?? time);
    if (poses.length) this.SetPosWithVec2(poses[poses.length - 1]);
  }

  ToNextState(state: CoinState = this.State + 1, time = flightTime, recoverTime: number | null = null) {
    this.ChangeState(state, state < CoinState.Flying ? [] : this.wayToMoneyBar(), time, recoverTime);
  }

  NeedUpdatePos(now = clock.now) {
    return this.State !== CoinState.Lying && this.endTime >= now;
  }

  override UpdatePos(now = clock.now) {
    // Held at `endTime`, so a late frame cannot carry the coin past the end of its curve.
    if (this.State !== CoinState.Lying && this.bezierPoses?.length) super.UpdatePos(Math.min(now, this.endTime));
  }

  CanRecycle(now = clock.now) {
    // The state is checked too, because a fallen coin may outlast its `recoverTime` on the floor.
    return this.State >= CoinState.Flying && this.recoverTime < now;
  }

  /** Unless it is on its way already. */
  flyOff() {
    if (this.State < CoinState.Flying) this.ToNextState(CoinState.Flying, flightTime, flightTime);
  }

  OnClickCoinCB() {
    // A tap counts only after the landing; while the coin falls, `endTime` is still ahead.
    if (this.endTime < clock.now) this.flyOff();
  }

  private wayToMoneyBar() {
    const amount = upperPanel().UpMoneyUI?.GetIconPos(EnumMoneyType.CompanyFounds);
    // A random bend for each coin spreads them out on their way to the same place.
    const detour = Vec2.Vec2(MathUtil.Random(-360, 360), MathUtil.Random(-640, 640));
    return [Vec2.Vec2(this.x, this.y), detour, amount ? inLayer(this.item.parent, amount) : new Vec2()];
  }
}
