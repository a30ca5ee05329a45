import { pass } from '../../src/dev/play';
import { timerCallers } from '../../src/engine/clock';
import type { PanelOrderProduct } from '../../src/Modules/Order/View/PanelOrderProduct';

/** Closes the screen, and names those of its nodes and parts that are still run three seconds later. */
export async function closeOffice(screen: PanelOrderProduct): Promise<string[]> {
  const scene = screen._sceneAnimView;
  const own = new Set<unknown>([scene, scene.staff, scene._armSk, screen._bgCloudCtrl, scene.effects.pool]);
  screen.forEachChildren(node => own.add(node));
  screen.close(true);
  await pass(3);
  const running = new Set(timerCallers().filter(caller => own.has(caller)) as object[]);
  for (const part of own) if (part) Object.assign(part, { $tick: () => running.add(part) });
  await pass(0.1);
  return [...running].map(part => part.constructor.name);
}
