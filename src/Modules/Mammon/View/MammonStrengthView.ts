/*
 * Lets the player feed crystals and free components to one target and previews the result. The
 * filter and the bag's contents make up `materialInfo`, whose entries carry their own `selected`
 * flag. Each toggle changes those flags in place, and `updateView` recalculates experience, level,
 * cost and gains from them. Strengthening sends the choice to the model, and a later data update
 * brings the new state of the target and rebuilds the list.
 */
import { bus } from '../../../Common';
import type { Box, Label, List } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import { commonValue } from '../../Config/commonValue';
import { globalRow } from '../../Config/globalRow';
import { heldOf } from '../../Package/heldOf';
import { sounds } from '../../Sound/SoundManager';
import { Alert } from '../../TipAlert/Alert';
import { DropListHandler } from '../DropListHandler';
import { MammonManager, temple } from '../MammonManager';
import { isExactly, kindOf, type MammonComponent } from '../records';
import { calPreviewInfo, type Gain, gainsOf, type Material, progressOf } from '../strengthening';
import { addCell, model, onRowClick, showHelp, showLevel } from './pieces';

/**
 * Row numbers in the settings: `crystals` is read as a whole row through `globalRow`, the others
 * as text through `commonValue`.
 */
const rows = { rareKinds: 214, rareQuestion: 215, help: 227, crystals: 223 };

/**
 * A component passes if its quality is at most the last number. Infinity lets them all through and
 * -Infinity none, which leaves only the crystals. The order matters, since the drop list reports a
 * position in this array.
 */
const filters: [option: string, crystals: boolean, highestQuality: number][] = [
  ['全部', true, Infinity],
  ['强化水晶', true, -Infinity],
  ['粉色及以下', false, 6],
  ['红色及以下', false, 5],
  ['橙色及以下', false, 4],
  ['紫色及以下', false, 3],
  ['蓝色及以下', false, 2],
  ['绿色', false, 1],
];

class StrengthItemRender extends BaseItemRender {
  private readonly cell = addCell(this.nodeItem, 0.8);

  SetData({ itemId, comp, selected }: Material) {
    this.cell.SetData(itemId);
    // A crystal has no component, so it counts as level 0 and its level label is hidden.
    showLevel(this.nodeItem, comp?.level ?? 0);
    this.nodeItem.findChild('imgSelected').visible = selected;
  }
}

function drawGain(row: Box, { name, cur, add }: Gain) {
  row.findChild<Label>('textName').text = name;
  row.findChild<Label>('textCur').text = cur;
  row.findChild<Label>('textAdd').text = `+${add}`;
}

/** A component is fed with crystals and other components; the screen tells beforehand what comes of it. */
export class MammonStrengthView extends ui.Mammon.Panel_StrengthMammonUI {
  declare compList: ListOf<StrengthItemRender>;
  declare effectList: List<Gain, Box>;
  materialInfo: Material[] = [];
  /**
   * Set in `onShow`; nothing may draw the view before that.
   */
  declare private targetComp: MammonComponent;
  private doubleExp = false;
  private selectedQuailtyFilterIndex = 0;
  /**
   * A list of quality and star pairs: [[5, 3]] would make exactly quality 5 with star 3 rare.
   * Without the setting, nothing is rare.
   */
  private readonly rareMaterialTypes: number[][] = JSON.parse(commonValue(rows.rareKinds) ?? '[]');
  /**
   * The order of this list is also the order of the crystal counts sent in `strengthen`.
   */
  private readonly crystals: [id: number, exp: number][] = globalRow(rows.crystals)?.global_any ?? [];
  private readonly targetItem = addCell(this.targetBox);
  readonly qualityDropListHandler = new DropListHandler(
    this.qualityFilterBox,
    filters.map(([option]) => option),
    index => this.filter(index),
  );

  private get chosen(): Material[] {
    return this.materialInfo.filter(({ selected }) => selected);
  }

  private get hasSelectAll(): boolean {
    const common = this.materialInfo.filter(({ rare }) => !rare);
    // The length is checked because `every` is true for an empty list, which would tick the box
    // with nothing to select.
    return common.length > 0 && common.every(({ selected }) => selected);
  }

  override onInit(_comp: MammonComponent) {
    BaseItemRender.setListHandler(this.compList, StrengthItemRender);
    onRowClick(this.compList, material => this.toggle(material));
    BaseItemRender.setListHandler(this.effectList, drawGain);
    this.doubleExpCheckBox.on('click', this, this.toggleDouble);
    this.selectAllCheckBox.on('click', this, this.toggleAll);
    this.btnStrength.on('click', this, this.strengthen);
    this.btnHelp.on('click', this, () => showHelp('强化规则说明', rows.help));
    this.btnClose.on('click', this, this.close, [true]);
  }

