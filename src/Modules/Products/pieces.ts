/** What the moving things of the yard share. */
import type { Sprite } from '../../engine';
import { Animator } from '../Animation/Animator';
import { EnumActionDir } from '../Common/enums';
import { MathUtil } from '../Common/MathUtil';
import { config } from '../Config/ConfigManager';
import type { order } from '../Config/Tables';
import { ProductManager } from './ProductManager';
import type { Spot } from './yardPlan';

/** `Up` heads for the lower right, `Right` for the lower left, `Down` for the upper left, `Left` for the upper right. */
export const facing = (from: Spot, to: Spot) =>
  MathUtil.GetDirByDegree(MathUtil.PosToDegree(from.x - to.x, from.y - to.y) - 45);

/** Which of a vehicle's two drawings shows, and whether it is mirrored. The other facings have none. */
export const vehicleSides: Partial<Record<EnumActionDir, { isFront: boolean; scaleX: number }>> = {
  [EnumActionDir.Up]: { isFront: true, scaleX: 1 },
  [EnumActionDir.Right]: { isFront: true, scaleX: -1 },
  [EnumActionDir.Down]: { isFront: false, scaleX: -1 },
  [EnumActionDir.Left]: { isFront: false, scaleX: 1 },
};

export function place(node: Sprite, { x, y }: Spot) {
  node.x = x;
  node.y = y;
}

/** A vehicle covers whatever stands further up the yard. */
export function park(vehicle: Sprite, at: Spot) {
  place(vehicle, at);
  vehicle.zOrder = Math.round(at.y);
}

export const between = (from: Spot, to: Spot, part: number): Spot => ({
  x: from.x + (to.x - from.x) * part,
  y: from.y + (to.y - from.y) * part,
});

export const spotOf = ({ x, y }: Spot): Spot => ({ x, y });

/** At once without a delay; otherwise in place of the same call that still waits. */
export function afterDelay<C, A extends unknown[]>(
  node: Sprite,
  delay: number,
  caller: C,
  method: (this: C, ...args: A) => void,
  ...args: A
) {
  if (delay > 0) node.timer.after(delay, caller, method as () => void, args);
  else method.apply(caller, args);
}

export const firstProductOf = (row: order | null | undefined) => row?.need_prod?.[0]?.[0];

export function productIcon(id?: number) {
  const row = id ? config().GetConfigByIdAync('pd_Production', id) : null;
  return ProductManager.getIconResPath(row?.icon);
}

/** Adds a looping effect, with its corner at the holder's. */
export const addEffect = (holder: Sprite, row: number) =>
  holder.addChild(Animator.showEffectById(row, true, null, false));
