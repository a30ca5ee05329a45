import { tell } from '../../../Common';
import { BossEvent } from '../BossEvent';
import { RoleCls } from './RoleCls';
import { noTarget } from './UnitAction';

/** The player's own role. */
export class MainRoleCls extends RoleCls {
  private _curTarget = noTarget;

  /** The place of whom it attacks. */
  get curTarget() {
    return this._curTarget;
  }

  changeTarget(placeId: number) {
    if (placeId === this._curTarget) return;
    this._curTarget = placeId;
    tell(BossEvent.BossEvent_targetChange);
  }
}
