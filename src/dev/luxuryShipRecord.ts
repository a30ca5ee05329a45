import type { ShipRecord } from '../Modules/LuxuryShip/LuxuryShipData';

/** An owned yacht for previews and tests, since no server sends one. Its values grow with level and stars. */
export function shipRecord(id: number, more: Partial<ShipRecord> = {}): ShipRecord {
  const { level = 1, star = 0 } = more;
  const worth = 800 * level + 400 * (star + 1);
  const effect = [
    ...[1, 2, 3].map(key => ({ key, value: worth })),
    ...[2011, 2012, 2013].map(key => ({ key, value: 75 * level })),
  ];
  return { id, level, star, exp: 0, charm: 3 * worth, effect, ...more };
}
