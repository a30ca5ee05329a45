import { addListing } from '../../../server/areas/market';
import { choose, openDialog, openMarket, openStall, pickListing } from '../marketSteps';
import { answerAlert, previews } from '../preview';

export default previews({
  all: openMarket,
  equipment: async () => {
    const market = await openMarket();
    await choose('男设备');
    await pickListing(market);
  },
  filter: async () => {
    await openMarket();
    await choose('女设备', '耳机', '阶级');
  },
  looks: async () => {
    const market = await openMarket();
    await choose('外观');
    await pickListing(market);
  },
  nothingFound: async () => {
    await openMarket();
    await choose('男设备', '品质', '绿色');
  },
  own: {
    before: ({ role }) => addListing(role, 1060003, 999, 99999, '2468'),
    show: async () => {
      const market = await openMarket();
      await choose('密码商品', '时间正序', '时间倒序');
      await pickListing(market);
    },
  },
  password: async () => {
    const market = await openMarket();
    await choose('密码商品');
    await pickListing(market, listing => listing.price < 800);
    await choose('购买');
    await answerAlert(/是否确认/);
  },
  deal: {
    show: async () => {
      await pickListing(await openMarket(), listing => !listing.pass);
      await choose('购买');
      await answerAlert(/是否确认/);
    },
    after: 0.6,
  },
  stall: openStall,
  nothingToSell: {
    before({ role }) {
      for (const ware of [...role.equipment, ...role.goods]) ware.bind = true;
    },
    show: openStall,
  },
  nothingInThisTab: async () => {
    await openStall();
    await choose('外观');
  },
  sellPiece: async () => openDialog(await openStall(), 'packList'),
  sellGoods: async () => {
    const market = await openStall();
    await choose('道具');
    await openDialog(market, 'packList');
    await choose('最多');
  },
  takeDown: async () => openDialog(await openStall(), 'saleList'),
});
