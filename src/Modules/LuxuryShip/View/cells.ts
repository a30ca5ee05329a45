/** A yacht small on the pier, and large on the water. */
import type { Box, Picture, Sprite } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { Animator } from '../../Animation/Animator';
import { showPicture } from '../../LuxuryCar/View/pieces';
import type { LuxuryShipData } from '../LuxuryShipData';
import { marina } from './pieces';

const poses = {
  chosen: { scale: 1, flag: { x: -2, y: 30 } },
  other: { scale: 0.83, flag: { x: 6, y: 48 } },
};

export class LuxuryShipItem {
  private ship: LuxuryShipData | null = null;
  private index = 0;
  private readonly frame: Picture;
  private readonly flag: Picture;

  constructor(
    private readonly cell: Box,
    onClick: (item: LuxuryShipItem) => void,
  ) {
    this.frame = cell.findChild('img_bg');
    this.flag = cell.findChild('img_flag');
    cell.on('click', this, () => onClick(this));
  }

  setData(ship: LuxuryShipData, isSelected: boolean, index: number) {
    const { cell, frame, flag } = this;
    this.index = index;
    if (ship !== this.ship) this.showShip(ship);
    flag.visible = frame.findChild('txt_desc').visible = ship.isLock;
    flag.skin = `LuxuryShip/ship_title_${marina().checkShipCanActive(ship.id) ? 1 : 2}.png`;
    cell.findChild('img_redPoint').visible = marina().checkShipRedPoint(ship.id);
    const pose = isSelected ? poses.chosen : poses.other;
    frame.scaleX = frame.scaleY = pose.scale;
    Object.assign(flag, pose.flag);
  }

  getIndex() {
    return this.index;
  }

  private showShip(ship: LuxuryShipData) {
    this.ship = ship;
    const { grade, icon, name, lockTip } = ship.shipCfg;
    this.frame.skin = `Common/k_${grade + 3}.png`;
    showPicture(this.frame.findChild('img_icon'), icon);
    this.frame.findChild('txt_desc').text = lockTip;
    this.cell.findChild('txt_name').text = name;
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
    const animator = Object.assign(Animator.getAnimator(), { scaleX: 2, scaleY: 2, visible: false });
    return this.nodeItem.findChild<Sprite>(`box_content/aniNode${n}`).addChild(animator);
  });

  SetData(ship: LuxuryShipData) {
    if (ship !== this.data) showPicture(this.nodeItem.findChild('box_content/img_curShipImg'), ship.shipCfg.img);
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
