import { type Label, type Picture, type Sprite, set } from '../../../engine';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import { EnumBtnsViewType } from '../../Package/enums';
import { equipment } from '../EquipmentManager';
import { MaintainCheck } from '../enums';
import { checkPart } from '../rules/maintaining';
import { EquipItem } from './EquipItem';

/** In what the slots of the pages differ. */
interface SlotSettings {
  /** The text under the piece; the part's maintain level unless given. */
  level?: (part: number) => string;
  /** Whether the red point shows. */
  waits?: (part: number) => boolean;
  /** A picture on the piece's corner; '' for none. */
  badge?: (piece: EquipItemVo) => string;
  /** The slot on the workbench, a `LargeSlot`. */
  isLarge?: boolean;
  /** Which tip a tap on the piece opens. */
  tip?: Partial<Pick<EquipItem, 'showTipType' | 'tipBtnArgs'>>;
}

/** For the workbench: its piece opens the tip without buttons. */
export const benchSlot = (): SlotSettings => ({ isLarge: true, tip: { showTipType: EnumBtnsViewType.Equip_NoGot } });

/** For `waits`: the part is below its cap, and the player has the price of its next level, or of the one it is at. */
export const affords = (price: 'CfgConsumeNext' | 'CfgConsume') => (part: number) =>
  checkPart(part, price) === MaintainCheck.Possible;

export function maintainLevel(part: number) {
  const level = equipment().GetPartMaintainLv(part);
  return level > 0 ? `+${level}` : '';
}

/** What is worn on a part, with how far the part is strengthened. Its nodes come from `Equipment/parts/slots`. */
export class PartSlot {
  readonly EquipItemUI = new EquipItem();
  equip: EquipItemVo | null = null;

  constructor(
    readonly RootNode: Sprite,
    private settings: SlotSettings = {},
  ) {
    const { isLarge, tip } = settings;
    const place = isLarge ? { x: 67, y: 77 } : { x: 52, y: 60.5, scaleX: 0.8, scaleY: 0.8 };
    RootNode.addChildAt(set(this.EquipItemUI, place, tip), isLarge ? 2 : 0);
  }

  SetData(equip: EquipItemVo | null) {
    const { level = maintainLevel, waits, badge, isLarge } = this.settings;
    this.equip = equip;
    this.EquipItemUI.SetEquip(equip);
    this.EquipItemUI.visible = !!equip;
    this.node('defaultBg').visible = !!isLarge || !equip;
    this.node('defaultEquipment').visible = !equip;
    this.node('img_redPoint').visible = !!equip && !!waits?.(equip.pos);

    const text = equip ? level(equip.pos) : '';
    this.node<Label>('TxtMaintain').text = text;
    this.node('levelPlate').visible = text !== '';
    const skin = (equip && badge?.(equip)) || '';
    set(this.node<Picture>('suitLevel'), { skin, visible: !!skin });
  }

  ChangeSelect(isSelect: boolean) {
    this.node('ImgSelect').visible = isSelect;
  }

  private node<T extends Sprite = Sprite>(name: string): T {
    return this.RootNode.findChild<T>(name);
  }
}

/** The slots of all eight parts, on a `PartSlots`. */
export class PartRack {
  private slots = new Map<number, PartSlot>();

  constructor(node: Sprite, onTap: (part: number) => void, settings: SlotSettings = {}) {
    for (const part of equipment().allEquipParts) {
      const root = node.findChild<Sprite>(`${part}`);
      root.findChild<Sprite>('Click').on('click', this, () => onTap(part));
      this.slots.set(part, new PartSlot(root, settings));
    }
  }

  /** The slots that hold a piece, by their part and in its order. */
  get worn(): Map<number, PartSlot> {
    return new Map([...this.slots].filter(([, slot]) => slot.equip));
  }

  /** The first part on which something is worn; 0 for none. */
  get firstWorn(): number {
    return this.worn.keys().next().value ?? 0;
  }

  pieceOn(part: number): EquipItemVo | null {
    return this.slots.get(part)?.equip ?? null;
  }

  /** Reads anew what is worn. */
  update() {
    for (const [part, slot] of this.slots) slot.SetData(equipment().getCurEquipByPart(part));
  }

  /** Frames one slot; 0 none. */
  select(chosen: number) {
    for (const [part, slot] of this.slots) slot.ChangeSelect(part === chosen);
  }
}
