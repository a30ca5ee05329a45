import { type Label, type Picture, type Sprite, set } from '../../../engine';
import type { equip_GemstoneSlot } from '../../Config/Tables';
import { CommonItem } from '../../Package/View/CommonItem';
import { equipment } from '../EquipmentManager';
import { writeChip } from './chipTexts';

/** By the type of the chip, from 1; the last holds for all further types. */
const nameTones = ['#23df54', '#42c7ff', '#ffe072'];

const locked = { skin: 'CommonNew/common_019.png', color: '#fe2328', stroke: 0 };
const empty = { skin: 'EquipmentIcon/equip_13.png', color: '#13ff52', stroke: 1 };

export const byChipType = <T>(choices: T[], type = 0) => choices[Math.min(Math.max(1, type), choices.length) - 1];

function unlockText(row: equip_GemstoneSlot | null): string {
  if (!row) return '';
  const ways = row.unlockType.map(([kind, least]) => ({ 1: `${least}级`, 2: `或\nvip${least}级` })[kind] ?? '');
  return `${ways.join('')}开启`;
}

/** One of the six sockets on the board of the chip page. */
export class GemstoneSlot {
  /** The chip in it, 0 while it is empty, -1 while it is locked. */
  stoneID = -1;
  private cell: CommonItem;

  constructor(readonly RootNode: Sprite) {
    this.cell = this.node('Item').addChild(new CommonItem(false, 0.8));
  }

  get Bg() {
    return this.node('Bg');
  }

  SetStoneID(stoneID: number, slotCfg: equip_GemstoneSlot | null) {
    this.stoneID = stoneID;
    const isSet = stoneID > 0;
    for (const name of ['ImgIcon', 'TxtTip']) this.node(name).visible = !isSet;
    for (const name of ['Item', 'TxtName', 'TxtAttr']) this.node(name).visible = isSet;
    if (isSet) return this.showChip(stoneID);
    const { skin, ...style } = stoneID < 0 ? locked : empty;
    this.node<Picture>('ImgIcon').skin = skin;
    set(this.node<Label>('TxtTip'), style, { text: stoneID < 0 ? unlockText(slotCfg) : '点击镶嵌' });
  }

  ShowRedPoint(isShow: boolean) {
    this.node('ImgRedPoint').visible = isShow;
  }

  private showChip(id: number) {
    const name = this.node<Label>('TxtName');
    writeChip(id, name, this.node<Label>('TxtAttr'));
    name.color = byChipType(nameTones, equipment().GetGemstoneCfg(id)?.type);
    this.cell.setDataByTypeId(id);
  }

  private node<T extends Sprite = Sprite>(name: string): T {
    return this.RootNode.findChild<T>(name);
  }
}
