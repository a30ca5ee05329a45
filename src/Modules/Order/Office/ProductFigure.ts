/*
 * Shows the product picture with its lift, drops it in when a monster arrives and makes it flinch
 * when clicked. The constructor notes the rest positions and the scale, and resets, the drop's
 * target and the reactions are worked out from them. `arrive` either starts the timed entrance or
 * puts the picture in place at once. Both ways announce EventOrderMonsterHpUpdate, and both choose
 * the reaction that ProductShowClickAnim plays next.
 */
import { getInstance, tell } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { clock, type Picture, Point, Sequence, type Sprite, set, Tween } from '../../../engine';
import { TimeSequenceManager } from '../../../Manager/TimeSequenceManager';
import { EnumOrderAnimType } from '../enums';
import { EventOrderMonsterHpUpdate } from '../events';
import { orders } from '../OrderManager';
import type { OfficeEffects } from './OfficeEffects';
import type { Spot } from './places';

type Pose = { scaleX?: number; scaleY?: number; rotation?: number };

/** How a product takes a hit, and for how long it takes no other. Each ends in the rest pose, as fast as it began. */
const reactions: { busy: number; poses: [Pose, ms: number][] }[] = [
  { busy: 100, poses: [[{ scaleX: 1.1, scaleY: 1.1 }, 50]] },
  { busy: 100, poses: [[{ scaleY: 1.1 }, 50]] },
  { busy: 100, poses: [[{ scaleX: 1.1 }, 50]] },
  {
    busy: 500,
    poses: [
      [{ rotation: 10 }, 125],
      [{ rotation: -10 }, 250],
    ],
  },
  { busy: 500, poses: [[{ scaleY: 0.8 }, 125]] },
  { busy: 100, poses: [[{ scaleY: 0.8 }, 50]] },
];
const squash = reactions.length - 1;

const spotOf = ({ x, y }: Spot): Spot => ({ x, y });

/** The product on its lift. */
export class ProductFigure {
  /** On the stage, when it was last looked up. */
  globalPos: Point;
  readonly lift: Picture;
  private readonly node: Sprite;
  private readonly picture: Picture;
  private readonly home: { node: Spot; picture: Spot; lift: Spot; scale: number };
  private readonly reaction = new Sequence();
  private _clickProductAnimType: number | null = null;
  private _clickProductAnimEndTime = 0;
  /**
   * The drop is over about 100 ms in, so the hit points are announced, at 510 ms, only after it.
   */
  private readonly _timeSeqShowOrder = getInstance(TimeSequenceManager)
    .CreateTimeSequence()
    .AddTimeNodeMilSecond(0, () => this.dropIn())
    .AddTimeNodeMilSecond(510, () => tell(EventOrderMonsterHpUpdate));

  constructor(
    root: Sprite,
    private readonly effects: OfficeEffects,
  ) {
    const node = root.findChild('ProductNode');
    [this.node, this.picture, this.lift] = [node, node.findChild('ImageProduct'), root.findChild('ImageLift')];
    this.home = { node: spotOf(node), picture: spotOf(this.picture), lift: spotOf(this.lift), scale: node.scaleX };
    this.locate();
  }

  locate() {
    this.globalPos = this.node.parent.toStage(new Point(this.home.node.x, this.home.node.y));
  }

  reset() {
    this.SetProductImgBg();
    set(this.node, this.home.node, { visible: true });
    set(this.lift, this.home.lift);
  }

  arrive(showChangeAnim: boolean) {
    this._timeSeqShowOrder.RemoveTimer();
    if (showChangeAnim) this._timeSeqShowOrder.StartTimer();
    else {
      // A drop that still runs would go on moving the picture after it has been placed.
      Tween.stopAll(this.picture);
      this.showAt({ x: this.picture.x, y: this.home.picture.y });
      tell(EventOrderMonsterHpUpdate);
    }
    this.ChangeClickProductAnimType();
  }

  SetProductImgBg(path = orders().MonsterData?.OrderImgPath) {
    // Without a monster there is no path, and the picture stays as it is.
    if (path === undefined || this.picture.destroyed) return;
    loadPicture(this.picture, path);
    this.picture.rotation = 0;
  }

  ProductShowClickAnim() {
    if (this._clickProductAnimEndTime > clock.now || orders().records.isAnimating) return;
    // Kind 6 and an unset kind both end up at index 5, the last entry.
    const { busy, poses } = reactions[Math.min(this._clickProductAnimType ?? squash, squash)];
    const { scale } = this.home;
    // A pose names only what differs from rest. With a home scale of 0.5, a scaleX of 1.1 becomes
    // 0.55 and an unnamed scaleY 0.5.
    const turnTo = ({ scaleX = 1, scaleY = 1, rotation = 0 }: Pose, ms: number) =>
      this.reaction.to(this.node, { scaleX: scaleX * scale, scaleY: scaleY * scale, rotation }, ms);
    this.reaction.reset();
    for (const [pose, ms] of poses) turnTo(pose, ms);
    // The way back takes as long as the first pose: the wobble runs 125 + 250 + 125 = 500 ms,
    // exactly its busy time.
    turnTo({}, poses[0][1]).play();
    this._clickProductAnimEndTime = clock.now + busy;
  }

  destroy() {
    this._timeSeqShowOrder.RemoveTimer();
    this.reaction.destroy();
  }

  private dropIn() {
    this.effects.ShowAnimFx(EnumOrderAnimType.OrderShowFx);
    this.showAt({ x: 0, y: -340 });
    Tween.to(this.picture, this.home.picture, 50, { delay: 50, replace: true });
  }

  private showAt(spot: Spot) {
    set(this.picture, spot);
    this.SetProductImgBg();
    this.node.visible = true;
  }

  private ChangeClickProductAnimType() {
    // A repeated number is swapped: 4 after 4 gives 0, 6 after 6 gives 2. Kinds 5 and 6 still play
    // the same reaction.
    const kind = Math.ceil(Math.random() * 6);
    this._clickProductAnimType = kind === this._clickProductAnimType ? (kind + 1) % 5 : kind;
  }
}
