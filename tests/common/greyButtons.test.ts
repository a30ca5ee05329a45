import { expect, test } from 'vitest';
import type { Role } from '../../server/Role';
import { openWardrobe, openWish } from '../../src/dev/conAndSoulMateSteps';
import { goHome } from '../../src/dev/growSysSteps';
import { openContests } from '../../src/dev/matchSteps';
import { openCompany } from '../../src/dev/trainSteps';
import type { Sprite } from '../../src/engine';
import { PanelCardView } from '../../src/Modules/Card/View/PanelCardView';
import { icons } from '../../src/Modules/Common/links/icons';
import { PanelFashionView } from '../../src/Modules/GrowSys/View/PanelFashionView';
import { Mail_SystemMailView } from '../../src/Modules/Mail/View/Mail_SystemMailView';
import { tables } from '../../tables';
import { items } from '../../tables/make';
import { enterAsSample } from '../entry';
import { pass, see, touch, touchIcon } from '../game';

type Change = (role: Role) => unknown;
const asItIs: Change = () => {};

test.each<[what: string, open: () => Promise<Sprite>, cannot: Change, can: Change]>([
  [
    'a fashion is raised',
    async () => {
      await goHome('时装', '夏日清凉');
      return (await see(PanelFashionView)).btn_upgrade;
    },
    asItIs,
    role => role.give(items(1070004, 1)),
  ],
  [
    "a soul mate's fashion is raised",
    async () => (await openWardrobe()).btnUpgrade,
    asItIs,
    role => role.give(items(1032012, 3)),
  ],
  ['a wish is fulfilled', async () => (await openWish()).BtnFulfilWish, asItIs, role => role.give(items(1032008, 6))],
  [
    'a streamer gains a star',
    async () => {
      await touchIcon(icons.Icon_Card);
      const { list1, cardOverView } = await see(PanelCardView);
      await touch('林夏', list1);
      await touch('升星', cardOverView);
      return cardOverView.findChild('ViewStack/item3/upBox/BtnStarUp');
    },
    asItIs,
    role => role.give(...tables.card_star.filter(({ star }) => star === 2).flatMap(({ need_list }) => need_list)),
  ],
  [
    'a department grows',
    async () => (await openCompany()).Department2.findChild('nextLevelBox/BtnLvUp'),
    asItIs,
    role => role.give(items(1002412, 30)),
  ],
  [
    'a contest is entered',
    async () => (await openContests()).startMatchBtn,
    role => (role.contestWins[107] = { roles: [role.id], seconds: 40, until: role.now + 3600 }),
    asItIs,
  ],
  [
    'all letters are opened',
    async () => {
      await touchIcon(icons.Icon_Mail);
      return (await see(Mail_SystemMailView)).btnGetAllAttachment;
    },
    role => role.letters.splice(0),
    asItIs,
  ],
])('the button by which %s is grey exactly while it could only refuse', async (_, open, cannot, can) => {
  for (const [change, isGrey] of [
    [cannot, true],
    [can, false],
  ] as const) {
    await enterAsSample(role => void change(role));
    const button = await open();
    await pass(0.5);
    expect(button.gray).toBe(isGrey);
  }
});
