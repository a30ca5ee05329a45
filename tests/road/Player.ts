import type { Deed } from '../../server/deeds';
import { GameServer } from '../../server/GameServer';
import { guildOf } from '../../server/guild/world';
import type { Role } from '../../server/Role';
import { row, tables } from '../../server/tables';
import { MissionState } from '../../src/Modules/Mission/enums';
import { mainLine } from '../../tables/road/mainLine';
import { BareClient, wait } from '../server/client';
import { chores, followOffers, places } from './places';

/** Seconds between two turns of the server, for reading a task and its awards, and for watching the room when all is done. */
const beat = 5;
/** A minute without a beat would be an absence. */
const onAirBeat = 50;
const claimTime = 10;
const idleTime = 240;

/** What a player notes down: the minute of play, the day, and what happened. */
export interface Moment {
  minute: number;
  day: number;
  level: number;
  power: number;
  what: string;
  kind: 'task' | 'opened';
  /** The task asked for nothing more when it came. */
  wasDone: boolean;
}

/** Follows the task bar by the client's requests, and does the chores when a task takes more. Never pays. */
export class Player {
  server: GameServer;
  readonly diary: Moment[] = [];
  client: BareClient;
  role: Role;
  /** Seconds of play. */
  played = 0;
  day = 1;
  /** Tasks that one visit to their link didn't finish. */
  readonly slowTasks = new Set<number>();
  private open = new Set<number>();
  /** On the way that a task leads, a beginner does what it says and no more. */
  private errand: { deed: Deed; need: number } | undefined;

  /** Whoever `isEager` also follows red points and offers between two tasks. */
  constructor(
    seed: number,
    private isEager = false,
    private account = '新人',
  ) {
    this.server = new GameServer({ seed });
    this.server.setTime(12);
    this.logIn();
  }

  get task() {
    const task = row('mission', this.role.mainMission);
    if (!task) throw new Error('There is no main task');
    return task;
  }

  get guild() {
    return guildOf(this.role);
  }

  ask: BareClient['ask'] = (name, fields) => this.client.ask(name, fields);

  /** Time in the game. */
  spend(seconds: number) {
    for (let left = seconds; left > 0; left -= beat) wait(this.server, Math.min(beat, left));
    this.played += seconds;
    this.noteOpenings();
  }

  /** Repeats a step while it succeeds, each time for so many seconds. */
  repeat(seconds: number, step: () => { succ: boolean } | undefined, most = Number.POSITIVE_INFINITY) {
    for (let done = 0; done < most && !this.hasEnough() && step()?.succ; done++) this.spend(seconds);
  }

  play(minutes: number) {
    const end = this.played + 60 * minutes;
    while (this.played < end) this.followTaskBar();
  }

  leaveOnAir(hours: number) {
    for (let left = 3600 * hours; left > 0; left -= onAirBeat) wait(this.server, onAirBeat);
  }

  returnAt(day: number, hour: number, round: (player: Player) => void = chores) {
    this.client.leave();
    wait(this.server, (day - this.day) * 86_400);
    this.server.setTime(hour);
    this.day = day;
    this.logIn();
    round(this);
  }

  private logIn() {
    this.client = new BareClient(this.server);
    this.role = this.client.enter(this.account);
    this.ask('m_live_give_rank_tos', { role_id: this.role.id });
    this.ask('m_match_query_tos', { type: 1 });
    this.spend(beat);
  }

  private followTaskBar() {
    const { id, name, goTo } = this.task;
    this.errand = mainLine.find(task => task.id === id);
    const wasDone = this.isDone();
    if (!wasDone && this.isOpen(goTo)) (places[goTo] ?? places.stage)(this, goTo);
    this.errand = undefined;
    if (this.isDone()) {
      this.ask('m_mission_commit_tos', { id });
      this.note('task', name, wasDone);
      this.spend(claimTime);
      if (this.isEager) followOffers(this);
      return;
    }
    const wasSlow = this.slowTasks.has(id);
    this.slowTasks.add(id);
    chores(this, () => this.isDone());
    if (wasSlow && !this.isDone()) this.spend(idleTime);
  }

  private hasEnough() {
    return !!this.errand && this.role.total(this.errand.deed) >= this.errand.need;
  }

  private isDone() {
    const { list } = this.ask('m_mission_list_tos');
    return list.find(({ id }) => id === this.task.id)?.state === MissionState.done;
  }

  isOpen(link: number) {
    const rule = row('FuncLink', link)?.funcOpenConfig;
    return !rule || this.role.base.level >= (rule.OpenLev ?? 0);
  }

  private noteOpenings() {
    for (const { id, name, Pos, showTip, OpenLev } of tables.MainUI) {
      if (this.open.has(id) || !(Pos || showTip) || OpenLev > this.role.base.level) continue;
      this.open.add(id);
      if (OpenLev > 1) this.note('opened', name);
    }
  }

  private note(kind: Moment['kind'], what: string, wasDone = false) {
    const { base, power } = this.role;
    this.diary.push({ minute: this.played / 60, day: this.day, level: base.level, power, what, kind, wasDone });
  }
}
