/** A boss fight as a server might tell it, the same for each seed. Previews, tests and the bench play it. */
import { random } from '../../art/drawing';
import { guilds, heroOf, type Person, people, portraitOf } from '../../server/people';
import { clock } from '../engine';
import { BossInfo } from '../Modules/Boss/BossInfo';
import { banquets } from '../Modules/Boss/BossManager';
import type { BossFightController } from '../Modules/Boss/cls/BossFightController';
import { type FrameEntry, type FrameRecords, FrameType } from '../Modules/Boss/cls/frames';
import { bossPlace } from '../Modules/Boss/cls/UnitAction';
import { talentRow } from '../Modules/Boss/lookups';
import type { BossAward, FightRole, PlaceRecord } from '../Modules/Boss/records';
import { TeamInfo } from '../Modules/Boss/TeamInfo';
import { SceneBoss } from '../Modules/Boss/View/SceneBoss';
import { Global } from '../Modules/Common/Global';
import { see } from './play';

/** The places of the four. */
export const seats = { friend: 1, me: 2, latecomer: 3, rival: 4 };

/** Seconds from the start. */
export const moments = { arrived: 2, latecomer: 3, quarrel: 6, death: 8, revival: 12, bossFalls: 16, bossReturns: 46 };

/**
 * Shared by whoever imports it, which is why `fellBoss` hands over a copy of the array.
 */
export const fightAwards: BossAward[] = [1001006, 1002402, 1010001, 1002501, 1051001].map(id => ({ id, count: 2 }));

/**
 * `enterFight` reads the ids and the count, `FightScript` the seed and the victim; each fills in
 * its own defaults.
 */
export interface FightPlan {
  seed?: number;
  banquetId?: number;
  bossId?: number;
  /** The place of the one whom the boss strikes down. */
  victim?: number;
  /** Chances used today. */
  dailyCount?: number;
}

/**
 * Used for the start and for the revival, so whoever rises again is at full strength.
 */
const fullHp = 3000;
/** Milliseconds between frames. */
const frameTime = 200;

/**
 * The type parameter makes the compiler check at each call that the value fits the frame type. The
 * cast is needed because a generic pair isn't narrowed to one member of the union.
 */
export const entry = <T extends FrameType>(type: T, value: FrameRecords[T]) => ({ type, value }) as FrameEntry;

/** Somebody of the cast as a fighter. */
export function fighter(person: Person, more?: Partial<FightRole>): FightRole {
  // `more` comes last, so it can override even the hit points.
  const { role_id, name, sex, level, power, fashion, guild } = person;
  const look = { hero_id: heroOf(person), icon: portraitOf(person) ?? '', fashion_id: fashion };
  const guild_name = guilds.find(({ id }) => id === guild)?.name ?? '';
  const none = { title_id: 0, beauty_id: 0, beauty_skin: 0 };
  return { role_id, name, sex, level, power, guild_name, ...look, ...none, hp: fullHp, max_hp: fullHp, ...more };
}

/**
 * Lays the player's identity over the first of the cast and sends the result through `fighter`.
 * What isn't overridden, such as the guild, stays that of the cast member.
 */
export function ownFighter(more?: Partial<FightRole>) {
  const { role_id, role_name: name, level, role_base } = Global;
  const me = { ...people[0], role_id, name, level, sex: role_base.sex as Person['sex'], power: 128_000, fashion: 1 };
  return fighter(me, { title_id: 2, beauty_id: 4, ...more });
}

/** It stands there `seconds` from now. */
export const placed = (place_id: number, role: FightRole, seconds = 0): PlaceRecord => ({
  place_id,
  stime: Global.GetServerTime() + seconds,
  role,
});

/** Starts a fight in which nothing happens by itself, and waits for its scene. */
export async function enterFight(
  places: PlaceRecord[],
  { banquetId = 101, bossId = 1, dailyCount = 1 }: FightPlan = {},
) {
  // The boss is entered in the manager before the fight starts. The fight begins with nobody
  // owning the boss and an empty ranking; a boss without a talent row gets 1 hit point.
  banquets().bossDic.set(bossId, new BossInfo({ boss_id: bossId }));
  banquets().startBossFight({
    party_id: banquetId,
    boss_id: bossId,
    boss_hp: talentRow(bossId)?.boss_hp ?? 1,
    daily_cnt: dailyCount,
    belong_role: 0,
    rank_list: [],
    place_list: places,
  });
  const fight = banquets().getFightController();
  if (!fight) throw new Error("The fight hasn't started");
  return { fight, scene: await see(SceneBoss) };
}

