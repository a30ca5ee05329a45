import type { BattleType } from '../src/Modules/Battle/enums';
import type * as messages from '../src/Modules/Net/Proto';
import type { BaseToSC, p_msg } from '../src/Modules/Net/Proto';
import type { Battle } from './areas/battles';
import type { Deed } from './deeds';
import type { GameServer } from './GameServer';
import type { Person } from './people';
import type { Attributes } from './power';
import type { Amount, Role } from './Role';
import type { Realm } from './realms';
import type { ServerText } from './texts';

type Messages = typeof messages;
type Named<Suffix extends string> = Extract<keyof Messages, `m_${string}_${Suffix}`>;
type Message<Name extends keyof Messages> = Messages[Name] extends new () => infer M ? M : never;

/** What the server writes for a message or record: the fields that matter, the others are 0, empty or absent. */
export type Data<T> = T extends p_msg
  ? ServerText
  : T extends (infer E)[]
    ? Data<E>[]
    : T extends BaseToSC
      ? { [K in keyof T as T[K] extends Function ? never : K]?: Data<T[K]> }
      : T extends object
        ? { [K in keyof T]: Data<T[K]> }
        : T;

export type Request = Named<'tos'>;
export type Reply = Named<'toc'>;
export type ReplyData<Name extends Reply> = Data<Message<Name>> & object;
type AnswerTo<Name extends Request> = Name extends `${infer Stem}_tos`
  ? `${Stem}_toc` extends Reply
    ? ReplyData<`${Stem}_toc`>
    : undefined
  : never;

/** A request that is turned down, with the words that the player sees. */
export class Refusal {
  constructor(
    readonly text: string | number,
    readonly data: object,
  ) {}
}

/** `text`: the words of a row of `LangTxt`, or its id. Some replies carry their data also when they refuse. */
export function refuse(text: string | number, data: object = {}) {
  return new Refusal(text, data);
}

/** A handler's answer where all went well and the reply needs no data of its own. */
export const granted = undefined;

/** A handler's answer where the client hears of the outcome by a push, or needs to hear nothing. */
export const noReply = Symbol('noReply');

/** What is kept by id, as messages list it. */
export const pairs = <T>(byId: Record<number, T>) =>
  Object.entries(byId).map(([key, value]) => ({ key: Number(key), value }));

/** Awards, and the name of the feature that they come from. */
export type Leftover = [from: string, awards: Amount[]];

/** Returns what the item has given, or words that tell it. */
type ItemUse = (role: Role, count: number, args: string[]) => ReturnType<Role['give']> | ServerText | Refusal | void;

/** Returns what has come, if it isn't what was to be given. */
type Gain = (role: Role, typeId: number, count: number, isBound: boolean) => Amount[] | void;

/** The value by which a role, and each of the cast, stands in a ranking. With 0 one has no place. */
export interface Ranking {
  role(role: Role): number;
  cast(person: Person, realm: Realm): number;
}

type Handlers = {
  [Name in Request]?: (role: Role, tos: Message<Name>) => AnswerTo<Name> | Refusal | typeof noReply | void;
};

export interface Area extends Handlers {
  /** Fills what this area keeps of a role: the sample role, or one that has just been created. */
  begin?(role: Role): void;
  /** What the client learns unasked when it enters the game. */
  enter?(role: Role): void;
  /**
   * Once for all realms, with the first who comes on a new day, and before anything new counts: for what ends for
   * all players at once, such as a ranking with prizes. All roles are still as they were on the last day, those of players
   * who are away too; letters reach everybody.
   */
  dayOver?(server: GameServer): void;
  /**
   * At midnight, or once at the next login however long the role was away; `before` is when its last day began.
   * `role.today` is 0 again by itself: this is for what else begins anew, and for telling a client that is online.
   * The `leftovers` are for the mail.
   */
  newDay?(role: Role, before: number, leftovers: Leftover[]): void;
  /**
   * Before `newDay`, while `role.today` still tells of the last day: claims for the role what it could claim then and
   * can't any more. It comes by letter. This runs twice, as one claim may bring the points that another needs.
   */
  unclaimed?(role: Role, before: number): Leftover[];
  /**
   * Once a second for each realm that has players, in the game or not: for what no single player brings about. It comes
   * before their `tick`.
   */
  eachSecond?(realm: Realm): void;
  /**
   * Once a second, from the client's first requests on, unless its link is lost. Seconds can be skipped, so go by time
   * stamps (`takePeriods`); the same ones tell at `enter` what has happened meanwhile.
   */
  tick?(role: Role): void;
  /**
   * After `tick`, unless the client sleeps: for what only shows, so that nobody who wakes up finds hours of it, and for
   * what may wait until somebody looks.
   */
  whileAwake?(role: Role): void;
  /** A counter has risen by `times`; "level" tells of a level-up. */
  onDeed?(role: Role, deed: Deed, times: number): void;
  /** What this area adds to the fight point. The client hears of every change by itself. */
  attributes?(role: Role): Attributes;
  /** A battle that this area began with `startBattle` is over: it hands out the prize and pushes its result. */
  afterBattle?: { [Type in BattleType]?: (role: Role, battle: Battle) => void };
  /** What items of the bag do when they are used, by their type id. When one refuses, it is not used up. */
  uses?: Record<number, ItemUse>;
  /**
   * What developers can have done: the word before ":" of their command. The rest comes split at ",", whole
   * numbers as numbers. False: it can't be done.
   */
  commands?: Record<string, (role: Role, ...values: any[]) => boolean | void>;
  /** Receives awards that don't lie in the bag, by their goods type. */
  gains?: Record<number, Gain | undefined>;
  /** By the row of `rank`. */
  rankings?: Record<number, Ranking>;
}

/**
 * Answers one area of the protocol. A reply is sent after everything that was pushed meanwhile; it succeeds, and repeats
 * what the request named, unless the answer says otherwise. What an area keeps, as plain data, it declares on `Role`:
 *
 *     declare module '../Role' { interface Role { letters: p_letter[] } }
 */
export function area(handlers: Area): Area {
  return handlers;
}
