import type { icons } from '../../Common/links/icons';
import type {
  Attribute,
  Award,
  Condition,
  Cost,
  Flag,
  IdOf,
  Markup,
  Picture,
  Rect,
  SkeletonEffect,
  XY,
} from './shapes';

// Main screen, links, levels, tutorial and stories

export interface MainUI {
  id: number;
  /** "" for pure conditions */
  OnlyName: (typeof icons)[keyof typeof icons] | '';
  Icon: Picture;
  Pos: number;
  SortLev: number;
  condition: Condition;
  name: string;
  LockTip: string;
  OpenLev: number;
  showTip: Flag;
  /** New-feature pop-up at level OpenLev */
  OpenIcon: Picture | '';
  ShowLev: number;
  effect: IdOf<'Animation'>;
  /** Speech bubble beside the icon */
  PopupRes: Picture | '';
  coord?: XY;
  pos?: Rect[];
  /** City buildings */
  effects?: SkeletonEffect[];
}

export interface FuncLink {
  id: number;
  name: string;
  link: 'OpenPanel' | 'PopView' | 'OpenScene' | 'Share';
  linkParam: { PanelName?: string; SceneName?: string; param?: (number | string)[] | number };
  funcOpenConfig?: '' | { OpenLev?: number; OpenStage?: Flag; index?: number; chapter?: number };
  notOpenTip: string;
}

export interface Bar {
  sort: number;
  bgName: Picture;
  goto: IdOf<'FuncLink'>;
}

export interface functionOpen {
  id: number;
  name: string;
  icon: Picture;
  condition: Condition;
  items: Award[];
}

export interface level {
  level: number;
  /** Experience that this level takes */
  exp: number;
  /** What reaching this level adds */
  attribute: Attribute[];
  popup: IdOf<'MainUI'>;
  base_exp: number;
  /** Multiplied by the reward_value of a stage */
  base_gold: number;
  factor_award: number;
}

export interface PlayerLevelUp {
  level: number;
  icon: Picture[];
  title: string[];
  /** As many entries as the lists beside it */
  desc: string[];
  des: Markup;
  list: Award[];
}

export interface CreateRole {
  id: number;
  /** Head picture */
  icon: Picture;
  /** Ends the figure's action names: idle_<flag> */
  flag: string;
  head: string;
  /** Pictures in res/Image/Role/, names without .png */
  fashion: string;
}

export interface RoleName {
  id: number;
  FirstName: string;
  SecondNameMan: string;
  SecondNameGril: string;
}

export interface GuideTriggerRow {
  id: number;
  /** What starts the lesson: a level (lv), a stage (ft, st), a story (op), an opened panel … */
  trigger: {
    map?: number;
    step?: number;
    round?: number;
    panel?: string;
    /** The lesson that must be over before a panel starts this one. */
    prev?: string;
    /** Paths of nodes that the panel must show, with commas: the lesson waits until there is something to teach. */
    shows?: string;
    /** A lesson that leaves this one nothing to say once the player has been in it. */
    unless?: number;
    [code: string]: number | string | undefined;
  };
  nextId: number;
  isRepeat?: Flag;
  jump?: number;
}

export interface GuideStepRow {
  id: number;
  /** 0 ends the lesson */
  nextId: number;
  clickWait: number;
  time: number;
  save?: Flag;
  isWait?: Flag;
  eval?: string;
  param?: string;
  openType?: number;
  panel?: string;
  templet?: number;
  text?: Markup;
  img?: Picture;
  textY?: number;
  mask?: number;
  highlightPath?: string;
  clickPath?: string;
  startPos?: { x: number; y: number };
  endPos?: { x: number; y: number };
}

export type Guide = GuideTriggerRow | GuideStepRow;

export interface Opera {
  operaId: number;
  index: number;
  condition?: { id: number; node: 1 | 2 | 3 };
  name?: string;
  nameColor?: string;
  /** #self# = role name */
  des?: string;
  desColor?: string;
  desAlign?: number;
  desPos?: number;
  desBg?: Picture;
  roleIcon?: Picture | 'self';
  bg?: Picture;
  bgAni?: number;
  bgTime?: number;
  item?: Picture;
  itemPosition?: -1 | 0 | 1;
  roleArr?: { img: Picture; gray: Flag; in: 0 | 1 | 2 | 3 }[];
  movie?: Picture;
  skAmi?: Picture;
  action?: string;
  /** Label, index to jump to, client_award or 0 */
  options?: [string, number, number][];
  shake?: { range: number; time: number };
  music?: { musicType?: number; soundType?: number };
}

export interface Comic {
  comicId: number;
  index: number;
  clear?: Flag;
  /** File in res/Image/Comic/ */
  bg?: string;
  bgPos?: Rect;
  roleImg?: Picture | 'self';
  rolePos?: Rect;
  desText?: string;
  desPos?: Rect;
  /** Size, colour, leading, across 0 to 2, down 0 to 2 */
  desStyle?: [number, string, number, number, number];
  desBgId?: number;
  showAni?: [1 | 2, number];
  shake?: XY;
  music?: { musicStop?: Flag; musicType?: number; soundStop?: Flag; soundType?: number };
  /** Milliseconds */
  autoTime: number;
}

export interface ComicDialog {
  id: number;
  desBg: string;
  bgGrid: Rect;
  bgPadding: Rect;
}

export interface Newspaper {
  id: number;
  template: 1 | 2 | 3 | 4;
  /** "first half {0},last half {1}", ASCII comma */
  content: string;
  /** Key words for {0}, {1} …, as "a,b" */
  strongWords: string;
}

export interface FakeProps {
  id: number;
  title: string;
  description: string;
  nums: string;
  propSkin: Picture;
}

export interface wxShareC {
  type: number;
  id: number;
  awards: Cost[];
}
