import { clamp, getInstance } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import type { Cost } from '../../Config/Tables';
import { Tips } from '../../TipAlert/Tips';
import { bag } from '../PackageManager';
import { PackageModel } from '../PackageModel';
import { ChooseAwardRender } from './ChooseAwardRender';

const awardWidth = 130.7;
/** From this many awards on, the list has a width of its own and scrolls. */
const [many, scrollingWidth] = [5, 485];

/** A gift with several awards: the player picks one, and says how many gifts to open. */
export class ChooseAwardView extends ui.Package.ChooseAwardViewUI {
  static Instance: ChooseAwardView | null = null;

  declare awardList: ListOf<ChooseAwardRender>;

  /** The stack of gifts, and its size. */
  packItemId = 0;
  packItemNum = 0;
  /** 0 while the field is empty. */
  useGoodNum = 1;
  selectIndex = -1;
  selectedItem: ChooseAwardRender | null = null;

  override onInit() {
    ChooseAwardView.Instance = this;
    BaseItemRender.setListHandler(this.awardList, ChooseAwardRender);
    this.btnClose.on('click', this, this.closePanel);
    this.btnAdd.on('click', this, this.addUseNum);
    this.btnReduce.on('click', this, this.reduceUseNum);
    this.inputNum.on('input', this, this.onChangeGoodNum);
    this.btnUse.on('click', this, this.onUse);
  }

  override onShow(_typeId: number, instId: number, awards: Cost[]) {
    const gifts = bag().GetPackGoodsByInstId(instId);
    if (!gifts?.m_pgoods) return this.closePanel();
    this.packItemId = instId;
    this.packItemNum = gifts.m_pgoods.current_num;
    this.title.text = gifts.name;
    this.labNum.text = this.packItemNum;
    this.setCount(1);
    this.awardList.width = awards.length < many ? awardWidth * awards.length : scrollingWidth;
    this.awardList.array = awards;
    this.living.play(0, true);
  }

  override onDispose() {
    if (ChooseAwardView.Instance === this) ChooseAwardView.Instance = null;
  }

  closePanel() {
    this.close();
  }

  GetSelectIndex() {
    return this.selectIndex;
  }

  SetSelectItem(row: ChooseAwardRender, index: number) {
    if (row !== this.selectedItem) this.selectedItem?.SetSelected(false);
    if (this.selectedItem && index !== this.selectIndex) this.setCount(1);
    this.selectedItem = row;
    this.selectIndex = index;
  }

  addUseNum() {
    this.changeGoodNums(1);
  }

  reduceUseNum() {
    this.changeGoodNums(-1);
  }

  changeGoodNums(delta: number) {
    this.setCount(this.useGoodNum + delta);
  }

  onChangeGoodNum() {
    const { text } = this.inputNum;
    if (text) this.setCount(Number.parseInt(text, 10) || 1);
    else this.useGoodNum = 0;
  }

  private setCount(count: number) {
    this.useGoodNum = clamp(count, 1, this.packItemNum);
    this.inputNum.text = this.useGoodNum;
  }

  onUse() {
    if (this.useGoodNum < 1 || this.useGoodNum > this.packItemNum) return Tips.ShowTip('请输入正确的使用数量');
    if (this.selectIndex < 0) return Tips.ShowTip('请选择兑换物品');
    const choice = String(this.selectIndex + 1);
    if (getInstance(PackageModel).UseItemTos(this.packItemId, this.useGoodNum, [choice])) this.closePanel();
  }
}
