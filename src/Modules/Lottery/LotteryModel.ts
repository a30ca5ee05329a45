import { BaseModel } from '../../Manager/BaseModel';
import { tellClosed } from '../TipAlert/tellClosed';

/** The protocol has no word for the lottery yet, so nothing is sent. */
export class LotteryModel extends BaseModel {
  override InitTocHandle() {}

  getLotteryInfoTos() {}

  buyLotteryTos(_id: number) {
    tellClosed();
  }

  getLotteryAwardTos() {
    tellClosed();
  }
}
