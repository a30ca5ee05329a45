import { Debug } from '../../Common';
import { commonValue } from '../Config/commonValue';

const number = (row: number) => Number(commonValue(row)) || 0;

export function numbers(row: number): number[] {
  try {
    const list = JSON.parse(String(commonValue(row)));
    if (list.length && list.every(Number.isFinite)) return list;
  } catch {
    // Logged below, like any other value that is no list of numbers.
  }
  Debug.logError(`Common表第${row}行不是数字列表`);
  return [];
}

/** The fight's rows of `Common`; times are milliseconds. A broken row means no damage or no inspires. */
export function readSettings() {
  const [costType, price] = numbers(161);
  return {
    /** Turns an employee's execution power into damage. */
    cardRate: numbers(54)[0] ?? 0,
    syncMonsterHpDeltaTime: number(59),
    compAtkTime: number(117),
    /** The company's hits in one `compAtkTime`. */
    comAtkShowTimes: number(187) || 1,
    limitOrderStartTimeOut: number(160),
    inspireCost: { type: costType ?? 0, price: price ?? 0 },
    inspireMaxTimes: price == null ? 0 : number(162),
    inspireAddDamageRate: number(163),
  };
}

export type OrderSettings = ReturnType<typeof readSettings>;
