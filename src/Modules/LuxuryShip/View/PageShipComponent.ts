/*
 * Lists the component positions for one yacht and turns presses on them into requests. setData
 * pairs each table row with the yacht, and each cell draws its pair through PartFace and keeps it
 * for the next press. The press checks room and goods, then hands the request to model(); it
 * changes no level itself, so new levels show only after another setData.
 */
import type { Box, Label, List, Sprite } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { CommonEnum } from '../../Common/CommonEnum';
import { LongPress } from '../../Common/nodes/LongPress';
import { rowsOf } from '../../Config/rowsOf';
import type { LuxuryShipComponet } from '../../Config/Tables';
import { askLevels, PartFace } from '../../LuxuryCar/View/PartFace';
import { heldOf } from '../../Package/heldOf';
import { bag } from '../../Package/PackageManager';
import { Tips } from '../../TipAlert/Tips';
import type { LuxuryShipData } from '../LuxuryShipData';
import { LuxuryShipManager, marina } from '../LuxuryShipManager';
import { model, showAttributes } from './pieces';

interface Position {
  posCfg: LuxuryShipComponet;
  ship: LuxuryShipData;
}

/** The tab on which a yacht's components are modified. */
export class PageShipComponent {
  readonly componentList: List<Position, Box>;

  constructor(private readonly page: Sprite) {
    this.componentList = page.findChild('componentList');
    BaseItemRender.setListHandler(this.componentList, LuxuryShipComponentItem);
  }

  setData(ship: LuxuryShipData) {
    showAttributes(this.page, ship);
    // toSorted gives a new array, so the order of the rows from rowsOf is left as it was.
    const rows = rowsOf('LuxuryShipComponet').toSorted((a, b) => a.id - b.id);
    this.componentList.array = rows.map(posCfg => ({ posCfg, ship }));
  }
}

/** A component. A tap raises it by a level, a long press asks by how many. */
export class LuxuryShipComponentItem extends BaseItemRender {
  private position: Position | null = null;
  /**
   * The press time is read once, when the cell is built. It is 0 until a LuxuryShipManager has
   * been constructed.
   */
  private readonly press = new LongPress(this.nodeItem, LuxuryShipManager.longClickTime, isLong =>
    this.onMouseUp(isLong),
  );
  private readonly face = new PartFace(this.nodeItem);

  private get level() {
    return this.position?.ship.getComponetLevelByPos(this.position.posCfg.id) ?? 0;
  }

  SetData(position: Position) {
    // Set before anything is drawn, because the level getter reads it and would give 0 or the
    // level of the former position.
    this.position = position;
    const { posCfg, ship } = position;
    const goods = bag().GetGeneralBaseCfg(posCfg.item);
    const name = this.nodeItem.findChild<Label>('txt_name');
    // With a limit of 10, level 9 reads "Lv.9" and level 10 reads "MAX".
    name.text = `${goods?.name ?? ''} ${this.level < posCfg.limit ? `Lv.${this.level}` : 'MAX'}`;
    name.color = CommonEnum.chatColor(goods?.color);
    this.face.show(posCfg.item, posCfg.effect, this.level, marina().canModify(ship, posCfg));
  }

  onMouseUp(isLong: boolean) {
    if (!this.position) return;
    const { posCfg, ship } = this.position;
    // At level 7 of 10 there is room for 3, and askLevels cuts a larger count down to that. A full
    // part is reported before missing goods, and a tap sends no count, so the default of 1
    // applies.
    const room = posCfg.limit - this.level;
    if (room <= 0) Tips.ShowTip('该部位已达改装上限');
    else if (!heldOf(posCfg.item)) Tips.ShowTip('游艇改装所需道具不足！');
    else if (!isLong) model().componentShipTos(ship.id, posCfg.id);
    else askLevels(posCfg.item, room, levels => model().componentShipTos(ship.id, posCfg.id, levels));
  }

  override onDispose() {
    // A press still being timed must not reach onMouseUp after the cell is gone.
    this.press.cancel();
  }
}
