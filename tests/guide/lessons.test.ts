import { expect, test } from 'vitest';
import type { Role } from '../../server/Role';
import { getInstance } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { enterGame } from '../../src/dev/entry';
import { followHand, followLesson, meet, nextStep, openScreenOf, overlay, prepareFor } from '../../src/dev/guideSteps';
import { pointer, type Rect, type Sprite, stage } from '../../src/engine';
import { icons } from '../../src/Modules/Common/links/icons';
import { EquipmentModel } from '../../src/Modules/Equipment/EquipmentModel';
import { GuideManager, guide } from '../../src/Modules/Guide/GuideManager';
import { getRect } from '../../src/Modules/Guide/targets';
import type { GuideView } from '../../src/Modules/Guide/View/GuideView';
import { mainUi } from '../../src/Modules/MainUI/MainUiManager';
import { OpenFunction } from '../../src/Modules/Player/View/OpenFunction';
import { tables } from '../../tables';
import { enterAsNewcomer, leave } from '../entry';
import { pass, see, shown, touch, touchOutside, until } from '../game';

const over = GuideManager.EndId;
const lessons = tables.Guide.filter(row => 'trigger' in row);

async function enterLesson(id: number) {
  const visit = await enterAsNewcomer(role => prepareFor(id, role));
  await meet(id, visit.role);
  return visit;
}

const meets = (a: Rect, b: Rect) => a.x < b.right && b.x < a.right && a.y < b.bottom && b.y < a.bottom;

/** The hand points at something that a finger could reach, and the words leave the hole free. */
function expectClear(view: GuideView) {
  const { clickBtn, highlight, currStep } = view;
  const { id, highlightPath, clickPath } = currStep!.cfg;
  const places = `step ${id}: ${highlightPath}, ${clickPath}`;
  expect([highlight.visible, !!getRect(clickBtn)], places).toEqual([!!highlightPath, !!clickPath]);
  const bubble = getRect(shown(view).find(node => node.name === 'txtContent') ?? null);
  if (bubble && highlightPath) expect(meets(bubble, getRect(highlight)!), `words of ${id}`).toBe(false);
  if (!clickBtn) return;
  const { x, y } = view.finger;
  expect(getRect(highlight)?.contains(x, y) ?? true, `hand of ${id}`).toBe(true);
  // Where a tap anywhere will do, the hand needs a place that tells why.
  if (clickBtn.width === stage.width) expect(highlight.visible, places).toBe(true);
  view.visible = false;
  expect(shown(clickBtn), `target of ${id}`).toContain<Sprite>(pointer.hit(x, y));
  expect(clickBtn.gray, `colour of ${id}`).toBe(false);
  view.visible = true;
}

async function expectOver(id: number, role: Role) {
  await until(() => role.stored[id] === over);
  expect([overlay(), guide().CurrStep]).toEqual([null, null]);
}

test.each(lessons)('lesson $id finds its nodes, and outlasts a lost link or a reload in any step', async lesson => {
  const { id, trigger } = lesson;
  const { role, door } = await enterLesson(id);
  let steps = 0;
  for (let view = await nextStep(); view; view = await nextStep(), steps++) {
    expectClear(view);
    door.cut();
    await pass(3);
    if (guide().CurrStep === view.currStep && !view.destroyed) await followHand(view);
  }
  await expectOver(id, role);

  for (let done = 0; done < steps; done++) {
    const { role } = await enterLesson(id);
    await followLesson(done);
    leave();
    await enterGame('newcomer');
    if (!guide().CurrStep) await openScreenOf(id);
    const resumes = !!guide().CurrStep;
    if (!done) expect(resumes).toBe('panel' in trigger || 'sp' in trigger);
    await followLesson();
    if (resumes) await expectOver(id, role);
  }
});

test.each(lessons)('lesson $id ignores taps beside its hand, and a double tap skips no step', async ({ id }) => {
  const { role } = await enterLesson(id);
  for (let view = await nextStep(); view; view = await nextStep()) {
    const { currStep, clickBtn, finger } = view;
    if (clickBtn && clickBtn.width < stage.width) await touchOutside();
    expect(guide().CurrStep).toBe(currStep);
    const { x, y } = finger;
    await followHand(view);
    const next = guide().CurrStep;
    if (!clickBtn) continue;
    pointer.down(x, y);
    pointer.up(x, y);
    expect(guide().CurrStep).toBe(next);
  }
  await expectOver(id, role);
});

test('lessons wait for main tasks and stories that exist, and never for a level, which may be skipped', () => {
  const known = {
    ft: tables.mission.filter(({ type }) => type === 4).map(({ id }) => id),
    op: tables.Opera.map(({ operaId }) => operaId),
    ne: tables.Newspaper.map(({ id }) => id),
    lv: [],
  };
  for (const [code, ids] of Object.entries(known)) {
    expect(ids).toEqual(expect.arrayContaining(lessons.flatMap(({ trigger }) => trigger[code] ?? [])));
  }
});

test.each([
  [105, icons.Icon_Card],
  [106, icons.Icon_Card],
  [107, icons.Icon_EquipMain],
])('lesson %i waits while its screen has nothing to teach, and comes levels later', async (id, icon) => {
  const { role } = await enterAsNewcomer(role => (role.base.level = 8));
  guide().guideState.remove(id);
  guide().initCfg(tables.Guide.filter(row => row.id === id || !('trigger' in row)));
  mainUi().OnClickIcon(icon);
  await pass(2);
  expect(guide().CurrStep).toBeNull();

  views().curView?.close();
  prepareFor(id, role);
  await pass(1);
  await openScreenOf(id);
  expect(guide().currTrigger?.id).toBe(id);
});

test('who comes back to the room before its data is still shown how to raise it', async () => {
  await enterAsNewcomer(role => {
    prepareFor(104, role);
    delete role.stored[104];
  });
  await until(() => guide().currTrigger?.id === 104);
});

test('a lesson ends without an error when the player has done it another way', async () => {
  const { role } = await enterLesson(107);
  await nextStep();
  getInstance(EquipmentModel).equipWearTos(role.equipment[0].id);
  await pass(5);
  expect([overlay(), guide().CurrStep]).toEqual([null, null]);
});

test('a lesson steps aside for a pop-up however long it stays, and a slow link neither holds it up nor repeats it', async () => {
  const { role, door } = await enterLesson(101);
  await followLesson(2);
  views().popView(OpenFunction, [tables.MainUI.find(({ showTip }) => showTip)!]);
  await pass(10);
  await touch(await see(OpenFunction));
  await pass(1);
  await touchOutside();
  expect(guide().CurrStep?.cfg.clickPath).toBe('giftBoxBtn');
  door.delay = 2000;
  await followLesson();
  await expectOver(101, role);
  expect(role.total('giftBoxEmptied')).toBe(1);
});
