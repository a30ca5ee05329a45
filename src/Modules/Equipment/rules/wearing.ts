import { Global } from '../../Common/Global';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import { equipment } from '../EquipmentManager';

/** What a piece has more than the one worn on its part; 0 for the other sex's. Anything is better than an empty part. */
export function gainOf({ sex, pos, power }: EquipItemVo): number {
  if (sex > 0 && sex !== Global.role_base.sex) return 0;
  return power - (equipment().getCurEquipByPart(pos)?.power ?? -1);
}
