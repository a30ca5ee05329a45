import { Dictionary, getInstance } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { BaseManager } from '../../Manager/BaseManager';
import type { NewBossRoleView } from './frameSync/NewBossRoleView';
import type { AttackRecord, HurtRecord, MoveStep, ReviveRecord, SyncRole } from './frameSync/records';
import { SceneNewBoss } from './View/SceneNewBoss';

const scene = () => views().getView(SceneNewBoss);

/** The frames of a fight in which the roles walk freely. Its scene takes one out for each frame that it draws. */
export class NewBossManager extends BaseManager {
  readonly serverFrameInterval = 5;

  // For whatever will fill the buffers: how the client keeps step with a server
  readonly clientFrameInterval = 30;
  readonly addFrameInterval = Math.floor(this.clientFrameInterval / this.serverFrameInterval);
  readonly clientDelayFrame = 8;
  readonly clientAndServerMinFrame = 4;
  readonly clientAndServerMaxFrame = 12;
  readonly offsetDistanceMax = 100;
  serverFrame = 0;
  firstRun = false;

  /** The frame that is being played. */
  useFrame = 0;
  initRoles: SyncRole[] = [];
  allRoleView: NewBossRoleView[] = [];

  // By frame; the moves of a frame by role
  readonly allFrameData = new Dictionary<Record<number, MoveStep | undefined>>();
  readonly allHurtData = new Dictionary<HurtRecord[]>();
  readonly allAttackData = new Dictionary<AttackRecord[]>();
  readonly allReviveData = new Dictionary<ReviveRecord[]>();

  /** `initRoles` stay. */
  init() {
    this.useFrame = this.serverFrame = 0;
    this.firstRun = false;
    this.allRoleView = [];
    for (const buffer of [this.allFrameData, this.allHurtData, this.allAttackData, this.allReviveData]) buffer.clear();
  }

  override CleanData() {
    this.init();
  }

  // Figures. While the scene isn't open there are none to make or remove.

  initRoleData(roles: SyncRole[]) {
    this.initRoles = roles;
    for (const role of roles) this.createRole(role);
  }

  createRole(role: SyncRole) {
    this.allRoleView = scene()?.createRole(role) ?? this.allRoleView;
  }

  removeRole(id: number) {
    this.allRoleView = scene()?.removeRole(id) ?? this.allRoleView;
  }

  exitRole() {
    scene()?.exitBoss();
  }

  fingRoleById(id: number) {
    return this.allRoleView.find(figure => figure.id === id) ?? null;
  }

  // Frames

  /** Drops the steps that a role was to take from the next frame on, up to its first pause. */
  clearMoveData(id: number) {
    for (let frame = this.useFrame + 1; ; frame++) {
      const steps = this.allFrameData.get(frame);
      if (!steps?.[id]) return;
      delete steps[id];
    }
  }

  getCurFrameData() {
    return this.take(this.allFrameData);
  }

  getCurFrameHurtData() {
    return this.take(this.allHurtData);
  }

  getCurFrameAttackData() {
    return this.take(this.allAttackData);
  }

  getCurFrameReviveData() {
    return this.take(this.allReviveData);
  }

  useAdvanceFrame() {
    this.useFrame++;
  }

  private take<T>(buffer: Dictionary<T>): T | null {
    return buffer.contain(this.useFrame) ? buffer.remove(this.useFrame) : null;
  }
}

export const bossFrames = () => getInstance(NewBossManager);