  override onShow(comp: MammonComponent) {
    this.targetComp = comp;
    bus().on(MammonManager.EventMammonDataUpdate, this, this.onDataUpdate);
    this.listMaterials();
  }

  private onDataUpdate() {
    const comp = temple().getMammonComponentById(this.targetComp.id);
    if (!comp) return this.close();
    // Compared before `targetComp` is replaced, so that the effect plays only when experience has
    // grown, not at every update.
    if (comp.exp > this.targetComp.exp) {
      this.made.play(0, false);
      sounds().PlaySound(EnumSoundType.PropTrainCard);
    }
    this.targetComp = comp;
    this.listMaterials();
  }

  private filter(index: number) {
    if (index === this.selectedQuailtyFilterIndex) return;
    this.selectedQuailtyFilterIndex = index;
    this.listMaterials();
  }

  private listMaterials() {
    const [, withCrystals, highestQuality] = filters[this.selectedQuailtyFilterIndex];
    const crystals = (withCrystals ? this.crystals : []).flatMap(([itemId, exp]) =>
      Array.from({ length: heldOf(itemId) }, () => ({ itemId, comp: null, exp, rare: false, selected: false })),
    );
    const free = temple().getAvailableComponents();
    const components = free.flatMap(comp => {
      const kind = kindOf(comp);
      if (!kind || kind.quality > highestQuality) return [];
      const rare = this.rareMaterialTypes.some(type => isExactly(kind, type));
      return { itemId: kind.id, comp, exp: kind.exp, rare, selected: false };
    });
    // The list and `materialInfo` share one array of new entries, so a rebuild, also by a filter
    // change, drops the earlier selection.
    this.compList.array = this.materialInfo = [...crystals, ...components];
    this.emptySign.visible = this.materialInfo.length === 0;
    this.updateView();
  }

  private toggle(material: Material) {
    material.selected = !material.selected;
    this.updateView();
  }

  private toggleDouble() {
    this.doubleExp = !this.doubleExp;
    this.updateView();
  }

  /** Rare ones are only ever chosen by hand. */
  private toggleAll() {
    // Read once before the loop: the getter looks at the very flags that the loop changes.
    const selects = !this.hasSelectAll;
    // When selecting, a rare one keeps the state it had. When clearing, rare ones are cleared too.
    for (const material of this.materialInfo) material.selected = selects && (material.selected || !material.rare);
    this.updateView();
  }

  private updateView() {
    const comp = this.targetComp;
    // With doubling on, a crystal worth 100 and a component worth 50 that has 30 of its own add
    // 100 + 50 + 30, and 100 again for the crystal: 280. Only those 100 doubled points cost
    // diamonds.
    const { exp, level, costDiamond } = calPreviewInfo(comp, this.chosen, this.doubleExp);
    const progress = progressOf(exp);
    this.targetItem.SetData(comp.cfg_id, 1, true);
    this.selectAllCheckBox.findChild('imgOn').visible = this.hasSelectAll;
    this.doubleExpCheckBox.findChild('imgOn').visible = this.doubleExp;
    // The entries were changed in place, so the list has to be told to draw them again.
    this.compList.refresh();
    this.textCurLevel.text = `+${comp.level}`;
    this.textNextLevel.text = `+${level}`;
    this.textExp.text = progress.text;
    this.textStrengthCost.text = costDiamond;
    this.textStrengthCost.visible = this.imgDiamond.visible = costDiamond > 0;
    this.textStrength.visible = costDiamond <= 0;
    this.btnStrength.disabled = exp <= comp.exp;
    this.progressBar.setValue(progressOf(comp.exp).fraction);
    // Both bars measure progress within a level. With levels starting at 100, 300 and 600, going
    // from 150 to 350 moves the preview from 50/200 to 50/300 of the next level, so the current
    // bar would mislead and is hidden.
    this.progressBar.visible = level === comp.level;
    this.previewProgressBar.setValue(progress.fraction);
    this.effectList.array = gainsOf(comp, level);
  }

  private strengthen() {
    // Taken now because the question below may be answered later, when an update could have
    // rebuilt the list.
    const { chosen, targetComp, doubleExp } = this;
    const equips = chosen.flatMap(({ comp }) => comp?.id ?? []);
    // One count for each crystal kind, zeros included: two of the first and none of the second
    // begin with 2, 0.
    const items = this.crystals.map(([id]) => chosen.filter(({ itemId }) => itemId === id).length);
    const send = () => model().strength(targetComp.id, equips, items, doubleExp);
    // Only a choice with rare material asks first; otherwise the request goes out at once.
    if (!chosen.some(({ rare }) => rare)) return send();
    Alert.ShowAlert(commonValue(rows.rareQuestion) ?? '', send, '确认强化', null, '放弃强化');
  }
}
