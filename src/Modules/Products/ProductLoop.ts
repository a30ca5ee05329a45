import { tell } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { CommonEnum } from '../Common/CommonEnum';

/** The round of buying, making and selling in the production scene. */
export class ProductLoop extends BaseManager {
  private started = false;

  start() {
    this.started = true;
    tell(CommonEnum.EventKey_ProductLoopStart);
  }

  isStart() {
    return this.started;
  }

  override CleanData() {
    this.started = false;
  }
}
