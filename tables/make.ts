import type { Attribute, Cost, goods, LangTxt, Picture, TableName } from '../src/Modules/Config/Tables';

/** The whole numbers from first to last. */
export const range = (first: number, last: number) =>
  Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => first + index);

export const picture = (table: TableName, field: string, id: number | string): Picture =>
  `res/Image/${table}/${field}_${id}.png`;

export const skeleton = (table: TableName, field: string, id: number | string): Picture =>
  `res/DragonBones/${table}/${field}_${id}.sk`;

/** The row with a picture of its own in each of the fields. */
export function pictured<Row extends { id: number }, Field extends string>(
  table: TableName,
  row: Row,
  ...fields: Field[]
) {
  const pictures = Object.fromEntries(fields.map(field => [field, picture(table, field, row.id)]));
  return { ...row, ...pictures } as Row & Record<Field, Picture>;
}

/** Items as costs and awards name them. */
export const items = (id: number, count: number): Cost => [10, id, count];

/** The same amount for several attributes. */
export const each = (effects: number[], value: number): Attribute[] => effects.map(effect => [effect, value]);

/** A row of `goods`: an item of the bag unless more is said. */
export function good(id: number, name: string, color: number, desc: string, more: Partial<goods> = {}): goods {
  const common = { type: 10, menuType: 1, filter: 0, useType: 0, quickUse: 0, level_min: 1, sex_type: 0 } as const;
  return { ...pictured('goods', { id }, 'icon'), name, color, desc, ...common, ...more };
}

/** Goods that a feature spends; `link` says where they come from, and is empty while nothing gives them. */
export const material = (id: number, name: string, color: number, desc: string, link: string, more?: Partial<goods>) =>
  good(id, name, color, desc, { menuType: 2, link, ...more });

const dustByQuality: Record<number, number> = { 2: 1, 3: 3, 4: 10, 5: 30 };

/** For goods that recycling turns into dust. */
export const recyclable = (color: number) => ({ kind: 5, sell_price: dustByQuality[color] });

/** Rows of `LangTxt`. A tip shows as soon as the server names it; a notice runs along the top of the screen. */
export const tip = (id: number, name: string): LangTxt => ({ id, name, msgType: 0 });
export const plain = (id: number, name: string): LangTxt => ({ id, name, msgType: 1 });
export const notice = (id: number, name: string): LangTxt => ({ id, name, msgType: 2 });

/** The two rows of a letter, which the server sends by its title. */
export const letter = (id: number, title: string, text: string) => [plain(id, title), plain(id + 1, text)];

/** A number as texts give it: 50000 is "5万". */
export const inWords = (count: number) => (count < 10_000 ? `${count}` : `${count / 10_000}万`);
