import { Handler } from '../engine';
import { addReplyHandler, type ReplyId } from './replyHandlers';

/** Speaks to the server for a feature: sends its requests, receives its replies. */
export abstract class BaseModel {
  constructor() {
    this.InitTocHandle();
  }

  /** Calls `onSuccess` or `AddTocHandle` for each message that the feature receives. */
  abstract InitTocHandle(): void;

  AddTocHandle<Toc>(protoId: ReplyId<Toc>, handler: (toc: NoInfer<Toc>) => void) {
    addReplyHandler(protoId, handler ? new Handler(this, handler) : null);
  }

  /** For a reply that matters only when it has succeeded. */
  protected onSuccess<Toc extends { succ: boolean }>(id: ReplyId<Toc>, handler: (toc: NoInfer<Toc>) => void) {
    this.AddTocHandle(id, toc => toc.succ && handler.call(this, toc));
  }
}
