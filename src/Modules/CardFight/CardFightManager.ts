import { bus, Debug, eventKey, getInstance, tell } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { BaseManager } from '../../Manager/BaseManager';
import { cards } from '../Card/CardManager';
import { CommonEnum } from '../Common/CommonEnum';
import { EnumCardGoodAt, PlayerCommonState } from '../Common/enums';
import { Global } from '../Common/Global';
import { GameStringUtil } from '../Common/texts/GameStringUtil';
import type { checkpoint } from '../Config/Tables';
import { type FightAttack, FightStep } from '../Net/FightItem';
import type * as proto from '../Net/Proto';
import { isBusy } from '../Player/otherBusiness';
import { player } from '../Player/PlayerManager';
import { stages } from '../PVE/PVEManager';
import { stageRow } from '../PVE/stageRows';
import { PVEStageOverView } from '../PVE/View/PVEStageOverView';
import { isOwnShowWatched } from '../WebCastActivity/showScreens';
import { SpriteBigSmallTween } from './CommonUse/SpriteBigSmallTween';
import { nobodyFell } from './enums';
import { Panel_CardFight } from './View/Panel_CardFight';
import { PopViewFightEnd } from './View/PopViewFightEnd';

/**
 * Plays the attacks. It calls `FightAtkAnimEndCB` when it has been shown, with any value above 0, and at the end of each
 * attack, with that attack's `finalHp`.
 */
export interface FightView {
  RoleAttackCB(finalHp: number, hpDelta: number): void;
  BossAttackCB(finalHp: number, hpDelta: number): void;
  SetBossHp(hp: number): void;
  SetRoleHp(hp: number): void;
}

const attackNames: Record<number, string> = {
  [FightStep.ByRole]: 'p_fight_role_attack',
  [FightStep.ByBoss]: 'p_fight_boss_attack',
};

const specialities: Partial<Record<number, [text: string, inFight: string, atMarket: string]>> = {
  [EnumCardGoodAt.FenXiLi]: ['分析力', 'CardFight/symbol_fxl.png', 'Management/symbol_fxl.png'],
  [EnumCardGoodAt.ChuangZaoLi]: ['创造力', 'CardFight/symbol_czl.png', 'Management/symbol_czl.png'],
  [EnumCardGoodAt.ZhiXingLi]: ['执行力', 'CardFight/symbol_zxl.png', 'Management/symbol_zxl.png'],
  [EnumCardGoodAt.GouTongLi]: ['沟通力', 'CardFight/symbol_gtl.png', 'Management/symbol_gtl.png'],
};

/**
 * Replays a fight that the server has decided, one attack after the other. Its outcome can arrive at any moment, and
 * shows once a side has fallen or the player has skipped.
 */
export class CardFightManager extends BaseManager {
  /** The outcome shows; attacks that still play are to stop. */
  static readonly EventHasFightEnd = eventKey('CardFightManager.EventHasFightEnd');
  static readonly SpriteBigSmallTween = SpriteBigSmallTween;

  /** The screen enters itself here for as long as it exists, also while it is closed and kept. */
  cardFightUI: Panel_CardFight | null = null;
  mapData: checkpoint | null = null;
  players: proto.p_fight_player[] = [];
  pCardDatas: readonly proto.p_card[] = [];
  /** The player doesn't want to see the rest. */
  fightSkip = false;
  /** The view is ready for an attack that has yet to arrive. */
  isWaitFightAtk = false;

  /** Whatever arrives for a fight that is closed is dropped. */
  private phase: 'replay' | 'outcome' | 'closed' = 'closed';
  private _fightFrameAtks: FightAttack[] = [];
  /** What each side has left after the attacks that were handed to the view. */
  private _preFrameBossHp = 0;
  private _preFrameRoleHp = 0;
  private _isFightBattleFinish = false;
  private _fightEndToc: proto.m_fight_dungeon_end_toc | null = null;

  static GetCardGoodAtTxt(kind: EnumCardGoodAt) {
    return specialities[kind]?.[0] ?? null;
  }

  static GetCardGoodAtPathAtFight(kind: EnumCardGoodAt) {
    return specialities[kind]?.[1] ?? null;
  }

  static GetCardGoodAtPathAtMarket(kind: EnumCardGoodAt) {
    return specialities[kind]?.[2] ?? null;
  }

  GetPlayerDataByID(roleId = Global.role_id): proto.p_fight_player | null {
    return this.players.find(({ role_id }) => role_id === roleId) ?? null;
  }

  get isAtOutcome() {
    return this.phase === 'outcome';
  }

  /** Until its screen closes. */
  get isFighting() {
    return this.phase !== 'closed';
  }

  /** The player is watching. What the fight brings is here already, but must not give away how it ends. */
  get isOpenEnded() {
    return this.phase === 'replay' && !!this.cardFightUI?.IsActive();
  }

  private get view(): FightView | null {
    return this.cardFightUI?.FightView ?? null;
  }

  // The replay

