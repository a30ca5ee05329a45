import { getInstance, oneOf } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import type { Sex } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { MathUtil } from '../../Common/MathUtil';
import type { live_text, skill } from '../../Config/Tables';
import type { m_live_skill_use_notify_toc, p_live_chat, p_live_guest } from '../../Net/Proto';
import { shows } from '../../WebCastActivity/WebCastActivityManager';
import { AudienceHeadItemRender, frontRow } from '../Crowd/AudienceHeadItemRender';
import { Barrage } from '../Crowd/Barrage';
import { ComboCards } from '../Crowd/ComboCards';
import { danMuTips } from '../Crowd/danMuTips';
import { addPlayerTips } from '../Crowd/guestBanner';
import { ChangingLanes, laneHeights } from '../Crowd/lanes';
import { madeUpLine, playGift, presetOf, textsOfType } from '../Crowd/lines';
import { MessageList } from '../Crowd/MessageList';
import { SpeechBubble } from '../Crowd/SpeechBubble';
import { LiveTextType, SkillType } from '../enums';
import { goodsOfGift } from '../View/giftPictures';
import type { PanelwebCastMain } from '../View/PanelwebCastMain';
import { room } from '../WebCastManager';
import { WebCastModel } from '../WebCastModel';
import { levelRow, settingNumber, skillRow } from './rows';

const highestViewerLevel = 149;
/** Milliseconds in which the gifts of a busy room are gathered before it asks who has given most. */
const gatheringTime = 2000;

/** Of the room that the player is in. */
const roomLevel = () => room().otherWebCastInfo?.live_level ?? room().webCastLv;
const hostId = () => room().otherWebCastInfo?.role_id ?? Global.role_id;

/** The streamer cheers for whatever the player gives, and for all that is finer than flowers. */
const isDelightful = ({ role_id, gift_id }: p_live_chat) =>
  role_id === Global.role_id || (goodsOfGift(gift_id)?.color ?? 0) > 2;

/** Makes the room feel watched: what its viewers say and give, and how the streamer takes it. */
export class RoomCrowd {
  private barrage = new Barrage(() => new danMuTips(), new ChangingLanes(laneHeights(14, 45)));
  private messages: MessageList;
  private combos: ComboCards;
  private bubble: SpeechBubble;
  private heads: ListOf<AudienceHeadItemRender>;
  /** The host whose crowd was on the screen last. */
  private shownHost = 0;
  /** A skill's barrage stands in for the usual one. */
  private onSkillDanMu = false;
  /** Gifts have come since it was last asked who has given most. */
  private hasNewGifts = false;
  /** When the streamer last reacted to a line. */
  private emojiTime: number;

  constructor(private view: PanelwebCastMain) {
    this.messages = new MessageList(view.msgList);
    this.combos = new ComboCards(view.comboView);
    this.bubble = new SpeechBubble(view.bubbleTips, view.bubbleTxt);
    this.heads = view.playerList as ListOf<AudienceHeadItemRender>;
    BaseItemRender.setListHandler(this.heads, AudienceHeadItemRender);
    this.emojiTime = view.timer.now;
    const bubbleTime = settingNumber('bubbleTime');
    if (bubbleTime) view.timer.every(bubbleTime * 1000, this, this.showBubbleTips);
  }

  onShow() {
    if (this.shownHost !== hostId()) {
      this.barrage.clear();
      this.combos.clear();
      this.bubble.hide();
      this.endSkillBarrage();
    }
    this.shownHost = hostId();
    this.initGiftItemInfo();
    this.getGiveRankInfo();
    this.updateGiveRankInfo();
    this.updateDanMuInfo();
  }

  onHide() {
    this.view.timer.stop(this, this.danMuLoop);
    this.view.timer.stop(this, this.getGiveRankInfo);
  }

  // What the server tells

  /** Without a line, more than one has changed, and all are read anew. */
  parseTips(line: p_live_chat | null | undefined, isMy: boolean) {
    if (shows().liveType) return;
    if (!line) return this.initGiftItemInfo();
    if (isMy !== this.view.isMyRoom) return;
    if (line.gift_id > 0) this.showGift(line);
    else this.addDanMuTips(line);
  }

