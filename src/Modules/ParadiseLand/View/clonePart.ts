import { ViewUtil } from '../../../Common';
import { type Sprite, set } from '../../../engine';
import * as ui from '../../../ui';

/** A new copy of one of the things that lie on the sea, at (0, 0). */
export function clonePart(name: 'landItem' | 'landInfoItem' | 'shipItem' | 'collectItem'): Sprite {
  return set(ViewUtil.CloneViewComp(ui.ParadiseLand.ParadiseLandCloneUI, name), { x: 0, y: 0 });
}
