import { bus, getInstance, ListCenterStartPos, tell } from '../../../Common';
import type { Label } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { GoodsColor } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { equipment } from '../../Equipment/EquipmentManager';
import { EquipmentModel } from '../../Equipment/EquipmentModel';
import { isSpare, type RecycleFilter, recycleChoices, savedRecycleFilter } from '../../Equipment/rules/recycling';
import { DropListHandler } from '../../Mammon/DropListHandler';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import { CommonItem } from '../../Package/View/CommonItem';
import { Alert } from '../../TipAlert/Alert';
import { Tips } from '../../TipAlert/Tips';
import { yieldOf } from '../yieldOf';
import { EquipmentRecycleItem } from './EquipmentRecycleItem';
import { runMill, turnToDust } from './mill';

const steps = Array.from({ length: 11 }, (_, i) => `${i + 3}阶及以下`);
const selectors = [
  { by: 'color', box: 'filterBox0', options: ['紫色及以下', '金色及以下', '红色及以下'] },
  { by: 'step', box: 'filterBox1', options: [...steps, '任意阶数'] },
  { by: 'star', box: 'filterBox2', options: ['0星设备', '1星及以下', '2星及以下', '3星及以下'] },
] as const;

const yieldStep = 140;

const isPrecious = ({ color, pos }: EquipItemVo) => color >= GoodsColor.Red || equipment().specialPartIds.includes(pos);

/** The equipment that isn't worn, picked by three filters and by hand, and what recycling it would give. */
export class EquipmentRecycleView extends ui.CardRecycle.Panel_EquipRecycleUI {
  declare itemList: ListOf<EquipmentRecycleItem>;

  private readonly filter = savedRecycleFilter();
  /** By instance id, in the order of picking. */
  private readonly picked = new Map<number, EquipItemVo>();
  /** By instance id, whether it was put in or taken out by hand. News from the server must not change that. */
  private readonly byHand = new Map<number, boolean>();
  private usesFilter = true;
  private readonly yieldCells: CommonItem[] = [];

  override onInit() {
    BaseItemRender.setListHandler(this.itemList, EquipmentRecycleItem, this);
    this.btn_close.on('click', this, this.close, [true]);
    this.btnRecycle.on('click', this, this.Recycle);
    for (const color of [1, 2, 3, 4, 5] as const) {
      const box = this[`EquipColor${color}`];
      const label: Label = box.findChild('Txt');
      label.text = CommonEnum.getColorName(color);
      label.color = CommonEnum.getColorStr(color);
      box.findChild('ClickArea').on('click', this, this.ChangeSelectColors);
    }
    bus().on(CommonEnum.EventKey_EquipRecycleSuccess, this, this.onRecycled);
    bus().on(CommonEnum.EventKey_RefreshEquipment, this, this.EventKey_RefreshEquipmentCB);
  }

  /** From the tip of a piece it opens with that one alone. */
  override onShow(only?: EquipItemVo) {
    this.reset();
    for (const { by, box, options } of selectors) {
      new DropListHandler(this[box], [...options], index => this.changeFilter(by, index)).setSelected(this.filter[by]);
    }
    if (!only) return;
    this.usesFilter = false;
    this.byHand.set(only.equipId, true);
    this.picthByType();
  }

  isPicked({ equipId }: EquipItemVo) {
    return this.picked.has(equipId);
  }

  onItemClick(piece: EquipItemVo) {
    const { equipId } = piece;
    const isPutIn = !this.picked.delete(equipId);
    if (isPutIn) this.picked.set(equipId, piece);
    this.byHand.set(equipId, isPutIn);
    this.showPicked();
  }

  Recycle() {
    const pieces = [...this.picked.values()];
    const send = () => this.send(pieces);
    if (!pieces.some(isPrecious)) send();
    else Alert.ShowAlert('回收设备中含有珍贵的软件设备,\n是否继续回收？', send, '确定', null, '取消');
  }

  /** Only what the player was asked about, as far as it is still there. */
  private send(pieces: EquipItemVo[]) {
    const spares = equipment().getEquipListByPart(0);
    const ids = pieces.map(({ equipId }) => equipId).filter(id => spares.some(({ equipId }) => equipId === id));
    if (ids.length) getInstance(EquipmentModel).recycEquipmentTos(ids);
    else Tips.ShowTip('请先选择要回收的设备');
  }

  private changeFilter(by: keyof RecycleFilter, index: number) {
    this.filter[by] = index;
    this.ChangeSelectColors();
    Global.SaveNativeWithRoleID(recycleChoices[by].key, index);
  }

  /** Forgets what was done by hand. */
  private ChangeSelectColors() {
    this.byHand.clear();
    this.usesFilter = true;
    this.picthByType();
  }

  private onRecycled() {
    turnToDust(this.itemList);
    this.reset();
    this.showPicked();
  }

  private EventKey_RefreshEquipmentCB() {
    this.reset();
    this.picthByType();
  }

  private reset() {
    const spares = equipment().getEquipListByPart(0);
    this.picked.clear();
    this.itemList.array = spares.sort((a, b) => a.color - b.color || a.id - b.id);
    this.empty.visible = !spares.length;
    tell(CommonEnum.EventKey_PackageItem);
  }

  private picthByType() {
    this.picked.clear();
    for (const piece of this.itemList.array) {
      const isWanted = this.byHand.get(piece.equipId) ?? (this.usesFilter && isSpare(piece, this.filter));
      if (isWanted) this.picked.set(piece.equipId, piece);
    }
    this.showPicked();
  }

  private showPicked() {
    const { size } = this.picked;
    this.itemList.refresh();
    // The list may hold more than is in view.
    this.textCount.text = `已选 ${size}/${this.itemList.array.length} 件`;
    this.noYield.visible = this.btnRecycle.gray = !size;
    this.UpdateRecyGetItem();
    runMill(this.mill, size > 0);
  }

  private UpdateRecyGetItem() {
    const gains = yieldOf([...this.picked.values()]);
    const left = ListCenterStartPos(0, yieldStep, gains.length);
    for (const [i, gain] of gains.entries()) {
      this.yieldCells[i] ??= this.ItemRecycle.addChild(new CommonItem());
      this.yieldCells[i].x = left + i * yieldStep;
      this.yieldCells[i].setDataByTypeId(...gain);
    }
    for (const [i, cell] of this.yieldCells.entries()) cell.visible = i < gains.length;
  }
}
