import { tables } from '../../../tables';
import type { Opera } from '../../Modules/Config/Tables';
import { OperaManager } from '../../Modules/Opera/OperaManager';
import { type Preview, previews } from '../preview';

/** The first step in any story for which `isSo` is true, with its text written out. */
const step = (isSo: (step: Opera) => unknown): Preview => ({
  show() {
    const found = tables.Opera.find(isSo);
    if (!found) throw new Error(`No story has a step like ${isSo}`);
    OperaManager.start(found.operaId);
    OperaManager.next(found.index);
  },
  after: 4,
});

export default previews({
  narration: step(({ name }) => !name),
  player: step(({ roleIcon }) => roleIcon),
  dialogue: step(({ roleArr }) => roleArr?.[0].img && roleArr[2].img),
  alone: step(({ skAmi, name }) => skAmi && name),
  choice: step(({ options }) => options),
});
