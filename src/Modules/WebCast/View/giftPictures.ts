import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Picture } from '../../../engine';
import { config } from '../../Config/ConfigManager';
import type { goods } from '../../Config/Tables';

/** Every gift is goods too, under the same id. */
export const goodsOfGift = (id: number | null): goods | null => (id ? config().GetConfigByIdAync('goods', id) : null);

export function showGiftIcon(id: number | null, picture: Picture) {
  loadPicture(picture, goodsOfGift(id)?.icon ?? null);
}
