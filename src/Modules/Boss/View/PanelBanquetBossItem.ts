/*
 * Fills one cell of a guest list from a boss record and keeps its state text current. SetData
 * paints the fixed parts, then either shows the level lock or starts a 100 ms tick that rewrites
 * the remaining rest until there is none. The tick runs on the cell's timer but is registered
 * under this object, and that is how stopCountdown finds it.
 */
import { type Label, type Picture, set } from '../../../engine';
import type * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { banquets } from '../BossManager';
import { bossRow, restLeft } from '../lookups';
import type { BossRecord } from '../records';

export type BossCell = ui.ParadiseLand.Page_LandSelectUI['bossList']['$cells'][number];

const [free, barred] = ['#2e9500', '#d82121'];

/** A guest in the list of a banquet: locked, resting or free. Its countdown ends with its cell. */
export class PanelBanquetBossItem {
  private data: BossRecord | null = null;

  constructor(readonly nodeItem: BossCell) {}

  getBossData() {
    return this.data;
  }

  SetData(data: BossRecord, isSelected: boolean) {
    const cell = this.nodeItem;
    const row = bossRow(data.boss_id);
    this.data = data;
    // The cell may have shown another guest before; its old countdown would go on writing over the
    // new state.
    this.stopCountdown();
    cell.findChild<Picture>('img_bg').skin = isSelected ? 'Common/common2_0062.png' : 'Common/common2_006.png';
    cell.findChild<Picture>('img_headBg').skin = isSelected ? 'Boss/banquet_new_008.png' : 'Boss/banquet_new_007.png';
    cell.findChild<Picture>('img_headIcon').skin = row?.headIcon ?? null;
    cell.findChild('img_attentionFlag').visible = banquets().focusBossDic.contain(data.boss_id);
    cell.findChild<Label>('txt_name').text = row?.name ?? '';
    cell.findChild<Label>('txt_level').text = row ? `Lv.${row.level}` : '';
    // A limit of 31 locks out a player of level 30, a limit of 30 doesn't. Returning here leaves a
    // locked guest without a countdown, even one that is resting.
    if (row && row.level_limit > Global.level) return this.showState(`${row.level_limit}级解锁`, barred);
    cell.timer.every(100, this, this.refreshLeftTime, [data]);
    // Called after the timer is set, because for a free guest this call stops it again.
    this.refreshLeftTime(data);
  }

  private refreshLeftTime(data: BossRecord) {
    const left = restLeft(data);
    if (left) return this.showState(`休息${TimeUtil.GetLeftHMS(left)}`, barred);
    this.stopCountdown();
    this.showState('BOSS空闲', free);
  }

  private showState(text: string, color: string) {
    set(this.nodeItem.findChild<Label>('txt_state'), { text, color });
  }

  private stopCountdown() {
    this.nodeItem.timer.stopAll(this);
  }
}
