import { callFeature } from '../Common/classes';
import { Handler } from '../engine';

/** Speaks to the server for a feature: sends its requests, receives its replies. */
export abstract class BaseModel {
  constructor() {
    this.InitTocHandle();
  }

  /** Calls `AddTocHandle` for each message that the feature receives. */
  abstract InitTocHandle(): void;

  AddTocHandle(protoId: number, handler: (toc: any) => void) {
    callFeature('NetManager', 'AddTocHandler', protoId, new Handler(this, handler));
  }
}
