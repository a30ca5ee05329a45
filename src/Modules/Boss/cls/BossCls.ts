/*
 * Makes the boss a unit at the fixed boss place; one that starts without hp is dead unannounced.
 */
import { talentRow } from '../lookups';
import { BaseUnitCls } from './BaseUnitCls';
import { bossPlace } from './UnitAction';

export class BossCls extends BaseUnitCls {
  readonly placeId = bossPlace;
  readonly cfg;

  constructor(
    readonly id: number,
    public hp: number,
  ) {
    super();
    this.cfg = talentRow(id);
    this._isDead = hp <= 0;
  }
}
