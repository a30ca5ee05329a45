import { expect, test } from 'vitest';
import { clock } from '../../src/engine';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import { PanelSettingView } from '../../src/Modules/Setting/View/PanelSettingView';
import { Alert } from '../../src/Modules/TipAlert/Alert';
import { enterAsNewcomer, enterAsSample } from '../entry';
import { answerAlert, gone, pass, see, texts, touch, touchIcon } from '../game';

test('a touch fails on what is covered or gone, and tells why', async () => {
  await enterAsSample();
  await touchIcon(icons.Icon_Setting);
  const { btn_close } = await see(PanelSettingView);
  Alert.ShowAlert("<font color='#ff0000'>真的</font>要走吗");
  expect(texts()).toEqual(expect.arrayContaining(['真的要走吗', '取消']));
  await expect(touch(btn_close)).rejects.toThrow(/AlertView.* takes the tap/);
  await answerAlert('真的要走吗', '取消');
  await touch(btn_close);
  await gone(PanelSettingView);
  await expect(touch(btn_close)).rejects.toThrow("doesn't show");
});

test('a day passes on both sides of the link, at the same date everywhere', async () => {
  const { role, door } = await enterAsNewcomer();
  const links = door.addresses.length;
  await pass(24 * 3600);
  expect(new Date(clock.now).toString()).toMatch(/^Fri Jan 02 2026 12:0.* GMT\+0800/);
  expect(Math.abs(Global.GetServerTimeMs() / 1000 - role.now)).toBeLessThan(300);
  expect(Global.role_name).toBe('新人');
  expect(door.addresses).toHaveLength(links);
  expect(Alert.IsShowing).toBe(false);
});
