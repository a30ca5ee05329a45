/*
 * Looks up an item's config row by ID and loads its icon; callers must be ready for an ID without
 * a row.
 */
import { loadPicture } from '../../../../Core/Loader/ImgLoader';
import type { Picture } from '../../../../engine';
import { config } from '../../../Config/ConfigManager';

export const itemRow = (id: number) => config().GetConfigByIdAync('BusyComp_Items', id);

/** Without a row, the picture stays. */
export function showItemIcon(image: Picture, id: number) {
  const row = itemRow(id);
  if (row) loadPicture(image, row.icon);
}
