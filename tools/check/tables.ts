/** Finds what doesn't fit together in the configuration tables. */
import { readdirSync, readFileSync } from 'node:fs';
import type { tables as Tables } from '../../tables';

/**
 * Problems are gathered as lines of text, so one run reports them all. The constructor of Check
 * indexes rows and ids, and each pass then adds to the one shared list. What a field means comes
 * from the row interfaces, which are read as text: the first field declared there is the key, and
 * a field's type decides which table its numbers must lead to. The lists written by hand add what
 * isn't read from those types: longer keys, keys without gaps and limits for ids.
 */
type Row = Record<string, any>;
interface Field {
  name: RegExp;
  type: string;
}

const namesIn = (text: string) => text.split(/\s+/);

/** Gives each table the number under which it is named. */
const numbered = (tables: Record<number, string>): Record<string, number> =>
  Object.fromEntries(Object.entries(tables).flatMap(([number, names]) => namesIn(names).map(name => [name, +number])));

/** How many of the first fields make a key, where one isn't enough; 0 means that rows have none. */
const keyLengths = numbered({
  0: 'anchor_manual_fetters equip_suit live_gift_rank polish',
  2: `beauty_skin BossSkill car_star card_stage card_star Charge Comic ComLevelUp_LevelData comp_career
    comp_unit equip_ext equip_TotleAttr invest live_dress_star LuxuryShipGrade LuxuryShipStar Opera
    pay_activity SevenDay ShareAward TalentLevel WeekAct_WholeCollect wxShareC`,
  3: 'ComLevelUp_SpeedUpItem equip_suit_consume WeekAct_RechargeItems',
});

/** Tables whose keys follow each other without a gap, and the first key. */
const consecutive = numbered({
  0: 'card_manage_level equip_refine equip_strong vip',
  1: `active buying_times car_lv card_level chapter equip_GemstoneSlot gift_level gift_seven guild_lv
    level live_upgrade Lottery prestige RoleName signin signin_total strategy talent_fight target_seven
    train vip_give`,
});

/** Their ids travel as 16 bits. */
const shortIds = namesIn(
  `active beauty_date beauty_skin CreateRole fashion guild_lv guild_sign invest live_dress live_gift
    live_text live_type match mission skill SoulMate_Appearance talent_fight train vip_card`,
);

/** Their ids are the numbers of bits. */
const bitIds = ['gift_level', 'gift_seven', 'signin_total'];

/** The fields of all rows as their types declare them. */
function readFields() {
  const fields: Record<string, Field[]> = {};
  const folder = 'src/Modules/Config/rows';
  for (const file of readdirSync(folder)) {
    const text = readFileSync(`${folder}/${file}`, 'utf8');
    // This depends on how the files are laid out: the brace follows the name directly, each field
    // has one line with two spaces in front and a semicolon at its end, and the closing brace
    // starts a line. An interface with `extends` isn't found.
    for (const [, table, body] of text.matchAll(/export interface (\w+) \{\n(.*?)\n\}/gs)) {
      // The order of declaration is kept, because the key is taken from the first fields. A plain
      // `id` becomes /^id$/, and an index such as `cost${number}` becomes /^cost\d+$/, which fits
      // cost1 and cost12 alike.
      fields[table] = [...body.matchAll(/^ {2}(?:(\w+)\??|\[\w+: `(.+)`\]): (.*);$/gm)].map(
        ([, name, pattern, type]) => ({
          name: new RegExp(`^${name ?? pattern.replace(/\$\{\w+\}/, '\\d+')}$`),
          type,
        }),
      );
    }
  }
  return fields;
}

/** The innermost lists, such as the prices within a list of prices. */
const tuples = (value: unknown): number[][] =>
  !Array.isArray(value)
    ? []
    : value.length && value.every(part => typeof part === 'number')
      ? [value]
      : value.flatMap(tuples);

/**
 * Lists are flattened to any depth and zeros dropped, since 0 leads to no row: [[3, 0], 5] gives
 * [3, 5].
 */
