import { Picture, Sprite, set } from '../../../engine';

const size = 104;
const plate = { name: 'Bg', skin: 'Common/common2_043.png', width: size, height: size };
const icon = { name: 'ImgItem', x: size / 2, y: size / 2, width: 88, height: 88, anchorX: 0.5, anchorY: 0.5 };

/** An icon on a round plate. */
export class SkillItem {
  spRoot = set(new Sprite(), { width: size, height: size });

  constructor(parent: Sprite) {
    for (const look of [plate, icon]) this.spRoot.addChild(set(new Picture(), look));
    parent.addChild(this.spRoot);
  }

  /** Takes a node of a layout in place of its own. */
  Init(sp: Sprite): this {
    this.spRoot = sp;
    return this;
  }

  get imgBg() {
    return this.spRoot.findChild<Picture>(plate.name);
  }

  get imgSkill() {
    return this.spRoot.findChild<Picture>(icon.name);
  }
}
