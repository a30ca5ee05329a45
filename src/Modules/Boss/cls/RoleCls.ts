import type { PlaceRecord } from '../records';
import { BaseUnitCls } from './BaseUnitCls';
import { UnitAction } from './UnitAction';

/** A player in the fight. Hit points and buffs are kept in the server's record. */
export class RoleCls extends BaseUnitCls {
  constructor(private _placeInfo: PlaceRecord) {
    super();
    this.updateInfo(_placeInfo);
  }

  get id() {
    return this.roleInfo.role_id;
  }

  get placeId() {
    return this._placeInfo.place_id;
  }

  /** The server second at which the role has walked in. */
  get placeEndTime() {
    return this._placeInfo.stime;
  }

  get roleInfo() {
    return this._placeInfo.role;
  }

  get hp() {
    return this.roleInfo.hp;
  }
  set hp(value: number) {
    this.roleInfo.hp = value;
  }

  updateInfo(placeInfo: PlaceRecord) {
    this._placeInfo = placeInfo;
    placeInfo.role.buff_list ??= [];
    this.updateHp(this.hp);
  }

  override addBuff(buffId: number) {
    this.roleInfo.buff_list?.push(buffId);
    this.eventAcion(UnitAction.addBuff, [buffId]);
  }

  override delBuf(buffId: number) {
    const buffs = this.roleInfo.buff_list;
    if (buffs?.includes(buffId)) buffs.splice(buffs.indexOf(buffId), 1);
    this.eventAcion(UnitAction.delBuff, [buffId]);
  }
}
