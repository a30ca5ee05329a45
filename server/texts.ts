import { type FightItem, FightStep } from '../src/Modules/Net/FightItem';
import type { WireReader, WireWriter } from '../src/Modules/Net/Wire';
import type { Data } from './area';

/** What fills "{0}", "{1}" … of a text: plain words and numbers, or ids that the client shows as coloured names. */
export type TextArgument =
  | string
  | number
  | { goods: number }
  | { role: number; name: string }
  | { car: number }
  | { beauty: number }
  | { fashion: number };

/** A row of the texts table with its arguments. */
export interface ServerText {
  id: number;
  args?: TextArgument[];
}

/** As others read what a player has written: dozens of line breaks would cover their screens. */
export const inOneLine = (text: string) => text.replace(/\s+/g, ' ').trim();

export function writeServerText(writer: WireWriter, text: ServerText | null | undefined) {
  const start = writer.open();
  if (text) {
    writer.int32(text.id);
    for (const argument of text.args ?? []) writeArgument(writer, argument);
  }
  writer.close(start);
}

function writeArgument(writer: WireWriter, argument: TextArgument) {
  if (typeof argument === 'string') {
    writer.int8(1);
    writer.text(argument);
  } else if (typeof argument === 'number') {
    writer.int8(3);
    writer.int32(argument);
  } else if ('role' in argument) {
    writer.int8(4);
    writer.int32(argument.role / 4294967296);
    writer.int32(argument.role);
    writer.text(argument.name);
  } else {
    const [[name, id]] = Object.entries(argument);
    writer.int8({ goods: 2, car: 5, beauty: 6, fashion: 7 }[name]!);
    writer.int32(id);
  }
}

/** The requests that have room for a text never send one. */
export function readServerText(reader: WireReader): null {
  reader.pos += 2 + Math.max(0, reader.view.getInt16(reader.pos));
  return null;
}

/** 21: the boss's hit points that are left, 22: the player's. */
export function writeFightItems(writer: WireWriter, items: Data<FightItem>[] = []) {
  writer.int32(items.length * 7);
  for (const { type, value } of items) {
    writer.int8(type);
    const start = writer.open();
    if (value) writer.int32((type === FightStep.ByRole ? value.boss_hp : value.role_hp) ?? 0);
    writer.close(start);
  }
}
