import { expect, test } from 'vitest';
import { sendLetter } from '../../server/areas/mail';
import { slotsOf } from '../../server/contests/slots';
import type { Role } from '../../server/Role';
import { row } from '../../server/tables';
import { openSlot, openWall } from '../../src/dev/battleSteps';
import { openWardrobe, openWish, visit } from '../../src/dev/conAndSoulMateSteps';
import { goHome } from '../../src/dev/growSysSteps';
import { openMarket, pickListing } from '../../src/dev/marketSteps';
import { openContests } from '../../src/dev/matchSteps';
import { openMall, touchPrice } from '../../src/dev/packageSteps';
import { openPromotion } from '../../src/dev/talentFightSteps';
import { choosePupil, openCompany, openTraining } from '../../src/dev/trainSteps';
import { openWelfare } from '../../src/dev/wealSteps';
import { enterRoom } from '../../src/dev/webCastSteps';
import type { Sprite } from '../../src/engine';
import { cards } from '../../src/Modules/Card/CardManager';
import { PanelCardView } from '../../src/Modules/Card/View/PanelCardView';
import { CardRecycleView } from '../../src/Modules/CardRecycle/View/CardRecycleView';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import { links } from '../../src/Modules/Common/links/NavigateManager';
import { WishShopView } from '../../src/Modules/ConAndSoulMate/View/WishShopView';
import { ShopBuyView } from '../../src/Modules/Dust/View/ShopBuyView';
import { equipment } from '../../src/Modules/Equipment/EquipmentManager';
import { EnumViewType } from '../../src/Modules/Equipment/enums';
import { Panel_DeviceStageUp } from '../../src/Modules/Equipment/View/Software/Panel_DeviceStageUp';
import { PanelFirePower } from '../../src/Modules/FirePower/View/PanelFirePower';
import { PanelFashionView } from '../../src/Modules/GrowSys/View/PanelFashionView';
import { GuildRedEnvelopeView } from '../../src/Modules/GuildRedEnvelope/View/GuildRedEnvelopeView';
import { NewPanelLuxuryCarView } from '../../src/Modules/LuxuryCar/View/NewPanelLuxuryCarView';
import { Mail_SystemMailView } from '../../src/Modules/Mail/View/Mail_SystemMailView';
import { PanelInvest } from '../../src/Modules/Vip/View/PanelInvest';
import { PanelwebCastMain } from '../../src/Modules/WebCast/View/PanelwebCastMain';
import { PanelPrimp } from '../../src/Modules/WebCastPrimp/View/PanelPrimp';
import { PanelPrimpPopView } from '../../src/Modules/WebCastPrimp/View/PanelPrimpPopView';
import { tables } from '../../tables';
import { items } from '../../tables/make';
import { enterAsSample } from '../entry';
import { piece } from '../equipment/fixture';
import { pass, see, touch, touchIcon, until } from '../game';
import { gifts } from '../webCastGift/fixture';

async function openStreamer(name: string, tab: string) {
  await touchIcon(icons.Icon_Card);
  const { list1, cardOverView } = await see(PanelCardView);
  await touch(name, list1);
  await touch(tab, cardOverView);
  return cardOverView.findChild('ViewStack');
}

async function pickDress() {
  await touchIcon(icons.Icon_Product);
  await touch((await see(PanelwebCastMain)).primpBtn);
  const { itemList } = await see(PanelPrimp);
  await touch('人鱼贝床', itemList);
  return itemList;
}

