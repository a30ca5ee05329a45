import { beforeEach, expect, test, vi } from 'vitest';
import { row } from '../../server/tables';
import { type TextArgument, writeServerText } from '../../server/texts';
import { Debug } from '../../src/Common';
import { ConfigManager } from '../../src/Modules/Config/ConfigManager';
import type { LangTxt } from '../../src/Modules/Config/rows';
import { net } from '../../src/Modules/Net/NetManager';
import { readServerText } from '../../src/Modules/Net/ServerText';
import { WireReader, WireWriter } from '../../src/Modules/Net/Wire';
import { Tips } from '../../src/Modules/TipAlert/Tips';

const tips: string[] = [];
vi.spyOn(Tips, 'ShowTip').mockImplementation(text => void tips.push(text));

const rows: Record<number, object> = {
  1: { msgType: 0, name: '{0}来了{1}次，{2}' },
  2: { msgType: 1, name: '<#fe5970>{0}</>' },
  3: { msgType: 2, name: '<#fe5970>恭喜</>{0}{1}' },
  4: { msgType: 7, name: '{0}' },
};

beforeEach(() => {
  Debug.IsShowLog = false;
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(ConfigManager.prototype, 'GetConfigByIdAync').mockImplementation((name: any, id) => row(name, id) as any);
  net().SetPmsgFun(id => rows[id] as LangTxt);
  tips.length = 0;
});

const bad = "<img src='x'>";
const font = (color: string, text: string) => `<font color='${color}'>${text}</font>`;

test.each<[string, number, TextArgument[], string]>([
  ['a tip', 1, ['小雨', 3, { goods: 1001001 }], '小雨来了3次，招聘券'],
  ['missing goods move the rest up', 1, ['小雨', { goods: 404 }, 3], '小雨来了3次，{2}'],
  ['a plain text', 2, ['小雨'], '<#fe5970>小雨</>'],
  [
    'a notice',
    3,
    [{ role: 2 ** 33, name: bad }, 5],
    `${font('#fe5970', '恭喜')}${font('#83db0f', '&lt;img src=&apos;x&apos;&gt;')}5`,
  ],
  [
    'goods and words',
    3,
    [{ goods: 1001002 }, bad],
    `${font('#fe5970', '恭喜')}${font('#ffce6f', '猎头券')}&lt;img src=&apos;x&apos;&gt;`,
  ],
  [
    'rows that are missing',
    3,
    [{ car: 404 }, { fashion: 404 }],
    `${font('#fe5970', '恭喜')}${font('#ffffff', '')}${font('#ffffff', '')}`,
  ],
  ['a text of an unknown kind', 4, ['小雨'], ''],
  ['no text', 0, ['小雨'], ''],
  ['a text that is missing', 9, ['小雨'], ''],
])('%s', (_name, id, args, expected) => {
  const writer = new WireWriter();
  writeServerText(writer, { id, args });
  const reader = new WireReader(writer.written());
  expect(readServerText(reader)).toMatchObject({ id, msg: expected });
  expect(reader.pos).toBe(writer.pos);
  expect(tips).toEqual(id === 1 ? [expected] : []);
});
