/*
 * Shows what a skill sends between two points on the contest's screen, and goes back to the pool
 * when the duration in its row is over. `StartShow`, which needs the row set beforehand, gives
 * types up to `turned` to a frame animation and the others to particles, whose setting may have to
 * be loaded first. The present flight is held as one object, by which a late load finds out
 * whether it is still wanted.
 */
import { getInstance, Pool } from '../../../Common';
import { Loader } from '../../../Core/Loader/Loader';
import { clock, type ParticleSetting, Particles, type Point, set, Tween } from '../../../engine';
import type { AnimatorItem } from '../../CardFight/CommonUse/AnimatorPool';
import { Vec2 } from '../../CardFight/CommonUse/Vec2';
import { MathUtil } from '../../Common/MathUtil';
import type { BossBullet } from '../../Config/Tables';
import { PvpBullet } from '../../PvpSkill/PvpBullet';
import { contest } from '../BusyCompetitionManager';
import type { Panel_BusyCompetition } from './Panel_BusyCompetition';

enum BulletType {
  still = 1,
  turned = 2,
  straight = 3,
  curved = 4,
}

interface Flight {
  cfg: BossBullet;
  screen: Panel_BusyCompetition;
  start: Point;
  end: Point;
}

const arch = 200;

/** What a skill sends from one figure to the other: a frame animation, or particles that fly. */
export class BusySkillBullet extends PvpBullet<Particles> {
  static readonly PoolName = 'BusyCompetition.BusySkillBullet';
  static readonly inUseobjs = new Set<BusySkillBullet>();
  private static readonly particleDict = new Map<string, ParticleSetting>();

  /**
   * A new object for each start, so comparing references tells two flights of one reused bullet
   * apart, even with the same row and points.
   */
  private flight: Flight | null = null;
  private _animItem: AnimatorItem | null = null;

  constructor() {
    super(new Particles());
  }

  static CreateFromPool(): BusySkillBullet {
    const bullet = Pool.getItemByClass(BusySkillBullet.PoolName, BusySkillBullet);
    BusySkillBullet.inUseobjs.add(bullet);
    return bullet;
  }

  static ClearObjAndPool() {
    for (const bullet of BusySkillBullet.inUseobjs) bullet.ToPool();
    Pool.clearBySign(BusySkillBullet.PoolName);
  }

  override StartShow(start: Point, end: Point) {
    const [cfg, screen] = [this.Cfg, contest().view];
    // A numeric enum also has its values as keys, so `in` lets 1 to 4 pass and turns 0 or 5 away.
    if (!cfg || !screen || !(cfg.type in BulletType)) return this.ToPool();
    this.flight = { cfg, screen, start, end };
    if (cfg.type <= BulletType.turned) this.ShowAnim(this.flight);
    else this.ShowParticle(this.flight);
  }

  override Clear() {
    super.Clear();
    this._animItem?.Clean();
    this._animItem = this.flight = null;
    Tween.stopAll(this.Root);
    this.Root.stop();
    this.Root.clear();
  }

  ToPool() {
    this.Clear();
    Pool.recover(BusySkillBullet.PoolName, this);
    BusySkillBullet.inUseobjs.delete(this);
  }

  private ShowAnim({ cfg, screen, start, end }: Flight) {
    const item = screen.NewAnimItem();
    this._animItem = item;
    item.PlayFxById1(screen.FxLayer, Number(cfg.res), cfg.duration, cfg.pivot, [start.x, start.y], cfg.scale);
    // The `|| 0` turns NaN or negative zero into a plain 0.
    if (cfg.type === BulletType.turned)
      item.anim.rotation = -MathUtil.PosToDegree(end.x - start.x, end.y - start.y) || 0;
    clock.after(cfg.duration, this, this.ToPool);
  }

  private ShowParticle(flight: Flight) {
    const { cfg, screen, start, end } = flight;
    const setting = BusySkillBullet.particleDict.get(String(cfg.res));
    if (!setting) return this.loadParticle(flight);
    const particle = set(this.Root, { setting, x: start.x, y: start.y, visible: true });
    screen.FxLayer.addChild(particle).play();
    if (cfg.type === BulletType.straight) Tween.to(particle, { x: end.x, y: end.y }, cfg.duration);
    else {
      const above = (part: number, y: number) => Vec2.Vec2(start.x + part * (end.x - start.x), y);
      // From (100, 600) to (500, 400) these are (100, 600), (160, 400), (440, 200) and (500, 400);
      // y grows downwards, so subtracting `arch` lifts the middle two.
      const way = [above(0, start.y), above(0.15, start.y - arch), above(0.85, end.y - arch), above(1, end.y)];
      this.bezierItem.StartMove(way, cfg.duration);
      clock.everyFrames(1, this, this.FrameLoop);
    }
    // Counted from here and not from `StartShow`, so time spent on loading does not shorten the
    // flight.
    clock.after(cfg.duration, this, this.ToPool);
  }

  private loadParticle(flight: Flight) {
    const path = String(flight.cfg.res);
    getInstance(Loader).load(path, path, (setting: ParticleSetting | null) => {
      if (setting) BusySkillBullet.particleDict.set(path, setting);
      // The group can go because `particleDict` keeps the setting. A failed load leaves no entry,
      // so the next flight tries again.
      getInstance(Loader).clearResByGroup(path);
      // Called back meanwhile, or already on another flight.
      if (flight !== this.flight) return;
      if (setting) this.ShowParticle(flight);
      else this.ToPool();
    });
  }

  private FrameLoop() {
    this.bezierItem.UpdatePos();
  }
}
