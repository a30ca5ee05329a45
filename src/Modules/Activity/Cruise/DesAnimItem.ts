/*
 * Plays a short scene in two steps: the item flies over a background effect, then a second effect
 * takes the place of both.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Picture, type Sprite, set, Tween } from '../../../engine';
import { Effect } from '../Effect';

const flightTime = 700;

/** At the goal of the cruise its item flies up, and bursts. */
export class DesAnimItem {
  private imgItem: Picture;
  private animBg: Effect;
  private animEnd: Effect;

  constructor(private node: Sprite) {
    this.imgItem = node.findChild('ImgItem');
    this.animBg = new Effect(node, { id: 259, scale: 2.5, x: -149, y: -269, depth: 0 });
    this.animEnd = new Effect(node, { id: 257, scale: 2.5, x: -157, y: -377 });
  }

  /**
   * Can be called in the middle of a flight. Stopping the tween first keeps the old flight's end
   * from hiding the item of the new one. The icon is put back to its start because the last flight
   * left it moved and enlarged.
   */
  ShowAnim(isShow: boolean, itemPath = '') {
    const { imgItem } = this;
    Tween.stopAll(imgItem);
    this.animBg.show(isShow);
    this.animEnd.show(false);
    this.node.visible = imgItem.visible = isShow;
    if (!isShow) return;
    loadPicture(imgItem, itemPath);
    set(imgItem, { x: 0, y: 0, scaleX: 1, scaleY: 1 });
    Tween.to(imgItem, { x: 122, y: -113, scaleX: 1.2, scaleY: 1.2 }, flightTime, { done: () => this.AnimMoveEnd() });
  }

  private AnimMoveEnd() {
    this.animEnd.show(true);
    this.animBg.show(false);
    this.imgItem.visible = false;
  }
}
