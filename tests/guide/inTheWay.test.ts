/** What must not take a beginner's tap. */
import { expect, test } from 'vitest';
import { people } from '../../server/people';
import { pointer, type Sprite } from '../../src/engine';
import { comics } from '../../src/Modules/Comic/ComicManager';
import { ComicView } from '../../src/Modules/Comic/View/ComicView';
import { LoadingView } from '../../src/Modules/Common/start/LoadingView';
import { guide } from '../../src/Modules/Guide/GuideManager';
import { getRect, liesIn, middleOf } from '../../src/Modules/Guide/targets';
import { SceneMain } from '../../src/Modules/MainUI/View/SceneMain';
import { PropPopView } from '../../src/Modules/Newspaper/View/PropPopView';
import { OperaManager } from '../../src/Modules/Opera/OperaManager';
import { OperaView } from '../../src/Modules/Opera/View/OperaView';
import { TipsNotice } from '../../src/Modules/TipAlert/TipsNotice';
import { PanelwebCastMain } from '../../src/Modules/WebCast/View/PanelwebCastMain';
import { FansInteractionView } from '../../src/Modules/WebCastActivity/View/FansInteractionView';
import { PanelWebCastActivity } from '../../src/Modules/WebCastActivity/View/PanelWebCastActivity';
import { PanelWebCastActivityStart } from '../../src/Modules/WebCastActivity/View/PanelWebCastActivityStart';
import { tables } from '../../tables';
import { keepsake, lesson, xiaSays } from '../../tables/lessons/writing';
import { enterAsNewcomer, enterAsSample } from '../entry';
import { gone, pass, see, shown, touch } from '../game';
import { holdFiles } from '../holdFiles';

function takesTap(node: Sprite) {
  const { x, y } = middleOf(getRect(node)!);
  return liesIn(node, pointer.hit(x, y));
}

test.each([
  ['story', OperaView, () => OperaManager.start(tables.Opera[0].operaId)],
  ['comic', ComicView, () => comics().startComic(tables.Comic[0].comicId)],
] as const)('the room takes no tap while a %s loads', async (_, player: new () => Sprite, start) => {
  await enterAsNewcomer();
  const { mainTaskBg } = (await see(PanelwebCastMain)).m_mainTaskBar;
  const release = holdFiles();
  start();
  await pass(2);
  expect(takesTap(mainTaskBg)).toBe(false);
  release();
  await see(player);
  await gone(LoadingView);
});

test('the room stays in sight while a show loads', async () => {
  await enterAsNewcomer(role => (role.base.level = 9));
  const room = await see(PanelwebCastMain);
  await touch(room.activityBtn);
  await pass(0.5);
  await touch('前往');
  await see(PanelWebCastActivityStart);
  const release = holdFiles();
  await pass(4);
  expect(room.IsActive()).toBe(true);
  release();
  await see(FansInteractionView);
  await pass(1);
  expect(room.IsActive()).toBe(false);
});

test('a call to a party takes taps in the room, and waits while another screen shows', async () => {
  const { role } = await enterAsNewcomer(role => (role.base.level = 9));
  const room = await see(PanelwebCastMain);
  const [{ name, role_id }] = people;
  role.push('m_chat_notice_toc', { data: { id: 301, args: [name] }, param1: role_id });
  const { bg_img } = await see(TipsNotice);
  await pass(0.1);
  expect(takesTap(bg_img)).toBe(true);
  await touch(room.activityBtn);
  const programme = await see(PanelWebCastActivity);
  await pass(20);
  expect(getRect(bg_img)).toBeNull();
  programme.close();
  await see(/开启了直播派对/, TipsNotice.instance!);
});

test('a swipe along the street may begin on a call to a party', async () => {
  const { role } = await enterAsSample();
  const [{ name, role_id }] = people;
  role.push('m_chat_notice_toc', { data: { id: 301, args: [name] }, param1: role_id });
  const { bg_img } = await see(TipsNotice);
  await pass(2);
  const street = SceneMain.instance!.scrollView.hScrollBar;
  const before = street.value;
  const { y } = middleOf(getRect(bg_img)!);
  pointer.down(500, y);
  for (const x of [480, 400, 200]) pointer.move(x, y);
  pointer.up(200, y);
  await pass(3);
  expect(shown().filter(node => node instanceof PanelwebCastMain)).toEqual([]);
  expect(street.value).toBeGreaterThan(before);
});

test('a tap that was on its way leaves a keepsake that nobody has seen yet', async () => {
  await enterAsSample();
  const slide = { isWait: 1 as const, startPos: { x: 520, y: 560 }, endPos: { x: 200, y: 560 }, time: 4 };
  guide().initCfg(lesson(900, { sp: 1 }, xiaSays('左右滑动', slide), keepsake(2)));
  guide().onSpecial(1);
  const keepsakeView = await see(PropPopView);
  const { x, y } = middleOf(getRect(keepsakeView.btn_gain)!);
  pointer.down(x, y);
  pointer.up(x, y);
  await pass(0.5);
  expect(keepsakeView.IsActive()).toBe(true);
});
