/*
 * Shows one dropped item as icon, name and light, all inside an inner node that a sequence moves
 * up and down. The constructor only lays the parts out; setData fills them from the item's
 * configuration and starts the motion.
 */
import { loadPicture } from '../../../../Core/Loader/ImgLoader';
import { Label, Picture, Sequence, Sprite, set } from '../../../../engine';
import { Animator } from '../../../Animation/Animator';
import { CommonEnum } from '../../../Common/CommonEnum';
import { MathUtil } from '../../../Common/MathUtil';
import { bag } from '../../../Package/PackageManager';
import { banquets } from '../../BossManager';
import { shape } from '../../pool/shape';

const bobTime = () => MathUtil.Random(600, 800);

/** An award that lies on the floor, and bobs in the light of its quality. */
export class BossDropItem extends Sprite {
  /**
   * The bobbing moves this inner node, so the position of the item itself stays free for whoever
   * places it or lets it fly.
   */
  readonly node = this.addChild(new Sprite());
  readonly colorEffect = this.node.addChild(Animator.getAnimator());
  readonly img_item = this.node.addChild(new Picture());
  private readonly nameBed = this.node.addChild(new Picture('Boss/dropName.png'));
  readonly txt_name = this.node.addChild(new Label());
  /**
   * Each half of the motion draws its own duration, so several drops do not bob in step.
   */
  private readonly tl = new Sequence().to(this.node, { y: -10 }, bobTime()).to(this.node, { y: 0 }, bobTime());

  constructor() {
    super();
    shape(this.colorEffect, [50, 50], null, [2, 2]);
    set(this.img_item, { anchorX: 0.5, anchorY: 0.5, scaleX: 0.5, scaleY: 0.5 });
    shape(this.nameBed, null, [-54, -53]);
    const lettering = { stroke: 2, strokeColor: '#101010', fontSize: 20, align: 'center' };
    set(this.txt_name, { width: 100, pivotX: 50, y: -50 }, lettering);
  }

  setData(itemId: number) {
    const goods = bag().GetGeneralBaseCfg(itemId);
    // An unknown item id leaves the drop without icon and name, and it does not bob.
    if (!goods) return;
    this.colorEffect.showActionById(banquets().getDropEffectByColor(goods.color));
    loadPicture(this.img_item, goods.icon);
    this.txt_name.text = goods.name;
    this.txt_name.color = CommonEnum.getColorStr(goods.color);
    this.tl.play(true);
  }

  override destroy() {
    this.tl.destroy();
    super.destroy();
  }
}
