/*
 * Describes, for the type checker alone, the table rows behind missions, ranking lists, quiz
 * questions and sharing, which point at one another by number: a RankActivity names a rank and
 * some RankGo rows, and both mission and RankGo lead on to a FuncLink.
 */
import type { Award, Cost, Flag, IdOf, Picture } from './shapes';

// Missions, rankings, quiz and sharing

export interface mission {
  id: number;
  /** 1 daily, 2 timed, 4 main, 5 story */
  type: 1 | 2 | 4 | 5;
  /** Tab; 3 never shown */
  show_type: 1 | 2 | 3;
  level: number;
  name: string;
  des: string;
  /**
   * IdOf is a plain number to the compiler, so an id of the wrong table still compiles; 0 names no
   * link.
   */
  goTo: IdOf<'FuncLink'>;
  awards_boy: Award[];
  awards_girl: Award[];
  /** 1 shown as 0/1, -1 unlimited */
  specialPercent: number;
  live: number;
  isNew: Flag;
}

export interface active {
  id: number;
  value: number;
  awards: Award[];
}

export interface activeCalendar {
  time: string;
  /** From Monday */
  name: [string, string, string, string, string, string, string];
}

export interface rank {
  id: number;
  open: Flag;
  order: number;
  name: string;
  valName: string;
  worship: Flag;
  showInfoRange: number;
  words: string[];
  worship_awards: Award[];
}

export interface RankActivity {
  id: number;
  rankId: IdOf<'rank'>;
  title: string;
  demand: string[];
  award: Award[];
  textData: string;
  link: IdOf<'RankGo'>[];
}

export interface RankGo {
  id: number;
  des: string;
  link: IdOf<'FuncLink'>;
}

export interface question_answer {
  id: number;
  title: string;
  items: string[];
  /** From 0 */
  answer: number;
}

export interface question_awards {
  id: number;
  score: number;
  /**
   * Cost takes exactly three numbers, so the short [goods id, count] form that Award allows
   * doesn't fit here.
   */
  awards: Cost[];
  show_awards: Cost[];
}

export interface Share {
  id: number;
  title: string;
  img: string;
}

export interface ShareSetting {
  id: number;
  Value: Flag;
}

export interface ShareAward {
  day: number;
  num: number;
  award: Award[];
}

export interface GroupShare {
  id: number;
  titleImg: Picture;
  img: Picture;
  itemImg: Picture;
  itemNum: string;
  word: string;
  pType: number;
}
