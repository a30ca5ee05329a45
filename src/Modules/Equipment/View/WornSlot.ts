import { views } from '../../../Core/View/UIManager';
import { type Label, pointer, type Sprite, set, Tween } from '../../../engine';
import { equipment } from '../EquipmentManager';
import { hasBetter } from '../rules/redPoints';
import { EquipItem } from './EquipItem';
import { openTip } from './openTip';
import { PanelEquipmentFilter } from './PanelEquipmentFilter';
import { maintainLevel } from './PartSlot';

const cellScale = 0.8;
const signsOfEmpty = ['defaultEquipment', 'img_add', 'img_bg'];

/** A part beside the player's figure, with what is worn on it. */
export class WornSlot {
  private readonly cell = set(new EquipItem(false), { x: 60, y: 60, scaleX: cellScale, scaleY: cellScale });
  /** The instance id of the piece that shows. */
  private shownId?: number;

  constructor(
    readonly node: Sprite,
    private part: number,
  ) {
    // Above the socket, beneath all else.
    node.addChildAt(this.cell, 1);
    node.on('click', this, this.open);
    this.shownId = equipment().getCurEquipByPart(part)?.equipId;
  }

  /** True when another piece has come onto the part. */
  refresh(): boolean {
    const { node, part, cell } = this;
    const worn = equipment().getCurEquipByPart(part);
    const level = worn ? maintainLevel(part) : '';
    for (const name of signsOfEmpty) node.findChild(name).visible = !worn;
    cell.SetEquip(worn);
    cell.visible = !!worn;
    node.findChild<Label>('TxtMaintainLv').text = level;
    node.findChild('levelPlate').visible = level !== '';
    node.findChild('img_redPoint').visible = hasBetter(part);

    const isNew = !!worn && worn.equipId !== this.shownId;
    this.shownId = worn?.equipId;
    if (isNew) this.flash();
    return isNew;
  }

  private flash() {
    const rays = set(this.node.findChild('flash'), { alpha: 1, rotation: 0 });
    Tween.to(rays, { alpha: 0, rotation: 60 }, 900, { replace: true });
    this.cell.scaleX = this.cell.scaleY = 1.4;
    Tween.to(this.cell, { scaleX: cellScale, scaleY: cellScale }, 360, { ease: 'backOut', replace: true });
  }

  private open() {
    pointer.leadAway();
    const worn = equipment().getCurEquipByPart(this.part);
    if (!worn) return views().popView(PanelEquipmentFilter, [this.part]);
    openTip(worn);
  }
}
