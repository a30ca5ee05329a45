import { expect, test, vi } from 'vitest';
import type { Role } from '../../server/Role';
import { getInstance, tell } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { enterGame } from '../../src/dev/entry';
import { pointer } from '../../src/engine';
import { CardManager } from '../../src/Modules/Card/CardManager';
import { PanelCardView } from '../../src/Modules/Card/View/PanelCardView';
import { ComicView } from '../../src/Modules/Comic/View/ComicView';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import type { Guide, GuideTriggerRow } from '../../src/Modules/Config/Tables';
import { draws } from '../../src/Modules/Draw/DrawManager';
import { PanelShop } from '../../src/Modules/Dust/View/PanelShop';
import { GuideManager, guide } from '../../src/Modules/Guide/GuideManager';
import { GuideView } from '../../src/Modules/Guide/View/GuideView';
import { PanelLoginView } from '../../src/Modules/Login/View/PanelLoginView';
import { NewspaperPopView } from '../../src/Modules/Newspaper/View/NewspaperPopView';
import { PropPopView } from '../../src/Modules/Newspaper/View/PropPopView';
import { Alert } from '../../src/Modules/TipAlert/Alert';
import { lesson, type Step, tapOn, xiaSays } from '../../tables/lessons/writing';
import { enterAsNewcomer, enterAsSample, leave } from '../entry';
import { answerAlert, gone, pass, see, slip, texts, touch, touchIcon, touchOutside } from '../game';

const overlay = () => views().getView(GuideView);
const over = GuideManager.EndId;
const cardsButton = tapOn('bottom', 'Btn1');

/** Enters with these lessons, and reports the moment 1. */
async function begin(...lessons: Guide[][]) {
  const visit = await enterAsSample();
  guide().initCfg(lessons.flat());
  guide().onSpecial(1);
  return visit;
}

const first = (...steps: Step[]) => lesson(900, { sp: 1 }, ...steps);

async function tapThrough(words: string) {
  await see(words);
  await pass(0.4);
  await touch((await see(GuideView)).clickArea);
}

/** The first lesson has ended, but isn't kept as over. */
function expectDropped(role: Role) {
  expect(overlay()).toBeNull();
  expect(guide().CurrStep).toBeNull();
  expect(role.stored[900]).toBeUndefined();
}

test('only the hole takes a tap, a double tap counts once, and the lesson follows into the screen', async () => {
  const { role } = await begin(
    first(xiaSays('一'), xiaSays('二', cardsButton), { isWait: 1, panel: 'PanelCardView' }, xiaSays('三')),
  );
  await tapThrough('一');
  const { finger } = await see(GuideView);
  pointer.down(finger.x, finger.y);
  pointer.up(finger.x, finger.y);
  await pass(1);
  await touchOutside();
  expect([guide().CurrStep?.id, views().curView]).toEqual([9002, null]);

  await tapThrough('二');
  await see(PanelCardView);
  await tapThrough('三');
  await pass(0.5);
  expect(overlay()).toBeNull();
  expect(role.stored[900]).toBe(over);
  expect(guide().onSpecial(1)).toBe(false);
});

test('a tap that is one too many leaves the lesson unread that has come under it', async () => {
  await enterAsSample();
  guide().initCfg(lesson(900, { panel: 'PanelCardView' }, xiaSays('一')));
  await touchIcon(icons.Icon_Card);
  await see('一');
  await slip(600);
  await pass(0.7);
  await tapThrough('一');
  expect(overlay()).toBeNull();
});

test('a lesson that the return to the login cuts off goes on behind its saved step', async () => {
  const rows = first(xiaSays('一', { save: 1 }), xiaSays('二'), xiaSays('三'));
  await begin(rows);
  await tapThrough('一');
  await tapThrough('二');
  views().popView(PropPopView, [1]);
  await see(PropPopView);
  leave();
  guide().initCfg([...rows, ...lesson(901, { gie: 1 }, xiaSays('迟了'))]);
  expect(guide().onGetItemEnd(1)).toBe(false);
  await see(PanelLoginView);
  expect(overlay()).toBeNull();

  await enterGame('test');
  guide().onSpecial(1);
  await see('二');
});

test('triggers answer to their own event only', async () => {
  await enterAsSample();
  const city = views().mainUIView!;
  const opened = () => guide().onPanelOpen(city.constructor, city);
  guide().updateState(12, over);
  const cases: [Partial<GuideTriggerRow>, () => boolean, boolean][] = [
    [{ trigger: { lv: '5' }, jump: Global.level + 1 }, () => guide().onLevelUp(5), true],
    [{ trigger: { lv: 5 }, jump: Global.level }, () => guide().onLevelUp(5), false],
    [{ trigger: { lv: 5, unless: 11 } }, () => guide().onLevelUp(5), true],
    [{ trigger: { lv: 5, unless: 12 } }, () => guide().onLevelUp(5), false],
    [{ trigger: { lv: 5 } }, () => guide().onLevelUp(6) || guide().onFinishTask(5), false],
    [{ trigger: { map: 101, step: 2, round: 1 } }, () => guide().onFightState(101, 2, 2), false],
    [{ trigger: { map: 101, step: 4, round: 1 }, jump: 1 }, () => guide().onFightState(101, 4), true],
    [{ trigger: { panel: 'PanelMainUI', prev: '11' } }, opened, false],
    [{ trigger: { panel: 'PanelMainUI', prev: '12' } }, opened, true],
    [{ id: 12, trigger: { sp: 1 } }, () => guide().onSpecial(1), false],
    [{ id: 12, trigger: { sp: 1 }, isRepeat: 1 }, () => guide().onSpecial(1), true],
  ];
  for (const [row, happen, begins] of cases) {
    const [trigger, step] = first(xiaSays('一'));
    guide().initCfg([{ ...trigger, ...row }, step]);
    guide().reduceTriggers();
    expect(happen(), JSON.stringify(row)).toBe(begins);
  }
});

