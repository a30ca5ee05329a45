/** Cells for the prices of jobs, their skills, and tags. */
import type { Box, Label, Picture } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { GoodsType } from '../../Common/enums';
import type { Award, card_skill } from '../../Config/Tables';
import { cards } from '../CardManager';
import { showPicture, skillIcon } from './looks';
import { addPriceItem, showHolding } from './materials';

/** A part of a job's price. A tap on goods of the bag tells where to get them, one on money what it is. */
export class JobActivateItemRender extends BaseItemRender {
  private readonly item = addPriceItem(this.nodeItem, 'item');
  private isFromBag = false;

  constructor(cell: Box) {
    super(cell);
    this.item.icon.on('click', this, this.showTip);
  }

  SetData(price: Award) {
    const [type, , needed = 0] = price;
    this.isFromBag = type === GoodsType.Prop;
    this.item.setDataByArray(price);
    this.item.SetLeftTxt('');
    this.item.SetRightTxt('');
    if (this.isFromBag) showHolding(this.item, needed, '#ffffff');
  }

  private showTip() {
    if (this.isFromBag) this.item.onClick();
    else this.item.doShowTip();
  }
}

/** The skill of a job, locked until the card has taken it. */
export class CardSkillItemRender extends BaseItemRender {
  private readonly icon = this.nodeItem.findChild<Picture>('ImgSkill');
  private skill: card_skill | null = null;

  SetData({ skill, cardId, jobId }: { skill: card_skill; cardId: number; jobId: number }) {
    const isLocked = !cards().GetCardInfo(cardId)?.active_job?.includes(jobId);
    this.skill = skill;
    this.icon.skin = skillIcon(skill);
    this.icon.on('click', this, this.showSkill);
    this.nodeItem.findChild<Label>('TextName').text = skill.name;
    for (const name of ['ImgLock', 'ImgMask']) this.nodeItem.findChild<Picture>(name).visible = isLocked;
  }

  override onDispose() {
    this.icon.off('click', this, this.showSkill);
  }

  private showSkill() {
    if (this.skill) cards().showCardSkillView(this.skill);
  }
}

export class CardTagRender extends BaseItemRender {
  SetData(path: string) {
    showPicture(this.nodeItem.findChild('img'), path);
  }
}
