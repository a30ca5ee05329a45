import { bus, getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import type { Label, List, Sprite } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType } from '../../Common/enums';
import { fitList } from '../../Common/lists/fitList';
import type { Attribute, Cost } from '../../Config/Tables';
import { EnumTipBtnType } from '../../Package/enums';
import { heldOf } from '../../Package/heldOf';
import { bag } from '../../Package/PackageManager';
import { CommonItem } from '../../Package/View/CommonItem';
import { Tips } from '../../TipAlert/Tips';
import { EquipmentManager, equipment } from '../EquipmentManager';
import { EquipmentModel } from '../EquipmentModel';
import { EnumEquipPart } from '../enums';
import { Panel_EquipRefineIntro } from './Panel_EquipRefineIntro';
import { PartRack, PartSlot } from './PartSlot';
import { cheer } from './workbench';

type CostCell = ui.Equipment.Panel_NewEquipRefineUI.itemList;

const level = (part: number) => `${equipment().getRefineInfo(part)?.level ?? 0}级`;

/** The page on which materials refine one part at a time. */
export class Panel_NewEquipmentRefine extends ui.Equipment.Panel_NewEquipRefineUI {
  declare itemList: List<Cost, CostCell>;

  private selectedPart: number = EnumEquipPart.Clothes;
  private readonly slots = new PartRack(this.EquipSlots, part => this.select(part), {
    level,
    waits: part => equipment().checkRefineRedPointByPart(part),
  });
  private readonly selectedSlot = new PartSlot(this.SelectEquip, {
    level,
    isLarge: true,
    tip: { tipBtnArgs: [EnumTipBtnType.Change] },
  });

  override onInit() {
    BaseItemRender.setListHandler(this.itemList, drawCost);
    this.btnRefine.on('click', this, this.onClickRefine);
    this.btnInfo.on('click', this, () => views().popView(Panel_EquipRefineIntro));
    bus().on(EquipmentManager.EventEquipRefinePos, this, this.onRefined);
    bus().on(EquipmentManager.EventEquipRefineItemUpdate, this, this.updateView);
    bus().on(CommonEnum.EventKey_RefreshEquipment, this, this.updateView);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.updateView);
  }

  override onShow() {
    this.updateView();
  }

  private select(part: number) {
    this.selectedPart = part;
    this.updateView();
  }

  private updateView() {
    this.slots.update();
    this.slots.select(this.selectedPart);
    this.updateSelectedSlot();
  }

  private updateSelectedSlot() {
    const part = this.selectedPart;
    const info = equipment().getRefineInfo(part);
    if (!info) return;
    const piece = this.slots.pieceOn(part);
    const next = info.nextLevelCfg;
    const lacksStage = !!next && !!piece && piece.step < next.needEquipStage;
    const isShowFullLevel = !next || lacksStage;

    this.selectedSlot.SetData(piece);
    this.TxtPartName.text = CommonEnum.equipmentPart2Str[part];
    this.nowRefineLevel.text = this.TxtAllMaxMaintain.text = info.level;
    this.nextRefineLevel.text = info.level + 1;
    const now = info.getPropData();
    writeAttributes(this.refineInfo, 'textCurProp', now, now);
    writeAttributes(this.afterPropBox, 'textAfterProp', now, next?.[`attribute_${part}`] ?? []);
    writeAttributes(this.refineMaxInfo, 'textMaxProp', now, now);

    this.refineInfo.visible = this.afterPropBox.visible = this.refineUseInfo.visible = !isShowFullLevel;
    this.refineMaxInfo.visible = this.textFullLevel.visible = isShowFullLevel;
    this.textUseHyperEquipHint.visible = lacksStage;
    this.textTopLevel.visible = !next;
    this.btnRefine.visible = !isShowFullLevel && !!piece;
    this.btnRefine.gray = !equipment().checkRefineRedPointByPart(part);
    this.textNoEquip.visible = !piece;
    this.showCosts(isShowFullLevel ? [] : equipment().getRefineCost(part));
  }

  private showCosts(costs: Cost[]) {
    this.itemList.array = costs;
    fitList(this.itemList);
  }

  private onClickRefine() {
    const part = this.selectedPart;
    if (!bag().judgeItemEnoughByAll(equipment().getRefineCost(part))) Tips.ShowTip('材料不足');
    else getInstance(EquipmentModel).equipRefineTos(part);
  }

  private onRefined() {
    this.updateView();
    this.success.play(0, false);
    cheer(this.worker, EnumSoundType.StarPromote);
  }
}

/** The two lines of a box: each has a label `<stem>Name<i>` and a label `<stem><i>`. */
function writeAttributes(box: Sprite, stem: string, named: Attribute[], valued: Attribute[]) {
  for (const i of [0, 1]) {
    box.findChild<Label>(`${stem}Name${i}`).text = (named[i] && equipment().getAttrCfg(named[i][0])?.name) ?? '';
    box.findChild<Label>(`${stem}${i}`).text = valued[i] ? `+${valued[i][1]}` : '';
  }
}

function drawCost(cell: CostCell, [, id, need]: Cost) {
  const held = heldOf(id);
  scriptOf(cell, () => cell.itemContainer.addChild(new CommonItem(true, 0.8))).setDataByTypeId(id);
  cell.textNum.text = held;
  cell.textNum.color = held >= need ? '#01992c' : '#d82121';
  cell.textNeedNum.text = `/${need}`;
}
