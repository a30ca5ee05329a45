import { Picture, Sprite } from '../../../engine';

const size = 104;
const iconPlace = { x: size / 2, y: size / 2, width: 88, height: 88, anchorX: 0.5, anchorY: 0.5 };

/** An icon on a round plate. */
export class SkillItem {
  readonly spRoot = new Sprite();
  readonly imgBg = this.add({ name: 'Bg', skin: 'Common/common2_043.png', width: size, height: size });
  readonly imgSkill = this.add({ name: 'ImgItem', ...iconPlace });

  constructor(parent: Sprite) {
    parent.addChild(Object.assign(this.spRoot, { width: size, height: size }));
  }

  private add(look: Partial<Picture>): Picture {
    return this.spRoot.addChild(Object.assign(new Picture(), look));
  }
}
