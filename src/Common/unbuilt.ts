/** Calls by text to what isn't built yet. Whatever is built is imported; the types refuse its name. */
import type { awaited } from './awaited';
import * as classes from './classes';

type Entry = (typeof awaited)[number];
type WithFeature<Name extends string> = Name | `${string}.${Name}`;
type WithoutFeature<Name> = Name extends `${string}.${infer Bare}` ? Bare : Name;
type ClassOf<E> = E extends `${infer Name}.${string}` ? Name : never;
type MemberIn<E, Name> = E extends `${Name & string}.${infer Member}` ? Member : never;

/** A class that `awaited.ts` lists. If the compiler refuses a name: import the class, or add its line there. */
export type AwaitedClass = WithFeature<Exclude<Entry, `${string}.${string}`>>;
/** What `awaited.ts` lists of a class that is built. */
export type AwaitedMember<Name> = MemberIn<Entry, WithoutFeature<Name>>;

type Awaited = AwaitedClass | WithFeature<ClassOf<Entry>>;

export const findClass: (name: AwaitedClass) => any = classes.findClass;

export const findInstance: <Name extends Awaited>(
  name: Name,
) => Name extends AwaitedClass ? any : Partial<Record<AwaitedMember<Name>, any>> = classes.findInstance;

export const callFeature: <Name extends Awaited>(
  name: Name,
  method: Name extends AwaitedClass ? string : AwaitedMember<Name>,
  ...args: any[]
) => any = classes.callFeature;
