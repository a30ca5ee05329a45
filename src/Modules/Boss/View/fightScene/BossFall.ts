/*
 * Runs the scene after a boss has fallen, on timers that the constructor sets. After one beat the
 * mark and the drops appear; after a further configured stay the boss fades while the drops fly to
 * the winner, and the settlement follows. The drops are kept in dropItemList so that destroyDrops
 * can remove them at once.
 */
import { Picture, set, Tween } from '../../../../engine';
import { EnumSoundType } from '../../../Common/enums';
import { bag } from '../../../Package/PackageManager';
import { sounds } from '../../../Sound/SoundManager';
import { banquets } from '../../BossManager';
import type { BossItem } from '../../item/BossItem';
import { bossSetting, bossSettingText } from '../../lookups';
import type { BossAward } from '../../records';
import type { SceneBoss } from '../SceneBoss';
import { BossDropItem } from './BossDropItem';

/** Rows of `BossSetting`. */
const dropStay = 28;
const dropSpots = 29;

const fallEffect = 197;
/** Milliseconds until the drops come, and for their flight. */
const beat = 1000;
const fadeTime = 800;

const colorOf = ({ id }: BossAward) => bag().GetGeneralBaseCfg(id)?.color ?? 0;

/** What follows the fall of a boss: its mark rises, its awards drop and fly to their winner, and it leaves. */
export class BossFall {
  private readonly dropItemList: BossDropItem[] = [];

  constructor(
    private readonly scene: SceneBoss,
    private readonly boss: BossItem,
  ) {
    const { timer } = scene;
    // With a stay of 2000, the drops come at 1000, fading and collecting start at 3000, and the
    // settlement follows at 3900, just after the fade of 800 has ended.
    const collectAt = beat + (bossSetting(dropStay) ?? 0);
    boss.addEffect(1, fallEffect, 3000, [124, 117], [0, 0], [2, 2]);
    timer.after(collectAt, this, this.fadeBoss);
    timer.after(beat, this, this.drop);
    timer.after(collectAt, this, this.collect);
    timer.after(collectAt + 900, this, () => banquets().endBossFightSettle());
  }

  destroyDrops() {
    for (const drop of this.dropItemList.splice(0)) drop.destroy();
  }

  /** A boss that is back already stays. */
  private fadeBoss() {
    const { boss, scene } = this;
    if (!boss.isDead) return;
    scene.tweenList.to(boss.node, { alpha: 0 }, fadeTime, () => {
      // The opacity is restored in either case, so a boss that came back during the fade, or is
      // shown again later, is not left transparent.
      boss.node.alpha = 1;
      if (!boss.isDead) return;
      boss.setVisible(false);
      scene.startRebirthTime();
    });
  }

  private drop() {
    sounds().PlaySound(EnumSoundType.Applause);
    const { x, y } = this.boss.node;
    const mark = this.scene.dialogNode.addChild(new Picture('Boss/complete.png'));
    set(mark, { anchorX: 0.5, x, y: y - 200 });
    this.scene.tweenList.to(mark, { y: mark.y - 175 }, beat, () => mark.destroy());

    const spots = [...bossSettingText(dropSpots).matchAll(/\[(-?\d+),(-?\d+)\]/g)];
    const awards = banquets().awards?.sort((a, b) => colorOf(b) - colorOf(a)) ?? [];
    // The awards are sorted by colour, highest first, so when there are more awards than spots the
    // lowest colours get no drop.
    for (const [index, { id }] of awards.slice(0, spots.length).entries()) {
      // The first element of a match is the whole text, such as "[40,-20]", so it is skipped; 40
      // and -20 are the offsets from the boss.
      const [, right, down] = spots[index].map(Number);
      const drop = this.scene.itemNode.addChild(set(new BossDropItem(), { x: x + right, y: y + down }));
      drop.setData(id);
      this.dropItemList.push(drop);
    }
  }

  private collect() {
    const winner = this.scene.itemController?.getRoleItemById(banquets().belongRoleId)?.node;
    // Without a winner on the scene the drops fade out where they lie.
    const end = winner ? { x: winner.x, y: winner.y - 50 } : { alpha: 0 };
    for (const drop of this.dropItemList) Tween.to(drop, end, beat, { done: () => drop.destroy() });
  }
}
