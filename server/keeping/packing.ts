/**
 * State as JSON can hold it, and back. An object of a class names it in `$class`; one that is met for the second time
 * is `{ $same: path }`, with the path at which it was met first.
 */
import { Tray } from '../areas/redEnvelopes';
import { Chance } from '../Chance';
import { Slot } from '../contests/slots';
import type { GameServer } from '../GameServer';
import { Challenge } from '../guild/Challenge';
import { Guild } from '../guild/Guild';
import { Store } from '../guild/Store';
import { tables } from '../tables';

export type Fields = Record<string, unknown>;

const blankGuild = (server: GameServer) => new Guild({ server, serverId: 1 }, 0, '', 0, '');

/** The classes that can be kept, each with a blank one: it has the fields that an older file lacks. */
const classes: Record<string, [type: Function, blank: (server: GameServer) => object]> = {
  Chance: [Chance, () => new Chance(0)],
  Slot: [Slot, server => new Slot(0, server.now)],
  Guild: [Guild, blankGuild],
  Challenge: [Challenge, server => new Challenge(blankGuild(server))],
  Store: [Store, server => new Store(blankGuild(server))],
  Tray: [Tray, server => new Tray(blankGuild(server))],
};

const classNames = new Map(Object.entries(classes).map(([name, [type]]) => [type, name]));
const tableRows = new Set<unknown>(Object.values(tables).flat());

/** What is there before anything has been read. */
const givens = (server: GameServer): [string, unknown][] => [
  ['server', server],
  ['undefined', undefined],
];

/** Packs what will lie at `place`. Throws, and names the spot, where something would not come back as it is. */
export function pack(server: GameServer, state: object, place = ''): unknown {
  const paths = new Map(givens(server).map(([path, value]) => [value, path]));

  function packed(value: unknown, path: string): unknown {
    if (value === null || typeof value === 'string' || typeof value === 'boolean' || Number.isFinite(value))
      return value;
    if (paths.has(value)) return { $same: paths.get(value) };
    if (typeof value !== 'object')
      throw new Error(`${path} is ${typeof value === 'number' ? value : `a ${typeof value}`}`);
    if (tableRows.has(value)) throw new Error(`${path} is a row of the tables; keep its id`);
    paths.set(value, path);
    if (Array.isArray(value)) return Array.from(value, (one, i) => packed(one, `${path}/${i}`));
    const $class = classNames.get(value.constructor);
    if (!$class && value.constructor !== Object)
      throw new Error(`${path} is a ${value.constructor?.name}, no plain data`);
    // Several times as fast as `Object.fromEntries`.
    const fields: Fields = $class ? { $class } : {};
    for (const key of Object.keys(value)) fields[key] = packed((value as Fields)[key], `${path}/${key}`);
    return fields;
  }

  return packed(state, place);
}

export function unpack(server: GameServer, data: unknown): unknown {
  const known = new Map(givens(server));

  function blankOf(name: unknown) {
    const [, blank] = classes[String(name)] ?? [];
    if (!blank) throw new Error(`there is no class ${name}`);
    return blank(server);
  }

  function unpacked(value: unknown, path: string): unknown {
    if (typeof value !== 'object' || !value) return value;
    const { $same, $class, ...fields } = value as Fields;
    if (typeof $same === 'string') {
      if (!known.has($same)) throw new Error(`${path} leads to ${$same}, where nothing is`);
      return known.get($same);
    }
    const made = Array.isArray(value) ? [] : $class ? blankOf($class) : {};
    known.set(path, made);
    for (const [key, one] of Object.entries(fields)) Reflect.set(made, key, unpacked(one, `${path}/${key}`));
    return made;
  }

  return unpacked(data, '');
}
