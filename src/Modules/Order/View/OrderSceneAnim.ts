/*
 * Joins the parts of the office scene, which are staff, product, bullets, coins, effects and the
 * mechanical arm, and passes them what the bus reports. An automatic attack is planned in the
 * bullets and sent off later by FrameTimer, while a click is drawn at once. OnShow starts the
 * frame timer and the listeners, OnHide stops them and clears what is in flight, and Destroy hides
 * first and then frees the parts and the loaded particle files.
 */
import { bus, getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { Loader } from '../../../Core/Loader/Loader';
import { clock, type ParticleSetting, type Picture, Point } from '../../../engine';
import type { AnimatorPool } from '../../CardFight/CommonUse/AnimatorPool';
import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType } from '../../Common/enums';
import { sounds } from '../../Sound/SoundManager';
import type { EnumOrderAnimType } from '../enums';
import { EventArmActorAnim, EventProductBeAtkAnim, EventShowFloatTxt } from '../events';
import { Bullets } from '../Office/Bullets';
import type { CardRoleSK } from '../Office/CardRoleSK';
import { KillCoins } from '../Office/KillCoins';
import { OfficeEffects } from '../Office/OfficeEffects';
import { OrderMechanicalArm } from '../Office/OrderMechanicalArm';
import { ProductFigure } from '../Office/ProductFigure';
import { inLayer } from '../Office/places';
import { Staff } from '../Office/Staff';
import type { OrderCardAtkData } from '../OrderCardAtkData';
import { OrderManager, orders } from '../OrderManager';

/** The office in which the employees work an order down. It decides nothing: it shows what the manager tells. */
export class OrderSceneAnim extends CommonViewObj {
  static readonly EventShowFloatTxt = EventShowFloatTxt;
  static readonly EventArmActorAnim = EventArmActorAnim;
  static readonly EventProductBeAtkAnim = EventProductBeAtkAnim;

  static readonly Par_lizitongyong1Path = 'res/Effect/feixin_lizitongyong1.part';
  static readonly Par_yan1Path = 'res/Effect/feixin_yan1.part';
  /** Sparks and smoke, while there is a scene and they have arrived. */
  static Par_lizitongyong1: ParticleSetting | null = null;
  static Par_yan1: ParticleSetting | null = null;

  effects: OfficeEffects;
  product: ProductFigure;
  staff: Staff;
  bullets: Bullets;
  coins: KillCoins;
  _armSk: OrderMechanicalArm | null = null;
  /**
   * The time of the latest frame, by which attacks between two frames are planned.
   */
  private _curTime = clock.now;
  private _twoFrameCount = 0;
  /**
   * Paths whose load has ended and which Destroy must give back.
   */
  private readonly heldFiles: string[] = [];
  /**
   * Lets a load that ends after Destroy release its file instead of keeping it.
   */
  private isDestroyed = false;

  protected override Init() {
    const root = this._rootNode;
    // Has to be first: product, staff and bullets are handed the effects, and the NodeFx getter
    // reads its layer from them. The bullets also need the product.
    this.effects = new OfficeEffects(root.findChild('NodeFx'));
    this.product = new ProductFigure(root, this.effects);
    this.staff = new Staff(root, this.effects);
    this.bullets = new Bullets(root.findChild('NodeAtkBullet'), this.product, this.effects);
    this.coins = new KillCoins(this.NodeFx);
    this.loadParticles('Par_lizitongyong1');
    this.loadParticles('Par_yan1');
  }

  set AnimPool(pool: AnimatorPool) {
    this.effects.pool = pool;
  }

  get NodeFx() {
    return this.effects.layer;
  }

  get ProductGlobalPos() {
    return this.product.globalPos;
  }

  GetRoleAtkGloblePos(cardId: number) {
    // A card without a figure in the office yields the origin, not null.
    return this.staff._cardToRoleSkDict.get(cardId)?.GlobalPos ?? new Point(0, 0);
  }

  OnShow() {
    this.UpdateView();
    this.isPaused = false;
    // Without this, an attack that arrives before the first frame would be planned with the time
    // at which the scene was last hidden.
    this._curTime = clock.now;
    this._rootNode.timer.everyFrames(1, this, this.FrameTimer);
    bus().on(CommonEnum.EventKey_PdOrderGet, this, this.EventKey_PdOrderGetCB);
    bus().on(OrderManager.EventCardRoleAutoAtk, this, this.EventCardRoleAutoAtkCB);
    bus().on(OrderManager.EventClickAttack, this, this.EventClickAttackCB);
    bus().on(EventShowFloatTxt, this, this.EventShowFloatTxtCB);
    bus().on(EventArmActorAnim, this, this.ArmAndActorAnim);
    bus().on(EventProductBeAtkAnim, this, this.EventProductBeAtkAnim);
  }

  OnHide() {
    // Removes whatever this object listens to, so a listener added to OnShow needs no counterpart
    // here.
    bus().offCallers(new Set([this]));
    this._rootNode.timer.stopAll(this);
    this.isPaused = true;
    // Bullets and coins move only in FrameTimer, so any left over would hang still until the next
    // OnShow.
    this.bullets.clear();
    this.coins.clear();
    this.effects.rest();
  }

  Destroy() {
    this.isDestroyed = true;
    // Must run while the parts still exist, since it pauses the staff and clears bullets, coins
    // and effects.
    this.OnHide();
    this._armSk?.Destroy();
    // The effects go last because the staff, the product and the bullets were built upon them.
    for (const part of [this.staff, this.product, this.coins, this.bullets, this.effects]) part.destroy();
    // Taking the paths out with splice empties the list, so a second Destroy would release nothing
    // twice.
    for (const path of this.heldFiles.splice(0)) getInstance(Loader).clearResByGroup(path);
    // The settings are static and outlive this object, so they mustn't point at files that have
    // just been released.
    OrderSceneAnim.Par_lizitongyong1 = OrderSceneAnim.Par_yan1 = null;
    const click = sounds().GetSoundPath(EnumSoundType.OrderMonsterClick);
    if (click) sounds().DestroyInnerAudio(click.path);
  }

