/** Shapes that the rows of many tables share. */
import type { TableName } from '../Tables';

/** A number that names a row of a table; 0 names none. The check of the tables looks it up. */
export type IdOf<_Table extends TableName> = number;

export type Flag = 0 | 1;

/** "res/…" is a file of its own, anything else a picture of an atlas that is already in memory. */
export type Picture = string;

/** Text that may hold colour marks: <#ffd43f>…</> */
export type Markup = string;

/** [goods id, count] for currencies and experience, [goods type, goods id, count] for everything else. */
export type Award = [number, number] | [number, number, number];

/** [goods type, goods id, count]: what the bag must hold. Items have type 10. */
export type Cost = [number, number, number];

/** [currency, amount] */
export type Price = [number, number];

/** [effect id, value] */
export type Attribute = [number, number];

/** Nothing, [1, role level] or [2, stage that must be passed]. */
export type Condition = [] | [1, number] | [2, number];

export type XY = [x: number, y: number];
export type Rect = [x: number, y: number, width: number, height: number];

/** [skeleton file, 1 = drawn additively] */
export type SkeletonEffect = [Picture, Flag];
