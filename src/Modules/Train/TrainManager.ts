import { eventKey, getInstance, tell } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { BaseManager } from '../../Manager/BaseManager';
import { cards } from '../Card/CardManager';
import { Global } from '../Common/Global';
import { MathUtil } from '../Common/MathUtil';
import { config } from '../Config/ConfigManager';
import { globalRow } from '../Config/globalRow';
import { JobAppointManager } from '../JobAppointment/JobAppointManager';
import { SceneMain } from '../MainUI/View/SceneMain';
import type { m_card_train_finish_toc, m_card_train_info_toc, m_card_train_toc, p_card_train } from '../Net/Proto';
import { vips } from '../Vip/VipManager';
import { canLearn, expOfCourse, levelAt, totalExpOf } from './experience';
import { hasEnded } from './progress';
import { TrainModel } from './TrainModel';
import { ContinueTrainView } from './View/ContinueTrainView';
import { SingleTrainCompleteView, TrainCompleteView } from './View/resultViews';

/** The row of `global` that has an entry for each slot. */
const slotsRow = 231;
/** From this manage level on, nobody is asked whether to go on. */
const seasonedLevel = 10;

/** The slots in which streamers learn to manage, as the server told them last. */
export class TrainManager extends BaseManager {
  static readonly EventGetTrainInfo = eventKey('Train.GetTrainInfo');
  /** One event under three names. */
  static readonly EventTrainFinish = eventKey('Train.TrainFinish');
  static readonly EventTrainStart = TrainManager.EventTrainFinish;
  static readonly EventUnlockTrainSlot = TrainManager.EventTrainFinish;

  /** A bit for each slot that is open. */
  slotState = 0;
  /** Those that run, and those that have ended and wait to be finished. */
  trainInfos: p_card_train[] = [];
  /** What is offered again once it is finished, with the card's experience before it. */
  private offer: [record: p_card_train, before: number] | null = null;

  getSlotNum(): number {
    return globalRow(slotsRow)?.global_any?.length ?? 0;
  }

  /** Their indexes, from 1. */
  get slots(): number[] {
    return Array.from({ length: this.getSlotNum() }, (_, i) => i + 1);
  }

  isSlotUnlock(slotIndex: number): boolean {
    return MathUtil.getState(slotIndex, this.slotState);
  }

  isSlotEmpty(slotIndex: number): boolean {
    return !this.getTrainInfo(slotIndex);
  }

  getTrainInfo(slotIndex: number): p_card_train | null {
    return this.trainInfos.find(({ index }) => index === slotIndex) ?? null;
  }

  isCardTraining(cardId: number): boolean {
    return this.trainInfos.some(({ card_id }) => card_id === cardId);
  }

  hasCompletedTrain(): boolean {
    return this.trainInfos.some(record => hasEnded(record, Global.GetServerTime()));
  }

  /** Somebody is ready, or could take a free slot. */
  ShowRedPoint(): boolean {
    const isFree = this.slots.some(slot => this.isSlotUnlock(slot) && this.isSlotEmpty(slot));
    return this.hasCompletedTrain() || (isFree && this.hasPupil());
  }

  private hasPupil(): boolean {
    return cards()
      .GetCardList()
      .some(({ id }) => canLearn(id) && !this.isCardTraining(id));
  }

  canUnlockSlot(slotIndex: number): boolean {
    const slot = config().GetConfigByIdAync('TrainSlot', slotIndex);
    const { diamond, diamond_white } = Global.role_attr;
    return !!slot && vips().NowVipLevel >= slot.vip && diamond + diamond_white >= slot.cost;
  }

  /** Finishes a training that has ended. A card that has much to learn yet is offered the next. */
  finishAndOffer(record: p_card_train) {
    if (!getInstance(TrainModel).TrainFinishTos([record.index])) return;
    const card = cards().GetCardInfo(record.card_id);
    const isOffered = card && levelAt(totalExpOf(card) + expOfCourse(record.type)) < seasonedLevel;
    this.offer = isOffered ? [record, totalExpOf(card)] : null;
  }

  dropOffer() {
    this.offer = null;
  }

  // What the server says

  GetTrainInfoToc({ index_list, train_list }: m_card_train_info_toc) {
    this.slotState = (index_list ?? []).reduce((state, index) => MathUtil.setState(index, state), 0);
    this.trainInfos = train_list ?? [];
    tell(TrainManager.EventGetTrainInfo);
    SceneMain.updateBtn();
  }

  TrainToc({ new_train }: m_card_train_toc) {
    if (new_train) this.trainInfos.push(new_train);
    this.showChange();
  }

  TrainFinishToc({ finish_list }: m_card_train_finish_toc) {
    const records: p_card_train[] = [];
    const amounts: number[] = [];
    for (const { key, value } of finish_list ?? []) {
      const finished = this.trainInfos.filter(({ index }) => index === key).reverse();
      this.trainInfos = this.trainInfos.filter(({ index }) => index !== key);
      if (value <= 0) continue;
      records.push(...finished);
      amounts.push(...finished.map(() => value));
    }
    this.showResult(records, amounts);
    this.dropOffer();
    this.showChange();
  }

  /** The offer follows the result: opened together, the one that loads last would lie on top. */
  private showResult(records: p_card_train[], amounts: number[]) {
    const { offer } = this;
    const isOffered = offer && offer[0].index === records[0]?.index;
    const next = isOffered ? () => views().popView(ContinueTrainView, offer) : undefined;
    if (records.length > 1) views().popView(TrainCompleteView, [records, amounts]);
    else if (records.length) views().popView(SingleTrainCompleteView, [records, amounts, next]);
  }

  private showChange() {
    tell(TrainManager.EventTrainFinish);
    tell(JobAppointManager.EventDepartChange);
    SceneMain.updateBtn();
  }

  override CleanData() {
    this.slotState = 0;
    this.trainInfos = [];
    this.dropOffer();
  }
}

export const training = () => getInstance(TrainManager);
