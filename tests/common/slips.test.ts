/** Quick taps: slips of the finger, which do nothing more, and what a player repeats on purpose. */
import { describe, expect, test } from 'vitest';
import { people } from '../../server/people';
import type { Role } from '../../server/Role';
import { openWardrobe } from '../../src/dev/conAndSoulMateSteps';
import type { Visit } from '../../src/dev/entry';
import { openGiving } from '../../src/dev/webCastSteps';
import { icons } from '../../src/Modules/Common/links/icons';
import { NewPanelLuxuryCarView } from '../../src/Modules/LuxuryCar/View/NewPanelLuxuryCarView';
import { PanelDailyLive } from '../../src/Modules/Mission/View/PanelDailyLive';
import { Alert } from '../../src/Modules/TipAlert/Alert';
import { items } from '../../tables/make';
import { enterAsSample } from '../entry';
import { pass, see, slip, touch, touchIcon, until } from '../game';
import { gifts } from '../webCastGift/fixture';

interface Slip {
  prepare?: (role: Role) => void;
  /** Ends with the first tap. */
  act: (game: Visit) => Promise<unknown>;
  outcome: (role: Role) => unknown;
  expected: unknown;
}

const blocked = [people[21].role_id, people[43].role_id];
const heard: string[] = [];

const slips: Record<string, Slip> = {
  'letting one of two out of the black list': {
    prepare: role => role.blocked.push(...blocked),
    async act() {
      await touchIcon(icons.Icon_Friend);
      await touch('黑名单');
      const { parent } = await see(people[21].name);
      await touch('移出', parent!);
    },
    outcome: role => role.blocked.length,
    expected: 1,
  },
  "changing a soul mate's dress": {
    async act() {
      await openWardrobe();
      await touch('卸下');
    },
    outcome: role => role.soulMates[0].skin,
    expected: 0,
  },
  'giving the last gift of its kind': {
    async act(game) {
      const dialog = await openGiving(game);
      await touch('背包', dialog);
      await touch('神秘福袋', dialog);
      await touch(dialog.giveBtn);
    },
    outcome: role => [gifts.luckyBag, gifts.rose].map(id => role.count([10, id])),
    expected: [0, 10],
  },
  'a first warning': {
    async act() {
      heard.length = 0;
      for (const question of ['一', '二']) Alert.ShowAlert(question, () => heard.push(question));
      await touch('确定');
    },
    outcome: () => heard,
    expected: ['一'],
  },
};

describe.each([
  ['a slip of the finger', [300]],
  ['a burst of taps', [225, 225, 225]],
  ['somebody who taps on', [700]],
])('%s', (_, pauses) => {
  test.each(Object.entries(slips))('after %s does nothing more', async (_, one) => {
    const game = await enterAsSample(one.prepare);
    await one.act(game);
    for (const pause of pauses) await slip(pause);
    await pass(1);
    expect(one.outcome(game.role)).toEqual(one.expected);
  });
});

test('each of quick taps counts where a player repeats them on purpose', async () => {
  const { role, door } = await enterAsSample(role => {
    Object.assign(role.car, { level: 15, parts: { 2: 2 } });
    role.give(items(1060012, 10));
  });
  await touchIcon(icons.Icon_LuxuryCar);
  await touch('改装', await see(NewPanelLuxuryCarView));
  const part = await see('车灯 Lv.2');
  door.delay = 300;
  await touch(part);
  for (let tap = 0; tap < 7; tap++) await slip(150);
  await see('车灯 Lv.10');
  expect(role.car.parts[2]).toBe(10);
});

test('on a slow line, the award of a second row is claimed after the first', async () => {
  const { door } = await enterAsSample(role => role.did('stageFight', 5));
  await touchIcon(icons.Icon_Task);
  const view = await see(PanelDailyLive);
  const ready = () => view.dataArr.filter(({ data }) => data.state === 2).length;
  await until(() => ready() === 2);
  door.delay = 1000;
  for (const cell of view.List.$cells.slice(0, 2)) {
    await touch(cell.BtnReward);
    await slip();
  }
  await until(() => ready() === 0, 6);
});
