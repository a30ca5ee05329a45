/** For the tables that join features. They name classes by text, built or not, and the compiler checks each name. */
import * as classes from '../Common/classes';
import type { AwaitedClass, AwaitedMember } from '../Common/unbuilt';
import type { Classes } from './generated/classes';

/** A class that is built, in a file of its name, or that `awaited.ts` lists. */
export type ClassName = keyof Classes | AwaitedClass;

/** A screen has no one instance: only its static members can be reached. */
type Instance<Class> = Class extends { prototype: infer One } ? (One extends { addChild: unknown } ? {} : One) : {};
type MethodsOf<T> = { [Key in keyof T]-?: T[Key] extends Function ? Key : never }[keyof T] & string;

/** A method of that class, static or of its one instance. */
export type Method<Name> = Name extends keyof Classes
  ? MethodsOf<Omit<Classes[Name], 'prototype'>> | MethodsOf<Instance<Classes[Name]>> | AwaitedMember<Name>
  : string;

type Service = Extract<keyof Classes, `${string}Manager` | `${string}Model`>;

/** A call to a manager or model, as a row of a table. */
export type Call =
  | { [Name in Service]: [name: Name, method: Method<Name>, ...args: any[]] }[Service]
  | [name: AwaitedClass, method: string, ...args: any[]];

export const findClass: (name: ClassName) => any = classes.findClass;

export const findInstance: <Name extends ClassName>(
  name: Name,
) => Name extends keyof Classes ? Instance<Classes[Name]> & Partial<Record<AwaitedMember<Name>, any>> : any =
  classes.findInstance;

export const callFeature: <Name extends ClassName>(name: Name, method: Method<Name>, ...args: any[]) => any =
  classes.callFeature;

export const run = ([name, method, ...args]: Call) => classes.callFeature(name, method, ...args);
