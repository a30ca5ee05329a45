/*
 * Shows the short-lived effects of the office on one layer. Film flashes come from the screen's
 * animator pool, silver flashes and numbers from pools of their own, while the three order
 * animations are made once and kept. Sparks are the only effect that needs a call per frame,
 * `moveSparks`; the others run by themselves. `rest` ends what may start again later, and
 * `destroy` also drops the kept animations and empties the pools.
 */
import { Pool } from '../../../Common';
import { Sprite, set } from '../../../engine';
import { Animator } from '../../Animation/Animator';
import type { AnimatorPool } from '../../CardFight/CommonUse/AnimatorPool';
import { BezierPathItem } from '../../CardFight/CommonUse/BezierPathItem';
import { FightFloatText } from '../../CardFight/CommonUse/FightFloatText';
import type { Vec2 } from '../../CardFight/CommonUse/Vec2';
import { EnumOrderAnimType } from '../enums';
import { OrderSceneAnim } from '../View/OrderSceneAnim';
import { AtkFinalFx } from './AtkFinalFx';
import { BezierMoveParticle } from './BezierMoveParticle';
import { lightOf } from './CardRoleBullet';
import { between, type Spot, sweep } from './places';

const [inFactory, cardAtkFx] = ['Order/InFactory', 'Order/CardAtkFx'];

/** Pictured fonts have one size, and the office wants 30. */
const textScale = 30 / 46;
/** The room that a number takes, and the steps to where it goes when its own place is taken. */
const room = { x: 132, y: 32 };
/**
 * Fifteen places, nearest rows first: the own row, one up, one down, two up, two down, and in each
 * the middle, left, then right. The list starts with (0, 0), (-132, 0), (132, 0), (0, -32).
 */
const asides = [0, -1, 1, -2, 2].flatMap(down => [0, -1, 1].map(right => ({ x: right * room.x, y: down * room.y })));

/**
 * `ms` is the time for one frame, not for the whole film.
 */
type Film = [atlas: string, flag: string, pivotX: number, pivotY: number, ms: number, frames: number, scale: number];

const films = {
  smoke: [cardAtkFx, 'slsc_feixinbaodianc', 45, 45, 100, 6, 2],
  orange: [cardAtkFx, 'slsc_feixinbaodiand', 45, 45, 100, 3, 2],
  click: [inFactory, 'dh_dianji', 53, 35, 50, 5, 2.4],
  appearance: [inFactory, 'slsc_jiaosechuxian', 36, 137, 100, 6, 1],
} satisfies Record<string, Film>;

/**
 * The pivots and offsets belong to each film, and `at` is applied again on every showing.
 */
const orderFilms = {
  [EnumOrderAnimType.OrderShowFx]: { flag: 'slsc_chuxian', at: { pivotX: 180, pivotY: 240, x: 0, y: -408 } },
  [EnumOrderAnimType.EndCoinFlyFx]: { flag: 'slsc_jinbifeixin', at: { x: -169, y: -800 } },
  [EnumOrderAnimType.EndWordShowFx]: { flag: 'slsc_wancheng', at: { pivotX: 96, pivotY: 96, x: 0, y: -349 } },
};

/** What flashes, floats and sparkles in the office. Places are those of its layer. */
export class OfficeEffects {
  /** The screen's. */
  pool: AnimatorPool | null = null;
  private readonly _activeFlyPartles: BezierMoveParticle[] = [];
  /**
   * Null once destroyed, which makes a late `ShowAnimFx` do nothing.
   */
  private _orderAnims: Map<EnumOrderAnimType, Animator> | null = new Map();
  /** Above the flashes. */
  private readonly numbers = set(new Sprite(), { zOrder: 1 });

  constructor(readonly layer: Sprite) {
    layer.addChild(this.numbers);
  }

  play(film: keyof typeof films, { x, y }: Spot) {
    const [atlas, flag, pivotX, pivotY, interval, frames, scale] = films[film];
    // Without a pool the film is skipped, so the screen must set `pool` before flashes can appear.
    this.pool?.GetAnimItem().PlayFx(atlas, flag, pivotX, pivotY, x, y, this.layer, interval, frames, scale);
  }

  ShowClickFx(spot: Spot) {
    this.play('click', spot);
  }

