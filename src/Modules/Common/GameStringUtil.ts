import type { Sprite } from '../../engine';
import { noLogId, ProtoStr } from '../Net/protoLog';

export class GameStringUtil {
  static readonly noLogId = noLogId;
  static readonly ProtoStr = ProtoStr;

  /** The names from the top-most parent down to the node, joined by "/". */
  static GetNodeUIPath(node: Sprite, parentNames: string[] = []): string {
    for (let next = node; next; next = next.parent) parentNames.unshift(next.name);
    return parentNames.join('/');
  }
}
