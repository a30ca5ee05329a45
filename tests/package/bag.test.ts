/*
 * Drives the bag manager with hand-made server stacks and, in the last test, through an in-memory
 * server with login and item requests. Tips, alerts, award pop-ups, quick-use offers and chat
 * lines are mocked to write into one list, `seen`, so a test compares what the player is told and
 * in which order. An alert is not shown but leaves its callback in `confirm`, which the test calls
 * to play the player's consent.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { MemoryDoor } from '../../server/door';
import { GameServer } from '../../server/GameServer';
import { bus, Debug, getInstance } from '../../src/Common';
import { clock } from '../../src/engine';
import { fresh } from '../../src/engine/testing';
import { ChatManager } from '../../src/Modules/Chat/ChatManager';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { Global } from '../../src/Modules/Common/Global';
import { FunUtil } from '../../src/Modules/Common/money/FunUtil';
import { equipment } from '../../src/Modules/Equipment/EquipmentManager';
import { EquipmentModel } from '../../src/Modules/Equipment/EquipmentModel';
import { net } from '../../src/Modules/Net/NetManager';
import { m_client_login_tos, p_goods } from '../../src/Modules/Net/Proto';
import { send } from '../../src/Modules/Net/send';
import { UseType } from '../../src/Modules/Package/enums';
import { bag } from '../../src/Modules/Package/PackageManager';
import { PackageModel } from '../../src/Modules/Package/PackageModel';
import { Alert } from '../../src/Modules/TipAlert/Alert';
import { AwardsTip } from '../../src/Modules/TipAlert/AwardsTip';
import { Tips } from '../../src/Modules/TipAlert/Tips';
import { QuickUse } from '../../src/Modules/UIUpPanel/QuickUse';
import { useTables } from '../views/fixture';

useTables();

/** What the player sees, in order. */
let seen: string[] = [];
let confirm: () => void;
vi.spyOn(Tips, 'ShowTip').mockImplementation(text => void seen.push(text));
// Markup is stripped to keep the expected texts plain. The callback is kept instead of run, so
// what follows consent reaches `seen` only once a test calls `confirm`.
vi.spyOn(Alert, 'ShowAlert').mockImplementation((text, confirmed) => {
  seen.push(text.replace(/<.*?>/g, ''));
  confirm = confirmed as () => void;
});
vi.spyOn(AwardsTip, 'ShowPanel').mockImplementation(
  awards => void seen.push(...awards.map(({ id, count }) => `+${count} ${id}`)),
);
const offers = { AddShowItem: (item: any) => seen.push(`offer ${item.id}`), UpdateShow() {} };
vi.spyOn(QuickUse, 'Ins', 'get').mockReturnValue(offers as any);
vi.spyOn(ChatManager.prototype, 'addSystemMsg').mockImplementation(text => seen.push(text));

const [drink, pack, ticket, fragment] = [1051001, 1002010, 1001001, 1010001];
const stack = (id: number, type_id: number, current_num: number, bind = true) =>
  Object.assign(new p_goods(), { id, type_id, current_num, bind });

// `seen` is replaced last, so nothing that the reset itself tells can count. The money names are
// set because the price tests expect them in their texts.
beforeEach(() => {
  fresh();
  Debug.IsShowLog = false;
  Global.role_base = { sex: 1 } as any;
  Global.level = 40;
  [Global.Money_1, Global.Money_2, Global.Money_3] = ['金币', '绑钻', '钻石'];
  bag().BagInfoToc([]);
  seen = [];
});

test('the bag follows the server, and tells of what the player gains', () => {
  let changes: p_goods[] | undefined = [];
  bus().on(CommonEnum.EventKey_PackageItem, null, list => (changes = list));
  bag().BagInfoToc([stack(1, drink, 20), stack(2, drink, 5, false), stack(3, 999, 1)]);
  expect(bag().GetPackGoodsNumByTypeId(drink)).toBe(25);
  expect(bag().GetPackGoodsNumByTypeIdBind(drink, false)).toBe(5);
  expect(seen).toEqual([]);

  // Stack 1 falls from 20 to 19 and stack 2 to 0, so nothing is told of either; the new stacks 4
  // and 5 are gains. The count of 0 removes stack 2, and stack 3 of the unknown type 999 is not
  // listed, which leaves 1, 4 and 5.
  const update = [stack(1, drink, 19), stack(2, drink, 0), stack(4, pack, 1), stack(5, ticket, 1)];
  bag().UpdtPackItems(update);
  expect(changes).toBe(update);
  expect(seen).toEqual([`offer ${pack}`, '你获得：<#bc47e3>新人礼包</>', '你获得：<#bc47e3>招聘券</>']);
  expect(
    bag()
      .GetDataByMenuType(0)
      .map(({ m_pgoods }) => m_pgoods!.id),
  ).toEqual([1, 4, 5]);
});

