import { type Sprite, set } from '../../engine';
import { Animator } from '../Animation/Animator';

type Place = Partial<Pick<Sprite, 'x' | 'y' | 'pivotX' | 'pivotY'>>;

interface EffectLook extends Place {
  /** Its row of `Animation`. */
  id: number;
  scale?: number;
  loop?: boolean;
  /** Its place among the children of its parent; by default the top. */
  depth?: number;
}

/** A frame animation that loads when it first plays, and ends with its parent. */
export class Effect {
  private made: Animator | null = null;

  constructor(
    private parent: Sprite,
    private look: EffectLook,
  ) {}

  get node(): Animator {
    if (this.made) return this.made;
    const { x = 0, y = 0, pivotX = 0, pivotY = 0, scale = 1, depth = this.parent.children.length } = this.look;
    const values = { x, y, pivotX, pivotY, scaleX: scale, scaleY: scale, mouseEnabled: false, visible: false };
    this.made = this.parent.addChildAt(set(new Animator(), values), depth);
    return this.made;
  }

  /** Each time it is shown, it plays from its first frame. */
  show(isShow: boolean) {
    if (isShow) this.node.showActionById(this.look.id, this.look.loop ?? false);
    else this.made?.stop();
    if (this.made) this.made.visible = isShow;
  }
}
