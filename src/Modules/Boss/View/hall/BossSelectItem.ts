/*
 * Fills a booth node with the name, level, animated figure and rest state of one boss, and can be
 * filled again with another. Setting null or calling stop ends the figure and the rest display.
 */
import { type Label, SkeletonPlayer, type Sprite } from '../../../../engine';
import type { BossInfo } from '../../BossInfo';
import { showRest, stopRest } from '../sides/showRest';

/** The booth of a boss in the hall. */
export class BossSelectItem {
  bossInfo: BossInfo | null = null;
  private readonly bossSK = new SkeletonPlayer();
  private readonly txt_leftTime: Label;

  constructor(readonly nodeItem: Sprite) {
    nodeItem.findChild('skNode').addChild(this.bossSK);
    this.txt_leftTime = nodeItem.findChild('txt_leftTime');
  }

  /** Without a boss the booth is hidden. */
  setData(boss: BossInfo | null) {
    const { nodeItem: node, bossSK } = this;
    this.bossInfo = boss;
    node.visible = !!boss;
    if (!boss) return this.stop();
    const { cfg } = boss;
    // A boss without configuration keeps its booth, with name and level blank; level 30 reads
    // "(30级)".
    node.findChild<Label>('txt_name').text = cfg?.name ?? '';
    node.findChild<Label>('txt_level').text = cfg ? `(${cfg.level}级)` : '';
    bossSK.load(cfg?.skRes ?? '', () => bossSK.play('idle'));
    showRest(boss, this.txt_leftTime, node.findChild('img_idle'), node.findChild('img_dead'));
  }

  stop() {
    this.bossSK.load('');
    stopRest(this.txt_leftTime);
  }
}
