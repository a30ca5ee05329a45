/*
 * Shows the boss by turning its announcements into animations, skills, speech and flying numbers.
 * An attack looks up the target's figure in `BossItemController`, while a click sends a choice of
 * target through `BossModel`. `hasFallen` keeps skill animations from replacing the cheering
 * between a fall and a rebirth.
 */
import { getInstance } from '../../../Common';
import type { Sprite } from '../../../engine';
import { MathUtil } from '../../Common/MathUtil';
import { banquets } from '../BossManager';
import { BossModel } from '../BossModel';
import type { BossCls } from '../cls/BossCls';
import { UnitAction } from '../cls/UnitAction';
import { SpeakType } from '../enums';
import { bossRow } from '../lookups';
import { BossFontType } from '../pool/DamageTxtPool';
import { bossSkills } from '../skill/BossSkillManager';
import { BaseItem } from './BaseItem';
import { BossItemController } from './BossItemController';
import { hearBlow } from './hearBlow';

export class BossItem extends BaseItem<BossCls> {
  /**
   * Set after the base constructor, since `this.id` needs the unit. Without a row the name stays
   * empty and no skeleton is added.
   */
  readonly cfg = bossRow(this.id);
  private hasFallen = false;

  constructor(boss: BossCls, nodeItem: Sprite) {
    super(boss, nodeItem, 1);
    this.showHp();
    this.titleComp.showHp(banquets().getHpBarSkin(false, false), true);
    this.titleComp.setNameColor(banquets().getNameColor(false, false));
    this.titleComp.setData(this.cfg?.name ?? '', 0);
    if (this.cfg) this.modelItem.addSk(this.cfg.skRes, () => this.resetAni());
    this.registerAction(UnitAction.attack, this, this.onAttack);
    this.registerAction(UnitAction.beAttack, this, this.onBeAttack);
    this.registerAction(UnitAction.die, this, this.onDie);
    this.registerAction(UnitAction.rebirth, this, this.onRebirth);
    this.registerAction(UnitAction.hp, this, this.onHpChange);
  }

  get isDead() {
    return this.unit.isDead;
  }

  resetAni() {
    this.modelItem.playAni(0, 'idle', true);
  }

  /** A skill that is still being shown doesn't bring a fallen boss back to its feet. */
  playSKAni(_index: number, actionName: string, duration: number) {
    if (this.hasFallen || !this.modelItem.playAni(0, actionName, false)) return;
    // With a duration of 0 no return to idle is scheduled.
    if (duration > 0) this.timer.after(duration, this, this.resetAni);
  }

  onItemClick() {
    const me = banquets().getFightController()?.getMainRole();
    // Clicking the boss while it is already the target sends nothing, nor does a click while there
    // is no main role.
    if (me && me.curTarget !== this.placeId) getInstance(BossModel).chooseTarget(this.placeId);
  }

  private onAttack(to: number) {
    const target = BossItemController.instance?.getItemByPlace(to);
    if (!target) return;
    bossSkills().randomBossAtk(this, target);
    this.turnTo(target);
    const words = this.unit.cfg?.words ?? [];
    const line = () => banquets().getSpeakStr(SpeakType.boss, words[MathUtil.rangle(words.length)]);
    this.maybeSay(banquets().bossSpeakRand, line);
  }

  private onBeAttack(from: number) {
    hearBlow(from, this.placeId);
  }

  private onHpChange(oldHp: number, newHp: number) {
    this.showHp();
    // A change from 500 to 380 passes -120 in gray, and one from 380 to 500 passes 120 in green.
    // At scale 1 the 130 is half the figure's height of 260.
    this.flyNumber(newHp - oldHp, newHp > oldHp ? BossFontType.green : BossFontType.gray, 130);
  }

  /** A boss that falls is won over, and glad of it. */
  private onDie() {
    this.hasFallen = true;
    // A return to idle still pending from a skill would otherwise replace the cheering.
    this.timer.stop(this, this.resetAni);
    this.modelItem.playAni(0, 'cheer', true);
  }

  private onRebirth() {
    this.hasFallen = false;
    this.resetAni();
    this.setVisible(true);
  }

  private showHp() {
    const { hp, cfg } = this.unit;
    // The bar takes a share, so 300 of 1200 gives 0.25. Without a config there is no maximum to
    // divide by, and it shows 0.
    this.titleComp.setHp(cfg ? hp / cfg.boss_hp : 0);
  }
}
