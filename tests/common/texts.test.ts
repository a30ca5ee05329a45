import { expect, test, vi } from 'vitest';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { GoodsType } from '../../src/Modules/Common/enums';
import { Global } from '../../src/Modules/Common/Global';
import { GameStringUtil } from '../../src/Modules/Common/texts/GameStringUtil';
import { ConfigManager } from '../../src/Modules/Config/ConfigManager';
import type { BaseToSC } from '../../src/Modules/Net/Proto';
import { PackageManager } from '../../src/Modules/Package/PackageManager';

const effects: Record<number, object> = {
  1: { name: '魅力', type: 1, tie: 2 },
  2: { name: '金币', type: 2, tie: 2 },
  3: { name: '暴击', type: 3, tie: 2 },
  4: { name: '热度', type: 2, tie: 1, rate: 0.1 },
  5: { name: '人气', type: 1, tie: 1, rate: 1.1 },
};
vi.spyOn(ConfigManager.prototype, 'GetConfigByIdAync').mockImplementation(
  (_, id) => (effects[Number(id)] ?? null) as any,
);
vi.spyOn(PackageManager.prototype, 'GetPackGoodsNumByTypeId').mockReturnValue(100);
[Global.Money_1, Global.Money_2] = ['金币', '绑定钻石'];

const run = (text: string | number, color: string, size = 22) =>
  `<font style='fontSize:${size}' color='${color}'>${text}</font>`;
const black = '#000000';
const red = '#ff0000';

test.each([
  [0, '0'],
  [9999, '9999'],
  [1234.7, '1234'],
  [10_000, '1万'],
  [10_001, '1.000万'],
  [12_345, '1.234万'],
  [12_500, '1.25万'],
  [120_000, '12万'],
  [121_250, '12.13万'],
  [123_456, '12.35万'],
  [1_234_567, '123.5万'],
  [12_345_678, '1235万'],
  [99_999_999, '10000万'],
  [100_000_000, '1亿'],
  [123_456_789, '1.235亿'],
  [1.5e12, '1.5兆'],
  [99_999_999_999_999, '100.0兆'],
])('%d is written %s', (amount, text) => {
  expect(GameStringUtil.GetMoneyFormatZh(amount)).toBe(text);
});

test('large amounts with letters are cut, not rounded', () => {
  const amounts = [9999, 12_399, 123_456, 1_234_567, 12_345_678, 123_456_789, 1_234_567_890, 12_345_678_901];
  expect([...amounts, 123_456_789_012, 1_234_567_890_123].map(GameStringUtil.GetDoubleFormatMoney)).toEqual([
    '9999',
    '12.3K',
    '123k',
    '1.23M',
    '12.3M',
    '123M',
    '1.23B',
    '12.3B',
    '123B',
    '1234B',
  ]);
});

test.each([
  ['再购买{0}次必得', `${run('再购买', black)}{0}${run('次必得', black)}`],
  ['{0}次{1}', `{0}${run('次', black)}{1}`],
  ['一\n二{0}三\n四', `一\n${run('二', black)}{0}三\n四`],
  ['{0}{1}', '{0}{1}'],
  ['必得', '必得'],
])('the words around the gaps of %j get their colour', (text, expected) => {
  expect(GameStringUtil.GetWholeHtmlString(text, black, 22)).toBe(expected);
});

test.each([
  ['abc<#ffffff&24&efg>hijk', run('abc', black) + run('efg', '#ffffff', 24) + run('hijk', black)],
  ['一\n', `${run('一', black)}<br/>`],
  ['<#ff0000R&B\n歌手>\n二', `${run('R&B<br/>歌手', red)}<br/>${run('二', black)}`],
  ['没有', '没有'],
  [null, ''],
])('the text %j of a table becomes rich text', (text, expected) => {
  expect(GameStringUtil.HtmlFilterConfig(text, black, 22)).toBe(expected);
});

