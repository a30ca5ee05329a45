import { Debug } from '../../Common';
import { BaseModel } from '../../Manager/BaseModel';
import { tellClosed } from '../TipAlert/tellClosed';
import { banquets } from './BossManager';
import type { BanquetState } from './enums';
import type { FightEnterInfo } from './records';

type EnterReply = { succ: true; info: FightEnterInfo } | { succ: false; reason: string };

/** The ways into a fight and out of it. The protocol has no messages for them. */
export class NewBossModel extends BaseModel {
  override InitTocHandle() {}

  init() {}
  getBanquetStateTos() {}
  getBossInfoTos(_banquetId: number) {}
  moveTarget(_x: number, _y: number) {}
  attackTarget(_roleId: number) {}

  enterBossTos(_bossID: number) {
    tellClosed();
  }

  levelBossTos(_state: BanquetState, _args = 0) {
    tellClosed();
  }

  enterBossToc(toc: EnterReply) {
    console.log('enterBossToc');
    if (!toc.succ) return Debug.logWarn(toc.reason);
    banquets().startBossFight(toc.info);
    this.getBossInfoTos(toc.info.party_id);
  }
}
