/*
 * Lays out the summary of a draw in one pass when the view opens. The stored awards are narrowed
 * to the cards that the card manager lists as new, and the goods come from its list for cards
 * already owned. Each section sets its own size and reports the height it adds, from which the
 * panel's height and scale follow. Both lists belong to the card manager and are used up here: one
 * while the layout is made, the other on closing.
 */
import { type Box, type List, type Sprite, set } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import { cards } from '../../Card/CardManager';
import { CardItem } from '../../Card/View/CardItem';
import { EnumSoundType, GoodsType } from '../../Common/enums';
import type { p_awards } from '../../Net/Proto';
import { CommonItem } from '../../Package/View/CommonItem';
import { sounds } from '../../Sound/SoundManager';
import { draws } from '../DrawManager';

type Goods = Pick<p_awards, 'id' | 'count'>;

const columns = 4;
const cardGap = 18;
/** The panel with neither section, and what the first row of each adds. */
const heights = { bare: 266, cards: 319, goods: 211 };
/** A panel that is higher than this is made smaller. */
const room = 1180;
/** Rows of `Animation`. */
const glow = 190;
const burst = 191;

/**
 * Adds up the counts of equal ids, in the order in which each id first appears. Counts 2 and 3 of
 * id 5 with 1 of id 7 become 5 of id 5 and 1 of id 7, so the grid shows two cells instead of
 * three.
 */
function merged(awards: p_awards[]): Goods[] {
  const counts = new Map<number, number>();
  for (const { id, count } of awards) counts.set(id, (counts.get(id) ?? 0) + count);
  return [...counts].map(([id, count]) => ({ id, count }));
}

function playOn(holder: Sprite, id: number, loop: boolean): Animator {
  const effect = holder.addChild(Animator.showEffectById(id, loop, null, false));
  return set(effect, { x: 0, y: 0, pivotX: 0, pivotY: 0, scaleX: 2, scaleY: 2 });
}

/** The end of a draw: the streamers who are new, and the goods given for those the player had. */
export class DrawAwardView extends ui.Draw.Panel_DrawAwardUI {
  declare GoodsListView: List<Goods, Box>;

  _data: p_awards[] | null = null;
  readonly card_width = 160;
  readonly card_height = 230;
  readonly item_width = 130;
  readonly item_height = 130;
  titleAni1: Animator | null = null;
  titleAni2: Animator | null = null;

  override onInit() {
    BaseItemRender.setListHandler(this.GoodsListView, (cell, goods) => this.OnRender(cell, goods));
    this.bgmask.on('click', this, this.close, [true]);
    this._data = draws().GetAwards;
    this.SetData();
    this.playTitleAni();
  }

  override close(returnLast = true) {
    // Emptied only now because `SetData` filters by it; ids left behind would pass as new in a
    // later summary.
    cards().AwardNewCard = [];
    super.close(returnLast);
  }

  SetData() {
    if (!this._data) return;
    const drawn = this._data.filter(({ type, id }) => type === GoodsType.Card && cards().AwardNewCard.includes(id));
    // The set drops repeats, so a new card drawn twice takes one place.
    const cardsHeight = this.showCards([...new Set(drawn.map(({ id }) => id))]);
    // `splice(0)` takes the goods out of the manager's list. A second call of `SetData` would
    // therefore find none and hide the section.
    const goodsHeight = this.showGoods(merged(cards().OldCarAwards.splice(0)));
    const panel = this.AwardView;
    // With no cards the height is 0, and the goods move up to where the cards would begin.
    this.Goods.y = this.Cards.y + cardsHeight;
    panel.height = heights.bare + cardsHeight + goodsHeight;
    // Only ever shrinks. Three rows of cards and one of goods give 266 + 779 + 211 = 1256, hence a
    // scale of about 0.94; one row of each gives 796 and stays at 1.
    panel.scaleX = panel.scaleY = Math.min(1, room / panel.height);
    this.ground.height = panel.height - this.ground.y;
  }

  OnRender(cell: Sprite, { id, count }: Goods) {
    const item = scriptOf(cell, () => cell.addChild(set(new CommonItem(true), { name: 'CommonItem' })));
    item.setDataByTypeId(id, count, false);
  }

  GetCardItem(): CardItem {
    const cell = this.CardListView.addChild(new CardItem());
    cell.InitComponent('DrawAwardView');
    return cell;
  }

  playTitleAni() {
    this.titleAni1 = playOn(this.titleAniNode1, burst, false);
    this.titleAni2 = playOn(this.titleAniNode2, glow, true);
    // The burst is cut off after half a second, while the glow keeps looping.
    this.timer.after(500, this, this.onAniEnd);
    this.turning.play(0, true);
    this.popping.play();
    sounds().PlaySound(EnumSoundType.AwardsShow);
  }

  onAniEnd() {
    if (!this.titleAni1) return;
    this.titleAni1.stop();
    this.titleAni1.visible = false;
  }

  /** Each row is centred. Returns what the section adds to the panel. */
  private showCards(ids: number[]): number {
    this.Cards.visible = ids.length > 0;
    if (!ids.length) return 0;
    const step = this.card_width + cardGap;
    for (const [i, id] of ids.entries()) {
      const row = Math.floor(i / columns);
      // The last row may be short, so each row is measured by itself. With six cards the step is
      // 178: the first row is 4 × 178 − 18 = 694 wide and starts at x 13, the second is 338 wide
      // and starts at 191.
      const rowWidth = step * Math.min(columns, ids.length - row * columns) - cardGap;
      const cell = this.GetCardItem();
      cell.x = (720 - rowWidth) / 2 + step * (i % columns);
      cell.y = this.card_height * row + 10;
      cell.ShowCfgData(cards().GetCardConfig(id));
    }
    const rows = Math.ceil(ids.length / columns);
    this.CardListView.height = this.card_height * rows + 10;
    // The first row is already counted in `heights.cards`, so only further rows add to it: five
    // cards give 319 + 230 = 549.
    return heights.cards + this.card_height * (rows - 1);
  }

  private showGoods(goods: Goods[]): number {
    this.Goods.visible = goods.length > 0;
    if (!goods.length) return 0;
    const list = this.GoodsListView;
    const lines = Math.ceil(goods.length / columns);
    list.array = goods;
    // Each cell brings a gap with it, and the one after the last cell is taken off again. Fewer
    // than four goods make the list narrower.
    list.width = (this.item_width + list.spaceX) * Math.min(columns, goods.length) - list.spaceX;
    list.height = (this.item_height + list.spaceY) * lines - list.spaceY;
    // `heights.goods` includes one row of cells, so a single line adds nothing more, and each
    // further line adds a cell and a gap.
    return heights.goods + list.height - this.item_height;
  }
}
