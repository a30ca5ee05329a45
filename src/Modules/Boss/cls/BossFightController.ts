/*
 * Holds the units of one boss fight and passes each frame entry to the unit at the place it names.
 * The units announce their own changes to their listeners, while arrivals, the holder of the boss
 * and the skill list are told through BossEvent. Automatic casting is separate: it begins with
 * initMySkill() and then runs on the clock every frame until stopAutoSkill() or destroy(), so a
 * fight that is over has to be destroyed.
 */
import { Dictionary, getInstance, tell } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { clock } from '../../../engine';
import { Global } from '../../Common/Global';
import { CornerAlertType } from '../../CornerAlert/CornerAlertType';
import { CornerAlert } from '../../CornerAlert/View/CornerAlert';
import { BossEvent } from '../BossEvent';
import { BossModel } from '../BossModel';
import type { BelongRank, FightEnterInfo, PlaceRecord } from '../records';
import { SceneBoss } from '../View/SceneBoss';
import { AutoSkillData } from './AutoSkillData';
import type { IBaseAction } from './BaseUnitCls';
import { BossCls } from './BossCls';
import { type FrameEntry, type FrameRecords, FrameType } from './frames';
import { MainRoleCls } from './MainRoleCls';
import { RoleCls } from './RoleCls';
import { bossPlace, UnitAction } from './UnitAction';

/** Milliseconds between two automatic skills. */
export const commonCoolDown = 3000;

/** One boss fight: replays the server's frames onto the units, and casts the own role's automatic skills. */
export class BossFightController {
  static readonly BossPlaceId = bossPlace;

  mySkillList: AutoSkillData[] | null = null;

  private readonly _boss: BossCls;
  /** Null only when the server has left the own role out. */
  private _mainRole: MainRoleCls | null = null;
  /**
   * Keyed by place id, not role id. The own role is kept apart in _mainRole.
   */
  private readonly _otherRoleDic = new Dictionary<RoleCls>();
  private _belong: number | null = null;
  private _belongList: BelongRank[] = [];
  private _commonTimer = 0;

  constructor({ boss_id, boss_hp, place_list, belong_role, rank_list }: FightEnterInfo) {
    this._boss = new BossCls(boss_id, boss_hp);
    for (const place of place_list) {
      if (place.role.role_id === Global.role_id) this.placeMainRole(place);
      else this._otherRoleDic.set(place.place_id, new RoleCls(place));
    }
    // Comes after the seating, because the holder is given by role id and is looked up among the
    // roles already placed.
    this.changeBelong(belong_role);
    this.belongList = rank_list;
  }

  destroy() {
    this._boss.destroy();
    // `roles` reads _otherRoleDic, so the units are destroyed before it is cleared.
    for (const role of this.roles) role.destroy();
    this._otherRoleDic.clear();
    this.mySkillList = null;
    this.stopAutoSkill();
    CornerAlert.removeCornerAlert(CornerAlertType.BossAttacked);
    CornerAlert.removeCornerAlert(CornerAlertType.BossRoleDie);
  }

  // Who is there

  getBoss() {
    return this._boss;
  }

  getMainRole() {
    return this._mainRole;
  }

  getEnemyKvList() {
    return this._otherRoleDic.getEntrys();
  }

  getRoleByPlaceId(placeId: number | null): RoleCls | null {
    return this._mainRole?.placeId === placeId ? this._mainRole : this._otherRoleDic.get(placeId);
  }

  /**
   * Searches all the roles, since the dictionary knows them only by place.
   */
  getRoleByRoleId(roleId: number): RoleCls | null {
    return this.roles.find(role => role.id === roleId) ?? null;
  }

  getUnitByPlaceId(placeId: number): BossCls | RoleCls | null {
    return placeId === bossPlace ? this._boss : this.getRoleByPlaceId(placeId);
  }

  /**
   * Narrowed to what frames do to a unit, so that boss and roles are handled alike; a buff for the
   * boss ends in the empty methods of BaseUnitCls.
   */
  getActionByPlaceId(placeId: number): IBaseAction | null {
    return this.getUnitByPlaceId(placeId);
  }

