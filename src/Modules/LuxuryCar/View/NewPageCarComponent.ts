/*
 * Lists the car's parts and lets the player raise them. The page fills its list once and
 * afterwards only refreshes it, upon which each cell reads its level and cap from the garage
 * again. A press leads to a request to the server; the new level shows only when the answer has
 * changed the garage and the list is refreshed.
 */
import type { Label, Sprite } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import { CommonEnum } from '../../Common/CommonEnum';
import { LongPress } from '../../Common/nodes/LongPress';
import { rowsOf } from '../../Config/rowsOf';
import type { car_component } from '../../Config/Tables';
import { heldOf } from '../../Package/heldOf';
import { bag } from '../../Package/PackageManager';
import { Tips } from '../../TipAlert/Tips';
import { garage, NewLuxuryCarManager } from '../NewLuxuryCarManager';
import { askLevels, PartFace } from './PartFace';
import { model, showTotals } from './pieces';

/** The tab on which the car's parts are modified. */
export class NewPageCarComponent {
  readonly componentList: ListOf<NewLuxuryCarComponentItem>;

  constructor(private readonly page: Sprite) {
    this.componentList = page.findChild('componentList');
    BaseItemRender.setListHandler(this.componentList, NewLuxuryCarComponentItem);
    // toSorted makes a copy, so the order of the table's own rows is left alone for other readers.
    this.componentList.array = rowsOf('car_component').toSorted((a, b) => a.id - b.id);
  }

  setData() {
    showTotals(this.page);
    this.componentList.refresh();
  }
}

/** A part. A tap raises it by a level, a long press asks by how many. */
export class NewLuxuryCarComponentItem extends BaseItemRender {
  posCfg: car_component | null = null;
  maxLevel = 0;
  /** The level that shows; none before the first. */
  private shownLevel = Number.POSITIVE_INFINITY;
  /**
   * The press time is read when the cell is made. The garage must exist by then, as its init sets
   * the time, which is 0 before.
   */
  private readonly press = new LongPress(this.nodeItem, NewLuxuryCarManager.longClickTime, isLong =>
    this.onMouseUp(isLong),
  );
  private readonly face = new PartFace(this.nodeItem);

  private get level() {
    return this.posCfg ? garage().getComponetLevelByPos(this.posCfg.id) : 0;
  }

  SetData(part: car_component) {
    this.posCfg = part;
    this.maxLevel = garage().capOf(part.id);
    const [[, goods]] = part.item;
    const row = bag().GetGeneralBaseCfg(goods);
    const name = this.nodeItem.findChild<Label>('txt_name');
    name.text = `${row?.name ?? ''} Lv.${this.level}`;
    if (row) name.color = CommonEnum.chatColor(row.color, 1);
    this.nodeItem.findChild<Label>('maxTip').text = this.level < this.maxLevel ? '' : this.capNote(part);
    this.face.show(goods, part.effect, this.level, garage().canModify(part));
    // Compared before shownLevel is overwritten. A first showing at level 3 is not above infinity
    // and stays quiet; a later refresh at level 4 plays the effect.
    if (this.level > this.shownLevel) this.face.mount();
    this.shownLevel = this.level;
  }

  onMouseUp(isLong: boolean) {
    if (!this.posCfg) return;
    const { id, item } = this.posCfg;
    const [[, goods]] = item;
    // With a cap of 10 and level 7 there is room for 3, the most that the dialog is given. Room is
    // checked before goods, so a part at its cap never complains of missing goods.
    const room = this.maxLevel - this.level;
    if (room <= 0) Tips.ShowTip(garage().nextGrade ? '改装等级达到当前等级上限，请先升级' : '该部位已达改装上限');
    else if (!heldOf(goods)) Tips.ShowTip('豪车改装所需道具不足！');
    else if (!isLong) model().componentCarTos(0, id);
    else askLevels(goods, room, levels => model().componentCarTos(0, id, levels));
  }

  override onDispose() {
    // A press still under way must not report to a cell that is gone.
    this.press.cancel();
  }

  private capNote({ id }: car_component): string {
    // Finds the first later car level that lifts this part's cap. At car level 10 with cap 5, rows
    // 11 (cap 5) and 12 (cap 6) give 12. The rows have to be in rising order of level for this to
    // be the nearest one.
    const lifting = rowsOf('car_lv').find(
      ({ level, componentLevel }) => level > garage().carLv && componentLevel[id - 1] > this.maxLevel,
    );
    return lifting ? `豪车等级达到${lifting.level}级` : '该部位已达到上限';
  }
}
