import type { SkeletonPlayer } from '../../../engine';
import type { PanelwebCastMain } from '../View/PanelwebCastMain';
import { room } from '../WebCastManager';

const barWidth = 86;
const burst = 'play1';

const isBursting = ({ clips, clipIndex }: SkeletonPlayer) => clips[clipIndex] === burst;

function restingClip() {
  if (!room().storage) return 'idle';
  return room().isBoxWorthCollecting ? 'play3' : 'play2';
}

/** The box in which the room's gifts gather: the fuller, the livelier, and each new gift makes it burst. */
export class GiftBoxButton {
  private effects: SkeletonPlayer[];

  constructor(private view: PanelwebCastMain) {
    this.effects = [view.giftEffect1, view.giftEffect2];
    view.giftEffect1.load('res/DragonBones/Effect/liwuxiang_1.sk', () => this.rest());
    view.giftEffect2.load('res/DragonBones/Effect/liwuxiang_2.sk', () => this.rest());
    for (const effect of this.effects) effect.on('complete', this, this.actionComplete, [effect]);
  }

  refresh() {
    const { storage, boxCapacity, boxFill } = room();
    this.view.giftNumTxt.text = `${storage}/${boxCapacity}`;
    this.view.giftBar.width = boxFill * barWidth;
    // News often follows a gift at once; its burst ends by itself.
    if (!this.effects.some(isBursting)) this.rest();
  }

  setGiftBtnEffect() {
    for (const effect of this.effects) effect.play(burst);
  }

  private actionComplete(effect: SkeletonPlayer) {
    if (isBursting(effect)) this.rest();
  }

  private rest() {
    for (const effect of this.effects) effect.play(restingClip());
  }
}