  ShowAtkFinalFxVec2({ x, y }: Spot, boomType?: number) {
    const light = lightOf(boomType);
    if (light !== 'silver') return this.play(light, { x, y });
    const flash = set(AtkFinalFx.GetFromPool(), { skin: 'Order/AtkFx.png', pivotX: 64, pivotY: 64, x, y });
    this.layer.addChild(flash).ShowAnim();
  }

  ShowAnimFx(animType: EnumOrderAnimType) {
    if (!this._orderAnims || animType === EnumOrderAnimType.None) return;
    const { flag, at } = orderFilms[animType];
    const anim = this._orderAnims.get(animType) ?? this.layer.addChild(Animator.getAnimator(null, false));
    // `hide` made a kept animation invisible at its last end, so it has to be shown again here.
    this._orderAnims.set(animType, set(anim, at, { scaleX: 2, scaleY: 2, visible: true }));
    anim.once('complete', this, hide, [anim]);
    anim.showAction(inFactory, flag, false);
  }

  /** It rises by 100 in a second. */
  ShowTextFloat(txt: string | number, spot: Spot, font = 'YellowOrange', scale = 1) {
    const { x, y } = this.makeRoomNear(spot);
    // At scale 1 the number ends at 30 / 46, about 0.65, and pops up from 0.6 of that, about 0.39.
    const size = scale * textScale;
    const text = set(FightFloatText.GetInstanceFromPool(), { font, text: String(txt), x, y });
    this.numbers.addChild(text).StartTweenY(y - 100, 1000);
    text.ScaleTweenY(size * 0.6, size * 0.6, size, size, 120);
  }

  ShowCardActivePar(startPos: Vec2, endPos: Vec2, time: number) {
    const sparks = new BezierMoveParticle();
    sparks.InitPar(OrderSceneAnim.Par_lizitongyong1, this.layer, startPos.x, startPos.y);
    sparks.StartMove([startPos, between(startPos, endPos), endPos], time);
    this._activeFlyPartles.push(sparks);
  }

  moveSparks(now: number) {
    sweep(this._activeFlyPartles, sparks => {
      // Between `endTime` and `recoverTime` the emitter stands still at the end of its way, and
      // only then is it destroyed.
      if (sparks.recoverTime <= now) sparks.Destroy();
      else if (now < sparks.endTime) sparks.UpdatePos(now);
      // `Destroy` sets `item` to null, and that takes the sparks off the list.
      return !sparks.item;
    });
  }

  /** Ends the flashes and sparks. The pool fills again by itself. */
  rest() {
    this.pool?.DestroyAll();
    for (const sparks of this._activeFlyPartles.splice(0)) sparks.Destroy();
  }

  destroy() {
    for (const anim of this._orderAnims?.values() ?? []) anim.destroy();
    // Cleared before the rest, so that nothing can reach a destroyed animation through the map.
    this._orderAnims = null;
    this.rest();
    for (const { PoolIdentityName } of [AtkFinalFx, BezierPathItem]) Pool.clearBySign(PoolIdentityName);
    Pool.clearBySign(FightFloatText.PoolName);
  }

  /** Numbers rise at one speed, so those that begin apart stay apart. When all is taken, older ones make way. */
  private makeRoomNear(spot: Spot): Spot {
    // Finished numbers are hidden but may still be children, so they must not block a place.
    const rising = (this.numbers.children as FightFloatText[]).filter(({ visible }) => visible);
    // Exactly 132 or 32 apart is free. With a number at (0, -10), a new one for (0, 0) goes to
    // (-132, 0). As numbers rise 100 in a second, a place is free again after about 320 ms.
    const inTheWay = ({ x, y }: Spot) =>
      rising.filter(other => Math.abs(other.x - x) < room.x && Math.abs(other.y - y) < room.y);
    const free = asides.map(({ x, y }) => ({ x: spot.x + x, y: spot.y + y })).find(near => !inTheWay(near).length);
    // Only the numbers around the wanted spot are recycled, and the new one then takes that spot.
    if (!free) for (const text of inTheWay(spot)) text.RecycleObj();
    return free ?? spot;
  }
}

function hide(node: Sprite) {
  node.visible = false;
}
