/*
 * Plays one blow between two sides as a timed sequence: the attacker speaks and hurls, the
 * defender flinches, effects burst, and the damage floats up while the hit points slide. The steps
 * are scheduled once, in the constructor, and each play runs the same sequence with new numbers,
 * which the later steps read from the fields. The last step hands the remaining hit points back to
 * the manager. Both sides have the same shape, so swapping the two constructor arguments gives the
 * opposite attack.
 */
import { getInstance } from '../../../Common';
import { Label, set, type Timeline, Tween } from '../../../engine';
import { TimeSequenceManager } from '../../../Manager/TimeSequenceManager';
import { EnumSoundType } from '../../Common/enums';
import { sounds } from '../../Sound/SoundManager';
import { fight } from '../CardFightManager';
import { fightSetting } from '../settings';
import type { NegoPlayerInfo } from './NegoPlayerInfo';
import type { NegoRoleItem } from './NegoRoleItem';

type Effect = [flag: string, frames: number, x: number, y: number];

/** How a side takes a hit. Places are those of the screen's effect layer. */
interface Wound {
  impact: Effect;
  scatter: Effect;
  damage: { font: string; x: number; y: number; drift: number };
}

export const wounds = {
  boss: {
    impact: ['baodian_hong', 5, 317, 253],
    scatter: ['guquan_qian', 14, 429, 368],
    damage: { font: 't5', x: 291, y: 309, drift: -50 },
  },
  player: {
    impact: ['baodian_huang', 5, -15, 751],
    scatter: ['yusuan_qian', 14, 129, 856],
    damage: { font: 't4', x: 291, y: 827, drift: 50 },
  },
} satisfies Record<string, Wound>;

export interface Side {
  item: NegoRoleItem;
  info: NegoPlayerInfo;
  /**
   * Read when this side is the defender; the attacker's own wound plays no part in its attack.
   */
  wound: Wound;
  /** Animations of the layout. */
  moves: Record<'speak' | 'hurl' | 'reel', Timeline>;
}

/** In their order, with the ms that each takes at the usual pace. */
const steps = [
  ['speak', 1000],
  ['hurl', 120],
  ['hit', 300],
  ['scatter', 600],
  ['showDamage', 600],
  ['end', 0],
] as const;

const attackerScale = 1.05;
const defenderScale = 0.95;
const scaleTime = 50;
const longestFlinch = 100;
const effectScale = 3;

/** One side's attack on the other, played again for each of its turns. */
export class Attack {
  private sequence = getInstance(TimeSequenceManager).CreateTimeSequence();
  private finalHp = 0;
  private hpDelta = 0;
  private damageText: Label | null = null;

  constructor(
    private attacker: Side,
    private defender: Side,
  ) {
    const timeScale = fightSetting('timeScale');
    let offset = 0;
    // Steps follow each other without gaps: at a timeScale of 1 they start at 0, 1000, 1120, 1420,
    // 2020 and 2620 ms, at 0.5 in half that. Each name in the list must be a method here, as it is
    // called by that name.
    for (const [step, baseTime] of steps) {
      const time = baseTime * timeScale;
      this.sequence.AddTimeNodeMilSecond(offset, () => this[step](time));
      offset += time;
    }
  }

  play(finalHp: number, hpDelta: number) {
    this.finalHp = finalHp;
    this.hpDelta = hpDelta;
    this.attacker.item.Show(true);
    this.sequence.StartTimer();
  }

  /** What has begun to move runs to its end. */
  stop() {
    this.sequence.RemoveTimer();
    this.attacker.item.ShowWordUI(false);
  }

  private speak() {
    const { attacker, defender } = this;
    resize(attacker, attackerScale);
    attacker.item.RoleImgToGray(false);
    attacker.item.ShowWordUI(true);
    attacker.moves.speak.play();
    resize(defender, defenderScale);
    defender.item.RoleImgToGray(true);
  }

  private hurl() {
    this.attacker.item.ShowWordUI(false);
    this.attacker.moves.hurl.play();
    resize(this.defender, 1);
  }

  private hit(time: number) {
    const { item, moves, wound } = this.defender;
    // Half of the flinch shrinks and half grows back: at the usual pace 300 ms is cut to 100, so
    // each half takes 50.
    item.BeAtkRoleIconAnim(Math.floor(Math.min(time, longestFlinch) / 2));
    moves.reel.play();
    showEffect(wound.impact, time);
    sounds().PlaySound(EnumSoundType.FightHit);
  }

  private scatter(time: number) {
    showEffect(this.defender.wound.scatter, time);
  }

  private showDamage(time: number) {
    const { font, x, y, drift } = this.defender.wound.damage;
    this.defender.info.slideTo(this.finalHp, time);
    // One label serves all hits; without a fight screen it stays null and is tried again at the
    // next hit.
    this.damageText ??= fight().cardFightUI?.FxLayer.addChild(new Label()) ?? null;
    if (!this.damageText) return;
    // These fonts draw a word for the "y".
    set(this.damageText, { text: `y-${this.hpDelta}`, font, x, y, scaleX: 0.9, scaleY: 0.9, alpha: 1 });
    Tween.to(this.damageText, { x: x + drift, y: y - 100, scaleX: 1, scaleY: 1 }, time, { replace: true });
    // With the fourth power the text is still about 94% opaque at half time and fades mostly near
    // the end.
    Tween.to(this.damageText, { alpha: 0 }, time, { ease: part => part ** 4 });
  }

  private end() {
    fight().FightAtkAnimEndCB(this.finalHp);
  }
}

/**
 * The factor applies to the resting scale, not the current one, so repeated attacks don't add up.
 */
function resize({ item }: Side, factor: number) {
  item.TweenRoleScale(item.InitScale * factor, item.InitScale * factor, scaleTime);
}

function showEffect([flag, frames, x, y]: Effect, time: number) {
  fight().cardFightUI?.ShowKnifeFx(x, y, 0, 0, time, frames, 'Negotiation', flag, effectScale);
}
