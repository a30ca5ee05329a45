/*
 * Shows and animates the gift boxes of the production screen and opens their panels. The share box
 * passes through stages: an arrival effect plays once, its completion starts a looping shine, and
 * a tap plays an opening burst. The level boxes know only the shine, which follows their
 * visibility. The screen's own nodes are used throughout, and this class adds effects to them.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import type { Picture } from '../../../engine';
import { Animator } from '../../Animation/Animator';
import { growth } from '../../GrowSys/GrowSysManager';
import { ShareManager } from '../../Share/ShareManager';
import { PanelGift } from '../../Share/View/PanelGift';
import { PanelLevelBox } from '../../Share/View/PanelLevelBox';
import { LoopingFx } from './LoopingFx';
import type { PanelOrderProduct } from './PanelOrderProduct';

/** Rows of `Animation`. */
const arriving = 151;
const waiting = 152;
const opening = 153;

/**
 * Read anew at each call, because the list can change between a refresh and a tap.
 */
const boxCount = () => growth().getLevelBoxList().length;

/** The presents above the employee list: one for sharing, two for levels. */
export class GiftBoxes {
  private readonly arrival = Animator.getAnimator(null, false);
  private readonly burst = Animator.getAnimator(null, false);
  private readonly shine: LoopingFx;
  private readonly levelBoxes: { box: Picture; shine: LoopingFx }[];

  constructor(private readonly screen: PanelOrderProduct) {
    screen.e0.addChild(this.arrival.on('complete', this, this.onArrived));
    screen.e2.addChild(this.burst.on('complete', this, () => end(this.burst)));
    this.shine = new LoopingFx(waiting, screen.e1);
    screen.shareBtn.on('click', this, this.shareHd);
    this.levelBoxes = [screen.levelBox1, screen.levelBox2].map(box => ({
      box: box.on('click', this, this.onLevelBoxClick),
      shine: new LoopingFx(waiting, box, { pivotX: 47, pivotY: 47, x: 49, y: 46, scaleX: 2, scaleY: 2 }),
    }));
  }

  standAbove(listY: number) {
    const { shareBtn, levelBox1, levelBox2 } = this.screen;
    // A list at 600 puts the share box and the first level box at 450, and the second level box at
    // 429.
    shareBtn.y = levelBox1.y = listY - 150;
    levelBox2.y = levelBox1.y - 21;
  }

  rest() {
    // The boxes themselves stay visible; only their effects end.
    this.endShareEffects();
    for (const { shine } of this.levelBoxes) shine.show(false);
  }

  EventKey_showShareCB() {
    showBox(this.screen.shareBtn, ShareManager.showBtn, 'box');
    if (ShareManager.showBtn) playOnce(this.arrival, arriving);
    else this.endShareEffects();
  }

  onLevelBoxRefresh() {
    for (const [index, { box, shine }] of this.levelBoxes.entries()) {
      // One level box to collect shows only the first picture; two or more show both.
      showBox(box, index < boxCount(), index ? 'box2' : 'box');
      shine.show(box.visible);
    }
  }

  private onArrived() {
    // If the effects were ended in the meantime the arrival is hidden, and a late completion must
    // not start the shine.
    if (this.arrival.visible) this.shine.show(true);
    end(this.arrival);
  }

  private endShareEffects() {
    end(this.arrival);
    end(this.burst);
    this.shine.show(false);
  }

  private shareHd() {
    playOnce(this.burst, opening);
    views().popView(PanelGift);
  }

  private onLevelBoxClick() {
    // The list may have been emptied since the last refresh; then a tap opens nothing.
    if (boxCount()) views().popView(PanelLevelBox);
  }
}

function showBox(box: Picture, isShow: boolean, picture: string) {
  box.visible = isShow;
  // The picture is loaded at the first showing only, so a box that stays hidden costs no download.
  if (isShow && !box.skin) loadPicture(box, `res/Image/Order/${picture}.png`);
}

function playOnce(effect: Animator, row: number) {
  effect.visible = true;
  effect.showActionById(row, false);
}

function end(effect: Animator) {
  // Stopping and hiding go together, since the visibility also tells onArrived whether the arrival
  // still counts.
  effect.stop();
  effect.visible = false;
}
