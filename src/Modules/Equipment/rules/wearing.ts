/** Who can wear a piece, and what it would change. */
import { sumOf } from '../../../Common';
import { Global } from '../../Common/Global';
import { rowsOf } from '../../Config/rowsOf';
import type { Attribute } from '../../Config/Tables';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import { equipment } from '../EquipmentManager';
import { attributesOfSuits } from '../suitGrades';
import { refreshedBy } from './refreshing';

export const isTooEarly = ({ level }: { level: number }) => Global.level < level;
export const isForOthers = ({ sex }: { sex: number }) => sex > 0 && sex !== Global.role_base.sex;

const worthOf = (attributes: Attribute[]) =>
  sumOf(attributes, ([effect, value]) => equipment().calPower(effect, value));
const worthAlone = (piece: EquipItemVo) => piece.power + worthOf(refreshedBy(piece));

/** What the suits are worth with a piece in place of the one worn on its part, or as they are. */
function worthOfSuits(piece: EquipItemVo | null): number {
  const known = equipment().suitWorths;
  const type = piece?.id ?? 0;
  let worth = known.get(type);
  if (worth === undefined) {
    const worn = equipment().allEquipParts.flatMap(part => {
      const { id } = (part === piece?.pos ? piece : equipment().getCurEquipByPart(part)) ?? {};
      const kind = id && equipment().getEquipmentCfg(id);
      return kind ? [{ kind, forged: equipment().forgeLevel(part) }] : [];
    });
    worth = worthOf(attributesOfSuits(rowsOf('equip_suit'), worn));
    known.set(type, worth);
  }
  return worth;
}

/** By how much the fight point would change if a piece took the place of the one worn on its part. */
export function changeBy(piece: EquipItemVo): number {
  const worn = equipment().getCurEquipByPart(piece.pos);
  const change = worthAlone(piece) + worthOfSuits(piece) - worthOfSuits(null);
  // Anything is better than an empty part.
  return worn ? change - worthAlone(worn) : Math.max(1, change);
}

/** The same, but 0 for the other sex's. */
export const gainOf = (piece: EquipItemVo) => (isForOthers(piece) ? 0 : changeBy(piece));
