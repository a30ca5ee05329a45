/*
 * Plays out a worship in three taps at most: the leader's word is typed out in a bubble, the
 * awards follow, and the panel closes. `onInit` picks one word of the ranking at random through
 * `oneOf`, and `onShow` starts a timer that calls `type` until the word is complete. `typed` is
 * shared by the timer and the taps, and decides what a tap does.
 */
import { getInstance, oneOf } from '../../../Common';
import { TimerManager } from '../../../Manager/TimerManager';
import * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import type { p_info } from '../../Net/Proto';
import { Figure } from '../../Player/View/Figure';
import { sounds } from '../../Sound/SoundManager';
import { AwardsTip } from '../../TipAlert/AwardsTip';
import { rankRow } from '../RankManager';

/** Seconds for each character. */
const typingTime = 0.06;
/** The bubble shows only after the time of so many characters. */
const silence = 10;

/** A leader of the ranking answers the player's worship with a word, and then with a present. */
export class PanelWorshipComplete extends ui.Rank.Panel_WorshipCompleteUI {
  readonly figure = this.figureContainer.addChild(new Figure(false));
  private rankId = 0;
  private word = '';
  /**
   * Starts below zero, so the first ticks pass in silence. A word of 5 characters takes 15 ticks,
   * or 0.9 seconds; the bubble appears on the tenth, still empty.
   */
  private typed = -silence;
  private typing: number | null = null;
  private hasShownAwards = false;

  override onInit(rankId: number, { name, hero_id, sex, skin }: p_info) {
    const words = rankRow(rankId)?.words ?? [];
    this.rankId = rankId;
    this.word = oneOf(words) ?? '';
    this.textName.text = name;
    this.figure.setRoleData(hero_id, sex, skin);
    this.on('click', this, this.onTap);
  }

  override onShow() {
    this.typing = getInstance(TimerManager).SetTimer(this.type, typingTime, this);
    this.arrive.play();
    this.cheering.play(0, true);
    sounds().PlaySound(EnumSoundType.StageWin);
  }

  override onDispose() {
    this.stopTyping();
  }

  private get isWordComplete() {
    return this.typed >= this.word.length;
  }

  private type() {
    this.typed = Math.min(this.typed + 1, this.word.length);
    this.imgWordBg.visible = this.typed >= 0;
    this.textWord.text = this.word.slice(0, Math.max(0, this.typed));
    if (this.isWordComplete) this.stopTyping();
  }

  private stopTyping() {
    getInstance(TimerManager).RemoveTimer(this.typing);
    this.typing = null;
  }

  private onTap() {
    // The latest stage is tested first. A tap during typing just moves `typed` to the end; the
    // next tick then draws the whole word and stops the timer.
    if (this.hasShownAwards) this.close();
    else if (this.isWordComplete) this.showAwards();
    else this.typed = this.word.length;
  }

  private showAwards() {
    this.hasShownAwards = true;
    AwardsTip.ShowAward(rankRow(this.rankId)?.worship_awards ?? []);
  }
}
