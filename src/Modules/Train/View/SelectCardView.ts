import { views } from '../../../Core/View/UIManager';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { cards } from '../../Card/CardManager';
import { company } from '../../JobAppointment/JobAppointManager';
import { nameOf, showFace, showPost } from '../../JobAppointment/View/staff';
import type { p_card } from '../../Net/Proto';
import { canLearn } from '../experience';
import { training } from '../TrainManager';
import { StartTrainView } from './StartTrainView';

type Cell = ui.Train.Panel_SelectCardUI.cardList;

interface Entry {
  cardInfo: p_card;
  slotIndex: number;
  selectCardView: SelectCardView;
}

/** Those with a post first, then the rarer ones, then by their department. */
function sortFun(a: p_card, b: p_card): number {
  const [postA, postB] = [a, b].map(({ id }) => company().GetCardPostData(id));
  const [qualityA, qualityB] = [a, b].map(({ id }) => cards().GetCardConfig(id)?.quality ?? 0);
  return Number(!postA) - Number(!postB) || qualityB - qualityA || (postA?.DepartType ?? 0) - (postB?.DepartType ?? 0);
}

/** Who is to take an empty slot. */
export class SelectCardView extends ui.Train.Panel_SelectCardUI {
  declare cardList: ListOf<SelectCardItemRender>;
  slotIndex: number;

  override onInit(slotIndex: number) {
    this.slotIndex = slotIndex;
    BaseItemRender.setListHandler(this.cardList, SelectCardItemRender);
    this.btnClose.on('click', this, this.close, [true]);
  }

  override onShow() {
    this.updateView();
  }

  updateView() {
    const entries = this.getCardDatas();
    this.cardList.array = entries;
    this.empty.visible = !entries.length;
  }

  getCardDatas(): Entry[] {
    const pupils = cards()
      .GetCardList()
      .filter(({ id }) => canLearn(id));
    return pupils
      .reverse()
      .sort(sortFun)
      .map(cardInfo => ({ cardInfo, slotIndex: this.slotIndex, selectCardView: this }));
  }
}

class SelectCardItemRender extends BaseItemRender<Cell> {
  private entry: Entry;

  constructor(cell: Cell) {
    super(cell);
    cell.btnTrain.on('click', this, this.onClickTrain);
  }

  SetData(entry: Entry) {
    const cell = this.nodeItem;
    const { id, level, mng_lv } = entry.cardInfo;
    const isTraining = training().isCardTraining(id);
    this.entry = entry;
    showFace(id, cell.imgBase, cell.imgHead, cell.imgQuality);
    showPost(id, cell);
    cell.textNameLevel.text = `${nameOf(id)} Lv.${level}`;
    cell.textCurManageLevel.text = mng_lv;
    cell.textPower.text = cards().GetCardPower(id);
    cell.imgTraining.visible = isTraining;
    cell.btnTrain.visible = !isTraining;
  }

  private onClickTrain() {
    const { cardInfo, slotIndex, selectCardView } = this.entry;
    selectCardView.close();
    views().popView(StartTrainView, [slotIndex, cardInfo.id]);
  }
}
