import { bag } from './PackageManager';

/** How many of these goods the bag holds, bound or not. */
export const heldOf = (goodsId: number) => bag().GetPackGoodsNumByTypeId(goodsId);
