/** The words in which lessons are written. */
import type { GuideStepRow, GuideTriggerRow, Rows } from '../../src/Modules/Config/Tables';

export type Step = Partial<GuideStepRow>;

/** One lesson: what starts it, and up to nine steps, which are numbered from ten times its id. */
export function lesson(id: number, trigger: GuideTriggerRow['trigger'], ...steps: Step[]): Rows<'Guide'> {
  const first = 10 * id + 1;
  const rows = steps.map((step, index) => ({
    id: first + index,
    nextId: index < steps.length - 1 ? first + index + 1 : 0,
    clickWait: 0,
    time: 0,
    ...step,
  }));
  return [{ id, trigger, nextId: first }, ...rows];
}

export const xiaSays = (text: string, more: Step = {}): Step => ({ text, ...more });

/** The player must touch this part of a screen. */
export const tapOn = (panel: string, path: string): Step => ({ panel, highlightPath: path, clickPath: path });
