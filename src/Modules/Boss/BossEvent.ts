import { eventKey } from '../../Common/Event/eventKey';
import type { RoleCls } from './cls/RoleCls';
import type { BanquetType } from './enums';
import type { BossLogEntry, BossRecord } from './records';

export class BossEvent {
  static readonly BossEvent_BanquetListUpdate =
    eventKey<[type: BanquetType, usedToday: number]>('BossEvent_BanquetListUpdate');
  static readonly BossEvent_BossListUpdate =
    eventKey<[banquetId: number, list: BossRecord[]]>('BossEvent_BossListUpdate');
  static readonly BossEvent_BossUpdate = eventKey('BossEvent_BossUpdate');
  static readonly BossEvent_BelongListUpdate = eventKey('BossEvent_BelongListUpdate');
  static readonly BossEvent_BelongChange = eventKey('BossEvent_BelongChange');
  static readonly BossEvent_NewPlayer = eventKey<[unit: RoleCls]>('BossEvent_NewPlayer');
  static readonly BossEvent_targetChange = eventKey('BossEvent_targetChange');
  static readonly BossEvent_MainRoleItemDie = eventKey('BossEvent_MainRoleItemDie');
  static readonly BossEvent_BossRevive = eventKey('BossEvent_BossRevive');
  static readonly BossEvent_BanquetCarInfo = eventKey('BossEvent_BanquetCarInfo');
  static readonly BossEvent_InitMySkill = eventKey('BossEvent_InitMySkill');
  static readonly BossEvent_BanquetEnterEnd = eventKey('BossEvent_BanquetEnterEnd');
  static readonly BossEvent_BanquetRoleEnter = eventKey<[roleId: number]>('BossEvent_BanquetRoleEnter');
  static readonly BossEvent_BanquetRoleLeave = eventKey<[roleId: number]>('BossEvent_BanquetRoleLeave');
  static readonly BossEvent_BanquetRoleUpdate = eventKey<[roleId: number]>('BossEvent_BanquetRoleUpdate');
  /** With `act` 0 the figure travels there; otherwise it is put there. */
  static readonly BossEvent_BanquetRoleMove =
    eventKey<[roleId: number, pos: { x: number; y: number }, act: number]>('BossEvent_BanquetRoleMove');
  static readonly BossEvent_BossAttentionUpdate = eventKey('BossEvent_BossAttentionUpdate');
  static readonly BossEvent_TeamUpdate = eventKey('BossEvent_TeamUpdate');
  static readonly BossEvent_TeamJoin = eventKey<[roleId: number]>('BossEvent_TeamJoin');
  static readonly BossEvent_TeamLeave = eventKey<[roleId: number]>('BossEvent_TeamLeave');
  static readonly BossEvent_CollectionUpdate = eventKey<[collectId: number]>('BossEvent_CollectionUpdate');
  static readonly BossEvent_LogUpdate = eventKey<[banquetId: number, entries: BossLogEntry[]]>('BossEvent_LogUpdate');
}
