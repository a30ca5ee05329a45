/** The second half of a double tap meets a button that means something else by now, or the next row. */
import { describe, expect, test } from 'vitest';
import { people } from '../../server/people';
import type { Role } from '../../server/Role';
import { openWardrobe } from '../../src/dev/conAndSoulMateSteps';
import type { Visit } from '../../src/dev/entry';
import { openGiving } from '../../src/dev/webCastSteps';
import { icons } from '../../src/Modules/Common/links/icons';
import { Alert } from '../../src/Modules/TipAlert/Alert';
import { enterAsSample } from '../entry';
import { pass, see, slip, touch, touchIcon } from '../game';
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
])('%s', (_, pauses) => {
  test.each(Object.entries(slips))('after %s does nothing more', async (_, one) => {
    const game = await enterAsSample(one.prepare);
    await one.act(game);
    for (const pause of pauses) await slip(pause);
    await pass(1);
    expect(one.outcome(game.role)).toEqual(one.expected);
  });
});