/**
 * The player walks in on a friend and a rival, and a fourth follows. The rival holds the boss at first and turns on the
 * player; one falls and rises again; the boss falls to the player, rests and returns. See `moments`.
 */
export async function playFight(plan: FightPlan = {}) {
  // The team is set before the fight starts, so it is already there when the scene opens. The
  // player's place has a start time 2 seconds ahead, while friend and rival stand there at once.
  const [friend, rival] = [fighter(people[0], { beauty_id: 1 }), fighter(people[7], { title_id: 5, beauty_id: 5 })];
  const me = ownFighter();
  banquets().myTeamInfo = new TeamInfo({ team_id: me.role_id, team_roles: [me, friend] });
  const places = [placed(seats.friend, friend), placed(seats.me, me, moments.arrived), placed(seats.rival, rival)];
  const shown = await enterFight(places, plan);
  // The cooldowns are staggered: the first skill is ready now, the others after 3 and 6 seconds.
  shown.fight.initMySkill([3001, 3002, 3003].map((skill_id, i) => ({ skill_id, cd: Global.GetServerTime() + 3 * i })));
  // The constructor registers with the clock, so the script runs without anyone keeping a
  // reference to it.
  new FightScript(shown.fight, plan);
  return shown;
}

/**
 * Plays the fight on a timer. Each tick first runs the planned event for that moment, if there is
 * one, then the ordinary blows by a fixed rhythm. Everything reaches the fight as frames through
 * `send`; the script keeps only its frame count, the random source and the damage shares.
 */
class FightScript {
  private frame = 0;
  private readonly next: () => number;
  private readonly victim: number;
  /** What each place has dealt the boss. */
  private readonly shares = new Map<number, number>();

  constructor(
    private readonly fight: BossFightController,
    { seed = 7, victim = seats.friend }: FightPlan,
  ) {
    this.next = random(seed);
    this.victim = victim;
    // `this` is also the key under which `play` later stops the timer.
    clock.every(frameTime, this, this.play);
  }

  private play() {
    // The result must hit the keys of `events` exactly: frame 1 gives 0.2 and frame 30 gives 6. A
    // frame time that doesn't divide a second would skip events; at 300 ms, second 1 would never
    // come up.
    const second = (++this.frame * frameTime) / 1000;
    // Ends when another fight, or none, has taken this one's place, so that no frames go to a
    // controller that is no longer current.
    if (banquets().getFightController() !== this.fight || second > moments.bossReturns) return clock.stopAll(this);
    this.events[second]?.();
    // Comes after the event lookup, so the fall and the return still happen while ordinary blows
    // cease.
    if (second >= moments.bossFalls) return;
    // Places 1 to 4 strike at remainders 2, 4, 6 and 1, so no two share a frame, and each has a
    // turn every 1.4 seconds.
    for (const place of Object.values(seats)) if (this.frame % 7 === (place * 2) % 7) this.strikeBoss(place);
    // Every 1.8 seconds the boss picks one of the places 1 to 4. If nobody is fighting there,
    // `hit` refuses and the turn is lost.
    if (this.frame % 9 === 4) this.hit(bossPlace, 1 + Math.floor(this.next() * 4), this.about(260));
  }

  /** What happens at which second of the fight. */
  private readonly events: Record<number, () => void> = {
    // The first frame. The entries are functions so that victim, hit points and server time are
    // read when the moment comes, not when the script is built.
    0.2: () => this.send(entry(FrameType.target, { from: seats.me, to: bossPlace })),
    // Sent at second 1 with a start 2 seconds later, so the latecomer is announced before taking
    // part at second 3.
    [moments.latecomer - 2]: () => {
      this.send(entry(FrameType.place, placed(seats.latecomer, fighter(people[4], { beauty_id: 2 }), 2)));
    },
    4: () => this.send(entry(FrameType.addBuff, { to: seats.me, buff_id: 1 })),
    5: () => this.strikeBoss(seats.me, 3002),
    [moments.quarrel]: () => this.hit(seats.rival, seats.me, this.about(420)),
    // Negative damage heals: 2600 hit points become 2900. `hit` sets no upper limit, so the amount
    // is kept below the least that the quarrel takes, 336.
    7: () => this.hit(seats.me, seats.me, -300, 3001),
    [moments.death]: () => this.knockOut(),
    10: () => this.send(entry(FrameType.addBuff, { to: seats.me, buff_id: 2 })),
    // Sent directly, since `hit` turns down anyone who is dead. The boss's return does the same.
    [moments.revival]: () => this.send(entry(FrameType.hp, { place_id: this.victim, new_hp: fullHp })),
    14: () => this.strikeBoss(seats.me, 3003),
    [moments.bossFalls]: () => this.fellBoss(),
    [moments.bossReturns]: () => this.send(entry(FrameType.hp, { place_id: bossPlace, new_hp: this.bossHp })),
  };

