import type { BaseToSC, ParamType } from './BaseToSC';
import { ProtoId } from './Proto';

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

/** All fields of a message or record, one a line. */
export function ProtoStr(struct: BaseToSC | null | undefined, lev = 0): string {
  const indent = '  '.repeat(lev);
  if (!struct) return `${indent}null`;
  const lines = Object.entries(struct.GetParamType()).map(
    ([name, type]) => `\r\n${indent}${name}=${valueText((struct as any)[name], type, lev)}`,
  );
  return `{${lines.join('')}\r\n${indent}}`;
}

function valueText(value: any, type: ParamType, lev: number): string {
  if (typeof type === 'object') {
    if (!value) return 'null';
    const indent = '  '.repeat(lev + 1);
    return value.map((one: any, i: number) => `\r\n${indent}[${i}]=${valueText(one, type.type, lev)}`).join('');
  }
  if (type.startsWith('p_')) return value ? ProtoStr(value, lev + 1) : 'null';
  if (type === 'string') return `"${value}"`;
  if (type === 'byte[]') return `byte[${value?.length ?? ''}]`;
  return String(value);
}
