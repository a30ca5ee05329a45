import { pass } from '../../src/dev/play';
import { Sprite } from '../../src/engine';
import { timerCallers } from '../../src/engine/testing';
import type { PanelOrderProduct } from '../../src/Modules/Order/View/PanelOrderProduct';

/** Closes the screen, and names those of its nodes and parts that are still run three seconds later. */
export async function closeOffice(screen: PanelOrderProduct): Promise<string[]> {
  const scene = screen._sceneAnimView;
  const own = new Set<unknown>([scene, scene.staff, scene._armSk, screen._bgCloudCtrl, scene.effects.pool]);
  screen.forEachChildren(node => own.add(node));
  screen.close(true);
  await pass(3);
  const running = new Set(timerCallers().filter(caller => own.has(caller)) as object[]);
  const players = [...own].filter(part => part instanceof Sprite);
  for (const player of players) Object.assign(player, { $tick: () => running.add(player) });
  await pass(0.1);
  for (const player of players) Reflect.deleteProperty(player, '$tick');
  return [...running].map(part => ('url' in part ? String(part.url) : part.constructor.name));
}
