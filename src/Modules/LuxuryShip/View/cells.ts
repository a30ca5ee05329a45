/** A yacht small on the pier, and large on the water. */

import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Label, type Sprite, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { Animator } from '../../Animation/Animator';
import { Thumbnail } from '../../Common/nodes/Thumbnail';
import type { LuxuryShipData } from '../LuxuryShipData';
import { marina } from '../LuxuryShipManager';

export class LuxuryShipItem extends Thumbnail<LuxuryShipData> {
  override setData(ship: LuxuryShipData, isSelected: boolean, index: number) {
    super.setData(ship, isSelected, index);
    this.frame.findChild<Label>('txt_desc').text = ship.shipCfg.lockTip;
  }

  protected looksOf({ id, shipCfg: { name, icon, grade } }: LuxuryShipData) {
    const flag = `LuxuryShip/ship_title_${marina().checkShipCanActive(id) ? 1 : 2}.png`;
    return { name, icon, quality: grade + 3, flag, hasRedPoint: marina().checkShipRedPoint(id) };
  }
}

type Effect = [animation: number, pivotY: number];

export class LuxuryShipImgItem extends BaseItemRender {
  /** By grade: behind the yacht, and before it. */
  static readonly COLOR2EFFECT: Partial<Record<number, [Effect, Effect]>> = {
    1: [
      [210, 159],
      [211, 275],
    ],
    2: [
      [208, 225],
      [209, 300],
    ],
  };

  data: LuxuryShipData | null = null;
  private playing: Effect[] | null = null;
  private readonly animators = [1, 2].map(n => {
    const animator = set(Animator.getAnimator(), { scaleX: 2, scaleY: 2, visible: false });
    return this.nodeItem.findChild<Sprite>(`box_content/aniNode${n}`).addChild(animator);
  });

  SetData(ship: LuxuryShipData) {
    if (ship !== this.data) loadPicture(this.nodeItem.findChild('box_content/img_curShipImg'), ship.shipCfg.img);
    this.data = ship;
    this.refreshEffect();
  }

  refreshEffect() {
    const effects = this.data?.pShip && LuxuryShipImgItem.COLOR2EFFECT[this.data.shipCfg.grade];
    for (const animator of this.animators) animator.visible = !!effects;
    if (!effects || effects === this.playing) return;
    this.playing = effects;
    for (const [i, [animation, pivotY]] of effects.entries()) {
      this.animators[i].showActionById(animation);
      this.animators[i].pivotY = pivotY;
    }
  }

  override onDispose() {
    for (const animator of this.animators) animator.destroy();
  }
}
