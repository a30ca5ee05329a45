import { clamp, hasInstance, sumOf } from '../../../Common';
import { call, type Fn } from '../../../engine';
import * as ui from '../../../ui';
import { QuickUse } from '../../UIUpPanel/QuickUse';
import type { BaseItemVo } from '../BaseItemVo';
import { bag } from '../PackageManager';
import { CommonItem } from './CommonItem';

/** The most that is used at once. */
const fullBatch = 10;

/** All stacks of a type, some stacks, or one. */
type Stacks = number | BaseItemVo[] | BaseItemVo;

const sizeOf = (stack: BaseItemVo) => stack.m_pgoods?.current_num ?? 0;

/** Those of them that are still in the bag, as they lie there now. */
function inBag(stacks: Stacks): BaseItemVo[] {
  if (typeof stacks === 'number') return bag().GetPackGoodsByTypeId(stacks);
  return [stacks].flat().flatMap(({ m_pgoods }) => (m_pgoods && bag().GetPackGoodsByInstId(m_pgoods.id)) ?? []);
}

/** Asks how many of an item to use. With a handler it only asks, and the caller does the rest. */
export class BatchUseView extends ui.Package.BatchUseUI {
  /** Bound ones first. */
  itemVoList: BaseItemVo[] = [];
  useHandler: Fn<[count: number]> | null = null;
  maxCnt = 0;
  curCnt = 0;
  private readonly item = this.box1.addChild(new CommonItem());

  override onInit(stacks: Stacks, handler: Fn<[count: number]> | null = null) {
    bag().lastBatchUseDate = null;
    this.itemVoList = inBag(stacks).sort((a, b) => Number(b.isBind) - Number(a.isBind));
    if (!this.itemVoList.length) return this.close();
    this.useHandler = handler;
    this.btn_add10.visible = this.btn_sub10.visible = !!handler;
    const owned = sumOf(this.itemVoList, sizeOf);
    this.maxCnt = handler ? owned : Math.min(owned, fullBatch);
    this.curCnt = Math.min(this.itemVoList[0].useNum || this.maxCnt, this.maxCnt);
    this.onRefresh();

    this.btn_add.on('click', this, this.addCnt, [1]);
    this.btn_add10.on('click', this, this.addCnt, [10]);
    this.btn_sub.on('click', this, this.subCnt, [1]);
    this.btn_sub10.on('click', this, this.subCnt, [10]);
    this.ipt_num.on('input', this, this.onInput);
    this.btn_ok.on('click', this, this.onUse);
    this.btn_close.on('click', this, this.close, [true]);
  }

  /** The offer of the HUD must not lie over the dialog. */
  override onShow() {
    const layer = this.parent;
    if (!hasInstance(QuickUse) || QuickUse.Ins.parent !== layer) return;
    const place = layer.getChildIndex(this);
    if (place < layer.getChildIndex(QuickUse.Ins)) layer.setChildIndex(QuickUse.Ins, place);
  }

  onRefresh() {
    this.item.setDataByTypeId(this.itemVoList[0].id, this.maxCnt, true);
    this.ipt_num.text = this.curCnt;
  }

  onInput() {
    this.setCurCnt(Number.parseInt(this.ipt_num.text, 10) || 1);
  }

  addCnt(n: number) {
    this.setCurCnt(this.curCnt + n);
  }

  subCnt(n: number) {
    this.setCurCnt(this.curCnt - n);
  }

  setCurCnt(n: number) {
    this.curCnt = clamp(n, 1, this.maxCnt);
    this.ipt_num.text = this.curCnt;
  }

  onUse() {
    if (this.useHandler) call(this.useHandler, this.curCnt);
    else if (!this.useStacks()) return;
    this.close();
  }

  private useStacks(): boolean {
    let wanted = this.curCnt;
    for (const stack of inBag(this.itemVoList)) {
      const [size, taken] = [sizeOf(stack), Math.min(wanted, sizeOf(stack))];
      if (!bag().UseItem(stack.id, stack.m_pgoods?.id ?? 0, taken)) return false;
      wanted -= taken;
      if (wanted) continue;
      if (size > taken && this.curCnt >= fullBatch) bag().lastBatchUseDate = this.itemVoList;
      break;
    }
    return true;
  }
}
