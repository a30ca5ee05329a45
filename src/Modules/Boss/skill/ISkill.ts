import type { Point } from '../../../engine';
import type { Pair } from '../pool/shape';

/** What shows and bullets need of a figure. */
export interface ISkill {
  /** Plays an action once on a skeleton, counted from 1. After a `duration` above 0 the figure rests again. */
  playSKAni(index: number, actionName: string, duration: number): void;
  /** A new point in the middle of a skeleton, counted from 0. */
  getSKPos(index: number): Point | null;
}

/** Tables name skeletons by a code: 1 the source, 2 its companion, 3 the target, 4 its companion. */
export function skeletonOf(code: number, source: ISkill, target: ISkill): [figure: ISkill, index: number] {
  return code > 2 ? [target, code - 3] : [source, code - 1];
}

export function pointOf(code: number, source: ISkill, target: ISkill, offset?: Pair | null): Pair | null {
  const [figure, index] = skeletonOf(code, source, target);
  const point = figure.getSKPos(index);
  const [x, y] = offset ?? [0, 0];
  return point && [point.x + x, point.y + y];
}
