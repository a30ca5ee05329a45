import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { Picture, type Sprite, set, Tween } from '../../../engine';
import type { WeekAct_CruiseItems } from '../../Config/Tables';
import { bag } from '../../Package/PackageManager';
import { Effect } from '../Effect';

const iconLift = 32;
const takenByPassing = 2;
const pulseTime = 1000;

const centred = () => set(new Picture(), { anchorX: 0.5, anchorY: 0.5 });

/** A field of the cruise's board, with the item that lies on it. The code calls fields "grids". */
export class PathItem {
  cfg: WeekAct_CruiseItems | null = null;
  readonly img = centred();
  readonly imgBgFront = centred();
  private animDesPath: Effect;

  /** The icon goes into `itemLayer`, above all fields. */
  constructor(
    private node: Sprite,
    readonly gridID: number,
    itemLayer: Sprite,
  ) {
    const { skin, x, y } = node.children[0] as Picture;
    const tone = ['1', '2'].find(digit => skin.includes(digit)) ?? '3';
    node.addChild(set(this.imgBgFront, { skin: `Activity/event_brick_${tone}l.png`, x, y, visible: false }));
    const scale = gridID ? 0.8 : 1.3;
    itemLayer.addChild(set(this.img, { x: node.x, y: node.y - iconLift, scaleX: scale, scaleY: scale }));
    this.animDesPath = new Effect(node, { id: 258, loop: true, scale: 2.5, x: -207, y: -243, depth: 2 });
  }

  /** Where the role stands here. The board lies at the stage's origin. */
  get GlobalRolePos() {
    return { x: this.node.x, y: this.node.y };
  }

  get iconPath() {
    return (this.cfg && bag().GetGeneralBaseCfg(this.cfg.typeID)?.icon) ?? '';
  }

  SetData(cfg: WeekAct_CruiseItems | null) {
    this.cfg = cfg;
    this.img.visible = !!cfg;
    loadPicture(this.img, this.iconPath);
  }

  /** The icon rides on the waves; `swell` runs from −1 to 1. */
  float(swell: number) {
    this.img.y = this.node.y - iconLift + 3 * swell;
  }

  WalkPass() {
    if (this.cfg?.getType === takenByPassing) this.img.visible = false;
  }

  /** The role has come to stand here. */
  WalkEnd() {
    this.img.visible = false;
    this.StandAnim(true);
  }

  StandAnim(start: boolean) {
    Tween.stopAll(this.imgBgFront);
    this.imgBgFront.visible = start;
    if (start) this.AlphaAnimEnd();
  }

  ShowDesAnim(isShow: boolean) {
    this.animDesPath.show(isShow);
  }

  private AlphaAnimEnd() {
    const glow = this.imgBgFront;
    Tween.to(glow, { alpha: glow.alpha < 0.5 ? 1 : 0 }, pulseTime, { done: () => this.AlphaAnimEnd() });
  }
}
