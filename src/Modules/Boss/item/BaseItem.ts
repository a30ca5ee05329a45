/*
 * Ties a fight unit to what is drawn for it in a place node. The constructor finds the node's
 * named children and builds the name plate and the row of skeletons. Subclasses listen to the unit
 * through `registerAction` and react with the protected helpers for turning, speaking and flying
 * numbers. `destroy` takes back those subscriptions and ends the timers, while the unit itself is
 * left alone.
 */
import { type Picture, type Point, type Sprite, Timers } from '../../../engine';
import { Animator } from '../../Animation/Animator';
import type { BaseUnitCls } from '../cls/BaseUnitCls';
import type { ActionListener, UnitAction } from '../cls/UnitAction';
import { type BossFontType, DamageTxtPool } from '../pool/DamageTxtPool';
import { DialogPool } from '../pool/DialogPool';
import { type Pair, shape } from '../pool/shape';
import type { ISkill } from '../skill/ISkill';
import { faceLook } from './enums';
import { ModelItem } from './ModelItem';
import { TitleComp } from './TitleComp';

/** A subscription that was made through a figure. */
interface ActionFunc {
  action: UnitAction;
  caller: unknown;
  listener: Function;
}

/** The figure of a unit: skeletons and a name plate in a place node of the scene, which lies at its feet. */
export abstract class BaseItem<Unit extends BaseUnitCls = BaseUnitCls> implements ISkill {
  readonly roleNode: Sprite;
  readonly img_targetFlag: Picture;
  readonly titleComp: TitleComp;
  readonly modelItem: ModelItem;

  protected readonly timer = new Timers();
  private readonly actionList: ActionFunc[] = [];

  constructor(
    readonly unit: Unit,
    readonly node: Sprite,
    scale: number,
  ) {
    this.roleNode = node.findChild('roleItem');
    this.img_targetFlag = this.roleNode.findChild('img_targetFlag');
    this.img_targetFlag.visible = false;
    // `isMe` is read while this base constructor runs, so an override must not rely on fields of
    // its subclass, which aren't set yet.
    this.roleNode.findChild<Sprite>('img_ownRing').visible = this.isMe;
    this.titleComp = new TitleComp(this.roleNode.findChild('titleNode'));
    this.modelItem = new ModelItem(this.roleNode.findChild('modelNode'), scale);
    this.modelItem.clickHandler = () => this.onItemClick();
  }

  abstract onItemClick(): void;
  abstract playSKAni(index: number, actionName: string, duration: number): void;

  get isMe(): boolean {
    return false;
  }

  get id() {
    return this.unit.id;
  }

  get placeId() {
    return this.unit.placeId;
  }

  get width() {
    return this.modelItem.width;
  }

  get height() {
    return this.modelItem.height;
  }

  get offset() {
    return this.modelItem.offset;
  }

  get faceTo() {
    return this.modelItem.faceTo;
  }
  set faceTo(value: faceLook) {
    this.modelItem.faceTo = value;
  }

  /** Listens to the unit for as long as this figure lives. */
  registerAction<A extends UnitAction, C>(action: A, caller: C, listener: ActionListener<A, C>, args?: [number]) {
    this.unit.registerAction(action, caller, listener, args);
    this.actionList.push({ action, caller, listener });
  }

  setTarget(isShow: boolean) {
    this.img_targetFlag.visible = isShow;
    this.titleComp.setTargetVisible(isShow);
  }

  setVisible(isVisible: boolean) {
    this.node.visible = isVisible;
  }

  getSKPos(index: number): Point | null {
    const point = this.modelItem.getSkPos(index);
    if (!point) return null;
    // `getSkPos` makes a new point, so it can be shifted in place. With scale 1 and two skeletons
    // the second has x 70 and the offset is 30, so a node at x 500 gives 540.
    point.x += this.node.x - this.offset;
    point.y += this.node.y;
    return point;
  }

  /** Plays an `Animation` once on a skeleton, counted from 1. */
  addEffect(index: number, effectId: number, duration: number, pivot?: Pair, [x, y]: Pair = [0, 0], scale?: Pair) {
    const point = this.modelItem.getSkPos(index - 1);
    if (!point) return;
    const effect = this.roleNode.addChild(Animator.showEffectById(effectId, false));
    // The effect is a child of `roleNode`, so unlike in `getSKPos` the place node's own position
    // isn't added.
    shape(effect, pivot, [point.x - this.offset + x, point.y + y], scale);
    effect.timer.after(duration, effect, effect.destroy);
  }

  /** The place node stays, for whoever comes next. */
  destroy() {
    this.titleComp.destroy();
    this.timer.end();
    // `splice(0)` empties the list as it hands it over, so a subscription is taken off once. The
    // unit gets the same action, caller and listener as on registering.
    for (const { action, caller, listener } of this.actionList.splice(0)) {
      this.unit.unRegisterAction(action, caller, listener);
    }
    this.modelItem.destroy();
    // The loop runs over a copy, so it skips no child if destroying one shortens the list.
    for (const child of this.node.children.slice()) child.destroy();
  }

  protected turnTo(other: BaseItem) {
    this.faceTo = this.node.x > other.node.x ? faceLook.left : faceLook.right;
  }

  /**
   * `line` is called only when the draw succeeds. A chance of 0 never passes and 1 always does.
   */
  protected maybeSay(chance: number, line: () => string | null) {
    if (Math.random() >= chance) return;
    const { node } = this;
    const { x, y } = this.roleNode.findChild<Sprite>('titleNode');
    // A function rather than a fixed pair, so each call reads where the node is at that moment.
    const spot = (): Pair => [node.x + x, node.y + y];
    DialogPool.instance?.showDialog(line() ?? '', this.faceTo === faceLook.left, spot, this.titleComp.names);
  }

  /** `lift`: how far above the feet it starts. */
  protected flyNumber(change: number, font: BossFontType, lift: number) {
    DamageTxtPool.instance?.showDamageTxt(change, font, this.node.x - 75, this.node.y - lift);
  }
}