  private get bossHp() {
    return this.fight.getBoss().cfg?.boss_hp ?? 1;
  }

  private send(...entries: FrameEntry[]) {
    this.fight.frameData(entries);
  }

  /**
   * Spreads an amount by up to a fifth either way: 260 becomes 208 to 312. It draws one random
   * number per call, so the order of calls is part of what a seed reproduces.
   */
  private about(amount: number) {
    return Math.round(amount * (0.8 + 0.4 * this.next()));
  }

  /**
   * A place whose start time is still ahead doesn't count yet. One without a role record has no
   * time to wait for.
   */
  private isFighting(place: number) {
    const unit = this.fight.getUnitByPlaceId(place);
    return !!unit && !unit.isDead && (this.fight.getRoleByPlaceId(place)?.placeEndTime ?? 0) <= Global.GetServerTime();
  }

  /** Leaves at least one hit point: when somebody falls is planned in `moments`. */
  private hit(from: number, to: number, damage: number, skill_id = 0) {
    // The false tells `strikeBoss` to credit nothing for a blow that wasn't struck.
    if (!this.isFighting(from) || !this.isFighting(to)) return false;
    // With 120 hit points left, a blow of 260 leaves 1 and not -140.
    const new_hp = Math.max(1, (this.fight.getUnitByPlaceId(to)?.hp ?? 0) - damage);
    this.send(entry(FrameType.attack, { from, to, skill_id, new_hp }));
    return true;
  }

  private strikeBoss(place: number, skill = 0) {
    // Shares of the boss's full hit points: of 10000, a skill takes about 800, the rival's plain
    // blow 240 and anyone else's 180. The rival's larger share is what puts it ahead early on.
    const strength = skill ? 0.08 : place === seats.rival ? 0.024 : 0.018;
    // Drawn before `hit` decides whether the blow counts, so the random sequence doesn't depend on
    // who is standing.
    const damage = this.about(this.bossHp * strength);
    if (this.hit(place, bossPlace, damage, skill)) this.credit(place, damage);
  }

  private credit(place: number, damage: number) {
    // Totals are sorted from the highest, and equal ones keep the order in which they first
    // struck. A place without a role is dropped, but the ranks after it aren't moved up.
    this.shares.set(place, (this.shares.get(place) ?? 0) + damage);
    const ranks = [...this.shares]
      .sort(([, a], [, b]) => b - a)
      .flatMap(([one, belong], index) => {
        const role = this.fight.getRoleByPlaceId(one)?.roleInfo;
        return role ? { rank: index + 1, role_id: role.role_id, name: role.name, belong } : [];
      });
    // The ranking is set before the frame that names the owner, so both agree when the frame is
    // handled.
    this.fight.belongList = ranks;
    if (ranks[0]) this.send(entry(FrameType.belong, { belong_role: ranks[0].role_id }));
  }

  /**
   * Goes past `hit`, which would leave 1 hit point. If the player is the victim, the time of death
   * is noted before the blow is sent.
   */
  private knockOut() {
    if (this.victim === seats.me) banquets().mainRoleDeadTime = Global.GetServerTime();
    this.send(entry(FrameType.attack, { from: bossPlace, to: this.victim, skill_id: 0, new_hp: 0 }));
  }

  /**
   * The remaining hit points must be read before the fatal frame brings them to 0. Crediting them
   * to the player also guarantees a ranking, whose first entry then receives the awards.
   */
  private fellBoss() {
    const { id, hp } = this.fight.getBoss();
    this.credit(seats.me, hp);
    this.send(entry(FrameType.attack, { from: seats.me, to: bossPlace, skill_id: 0, new_hp: 0 }));
    // 46 less 16: the boss rests for 30 seconds, matching the event that brings it back.
    const refresh_time = Global.GetServerTime() + moments.bossReturns - moments.bossFalls;
    banquets().updateBossInfo({ boss_id: id, refresh_time });
    banquets().bossFightSettle(this.fight.belongList[0].role_id, [...fightAwards]);
  }
}
