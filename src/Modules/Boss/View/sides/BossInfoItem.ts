import type { Label } from '../../../../engine';
import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import type { BossInfo } from '../../BossInfo';
import { banquets } from '../../BossManager';
import { showRest, stopRest } from './showRest';

/** The bosses of the current banquet by their ids. */
export function bossesInOrder() {
  const entries = banquets().bossDic.getEntrys();
  return entries.map(({ value }) => value).sort((a, b) => a.id - b.id);
}

/** A row of a list of bosses: free, or resting with a countdown. */
export class BossInfoItem extends BaseItemRender {
  private readonly txt_leftTime: Label = this.nodeItem.findChild('txt_leftTime');

  SetData(boss: BossInfo) {
    const { cfg } = boss;
    this.nodeItem.findChild<Label>('txt_name').text = cfg ? `${cfg.name}(${cfg.level}级)` : '';
    showRest(boss, this.txt_leftTime, this.nodeItem.findChild('txt_state'));
  }

  override onDispose() {
    stopRest(this.txt_leftTime);
  }
}
