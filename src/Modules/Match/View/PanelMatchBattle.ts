/*
 * Runs the screen of a contest in progress, with one stage for a lone player or two for a team.
 * `onShow` reads the contest from `matches()`, starts the stages, clock, ranking and skill
 * buttons, and listens on the bus. From then on events drive it: scores move the heat bar, chat
 * lines join the message list, and skill uses reach the stage of whoever used them. `onHide`
 * undoes this, because the same layers and icons are started again at the next showing.
 */
import { bus, clamp } from '../../../Common';
import { Tween } from '../../../engine';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { countDown, stopCountDown } from '../../Common/time/countDown';
import { TimeUtil } from '../../Common/time/TimeUtil';
import type { match } from '../../Config/Tables';
import type { m_live_skill_use_notify_toc } from '../../Net/Proto';
import { sounds } from '../../Sound/SoundManager';
import { teamSize } from '../../Team/rules';
import { Alert } from '../../TipAlert/Alert';
import { MessageList } from '../../WebCast/Crowd/MessageList';
import { SkillType } from '../../WebCast/enums';
import { heatBarWidth } from '../enums';
import { leaveContest, matches } from '../MatchManager';
import { titleOf } from '../rows';
import { MatchBattleLayer } from './MatchBattleLayer';
import { MatchSkillIcon } from './MatchSkillIcon';
import { RunningRank } from './RunningRank';

const mostMessages = 20;
/** Seconds in which the start is celebrated. A player who comes back to the screen later has seen it. */
const openingTime = 3;

/** The contest that runs: each member on stage before a made-up crowd. The heat is counted by the server. */
export class PanelMatchBattle extends ui.Match.Panel_MatchBattleUI {
  private soloLayer = new MatchBattleLayer(this.battleSingleLayer, [3500, 4500]);
  private teamLayers = [this.battleLayer1, this.battleLayer2].map(box => new MatchBattleLayer(box, [1500, 2500]));
  private skills = [
    new MatchSkillIcon(this.skillIcon1, SkillType.matchBarrage),
    new MatchSkillIcon(this.skillIcon2, SkillType.matchGift),
  ];
  private messages = new MessageList(this.msgList, mostMessages - 1);
  private rank = new RunningRank(this.rankList);
  private isTeam = false;

  override onInit() {
    this.closeBtn.on('click', this, this.onReturn);
  }

  override onShow() {
    const { nowMatchCfg: row, nowMatchRoles: roles, nowMatchTime: start } = matches();
    if (!row) return this.close();
    // Settled once per showing; it later decides which stage receives a skill and which warning is
    // given on leaving.
    this.isTeam = roles.length >= teamSize;
    if (this.isTeam) for (const [index, layer] of this.teamLayers.entries()) layer.startMember(roles[index]);
    else this.soloLayer.startAlone();
    this.listen(row);
    // Empties the list of lines from an earlier showing.
    this.messages.fill([]);
    this.matchNametxt.text = titleOf(row);
    countDown(this.cdLabel, start + row.limit_time, TimeUtil.toTime);
    this.rank.start(row);
    // The bar starts empty, so the tween in `scoreUpdate` grows from nothing and not from where an
    // earlier contest left it.
    this.scoreMask.width = 0;
    this.scoreUpdate(row);
    // The effects are not announced here; that happens when the skill event arrives.
    for (const skill of this.skills) skill.updateSkillInfo();
    this.living.play(0, true);
    if (Global.GetServerTime() - start < openingTime) this.celebrateStart();
  }

  override onHide() {
    // The arrow functions in `listen` were registered with this panel as caller too, so they go as
    // well. Left in place, they would double at the next showing.
    bus().offCallers(new Set([this]));
    for (const layer of [this.soloLayer, ...this.teamLayers]) layer.clearAll();
    for (const skill of this.skills) skill.stop();
    stopCountDown(this.cdLabel);
    this.living.stop();
    // Takes back the question `onReturn` may have left open. It is found by its handler, so both
    // places must pass the same function.
    Alert.Withdraw(leaveContest);
  }

  private celebrateStart() {
    this.begins.play(0, false);
    sounds().PlaySound(EnumSoundType.Applause);
  }

  private listen(row: match) {
    bus().on(CommonEnum.EventKey_MatchScoreUpdate, this, () => this.scoreUpdate(row));
    bus().on(CommonEnum.EventKey_MatchMsgUpdate, this, line => this.messages.add(line));
    bus().on(CommonEnum.EventKey_UpdateSkillInfo, this, this.updateSkillInfo);
    bus().on(CommonEnum.EventKey_UseSkillEffect, this, this.useSkillEffect);
  }

  private scoreUpdate({ need_heat, limit_time }: match) {
    const { nowScore, nowMatchTime } = matches();
    // The bar stops at full while the text goes on: a score of 1500 where 1000 is needed gives a
    // share of 1.5, drawn as 1, and reads 1500/1000.
    const share = nowScore / need_heat;
    Tween.to(this.scoreMask, { width: Math.min(1, share) * heatBarWidth }, 400, { replace: true });
    this.nowScoreTxt.text = `${nowScore}/${need_heat}`;
    // Kept between 0 and the limit, so the ranking gets no negative time if the clock is behind
    // the start and none beyond the end.
    this.rank.update(clamp(Global.GetServerTime() - nowMatchTime, 0, limit_time));
  }

  private updateSkillInfo() {
    for (const skill of this.skills) {
      skill.updateSkillInfo();
      skill.announce();
    }
  }

  private useSkillEffect(use: m_live_skill_use_notify_toc) {
    // In a team the role id picks the stage; alone, the use goes to the single stage whoever it
    // names.
    const layers = this.isTeam ? this.teamLayers.filter(({ roleId }) => roleId === use.role_id) : [this.soloLayer];
    for (const layer of layers) layer.showSkillInfo(use);
  }

  private onReturn() {
    // Read at the tap, because the contest may have ended since the panel was shown.
    const row = matches().nowMatchCfg;
    // It is over, and its result may still be on the way.
    if (!row) return this.close();
    const cost = this.isTeam ? '退出赛事不会获得奖励，队伍将直接结束该场赛事挑战' : '退出赛事不会获得赛事奖励。';
    Alert.ShowAlert(`是否确定退出${row.name}？${cost}`, leaveContest);
  }
}
