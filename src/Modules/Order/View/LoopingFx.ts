import { type Sprite, set } from '../../../engine';
import { Animator } from '../../Animation/Animator';

type Placing = Partial<Pick<Sprite, 'x' | 'y' | 'pivotX' | 'pivotY' | 'scaleX' | 'scaleY'>>;

/** A row of `Animation` that is switched on and off. It is made when it first shows, and ends with its parent. */
export class LoopingFx {
  private anim: Animator | null = null;

  constructor(
    private readonly row: number,
    private readonly parent: Sprite,
    private readonly placing: Placing = {},
  ) {}

  show(isShow: boolean) {
    if (isShow) this.anim ??= this.create();
    if (!this.anim) return;
    this.anim.visible = isShow;
    if (isShow) this.anim.play();
    else this.anim.stop();
  }

  private create() {
    const anim = this.parent.addChild(set(Animator.getAnimator(null, false), this.placing));
    // It may have been switched off while it loaded.
    anim.showActionById(this.row, true, () => anim.visible || anim.stop());
    return anim;
  }
}
