/** The recommendation slots of each realm. */
import { set } from '../../src/engine';
import type { billboard } from '../../src/Modules/Config/Tables';
import { dressesWornBy } from '../areas/liveDress';
import { guildWith } from '../guild/world';
import { asSomebody } from '../live/rooms';
import { people, personOf, portraitOf } from '../people';
import { playerOf } from '../players';
import type { Realm } from '../realms';
import { shared } from '../shared';
import { row, tables } from '../tables';
import { hour, minute } from '../time';

export class Slot {
  /** One of the cast, a role, or 0. */
  holder: number;
  /** Server times: when it was taken, up to when its yield has been claimed, and when protection and contest end. */
  capture: number;
  claimed: number;
  protect: number;
  battle = 0;
  /** When one of the cast comes for a role's slot. */
  threatened: number;

  constructor(
    private readonly id: number,
    now: number,
  ) {
    const [name, seconds = 0] = firstHolders[id] ?? [];
    set<Slot>(this, tenure(people.find(person => person.name === name)?.role_id ?? 0, now - seconds));
  }

  get row(): billboard {
    return row('billboard', this.id) ?? tables.billboard[0];
  }
}

export const protection = 10 * minute;

/** By slot: who holds it when the realm begins, and for how long they have. */
const firstHolders: Record<number, [name: string, seconds: number]> = {
  101: ['北城以北', 26 * hour],
  102: ['小满同学', 2 * minute],
  103: ['阿野不睡觉', 95 * minute],
  201: ['林深见鹿', 7 * hour],
  204: ['鱼丸粗面', 3 * hour],
  301: ['元气小笼包', 5 * hour],
  302: ['时光慢递', 40 * minute],
  304: ['一只小团子', 2 * hour],
};

const slotsById = shared('slots', (): Record<number, Slot> => ({}));

export function slotsOf(realm: Realm): Slot[] {
  const slots = slotsById(realm);
  for (const { id } of tables.billboard) slots[id] ??= new Slot(id, realm.server.now);
  return tables.billboard.map(({ id }) => slots[id]);
}

export const slotOf = (realm: Realm, id: number) => slotsOf(realm).find(({ row }) => row.id === id);

export const slotHeldBy = (realm: Realm, id: number) => slotsOf(realm).find(({ holder }) => holder === id);

/** What begins anew when a slot changes hands; holder 0 leaves it vacant. */
export const tenure = (holder: number, since: number) => ({
  holder,
  capture: since,
  claimed: since,
  protect: holder && since + protection,
  threatened: since + 4 * hour,
});

/** What has piled up by a time, or a part of it. */
export function yieldOf({ row, holder, claimed }: Slot, time: number, part = 1): [type: number, count: number][] {
  const periods = holder && Math.max(0, Math.floor((time - claimed) / row.cd));
  return row.rewards.map(([type, count], i) => [
    type,
    Math.round(part * Math.min(periods * count, row.rewards_limit[i][1])),
  ]);
}

/** As others see them. */
export function holderOf(realm: Realm, slot: Slot) {
  const role = playerOf(realm.server, slot.holder);
  const guild = guildWith(realm, slot.holder)?.name;
  if (role) return { ...asSomebody(role), head: role.base.picture, guild, dresses: role.usedDresses };
  const person = personOf(slot.holder);
  if (!person) return null;
  return { ...person, head: portraitOf(person), guild, dresses: dressesWornBy(person) };
}
