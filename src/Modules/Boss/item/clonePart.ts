import { ViewUtil } from '../../../Common';
import { type Box, set } from '../../../engine';
import * as ui from '../../../ui';

export type FightPart = 'Title' | 'Dialog' | 'DamageItem' | 'BossItem' | 'RoleItem';

/** A new copy of one of the parts that figures are made of, at (0, 0). */
export function clonePart(name: FightPart): Box {
  return set(ViewUtil.CloneViewComp<Box>(ui.Boss.BossCloneItemUI, name), { x: 0, y: 0 });
}
