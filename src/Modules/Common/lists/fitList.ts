import type { List } from '../../../engine';

type Grid = Pick<List, 'cells' | 'array' | 'spaceX' | 'spaceY' | 'width' | 'height'>;

/** Makes a list as large as its elements, with at most `columns` of them side by side. */
export function fitList(list: Grid, columns = Number.POSITIVE_INFINITY) {
  const { cells, array, spaceX, spaceY } = list;
  const cell = cells.at(0);
  const across = Math.min(columns, array.length);
  list.width = cell ? across * (cell.width + spaceX) - spaceX : 0;
  list.height = cell ? Math.ceil(array.length / across) * (cell.height + spaceY) - spaceY : 0;
}
