/*
 * Drops coins in waves and collects them. `drop` takes coins from the pool and sends them to the
 * floor, and `step`, called with the frame clock, moves them, sends them all off when the
 * collecting time has come, and returns finished ones to the pool. The list owns a coin until
 * `ToPool`.
 */
import { Pool } from '../../../Common';
import { clock, type Sprite } from '../../../engine';
import { Vec2 } from '../../CardFight/CommonUse/Vec2';
import { MathUtil } from '../../Common/MathUtil';
import { CoinState, OrderKillCoinItem } from './OrderKillCoinItem';
import { sweep } from './places';

const floorY = -60;
/** From the second wave until all fly off, ms. */
const collectAfter = 700;

/** The coins in the office. A first wave stays on the floor; the second takes it along to the money bar. */
export class KillCoins {
  readonly _awardCoinItems: OrderKillCoinItem[] = [];
  private _hasDropCoinWave = 0;
  /** 0: not set. */
  private _allCoinFlyToDesTime = 0;

  constructor(private readonly layer: Sprite) {}

  drop(count: number, start: Vec2) {
    for (let i = 0; i < count; i++) {
      const coin = OrderKillCoinItem.GetFromPool();
      const end = Vec2.Vec2(MathUtil.Random(-360, 360), floorY);
      coin.InitCoin(this.layer, 20, 20, start.x, start.y);
      // The arch peaks around the middle: from (0, -200) to (100, -60) the control point is (50,
      // -300).
      coin.ChangeState(CoinState.Falling, [start, Vec2.Vec2((start.x + end.x) / 2, start.y - 100), end], 600, 2000);
      this._awardCoinItems.push(coin);
    }
    // The first wave sets no time. The second sets it to 700 ms from now, and a further wave
    // before then puts it off again.
    if (++this._hasDropCoinWave > 1) this._allCoinFlyToDesTime = clock.now + collectAfter;
  }

  step(now: number) {
    const coins = this._awardCoinItems;
    if (!coins.length) return;
    if (this._allCoinFlyToDesTime > 0 && this._allCoinFlyToDesTime <= now) {
      // Both are reset together, so the next wave counts as a first one and stays on the floor.
      this._allCoinFlyToDesTime = this._hasDropCoinWave = 0;
      for (const coin of coins) coin.flyOff();
    }
    sweep(coins, coin => {
      if (coin.NeedUpdatePos(now)) coin.UpdatePos(now);
      if (!coin.CanRecycle(now)) return false;
      coin.ToPool();
      return true;
    });
  }

  clear() {
    for (const coin of this._awardCoinItems.splice(0)) coin.ToPool();
    this._allCoinFlyToDesTime = this._hasDropCoinWave = 0;
  }

  destroy() {
    this.clear();
    Pool.clearBySign(OrderKillCoinItem.PoolIdentityName);
  }
}
