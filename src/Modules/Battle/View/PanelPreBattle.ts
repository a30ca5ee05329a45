import * as ui from '../../../ui';
import { growth } from '../../GrowSys/GrowSysManager';
import type { m_battle_enter_toc } from '../../Net/Proto';
import { battle } from '../BattleManager';
import { BattleType } from '../enums';
import { sidesOf } from '../sides';
import { showFaceOff } from './faceOff';

/** The face-off before a battle. */
export class PanelPreBattle extends ui.Battle.Panel_PreBattleUI {
  override onShow(toc: m_battle_enter_toc) {
    const sides = sidesOf(toc);
    battle().followFaceOff(toc);
    // In a promotion test, the opponent's id is the number of the title that is at stake.
    const isTest = toc.type === BattleType.promotion && !sides.enemy.name;
    showFaceOff(this, sides, isTest ? growth().getRenownCfg(sides.enemy.id) : null);
  }
}
