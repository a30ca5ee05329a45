/*
 * Fills a box with one skill's icon, name and description before opening it, so the same box can
 * serve skill after skill until its return button closes it.
 */
import type { Picture, Sprite } from '../../../engine';
import type { card_skill } from '../../Config/Tables';
import { CardPart } from './CardPart';
import { skillIcon } from './looks';

/** Tells what a skill does. */
export class CardAbilityView extends CardPart {
  constructor(node: Sprite) {
    super(node);
    this.onTap('returnBox', this.close);
  }

  show(skill: card_skill) {
    this.find<Picture>('ImgSkill').skin = skillIcon(skill);
    this.write('textName', skill.name);
    this.write('textDesc', skill.des);
    this.OnEnable();
  }

  close() {
    this.ClosePanel();
  }

  onDispose() {
    this.find('returnBox').off('click', this, this.close);
  }
}