test('a stack that turns into something unknown does not lose the rest of an update', () => {
  bag().BagInfoToc([stack(1, drink, 1)]);
  // The ticket has to stay last: its 4 are counted only if neither unknown type, 999 or 998, stops
  // the update before it.
  bag().UpdtPackItems([stack(1, 999, 2), stack(2, 998, 1), stack(3, ticket, 4)]);
  expect(bag().GetPackGoodsNumByTypeId(ticket)).toBe(4);
});

test.each([
  ['is paid at once', 120, 0, ['paid']],
  ['may be paid with plain ones', 50, 100, ['绑钻不足是否使用70', 'paid']],
  ['is refused', 50, 69, ['费用不足']],
])('a price of 120 bound diamonds %s', (_, diamond, diamond_white, told) => {
  Global.role_attr = { diamond, diamond_white } as any;
  // The first and third cases ask nothing, so `confirm` needs a harmless default. In the second,
  // 120 - 50 leaves 70 bound diamonds missing, which 100 plain ones cover after consent; the 69 of
  // the third do not.
  confirm = () => {};
  FunUtil.UseBindDiamond(120, () => seen.push('paid'));
  confirm();
  expect(seen).toEqual(told);
});

test.each([
  [UseType.OpenWithGold, 9, ['金币数量不足无法开启']],
  [UseType.OpenWithGold, 10, ['used']],
  [UseType.OpenWithDiamond, 9, ['钻石数量不足无法开启']],
  [UseType.OpenWithDiamond, 10, ['您即将消耗 钻石*10 开启招聘券', 'used']],
])('an item that takes money to open, of use type %i, with %i of 10', (useType, money, told) => {
  Global.role_attr = { gold: money, diamond_white: money } as any;
  const use = vi.spyOn(bag(), 'UseItem').mockImplementation(() => !!seen.push('used'));
  confirm = () => {};
  bag().UsePgood(Object.assign(bag().GetItemVo(ticket)!, { useType, cost: [[2, 10]] }));
  confirm();
  // Restored before the check, so that a failing case does not leave the mocked UseItem to the
  // later test that opens a pack.
  use.mockRestore();
  expect(seen).toEqual(told);
});

test('the player opens a pack and wears a better piece', () => {
  // The door is set up before ConnectServer is called, and each clock.run gives replies time to
  // arrive before the next step relies on them.
  new MemoryDoor(new GameServer());
  const [items, pieces] = [getInstance(PackageModel), getInstance(EquipmentModel)];
  net().ConnectServer('ws://game:1');
  clock.run(300);
  send(new m_client_login_tos(), { account: 'test', server_id: 1 });
  items.getBagInfoTos();
  pieces.getEquipListTos();
  pieces.equipMountTos();
  clock.run(300);

  const before = bag().GetPackGoodsNumByTypeId(fragment);
  bag().UsePgood(bag().GetOnePackGoodByTypeId(pack));
  clock.run(300);
  expect(bag().GetOnePackGoodByTypeId(pack)).toBeNull();
  expect(bag().GetPackGoodsNumByTypeId(fragment)).toBe(before + 5);
  expect(seen.slice(-3)).toEqual(['+20000 2', `+5 ${fragment}`, '+2 1001006']);

  const [worn, better] = [equipment().getCurEquipByPart(1)!, equipment().getMaxPowerEquipByPart(1, true)!];
  expect(better.power).toBeGreaterThan(worn.power);
  pieces.equipWearTos(better.equipId);
  clock.run(300);
  // Compares identity: wearing takes the very object found in the bag, and the piece worn before
  // goes back to the list of its part.
  expect(equipment().getCurEquipByPart(1)).toBe(better);
  expect(equipment().getEquipListByPart(1)).toContain(worn);
});
