/** Components and blessings for previews and tests, since no server sends any. */

import { componentId, mammon_level } from '../../tables/gods';
import { tell } from '../Common';
import { set } from '../engine';
import { MammonManager, temple } from '../Modules/Mammon/MammonManager';
import type { MammonComponent } from '../Modules/Mammon/records';
import { p_kvi } from '../Modules/Net/Proto';

/**
 * Shared by all calls and never set back, so generated ids do not repeat while the module stays
 * loaded.
 */
let lastId = 0;

export function component(
  quality: number,
  star: number,
  pos: number,
  more: Partial<MammonComponent> = {},
): MammonComponent {
  // The row is chosen by level, 0 if none is given, and the column by position: pos 3 reads
  // attribute_3. A position without such a column would make the map below throw.
  const { level, exp, [`attribute_${pos}` as const]: attributes } = mammon_level[more.level ?? 0];
  const effect = attributes.map(([key, value]) => set(new p_kvi(), { key, value }));
  // Fields in more win over all the others, even id, though the counter moves on regardless.
  return { id: ++lastId, cfg_id: componentId(quality, star, pos), mount: 0, level, exp, effect, ...more };
}

/** One for each position. */
export const fullSet = (quality: number, star: number, more: Partial<MammonComponent> = {}) =>
  [1, 2, 3, 4, 5].map(pos => component(quality, star, pos, more));

export function feedTemple(components: MammonComponent[], slots = 0, activated: number[] = []) {
  // A copy, so that sorting leaves the caller's array as it was. The event goes out only after all
  // three fields are set.
  temple().mammonComponentData = [...components];
  temple().sortCompData();
  temple().activatedMammons = activated.map(id => ({ id }));
  temple().slotNum = slots;
  tell(MammonManager.EventMammonDataUpdate);
}
