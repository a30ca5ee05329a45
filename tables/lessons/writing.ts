/** The words in which lessons are written. */
import type { GuideStepRow, GuideTriggerRow, Rows } from '../../src/Modules/Config/Tables';
import type { ScreenName } from '../../src/wiring/screens';

/** By the names of `src/wiring/screens.ts`; "bottom" is the bar at the bottom. */
type Panel = ScreenName | 'bottom';
export type Step = Partial<GuideStepRow> & { panel?: Panel };
type Start = GuideTriggerRow['trigger'] & Pick<GuideTriggerRow, 'jump'> & { panel?: Panel };

/** One lesson: what starts it, and up to nine steps, which are numbered from ten times its id. */
export function lesson(id: number, { jump, ...trigger }: Start, ...steps: Step[]): Rows<'Guide'> {
  const first = 10 * id + 1;
  const rows = steps.map((step, index) => ({
    id: first + index,
    nextId: index < steps.length - 1 ? first + index + 1 : 0,
    clickWait: 0,
    time: 0,
    ...step,
  }));
  return [{ id, trigger, nextId: first, ...(jump && { jump }) }, ...rows];
}

/** Three lines of thirteen characters at most; [these words] stand out. She stands on the left, in the lower half. */
export const xiaSays = (words: string, ...more: Step[]): Step =>
  Object.assign(
    { templet: 2, text: words.replace(/\[(.+?)]/g, "<font color='#d42f78'>$1</font>").replaceAll('\n', '<br/>') },
    ...more,
  );

export const playerSays = (text: string): Step => ({ templet: 1, text, ...dimmed });

export const onTheRight: Step = { templet: 3 };
/** Beneath the task bar. */
export const lower: Step = { textY: 1100 };
/** For words about the whole screen. */
export const dimmed: Step = { mask: 0.35 };

/** The path leads through members and names of nodes, as in "mailList/cells/0/imgNew". */
export const lookAt = (panel: Panel, path: string): Step => ({ panel, highlightPath: path });

/** The player must touch this part of a screen. */
export const tapOn = (panel: Panel, path: string): Step => ({ ...lookAt(panel, path), clickPath: path });

/** Only the hand, over a bright screen. */
export const hint = (panel: Panel, path: string): Step => ({ panel, clickPath: path, mask: 2 });

/** However long its files take. */
export const waitFor = (panel: Panel): Step => ({ isWait: 1, panel });

/** These two end a lesson. One that follows a newspaper is started by `ne`, one that follows a keepsake by `gie`. */
export const newspaper = (id: number): Step => ({ eval: 'newspaper', param: `int${id}` });
export const keepsake = (id: number): Step => ({ eval: 'getItem', param: `int${id}` });