  /** The own role first, then the others by their places. */
  private get roles() {
    const others = this.getEnemyKvList().map(({ value }) => value);
    return this._mainRole ? [this._mainRole, ...others] : others;
  }

  // Who holds the boss, that is, has the largest share in it

  getBossBelong() {
    return this.getRoleByPlaceId(this._belong);
  }

  getBelongPlaceId() {
    return this._belong;
  }

  get belongList() {
    return this._belongList;
  }
  set belongList(list: BelongRank[]) {
    this._belongList = list;
    tell(BossEvent.BossEvent_BelongListUpdate);
  }

  private changeBelong(roleId: number) {
    // An id that no role here bears keeps the former holder; the event goes out either way.
    this._belong = this.getRoleByRoleId(roleId)?.placeId ?? this._belong;
    tell(BossEvent.BossEvent_BelongChange);
  }

  // Frames

  /** Entries of other types, without a record, or for an empty place are passed over. */
  frameData(frameDataList: FrameEntry[]) {
    // The order of the list matters: a role has to be placed before a later entry can reach it.
    for (const entry of frameDataList) if (entry.value) this.apply(entry);
  }

  private apply({ type, value }: FrameEntry) {
    switch (type) {
      case FrameType.place:
        return this.placeToc(value);
      case FrameType.attack:
        return this.attackToc(value);
      case FrameType.down:
        return this.downToc(value);
      case FrameType.hp:
        return this.getActionByPlaceId(value.place_id)?.updateHp(value.new_hp);
      case FrameType.belong:
        return this.changeBelong(value.belong_role);
      case FrameType.target:
        return this.changeTarget(value);
      case FrameType.addBuff:
        return this.getActionByPlaceId(value.to)?.addBuff(value.buff_id);
      case FrameType.delBuff:
        return this.getActionByPlaceId(value.to)?.delBuf(value.buff_id);
      case FrameType.maxHp:
        return this.updateMaxHp(value);
    }
  }

  /** Whoever else stood there has left unannounced; but nobody takes the own role's place. */
  private placeToc(place: PlaceRecord) {
    // Say place 5 holds role 11 and the record brings role 12: 11 is taken down, then a new unit
    // for 12 is stored at 5 and announced. If the record names 11 again, the same unit is only
    // updated and keeps its listeners.
    const standing = this.getRoleByPlaceId(place.place_id);
    if (!place.role) return;
    if (standing?.id === place.role.role_id) return standing.updateInfo(place);
    if (standing?.id === Global.role_id) return;
    if (standing) this.downToc({ role_id: standing.id, place_id: standing.placeId });
    if (place.role.role_id === Global.role_id) return this.placeMainRole(place);
    const role = new RoleCls(place);
    this._otherRoleDic.set(place.place_id, role);
    tell(BossEvent.BossEvent_NewPlayer, [role]);
  }

  private attackToc({ from, to, skill_id, new_hp }: FrameRecords[FrameType.attack]) {
    // Looked up first: a blow at an empty place doesn't make the attacker strike either, while a
    // missing attacker doesn't spare the target.
    const target = this.getActionByPlaceId(to);
    if (!target) return;
    // The attacker's move is announced at once, the target's hit and loss of hp by BaseUnitCls
    // only after hitDelay, so the two follow each other on the screen.
    this.getActionByPlaceId(from)?.attack(to, skill_id);
    target.beAttack(new_hp, from);
  }

  private downToc({ role_id, place_id }: FrameRecords[FrameType.down]) {
    // Looks only among the others, so the own role can't be removed this way.
    const role: RoleCls | null = this._otherRoleDic.get(place_id);
    if (!role || role_id === Global.role_id) return;
    // Comes before destroy(), whose listeners then find the role dead.
    role.die();
    role.destroy();
    this._otherRoleDic.remove(place_id);
  }

