import { getInstance } from '../../../Common';
import { type Button, type Picture, type Sprite, set } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import { CommonEnum } from '../../Common/CommonEnum';
import type { card_job } from '../../Config/Tables';
import type { p_card } from '../../Net/Proto';
import { Alert } from '../../TipAlert/Alert';
import { Tips } from '../../TipAlert/Tips';
import { CardManager, cards } from '../CardManager';
import { CardModel } from '../CardModel';
import { CardPart } from './CardPart';
import { JobActivateItemRender } from './jobCells';
import { skillIcon } from './looks';

const boxes = [1, 2, 3, 4, 5, 6, 7].map(n => `jobBox${n}`);

/** The tab with a card's tree of jobs, and what it costs to take the chosen one. */
export class CardSkillView extends CardPart {
  curCardId = 0;
  selectIndex = 0;
  jobIdArr: number[] = [];

  private readonly prices = this.find<ListOf<JobActivateItemRender>>('jobInfoBox/itemList');

  constructor(node: Sprite) {
    super(node);
    for (const [index, box] of boxes.entries()) this.onTap(box, () => this.onClickJobBox(index));
    BaseItemRender.setListHandler(this.prices, JobActivateItemRender);
    this.onTap('jobInfoBox/btnPromote', this.onClickPromote);
  }

  override OnEnable() {
    this.listen(this.updateView, CardManager.EventCardUpdate, CommonEnum.EventKey_PackageItem);
    super.OnEnable();
  }

  SetData(cardId: number) {
    this.curCardId = cardId;
    this.selectIndex = 0;
    this.jobIdArr = cards().GetCardConfig(cardId)?.jobs ?? [];
    this.updateView();
  }

  updateView() {
    const { card, job } = this;
    if (!card || !job) return;
    for (const index of boxes.keys()) this.showBox(card, index);
    const box = this.find(boxes[this.selectIndex]);
    set(this.find('selectImg'), { x: box.x - 8, y: box.y - 10 });
    const skill = cards().GetCardSkillByJob(job.id);
    this.write('TextName', skill?.name ?? '');
    this.write('descTxt', skill?.des ?? '');
    this.write('jobTxt', job.name);
    this.updateSelectedJobInfo(card);
  }

  updateSelectedJobInfo(card: p_card) {
    const { job } = this;
    if (!job) return;
    const isCurrent = card.job === job.id;
    const canSwitch = this.canSwitchJob(job.id);
    const canPromote = !isCurrent && this.isToPromoteJob(job.id);
    const price = canSwitch ? job.switchCost : cards().priceOfJob(card, job.id);
    this.prices.array = isCurrent ? [] : price;
    this.find<Button>('jobInfoBox/btnPromote').label = canSwitch ? '切换' : '转职';
    this.showIf(canSwitch || canPromote, 'jobInfoBox/btnPromote');
    this.showIf(canSwitch, 'jobInfoBox/textSwitchHint');
    this.showIf(canPromote, 'jobInfoBox/promoteBox');
    const color = card.stage >= job.advanceLevel ? '#d5d5e4' : '#ff3636';
    this.write('jobInfoBox/promoteBox/textNeedAdvance', `突破+${job.advanceLevel}`, color);
  }

  onClickJobBox(index: number) {
    this.selectIndex = index;
    this.updateView();
  }

  onClickPromote() {
    const { card, job } = this;
    if (!card || !job) return;
    if (this.isToPromoteJob(job.id)) {
      if (card.stage < job.advanceLevel) Tips.ShowTip('突破等级不足');
      else this.confirmPromote();
    } else if (this.canSwitchJob(job.id)) {
      Alert.ShowAlert(`是否消耗${job.switchCost[0]?.[1] ?? 0}钻石进行切换？`, () => this.confirmSwitch());
    }
  }

  isJobActive(jobId: number): boolean {
    return !!this.card?.active_job?.includes(jobId);
  }

  canSwitchJob(jobId: number): boolean {
    return this.isJobActive(jobId) && this.card?.job !== jobId;
  }

  isToPromoteJob(jobId: number): boolean {
    const before = cards().getJob(jobId)?.preJobId;
    return !this.isJobActive(jobId) && (!before || this.isJobActive(before));
  }

  confirmPromote() {
    getInstance(CardModel).PromoteJob(this.curCardId, this.jobIdArr[this.selectIndex]);
  }

  confirmSwitch() {
    getInstance(CardModel).SwitchJob(this.curCardId, this.jobIdArr[this.selectIndex]);
  }

  private get card(): p_card | null {
    return cards().GetCardInfo(this.curCardId);
  }

  /** The chosen one. */
  private get job(): card_job | null {
    return cards().getJob(this.jobIdArr[this.selectIndex]);
  }

  /** Each box but the first has a line that leads to it. Boxes beyond the card's jobs hide. */
  private showBox(card: p_card, index: number) {
    const box = boxes[index];
    const jobId = this.jobIdArr[index];
    const isActive = this.isJobActive(jobId);
    this.showIf(!!jobId, box);
    if (index > 0) this.showIf(isActive, `skill_${index}`);
    if (!jobId) return;
    this.find<Picture>(`${box}/ImgSkill`).skin = skillIcon(cards().GetCardSkillByJob(jobId));
    this.showIf(!isActive, `${box}/ImgLock`, `${box}/ImgMask`);
    this.showIf(cards().canPromoteJob(card, jobId), `${box}/imgRedPoint`);
  }
}
