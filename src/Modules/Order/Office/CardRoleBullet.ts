import { Pool } from '../../../Common';
import { clock, type ParticleSetting, Particles, Picture, Sprite, set } from '../../../engine';
import { BezierPathItem } from '../../CardFight/CommonUse/BezierPathItem';
import { Vec2 } from '../../CardFight/CommonUse/Vec2';
import { EchoTrail } from '../../Common/trails/EchoTrail';
import { OrderSceneAnim } from '../View/OrderSceneAnim';

/** Degrees over a whole flight. */
const spin = 160;

/** What a card's `atkFx` means. */
export const lightOf = (atkFx = 3) => (atkFx <= 1 ? 'smoke' : atkFx === 2 ? 'orange' : 'silver');

/** The work that an employee throws. It keeps its node and its trails from one flight to the next. */
export class CardRoleBullet {
  static readonly PoolIdentityName = 'Order.CardRoleBullet';

  readonly bullet = new Sprite();
  readonly imgBullet = this.bullet.addChild(set(new Picture(), { anchorX: 0.5, anchorY: 0.5 }));
  atkFx?: number;
  trail: EchoTrail | null = null;
  partTrail: Particles | null = null;
  private readonly path = new BezierPathItem();
  private _rotationSpeed = 0;

  static GetCardRoleBullet() {
    return Pool.getItemByClass(CardRoleBullet.PoolIdentityName, CardRoleBullet);
  }

  get endTime() {
    return this.path.endTime;
  }

  get DesPos() {
    return this.path.bezierPoses?.at(-1) ?? new Vec2();
  }

  /** Call it when the node lies on a layer and has its picture. */
  StartMove(poses: Vec2[], time: number, isLeft: boolean) {
    this.path.StartMove(poses, time, null, this.bullet);
    this.path.SetPosWithVec2(poses[0]);
    this.imgBullet.rotation = 0;
    this._rotationSpeed = (isLeft ? spin : -spin) / time;
    const light = lightOf(this.atkFx);
    if (light === 'silver') return this.drawEchoes(isLeft);
    const setting = light === 'smoke' ? OrderSceneAnim.Par_yan1 : OrderSceneAnim.Par_lizitongyong1;
    if (setting) this.SetParticleTrail(setting);
  }

  UpdatePos(curTime = clock.now) {
    this.path.UpdatePos(curTime);
    this.UpdateRotation(curTime);
    this.carryEmitter();
  }

  UpdateRotation(curTime = clock.now) {
    this.imgBullet.rotation = Math.floor((curTime - this.path.startTime) * this._rotationSpeed);
  }

  SetParticleTrail(parSetting: ParticleSetting) {
    this.partTrail ??= new Particles();
    if (this.partTrail.setting !== parSetting) this.partTrail.setting = parSetting;
    this.bullet.parent.addChildAt(this.partTrail, 0);
    this.carryEmitter();
    this.partTrail.play();
  }

  ToPool() {
    this.bullet.visible = false;
    this.trail?.setDraw(false);
    this.partTrail?.stop();
    this.partTrail?.clear();
    Pool.recover(CardRoleBullet.PoolIdentityName, this);
  }

  /** The emitter lies beside the node: as its child it would drag its particles along. */
  private carryEmitter() {
    if (!this.partTrail) return;
    this.partTrail.x = this.bullet.x;
    this.partTrail.y = this.bullet.y;
  }

  /** A picture that is still loading leaves none. */
  private drawEchoes(isLeft: boolean) {
    const { bullet, imgBullet } = this;
    if (!imgBullet.texture) return;
    if (!this.trail) {
      this.trail = new EchoTrail();
      this.trail.init(imgBullet, bullet, 0.4, 6, 15);
    }
    bullet.parent.addChildAt(this.trail, 0);
    this.trail.setSkin(imgBullet.skin, bullet.scaleX, bullet.scaleY, isLeft);
    this.trail.setDraw(true);
  }
}
