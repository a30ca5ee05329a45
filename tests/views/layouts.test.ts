/*
 * Builds the screens that have a layout file and checks that their buttons can be reached. The
 * layouts are keyed by module and name, and `screens` pairs each matching class with its title.
 * Both tests hand the same layouts to a fresh engine and go through that list.
 */
import { expect, test, vi } from 'vitest';
import { Button, clock, type LayoutNode, Point, pointer, type Sprite, stage } from '../../src/engine';
import { fresh } from '../../src/engine/testing';
import '../../src/Modules/Package/View/AwardRow';
import * as ui from '../../src/ui';

const sources = import.meta.glob<{ default: LayoutNode }>(['../../layouts/*/*.tsx', '!../../layouts/{kit,movies}/*'], {
  eager: true,
});
/**
 * For example, `../../layouts/TipAlert/AwardsTipOld.tsx` becomes `TipAlert/AwardsTipOld`, which
 * the class `AwardsTipOldUI` of `TipAlert` matches once its last two letters are cut.
 */
const layouts = Object.fromEntries(
  Object.entries(sources).map(([path, { default: layout }]) => [path.slice('../../layouts/'.length, -4), layout]),
);

/** The screens that have a layout. */
const screens = Object.entries(ui).flatMap(([module, members]) =>
  Object.entries(members as Record<string, new () => Sprite>)
    .filter(([name]) => `${module}/${name.slice(0, -2)}` in layouts)
    .map(([name, cls]) => [`${module}.${name}`, cls] as const),
);

test('every layout can be built', () => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  fresh({ layouts });
  for (const [, cls] of screens) stage.addChild(new cls()).destroy();
  clock.step();
  expect(errors.mock.calls).toEqual([]);
});

/** Behind a mask that goes away when the awards have flown in. */
const coveredAtFirst = ['TipAlert.AwardsTipOldUI: btnConfirm'];

test('no button lies beneath something else', () => {
  fresh({ layouts });
  const covered: string[] = [];
  for (const [title, cls] of screens) {
    const screen = stage.addChild(new cls());
    clock.step();
    screen.forEachChildren((node: Sprite) => {
      // Skips a node if it or a parent is hidden or takes no mouse input. The `return` leaves only
      // this callback, so the other nodes are still checked.
      for (let up = node; up !== stage; up = up.parent) if (!up?.visible || !up.mouseEnabled) return;
      if (!(node instanceof Button) || !node.width) return;
      const { x, y } = node.toStage(new Point(node.width / 2, node.height / 2));
      let hit = pointer.hit(x, y);
      // A hit on something inside the button counts as a hit on the button, so the search climbs
      // from what was hit.
      while (hit && hit !== node) hit = hit.parent;
      if (!hit) covered.push(`${title}: ${node.name}`);
    });
    screen.destroy();
  }
  // Compared exactly: an entry that is no longer covered fails the test too, and has to leave the
  // list.
  expect(covered).toEqual(coveredAtFirst);
});
