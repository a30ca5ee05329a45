/*
 * Compares the attributes of the book at `level` with those one level higher. `onShow` reads both
 * rows of `anchor_manual_level`, pairs their attributes and hands the pairs to `attrList`, whose
 * cells print them. The two select-all buttons take turns, so that exactly one of them is visible.
 */
import { Debug } from '../../../Common';
import type { Label } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { config } from '../../Config/ConfigManager';
import type { Attribute } from '../../Config/Tables';
import { attributeName, notYet } from './entries';

/** The book has no level of its own yet. */
const level = 2;

/**
 * The row is looked up by its `level` field. A level without a row gives an empty list, so after
 * the last level the present values still show, with blanks for the next.
 */
const attributesAt = (level: number) => config().GetConfigByIdAync('anchor_manual_level', level, 'level')?.attrs ?? [];

/** An attribute now and at the next level. */
export class AnchorSwallowAttrItem extends BaseItemRender {
  SetData([[effect, value], next]: [now: Attribute, next: Attribute | undefined]) {
    this.nodeItem.findChild<Label>('nowAttr').text = `${attributeName(effect)}:${value}`;
    this.nodeItem.findChild<Label>('nextAttr').text = String(next?.[1] ?? '');
  }
}

export class AnchorSwallowInfoItem extends AnchorSwallowAttrItem {}

/** Spare fragments raise the level of the book. */
export class PanelAnchorFragmentSwallow extends ui.AnchorIllustration.Panel_AnchorFragmentSwallowUI {
  declare anchorList: ListOf<AnchorSwallowInfoItem>;
  declare attrList: ListOf<AnchorSwallowAttrItem>;

  override onInit() {
    this.btnClose.on('click', this, this.close, [true]);
    this.swallowBtn.on('click', this, () => notYet('吞噬'));
    // Each button passes the state that a tap leads to: `noSelectAll` shows while nothing is
    // selected, and so passes true.
    this.noSelectAll.on('click', this, this.onSelectAll, [true]);
    this.selectAll.on('click', this, this.onSelectAll, [false]);
    BaseItemRender.setListHandler(this.anchorList, AnchorSwallowInfoItem);
    BaseItemRender.setListHandler(this.attrList, AnchorSwallowAttrItem);
    this.anchorList.array = [];
  }

  override onShow() {
    // Each opening begins unselected, whatever was chosen before.
    this.markAll(false);
    this.nowLevel.text = `Lv.${level}`;
    this.nextLevel.text = `Lv.${level + 1}`;
    const next = attributesAt(level + 1);
    // Pairing goes by position, so both levels must list their effects in the same order: [[1,
    // 100]] and [[1, 150]] become one pair that shows 100 and 150. The cell takes the name from
    // the present level alone.
    this.attrList.array = attributesAt(level).map((now, i) => [now, next[i]]);
  }

  private onSelectAll(isSelected: boolean) {
    this.markAll(isSelected);
    Debug.Log(isSelected ? '全选' : '取消全选');
  }

  private markAll(isSelected: boolean) {
    this.selectAll.visible = isSelected;
    this.noSelectAll.visible = !isSelected;
  }
}
