/*
 * Covers the state that outlives a single view: the config tables, the server clock, the money and
 * storage of a role, and the managers that are cleaned between roles. Tables are fed in as
 * archives through a mocked file source, and the frame clock starts at 5000 in each test, so the
 * results in time can be worked out exactly.
 */
import { strToU8, zipSync } from 'fflate';
import { beforeEach, expect, test, vi } from 'vitest';
import { clock, files, storage } from '../../src/engine';
import { catchErrors, resetClock } from '../../src/engine/testing';
import { BaseManager } from '../../src/Manager/BaseManager';
import { GameDataManager } from '../../src/Manager/GameDataManager';
import { GoodsType } from '../../src/Modules/Common/enums';
import { Global } from '../../src/Modules/Common/Global';
import { config } from '../../src/Modules/Config/ConfigManager';

const tables = config();

function install(content: Record<string, any>) {
  const entries = Object.entries(content).map(([name, rows]) => [`${name}.json`, strToU8(JSON.stringify(rows))]);
  vi.spyOn(files, 'get').mockReturnValue(zipSync(Object.fromEntries(entries)).buffer);
  // Drops the tables that were read before, so the next lookup unpacks the new archive.
  tables.CleanData();
}

beforeEach(() => {
  vi.restoreAllMocks();
  for (const method of ['log', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
  resetClock(5000);
});

test('rows are found by loose keys, the first one first', () => {
  // The first two ids differ only in type, and the last row has none, which loosely equals null.
  const [a, b, c] = [{ id: 7, star: 1 }, { id: '7', star: 0 }, { star: 2 }];
  install({ card_star: [a, b, c] });
  expect(tables.GetConfigByIdAync('card_star', '7')).toEqual(a);
  expect(tables.GetConfigByIdAync('card_star', null)).toEqual(c);
  expect(tables.GetConfigListByIdAync('card_star', 7)).toEqual([a, b]);
  // Every key must match: the first row has the id but star 1, so the second is found. With no
  // keys at all, the first row matches.
  expect(tables.GetConfigByKeysAync('card_star', [7, 0], ['id', 'star'] as any)).toEqual(b);
  expect(tables.GetConfigByKeysAync('card_star', [], [])).toEqual(a);
  expect(tables.GetConfigSync('card_star')).toBe(tables.GetConfigSync('card_star'));
  expect(tables.GetConfigByIdAync('card_star', 8)).toBeNull();
  expect(vi.mocked(console.warn).mock.calls[0][0]).toContain('GetConfigByIdAync(card_star)找不到数据id=8, key=id');
});

test('a missing or broken table gives nothing, and says its name', () => {
  install({ goods: [] });
  expect(tables.GetConfigListByIdAync('card', 1)).toEqual([]);
  // Three bytes are no archive, so the table cannot be read even though it was there before.
  vi.spyOn(files, 'get').mockReturnValue(new ArrayBuffer(3));
  tables.CleanData();
  expect(tables.GetConfigSync('goods')).toBeNull();
  expect(vi.mocked(console.error).mock.calls.map(([line]) => line.replace(/.*请/, '请'))).toEqual([
    '请先加载配置表:  card',
    '请先加载配置表:  goods',
  ]);
});

test('the server clock runs on the frame clock', () => {
  Global.SetServerTime(1000);
  clock.step(2499);
  // 1000 seconds plus 2499 ms are 1,002,499 ms; whole seconds are rounded down to 1002.
  expect([Global.GetServerTime(), Global.GetServerTimeMs()]).toEqual([1002, 1_002_499]);
  // The offset is the frame time less the server time at the moment of setting: 5000 - 1,000,000.
  // Server second 1003 is then frame time 8000.
  expect(Global.TimeMinus).toBe(-995_000);
  expect(Global.ServerTimeToFrameTime(1003)).toBe(8000);
});

// A day includes its last second, so 86,400 is still day 1, and the moment of opening counts as
// day 1 as well.
test.each([
  [0, 0],
  [1, 1],
  [86_400, 1],
  [86_401, 2],
])('%i seconds after the opening it is day %i', (seconds, day) => {
  Global.ServerOpenTime = 1_700_000_000;
  Global.SetServerTime(Global.ServerOpenTime + seconds);
  expect(Global.getServerOpenDay()).toBe(day);
});

test('the days of a role follow the local calendar', () => {
  vi.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(-480);
  // The mocked offset of -480 minutes means eight hours ahead of UTC, so local midnight comes
  // eight hours before that of UTC.
  const midnight = Date.UTC(2026, 0, 2) / 1000 - 8 * 3600;
  Global.role_base = { create_time: midnight - 60 } as any;
  const days = [midnight - 60, midnight, midnight + 1].map(time => {
    Global.SetServerTime(time);
    return Global.getCreateDay();
  });
  // The role was created a minute before midnight. Midnight itself still belongs to day 1, and one
  // second later day 2 begins, long before 24 hours are over.
  expect(days).toEqual([1, 1, 2]);
});

test('money and storage belong to the role', () => {
  Global.role_attr = { gold: 5, diamond: 6, diamond_white: 7 } as any;
  expect([5, 6].map(amount => Global.IsMoneyEnough(GoodsType.Gold, amount))).toEqual([true, false]);
  // The balance of this type is read from diamond_white, not from diamond.
  expect(Global.MoneyByType(GoodsType.Diamond)).toBe(7);
  // A type that is not held as money is never enough, not even for an amount of 0.
  expect(Global.IsMoneyEnough(GoodsType.Liveness, 0)).toBe(false);
  Global.role_id = 123;
  Global.SaveNativeWithRoleID('music', 1);
  // The key begins with the role's id, which keeps roles on one device apart, and the number comes
  // back as text.
  expect([storage.get('123#music'), Global.GetNativeWithRoleID('music')]).toEqual(['1', '1']);
});

test('a manager that fails does not keep the others from forgetting the role', () => {
  const cleaned: string[] = [];
  class Failing extends BaseManager {
    override CleanData() {
      throw new Error('fails');
    }
  }
  class Late extends BaseManager {
    override CleanData() {
      cleaned.push('late');
    }
  }
  catchErrors();
  // Creating a manager is enough to register it. The failing one comes first, so that its error
  // would keep the other from being cleaned if it were not caught.
  new Failing();
  new Late();
  GameDataManager.Instance.CleanGameDate();
  expect(cleaned).toEqual(['late']);
});
