import type { BaseToSC } from './BaseToSC';
import { m_client_login_tos, ProtoId } from './Proto';

/** Messages that come too often to be logged. */
export const noLogId: number[] = [
  ProtoId.m_common_attr_notice_toc,
  ProtoId.m_common_add_exp_toc,
  ProtoId.m_live_recv_gift_toc,
  ProtoId.m_live_type_score_toc,
  ProtoId.m_prestige_score_toc,
  ProtoId.m_match_score_toc,
  ProtoId.m_club_score_toc,
  ProtoId.m_battle_score_toc,
];

const baseTypes = 'Boolean byte UInt16 Int16 UInt32 Int32 Int64 long float string byte[]'.split(' ');

export const IsBaseType = (attrType: string) => baseTypes.includes(attrType);

/** A value that is no record, on a line of its own when it has a name. */
export function PraseBaseParam(selfType: string, contantSpace: string, prop: string, value: unknown): string {
  let text = String(value);
  if (selfType === 'string') text = `"${value}"`;
  if (selfType === 'byte[]') text = `byte[${(value as Uint8Array | null)?.length ?? ''}]`;
  return prop ? `\r\n${contantSpace}${prop}=${text}` : text;
}

/** All fields of a message or record, one a line. */
export function ProtoStr(struct: BaseToSC | null | undefined, lev = 0): string {
  const indent = '  '.repeat(lev);
  if (!struct) return `${indent}null`;
  // It holds what opens the player's account.
  if (struct instanceof m_client_login_tos) return '{…}';
  const fields = Object.entries(struct.GetParamType()).map(([name, type]) => {
    const value = isPassword(name, type) ? '…' : Reflect.get(struct, name);
    if (typeof type === 'object') return `\r\n${indent}${name}=${listText(value, type.type, lev + 1)}`;
    if (IsBaseType(type)) return PraseBaseParam(type, indent, name, value);
    return `\r\n${indent}${name}=${recordText(value, lev + 1)}`;
  });
  return `{${fields.join('')}\r\n${indent}}`;
}

/** That of a listing on the market. */
const isPassword = (name: string, type: unknown) => name === 'pass' && type === 'string';

const recordText = (value: BaseToSC | null, lev: number) => (value ? ProtoStr(value, lev) : 'null');

function listText(list: (BaseToSC | null)[] | null, type: string, lev: number): string {
  if (!list) return 'null';
  const indent = '  '.repeat(lev);
  const element = (one: BaseToSC | null) =>
    IsBaseType(type) ? PraseBaseParam(type, indent, '', one) : recordText(one, lev);
  return list.map((one, i) => `\r\n${indent}[${i}]=${element(one)}`).join('');
}
