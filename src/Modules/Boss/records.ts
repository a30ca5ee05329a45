// What a server would tell of banquets. The protocol has no messages for them yet. Times are server seconds.

export interface BossRecord {
  boss_id: number;
  /** A boss that has fallen rests until then. */
  refresh_time?: number | null;
}

/** A player at a banquet. */
export interface BanquetRole {
  role_id: number;
  name: string;
  sex: number;
  level: number;
  icon: string;
  power: number;
  hero_id: number;
  fashion_id: number;
  guild_name: string;
  /** This and the four below: 0 is none. */
  title_id: number;
  beauty_id: number;
  beauty_skin: number;
  car_id?: number;
  boat_id?: number;
  /** On the island's map. */
  pos?: { x: number; y: number };
}

export interface FightRole extends BanquetRole {
  hp: number;
  max_hp: number;
  buff_list?: number[] | null;
}

export interface PlaceRecord {
  place_id: number;
  /** When the role has walked in. */
  stime: number;
  role: FightRole;
}

/** A player's share in a boss. */
export interface BelongRank {
  rank: number;
  role_id: number;
  name: string;
  belong: number;
}

export interface FightEnterInfo {
  /** The banquet. */
  party_id: number;
  boss_id: number;
  boss_hp: number;
  /** Chances of the banquet's kind that are used today. */
  daily_cnt: number;
  belong_role: number;
  rank_list: BelongRank[];
  place_list: PlaceRecord[];
}

export interface BossAward {
  id: number;
  count: number;
}

export interface TeamRecord {
  /** The captain's role id. */
  team_id: number;
  team_roles: BanquetRole[];
}

/** A restaurant on the sea. Its point on the map is the id modulo 1000. */
export interface CollectRecord {
  id: number;
  refresh_time: number;
}

export interface BossLogEntry {
  ctime: number;
  /** 1: a cooperation was reached. */
  type: number;
  args: [player: string, guest: string];
}
