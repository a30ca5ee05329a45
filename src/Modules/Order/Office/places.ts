/** Who stands where in the office. */
import type { Sprite } from '../../../engine';
import { Vec2 } from '../../CardFight/CommonUse/Vec2';

export interface Spot {
  x: number;
  y: number;
}

/** From the bottom. A floor fills from the middle outwards, left and right by turns. */
const floors = [
  { firstSlot: 0, pairs: 5 },
  { firstSlot: 10, pairs: 4 },
  { firstSlot: 18, pairs: 4 },
];
const maxCardRoleCount = 26;
const roleSkDisX = 32;

/** The cards by slot. When there are too many, a stronger one takes the first weakest one's place. */
export function chooseShown(cardIds: readonly number[], powerOf: (cardId: number) => number): number[] {
  const shown = cardIds.slice(0, maxCardRoleCount);
  const powers = shown.map(powerOf);
  for (const id of cardIds.slice(maxCardRoleCount)) {
    const weakest = powers.indexOf(Math.min(...powers));
    const power = powerOf(id);
    if (power > powers[weakest]) [shown[weakest], powers[weakest]] = [id, power];
  }
  return shown;
}

/** `anchors`: the outermost places, left and right, floor by floor. */
export function GetRolePosDatas(slot: number, anchors: readonly Spot[]) {
  const level = floors.findLastIndex(({ firstSlot }) => firstSlot <= slot);
  const { firstSlot, pairs } = floors[level];
  const isLeft = slot % 2 === 0;
  const { x, y } = anchors[2 * level + (isLeft ? 0 : 1)];
  const offset = (pairs - 1 - Math.floor((slot - firstSlot) / 2)) * roleSkDisX;
  return { pos: Vec2.Vec2(isLeft ? x + offset : x - offset, y), floorID: level + 1, isLeft };
}

/** A point of the stage in a layer's coordinates, moved by an offset. */
export function inLayer(layer: Sprite, { x, y }: Spot, right = 0, down = 0): Vec2 {
  const spot = layer.fromStage({ x, y });
  return Vec2.Vec2(spot.x + right, spot.y + down);
}

export const between = (a: Spot, b: Spot, right = 0, down = 0) =>
  Vec2.Vec2((a.x + b.x) / 2 + right, (a.y + b.y) / 2 + down);

/** Walks a list from its end, and takes out the entries for which `isOver` says so. */
export function sweep<T>(list: T[], isOver: (entry: T) => boolean) {
  for (let i = list.length - 1; i >= 0; i--) if (isOver(list[i])) list.splice(i, 1);
}
