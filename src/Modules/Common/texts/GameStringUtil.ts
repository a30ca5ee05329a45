/*
 * Builds the strings that screens display: shortened amounts, numerals, effect values, and markup
 * for rich texts. The markup methods meet in `GetColorString`, which wraps a piece of text in one
 * font tag and escapes nothing; text that must not count as markup has to go through
 * `HtmlStrDecode` first. Effects and money names depend on configuration: effect rows are read
 * from their table at each call, while the names come from `Global` and are skipped as long as
 * they are null.
 */
import { StringUtil, sumOf } from '../../../Common';
import { RichText, type Sprite, set } from '../../../engine';
import { config } from '../../Config/ConfigManager';
import type { p_kvi } from '../../Net/Proto';
import { IsBaseType, noLogId, PraseBaseParam, ProtoStr } from '../../Net/protoLog';
import { heldOf } from '../../Package/heldOf';
import { CommonEnum } from '../CommonEnum';
import { GoodsType } from '../enums';
import { Global } from '../Global';

const romanNumerals = ['I', 'II', 'III', 'IV', 'V', 'VI', 'VII', 'VIII', 'IX', 'X', 'XI', 'XII'];

/**
 * Largest first, because the search takes the first size that the amount reaches.
 */
const largeUnits: [size: number, name: string][] = [
  [1e12, '兆'],
  [1e8, '亿'],
  [1e4, '万'],
];

const entities: Record<string, string> = { '<': '&lt;', '>': '&gt;', "'": '&apos;', '"': '&quot;', '&': '&amp;' };

type EffectText = [name: string, value: string, power: number];

/** Texts and rich texts as all screens write them. */
export class GameStringUtil {
  static readonly noLogId = noLogId;
  static readonly ProtoStr = ProtoStr;
  static readonly PraseBaseParam = PraseBaseParam;
  static readonly IsBaseType = IsBaseType;

  static GetDoubleFormatMoney(val: number): string {
    return GameStringUtil.GetStringFormatMoney(StringUtil.GetInt64String(val));
  }

  /** Three digits at least, never rounded up: "12.3K", "123k", "1.23M", "1234B". */
  static GetStringFormatMoney(strVal: string): string {
    const length = strVal.length;
    if (length < 5) return strVal;
    // The number of characters decides: 5 give "K", 6 give "k", 7 to 9 give "M", more give "B".
    const [unit, zeros] = length > 9 ? ['B', 9] : length > 6 ? ['M', 6] : [length === 6 ? 'k' : 'K', 3];
    const whole = strVal.slice(0, length - zeros);
    // Fills up to three digits from what was cut off, without rounding. "12345" has the whole part
    // "12" and the rest "3", which makes "12.3K"; from three whole digits on the slice is empty
    // and the point is left out.
    const rest = strVal.slice(whole.length, 3);
    return whole + (rest && `.${rest}`) + unit;
  }

  /** Four digits at most: "9999", "1.25万", "123.5万", "1.5兆". */
  static GetMoneyFormatZh(val: number): string {
    const amount = Math.floor(val);
    const [size, unit] = largeUnits.find(([size]) => amount >= size) ?? [1, ''];
    const scaled = amount / size;
    const text = String(scaled);
    if (text.length <= 4) return text + unit;
    // Whole digits use up the four places: 123456 scales to 12.3456, keeps two decimals and
    // becomes "12.35万". Just below a unit the rounded number can have five digits, as 99999999
    // gives "10000万"; `toFixed` would throw on the resulting -1, hence the lower bound of 0.
    return scaled.toFixed(Math.max(0, 4 - String(Math.round(scaled)).length)) + unit;
  }

  static initHtml(html: RichText | null, color = '#ffffff', fontSize = 24, leading = 15, wordWrap = true): RichText {
    return set(html ?? new RichText(), { fontSize, valign: 'top', leading, color, wordWrap });
  }

  static GetColorString(str: string | number, color: string, size = 26): string {
    return `<font style='fontSize:${size}' color='${color}'>${str}</font>`;
  }

  /** Colours a text but not its "{0}", "{1}" …, which get colours of their own. One without any stays as it is. */
  static GetWholeHtmlString(str: string, color: string, size: number): string {
    const run = (text: string) => text && GameStringUtil.GetColorString(text, color, size);
    // What follows the last placeholder. It equals the whole text when there is none, and then
    // nothing is coloured; an ending with a line break stays plain too.
    const rest = str.split(/\{\d+\}/).pop()!;
    const ending = rest === str || rest.includes('\n') ? '' : rest;
    // Each match is the text before a placeholder together with the placeholder, and only the text
    // is wrapped. "a{0}b" gives a coloured "a", a bare "{0}" and, from `ending`, a coloured "b".
    const start = str.slice(0, str.length - ending.length).replace(/.*?\{\d+\}/g, part => {
      const brace = part.indexOf('{');
      return run(part.slice(0, brace)) + part.slice(brace);
    });
    return start + run(ending);
  }

  static ReplaceAll(str: string | null, fromStr: string | null, toStr: string): string {
    // A function as replacement keeps "$&" and the like in `toStr` literal. A null or empty
    // `fromStr` returns the text unchanged, a null text becomes an empty one.
    return str && fromStr ? str.replaceAll(fromStr, () => toStr) : (str ?? '');
  }

  /** Shows the names of money as icons. */
  static ReplaceStrMoney(str: string | null, color: string, size = 26): string {
    const names = [Global.Money_1, Global.Money_2, Global.Money_3];
    const types = [GoodsType.Gold, GoodsType.BidDiamond, GoodsType.Diamond];
    return withIcons(str, names, types, color, size);
  }

