import { getInstance, tell } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { fadeIn } from '../../../Core/View/motion';
import { Picture, SkeletonPlayer, set } from '../../../engine';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { guide } from '../../Guide/GuideManager';
import { PlayerManager } from '../../Player/PlayerManager';
import { sounds } from '../../Sound/SoundManager';
import { cards } from '../CardManager';
import { revealTurnsAt } from '../enums';
import { portrait } from './looks';

const heartbeat = 301;
const fanfare = 104;
const qualityMarks = [1, 2, 3, 4];

/** A card trembles face down, turns, and a new streamer steps out of it. The last one stays until the player goes on. */
export class CardNewRoleView extends ui.Card.PanelNewCardUI {
  dragon: SkeletonPlayer | null = null;
  curCardId = 0;
  /** By slot: unseen, they keep loaded what the skeleton wears. */
  private holders = new Map<string, Picture>();

  override onShow() {
    const player = this.cardStage.addChild(new SkeletonPlayer());
    set(player, { x: 360, y: 640, visible: false });
    player.load('res/DragonBones/Huode/renwuhuode.sk', () => this.parseComplete(player));
    this.curCardId = cards().GetShowCardId();
    this.closeBtn.on('click', this, this.NextStep);
    fadeIn(this.closeBtn, revealTurnsAt);
    this.living.play(0, true);
  }

  override onDispose() {
    getInstance(PlayerManager).ShowNextPop();
  }

  parseComplete(player: SkeletonPlayer) {
    player.stop();
    this.dragon = player;
    this.ShowNextCard();
    player.on('stopped', this, this.onDragonComplete);
  }

  ShowNextCard() {
    const { dragon, curCardId } = this;
    const row = curCardId > 0 && cards().GetCardConfig(curCardId);
    if (!dragon || !row) return;
    dragon.visible = false;
    this.wear('hero', portrait(row.bigImg), () => {
      dragon.visible = true;
      dragon.play(0, false);
      this.SetData(curCardId);
      this.playSound(heartbeat);
      this.timer.after(revealTurnsAt, this, this.playSound, [fanfare]);
    });
  }

  SetData(cardId: number) {
    const row = cards().GetCardConfig(cardId);
    if (!row) return;
    this.wear('namePic', portrait(row.name_icon));
    this.wear('desc', portrait(row.desc_icon));
    this.wear('setting', `res/Image/Card/setting_${cardId}.jpg`);
    for (const n of qualityMarks) this.dragon?.setSlotSkin(`pingji_0${n}`, `pz${n}_${row.quality}`);
    cards().ShareNewCardId = cardId;
  }

  onDragonComplete() {
    if (cards().ShowCardList.length) this.timer.afterFrames(1, this, this.takeNextCard);
  }

  NextStep() {
    this.ClosePanel();
  }

  ClosePanel() {
    const { curCardId } = this;
    const manager = cards();
    manager.ShowCardList = [];
    this.close();
    tell(CommonEnum.EventKey_CloseNewCard);
    if (manager.IsShowNewCardGuid) guide().onGetNewCard();
    // While it is closed and kept, the HUD belongs to another screen.
    if (!manager.PanelCardView?.IsActive()) return;
    manager.JumpCardId = curCardId;
    manager.PanelCardView.onShow();
    manager.JumpCardId = 0;
  }

  private takeNextCard() {
    this.curCardId = cards().GetShowCardId();
    this.ShowNextCard();
  }

  /** The slot is empty until the picture is there, and stays so if it never comes. */
  private wear(slot: string, path: string, done?: () => void) {
    const holder = this.holders.get(slot) ?? this.addChild(new Picture());
    holder.visible = false;
    this.holders.set(slot, holder);
    this.dragon?.setSlotPicture(slot, null);
    loadPicture(holder, path, () => {
      this.dragon?.setSlotPicture(slot, holder.texture);
      done?.();
    });
  }

  private playSound(type: number) {
    sounds().PlaySound(type);
  }
}
