import { tell } from '../../../Common';
import { call, type Fn, type List } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import type { p_awards, p_beauty } from '../../Net/Proto';
import { sounds } from '../../Sound/SoundManager';
import { attributeAt } from '../attributeAt';
import { ConAndSoulManager, mates } from '../ConAndSoulManager';
import { rowOf } from '../lookups';
import type { SoulMateData } from '../SoulMate/SoulMateData';
import { type AttributeTexts, attributeTexts, showPicture } from './showing';

/** A soul mate's favour has reached a new level. */
export class PopViewSMLevelUp extends ui.ConAndSoulMate.PopViewSmLevelUpUI {
  declare effectList: List<AttributeTexts, ui.ConAndSoulMate.PopViewSmLevelUpUI.effectList>;
  private before: p_beauty;
  private whenClosed?: Fn;

  override onInit(before: p_beauty, _awards: p_awards[], whenClosed?: Fn) {
    this.before = before;
    this.whenClosed = whenClosed;
    for (const area of [this.clickBox, this.clickBox2]) area.on('click', this, this.close, [true]);
    BaseItemRender.setListHandler(this.effectList, (cell, { name, value, later }) => {
      cell.textName.text = name;
      cell.textBeforeValue.text = value;
      cell.textAfterValue.text = later;
    });
  }

  override onShow() {
    const { id, level: levelBefore, charm, gift_charm, wish_charm } = this.before;
    const mate = mates().GetSoulMateData(id);
    if (!mate?.P_Beauty) return this.close();
    const { level } = mate.P_Beauty;
    this.TextLevel.text = String(level);
    this.textCharm.text = `+${mate.TotalCharm - charm - gift_charm - wish_charm}`;
    this.effectList.array = mate.Cfg.attr.map(([effect, base]) =>
      attributeTexts(effect, levelBefore === 1 ? base : attributeAt(base, levelBefore), attributeAt(base, level)),
    );
    showPicture(this.portrait, mate.Cfg.icon);
    announce(mate, level);
    this.arriving.play(0, false);
    this.turning.play(0, true);
    sounds().PlaySound(EnumSoundType.StarPromote);
  }

  override close(returnLast = true) {
    super.close(returnLast);
    call(this.whenClosed);
  }
}

function announce({ id, Cfg }: SoulMateData, level: number) {
  for (const storyId of Cfg.storyIds) {
    if (rowOf('beauty_story', storyId)?.level !== level) continue;
    mates().IsStoryUnlockRedPoint = true;
    tell(ConAndSoulManager.EventSMUnlockStory, id);
  }
  mates().IsSmLevelUpRedPoint = true;
  tell(ConAndSoulManager.EventSMLevelUp, id);
}
