import { Debug } from '../../../Common';
import { commonValue } from '../../Config/commonValue';

/** A setting of the table `Common` that is a list; one that is broken is logged and empty. */
export function listIn<Entry = number>(row: number): Entry[] {
  try {
    return JSON.parse(commonValue(row) ?? '[]');
  } catch {
    Debug.logWarn(`Common ${row} is no list`);
    return [];
  }
}
