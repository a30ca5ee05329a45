import { mates } from '../ConAndSoulMate/ConAndSoulManager';
import type { BanquetInfo } from '../Config/Tables';
import { garage } from '../LuxuryCar/NewLuxuryCarManager';
import { marina } from '../LuxuryShip/LuxuryShipManager';
import { banquets } from './BossManager';
import { BanquetType } from './enums';

/** Who and what comes along to a banquet. 0 is none. */
export type Companions = [smId: number, carId: number, shipId: number];
/** 0 is a choice too; what is absent is left to the game. */
export type Wishes = [smId?: number | null, carId?: number | null, shipId?: number | null];

/** The most charming soul mate if one may come, the car on show, the latest yacht. */
export function usualCompanions(banquetId: number): Companions {
  const mayBringMate = banquets().checkSoulMateLimit(banquetId);
  return [
    mayBringMate ? (mates().GetHighestCharmSM()?.id ?? 0) : 0,
    garage().showSkinId,
    marina().getLastShip()?.id ?? 0,
  ];
}

/** Of the wishes, what the kind of the banquet lets in. */
export function admittedCompanions({ id, type }: BanquetInfo, [smId, carId, shipId]: Wishes): Companions {
  const { talentFight, paradiseLand, person } = BanquetType;
  const [usualMate, usualCar, usualShip] = usualCompanions(id);
  return [
    type === talentFight ? 0 : (smId ?? usualMate),
    [talentFight, paradiseLand, person].includes(type) ? 0 : (carId ?? usualCar),
    type === paradiseLand ? (shipId ?? usualShip) : 0,
  ];
}
