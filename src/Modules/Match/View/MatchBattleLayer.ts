/*
 * Plays one performer's stage: a figure that acts out skills, a speech bubble and a crowd whose
 * comments and gifts are told on the bus as chat lines. `start` shows the stage and sets a steady
 * timer that draws crowd deeds. `showSkillInfo` adds a flood, a faster repetition of one deed for
 * a limited time, during which the steady timer skips that deed. These timers hang on the box, so
 * `clearAll` can end them together.
 */
import { tell } from '../../../Common';
import type { Label, SkeletonPlayer, Sprite } from '../../../engine';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { globalRow } from '../../Config/globalRow';
import { growth } from '../../GrowSys/GrowSysManager';
import type { m_live_skill_use_notify_toc, p_live_chat } from '../../Net/Proto';
import { sounds } from '../../Sound/SoundManager';
import { team } from '../../Team/TeamManager';
import { type Habits, MadeUpCrowd } from '../../WebCast/Crowd/MadeUpCrowd';
import { SpeechBubble } from '../../WebCast/Crowd/SpeechBubble';
import { Deed, SkillType } from '../../WebCast/enums';
import { skillRow } from '../../WebCast/Room/rows';

/** Rows of the table `global`. */
const [paceRow, weightsRow, giftsRow, skillGiftsRow] = [144, 145, 146, 150];
const highestLevel = 149;

/**
 * Skill types without an entry here are ignored by `showSkillInfo`.
 */
const floodsBySkill: Record<number, Deed> = {
  [SkillType.matchBarrage]: Deed.comment,
  [SkillType.matchGift]: Deed.gift,
};

/** One member's stage in a contest, with a made-up crowd. It is all for show. */
export class MatchBattleLayer {
  roleId = 0;
  private crowd: MadeUpCrowd;
  private roleSk: SkeletonPlayer;
  private bubble: SpeechBubble;
  /** What a skill makes the crowd repeat, with the owner of the timers. The crowd's usual deeds of that kind pause. */
  private floods = new Map<Deed, object>();

  constructor(
    private box: Sprite,
    crossing: Habits['crossing'],
  ) {
    this.crowd = new MadeUpCrowd(box, ui.Match.Panel_MatchBattleUI, { weightsRow, giftsRow, crossing });
    this.roleSk = box.findChild('skLayer/roleSk');
    // A skill's animation plays once and then falls back to idle; idle restarts itself in the same
    // way.
    this.roleSk.on('complete', this, () => this.roleSk.play('idle'));
    const words = box.findChild<Label>('bubbleTips/bubbleText');
    this.bubble = new SpeechBubble(box.findChild('bubbleTips'), words, { stay: 1000, fade: 1000 });
  }

  startAlone() {
    this.start(Global.role_id, growth().getMyFashionSKUrl());
  }

  startMember(roleId: number) {
    const member = team().getMemberInfo(roleId);
    this.box.findChild<Label>('matchName').text = member?.name ?? '';
    // A member who is not found still gets a stage, with an empty name and no figure.
    this.start(roleId, member ? growth().getFashionSKUrl(member.fashion, member.sex) : '');
  }

  clearAll() {
    this.box.visible = false;
    // This also ends the timers of the floods, which run on the same box, so the map can be
    // emptied without stopping them one by one.
    this.box.timer.end();
    this.floods.clear();
    this.crowd.clear();
    this.bubble.hide();
    this.roleSk.url = '';
  }

  /** Ignores the skills of the live room. */
  showSkillInfo({ type, sex, skill_effect }: m_live_skill_use_notify_toc) {
    const deed = floodsBySkill[type];
    // Compared with undefined because an enum value may be 0, which a plain truth test would
    // reject.
    const skill = deed !== undefined && skill_effect && skillRow(skill_effect.skill_id);
    if (!skill) return;
    // The paired columns are read by sex: 1 takes index 0, 2 takes index 1.
    this.bubble.say(skill.talk_text[sex - 1]);
    this.roleSk.play(skill.emoji[sex - 1]);
    sounds().PlaySound(EnumSoundType.Applause);
    const comment = () => this.crowd.comment(highestLevel, skill.live_text_id[sex - 1]);
    const give = () => this.crowd.give(highestLevel, skillGiftsRow);
    if (deed === Deed.comment) this.flood(deed, comment, skill.effect_cd, skill.effect_time);
    else this.flood(deed, give, skill.gifts_cd, skill.effect_time);
  }

  private start(roleId: number, figure: string) {
    // Without a pace, or with 0, the stage shows but the crowd does nothing of its own accord.
    const pace = globalRow(paceRow)?.global_number;
    this.roleId = roleId;
    this.box.visible = true;
    this.roleSk.url = figure;
    if (pace) this.box.timer.every(pace, this, this.showGiftEffect);
  }

  private showGiftEffect() {
    const deed = this.crowd.drawDeed();
    // A deed that is being flooded is dropped, not redrawn, so that beat passes in silence.
    if (!this.floods.has(deed)) report(this.crowd.act(highestLevel, deed));
  }

  private flood(deed: Deed, act: () => p_live_chat, period: number, duration: number) {
    // A fresh object owns the two timers of this flood, so they can be stopped without touching
    // the steady timer, whose owner is the layer.
    const flood = {};
    // A second skill of the same kind replaces the first. If the old timers ran on, the earlier
    // end would cut the new flood short.
    this.endFlood(deed);
    this.floods.set(deed, flood);
    this.box.timer.every(period, flood, () => report(act()));
    this.box.timer.after(duration, flood, () => this.endFlood(deed));
  }

  private endFlood(deed: Deed) {
    const flood = this.floods.get(deed);
    if (flood) this.box.timer.stopAll(flood);
    this.floods.delete(deed);
  }
}

const report = (line: p_live_chat) => tell(CommonEnum.EventKey_MatchMsgUpdate, [line]);
