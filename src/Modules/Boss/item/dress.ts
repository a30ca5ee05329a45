import { mates } from '../../ConAndSoulMate/ConAndSoulManager';
import { growth } from '../../GrowSys/GrowSysManager';
import type { BanquetRole } from '../records';
import type { ModelItem } from './ModelItem';

type Outfit = Pick<BanquetRole, 'sex' | 'fashion_id' | 'beauty_id' | 'beauty_skin'>;

/** Adds the role in its fashion to a row, and behind it the soul mate, if one has come along. */
export function dress(row: ModelItem, outfit: Outfit, onLoaded: (index: number) => void) {
  const { sex, fashion_id, beauty_id, beauty_skin } = outfit;
  const wardrobe = growth();
  row.addSk(wardrobe.getFashionSKUrl(fashion_id, sex), onLoaded, 0);
  const particle = wardrobe.getFashion(fashion_id)?.particle;
  if (particle) row.addParticle(0, particle);
  const soulMate = beauty_id && mates().getFashionSKUrl(beauty_id, beauty_skin);
  if (soulMate) row.addSk(soulMate, onLoaded, 0);
}
