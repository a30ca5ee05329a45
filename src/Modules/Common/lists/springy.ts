import { type List, type Panel, set } from '../../../engine';

/** Lets a list scroll by finger only, and a little past its ends. */
export function makeSpringy({ vScrollBar }: Pick<Panel | List, 'vScrollBar'>, springDistance = 55) {
  return set(vScrollBar, { springTime: 200, springDistance, wheel: false });
}
