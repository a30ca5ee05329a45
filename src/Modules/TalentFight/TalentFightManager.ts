/*
 * Keeps the unlocked clubs in one list, sorted by id from high to low, and gives the views what
 * they draw. A full answer replaces the list, while a single record changes, adds or drops one
 * entry. Both end in the same red-point check and event, on which the open panel reads the ladder
 * again. A fight begins by storing the club's id here; the model reads it back for its request, so
 * it has to be set first. Score, skill and buff messages pass through as events, unchanged.
 */
import { getInstance, tell } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { BaseManager } from '../../Manager/BaseManager';
import { battle } from '../Battle/BattleManager';
import { sidesAgainst } from '../Battle/sides';
import { CommonEnum } from '../Common/CommonEnum';
import { icons } from '../Common/links/icons';
import { rowsOf } from '../Config/rowsOf';
import { mainUi } from '../MainUI/MainUiManager';
import type * as proto from '../Net/Proto';
import { TalentFightEvent } from './TalentFightEvent';
import { TalentFightInfo } from './TalentFightInfo';
import { TalentFightModel } from './TalentFightModel';
import { PanelTalentBattle } from './View/PanelTalentBattle';
import { PanelTalentLose } from './View/PanelTalentLose';
import { PanelTalentPreBattle } from './View/PanelTalentPreBattle';
import { PanelTalentWin } from './View/PanelTalentWin';

/** Of the locked clubs, so many show. */
const clubsAhead = 3;

/** The talent contest: a ladder of clubs, whose hosts the player wins over in battles. */
export class TalentFightManager extends BaseManager {
  /** The unlocked clubs, highest first. */
  talentList: TalentFightInfo[] = [];
  /** The highest unlocked club; 0 without one. */
  curMaxId = 0;
  /**
   * The club challenged last. The start request and sides() both read it from here.
   */
  nowFightId = 0;
  isSkip = false;

  initTalentInfo(info: proto.m_club_query_toc | null) {
    if (!info?.data) return;
    // A club that the table lacks gives null, which becomes an empty array and so drops out of the
    // list.
    this.talentList = info.data
      .flatMap(data => TalentFightInfo.of(data.club_id, data) ?? [])
      .sort((a, b) => b.cfg.id - a.cfg.id);
    // An answer without known clubs leaves the earlier maximum in place.
    this.curMaxId = this.talentList[0]?.cfg.id ?? this.curMaxId;
    this.tellChange();
  }

  updataTalentInfo(data: proto.p_club | null) {
    if (!data) return;
    const listed = this.talentList.find(({ cfg }) => cfg.id === data.club_id);
    // The record goes in before isOver is asked, because isOver reads the new count. At 0 attempts
    // a club counted for good leaves the list, while a daily one stays and waits.
    listed?.updateInfo(data);
    if (!listed) this.insert(data);
    else if (listed.isOver) this.talentList = this.talentList.filter(club => club !== listed);
    this.tellChange();
  }

  private insert(data: proto.p_club) {
    const club = TalentFightInfo.of(data.club_id, data);
    if (!club) return;
    // The new club goes right behind the last one with a higher id. With 5, 3, 2 listed, club 4
    // finds index 0 and lands at 1. Club 6 finds nothing, so -1 + 1 gives 0 and it becomes the new
    // maximum.
    const place = this.talentList.findLastIndex(({ cfg }) => cfg.id > data.club_id) + 1;
    this.talentList.splice(place, 0, club);
    if (place === 0) this.curMaxId = data.club_id;
  }

  private tellChange() {
    mainUi().CheckShowRedPoint(icons.Icon_TalentFight);
    tell(TalentFightEvent.TalentFightEvent_UpdateInfo);
  }

  /** From the top: the next locked clubs, then the unlocked ones. Those that are over are forgotten. */
  ladder(): TalentFightInfo[] {
    const { curMaxId } = this;
    if (!curMaxId) return [];
    // With a maximum of 4 and three clubs ahead, this gives 7, 6, 5, as far as the table has them.
    const locked = rowsOf('talent_fight')
      .filter(({ id }) => id > curMaxId && id <= curMaxId + clubsAhead)
      .sort((a, b) => b.id - a.id)
      .flatMap(({ id }) => TalentFightInfo.of(id) ?? []);
    // Replaces the list without telling anybody. The panel calls this from its handler of the
    // update event, so an event from here would call it again.
    this.talentList = this.talentList.filter(club => !club.isOver);
    return [...locked, ...this.talentList];
  }

  checkRedPoint(): boolean {
    return this.talentList.some(club => club.isReady);
  }

  startTalentFight(id: number) {
    this.nowFightId = id;
    getInstance(TalentFightModel).m_club_start_tos();
  }

  showResult(toc: proto.m_club_result_toc) {
    battle().tellResult(() => {
      if (toc.succ) views().popView(PanelTalentWin, [toc]);
      else views().popView(PanelTalentLose, []);
    });
    // Stands outside the callback, so the list doesn't depend on when the battle runs it. A lost
    // fight changes no club here.
    if (toc.succ) this.updataTalentInfo(toc.data);
  }

  // The contest's own battle screen, for which the server uses the shared one so far

  enterTalentFight(toc: proto.m_club_start_toc) {
    views().closeView2(PanelTalentPreBattle);
    views().openView(PanelTalentBattle, [toc]);
  }

  sides(start?: proto.m_club_start_toc) {
    // The host comes from the table alone, so this also works before the fight, when there is no
    // start message yet.
    return sidesAgainst(TalentFightInfo.of(this.nowFightId)?.cfg.npc_id, start);
  }

  updateTitleInfo(toc: proto.m_club_score_toc) {
    tell(CommonEnum.EventKey_TalentUpdateScoreInfo, [toc]);
  }

  updateSkillInfo(toc: proto.m_club_skill_toc) {
    tell(CommonEnum.EventKey_TalentUpdateSkillInfo, [toc]);
  }

  updateBuffInfo(toc: proto.m_club_buff_toc) {
    tell(CommonEnum.EventKey_TalentUpdateBuffInfo, [toc]);
  }

  override CleanData() {
    this.talentList = [];
    this.curMaxId = 0;
  }
}

export const clubs = () => getInstance(TalentFightManager);
