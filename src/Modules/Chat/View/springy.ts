import type { List, Panel } from '../../../engine';

/** How all lists of the chat scroll: by finger only, and a little past their ends. */
export function makeSpringy({ vScrollBar }: Pick<Panel | List, 'vScrollBar'>) {
  Object.assign(vScrollBar, { visible: false, springTime: 200, springDistance: 55, wheel: false });
}
