import type { Sprite } from '../../../engine';

/** The children "star1", "star2" … up to the first number that is missing. */
export function numberedChildren<T extends Sprite = Sprite>(parent: Sprite, stem: string, first = 1): T[] {
  const child = parent.children.find(({ name }) => name === stem + first);
  return child ? [child as T, ...numberedChildren<T>(parent, stem, first + 1)] : [];
}

export function showStars(row: Sprite, count: number) {
  for (const [i, star] of numberedChildren(row, 'star').entries()) star.visible = i < count;
}
