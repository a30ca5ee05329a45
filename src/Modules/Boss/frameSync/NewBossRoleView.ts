import { getInstance } from '../../../Common';
import { Sprite } from '../../../engine';
import { Global } from '../../Common/Global';
import { faceLook } from '../item/enums';
import { bossFrames } from '../NewBossManager';
import { NewBossModel } from '../NewBossModel';
import { BossRoleView } from '../ViewComp/BossRoleView';
import { NewBulletBase, NewBulletEffectBase } from './bullets';
import type { AttackRecord, HurtRecord, SyncRole } from './records';

const attacks = ['atk1', 'atk2', 'atk3', 'atk4'];
const fall = 'lose5';

/** A role that walks, strikes and falls frame by frame. */
export class NewBossRoleView extends BossRoleView {
  hp = 0;
  max_hp = 0;
  target = 0;
  nowAction = 'idle';
  private attackCount = 0;

  constructor(scale: number) {
    super(scale);
    this.titleCom.showHp('Boss/pb_blood_01.png', true);
    this.on('click', this, this.onAttackClick);
  }

  /** The height at which bullets leave it and hit it. */
  get offsetY() {
    return this.y - this.modelItem.height / 2;
  }

  private get isAttacking() {
    return attacks.includes(this.nowAction);
  }

  private get canMove() {
    return this.hp !== 0 && !this.isAttacking && this.nowAction !== fall;
  }

  setAttrByRole({ hp, max_hp, target }: SyncRole) {
    this.max_hp = max_hp;
    this.target = target;
    this.setHp(hp);
  }

  /** False when the action runs already, or its skeleton is still loading. */
  override playAni(index: number, actionName: string, loop = true) {
    if (actionName === this.nowAction) return false;
    this.nowAction = actionName;
    // High above one who lies, the plate would seem to be somebody else's.
    this.titleCom.setPos(0, -this.modelItem.height / (actionName === fall ? 4 : 1));
    return this.play(index, actionName, loop);
  }

  setRoleIdle() {
    if (this.canMove) this.playAni(0, 'idle');
  }

  setRolePos(x: number, y: number) {
    if (!this.canMove) return;
    this.playAni(0, 'walk');
    this.turnTo(x);
    this.x = x;
    this.y = y;
  }

  setAttackData(record: AttackRecord, layer: Sprite) {
    if (!this.hp) return;
    // Nothing would end the attack of a figure that is still loading.
    if (this.modelItem.getSk(0)?.ready) this.playAni(0, attacks[this.attackCount++ % attacks.length], false);
    const target = bossFrames().fingRoleById(this.target);
    if (!target) return;
    this.turnTo(target.x);
    new NewBulletBase(layer.addChild(new Sprite()), this, target, record);
  }

  setHurtData({ hp }: HurtRecord, layer: Sprite) {
    this.setHp(Math.max(0, hp));
    new NewBulletEffectBase(layer.addChild(new Sprite()), this);
    if (!this.hp) this.playAni(0, fall, false);
    else if (this.nowAction === fall) this.playAni(0, 'idle');
  }

  setReviveData() {
    this.setHp(this.max_hp);
    this.playAni(0, 'idle');
  }

  /** A body that arrives late joins in what the role is doing. */
  protected override onSkLoaded(index: number) {
    if (index) return void this.play(index, 'idle', true);
    this.play(0, this.nowAction, !this.isAttacking && this.nowAction !== fall);
    this.modelItem.getSk(0)?.on('stopped', this, this.skComplete);
  }

  private skComplete() {
    if (this.isAttacking) this.playAni(0, 'idle');
  }

  private play(index: number, actionName: string, loop: boolean) {
    return this.modelItem.playAni(index, index ? actionName : `${actionName}_${this.roleHead}`, loop);
  }

  private turnTo(x: number) {
    if (x !== this.x) this.faceTo = x > this.x ? faceLook.right : faceLook.left;
  }

  private setHp(hp: number) {
    this.hp = hp;
    this.titleCom.setHp(hp / this.max_hp);
  }

  private onAttackClick() {
    if (this.id !== Global.role_id) getInstance(NewBossModel).attackTarget(this.id);
  }
}
