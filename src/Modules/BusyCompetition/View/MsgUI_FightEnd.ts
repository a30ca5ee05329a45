/*
 * Presents the result of a finished duel: the outcome, a streak or a remark, the awards, and a
 * countdown. Everything is read from the contest's state when the view shows, and a missing report
 * counts as a draw with empty awards. A tap on the background and the end of the countdown take
 * the same path: the view closes, then an event tells the others.
 */
import { getInstance, ListCenterStartPos, tell } from '../../../Common';
import { ImgLoader } from '../../../Core/Loader/ImgLoader';
import { set } from '../../../engine';
import * as ui from '../../../ui';
import { EnumSoundType, GoodsType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { commonNumber } from '../../Config/commonValue';
import { p_awards } from '../../Net/Proto';
import { sounds } from '../../Sound/SoundManager';
import { BusyCompetitionManager, contest } from '../BusyCompetitionManager';
import { type BattleReport, BusyTrueRoleID } from '../Data/records';
import { fillCells } from './hall/fillCells';

/** The numbers of their pictures. */
enum Outcome {
  won = 1,
  lost = 2,
  drawn = 3,
}

/** Shown where there is no winning streak to tell of. */
const comments = {
  [Outcome.won]: '对手的股价应声下跌！',
  [Outcome.lost]: '胜败乃商家常事，下一场赢回来',
  [Outcome.drawn]: '棋逢对手，下一场再分高下',
};

const row = { middle: 307.5, step: 115, scale: 0.8 };

/**
 * A currency is its own goods id, so it can stand in the same row as real goods. Without a report
 * the count is 0.
 */
const money = (type: GoodsType, count = 0) => set(new p_awards(), { type, id: type, count });

/**
 * The winner's type and id are first joined into one role id, as only that can be compared with
 * the player's. No report, or an id that comes out empty, means a draw.
 */
function outcomeOf(report: BattleReport | null): Outcome {
  const winner = report && BusyTrueRoleID(report.winner_type, report.winner_id);
  if (!winner) return Outcome.drawn;
  return winner === Global.role_id ? Outcome.won : Outcome.lost;
}

/** How a duel has ended and what it brings. It closes by itself. */
export class MsgUI_FightEnd extends ui.BusyCompetition.MsgUI_FightEndUI {
  private _leftTime = 0;

  override onInit() {
    this.Bg.on('click', this, this.OnClickClose);
  }

  override onShow() {
    this.UpdateView();
    this.timer.every(1000, this, this.SecondTimer);
  }

  override onHide() {
    this.timer.stop(this, this.SecondTimer);
  }

  UpdateView() {
    const { pk_msg_toc: report, selfRole } = contest();
    this.showOutcome(outcomeOf(report));
    const streak = selfRole?.bizUnit?.streak;
    // An unknown streak is no streak. The remark takes the place of both streak texts, so exactly
    // one of the two is seen.
    this.TxtWinTimes.visible = this.TxtWord.visible = streak !== undefined && streak >= commonNumber(210);
    this.comment.visible = !this.TxtWinTimes.visible;
    this.TxtWinTimes.text = `连胜场次:   ${streak ?? 0}`;
    // The two currencies are added even when their count is 0, so the row never has fewer than two
    // cells.
    this.ShowAwards([
      ...(report?.awards ?? []),
      money(GoodsType.Busy_Medal, report?.reward_medal),
      money(GoodsType.Busy_Integral, report?.reward_point),
    ]);
    this.showTime(Math.floor(commonNumber(204) / 1000));
  }

  private showOutcome(outcome: Outcome) {
    const pictures = getInstance(ImgLoader);
    pictures.SetImgSource(`res/Image/BusyCompetition/pvp_txt_${outcome}.png`, this.ImgTitle);
    pictures.SetImgSource(`res/Image/BusyCompetition/outcome_${outcome}.png`, this.imgOutcome);
    this.comment.text = comments[outcome];
    this.glory.visible = outcome === Outcome.won;
    if (this.glory.visible) this.turning.play(0, true);
    this.arriving.play(0, false);
    sounds().PlaySound(outcome === Outcome.lost ? EnumSoundType.StageFail : EnumSoundType.StageWin);
  }

  private ShowAwards(awards: p_awards[]) {
    const first = ListCenterStartPos(row.middle, row.step, awards.length);
    fillCells(this.Items, awards, (cell, award, i) => {
      set(cell, { x: first + i * row.step, scaleX: row.scale, scaleY: row.scale }).setP_awards(award);
    });
  }

  private showTime(seconds: number) {
    this._leftTime = seconds;
    this.TxtClick.text = `点击空白区返回  ( ${seconds}s )`;
  }

  private SecondTimer() {
    // From 3 the text goes to 2 and 1, and the third tick closes the view; 0 is never shown.
    if (this._leftTime > 1) this.showTime(this._leftTime - 1);
    else this.OnClickClose();
  }

  private OnClickClose() {
    this.close();
    tell(BusyCompetitionManager.EventFightEndViewClose);
  }
}
