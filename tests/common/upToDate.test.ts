import { expect, test } from 'vitest';
import type { Role } from '../../server/Role';
import { midWeek } from '../../src/dev/activityWeekSteps';
import { openTraining } from '../../src/dev/trainSteps';
import { icons } from '../../src/Modules/Common/links/icons';
import { stages } from '../../src/Modules/PVE/PVEManager';
import { enterAsSample } from '../entry';
import { pass, see, texts, touch, touchIcon } from '../game';

const at = (hour: number, minute: number) => (role: Role) => role.server.setTime(hour, minute);

async function openParties() {
  await touchIcon(icons.Icon_FirePower);
  await touch('火热直播间');
}

async function askToEndTraining() {
  await openTraining();
  await touch('终止交往');
}

test.each<[string, (role: Role) => void, () => unknown, RegExp, minutes: number, RegExp]>([
  [
    'the runs of a stage, at midnight',
    role => {
      at(23, 58)(role);
      role.did('stageWon:2001', 3);
    },
    () => stages().JumpToStage(2001, true),
    /^7\/10$/,
    4,
    /^10\/10$/,
  ],
  ['the fire-power parties', at(22, 58), openParties, /正在进行火力全开/, 3, /^现在还没有主播/],
  ['what others have left of an offer', () => {}, () => midWeek('每日限购'), /^164$/, 25, /^16[23]$/],
  ['what a training has brought', () => {}, askToEndTraining, /将获得20\d点/, 10, /将获得3\d\d点/],
])('what is written stays true while it is open: %s', async (_, prepare, open, before, minutes, after) => {
  await enterAsSample(prepare);
  await open();
  await see(before);
  await pass(minutes * 60);
  expect(texts().filter(text => before.test(text))).toEqual([]);
  await see(after);
});
