import { expect, test } from 'vitest';
import { sendLetter } from '../../server/areas/mail';
import type { Role } from '../../server/Role';
import { openWardrobe, openWish } from '../../src/dev/conAndSoulMateSteps';
import { goHome } from '../../src/dev/growSysSteps';
import { chooseContest, openContests } from '../../src/dev/matchSteps';
import { openCompany } from '../../src/dev/trainSteps';
import type { Sprite } from '../../src/engine';
import { PanelCardView } from '../../src/Modules/Card/View/PanelCardView';
import { icons } from '../../src/Modules/Common/links/icons';
import { equipment } from '../../src/Modules/Equipment/EquipmentManager';
import { EnumViewType } from '../../src/Modules/Equipment/enums';
import { Panel_DeviceStageUp } from '../../src/Modules/Equipment/View/Software/Panel_DeviceStageUp';
import { PanelFashionView } from '../../src/Modules/GrowSys/View/PanelFashionView';
import { Mail_SystemMailView } from '../../src/Modules/Mail/View/Mail_SystemMailView';
import { tables } from '../../tables';
import { items } from '../../tables/make';
import { enterAsSample } from '../entry';
import { piece } from '../equipment/fixture';
import { pass, see, touch, touchIcon } from '../game';

async function openStreamer(name: string, tab: string) {
  await touchIcon(icons.Icon_Card);
  const { list1, cardOverView } = await see(PanelCardView);
  await touch(name, list1);
  await touch(tab, cardOverView);
  return cardOverView.findChild('ViewStack');
}

interface Case {
  before?: (role: Role) => unknown;
  open: () => Promise<Sprite>;
  /** Makes it possible while the player looks on. */
  change: (role: Role) => unknown;
}

const cases: Record<string, Case> = {
  'a streamer rises': {
    before: role => role.pay([2, role.attr.gold]),
    open: async () => (await openStreamer('林夏', '升级')).findChild('item1/Exp/LevelUpBox/BtnUpgrade'),
    change: role => role.give([2, 1_000_000]),
  },
  'a streamer gains a star': {
    open: async () => (await openStreamer('林夏', '升星')).findChild('item3/upBox/BtnStarUp'),
    change: role =>
      role.give(...tables.card_star.filter(({ star }) => star === 2).flatMap(({ need_list }) => need_list)),
  },
  'a fashion is raised': {
    async open() {
      await goHome('时装', '夏日清凉');
      return (await see(PanelFashionView)).btn_upgrade;
    },
    change: role => role.give(items(1070004, 1)),
  },
  "a soul mate's fashion is raised": {
    open: async () => (await openWardrobe()).btnUpgrade,
    change: role => role.give(items(1032012, 3)),
  },
  'a wish is fulfilled': {
    open: async () => (await openWish()).BtnFulfilWish,
    change: role => role.give(items(1032008, 6)),
  },
  'a department grows': {
    open: async () => (await openCompany()).Department2.findChild('nextLevelBox/BtnLvUp'),
    change: role => role.give(items(1002412, 30)),
  },
  'software rises a stage': {
    before(role) {
      role.base.level = 39;
      role.equipment = [{ id: 1, cfg_id: piece(7, 2), pos_id: 7 }];
      role.give(items(1002502, 10));
    },
    async open() {
      equipment().OpenView(EnumViewType.DeviceStageUp);
      return (await see(Panel_DeviceStageUp)).StageUpUI.findChild('NodeConsume/BtnOK');
    },
    change: role => role.addExp(1e7),
  },
  'a contest is entered': {
    open: async () => (await openContests('常规赛·巅峰')).startMatchBtn,
    change: () => chooseContest('常规赛·争霸'),
  },
  'all letters are opened': {
    before: role => role.letters.splice(0),
    async open() {
      await touchIcon(icons.Icon_Mail);
      return (await see(Mail_SystemMailView)).btnGetAllAttachment;
    },
    change: role => sendLetter(role, '你的包裹到了', [items(1001002, 1)]),
  },
};

test.each(Object.entries(cases))(
  'the button by which %s is grey just as long as it could only refuse',
  async (_, one) => {
    const { role } = await enterAsSample(role => void one.before?.(role));
    const button = await one.open();
    await pass(0.5);
    expect(button.gray).toBe(true);
    await one.change(role);
    await pass(0.5);
    expect(button.gray).toBe(false);
  },
);