  UpdateView() {
    this.product.reset();
  }

  UpdateCardRoles(cardIDs: readonly number[] | null) {
    // With null the staff is given an empty line-up.
    this.staff.lineUp(cardIDs ?? []);
  }

  /** After the root has moved: places on the stage aren't looked up in between. */
  UpdateAllCardRoleGlobalPos() {
    this.staff.locate();
    this.product.locate();
  }

  ShowArmSk(isShow: boolean) {
    // The arm is built when it is first shown; hiding it before that does nothing.
    if (this._armSk) return this._armSk.Show(isShow);
    if (!isShow) return;
    const node = this._rootNode.findChild('NodeArm');
    this._armSk = new OrderMechanicalArm(node, 'res/DragonBones/Order/JXB_01.sk', 1.2, 20, -250);
  }

  /** An empty path leaves its pictures as they are. */
  SetSceneImg(floorImg: string, actionImg: string, roleImg: string, liftImg: string) {
    const show = (path: string, picture: Picture) => path && loadPicture(picture, path);
    for (const platform of this.staff.platforms) show(roleImg, platform);
    show(liftImg, this.product.lift);
    show(floorImg, this._rootNode.findChild('ImageFloor2'));
    show(actionImg, this._rootNode.findChild('ImageActStage'));
  }

  ShowAnimFx(animType: EnumOrderAnimType) {
    this.effects.ShowAnimFx(animType);
  }

  ShowAwardFloatCoins(count: number) {
    this.coins.drop(count, inLayer(this.NodeFx, this.ProductGlobalPos, 0, -100));
  }

  private set isPaused(isPaused: boolean) {
    this.staff.isPaused = isPaused;
    if (this._armSk) this._armSk.isPaused = isPaused;
  }

  private FrameTimer() {
    // One reading of the clock serves the whole frame, so all parts agree on the time.
    const { now } = clock;
    this._curTime = now;
    this.bullets.move(now);
    this.coins.step(now);
    this.effects.moveSparks(now);
    // Follows move, so a bullet launched now makes its first step in the next frame.
    this.bullets.launch(now);
    // The staff advances on every second frame: at counts 2, 4, 6 and so on.
    if (++this._twoFrameCount % 2 === 0) this.staff.TwoFrameTimer(now);
  }

  private EventKey_PdOrderGetCB(showChangeAnim: boolean) {
    this.product.arrive(showChangeAnim);
  }

  private EventCardRoleAutoAtkCB(_damage: number, cardAtk: OrderCardAtkData) {
    const role = this.staff._cardToRoleSkDict.get(cardAtk.cardID);
    // An attack by a card that has no figure here is not drawn. The damage isn't used for drawing
    // either.
    if (role) this.CardRoleAtk(cardAtk, role);
  }

  private CardRoleAtk(cardAtk: OrderCardAtkData, role: CardRoleSK) {
    this.bullets.plan(this._curTime, cardAtk, role);
    this.staff.work(role);
  }

  private EventClickAttackCB(atk: number, isCrits: boolean, x?: number | null, y?: number | null) {
    // Only null and undefined fall back to the product's place; a click at x 0 keeps its 0.
    this.ShowClickAtk(atk, isCrits, x ?? this.ProductGlobalPos.x, y ?? this.ProductGlobalPos.y);
  }

  private ShowClickAtk(atk: number, isCrits: boolean, stageX: number, stageY: number) {
    const spot = inLayer(this.NodeFx, { x: stageX, y: stageY });
    this.effects.ShowClickFx(spot);
    // While the records are animating, a click still gets its effect and moves arm and staff, but
    // no number rises and the product doesn't react.
    if (!orders().records.isAnimating) {
      // A plain hit of 120 reads "-120", a critical one "k-120", each in its own font.
      this.effects.ShowTextFloat(`${isCrits ? 'k' : ''}-${atk}`, spot, isCrits ? 'BossCritFont' : 'BossGrayFont');
      this.product.ProductShowClickAnim();
    }
    this.ArmAndActorAnim();
  }

  private EventShowFloatTxtCB(txt: string | number, offsetX = 0, offsetY = 0, font = 'BossGrayFont', scale = 1) {
    // The offsets come on top of a fixed shift: 0 and 0 land 50 left of the product's point and at
    // -100 in y.
    const spot = inLayer(this.NodeFx, this.ProductGlobalPos, offsetX - 50, offsetY - 100);
    this.effects.ShowTextFloat(txt, spot, font, scale);
  }

  private ArmAndActorAnim() {
    if (this._armSk?.InShow) this._armSk.ShowClickAnim();
    this.staff.operate();
  }

  private EventProductBeAtkAnim() {
    this.product.ProductShowClickAnim();
  }

  private loadParticles(name: 'Par_lizitongyong1' | 'Par_yan1') {
    // The name also finds its path: Par_yan1 leads to Par_yan1Path, so a further particle file
    // needs both static fields.
    const [loader, path] = [getInstance(Loader), OrderSceneAnim[`${name}Path`]];
    loader.load(path, path, setting => {
      if (this.isDestroyed) return loader.clearResByGroup(path);
      this.heldFiles.push(path);
      // A load that brings nothing leaves null, the same value as before it arrived.
      OrderSceneAnim[name] = setting ?? null;
    });
  }
}
