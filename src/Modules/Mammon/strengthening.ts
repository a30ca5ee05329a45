/** What feeding a component would bring. */
import { GameStringUtil } from '../Common/texts/GameStringUtil';
import { commonNumber } from '../Config/commonValue';
import { rowsOf } from '../Config/rowsOf';
import { kindOf, type MammonComponent } from './records';

const diamondsPerPoint = 216;

/** One crystal, or a free component. */
export interface Material {
  /** Its goods. */
  itemId: number;
  comp: MammonComponent | null;
  /** What its kind gives. */
  exp: number;
  rare: boolean;
  selected: boolean;
}

export interface PreviewInfo {
  exp: number;
  costDiamond: number;
  level: number;
}

export interface Gain {
  name: string;
  cur: string;
  add: string;
}

const levelRow = (level: number) => rowsOf('mammon_level').find(row => row.level === level);

export function levelOf(exp: number): number {
  let level = 0;
  for (const row of rowsOf('mammon_level').toSorted((a, b) => a.level - b.level)) {
    if (exp < row.exp) break;
    level = row.level;
  }
  return level;
}

/** A component that was strengthened before hands on its experience, but nothing of it is doubled. */
export function calPreviewInfo(target: MammonComponent, materials: Material[], doubleExp: boolean): PreviewInfo {
  let [exp, doubled] = [target.exp, 0];
  for (const material of materials) {
    const own = material.comp?.exp ?? 0;
    if (doubleExp && own <= 0) doubled += material.exp;
    exp += material.exp + own;
  }
  exp += doubled;
  // A decimal factor leaves a tiny rounding error, which would cost a whole diamond more.
  const cost = Number((doubled * commonNumber(diamondsPerPoint)).toPrecision(12));
  return { exp, costDiamond: Math.ceil(cost), level: levelOf(exp) };
}

/** How far a total experience is on the way to its next level. */
export function progressOf(exp: number): { text: string; fraction: number } {
  const level = levelOf(exp);
  const [start, next] = [levelRow(level)?.exp ?? 0, levelRow(level + 1)];
  if (!next) return { text: 'MAX', fraction: 1 };
  const [gained, needed] = [exp - start, next.exp - start];
  return { text: `${gained}/${needed}`, fraction: gained / needed };
}

/** The attributes of a component, and what they gain by a level. */
export function gainsOf(comp: MammonComponent, level: number): Gain[] {
  const column = `attribute_${kindOf(comp)?.pos ?? 0}` as const;
  const textsAt = (at: number) => (levelRow(at)?.[column] ?? []).map(pair => GameStringUtil.EffectToArrayData3(pair));
  const then = textsAt(level);
  return textsAt(comp.level).flatMap((now, i) => {
    if (!now) return [];
    const [name, cur] = now;
    const gain = Number.parseFloat(then[i]?.[1] ?? cur) - Number.parseFloat(cur);
    return { name, cur, add: cur.endsWith('%') ? `${gain.toFixed(2)}%` : `${gain}` };
  });
}
