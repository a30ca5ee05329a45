/** What finished trainings have brought. */
import { bus } from '../../../Common';
import type { BaseView } from '../../../Core/View/BaseView';
import type { Box, List, SkeletonPlayer, Timeline } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CardManager, cards } from '../../Card/CardManager';
import { EnumSoundType } from '../../Common/enums';
import { nameOf, showFace, showFigure, showPost } from '../../JobAppointment/View/staff';
import type { p_card_train } from '../../Net/Proto';
import { sounds } from '../../Sound/SoundManager';
import { totalExpOf } from '../experience';
import { clearManageLevel, showManageLevel } from './progressBox';

/** Both layouts have the same rows. */
type Cell = ui.Train.Panel_TrainCompleteUI.trainList;

interface Entry {
  slotInfo: p_card_train;
  addExp: number;
}

interface Nodes {
  trainList: List<unknown, Cell>;
  graduates: Box;
  arrive: Timeline;
  turning: Timeline;
  popping: Timeline;
}

class TrainCompleteItemRender extends BaseItemRender<Cell> {
  SetData({ slotInfo: { card_id } }: Entry) {
    const cell = this.nodeItem;
    cell.textName.text = nameOf(card_id);
    showFace(card_id, cell.imgBase, cell.imgIcon, cell.imgQuality);
    showPost(card_id, cell);
    this.showExpState(card_id);
  }

  showExpState(cardId: number) {
    const cell = this.nodeItem;
    const card = cards().GetCardInfo(cardId);
    if (card) showManageLevel(cell, cell.progressBar, totalExpOf(card));
    else clearManageLevel(cell, cell.progressBar);
  }
}

function showsResult(Base: new () => BaseView & Nodes) {
  return class Result extends Base {
    declare trainList: List<Entry, Cell>;
    entries: Entry[];

    /** `next` runs when the player has tapped it away. */
    override onInit(records: p_card_train[], amounts: number[], next?: () => void) {
      this.entries = records.map((slotInfo, i) => ({ slotInfo, addExp: amounts[i] }));
      BaseItemRender.setListHandler(this.trainList, TrainCompleteItemRender);
      this.on('click', this, () => {
        this.close();
        next?.();
      });
      // The cards' new levels come in messages of their own, maybe later.
      bus().on(CardManager.EventCardUpdate, this, this.addExpMovieUpdate);
    }

    override onShow() {
      this.showBeforeState();
      this.arrive.play();
      this.turning.play(0, true);
      this.popping.play();
      sounds().PlaySound(EnumSoundType.PropTrainCard);
    }

    showBeforeState() {
      const places = this.graduates.children as SkeletonPlayer[];
      const count = Math.min(places.length, this.entries.length);
      this.trainList.array = this.entries;
      for (const [i, figure] of places.slice(0, count).entries()) {
        figure.x = (this.graduates.width * (i + 0.5)) / count;
        showFigure(figure, this.entries[i].slotInfo.card_id, 'cheer');
      }
    }

    addExpMovieUpdate() {
      this.trainList.refresh();
    }
  };
}

export class SingleTrainCompleteView extends showsResult(ui.Train.Panel_SingleTrainCompleteUI) {}

export class TrainCompleteView extends showsResult(ui.Train.Panel_TrainCompleteUI) {}
