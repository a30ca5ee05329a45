import { BaseModel } from '../../Manager/BaseModel';
import { tellClosed } from '../TipAlert/tellClosed';

/** The protocol has no word for the strategy goals yet, so nothing is sent. */
export class CyberCelebrityModel extends BaseModel {
  override InitTocHandle() {}

  getAllStrategyTos() {}

  /** Claims a goal, or activates a category. */
  activateStrategyTos(_id: number) {
    tellClosed();
  }

  getAllStrategyToc(_toc: unknown) {}

  activateStrategyToc(_toc: unknown) {}

  updateStrategyToc(_toc: unknown) {}
}
