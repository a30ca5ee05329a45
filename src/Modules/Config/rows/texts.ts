import type { Markup, Picture } from './shapes';

// Texts, attributes, sound and effects

export interface LangTxt {
  id: number;
  /** {0}, {1}… filled in */
  name: Markup;
  /** 0 floating tip, 1 plain text, 2 rolling notice */
  msgType: 0 | 1 | 2;
}

export interface WordFilter {
  /** One shield word */
  name: string;
}

export interface effect {
  id: number;
  name: string;
  /** 1 whole number, 2 percent, 3 hundredths of a percent */
  type: 1 | 2 | 3;
  /** Multiplies the value shown */
  rate?: number;
  /** Fight points per unit */
  tie: number;
}

export interface AttributeData {
  id: number;
  attributeName: string;
}

export interface ItemType {
  /** Type of the goods */
  id: number;
  name: string;
}

export interface Animation {
  id: number;
  atlas: string;
  /** Action, prefix of its frames */
  flag: string;
  start: number;
  end: number;
  /** Milliseconds a frame, 0 for 100 */
  interval: number;
}

export interface StageScene {
  id: number;
  data: string;
}

export interface MusicData {
  id: number;
  /** Rows are found by it; no two have the same */
  type: number | string;
  path: Picture;
  otherPaths?: Picture[];
  /** Seconds */
  otherMusicTimes?: number[];
  /** 0 endless, 1 playlist */
  loopType: 0 | 1;
  /** From 0 to 1 */
  vol: number;
}

export interface SoundData {
  id: number;
  type: number | string;
  path: Picture;
  /** The .ogg file */
  nativePath: Picture;
  vol: number;
}