  initAudienceList(guest?: p_live_guest | null, isMy?: boolean) {
    if (guest && isMy === this.view.isMyRoom) addPlayerTips(this.view, guest);
  }

  updateGiveRankInfo() {
    this.heads.array = frontRow(room().giveRankInfo);
  }

  private getGiveRankInfo() {
    this.hasNewGifts = false;
    getInstance(WebCastModel).m_live_give_rank_tos(hostId());
  }

  private initGiftItemInfo() {
    this.messages.fill(this.view.isMyRoom ? room().danMuList : room().otherDanMuList);
  }

  private showGift(gift: p_live_chat) {
    this.combos.showGiftComboTips(gift);
    this.view.giftBoxButton.setGiftBtnEffect();
    playGift(gift);
    if (isDelightful(gift)) this.view.streamer.actAtEase('cheer');
    if (gift.role_id > 0 && !this.hasNewGifts) {
      this.hasNewGifts = true;
      this.view.timer.after(gatheringTime, this, this.getGiveRankInfo);
    }
    this.messages.add(gift);
  }

  private addDanMuTips(data: p_live_chat) {
    const preset = presetOf(data);
    if (preset && preset.lv > roomLevel()) return;
    const line = this.barrage.take();
    line.setInfo(data);
    const to = Math.min(-710, -line.bg.width - line.bg.x);
    this.barrage.fly(line, { layer: this.view.barrageContainer, to, ms: MathUtil.rangeRandom(8000, 12000) });
    if (preset?.emoji) this.react(preset.emoji);
    this.messages.add(data);
  }

  // The made-up crowd

  /** Starts afresh, at the pace of the room's level. */
  updateDanMuInfo() {
    const level = roomLevel();
    const pause = levelRow(level)?.barrage_cd;
    const texts = textsOfType(LiveTextType.barrage).filter(({ lv }) => lv <= level);
    if (pause) this.view.timer.every(pause, this, this.danMuLoop, [texts]);
  }

  private danMuLoop(texts: live_text[]) {
    if (!this.onSkillDanMu) this.makeUpLine(texts);
  }

  private makeUpLine(texts: live_text[], sex?: Sex) {
    const text = oneOf(texts);
    if (text) this.addDanMuTips(madeUpLine({ chat_index: text.id }, highestViewerLevel, sex));
  }

  // The streamer

  private showBubbleTips(text = room().getLiveText(LiveTextType.bubble)?.text) {
    if (!text) return;
    this.bubble.say(text);
    this.view.streamer.actAtEase('talk');
  }

  /** Not to every line: the streamer would never stand still. */
  private react(clip: string) {
    const { now } = this.view.timer;
    if (now - this.emojiTime < (settingNumber('emojiTotal') + 1) * 1000) return;
    this.emojiTime = now;
    this.view.streamer.act(clip);
  }

  // Skills

  useSkillEffect({ type, sex, skill_effect }: m_live_skill_use_notify_toc) {
    if (type === SkillType.matchBarrage || type === SkillType.matchGift) return;
    const row = skill_effect && skillRow(skill_effect.skill_id);
    if (!row) return;
    this.showSkillEffect(row.effect_time, row, sex);
    this.showBubbleTips(row.talk_text[sex - 1] || undefined);
    this.view.streamer.act(row.emoji[sex - 1]);
  }

  /** `effectTime`: the milliseconds that are left of it. */
  showSkillEffect(effectTime: number, row: skill, sex: Sex) {
    if (row.type !== SkillType.barrage) return;
    this.onSkillDanMu = true;
    this.view.timer.another(effectTime, this, this.endSkillBarrage);
    this.view.timer.every(row.effect_cd, this, this.skillDanMuFrame, [textsOfType(row.live_text_id[sex - 1]), sex]);
  }

  private skillDanMuFrame(texts: live_text[], sex: Sex) {
    this.makeUpLine(texts, sex);
  }

  private endSkillBarrage() {
    this.onSkillDanMu = false;
    for (const step of [this.skillDanMuFrame, this.endSkillBarrage]) this.view.timer.stop(this, step);
  }
}
