import { getInstance, tell } from '../../../Common';
import type { Sprite } from '../../../engine';
import { Animator } from '../../Animation/Animator';
import { EnumSoundType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { MathUtil } from '../../Common/MathUtil';
import { growth } from '../../GrowSys/GrowSysManager';
import { sounds } from '../../Sound/SoundManager';
import { Tips } from '../../TipAlert/Tips';
import { BossEvent } from '../BossEvent';
import { banquets } from '../BossManager';
import { BossModel } from '../BossModel';
import type { MainRoleCls } from '../cls/MainRoleCls';
import type { RoleCls } from '../cls/RoleCls';
import { bossPlace, UnitAction } from '../cls/UnitAction';
import { SpeakType } from '../enums';
import { BossFontType } from '../pool/DamageTxtPool';
import { shape } from '../pool/shape';
import { bossSkills } from '../skill/BossSkillManager';
import { BaseItem } from './BaseItem';
import { BossItemController } from './BossItemController';
import { dress } from './dress';
import { RoleItemState } from './enums';
import { hearBlow } from './hearBlow';

const loops = { [RoleItemState.enter]: 'walk', [RoleItemState.normal]: 'idle', [RoleItemState.dead]: 'lose6' };

/** Milliseconds. */
const walkTime = 2000;
const fall = { ghostAt: 500, downAt: 1300 };

const ghostEffect = 175;

const figureAt = (placeId: number) => BossItemController.instance?.getItemByPlace(placeId);

/** A player on the floor, with the soul mate beside it. */
export class RoleItem<Role extends RoleCls = RoleCls> extends BaseItem<Role> {
  /** The names of the role's own actions end with it: "idle_<head>". */
  readonly roleHead = growth().getHeadByHeroId(this.unit.roleInfo.hero_id);
  isTeammate = false;
  curState: RoleItemState | null = null;

  /** Between `die` and the stage `dead`. */
  private isFalling = false;
  private deadEffect: Animator | null = null;

  constructor(role: Role, nodeItem: Sprite) {
    super(role, nodeItem, 0.75);
    const { name, title_id, guild_name } = role.roleInfo;
    this.showHp();
    this.setTeammate(false);
    this.titleComp.setData(name, title_id, guild_name);
    dress(this.modelItem, role.roleInfo, () => this.playCurStageAni());
    // Over the role, not over the middle of the pair.
    this.roleNode.findChild('titleNode').x = -this.offset;
    this.changeStage(Global.GetServerTime() < role.placeEndTime ? RoleItemState.enter : this.stageAtRest);
    this.registerAction(UnitAction.skill, this, this.onUseSkill);
    this.registerAction(UnitAction.attack, this, this.onAttack);
    this.registerAction(UnitAction.beAttack, this, this.onBeAttack);
    this.registerAction(UnitAction.die, this, this.onDie);
    this.registerAction(UnitAction.rebirth, this, this.onRebirth);
    this.registerAction(UnitAction.hp, this, this.onHpChange);
  }

  get isDestroy() {
    return this.unit.isDestroy;
  }

  /** The stage in which it stands at its place. */
  get stageAtRest() {
    return this.unit.isDead ? RoleItemState.dead : RoleItemState.normal;
  }

  setTeammate(isTeammate: boolean) {
    this.isTeammate = isTeammate;
    this.titleComp.showHp(banquets().getHpBarSkin(this.isMe, isTeammate), !this.isMe && !isTeammate);
    this.titleComp.setNameColor(banquets().getNameColor(this.isMe, isTeammate));
  }

  /** From 0 at the entrance to 1 at its place; -1 once it has arrived. */
  getMoveProgress() {
    const left = this.unit.placeEndTime * 1000 - Global.GetServerTimeMs();
    return left > 0 ? Math.max(0, 1 - left / walkTime) : -1;
  }

  onItemClick() {
    if (banquets().isGuildBanquet) return Tips.ShowTip('当前场景不能攻击财团同伴');
    const me = banquets().getFightController()?.getMainRole();
    if (!me || this.isMe || this.unit.isDead || me.curTarget === this.placeId) return;
    getInstance(BossModel).chooseTarget(this.placeId);
  }

  // Stages

  changeStage(state: RoleItemState) {
    if (state === this.curState) return;
    this.curState = state;
    this.isFalling = false;
    this.playCurStageAni();
  }

  playCurStageAni() {
    // A skeleton that arrives during the fall joins it.
    if (this.isFalling) return this.playFall();
    if (this.curState === null) return;
    this.timer.end();
    for (const index of [0, 1]) this.play(index, loops[this.curState], true);
    if (this.curState === RoleItemState.dead) return this.showDeadEffect();
    this.deadEffect?.stop();
    if (this.deadEffect) this.deadEffect.visible = false;
  }

  /** A skill that is still being shown doesn't bring a fallen role back to its feet. */
  playSKAni(index: number, actionName: string, duration: number) {
    if (this.isFalling || this.curState === RoleItemState.dead || !this.play(index - 1, actionName, false)) return;
    if (duration > 0) this.timer.after(duration, this, this.playCurStageAni);
  }

  showDeadEffect() {
    if (this.deadEffect) {
      this.deadEffect.visible = true;
      return this.deadEffect.play(this.deadEffect.index, true);
    }
    this.deadEffect = this.roleNode.addChild(Animator.showEffectById(ghostEffect, true));
    shape(this.deadEffect, [36, 57], [-118 * this.faceTo, -69]);
  }

  private onDie() {
    if (this.curState === RoleItemState.dead) return;
    this.showHp();
    this.isFalling = true;
    this.timer.stop(this, this.playCurStageAni);
    this.playFall();
    this.timer.after(fall.ghostAt, this, this.showDeadEffect);
    this.timer.after(fall.downAt, this, this.changeStage, [RoleItemState.dead]);
  }

  /** A new place record can revive or fell a role without announcing its hit points, so the bar is drawn here too. */
  private onRebirth() {
    this.showHp();
    // A fall leaves the stage as it was until its end, and must be called off all the same.
    if (this.isFalling) this.curState = null;
    this.changeStage(RoleItemState.normal);
  }

  private playFall() {
    this.play(0, 'lose5', false);
    this.play(1, 'lose5', true);
  }

  private play(index: number, action: string, loop: boolean) {
    return this.modelItem.playAni(index, index === 0 ? `${action}_${this.roleHead}` : action, loop);
  }

  // Blows

  /** While it attacks the player's role, an arrow on its name plate points there. */
  checkTarget(target: number) {
    const me = BossItemController.instance?.getMainRoleItem();
    const isAtMe = !this.isMe && me?.placeId === target;
    this.titleComp.setArrowVisible(isAtMe);
    if (!isAtMe) return;
    this.titleComp.rotateArrow(90 - MathUtil.PosToDegree(me.node.x - this.node.x, me.node.y - this.node.y) || 0);
  }

  private onAttack(to: number) {
    const target = figureAt(to);
    if (!target) return;
    bossSkills().randomPlayerAtk(this, target);
    this.turnTo(target);
    const { roleSpeakRand, roleSpeakRand2 } = banquets();
    const [chance, type] =
      to === bossPlace ? [roleSpeakRand, SpeakType.roleToBoss] : [roleSpeakRand2, SpeakType.roleToRole];
    this.maybeSay(chance, () => banquets().getRandomSpeakStr(type));
    this.checkTarget(to);
  }

  private onUseSkill(to: number, skillId: number) {
    const target = figureAt(to);
    if (!target) return;
    bossSkills().useSkill(this, target, skillId);
    if (to === this.placeId) return;
    this.turnTo(target);
    this.checkTarget(to);
  }

  private onBeAttack(from: number) {
    hearBlow(from, this.placeId);
  }

  private onHpChange(oldHp: number, newHp: number) {
    const loss = this.isMe ? BossFontType.red : BossFontType.gray;
    this.showHp();
    this.flyNumber(newHp - oldHp, newHp > oldHp ? BossFontType.green : loss, 100);
  }

  private showHp() {
    const { hp, max_hp } = this.unit.roleInfo;
    this.titleComp.setHp(hp / max_hp);
  }
}

/** The own role. The base constructor uses both overrides, so this class must have no fields. */
export class MainRoleItem extends RoleItem<MainRoleCls> {
  override get isMe() {
    return true;
  }

  get curTarget() {
    return this.unit.curTarget;
  }

  override changeStage(state: RoleItemState) {
    if (state === RoleItemState.dead && state !== this.curState) {
      sounds().PlaySound(EnumSoundType.StageFail);
      tell(BossEvent.BossEvent_MainRoleItemDie);
    }
    super.changeStage(state);
  }
}