  private changeTarget({ from, to }: FrameRecords[FrameType.target]) {
    // Only the own role's target is followed. Without an own role the comparison fails for every
    // place.
    if (from === this._mainRole?.placeId) this._mainRole.changeTarget(to);
  }

  private updateMaxHp({ place_id, new_max_hp }: FrameRecords[FrameType.maxHp]) {
    // Looks among the roles only; an entry for a place without one is ignored.
    const role = this.getRoleByPlaceId(place_id);
    if (role) role.roleInfo.max_hp = new_max_hp;
  }

  // The own role

  private placeMainRole(place: PlaceRecord) {
    const [former, role] = [this._mainRole, new MainRoleCls(place)];
    // Set before the former unit is destroyed, so that a listener to that destruction who asks for
    // the main role gets the new one.
    this._mainRole = role;
    former?.destroy();
    if (!role.isDead) getInstance(BossModel).changeTargetTos(bossPlace);
    // Listeners belong to the unit, not to the place, so each new own role needs them again.
    role.registerAction(UnitAction.beAttack, this, this.onMainRoleHit);
    role.registerAction(UnitAction.die, this, this.onMainRoleDie);
  }

  private onMainRoleHit(from: number) {
    // `from` is a place id. Blows by the boss raise no alert, only those by other units.
    if (from !== bossPlace) callPlayerBack(CornerAlertType.BossAttacked);
  }

  private onMainRoleDie() {
    callPlayerBack(CornerAlertType.BossRoleDie);
  }

  // Automatic skills

  /** Milliseconds until the next skill may be cast. */
  get commonTimer() {
    return this._commonTimer;
  }

  getMySkillList() {
    return this.mySkillList;
  }

  /** `cd` is the server second from which the skill is ready. */
  initMySkill(list: { skill_id: number; cd: number }[] | null) {
    this.mySkillList = (list ?? []).map(skill => new AutoSkillData(skill));
    // Runs on the global clock and not on a view's timer, so casting goes on while another screen
    // is open.
    clock.everyFrames(1, this, this.autoSkill);
    tell(BossEvent.BossEvent_InitMySkill);
  }

  stopAutoSkill() {
    clock.stop(this, this.autoSkill);
  }

  private autoSkill() {
    if (this._commonTimer > 0) {
      // May end below zero: 188 frames of 16 ms take 3000 to -8. That frame still returns, so the
      // next cast comes one frame later at the earliest.
      this._commonTimer -= clock.delta;
      return;
    }
    const role = this._mainRole;
    // In seconds, as skillTime and placeEndTime are.
    const now = Global.GetServerTimeMs() / 1000;
    if (!role || role.isDead || now < role.placeEndTime) return;
    const skill = this.heaviestReadySkill(now);
    // With nothing ready the shared cool-down isn't started, and the next frame tries again.
    if (!skill?.cfg) return;
    getInstance(BossModel).attackTos(role.placeId, skill.id);
    // The configured cd is in milliseconds: cast at second 100.5 with a cd of 8000, the skill is
    // ready at 108.5. It is set here without waiting for an answer, or the skill would still count
    // as ready after the shared cool-down.
    skill.skillTime = now + skill.cfg.cd / 1000;
    this._commonTimer = commonCoolDown;
  }

  private heaviestReadySkill(now: number) {
    let best: AutoSkillData | null = null;
    for (const skill of this.mySkillList ?? []) {
      // Skills without a configuration are passed over. Only a greater weight replaces the best so
      // far, so the earlier of two equals wins: of the weights 10, 30 and 30, all ready, the
      // second skill is taken.
      if (skill.cfg && skill.skillTime <= now && (!best?.cfg || skill.cfg.weight > best.cfg.weight)) best = skill;
    }
    return best;
  }
}

/** From another screen. */
function callPlayerBack(alert: CornerAlertType) {
  // A fight scene that is open but hidden counts as away too.
  if (!views().getView(SceneBoss)?.visible) CornerAlert.addCornerAlert(alert);
}
