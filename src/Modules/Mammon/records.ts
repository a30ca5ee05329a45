import { config } from '../Config/ConfigManager';
import type { mammon_equip } from '../Config/Tables';
import type { p_kvi } from '../Net/Proto';

/** A treasure that the player owns. */
export interface MammonComponent {
  id: number;
  /** Its row of `mammon_equip`, and of `goods`. */
  cfg_id: number;
  /** The god who wears it; 0 while it is free. */
  mount: number;
  level: number;
  /** In all, not only within the level. */
  exp: number;
  effect: p_kvi[];
}

/** An activated god. */
export interface Blessing {
  id: number;
}

export const kindOf = ({ cfg_id }: MammonComponent) => config().GetConfigByIdAync('mammon_equip', cfg_id);

/** Quality counts before stars. */
export const beats = (one: mammon_equip, other: mammon_equip) =>
  (one.quality - other.quality || one.star - other.star) > 0;

export const isAtLeast = (kind: mammon_equip, [quality, star]: number[]) =>
  kind.quality >= quality && kind.star >= star;

export const isExactly = (kind: mammon_equip | null, [quality, star]: number[]) =>
  kind?.quality === quality && kind.star === star;
