/*
 * Builds the card screen and fills it from the player's cards and the card table. onInit creates
 * the parts that lie over the wall and registers them, and the screen itself, with the card
 * manager. Each onShow refreshes the data, fills both lists through SetData and then decides
 * whether the detail or the wall is on top. Cells are reused from one fill to the next, and the
 * layout follows from the number of rows.
 */
import { bus, getInstance } from '../../../Common';
import type { Sprite } from '../../../engine';
import * as ui from '../../../ui';
import { ChatBarView } from '../../Chat/View/ChatBarView';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { rowsOf } from '../../Config/rowsOf';
import type { card } from '../../Config/Tables';
import { CardDrawItem } from '../../Draw/View/CardDrawItem';
import { cards } from '../CardManager';
import { CardModel } from '../CardModel';
import { CardAbilityView } from './CardAbilityView';
import { CardItem, grid } from './CardItem';
import { CardOverView } from './CardOverView';
import { PromoteConfirmView } from './PromoteConfirmView';

/** Up to this level the screen always opens at its top, where lessons point. */
const beginnerLevel = 10;

/**
 * A row that has begun counts in full: with four columns, five cells would take two rows.
 */
const heightOf = (cells: number) => grid.stepY * Math.ceil(cells / grid.columns);

/** The wall of streamers: the player's own, and below them those who are still to be won. The detail lies over it. */
export class PanelCardView extends ui.Card.Panel_CardUI {
  override cachTime = 600;

  readonly cardItemList1: CardItem[] = [];
  readonly cardItemList2: CardItem[] = [];
  cardDrawItem: CardDrawItem | null = null;
  private detail: CardOverView;

  override onInit() {
    this.detail = new CardOverView(this.cardOverView, this.living);
    cards().CardOverView = this.detail;
    cards().cardAbilityView = new CardAbilityView(this.abilityView);
    cards().promoteConfirmView = new PromoteConfirmView(this.promoteJobConfirmBox);
    cards().PanelCardView = this;
    this.btnClose.on('click', this, this.close, [true]);
    // If the draw cell isn't due yet, each level-up asks again, until onLevelUp adds the cell and
    // stops listening.
    if (cards().needShowCardDrawItem()) this.addCardDrawItem();
    else bus().on(CommonEnum.EventKey_RoleLevUp, this, this.onLevelUp);
  }

  override onShow() {
    if (cards().IsAutoScrolllToTop || Global.level <= beginnerLevel) this.scrollView.scrollTo(0, 0);
    getInstance(CardModel).GetCardInfoTos();
    cards().UpdateGoodsNum();
    this.SetData();
    this.showDetailOrWall();
    ChatBarView.show(false);
  }

  override onHide() {
    this.living.stop();
  }

  override onDispose() {
    // The ability view is reached through the manager, so it is disposed of before the manager is
    // told to forget the screen.
    cards().cardAbilityView?.onDispose();
    cards().forgetScreen();
  }

  SetData() {
    this.cardDrawItem?.update();
    // toSorted returns a new array, so the manager's list keeps its order. Cards without a config
    // row drop out here and aren't counted below.
    const own = cards()
      .GetCardList()
      .toSorted(cards().CardSortFun)
      .flatMap(({ id }) => cards().GetCardConfig(id) ?? []);
    const missing = rowsOf('card').filter(({ id }) => !this.containCard(id, own));
    const canJoin = ({ id }: card) => Number(cards().canRecruit(id));
    // Whoever can be recruited now comes first, then the higher star, then the lower id. A
    // recruitable card of 2 stars thus stands before one of 5 stars that can't join yet.
    missing.sort((a, b) => canJoin(b) - canJoin(a) || b.star - a.star || a.id - b.id);

    // The draw cell takes the first place of the lower list, so the missing cards move on by one
    // and the list's height counts one cell more.
    const firstPlace = this.cardDrawItem ? 1 : 0;
    this.fill(this.list1, this.cardItemList1, own, 0);
    this.fill(this.list2, this.cardItemList2, missing, firstPlace);
    for (const cell of this.cardItemList2) cell.EnableRecruit();

    const header = this.textNotGetBox;
    header.visible = this.list2.visible = missing.length + firstPlace > 0;
    // The header and the lower list hang below the player's own rows, so both move when a row is
    // added. With no own cards the header stands at 55.
    header.y = heightOf(own.length) + 55;
    this.list2.y = heightOf(own.length) + 2 * header.height + 40;
    this.textOwnCount.text = `我的朋友 ${own.length}/${own.length + missing.length}`;
    this.scrollView.refresh();
  }

  containCard(cardId: number, rows: card[]): boolean {
    return rows.some(({ id }) => id === cardId);
  }

  onLevelUp() {
    if (!cards().needShowCardDrawItem()) return;
    bus().off(CommonEnum.EventKey_RoleLevUp, this, this.onLevelUp);
    this.addCardDrawItem();
    // While the screen is hidden the new cell can wait, since onShow calls SetData anyway.
    if (this.IsActive()) this.SetData();
  }

  addCardDrawItem() {
    this.cardDrawItem = this.list2.addChildAt(new CardDrawItem(), 0);
  }

  /** A jump decides; without one the screen is as the player left it. */
  private showDetailOrWall() {
    const { detail } = this;
    const { JumpCardId: jump, jumpCardTab } = cards();
    // No jump, or one to the card that the detail already holds with no tab asked for, leaves
    // things as they were. A jump that names a tab goes through SetCardId even for the same card.
    const isThere = !jump || (jump === detail.curCardId && !jumpCardTab);
    if (isThere && detail.IsActive() && cards().HasGetCard(detail.curCardId)) detail.resume();
    else if (cards().HasGetCard(jump)) {
      detail.SetCardId(jump);
      detail.OnEnable();
    } else {
      cards().JumpCardId = 0;
      detail.OnReturn();
    }
  }

  /** Cells are kept; those beyond the rows hide. */
  private fill(list: Sprite, cells: CardItem[], rows: card[], firstPlace: number) {
    while (cells.length < rows.length) {
      const cell = list.addChild(new CardItem());
      cell.InitComponent('PanelCardView', firstPlace + cells.length);
      cells.push(cell);
    }
    for (const [i, cell] of cells.entries()) cell.SetData(rows[i] ?? null);
    list.height = heightOf(firstPlace + rows.length) + 20;
  }
}
