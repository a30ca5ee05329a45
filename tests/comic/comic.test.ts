import { afterEach, expect, test, vi } from 'vitest';
import { Dictionary } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { comics } from '../../src/Modules/Comic/ComicManager';
import { ComicType } from '../../src/Modules/Comic/enums';
import { ComicAwardView } from '../../src/Modules/Comic/View/ComicAwardView';
import { ComicView } from '../../src/Modules/Comic/View/ComicView';
import { icons } from '../../src/Modules/Common/links/icons';
import type { Comic } from '../../src/Modules/Config/Tables';
import { CommonItem } from '../../src/Modules/Package/View/CommonItem';
import { PVEOperaOverView } from '../../src/Modules/PVE/View/PVEOperaOverView';
import { PVEStageView } from '../../src/Modules/PVE/View/PVEStageView';
import { sounds } from '../../src/Modules/Sound/SoundManager';
import { AwardsTip } from '../../src/Modules/TipAlert/AwardsTip';
import { enterAsSample, leave } from '../entry';
import { gone, pass, see, texts, touch, touchIcon, touchOutside } from '../game';
import { holdFiles } from '../holdFiles';

const switches = () => [sounds().MusicMuted, sounds().SoundMuted];
const words = (desText: string, more: Partial<Comic> = {}): Partial<Comic> => ({
  desText,
  desPos: [0, 0, 200, 100],
  ...more,
});

/** Each row waits a minute, unless it says otherwise. */
async function play(...steps: Partial<Comic>[]) {
  const rows = new Dictionary<Comic>();
  for (const [i, step] of steps.entries()) rows.set(i + 1, { comicId: 1, index: i + 1, autoTime: 60_000, ...step });
  comics().comicData.set(1, rows);
  comics().startComic(1);
  return see(ComicView);
}

afterEach(() => {
  vi.restoreAllMocks();
  sounds().MusicMuted = sounds().SoundMuted = false;
});

test('the comic of a stage plays by itself from the map to the curtain call', async () => {
  const { role } = await enterAsSample();
  await touchIcon(icons.Icon_Stage);
  await touch((await see(PVEStageView)).stageItemList[1].icon);
  const comic = await see(ComicView);
  await pass(18);
  expect(texts(comic.box_text)).toContain('星梦蹲下来，顺着线一路找……');
  await pass(25);
  await see(PVEOperaOverView);
  expect([role.stars[2002] > 0, comics().isPlaying]).toEqual([true, false]);
});

test('a tap hurries what comes in, the next turns on, and the earlier row’s time no longer counts', async () => {
  await enterAsSample();
  const comic = await play(
    words('一', { showAni: [2, 9000], autoTime: 3000 }),
    words('二', { autoTime: 0, shake: [40, 0.5] }),
    words('三'),
    words('四'),
  );
  await touchOutside();
  expect([comic.curIndex, comic.page.usedDic[ComicType.Text][0].alpha]).toEqual([1, 1]);
  await touchOutside();
  await pass(5);
  expect(texts(comic.box_text)).toEqual(['一', '二', '三']);
  expect([comic.box_content.x, comic.box_content.y]).toEqual([0, 0]);
});

test('a new page gets nothing of the old: no late words, no size, no frame', async () => {
  await enterAsSample();
  const comic = await play(
    words('旧', { desBgId: 2 }),
    words('迟到', { desBgId: 1, showAni: [2, 9000], autoTime: 0 }),
    words('新', { clear: 1, desPos: [0, 0, 0, 0], autoTime: 0 }),
    words('这一句话长得一行肯定放不下', { desBgId: 1, desPos: [0, 0, 200, 200] }),
  );
  await see('旧');
  await touchOutside();
  await pass(1);
  const boxes = comic.page.usedDic[ComicType.Text];
  expect(boxes.map(({ skin, label }) => [!!skin, label.text[0], label.width, label.align])).toEqual([
    [false, '新', 720, 'center'],
    [true, '这', 200, 'left'],
  ]);
  expect([comic.box_text.children.length, comic.aniCnt]).toEqual([2, 0]);
});

test.each([
  ['silences', false, { musicStop: 1, soundStop: 1 }, touchOutside],
  ['silences and is left for the login', false, { musicStop: 1, soundStop: 1 }, leave],
  ['plays to a player who wants silence', true, { musicType: 1, soundType: 4 }, touchOutside],
] as const)('a comic that %s leaves the switches as they were', async (_, isMuted, music, end) => {
  await enterAsSample();
  sounds().MusicMuted = sounds().SoundMuted = isMuted;
  await play({ music });
  expect(switches()).toEqual([true, true]);
  await end();
  await gone(ComicView);
  expect(switches()).toEqual([isMuted, isMuted]);
});

test('a comic turns no page beneath awards', async () => {
  await enterAsSample();
  const comic = await play(words('一', { autoTime: 1000 }), words('二'));
  AwardsTip.ShowAward([2, 5000], false);
  await pass(10);
  expect(texts(comic.box_text)).toEqual(['一']);
  await touchOutside();
  await see('二', comic);
});

test('a page turns by itself, also when its picture has just come', async () => {
  await enterAsSample();
  const arrive = holdFiles('kitten');
  const comic = await play({ bg: 'kitten.png', bgPos: [0, 0, 0, 0], showAni: [2, 300], autoTime: 1000 }, words('二'));
  await pass(0.85);
  arrive();
  await pass(0.1);
  expect(comic.aniCnt).toBe(1);
  await see('二', comic);
});

test('a comic without rows is over at once, and says so once', async () => {
  await enterAsSample();
  const done = vi.fn();
  comics().startComic(77, done);
  await pass(1);
  comics().stopComic();
  expect([done.mock.calls.length, views().getView(ComicView)]).toEqual([1, null]);
});

test('a tap closes the awards together with their pop-up', async () => {
  await enterAsSample();
  views().popView(ComicAwardView, [CommonItem.getAwards([[2, 5000]])]);
  await see('5000');
  await touchOutside();
  await gone(ComicAwardView);
});
