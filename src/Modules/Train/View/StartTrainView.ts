import { bus, getInstance } from '../../../Common';
import { clock, set } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { cards } from '../../Card/CardManager';
import { CommonEnum } from '../../Common/CommonEnum';
import { GoodsType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { rowsOf } from '../../Config/rowsOf';
import type { Award, train } from '../../Config/Tables';
import { nameOf, showFace, showHeld, showPost } from '../../JobAppointment/View/staff';
import { heldOf } from '../../Package/heldOf';
import { CommonItem } from '../../Package/View/CommonItem';
import { Tips } from '../../TipAlert/Tips';
import { courseOf, expOfCourse, totalExpOf } from '../experience';
import { TrainModel } from '../TrainModel';
import { showClassroom } from './classroom';
import { clearManageLevel, showManageLevel } from './progressBox';

type Cell = ui.Train.Panel_StartTrainUI.trainList;

interface Entry {
  cfg: train;
  selected: boolean;
  handler: (type: number) => void;
}

const SELECT_EFFECT_LOOP_TIME = 2000;

/** What is said of a price that can't be paid. */
function lackOf([type, amountOrId, count = 0]: Award): string | null {
  if (type === GoodsType.Gold && Global.role_attr.gold < amountOrId) return '金币不足';
  return type === GoodsType.Prop && heldOf(amountOrId) < count ? '道具不足' : null;
}

/** The courses, with their prices and where each would bring the card. */
export class StartTrainView extends ui.Train.Panel_StartTrainUI {
  declare trainList: ListOf<TrainItemRender>;
  slotIndex: number;
  cardId: number;
  selectedType = 1;
  private openPanelTime = 0;

  override onInit(slotIndex: number, cardId: number) {
    this.slotIndex = slotIndex;
    this.cardId = cardId;
    BaseItemRender.setListHandler(this.trainList, TrainItemRender);
    this.btnClose.on('click', this, this.close, [true]);
    this.btnTrain.on('click', this, this.onClickStart);
    for (const event of [CommonEnum.EventKey_MoneyUpdt, CommonEnum.EventKey_PackageItem]) {
      bus().on(event, this, this.showPrices);
    }
  }

  override onShow() {
    this.openPanelTime = clock.now;
    this.updateView();
    this.timer.everyFrames(1, this, this.updateSelectEffect);
  }

  override onHide() {
    this.timer.stop(this, this.updateSelectEffect);
  }

  onSelectType(type: number) {
    this.selectedType = type;
    this.updateView();
  }

  updateView() {
    const { cardId } = this;
    this.trainList.array = this.getTrainData();
    this.textName.text = nameOf(cardId);
    showFace(cardId, this.imgBase, this.imgHead, this.imgQuality);
    showPost(cardId, this);
    showClassroom(this, this.selectedType, cardId);
    this.showProgress();
    this.showPrices();
  }

  private showPrices() {
    this.trainList.refresh();
    this.btnTrain.gray = !!this.lack;
  }

  getTrainData(): Entry[] {
    const handler = (type: number) => this.onSelectType(type);
    return rowsOf('train').map(cfg => ({ cfg, selected: cfg.id === this.selectedType, handler }));
  }

  /** Where the course would bring her. */
  showProgress() {
    const card = cards().GetCardInfo(this.cardId);
    if (!card) return clearManageLevel(this, this.previewProgressBar);
    showManageLevel(this, this.previewProgressBar, totalExpOf(card) + expOfCourse(this.selectedType));
  }

  updateSelectEffect() {
    const half = SELECT_EFFECT_LOOP_TIME / 2;
    const mark = this.trainList.script?.[this.selectedType - 1]?.nodeItem.imgSelected;
    if (mark) mark.alpha = Math.abs(((clock.now - this.openPanelTime) % SELECT_EFFECT_LOOP_TIME) - half) / half;
  }

  private get lack() {
    return courseOf(this.selectedType)?.costItem.map(lackOf).findLast(Boolean);
  }

  onClickStart() {
    if (this.lack) Tips.ShowTip(this.lack);
    else if (getInstance(TrainModel).TrainTos(this.cardId, this.slotIndex, this.selectedType)) this.close();
  }
}

/** A course. */
class TrainItemRender extends BaseItemRender<Cell> {
  private entry: Entry;
  /** Without its tip, so that a tap on it chooses the course. */
  private readonly item = this.nodeItem.itemBox.addChild(new CommonItem(false, 0.72));

  constructor(cell: Cell) {
    super(cell);
    this.item.lab_num.fontSize = 30;
    cell.on('click', this, () => this.entry.handler(this.entry.cfg.id));
  }

  SetData(entry: Entry) {
    const cell = this.nodeItem;
    const { id, name, desc1, desc2, descColor, costItem } = entry.cfg;
    this.entry = entry;
    cell.textName.text = name;
    set(cell.textDesc1, { text: desc1, color: descColor });
    set(cell.textDesc2, { text: desc2, color: descColor });
    cell.emblem.skin = `Train/course_${id}.png`;
    cell.imgSelected.visible = cell.tick.visible = entry.selected;
    this.showPrice(costItem.at(0));
  }

  private showPrice(price: Award | undefined) {
    const cell = this.nodeItem;
    cell.itemBox.visible = !!price;
    cell.countBox.visible = !!price && price[0] !== GoodsType.Gold;
    if (!price) return;
    this.item.setDataByArray(price);
    if (cell.countBox.visible) showHeld(price, cell.curNum, cell.costNum);
  }
}