test('a lesson that begins over another has the only overlay, and an alert stays within reach', async () => {
  const { role } = await begin(first({ eval: 'wait' }), lesson(901, { sp: 2 }, xiaSays('二', cardsButton)));
  const old = await see(GuideView);
  Alert.ShowSingleBtnAlert('网络连接已中断');
  guide().onSpecial(2);
  await see('二');
  await answerAlert('网络连接已中断');
  await pass(0.5);
  expect(old.destroyed).toBe(true);
  expect(role.stored[900]).toBe(over);
  expect(guide().CurrStep?.id).toBe(9011);
});

test.each<[Step, string]>([
  [{ panel: 'bottom', clickPath: 'nothing/2' }, 'clickPath not exits:9001 nothing/2'],
  [{ panel: 'bottom', highlightPath: 'nothing', clickWait: 1 }, 'highlightPaht not exits:9001 nothing'],
  [tapOn('PanelVip', '.'), 'panel not open:PanelVip.id:9001'],
])('what never appears ends the lesson: %j', async (step, error) => {
  const { role } = await begin(first(step));
  await see(GuideView);
  await expect(pass(5)).rejects.toThrow(`Guide Cfg error.${error}`);
  expectDropped(role);
  expect(guide().onSpecial(1)).toBe(false);
});

test.each<[string, (view: PanelCardView) => void]>([
  ['closed', view => view.close()],
  ['beneath another', () => views().openView(PanelShop)],
])('a lesson whose screen is %s ends without a complaint, and is not over', async (_, leave) => {
  const { role } = await begin(first({ openType: 1, panel: 'PanelCardView' }, tapOn('PanelCardView', '.')));
  leave(await see(PanelCardView));
  await pass(5);
  expectDropped(role);
});

test('a lesson about the bar ends without a complaint on a screen that has none', async () => {
  const { role } = await begin(first(cardsButton));
  await see(GuideView);
  views().openView(PanelShop);
  await pass(5);
  expectDropped(role);
});

test('steps that need no tap go on by themselves, also when what they wait for is there or never comes', async () => {
  const drag = { isWait: 1, startPos: { x: 500, y: 400 }, endPos: { x: 100, y: 400 } } as const;
  const open = { openType: 1, panel: 'PanelCardView' } as const;
  const home = { openType: 3, panel: 'PanelMainUI' } as const;
  const { role } = await begin(
    first(xiaSays('一', drag), open, open, xiaSays('二', { time: 1 }), home, { eval: 'wait' }, drag),
  );
  await see('一');
  tell(CommonEnum.EventKey_GuideSpecial, [9001]);
  await see('二');
  await see(PanelCardView);
  await gone(PanelCardView);
  await pass(21);
  expect([overlay(), role.stored[900]]).toEqual([null, over]);
});

test('a step may show a comic', async () => {
  await begin(first({ eval: 'getInstance(ComicManager)', param: 'int2002' }));
  await see(ComicView);
});

test('the newspaper stays until it could be read, and it and the keepsake carry the story on', async () => {
  await begin(
    first({ eval: 'newspaper', param: 'int4' }),
    lesson(901, { ne: 4 }, { eval: 'getItem', param: 'int2' }),
    lesson(902, { gie: 2 }, xiaSays('收好了')),
  );
  const paper = await see(NewspaperPopView);
  await touchOutside();
  expect(texts(paper)).toEqual(expect.arrayContaining(['小雨夜的《还没睡》感动了半座城', '20']));
  await pass(3);
  await touchOutside();
  await see('林夏的雨伞');
  await touch('收下');
  await see('收好了');
});

test('new cards have their lessons one after the other, and then comes the summary', async () => {
  await begin(lesson(900, { nc: 2 }, xiaSays('新朋友')));
  const summary = vi.spyOn(draws(), 'ShowAwardView').mockImplementation(() => {});
  const cards = Object.assign(getInstance(CardManager), { NewCardList: [1, 2, 3] });
  guide().onGetNewCard();
  await pass(2);
  expect([cards.NewCardList, summary.mock.calls.length]).toEqual([[1], 0]);
  await tapThrough('新朋友');
  await pass(1);
  expect([cards.NewCardList, summary.mock.calls.length]).toEqual([[], 1]);
});

test("a new role's first lesson begins in the live room, and outlasts a lost link", async () => {
  const { role, door } = await enterAsNewcomer();
  leave();
  guide().initCfg(lesson(900, { sp: 1001 }, xiaSays('一'), xiaSays('二', tapOn('PanelwebCastMain', 'm_mainTaskBar'))));
  await enterGame('newcomer');
  await tapThrough('一');
  door.cut();
  await tapThrough('二');
  await pass(5);
  expect([overlay(), role.stored[900]]).toEqual([null, over]);
});
