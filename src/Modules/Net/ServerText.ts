import { read_p_fight_boss_attack, read_p_fight_role_attack } from './generated/client';
import { p_msg } from './generated/messages';
import { WireReader } from './Wire';

/** One step of a fight's playback; `value` is absent for steps that this client does not know. */
export interface FightItem {
  type: number;
  value: any;
}

const fightItems: Record<number, (reader: WireReader) => any> = {
  21: read_p_fight_role_attack,
  22: read_p_fight_boss_attack,
};

export function readServerText(reader: WireReader): p_msg | null {
  const size = reader.view.getInt16(reader.pos);
  reader.pos += 2;
  if (size < 1) return null;
  const text = new p_msg();
  text.id = reader.view.getInt32(reader.pos);
  reader.pos += size;
  return text;
}

/** The items run to the end of the message, whatever its count says. */
export function readFightItems(reader: WireReader): FightItem[] {
  const items: FightItem[] = [];
  reader.pos += 4;
  while (reader.pos < reader.bytes.length) {
    const type = reader.view.getInt8(reader.pos);
    const end = reader.pos + 3 + reader.view.getUint16(reader.pos + 1);
    if (end > reader.bytes.length) throw new RangeError('a fight item runs past the end');
    const value = fightItems[type]?.(new WireReader(reader.bytes.subarray(reader.pos + 3, end))) ?? null;
    items.push({ type, value });
    reader.pos = end;
  }
  return items;
}
