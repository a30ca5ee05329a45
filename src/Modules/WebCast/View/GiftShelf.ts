import { tell } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { type List, pointer, type Sprite, type TapEvent, Tween } from '../../../engine';
import { ListPageRender } from '../../../Manager/ListPageRender';
import { CommonEnum } from '../../Common/CommonEnum';
import type { live_gift } from '../../Config/Tables';
import { GiftSource } from '../enums';
import { PanelGiftTips } from './PanelGiftTips';

const perPage = 8;
/** Milliseconds for which a finger rests on a gift until its tips show. */
const holdTime = 1000;

/** A list of gifts that turns page by page. A gift that is held down tells about itself. */
export class GiftShelf {
  /** A finger rests on a gift. */
  private clickFlag = false;
  private paging: ListPageRender | null = null;

  /** `onPick` hears of the place that is pressed, and of the first place of a page that was turned to. */
  constructor(
    private list: List<live_gift | null, Sprite>,
    private dots: Sprite,
    private source: GiftSource,
    private onPick?: (index: number) => void,
  ) {
    list.mouseHandler = (event, index) => this.onPointer(event, index);
  }

  /** Shows the first page. Only the bag leaves its last page short. */
  fill(gifts: live_gift[]) {
    const { list, dots } = this;
    const places = this.source === GiftSource.bag ? gifts.length : Math.ceil(gifts.length / perPage) * perPage;
    list.array = Array.from({ length: places }, (_, index) => gifts[index] ?? null);
    // A page may still be turning.
    Tween.stopAll(list.scrollBar);
    list.scrollTo(0);
    if (this.paging) list.offCallers(new Set([this.paging]));
    for (const dot of [...dots.children]) dot.destroy();
    this.paging = new ListPageRender(list, perPage, dots, first => this.onPageTurned(first));
  }

  private onPointer({ type }: TapEvent, index: number) {
    if (type === 'press') this.onMouseDown(index);
    if (type === 'release') this.onMouseUp();
  }

  private onMouseDown(index: number) {
    const { list } = this;
    const gift = list.array[index];
    if (!gift) return;
    this.clickFlag = true;
    // A dialog that lay over the list may only just have closed.
    if (!pointer.isBlind) this.onPick?.(index);
    // The list owns the timer, so that it ends with the screen.
    list.timer.after(holdTime, list, this.showGiftTips, [gift.id]);
  }

  private onMouseUp() {
    this.clickFlag = false;
    tell(CommonEnum.EventKey_CloseGiftTips);
  }

  private onPageTurned(first: number) {
    if (this.list.destroyed || !this.list.visible) return;
    this.onMouseUp();
    if (this.list.array[first]) this.onPick?.(first);
  }

  private showGiftTips = (id: number) => {
    if (this.clickFlag) views().popView(PanelGiftTips, [id, this.source]);
  };
}
