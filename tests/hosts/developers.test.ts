import { expect, test, vi } from 'vitest';
import type { BaseView } from '../../src/Core/View/BaseView';
import { type ViewClass, views } from '../../src/Core/View/UIManager';
import { clock, pointer, stage } from '../../src/engine';
import { Global } from '../../src/Modules/Common/Global';
import { ServerGM } from '../../src/Modules/GM/View/ServerGM';
import { login } from '../../src/Modules/Login/LoginManager';
import { ErrorView } from '../../src/Modules/Login/View/ErrorView';
import { LogView } from '../../src/Modules/Login/View/LogView';
import { PanelGMView } from '../../src/Modules/Login/View/PanelGMView';
import { net } from '../../src/Modules/Net/NetManager';
import { bag } from '../../src/Modules/Package/PackageManager';
import { parseValue } from '../../src/Modules/ServerDebug/parseValue';
import { ServerDebugView } from '../../src/Modules/ServerDebug/ServerDebugView';
import { enterAsSample } from '../entry';
import { until } from '../game';

async function pop<T extends BaseView>(cls: new () => T, seconds = 30): Promise<T> {
  views().popView<ViewClass>(cls);
  await until(() => views().getView(cls)?.IsActive(), seconds);
  // It springs up.
  clock.run(1000);
  return views().getView(cls)!;
}

test('developers change the role, and send requests by hand, where the settings allow it', async () => {
  await enterAsSample();
  const { gold } = Global.role_attr;

  const panel = await pop(PanelGMView);
  const run = (command: string) => {
    panel.ipt_gm.text = command;
    pointer.tap(panel.btn_excu);
  };
  const tickets = () => bag().GetPackGoodsNumByTypeId(1001002);
  await until(tickets);
  const before = tickets();
  for (const command of ['coin:2,100', 'nonsense', 'buy:1001002,3', 'level:45']) run(command);
  await until(() => Global.level === 45);
  expect([Global.role_attr.gold - gold, tickets() - before]).toEqual([100, 3]);
  panel.closePanel();

  const send = vi.spyOn(net(), 'SendTos');
  const byHand = await pop(ServerDebugView);
  byHand.tSearch.type('pay_daily');
  await until(() => byHand.list.getCell(0)?.txt.text === 'm_pay_daily_info_tos');
  pointer.tap(byHand.list.getCell(0)!);
  await until(() => byHand.paramList.getCell(0)?.tKey.text === 'ids');
  byHand.paramList.getCell(0)!.tValue.type('[101,102]');
  pointer.tap(byHand.btnSend);
  const asText = await pop(ServerGM);
  asText.getInfo.text = 'm_common_complaint_tos';
  pointer.tap(asText.getBtn);
  expect(JSON.parse(asText.infoDetail.text)).toEqual({ type: 0, context: '' });
  asText.infoDetail.text = '{"context":"你好","unknown":1}';
  pointer.tap(asText.sendBtn);
  expect(send.mock.calls.map(([tos]) => ({ ...tos }))).toEqual([{ ids: [101, 102] }, { type: 0, context: '你好' }]);

  views().closeAllPopViews();
  login().GameDefine!.isShowLog = false;
  for (const cls of [PanelGMView, ServerDebugView, ServerGM]) await expect(pop<BaseView>(cls, 2)).rejects.toThrow();
});

test.each([
  ['Int32', ' 5 ', 5],
  ['Boolean', 'TRUE', true],
  ['Boolean', '1', false],
  ['Int32[]', '1,2,3', [1, 2, 3]],
  ['string', '5,7', '5,7'],
  ['p_kvi', '5; 7', { key: 5, value: 7 }],
  [
    'p_kvi[]',
    '[5;7,6;8]',
    [
      { key: 5, value: 7 },
      { key: 6, value: 8 },
    ],
  ],
])('a field of type %s reads "%s"', (type, text, value) => {
  expect(JSON.parse(JSON.stringify(parseValue(type, text)))).toEqual(value);
});

test('the log keeps its newest part, and follows the finger fast', async () => {
  LogView.log = '';
  for (let i = 0; i < 5000; i++) LogView.addLog(`line ${i}`.padEnd(40, '.'));
  expect(LogView.log.length).toBe(LogView.longest);
  expect(LogView.log).toMatch(/line 4999\.+\n$/);

  const drag = (view: LogView | ErrorView) => {
    const text = view.txt_errorMsg;
    pointer.down(360, 640);
    pointer.move(360, 630);
    pointer.up(360, 630);
    pointer.move(360, 600);
    return text.scrollY;
  };
  expect(drag(await pop(LogView))).toBe(300);
  const error = stage.addChild(new ErrorView(LogView.log));
  expect(drag(error)).toBe(10);
  pointer.tap(error.btn_close);
  expect(error.displayed).toBe(false);
});
