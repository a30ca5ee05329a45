import { bus, getInstance, sumOf } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { CardQuality } from '../../Common/enums';
import { Global } from '../../Common/Global';
import type { BaseItemVo } from '../../Package/BaseItemVo';
import { Alert } from '../../TipAlert/Alert';
import { Tips } from '../../TipAlert/Tips';
import { CardRecycleModel } from '../CardRecycleModel';
import { bestFirst, countOf, dustOf, gradeOf, idOf, isRare, recruitOf, stacksForMill } from '../fragments';
import { CardRecycleItem } from './CardRecycleItem';
import { runMill } from './mill';

const qualities = [CardQuality.SSR, CardQuality.SR, CardQuality.R, CardQuality.N];

const remarks = {
  empty: '碎片都清空啦，\n攒多了再来吧～',
  waiting: '多余的碎片给我，\n磨成闪亮的粉尘！',
  picked: '机器热好了，\n就等你一句话！',
  rare: '有珍稀碎片呢，\n真的不留着吗？',
};

function questionAbout(stacks: BaseItemVo[]): string | null {
  const waiting = new Set(stacks.flatMap(stack => recruitOf(stack)?.name ?? []));
  if (waiting.size) return `选中的碎片已经可以招募${[...waiting].join('、')}，\n回收后要重新收集，是否确定回收`;
  return stacks.some(isRare) ? '当前选中了珍稀的卡牌碎片，是否确定回收' : null;
}

/** The page on which whole stacks of fragments are picked for the mill. */
export class CardRecycleView extends ui.CardRecycle.Panel_CardRecycleUI {
  declare itemList: ListOf<CardRecycleItem>;

  /** The count that each stack had when it was picked, by its id. */
  private readonly picked = new Map<number, number>();

  override onInit() {
    BaseItemRender.setListHandler(this.itemList, CardRecycleItem, this);
    this.btnRecycle.on('click', this, this.BuyItem);
    for (const quality of qualities) this[`btnType${quality}`].on('click', this, this.PicthByType, [quality]);
    bus().on(CommonEnum.EventKey_DustUpdt, this, this.UpdateDust);
    bus().on(CommonEnum.EventKey_CardRecycleSuccess, this, this.SetData);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.followBag);
  }

  override onShow() {
    this.SetData();
  }

  SetData() {
    this.picked.clear();
    for (const quality of qualities) this.tickOf(quality).visible = false;
    this.itemList.array = stacksForMill().sort(bestFirst);
    this.UpdateDust();
    this.showPicked();
  }

  UpdateDust() {
    this.textDust.text = Global.role_attr.score;
  }

  isPicked(stack: BaseItemVo) {
    return this.picked.get(idOf(stack)) === countOf(stack);
  }

  onItemClick(stack: BaseItemVo) {
    this.pick(stack, !this.isPicked(stack));
    this.showPicked();
  }

  PicthByType(quality: CardQuality) {
    const tick = this.tickOf(quality);
    tick.visible = !tick.visible;
    for (const stack of this.itemList.array) if (gradeOf(stack) === quality) this.pick(stack, tick.visible);
    this.showPicked();
  }

  BuyItem() {
    const stacks = this.pickedStacks;
    const send = () => this.send(stacks);
    const question = questionAbout(stacks);
    if (question) Alert.ShowAlert(question, send, '确定', null, '取消');
    else send();
  }

  /** A stack that has lost its mark while the question was open isn't recycled. */
  private send(stacks: BaseItemVo[]) {
    this.followBag();
    const ids = this.pickedStacks.map(idOf).filter(id => stacks.map(idOf).includes(id));
    if (ids.length) getInstance(CardRecycleModel).BagSellListTos(ids);
    else Tips.ShowTip('请先选择要回收的碎片');
  }

  /** The server takes a stack as it is then, so one that has changed must be picked anew. */
  private followBag() {
    if (!this.itemList.array.length) return this.SetData();
    const inBag = new Map(stacksForMill().map(stack => [idOf(stack), stack]));
    this.itemList.array = this.itemList.array.flatMap(stack => inBag.get(idOf(stack)) ?? []);
    this.showPicked();
  }

  private get pickedStacks() {
    return this.itemList.array.filter(stack => this.isPicked(stack));
  }

  private pick(stack: BaseItemVo, isPicked: boolean) {
    if (isPicked) this.picked.set(idOf(stack), countOf(stack));
    else this.picked.delete(idOf(stack));
  }

  private tickOf(quality: CardQuality) {
    return this[`btnType${quality}`].findChild('tick');
  }

  private showPicked() {
    const stacks = this.pickedStacks;
    this.itemList.refresh();
    this.textDustSum.text = sumOf(stacks, dustOf);
    this.btnRecycle.gray = !stacks.length;
    this.empty.visible = !this.itemList.array.length;
    this.remark.text = this.remarkOn(stacks);
    runMill(this.mill, stacks.length > 0);
  }

  private remarkOn(picked: BaseItemVo[]) {
    if (picked.length) return picked.some(isRare) ? remarks.rare : remarks.picked;
    return this.empty.visible ? remarks.empty : remarks.waiting;
  }
}
