/** Which pieces a compose takes. */
import { GoodsColor } from '../../../Common/enums';
import type { EquipItemVo } from '../../../Package/EquipItemVo';
import { equipment } from '../../EquipmentManager';
import type { ComposeConds } from './conditions';

/** The first star takes orange pieces of any star; each further one takes red pieces of the star before. */
const gradeFor = (star = 0) => (star <= 1 ? { color: GoodsColor.Orange } : { color: GoodsColor.Red, star: star - 1 });

/** Of what is worn, only the piece on `wornPart` may serve. */
export const isAtHand = ({ pos, equipId }: EquipItemVo, wornPart = 0) =>
  pos === wornPart || !equipment().checkEquipIsUsed(equipId);

export function isMaterialFor([stage, star, sex]: ComposeConds, piece: EquipItemVo, wornPart = 0): boolean {
  const grade = gradeFor(star);
  if (piece.color !== grade.color || piece.star !== (grade.star ?? piece.star)) return false;
  if (piece.step !== stage || piece.sex !== sex || equipment().IsSpecialPart(piece.pos)) return false;
  return isAtHand(piece, wornPart);
}

/** "2阶红色1星设备" */
export function describeMaterial([stage, star]: ComposeConds): string {
  const grade = gradeFor(star);
  return `${stage}阶${grade.star ? `红色${grade.star}星` : '橙色'}设备`;
}
