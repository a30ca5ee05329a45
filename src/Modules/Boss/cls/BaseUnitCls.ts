import { clock, Events } from '../../../engine';
import { type ActionData, type ActionListener, UnitAction } from './UnitAction';

/** Milliseconds after which a blow is announced: by then, its animation has reached the target. */
const hitDelay = 500;

class Listeners extends Events {
  declare readonly $events: Record<UnitAction, number[]>;
}

/** All that the frames of a fight do to a unit. */
export type IBaseAction = Pick<
  BaseUnitCls,
  'id' | 'placeId' | 'hp' | 'isDead' | 'updateHp' | 'beAttack' | 'attack' | 'die' | 'rebirth' | 'addBuff' | 'delBuf'
>;

/** A fighter as the server reports it. It changes at once, and tells its listeners in step with the animations. */
export abstract class BaseUnitCls {
  abstract readonly id: number;
  abstract readonly placeId: number;
  abstract hp: number;

  protected _isDead = false;
  private _isDestroy = false;
  private readonly listeners = new Listeners();

  get isDead() {
    return this._isDead;
  }

  get isDestroy() {
    return this._isDestroy;
  }

  /** `args` come before the announcement's own values. */
  registerAction<A extends UnitAction, C>(action: A, caller: C, listener: ActionListener<A, C>, args?: [number]) {
    this.listeners.on(action as UnitAction, caller, listener as () => void, args);
  }

  unRegisterAction(action: UnitAction, caller: unknown, listener: Function) {
    this.listeners.off(action, caller, listener);
  }

  clearAllAction() {
    this.listeners.offAll();
  }

  eventAcion<A extends UnitAction>(action: A, data: ActionData[A], delay = 0) {
    if (delay > 0) clock.another(delay, this, this._eventAction, [action, data]);
    else this._eventAction(action, data);
  }

  updateHp(newHp: number) {
    const oldHp = this.hp;
    const revives = newHp > 0 && this._isDead;
    this.hp = newHp;
    if (newHp <= 0) this.die();
    else if (revives) this.rebirth();
    if (oldHp !== newHp) this.eventAcion(UnitAction.hp, [oldHp, newHp], revives ? 0 : hitDelay);
  }

  beAttack(newHp: number, from: number) {
    if (newHp < this.hp) this.eventAcion(UnitAction.beAttack, [from], hitDelay);
    this.updateHp(newHp);
  }

  attack(to: number, skillId: number) {
    if (skillId > 0) this.eventAcion(UnitAction.skill, [to, skillId]);
    else this.eventAcion(UnitAction.attack, [to]);
  }

  die() {
    this._isDead = true;
    clock.another(hitDelay, this, this.announceDeath);
  }

  /** A death that hasn't been announced yet never will be. */
  rebirth() {
    this._isDead = false;
    clock.stop(this, this.announceDeath);
    this.eventAcion(UnitAction.rebirth, []);
  }

  /** Only roles have buffs. */
  addBuff(_buffId: number) {}
  delBuf(_buffId: number) {}

  destroy() {
    clock.stopAll(this);
    this.eventAcion(UnitAction.destroy, [this.placeId]);
    this._isDestroy = true;
    this.listeners.$close();
  }

  private announceDeath() {
    this._eventAction(UnitAction.die, []);
  }

  private _eventAction(action: UnitAction, data: number[]) {
    this.listeners.event(action, data);
  }
}