const numbers = (value: unknown): number[] =>
  Array.isArray(value) ? value.flatMap(numbers) : typeof value === 'number' && value ? [value] : [];

export function checkTables(tables: typeof Tables): string[] {
  const check = new Check(tables);
  check.names();
  check.rows();
  check.stories();
  return check.problems;
}

/**
 * An object is good for one run: a pass that is called again would report its problems again.
 */
class Check {
  readonly problems: string[] = [];
  private readonly fields = readFields();
  private readonly all: [string, Row[]][];
  private readonly ids: Record<string, Set<unknown>>;

  constructor(private readonly tables: typeof Tables) {
    this.all = Object.entries(tables);
    // Without an `id`, the first value in the row itself counts, whatever the interface declares
    // first.
    this.ids = Object.fromEntries(
      this.all.map(([table, rows]) => [table, new Set(rows.map(row => row.id ?? Object.values(row)[0]))]),
    );
    // A row of Opera is one step, and several steps may share an operaId. Links mean the whole
    // opera, so these ids replace the ones taken from the rows.
    this.ids.Opera = new Set(tables.Opera.map(step => step.operaId));
  }

  /** Each table is declared, and each declared one is there. */
  names() {
    const text = readFileSync('src/Modules/Config/Tables.ts', 'utf8');
    const declared = [...text.matchAll(/^ {2}(\w+): /gm)].map(([, name]) => name);
    for (const name of declared) if (!(name in this.tables)) this.problems.push(`${name} is missing`);
    for (const [name] of this.all) if (!declared.includes(name)) this.problems.push(`${name} is no table`);
  }

  rows() {
    for (const [table, rows] of this.all) {
      // A table without an interface is taken to have the key `id`. The keys stay in the order of
      // the rows: checkKeys compares each with its position, and the messages below find theirs by
      // index.
      const [first] = this.fields[table] ?? [{ name: /^id$/ }];
      const keys = rows.map(row => Object.entries(row).find(([name]) => first.name.test(name))?.[1]);
      this.checkDoubles(table, rows);
      this.checkKeys(table, keys);
      rows.forEach((row, index) => {
        for (const [name, value] of Object.entries(row))
          this.checkValue(table, `${table} ${keys[index]}, ${name}`, name, value);
      });
    }
  }

  /** What links, stages, stories and lessons lead to, and what is heard with them. */
  stories() {
    const { goods, checkpoint, Opera, Guide } = this.tables;
    // The link is a list written as JSON text; an empty one counts as an empty list.
    for (const { id, link } of goods)
      for (const to of JSON.parse(link || '[]')) this.look(`goods ${id}, link`, 'FuncLink', to);
    // Stages of type 2 lead to an Opera, those of a higher type to a Comic, and the rest are
    // passed over. Both plots must exist there, and even a 0 is reported.
    for (const { id, stageType, plot_boy, plot_girl } of checkpoint) {
      if (stageType > 1)
        for (const plot of [plot_boy, plot_girl])
          this.look(`checkpoint ${id}`, stageType === 2 ? 'Opera' : 'Comic', plot);
    }
    for (const { operaId, index, options = [] } of Opera) {
      for (const [label, , award] of options)
        if (award) this.look(`Opera ${operaId}, step ${index}, ${label}`, 'client_award', award);
    }
    for (const { id, nextId } of Guide) if (nextId) this.look(`Guide ${id}`, 'Guide', nextId);
    this.checkSounds();
  }

  /** Reports a number that names no row. */
  private look(place: string, table: string, id: number) {
    // A table that is missing altogether is reported like a missing row. Nothing is converted, so
    // the text "5" doesn't find the number 5.
    if (!this.ids[table]?.has(id)) this.problems.push(`${place}: ${table} has no row ${id}`);
  }

