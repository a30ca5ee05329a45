/*
 * Turns the item skills of a round into props, reactions and signs on the stage. A skill is first
 * resolved into uses, which pair a buff with its user and target; a use then plays a joke, and its
 * sign follows at once or after the joke. The opening runs as a chain in which the end of one sign
 * starts the next use. Delayed steps are timers owned by this object, so stopping them breaks off
 * whatever is still to come.
 */
import { clock, type Timers } from '../../../../engine';
import type { AnimatorItem } from '../../../CardFight/CommonUse/AnimatorPool';
import { contest } from '../../BusyCompetitionManager';
import { BusyTrueRoleID, type ItemSkill } from '../../Data/records';
import { EnumBusyBuffType } from '../../enums';
import { BusySkItem } from '../BusySkItem';
import type { Fighter, Fighters } from './Fighter';
import { itemRow } from './items';
import { type Joke, jokes, propPath, signs } from './jokes';

interface ItemUse {
  user: Fighter;
  target: Fighter;
  buff: EnumBusyBuffType;
}

const signScale = 2;
/** The first round shows only these, in this order. */
const openingBuffs = [EnumBusyBuffType.Addbuf_HpUp, EnumBusyBuffType.Addbuf_AtkUp];

/** What items do on the stage: each a small joke, and a sign of what it changes. */
export class ItemShows {
  private _fightStartItemUses: ItemUse[] = [];
  private _fightStartAnimItem: AnimatorItem | null = null;

  constructor(
    private readonly fighters: Fighters,
    private readonly timer: Timers,
  ) {}

  /** All at once. */
  showAll(skills?: ItemSkill[] | null) {
    for (const use of this.usesOf(skills ?? [])) this.ShowBuffFx(use);
  }

  /** One after the other, and only the last of each kind. */
  FightStartItemSkills(skills: ItemSkill[]) {
    const uses = this.usesOf(skills);
    // A buff that nobody used drops out through the empty array. Two HpUp uses and no AtkUp leave
    // just the later HpUp.
    this._fightStartItemUses = openingBuffs.flatMap(buff => uses.findLast(use => use.buff === buff) ?? []);
    this.ShowFightStartBuf();
  }

  HasCondItem(skills: ItemSkill[]) {
    return skills.some(({ item_id }) => itemRow(item_id)?.condItem === 1);
  }

  /** Breaks off the opening and the jokes. */
  stop() {
    // Ends the chain of the opening as well as reactions and signs that are still waiting.
    this.timer.stopAll(this);
    BusySkItem.AllItemToPool();
    const opening = this._fightStartAnimItem;
    // Only a sign that is still running is cleaned.
    if (opening && opening.endTime > clock.now) opening.Clean();
    this._fightStartAnimItem = null;
  }

  /** Returns the sign, if it shows at once. */
  ShowBuffFx({ user, target, buff }: ItemUse): AnimatorItem | null {
    const joke: Joke | null = buff !== EnumBusyBuffType.None ? jokes[buff] : null;
    if (!joke) return null;
    this.playJoke(joke, joke.harm ? target : user);
    if (!joke.harm) return this.showSign(user, buff);
    // The sign waits for both actions: the banana's comes after 900 + 1500 = 2400 ms. The caller
    // gets null meanwhile.
    this.timer.another(joke.run + joke.atk, this, this.showSign, [target, joke.harm]);
    return null;
  }

  /**
   * One use per buff type of the item's row, so an item with two types gives two. An item without
   * a row gives none.
   */
  private usesOf(skills: ItemSkill[]): ItemUse[] {
    return skills.flatMap(skill => {
      const user = this.fighters.of(BusyTrueRoleID(skill.caster_type, skill.caster_id));
      const target = this.fighters.of(BusyTrueRoleID(skill.target_type, skill.target_id));
      return itemRow(skill.item_id)?.buffType.map(buff => ({ user, target, buff })) ?? [];
    });
  }

  private ShowFightStartBuf() {
    const use = this._fightStartItemUses.shift();
    const sign = use ? this.ShowBuffFx(use) : null;
    this._fightStartAnimItem = sign;
    // A null sign ends the chain, even with uses left. The opening buffs therefore have to be
    // jokes without `harm`, whose sign is returned at once.
    if (sign) this.timer.after(sign.endTime - clock.now, this, this.ShowFightStartBuf);
  }

  private playJoke({ prop, run, atk, acts, harm, gap }: Joke, fighter: Fighter) {
    const [start, end] = [(harm ? this.fighters.facing(fighter) : fighter).floor, fighter.floor];
    const isRightward = harm ? end.x > start.x : fighter.isLeft;
    if (gap) {
      // The middle must be taken before the end moves. From 200 to 500 with a gap of 50, the prop
      // starts at 350 and stops at 450.
      start.x = (start.x + end.x) / 2;
      end.x += isRightward ? -gap : gap;
    }
    const item = BusySkItem.CreateFromPool();
    item.FaceRight(isRightward);
    item.StartShow(start, end, propPath(prop), [
      ['run', run],
      ['atk', atk],
    ]);
    if (acts[0]) fighter.figure.react(acts[0], run);
    this.timer.another(run, this, () => fighter.figure.react(acts[1], atk));
  }

  private showSign(fighter: Fighter, buff: EnumBusyBuffType): AnimatorItem | null {
    const [sign, screen] = [signs[buff], contest().view];
    if (!sign || !screen) return null;
    const { film, frames, pivot, beside: [outward, up] = [0, 0] } = sign;
    // Outward is negative x for the left fighter, and up is negative y: [35, 80] becomes [-35,
    // -80] on the left and [35, -80] on the right.
    const { x, y } = fighter.figure.GetRoleCenterGlobalPos([fighter.isLeft ? -outward : outward, -up]);
    const item = screen.NewAnimItem();
    item.PlayFxById2(film, ...pivot, x, y, screen.FxLayer, frames, null, signScale);
    return item;
  }
}
