import type { BaseView } from '../../../Core/View/BaseView';
import { popIn } from '../../../Core/View/motion';
import { type Box, type LayoutNode, type List, pointer, type Sprite, set, type Timeline, Tween } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { Animator } from '../../Animation/Animator';
import { fitList } from '../../Common/lists/fitList';
import type { p_awards } from '../../Net/Proto';
import { mergedAwards } from '../../Package/mergedAwards';
import type { CommonItem } from '../../Package/View/CommonItem';
import { Tips } from '../Tips';

/** Rows of `Animation`. */
const glow = 190;
const burst = 191;
const burstTime = 500;
const columns = 5;
const boundItem = 10;
/** A pop-up that is higher than this is scaled down to it. */
const room = 1080;

interface Nodes {
  imgBlackMask: Sprite;
  awardList: List;
  imgBg: Sprite;
  textTitle: Sprite;
  /** They hold the burst and the glow of the title. */
  box: Sprite;
  box2: Sprite;
  panel: Box;
  /** The rays behind the title. */
  turning: Timeline;
  /** Confetti. */
  popping: Timeline;
}

/**
 * A pop-up of awards: a title that bursts in, and a grid of items that arrive one after the other. The items are
 * handed in, since a base class can't import what leads back to its subclasses.
 */
export function showsAwards<T extends new (...args: any[]) => BaseView & Nodes>(Base: T, makeItem: () => CommonItem) {
  return class extends Base {
    declare awardList: List<p_awards>;

    bgHeight = this.imgBg.height;
    ani: Animator | null = null;
    ani2: Animator | null = null;

    constructor(...args: any[]) {
      super(...args);
      BaseItemRender.setListHandler(this.awardList, (cell, award, index) => this.OnRender(cell, award, index));
    }

    /** A tap on the dark closes it, unless the finger was on its way before anybody could see the goods. */
    closeBy(close: () => void) {
      this.imgBlackMask.on('click', this, () => {
        if (!pointer.isAheadOf(this)) close.call(this);
      });
    }

    /** Fits the list and its background to the number of awards. */
    SetAwardData(awards: p_awards[]) {
      const { awardList, imgBg, panel } = this;
      const firstRow = (awardList.itemRender as LayoutNode).props.height;
      awardList.array = mergedAwards(awards);
      fitList(awardList, columns);
      imgBg.height = this.bgHeight + Math.max(0, awardList.height - firstRow);
      awardList.anchorX = 0.5;
      awardList.x = 360;
      panel.height = imgBg.y + imgBg.height;
      panel.scaleX = panel.scaleY = Math.min(1, room / panel.height);
    }

    OnRender(cell: Sprite, { id, count, type }: p_awards, index: number) {
      let item = cell.childIfAny<CommonItem>('CommonItem');
      if (!item) {
        cell.removeChildren();
        item = cell.addChild(makeItem());
        set(item, { name: 'CommonItem', anchorX: 0.5, anchorY: 0.5, x: cell.width / 2, y: cell.height / 2 });
      }
      item.setDataByTypeId(id, count, false, type === boundItem);
      item.arrive();
      popIn(item, index * Math.min(40, 400 / this.awardList.array.length));
    }

    startEffects() {
      pointer.noteArrival(this);
      const { textTitle } = this;
      textTitle.scaleX = textTitle.scaleY = 0.6;
      Tween.to(textTitle, { scaleX: 1, scaleY: 1 }, 500, { ease: 'backInOut' });
      this.ani = replay(this.ani, burst, false, this.box);
      this.ani2 = replay(this.ani2, glow, true, this.box2);
      this.timer.after(burstTime, this, this.endBurst);
      this.turning.play(0, true);
      this.popping.play();
      Tips.standAsideFor(this);
    }

    endEffects() {
      this.timer.stopAll(this);
      for (const effect of [this.ani, this.ani2]) end(effect);
      this.turning.stop();
      this.popping.stop();
    }

    private endBurst() {
      end(this.ani);
    }
  };
}

function replay(effect: Animator | null, id: number, loop: boolean, holder: Sprite): Animator {
  if (!effect) return holder.addChild(Animator.showEffectById(id, loop, null, false));
  effect.play(0, loop);
  effect.visible = true;
  return effect;
}

function end(effect: Animator | null) {
  if (!effect) return;
  effect.stop();
  effect.visible = false;
}