  static ReplaceDiamond(str: string | null, color: string, size = 26): string {
    return withIcons(str, [Global.Money_3], [GoodsType.Diamond], color, size);
  }

  /** For texts of players: nothing in them counts as markup. */
  static HtmlStrDecode(htmlstr: string): string {
    // One pass over the original signs, so the "&" that an entity brings along is not escaped
    // again.
    return htmlstr.replace(/[<>'"&]/g, sign => entities[sign]);
  }

  /** An alert shows this letter by letter, whatever looks like markup in a player's name. */
  static asWritten(text: string): string {
    return `<font>${GameStringUtil.HtmlStrDecode(text)}</font>`;
  }

  /** The names from the top-most parent down to the node, joined by "/". */
  static GetNodeUIPath(node: Sprite, parentNames: string[] = []): string {
    // The names go in front of those already in `parentNames`, and the caller's array is changed.
    // Without a node the path is empty.
    for (let next = node; next; next = next.parent) parentNames.unshift(next.name);
    return parentNames.join('/');
  }

  static ToRomanString(num: number): string {
    // Zero and negative numbers also give "I", and from 13 on the text is empty.
    return romanNumerals.find((_, i) => num <= i + 1) ?? '';
  }

  static ToChinaString(num: number): string {
    // Entry 0 is left out so that the first one searched stands for 1.
    return CommonEnum.num2Str.slice(1).find((_, i) => num <= i + 1) ?? '';
  }

  /** Name, value and fight power, as the table `effect` has it. */
  static EffectToArrayData(effectId: number, effectValue: number): EffectText | null {
    const row = effectRow(effectId);
    if (!row) return null;
    // Without the rounding errors of decimal factors.
    let value = Number((effectValue * (row.rate || 1)).toPrecision(12));
    let text = `${value}%`;
    if (row.type === 1) {
      value = Math.floor(value);
      text = String(value);
    } else if (row.type === 3) {
      // Type 3 counts in hundredths of a percent: 1250 is written as "12.50%". The power below
      // then uses the whole part of the divided value, 12, so a `tie` of 2 gives 24.
      value /= 100;
      text = `${value.toFixed(2)}%`;
    }
    return [row.name, text, row.tie * Math.floor(value)];
  }

  static EffectToArrayData2(kv: p_kvi) {
    return GameStringUtil.EffectToArrayData(kv.key, kv.value);
  }

  static EffectToArrayData3(arr: number[]) {
    return GameStringUtil.EffectToArrayData(arr[0], arr[1]);
  }

  static getAttributePower(arr: number[][]): number {
    // Takes the values as they are, without the `rate` and the rounding down of
    // `EffectToArrayData`. Values 10 and 5 with ties 3 and 2 give 40; an id without a row adds 0.
    return sumOf(arr, ([id, value]) => (effectRow(id)?.tie ?? 0) * value);
  }

  /** "held/needed" of an item [type, id, needed]. */
  static ItemCountHtmlStr(
    fontSize: number,
    item: number[] | null,
    noEnoughColor: string,
    enoughColor: string,
    needCountColor = '#2a3258',
    bagHasCuont: number | null = null,
  ): string {
    if (!item) return '';
    const [, id, need] = item;
    // A given count of 0 is kept; only null or undefined leads to the lookup.
    const held = bagHasCuont ?? heldOf(id);
    const heldText = GameStringUtil.GetColorString(held, held >= need ? enoughColor : noEnoughColor, fontSize);
    return heldText + GameStringUtil.GetColorString(`/${need}`, needCountColor, fontSize);
  }

  /** Texts of tables: line breaks, and "<#ff0000red>" or "<#ff0000&30&large and red>" among plain text. */
  static HtmlFilterConfig(str: string | null, color: string, size: number): string {
    if (!str) return '';
    if (!/\n|<#/.test(str)) return GameStringUtil.GetWholeHtmlString(str, color, size);
    // The group in the pattern makes `split` keep the tags and line breaks as parts of their own,
    // so joining loses nothing.
    return str
      .split(/(<#[^>]*>|\n)/)
      .map(part => {
        if (part === '\n') return '<br/>';
        // "<#ff0000&30&large>" yields the colour "#ff0000", the size "30" and the text "large";
        // without a size the caller's applies. A tag with fewer than six characters after "#"
        // doesn't match and is written out as plain text.
        const [, ownColor, ownSize, text] = part.match(/^<(#.{6})(?:&(\d+)&)?(.*)>$/s) ?? [];
        if (!ownColor) return part && GameStringUtil.GetColorString(part, color, size);
        return GameStringUtil.GetColorString(text.replaceAll('\n', '<br/>'), ownColor, Number(ownSize ?? size));
      })
      .join('');
  }
}

function withIcons(str: string | null, names: (string | null)[], types: GoodsType[], color: string, size: number) {
  if (!str) return '';
  const text = names.reduce<string>((text, name, i) => {
    // Closes the font tag that is open around the name and opens an equal one after the picture.
    // The outer pair added at the end completes the first and the last piece, so the tags stay
    // balanced however many names occur.
    const icon = `</font><img src='${CommonEnum.MoneyImgByType(types[i])}'></img><font style='fontSize:${size}' color='${color}'>`;
    return GameStringUtil.ReplaceAll(text, name, icon);
  }, str);
  return GameStringUtil.GetColorString(text, color, size);
}

const effectRow = (id: number) => config().GetConfigByIdAync('effect', id);
