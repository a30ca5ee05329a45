/** Who can wear a piece, and what it would change. */
import { sum, sumOf } from '../../../Common';
import { Global } from '../../Common/Global';
import { rowsOf } from '../../Config/rowsOf';
import type { Attribute } from '../../Config/Tables';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import { equipment } from '../EquipmentManager';
import { suitParts } from '../enums';
import { attributesOfSuits } from '../suitGrades';
import { refreshedBy } from './refreshing';

export const isTooEarly = ({ level }: { level: number }) => Global.level < level;
export const isForOthers = ({ sex }: { sex: number }) => sex > 0 && sex !== Global.role_base.sex;

export function obstacleToWearing(piece: { level: number; sex: number }): string | null {
  if (isForOthers(piece)) return '性别不符合';
  return isTooEarly(piece) ? '等级不足' : null;
}

const worthOf = (attributes: Attribute[]) =>
  sumOf(attributes, ([effect, value]) => equipment().calPower(effect, value));
const worthAlone = (piece: EquipItemVo) => piece.power + worthOf(refreshedBy(piece));

/** What the suits are worth once these pieces have taken the places of those worn on their parts. */
function worthOfSuits(pieces: EquipItemVo[]): number {
  const known = equipment().suitWorths;
  const types = pieces.map(({ id }) => id).join();
  let worth = known.get(types);
  if (worth === undefined) {
    const worn = equipment().allEquipParts.flatMap(part => {
      const piece = pieces.find(({ pos }) => pos === part) ?? equipment().getCurEquipByPart(part);
      const kind = piece && equipment().getEquipmentCfg(piece.id);
      return kind ? [{ kind, forged: equipment().forgeLevel(part) }] : [];
    });
    worth = worthOf(attributesOfSuits(rowsOf('equip_suit'), worn));
    known.set(types, worth);
  }
  return worth;
}

/** By how much the fight point would change with a piece in place of the one worn on its part, and `beside` others. */
export function changeBy(piece: EquipItemVo, beside: EquipItemVo[] = []): number {
  const others = beside.filter(({ pos }) => pos !== piece.pos);
  const change = worthAlone(piece) + worthOfSuits([...others, piece]) - worthOfSuits(others);
  const worn = equipment().getCurEquipByPart(piece.pos);
  // Anything is better than an empty part.
  return worn ? change - worthAlone(worn) : Math.max(1, change);
}

/** The same, but 0 for the other sex's. */
export const gainOf = (piece: EquipItemVo, beside?: EquipItemVo[]) =>
  isForOthers(piece) ? 0 : changeBy(piece, beside);

/** Apart from what they are together. */
export const isStronger = ({ pos, power }: EquipItemVo) => power > (equipment().getCurEquipByPart(pos)?.power ?? -1);

/**
 * The strongest pieces of the bag for a suit, if the role gains by wearing them all. The first of them may still make
 * it weaker: it breaks up the old suit.
 */
export function nextSuit(): EquipItemVo[] {
  const pieces = suitParts.flatMap(part => {
    const best = equipment().getMaxPowerEquipByPart(part, true);
    return best && isStronger(best) ? [best] : [];
  });
  const change = sum(pieces.map((piece, i) => changeBy(piece, pieces.slice(0, i))));
  return change > 0 ? pieces : [];
}
