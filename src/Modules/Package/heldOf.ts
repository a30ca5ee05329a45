import { getInstance } from '../../Common';
import { PackageManager } from './PackageManager';

/** How many of these goods the bag holds, bound or not. */
export const heldOf = (goodsId: number) => getInstance(PackageManager).GetPackGoodsNumByTypeId(goodsId);
