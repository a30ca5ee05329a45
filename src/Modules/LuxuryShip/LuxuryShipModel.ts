import { BaseModel } from '../../Manager/BaseModel';
import { tellClosed } from '../TipAlert/tellClosed';

/** The protocol has no messages for yachts: whatever the player asks for is not open yet. */
export class LuxuryShipModel extends BaseModel {
  override InitTocHandle() {}

  getShipInfoTos() {}

  activeShipTos(_shipId: number) {
    tellClosed();
  }

  upgradeShipTos(_shipId: number, _itemId: number, _num: number) {
    tellClosed();
  }

  componentShipTos(_shipId: number, _pos: number, _cnt = 1) {
    tellClosed();
  }

  starShipTos(_shipId: number) {
    tellClosed();
  }
}
