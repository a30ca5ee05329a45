import { Debug, getInstance, StringUtil } from '../../Common';
import { CommonEnum } from '../Common/CommonEnum';
import { GameStringUtil } from '../Common/texts/GameStringUtil';
import { ConfigManager } from '../Config/ConfigManager';
import { Tips } from '../TipAlert/Tips';
import { type FightItem, FightStep } from './FightItem';
import { read_p_fight_boss_attack, read_p_fight_role_attack } from './generated/client';
import { NetManager } from './NetManager';
import { p_msg } from './Proto';
import { WireReader } from './Wire';

enum TextKind {
  Tip = 0,
  Plain = 1,
  Notice = 2, // its arguments are coloured
}

/** Reads a text: the server names a row of the texts and what fills it. Tips show at once. */
export function readServerText(reader: WireReader): p_msg | null {
  const size = reader.view.getInt16(reader.pos);
  reader.pos += 2;
  if (size < 1) return null;
  const end = reader.pos + size;
  if (end > reader.bytes.length) throw new RangeError('a text runs past the end');
  const text = new p_msg();
  text.id = reader.view.getInt32(reader.pos);
  if (text.id) text.msg = fill(text.id, new WireReader(reader.bytes.subarray(reader.pos + 4, end)));
  reader.pos = end;
  return text;
}

function fill(id: number, args: WireReader): string {
  const row = getInstance(NetManager).GetPmsg(id);
  if (!row) {
    Debug.logWarn(`LangTxt未配置id:${id}`);
    return '';
  }
  if (!(row.msgType in TextKind)) return '';
  const notice = row.msgType === TextKind.Notice;
  const text = StringUtil.formatArry(row.name, readArguments(args, notice));
  if (notice) return StringUtil.Str2ColorCode(text);
  if (row.msgType === TextKind.Tip && text) Tips.ShowTip(text);
  return text;
}

function readArguments(reader: WireReader, notice: boolean): string[] {
  const { view } = reader;
  const list: string[] = [];
  const int32 = () => {
    reader.pos += 4;
    return view.getInt32(reader.pos - 4);
  };
  // Words of other players must not bring markup into a notice.
  const word = () => (notice ? GameStringUtil.HtmlStrDecode(reader.text()) : reader.text());
  const coloured = (text = '', quality = 0) => (notice ? colorString(text, quality) : text);
  const row = <T extends 'goods' | 'car' | 'beauty' | 'fashion'>(table: T, id?: number) =>
    getInstance(ConfigManager).GetConfigByIdAync(table, id);

  while (reader.pos < reader.bytes.length) {
    const kind = view.getInt8(reader.pos++);
    if (kind === 1) list.push(word());
    else if (kind === 2) {
      const id = int32();
      const goods = row('goods', id);
      if (goods) list.push(coloured(goods.name, goods.color));
      else console.error(`前端未配置 道具 typeID=${id}`);
    } else if (kind === 3) list.push(String(int32()));
    else if (kind === 4) {
      reader.pos += 8; // the player's id
      list.push(coloured(word(), -1));
    } else if (kind === 5) {
      const car = row('car', int32());
      list.push(coloured(car?.name, car?.quality));
    } else if (kind === 6) {
      const beauty = row('beauty', int32());
      list.push(coloured(beauty?.name, (beauty?.initQuality ?? Number.NaN) + 2));
    } else if (kind === 7) {
      const fashion = row('fashion', int32());
      list.push(coloured(fashion?.name, fashion ? row('goods', fashion.item?.[0]?.[1])?.color : undefined));
    } else {
      Debug.logError(`未知的文本参数类型 ${kind}`);
      break;
    }
  }
  return list;
}

export function colorString(text: string, quality = 0): string {
  return `<${CommonEnum.chatColor(quality, 1)}>${text}</>`;
}

/** Steps of other kinds of fights: nothing shows them. */
const isUnused = (type: number) => (type >= 1 && type <= 6) || (type >= 101 && type <= 111);

function readFightItem(type: number, reader: WireReader): FightItem {
  if (type === FightStep.ByRole) return { type, value: read_p_fight_role_attack(reader) };
  if (type === FightStep.ByBoss) return { type, value: read_p_fight_boss_attack(reader) };
  if (!isUnused(type)) Debug.logError(`FightVO存在未定义的数据类型,  structType=${type}`);
  return { type, value: null };
}

/** The items run to the end of the message, whatever its count says. */
export function readFightItems(reader: WireReader): FightItem[] {
  const items: FightItem[] = [];
  reader.pos += 4;
  while (reader.pos < reader.bytes.length) {
    const type = reader.view.getInt8(reader.pos);
    const end = reader.pos + 3 + reader.view.getUint16(reader.pos + 1);
    if (end > reader.bytes.length) throw new RangeError('a fight item runs past the end');
    items.push(readFightItem(type, new WireReader(reader.bytes.subarray(reader.pos + 3, end))));
    reader.pos = end;
  }
  return items;
}
