import { Debug, StringUtil } from '../../Common';
import { CommonEnum } from '../Common/CommonEnum';
import { GameStringUtil } from '../Common/texts/GameStringUtil';
import { config } from '../Config/ConfigManager';
import { Tips } from '../TipAlert/Tips';
import { type FightItem, FightStep } from './FightItem';
import { read_p_fight_boss_attack, read_p_fight_role_attack } from './generated/client';
import { net } from './NetManager';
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
  const row = net().GetPmsg(id);
  if (!row) {
    Debug.logWarn(`LangTxt未配置id:${id}`);
    return '';
  }
  if (!(row.msgType in TextKind)) return '';
  const notice = row.msgType === TextKind.Notice;
  const values = readArguments(args, notice);
  const filled = (part: string) => StringUtil.formatArry(part, values);
  if (notice) return StringUtil.Str2ColorCode(filled(row.name));
  const text = filled(row.name);
  if (row.msgType === TextKind.Tip && text) Tips.ShowTip(text, true, row.name.split('#').map(filled));
  return text;
}

function readArguments(reader: WireReader, notice: boolean): string[] {
  const list: string[] = [];
  while (reader.pos < reader.bytes.length) {
    const kind = reader.view.getInt8(reader.pos++);
    const read = argumentReaders[kind];
    if (!read) {
      Debug.logError(`未知的文本参数类型 ${kind}`);
      break;
    }
    const argument = read(reader);
    if (argument) list.push(notice ? forNotice(...argument) : argument[0]);
  }
  return list;
}

/** Names must not bring markup into a notice. Those that have a quality get its colour. */
function forNotice(text: string, quality?: number) {
  const plain = GameStringUtil.HtmlStrDecode(text);
  return quality == null ? plain : colorString(plain, quality);
}

/** By kind. Goods that are missing are null: the next argument takes their place. */
const argumentReaders: Record<number, (reader: WireReader) => [text: string, quality?: number] | null> = {
  1: reader => [reader.text()],
  2: reader => {
    const id = int32(reader);
    const goods = config().GetConfigByIdAync('goods', id);
    if (!goods) console.error(`前端未配置 道具 typeID=${id}`);
    return goods && [goods.name, goods.color];
  },
  3: reader => [String(int32(reader))],
  4: reader => {
    reader.pos += 8; // the player's id
    return [reader.text(), -1];
  },
  5: reader => {
    const car = config().GetConfigByIdAync('car', int32(reader));
    return car ? [car.name, car.quality] : ['', 0];
  },
  6: reader => {
    const beauty = config().GetConfigByIdAync('beauty', int32(reader));
    return beauty ? [beauty.name, beauty.initQuality + 2] : ['', 0];
  },
  7: reader => {
    const fashion = config().GetConfigByIdAync('fashion', int32(reader));
    if (!fashion) return ['', 0];
    return [fashion.name, config().GetConfigByIdAync('goods', fashion.item?.[0]?.[1])?.color ?? 0];
  },
};

function int32(reader: WireReader) {
  reader.pos += 4;
  return reader.view.getInt32(reader.pos - 4);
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
