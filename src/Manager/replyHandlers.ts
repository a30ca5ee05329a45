import { Debug } from '../Common/Utils/Debug';
import type { Handler } from '../engine';

declare const reply: unique symbol;

/** The id of a message from the server. A request has the same number, so the type tells them apart. */
export type ReplyId<Toc = unknown> = number & { readonly [reply]: Toc };

/** Who hears each message from the server, for the whole run. */
export const replyHandlers = new Map<number, Handler>();

/** A message has one handler; the first stays. */
export function addReplyHandler(protoId: ReplyId, tocHandler: Handler | null) {
  if (protoId == null) Debug.logWarn('AddTocHandler() protoId异常');
  else if (tocHandler == null) Debug.logWarn('AddTocHandler() tocHandler异常');
  else if (replyHandlers.has(protoId)) Debug.logError(`AddTocHandler() 重复注册 protoId=${protoId}`);
  else replyHandlers.set(protoId, tocHandler);
}
