import { BaseModel } from '../../Manager/BaseModel';
import { tellClosed } from '../TipAlert/tellClosed';
import type { BanquetState, BanquetType } from './enums';

/**
 * The protocol has no messages for banquets. What the game asks by itself goes unanswered, and what only a player's tap
 * asks for is not open yet.
 */
export class BossModel extends BaseModel {
  override InitTocHandle() {}

  init() {}
  getBanquetStateTos() {}
  getBanquetListTos(_type: BanquetType) {}
  getBossInfoTos(_banquetId: number) {}
  getFocusInfoTos() {}
  getTeamInfoTos() {}
  getSkillInfoTos() {}
  getBossLogTos(_banquetId: number) {}
  rolePosTos(_x: number, _y: number) {}
  /** -1: no target. */
  changeTargetTos(_placeId: number) {}
  attackTos(_to: number, _skillId: number) {}
  levelBossTos(_state: BanquetState, _args = 0) {}
  collectCompleteTos(_id: number) {}

  /** A change of target that the player has tapped for. */
  chooseTarget(placeId: number) {
    this.changeTargetTos(placeId);
    tellClosed();
  }

  buyBanquetCntTos(_type: BanquetType) {
    tellClosed();
  }

  /** `act`: 1 follow, 0 unfollow. */
  focusBossTos(_act: 0 | 1, _banquetId: number, _bossId: number | null) {
    tellClosed();
  }

  enterBanquetTos(_banquetId: number, _beautyId: number, _carId: number, _shipId: number, _isPay = false) {
    tellClosed();
  }

  enterBossTos(_bossID: number) {
    tellClosed();
  }

  inviteRoleTos(_roleId: number) {
    tellClosed();
  }

  joinTeamTos(_roleId: number) {
    tellClosed();
  }

  leaveTeamTos() {
    tellClosed();
  }

  dismissTeamTos() {
    tellClosed();
  }

  kickoutTeamateTos(_roleId: number) {
    tellClosed();
  }

  reviveTos() {
    tellClosed();
  }
}
