import { BaseModel } from '../../Manager/BaseModel';
import { tellClosed } from '../TipAlert/tellClosed';

/** The protocol has no messages for the gods of wealth: whatever the player asks for is not open yet. */
export class MammonModel extends BaseModel {
  override InitTocHandle() {}

  getInfo() {}

  activate(_blessId: number) {
    tellClosed();
  }

  deactivate(_blessId: number) {
    tellClosed();
  }

  /** God 0 takes the component off. */
  equip(_blessId: number, _equipId: number) {
    tellClosed();
  }

  compose(_targetId: number, _materialIds: number[]) {
    tellClosed();
  }

  /** `items` has a count for each kind of crystal. */
  strength(_equipId: number, _equips: number[], _items: number[], _doubleExp: boolean) {
    tellClosed();
  }

  unlock() {
    tellClosed();
  }
}