const almostAt50 = { level: 49, exp: row('level', 49, 'level')!.exp - 5 };
const carGoods = [1060001, 1060002, 1060003];
const envelopes = tables.redpacket.map(({ itemId }) => itemId);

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
  'a soul mate is given a present': {
    open: async () => (await visit()).btnGift,
    change: role => role.give(...tables.beauty_gift.map(({ id }) => items(id, 1))),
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
    before: role => (role.base.level = 49),
    open: async () => (await openContests('常规赛·巅峰')).startMatchBtn,
    change: role => role.addExp(1e7),
  },
  'the live room rises': {
    before(role) {
      role.room.level = 14;
      role.base.level = 27;
      role.contribution = 1e6;
    },
    open: async () => (await enterRoom()).upBtn,
    change: role => role.addExp(1e7),
  },
  'the live room of a more popular player rises': {
    before(role) {
      const next = tables.live_upgrade.find(({ power }) => power > role.power)!;
      role.room.level = next.id - 1;
      role.base.level = next.level;
      role.contribution = 1e6;
      // No gift comes that would have the screen look anew.
      role.giftBox = { [gifts.castle]: 1000 };
    },
    open: async () => (await enterRoom()).upBtn,
    async change(role) {
      for (const card of role.cards) card.level = 90;
      await pass(1);
    },
  },
  'a car rises': {
    before: role => role.pay(...carGoods.map(id => items(id, role.count(items(id, 0))))),
    async open() {
      await touchIcon(icons.Icon_LuxuryCar);
      return see('一键升级', await see(NewPanelLuxuryCarView));
    },
    change: role => role.give(items(carGoods[0], 1)),
  },
  'the next title is tested for': {
    before: role => role.pay(items(1000004, 5)),
    open: async () => (await openPromotion()).btnUpgrade,
    change: role => role.give(items(1000004, 1)),
  },
  'a lesson begins': {
    async open() {
      await openTraining();
      const { btnTrain } = await choosePupil('糖糖');
      await touch('名师班');
      return btnTrain;
    },
    change: role => role.give(items(1002402, 1)),
  },
  'fragments are recycled': {
    async open() {
      await touchIcon(icons.Icon_Recycle);
      return see('回收', await see(CardRecycleView));
    },
    change: () => touch('SR'),
  },
  'a party begins': {
    before: role => role.server.setTime(18, 59),
    async open() {
      await touchIcon(icons.Icon_FirePower);
      return (await see(PanelFirePower)).firePowerBtn;
    },
    change: () => pass(60),
  },
  'the present for a level is claimed': {
    before: role => Object.assign(role.base, almostAt50),
    async open() {
      const { listLev } = await openWelfare('等级礼包');
      const index = listLev.array.findIndex(({ level }) => level === 50);
      listLev.scrollTo(index);
      await pass(0.3);
      return listLev.getCell(index)!.btn1;
    },
    change: role => role.addExp(5),
  },
  'the payout of a level plan is claimed': {
    before(role) {
      Object.assign(role.base, almostAt50);
      role.plans.diamond = { type: 1, boughtAt: role.now, state: 0b1111 };
    },
    async open() {
      await touchIcon(icons.Icon_Invest);
      const { listTop, listMul } = await see(PanelInvest);
      await touch('等级投资', listTop);
      await pass(0.3);
      return listMul.cells.find(({ btn1 }) => btn1.visible && btn1.disabled)!.btn1;
    },
    change: role => role.addExp(5),
  },
  'goods of the mall are bought': {
    before: role => role.pay([3, role.attr.diamond_white]),
    async open() {
      await touchPrice('改名卡', await openMall('钻石商店'));
      return (await see(ShopBuyView)).b1;
    },
    change: role => role.give([3, 200]),
  },
  'goods are bought for bound diamonds, which others make up for': {
    before: role => role.pay([1, role.attr.diamond], [3, role.attr.diamond_white]),
    async open() {
      await touchPrice('体力瓶', await openMall('绑钻商店'));
      return (await see(ShopBuyView)).b1;
    },
    change: role => role.give([1, 8], [3, 7]),
  },
  'goods are bought for wish coins': {
    before: role => role.pay([25, role.attr.wish]),
    async open() {
      links().OnLink(25);
      const { shopList } = await see(WishShopView);
      await touch((await until(() => shopList.getCell(0))).findChild('btn'));
      return (await see(ShopBuyView)).b1;
    },
    change: role => role.give([25, 1000]),
  },
  'goods of another player are bought': {
    before: role => role.pay([3, role.attr.diamond_white]),
    async open() {
      const market = await openMarket();
      await pickListing(market, ({ role_id }) => role_id !== Global.role_id);
      return market.btnBuy;
    },
    change: role => role.give([3, 100_000]),
  },
  'a dress of the live room is activated': {
    open: async () => see('激活', await pickDress()),
    change: role => role.give(items(1071002, 2)),
  },
  'a dress in the shop window is activated': {
    async open() {
      await touch('激活', await pickDress());
      return see('激活', await see(PanelPrimpPopView));
    },
    change: role => role.give(items(1071002, 2)),
  },
  'a red envelope is sent': {
    before: role => role.pay(...envelopes.map(id => items(id, role.count(items(id, 0))))),
    async open() {
      await touch('抢红包');
      return (await see(GuildRedEnvelopeView)).btnSend;
    },
    change: role => role.give(items(envelopes[0], 1)),
  },
  'the yield of a slot is claimed': {
    before(role) {
      for (const slot of slotsOf(role)) slot.claimed = role.now;
    },
    async open() {
      await openWall(2);
      return (await openSlot('户外频道')).getBtn;
    },
    change: () => pass(60),
  },
  'all letters are opened': {
    before(role) {
      role.letters.splice(0);
      // A mere letter isn't opened by it.
      sendLetter(role, '你的包裹到了', []);
    },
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

test.each<[string, taps: number]>([
  ['what one streamer costs', 1],
  ['a level too many for one streamer', 2],
])('on a slow line, %s leaves the button of the next as bright as her level is payable', async (_, taps) => {
  const { role, door } = await enterAsSample(role => {
    const [one, next] = [2002, 2003].map(id => role.cards.find(card => card.id === id)!);
    one.level = 39;
    Object.assign(next, { level: 45, stage: one.stage + 1 });
  });
  await touchIcon(icons.Icon_Card);
  const { list1, cardOverView } = await see(PanelCardView);
  const price = (id: number) => cards().priceOfLevels(id, 1);
  role.pay([2, role.attr.gold - price(2002) - price(2003) - 10]);
  await touch('阿凯', list1);
  await pass(0.5);
  const button = cardOverView.findChild('ViewStack/item1/Exp/LevelUpBox/BtnUpgrade');
  door.delay = 700;
  for (let i = 0; i < taps; i++) {
    await touch(button);
    await pass(0.2);
  }
  while (cards().CardOverView?.curCardId !== 2003) await touch(cardOverView.findChild('BtnNextCard/Btn'));
  await pass(3);
  const dot = cardOverView.findChild('Tab/ImgLevelUpRedPoint');
  expect([cards().CanLevelUp(2003), button.gray, dot.visible]).toEqual([true, false, true]);
});

test("the red point on a streamer's tab comes with the gold for a level", async () => {
  const { role } = await enterAsSample(role => void role.pay([2, role.attr.gold]));
  await openStreamer('林夏', '升级');
  const dot = cards().CardOverView!.panelGo.findChild('Tab/ImgLevelUpRedPoint');
  expect(dot.visible).toBe(false);
  role.give([2, 1_000_000]);
  await pass(0.5);
  expect(dot.visible).toBe(true);
});
