/** What a server would tell of the contest. */
import type { p_awards } from '../../Net/Proto';
import type { EnumFightState } from '../enums';

export interface ItemCount {
  /** A row of `BusyComp_Items`. */
  id: number;
  count: number;
}

/** A player or a robot. */
export interface p_biz_unit {
  role_id: number;
  /** 0 for a player. */
  role_type: number;
  name: string;
  sex: number;
  title_id: number;
  fashion_id: number;
  hero_id: number;
  lev: number;
  hp: number;
  hp_max: number;
  own_items?: ItemCount[] | null;
  /** Set to be used in this loop's fight. */
  use_items?: ItemCount[] | null;
  /** Wins in a row. */
  streak: number;
  point: number;
  pk_count: number;
  win_count: number;
  /** The numbers of fights whose rewards wait. */
  pk_award_ids: number[];
  medal: number;
  guild_name: string;
}

export interface BizState {
  status: EnumFightState;
  /** Server seconds at which this state ends. */
  expire: number;
  /** The number of the match. */
  nthloop: number;
}

/** Both fighters as they stand afterwards. */
export interface Exchange {
  atker: p_biz_unit;
  defer: p_biz_unit;
}

export interface ItemSkill {
  item_id: number;
  caster_type: number;
  caster_id: number;
  target_type: number;
  target_id: number;
}

export interface p_biz_round {
  /** 0 holds the state before the fight. */
  round: number;
  /** After the items, with the one who begins as `atker`; the two attacks; last, the end of the round. */
  pks: Exchange[];
  skills?: ItemSkill[] | null;
}

/** The whole fight of one loop. */
export interface BattleReport {
  /** Server seconds. */
  start: number;
  rounds?: p_biz_round[] | null;
  winner_type: number;
  /** 0 for a draw. */
  winner_id: number;
  awards?: p_awards[] | null;
  reward_medal: number;
  reward_point: number;
}

export interface RankEntry {
  rank: number;
  role_id: number;
  name: string;
  guild_name: string;
  point: number;
}

export interface ShopEntry {
  /** A row of `BusyComp_Items`. */
  id: number;
}

/** One number names everybody in the contest: a player's id as it is, a robot's negated. */
export const BusyTrueRoleID = (type: number, id: number) => (type === 0 ? id : 0 - id);

export const GetBizUnitRoleID = (unit?: p_biz_unit | null) => (unit ? BusyTrueRoleID(unit.role_type, unit.role_id) : 0);