test('the names of money become icons, also before all names are known', () => {
  const icon = (path: string) => `</font><img src='${path}'></img><font style='fontSize:26' color='${red}'>`;
  expect(GameStringUtil.ReplaceStrMoney('5金币和6绑定钻石', red)).toBe(
    run(`5${icon('Common/token_goldcoin.png')}和6${icon('Common/token_diamond_b.png')}`, red, 26),
  );
  expect([GameStringUtil.ReplaceDiamond('钻石', red), GameStringUtil.ReplaceDiamond(null, red)]).toEqual([
    run('钻石', red, 26),
    '',
  ]);
});

test.each([
  [1, 1234, ['魅力', '1234', 2468]],
  [2, 15, ['金币', '15%', 30]],
  [3, 250, ['暴击', '2.50%', 4]],
  [4, 3, ['热度', '0.3%', 0]],
  [5, 10, ['人气', '11', 11]],
  [9, 1, null],
])('effect %i of %i', (id, value, expected) => {
  expect(GameStringUtil.EffectToArrayData3([id, value])).toEqual(expected);
});

test('what is held against what is needed', () => {
  const text = (held?: number) => GameStringUtil.ItemCountHtmlStr(22, [10, 7, 90], red, black, '#ffffff', held);
  expect([text(0), text()]).toEqual([run(0, red) + run('/90', '#ffffff'), run(100, black) + run('/90', '#ffffff')]);
  expect(GameStringUtil.ItemCountHtmlStr(22, null, red, black)).toBe('');
});

test('numerals end where their words end', () => {
  expect([0, 2.5, 4, 12, 13].map(GameStringUtil.ToRomanString)).toEqual(['I', 'III', 'IV', 'XII', '']);
  expect([0, 2.5, 10, 11].map(GameStringUtil.ToChinaString)).toEqual(['一', '三', '十', '']);
});

test('text colours suit the background', () => {
  expect([CommonEnum.chatColor(3), CommonEnum.getColorStr(3), CommonEnum.chatColor(99)]).toEqual([
    '#bc47e3',
    '#d943ff',
    '#343c4f',
  ]);
  const dark = '<#16b37a>a</><#ffffff>b</><#FFFFFF>c</>';
  const light = CommonEnum.changeColorType(dark);
  expect(light).toBe('<#0eae37>a</><#343c4f>b</><#FFFFFF>c</>');
  expect(CommonEnum.changeColorType(light, 1)).toBe(dark);
});

test('pictures of money and company attributes', () => {
  expect([GoodsType.Score, GoodsType.Exp, GoodsType.SevenScore].map(CommonEnum.MoneyImgByType)).toEqual([
    'Common/token_goldcoin.png',
    'Common/token_goldcoin.png',
    'res/Image/Package/item7.png',
  ]);
  expect([0, 2, 3, 4].map(CommonEnum.AttrTypeImg)).toEqual([
    'Common/zhixingli.png',
    'Common/goutongli.png',
    'Common/chuangzaoli.png',
    '',
  ]);
});

test('a message for the log, one field a line', () => {
  const record = (fields: Record<string, [type: any, value: any]>): BaseToSC => ({
    ...Object.fromEntries(Object.entries(fields).map(([name, [, value]]) => [name, value])),
    GetProtoId: () => 0,
    GetParamType: () => Object.fromEntries(Object.entries(fields).map(([name, [type]]) => [name, type])),
  });
  const reason = record({ id: ['Int32', 5] });
  const message = record({
    succ: ['Boolean', true],
    reason: ['p_msg', reason],
    none: ['p_msg', null],
    name: ['string', '小"雨'],
    data: ['byte[]', new Uint8Array(3)],
    empty: [{ isArry: true, type: 'Int32' }, []],
    list: [{ isArry: true, type: 'p_msg' }, [reason, null]],
  });
  expect(GameStringUtil.ProtoStr(message).split('\r\n')).toEqual([
    '{',
    'succ=true',
    'reason={',
    '  id=5',
    '  }',
    'none=null',
    'name="小"雨"',
    'data=byte[3]',
    'empty=',
    'list=',
    '  [0]={',
    '  id=5',
    '  }',
    '  [1]=null',
    '}',
  ]);
});
