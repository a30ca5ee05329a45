import type { Dictionary } from '../../Common';
import { rowsById } from '../Config/rowsById';
import type { goods } from '../Config/Tables';

let rows: Dictionary<goods> | null = null;

/** The goods by type id. Stands alone, because the bag and the items in it both lean on it. */
export function goodsRows(): Dictionary<goods> {
  rows ??= rowsById('goods');
  return rows;
}