  FightStartInit({ dungeon_id, players }: proto.m_fight_start_toc) {
    player().enterState(PlayerCommonState.Fighting);
    this.mapData = stageRow(dungeon_id);
    this.players = players ?? [];
    this.pCardDatas = cards().GetCardList();
    this._preFrameBossHp = this.mapData?.hp ?? 0;
    this._preFrameRoleHp = this.GetPlayerDataByID()?.hp ?? 0;
    this._fightFrameAtks = [];
    this._fightEndToc = null;
    this._isFightBattleFinish = this.fightSkip = this.isWaitFightAtk = false;
    this.phase = 'replay';
    bus().on(CommonEnum.UI_ViewOnShow, this, this.tellAbsent);
    if (this.cardFightUI?.IsActive()) this.cardFightUI.restart();
    else views().openView(Panel_CardFight);
  }

  FightFrameToc({ voList = [] }: proto.m_fight_frame_toc) {
    for (const item of voList) {
      if (Debug.IsShowLog) {
        Debug.Log(
          `FightModel   接收协议：     ${attackNames[item.type] ?? item.type}          \r\n${GameStringUtil.ProtoStr(item.value)}`,
        );
      }
      if (item.value) this._fightFrameAtks.push(item);
    }
    if (this.isWaitFightAtk) this.FightAtkAnimEndCB(nobodyFell);
  }

  /** The one step of the replay. `finalHp` is what the attack that has just ended left to its target. */
  FightAtkAnimEndCB(finalHp: number) {
    // A view that was covered begins anew, with full bars, and has forgotten the attack that it was playing.
    if (this.phase === 'outcome') this.showOutcome();
    if (this.phase !== 'replay') return;
    if (Math.min(finalHp, this._preFrameBossHp, this._preFrameRoleHp) <= 0) return this.FightBattleFinishCB();
    const attack = this._fightFrameAtks.shift();
    this.isWaitFightAtk = !attack;
    if (attack?.type === FightStep.ByRole) this.FightFrameRoleAttack(attack.value);
    else if (attack) this.FightFrameBossAttack(attack.value);
  }

  private FightFrameRoleAttack({ boss_hp }: proto.p_fight_role_attack) {
    const lost = this._preFrameBossHp - boss_hp;
    this._preFrameBossHp = boss_hp;
    this.view?.RoleAttackCB(boss_hp, lost);
  }

  private FightFrameBossAttack({ role_hp }: proto.p_fight_boss_attack) {
    const lost = this._preFrameRoleHp - role_hp;
    this._preFrameRoleHp = role_hp;
    this.view?.BossAttackCB(role_hp, lost);
  }

  // The outcome

  private FightBattleFinishCB() {
    this._isFightBattleFinish = true;
    if (this._fightEndToc) this.ExecFightEndData();
  }

  FightEndToc(toc: proto.m_fight_dungeon_end_toc) {
    if (this.phase !== 'replay') return;
    this._fightEndToc = toc;
    if (this.fightSkip || this._isFightBattleFinish) this.ExecFightEndData();
    this.tellAbsent();
  }

  private ExecFightEndData() {
    this.phase = 'outcome';
    this.showOutcome();
    tell(CardFightManager.EventHasFightEnd);
  }

  /** Whoever has gone elsewhere, and has left no fight's screen to come back to, hears of the end there. */
  private tellAbsent() {
    const outcome = this.isFighting && this._fightEndToc;
    const isShown = views().getView(PopViewFightEnd);
    if (outcome && !isShown && !isBusy()) this.showStageResult(outcome);
  }

  /** Shows it once more if a screen that covered the fight has closed all pop-ups. */
  private showOutcome() {
    const outcome = this._fightEndToc;
    if (!outcome) return;
    this.view?.SetBossHp(outcome.boss_rem_hp);
    this.view?.SetRoleHp(outcome.rem_hp);
    if (!views().getView(PopViewFightEnd)) views().popView(PopViewFightEnd, [this, outcome]);
  }

  /**
   * The player has seen the outcome, and goes on to the stage's result. If the team's show has begun over the fight, the
   * outcome shows once more on the way back.
   */
  FigthEndDropFinishCB() {
    const outcome = this._fightEndToc;
    if (this.phase === 'outcome' && outcome && !isOwnShowWatched()) this.showStageResult(outcome);
  }

  private showStageResult(outcome: proto.m_fight_dungeon_end_toc) {
    this.CloseCardFightUI();
    stages().PVEStageFinish(outcome);
    views().openView(PVEStageOverView);
    player().enterState(PlayerCommonState.StageOver);
  }

  /** The server has let the player leave. An outcome that came while the question was open goes too. */
  FightLeaveToc() {
    if (this.phase === 'closed') return;
    views().closeView2(PopViewFightEnd);
    this.CloseCardFightUI();
    player().enterState(PlayerCommonState.Normal);
  }

  CloseCardFightUI() {
    this.phase = 'closed';
    this.cardFightUI?.close();
  }

  /** The next fight replaces the rest. */
  override CleanData() {
    this.phase = 'closed';
  }
}

export const fight = () => getInstance(CardFightManager);
