import type { Area, Request } from './area';

const files = import.meta.glob<{ default: Area }>('./areas/*.ts', { eager: true });

export const allAreas = Object.values(files).map(file => file.default);

/** All areas as one. What two of them claim is an error. */
export class Rules {
  readonly handlers: Pick<Area, Request>;
  readonly uses: NonNullable<Area['uses']>;
  readonly gains: NonNullable<Area['gains']>;
  readonly commands: NonNullable<Area['commands']>;
  readonly rankings: NonNullable<Area['rankings']>;
  readonly attributes: NonNullable<Area['attributes']>[];

  constructor(readonly areas: Area[]) {
    this.handlers = join(areas, 'handlers', handlersOf);
    this.uses = join(areas, 'uses', area => area.uses);
    this.gains = join(areas, 'gains', area => area.gains);
    this.commands = join(areas, 'commands', area => area.commands);
    this.rankings = join(areas, 'rankings', area => area.rankings);
    this.attributes = areas.flatMap(area => area.attributes ?? []);
  }
}

const handlersOf = (area: Area) => Object.fromEntries(Object.entries(area).filter(([name]) => name.endsWith('_tos')));

function join<Table extends object>(areas: Area[], what: string, tableOf: (area: Area) => Table | undefined): Table {
  // Without a prototype, so that a player's "constructor" or "__proto__" finds nothing.
  const joined = Object.create(null);
  for (const [key, value] of areas.flatMap(area => Object.entries(tableOf(area) ?? {}))) {
    if (key in joined) throw new Error(`Two areas have ${what} for ${key}`);
    joined[key] = value;
  }
  return joined;
}
