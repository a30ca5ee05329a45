/*
 * Gives the compiler the shapes of chat bubble, guild and red packet rows; as types only, they
 * check nothing at run time, so data that differs from them passes unnoticed.
 */
import type { Attribute, Award, Flag, IdOf, Picture, Price } from './shapes';

// Chat bubbles and guilds

export interface ChatBubble {
  id: number;
  name: string;
  skin: Picture;
  fontColor: string;
  /**
   * A key into goods, separate from the bubble's own id.
   */
  goodsId: IdOf<'goods'>;
}

export interface GuildRow1 {
  id: 1;
  money: number;
  moneyType: 1 | 2 | 3;
  iconUrl1: Picture;
  iconUrl2: Picture;
  iconUrl3: Picture;
}

export interface GuildJob {
  id: number;
  ChangePresident: Flag;
  RemoveLeader: Flag;
  ChangeSecondLeader: Flag;
  ChangeSenior: Flag;
  ChangeJunior: Flag;
  AcceptPresident: Flag;
  AcceptRemove: Flag;
  AcceptSecond: Flag;
  AcceptSenior: Flag;
  AcceptJunior: Flag;
}

/**
 * Testing for id 1 does not narrow to GuildRow1, since the id of GuildJob may be any number;
 * testing for a field such as money with "in" does.
 */
export type Guild = GuildRow1 | GuildJob;

export interface guild_lv {
  id: number;
  /** Experience that reaches this level */
  guild_exp: number;
  member_limit: number;
  /** Six */
  attribute: Attribute[];
  refresh_consume: Price[];
  progress_reward: [number, Award][];
  /** Five each */
  leader_progress_reward: [number, Award][];
}

export interface guild_sign {
  id: number;
  name: string;
  consume: Price[];
  /** The first = guild experience */
  reward: Award[];
}

export interface guild_activity {
  id: number;
  name: string;
  desc: string;
  /** Start h, min, end h, min; [] all day */
  time: number[];
  icon: Picture;
}

export interface redpacket {
  id: number;
  /**
   * Look the item up in goods by this, not by the row's id.
   */
  itemId: IdOf<'goods'>;
  total_num: number;
  total_val: number;
}
