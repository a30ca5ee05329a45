import { ArrayUtil, membersOf } from './ArrayUtil';

export class StringUtil {
  /** Fills "{0}", "{1}" … with the values. */
  static format(str: string, ...args: unknown[]): string {
    return StringUtil.formatArry(str, args);
  }

  static formatArry(str: string, list: unknown[] | null): string {
    // Filled in through a function, so that "$&" in a player's name stays as it is.
    return (list ?? []).reduce<string>((text, value, i) => text.replaceAll(`{${i}}`, () => textOf(value)), str);
  }

  /** A value in one line, for logs. */
  static getDetailString(obj: unknown): string {
    if (['string', 'number', 'boolean'].includes(typeof obj)) return String(obj);
    const members = membersOf(obj);
    if (!members.length) return '';
    const text = members.map(([name, value]) => `${name}:${StringUtil.getDetailString(value)}`).join(',');
    return ArrayUtil.isArray(obj) ? `[${text}]` : `{${text}}`;
  }

  static GetInt64String(n: number): string {
    return BigInt(Math.trunc(n) || 0).toString();
  }

  /** "<#ff0000>red</>" as rich text. */
  static Str2ColorCode(str: string): string {
    return str.replace(/<(#[^>\n]+)>/g, "<font color='$1'>").replaceAll('</>', '</font>');
  }
}

function textOf(value: unknown): string {
  return value?.toString?.() ?? 'null';
}