  private checkDoubles(table: string, rows: Row[]) {
    const names = (this.fields[table] ?? []).slice(0, keyLengths[table] ?? 1);
    const seen = new Set<string>();
    for (const [index, row] of rows.entries()) {
      // With two key fields, the values 3 and 1 make the key "3,1". Where no field makes a key,
      // the id stands in, or else the row's index, which never repeats among such rows.
      const key = names.length
        ? names.map(({ name }) => Object.entries(row).find(([field]) => name.test(field))?.[1]).join()
        : `${row.id ?? index}`;
      if (seen.has(key)) this.problems.push(`${table} has two rows ${key}`);
      seen.add(key);
    }
  }

  private checkKeys(table: string, keys: any[]) {
    const start = consecutive[table];
    // The first key may be 0, hence the comparison with undefined. Rows must also be in order:
    // from 1 on, the keys 1, 3, 2 are reported although none is missing.
    if (start !== undefined && keys.some((key, index) => key !== start + index))
      this.problems.push(`${table} has a gap in its keys`);
    // 32767 is the most that a signed number of 16 bits holds. Tables in neither list have no
    // limit.
    const limit = shortIds.includes(table) ? 32767 : bitIds.includes(table) ? 30 : Number.POSITIVE_INFINITY;
    for (const key of keys) if (key > limit) this.problems.push(`${table} ${key}: above ${limit}`);
  }

  private checkValue(table: string, place: string, name: string, value: any) {
    // The packed table leaves such a field out.
    if (value === undefined) return;
    // The first declared field that fits decides. An undeclared field gets an empty type, which
    // passes all the tests below.
    const type = this.fields[table]?.find(field => field.name.test(name))?.type ?? '';
    const [, target] = /\bIdOf<'(\w+)'>/.exec(type) ?? [];
    if (target) for (const id of numbers(value)) this.look(place, target, id);
    if (/\b(Award|Cost|Price)\b/.test(type)) {
      // The id of the goods is the last number but one, so both [5, 100] and [1, 5, 100] lead to
      // goods 5. A single number names none.
      for (const tuple of tuples(value)) if (tuple.length > 1) this.look(place, 'goods', tuple.at(-2)!);
    }
    if (/\bAttribute\b/.test(type)) {
      // Only pairs name an effect, by their first number; lists of another length are passed over.
      for (const tuple of tuples(value)) if (tuple.length === 2) this.look(place, 'effect', tuple[0]);
    }
    if (/\bCondition\b/.test(type) && value[0] === 2) this.look(place, 'checkpoint', value[1]);
    if (/^Picture(\[\])?$/.test(type)) {
      // One picture and a list of them go the same way. An empty text has no slash, so it is
      // reported too.
      for (const path of [value].flat()) if (!path?.includes('/')) this.problems.push(`${place}: "${path}" is no path`);
    }
  }

  private checkSounds() {
    const { MusicData, SoundData, Opera, Comic, beauty } = this.tables;
    const music = new Set(MusicData.map(row => row.type));
    const sounds = new Set<unknown>();
    for (const { type, path } of SoundData) {
      if (sounds.has(type)) this.problems.push(`SoundData: ${path} has the number ${type} of another sound`);
      sounds.add(type);
    }
    // The three tables are brought into one shape. A beauty has only music, so its sound is 0,
    // which the loop below passes over.
    const heard = [
      ...Opera.map(({ operaId, music }) => [`Opera ${operaId}`, music] as const),
      ...Comic.map(({ comicId, music }) => [`Comic ${comicId}`, music] as const),
      ...beauty.map(({ id, bgm }) => [`beauty ${id}`, { musicType: Number(bgm), soundType: 0 }] as const),
    ];
    // A step or comic without music falls back to an empty object, and so asks for nothing.
    for (const [place, { musicType, soundType } = {}] of heard) {
      if (musicType && !music.has(musicType)) this.problems.push(`${place}: no music ${musicType}`);
      if (soundType && !sounds.has(soundType)) this.problems.push(`${place}: no sound ${soundType}`);
    }
  }
}
