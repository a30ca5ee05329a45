/*
 * Lays out a pop-up for one, several or many prizes, and uses the same instance again for the
 * special awards that follow a hunt. `UpdateAwards` is the centre: it drops gold, sorts the number
 * of prizes into an `Amount`, and hands that to the methods that place nodes, fill cells and write
 * the next offer. `Amount` is the index into `heights`, `grids` and the hunt's table row, so their
 * entries must keep its order. When the pop-up has grown to full size, `zoomBest` makes the
 * special items shrink into place.
 */
import { bus } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { set, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import { CommonEnum } from '../../Common/CommonEnum';
import { GoodsType } from '../../Common/enums';
import { MathUtil } from '../../Common/MathUtil';
import type { p_awards } from '../../Net/Proto';
import { CommonItem } from '../../Package/View/CommonItem';
import { tellClosed } from '../../TipAlert/tellClosed';
import { AwardType, type EnumHuntType, Glow } from '../enums';
import { hunts } from '../HuntTreasureManager';
import { openChest } from './chest';
import { showGlow } from './pageItems';

/** How many prizes there are; also the index of a hunt among those on offer. */
enum Amount {
  /**
   * The numbers matter, since they serve as array indexes.
   */
  One,
  Several,
  Many,
}

/** The y of the nodes that move, by `Amount`. */
const heights = [
  ['chest', 420, 392, 156],
  ['ImgTitle', 386, 358, 125],
  ['ImgItemBg', 472, 442, 209],
  ['ImgGetMoney', 500, 468, 228],
  ['TxtGetMoney', 511, 479, 239],
  ['TxtInfo', 511, 479, 239],
  ['TxtVal', 511, 479, 239],
  ['BtnLeft', 781, 860, 1155],
  ['BtnRight', 781, 860, 1155],
  ['ImgMoney', 853, 931, 1226],
  ['TxtMoney', 860, 938, 1232],
] as const;

/** By `Amount`; `x` and `y` are those of the first prize. */
const grids = [
  { ground: 298, x: 0, y: -18, stepX: 0, stepY: 0, perRow: 1, scale: 0.8, chestScale: 1 },
  { ground: 403, x: -251, y: -58, stepX: 125, stepY: 121, perRow: 5, scale: 0.8, chestScale: 1 },
  { ground: 940, x: -225, y: -320, stepX: 91, stepY: 86, perRow: 6, scale: 0.6, chestScale: 0.42 },
];

/**
 * Gives both axes the same scale, for use with `set` and `Tween.to`.
 */
const scaled = (to: number) => ({ scaleX: to, scaleY: to });

/** Up to how many prizes count as `Several`: for the layout, which has two rows, and for the hunt offered next. */
const several = { shown: 10, hunted: 49 };

/**
 * No prizes count as `One`. With 30 prizes the layout gets `Many`, because 30 is above 10, while
 * the offer gets `Several`, because 30 is within 49.
 */
function amountOf(count: number, most: number) {
  if (count <= 1) return Amount.One;
  return count <= most ? Amount.Several : Amount.Many;
}

/** What a hunt has brought, and after it the special awards that came with it. */
export class PopView_Award extends ui.HuntTreasur.PopView_AwardUI {
  private huntType: EnumHuntType;
  /**
   * Cells are made on demand and kept, so a smaller set of prizes hides the surplus instead of
   * removing it.
   */
  private cells: CommonItem[] = [];
  private titleGlow = set(new Animator(), { x: 360, pivotX: 125, pivotY: 50 }, scaled(2));

  override onInit() {
    showGlow(this.Node.addChildAt(this.titleGlow, 0), Glow.Title);
    this.BtnLeft.on('click', this, this.OnClickLeft);
    this.BtnRight.on('click', this, tellClosed);
  }

  override onShow(awards: p_awards[], awardType: AwardType, huntType: EnumHuntType) {
    hunts().awardPopView = this;
    bus().on(CommonEnum.EventKey_DustUpdt, this, this.showPoints);
    this.UpdateAwards(awards, awardType, huntType);
  }

  override onDispose() {
    if (hunts().awardPopView === this) hunts().awardPopView = null;
  }

  UpdateAwards(awards: p_awards[], awardType: AwardType, huntType: EnumHuntType) {
    this.huntType = huntType;
    // Gold may be marked by its type or by its id, and either one keeps it out of the cells and
    // out of the count.
    const prizes = awards.filter(({ type, id }) => type !== GoodsType.Gold && id !== GoodsType.Gold);
    const amount = amountOf(prizes.length, several.shown);
    const isHunt = awardType > AwardType.Special;
    this.arrange(amount, isHunt);
    this.showPrizes(prizes, amount);
    this.showOffer(isHunt ? amountOf(prizes.length, several.hunted) : amount);
    this.showPoints();
    this.showChest();
    // The pop-up grows from nothing in 300 ms. `replace` lets a second call take over from a
    // growth that is still running, and the best prizes wait until it is done.
    set(this.Node, scaled(0));
    Tween.to(this.Node, scaled(1), 300, { replace: true, done: () => this.zoomBest(grids[amount].scale) });
  }

  private OnClickLeft() {
    const waiting = hunts().GetSpecialAwards(this.huntType);
    if (!waiting?.length) return this.close();
    // The waiting awards are on show before they are cleared, so clearing cannot take them away
    // from this call. With none waiting, the same button closes the pop-up.
    this.UpdateAwards(waiting, AwardType.Special, this.huntType);
    hunts().ClearSpecialAwards(this.huntType);
  }

  private arrange(amount: Amount, offersMore: boolean) {
    // Takes the column for the amount: for `Many`, `ImgTitle` goes to 125, and its glow, 50 lower,
    // to 175.
    for (const [node, ...ys] of heights) this[node].y = ys[amount];
    this.ImgItemBg.height = grids[amount].ground;
    set(this.chest, scaled(grids[amount].chestScale));
    this.titleGlow.y = this.ImgTitle.y + 50;
    // Without an offer the right button is hidden and the left one moves from 78 to 235.
    this.BtnLeft.x = offersMore ? 78 : 235;
    this.BtnRight.visible = this.ImgMoney.visible = this.TxtMoney.visible = offersMore;
    this.ImgStand.visible = amount === Amount.One;
  }

  private showPrizes(prizes: p_awards[], amount: Amount) {
    const { x, y, stepX, stepY, perRow, scale } = grids[amount];
    while (this.cells.length < prizes.length) {
      this.cells.push(this.RootItem.addChild(set(new CommonItem(), { anchorX: 0.5, anchorY: 0.5 })));
    }
    for (const [i, cell] of this.cells.entries()) {
      // A zoom left from the previous prizes would go on changing the scale that is set below.
      Tween.stopAll(cell);
      cell.visible = i < prizes.length;
      if (!cell.visible) continue;
      // Fills row by row. For `Several`, prize 7 is in column 2 of row 1: x is -251 + 2 * 125 = -1
      // and y is -58 + 121 = 63.
      set(cell, { x: x + (i % perRow) * stepX, y: y + Math.floor(i / perRow) * stepY }, scaled(scale));
      cell.setDataByTypeId(prizes[i].id, prizes[i].count);
      cell.showEffect(true);
    }
  }

  private zoomBest(scale: number) {
    for (const cell of this.cells) {
      // Hidden cells still carry the `typeId` of earlier prizes, so they are passed over first.
      if (!cell.visible || !hunts().IsSpecialItemAnim(cell.typeId)) continue;
      Tween.to(set(cell, scaled(2 * scale)), scaled(scale), 600);
    }
  }

  private showOffer(amount: Amount) {
    this.ImgFlagBg.visible = this.TxtFlag.visible = amount === Amount.Many;
    const row = hunts().GetHuntCfg(this.huntType);
    // Without a table row the button and the coin text keep what they had.
    if (!row) return;
    const times = row.huntBtnTimes[amount];
    this.TxtMoney.text = String(row.huntBtnMoney[amount]);
    this.BtnRight.label = `再购买${times}次`;
    this.TxtGetMoney.text = `${MathUtil.AccurateDecimalStr(times * row.awardGetCoin, 1)}万`;
  }

  private showPoints() {
    // Shows the difference of the two counts: 120 points with `preIntegration` at 100 give 20. It
    // runs again on `EventKey_DustUpdt`, since the points may change while the pop-up is open.
    this.TxtVal.text = String(hunts().points - hunts().preIntegration);
  }

  private showChest() {
    for (const piece of ['lining', 'hoard', 'body', 'lid'] as const) {
      loadPicture(this[piece], `res/Image/HuntTreasure/${piece}_${this.huntType}.png`);
    }
    openChest(this);
  }
}
