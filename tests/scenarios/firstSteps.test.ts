import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { bus } from '../../src/Common';
import { followLesson } from '../../src/dev/guideSteps';
import { clock } from '../../src/engine';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { guide } from '../../src/Modules/Guide/GuideManager';
import { PanelCreateRole } from '../../src/Modules/Login/View/PanelCreateRole';
import { SceneMain } from '../../src/Modules/MainUI/View/SceneMain';
import { OperaView } from '../../src/Modules/Opera/View/OperaView';
import { milestones } from '../../tables/road/mainLine';
import { logIn, startAt } from '../entry';
import { see, texts, touch, until, waitForFiles } from '../game';
import { makeMove } from '../guide/newPlayer';

const wayToCity = 108;
const mostMinutes = 15;

test('from the creation of a role to the city by taps alone, following the hand and the task bar', async () => {
  const server = new GameServer();
  await startAt(server);
  waitForFiles();
  /** The lessons in their order, and "…" for the player's own taps between them. */
  const diary: (number | '…')[] = [];
  bus().on(CommonEnum.EventKey_StartGuide, diary, ({ id }) => void diary.push(id));
  await logIn('newcomer');
  await touch((await see(OperaView)).img_end);
  await touch((await see(PanelCreateRole)).btn_create);

  const role = server.roleOf('newcomer');
  const end = clock.now + mostMinutes * 60_000;
  while (!diary.includes(wayToCity) && clock.now < end) {
    if (guide().currTrigger) await followLesson();
    else await makeMove(() => diary.at(-1) === '…' || diary.push('…'));
  }
  await followLesson();
  await until(() => diary.at(-1) !== wayToCity);
  await followLesson();

  expect(role.mainMission, texts().join(' | ')).toBe(milestones.city + 1);
  // Only the tap on the city's button leads straight on.
  expect(diary.join(' ')).toBe('100 … 101 … 102 … 103 … 120 … 104 … 105 … 106 … 107 … 121 … 122 … 108 109');
  await see('林夏的雨伞');
  await touch('收下');
  await see(SceneMain);
}, 900_000);
