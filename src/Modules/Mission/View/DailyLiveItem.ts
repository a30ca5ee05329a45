/*
 * Draws one row of the daily list from a mission and answers its two buttons. `SetData` fills the
 * row and keeps the mission, and both click handlers read the kept one, so a reused row acts for
 * the mission it shows now. Claiming sends a request and leaves the row as it is until `SetData`
 * runs again.
 */
import { getInstance } from '../../../Common';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { links } from '../../Common/links/NavigateManager';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { Counting, LiveType, TimeState } from '../enums';
import { MissionModel } from '../MissionModel';
import type { MissionVo } from '../MissionVo';
import { emblemOf } from '../missions';
import { PanelDailyLive } from './PanelDailyLive';

type Cell = ui.MIssion.Panel_LiveUI.List;

/** A mission of the day. */
export class DailyLiveItem extends BaseItemRender<Cell> {
  private mission: MissionVo | null = null;

  constructor(cell: Cell) {
    super(cell);
    cell.BtnGet.on('click', this, this.go);
    cell.BtnReward.on('click', this, this.claim);
  }

  SetData(mission: MissionVo) {
    const cell = this.nodeItem;
    const { cur, need, cnt, total_cnt } = mission.data;
    const { name, des, live, specialPercent } = mission.cfg;
    // An unlimited mission is never used up, so its reward button shows whenever `cur` equals
    // `need`, whatever `cnt` says.
    const isUsedUp = specialPercent !== Counting.unlimited && cnt === total_cnt;
    this.mission = mission;
    cell.emblem.skin = emblemOf(mission.cfg);
    cell.TextName.text = `${name}（${cur}/${need}）`;
    cell.TextDes.text = des;
    cell.t1.text = timesText(mission);
    cell.times.visible = specialPercent === Counting.unlimited || total_cnt > 1;
    // Liveness earned against liveness to earn: with `live` 10, `cnt` 2 and `total_cnt` 3 it reads
    // 20/30.
    cell.t2.text = `${cnt * live}/${total_cnt * live}`;
    cell.BtnGet.visible = cur !== need;
    cell.BtnReward.visible = cell.lit.visible = cur === need && !isUsedUp;
    this.showMarks(mission);
  }

  /**
   * At most one mark shows: before the opening hour just `t3`, and after it `isAllDone` decides
   * between `ImgGet` and `ImgEnd`.
   */
  private showMarks({ data, cfg, isOpen, open }: MissionVo) {
    const { ImgGet, ImgEnd, t3, t3Bg } = this.nodeItem;
    const isTimed = cfg.type === LiveType.time;
    const isEarly = isTimed && isOpen === TimeState.UnStart;
    const isAllDone = data.cnt >= data.total_cnt;
    ImgGet.visible = cfg.specialPercent !== Counting.unlimited && isAllDone && !isEarly;
    ImgEnd.visible = isTimed && isOpen === TimeState.Close && !isAllDone;
    t3.visible = t3Bg.visible = isEarly;
    if (open) t3.text = `(${open.getHours()}:${TimeUtil.addZero(open.getMinutes())}开启)`;
  }

  private go() {
    if (this.mission) links().OnLink(this.mission.cfg.goTo);
    PanelDailyLive.ins?.close();
  }

  private claim() {
    if (this.mission) getInstance(MissionModel).MissionCommitTos(this.mission.cfg.id);
  }
}

/**
 * A mission counted once reads 0/1 until `cnt` equals `total_cnt`: 2 of 3 gives 0/1, 3 of 3 gives
 * 1/1.
 */
function timesText({ data: { cnt, total_cnt }, cfg: { specialPercent } }: MissionVo): string {
  if (specialPercent === Counting.unlimited) return '无限';
  return specialPercent === Counting.once ? `${Number(cnt === total_cnt)}/1` : `${cnt}/${total_cnt}`;
}
