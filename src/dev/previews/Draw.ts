/*
 * Shows the draw pools with a free draw due now or later, their rules and cards, and the summary
 * that follows a draw. State is written straight into the managers and the view, so no draw is
 * made.
 */
import { set } from '../../engine';
import { cards } from '../../Modules/Card/CardManager';
import { GoodsType } from '../../Modules/Common/enums';
import { Global } from '../../Modules/Common/Global';
import { draws } from '../../Modules/Draw/DrawManager';
import { CardDrawItem } from '../../Modules/Draw/View/CardDrawItem';
import { PanelDrawNew } from '../../Modules/Draw/View/PanelDrawNew';
import { p_awards } from '../../Modules/Net/Proto';
import { exhibit, previews, see, touch, views } from '../preview';

const award = (type: GoodsType, id: number, count = 1) => set(new p_awards(), { type, id, count });

function openPools() {
  views().openView(PanelDrawNew);
  return see(PanelDrawNew);
}

const freeIn = (seconds: number) => async () => {
  // The limit is set before the view gets its data. With 2 against a limit of 3 a free draw is
  // still open, and `time` decides when: 0 seconds is now, 4000 is a little over an hour away.
  draws().CfgFreeTimes = 3;
  (await openPools()).SetData({ daily_free: 2, time: Global.GetServerTime() + seconds });
};

/**
 * Fills the lists of new cards, fragments and awards before the award view is shown. Each fragment
 * id becomes an award of 10, and an id given twice, such as 1010010, stays two awards and is not
 * summed to 20.
 */
const summary = (newCards: number[], fragments: number[]) => () => {
  cards().AwardNewCard = newCards;
  cards().OldCarAwards = fragments.map(id => award(10, id, 10));
  draws().GetAwards = newCards.map(id => award(GoodsType.Card, id));
  draws().ShowAwardView();
};

export default previews({
  pools: openPools,
  free: freeIn(0),
  soonFree: freeIn(4000),
  rules: async () => touch((await openPools()).btnTip),
  cards: async () => touch('预览', (await openPools()).lpView),
  summary: summary([2008, 2006, 2004, 2007, 2001], [1010010, 1010011, 1010010]),
  onlyGoods: summary([], [1010009]),
  // The entry is exhibited alone, without the pools being opened.
  entry: () => exhibit(new CardDrawItem()),
});
