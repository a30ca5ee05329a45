import { expect, test } from 'vitest';
import { storeOf } from '../../server/guild/Store';
import { allGuilds, expel } from '../../server/guild/world';
import type { Role } from '../../server/Role';
import { openStorehouse, touchPieces } from '../../src/dev/guildSteps';
import { pointer } from '../../src/engine';
import { EnumGuildJob, GoodsType } from '../../src/Modules/Common/enums';
import { StoreAct } from '../../src/Modules/Guild/enums';
import { isGoodEnough } from '../../src/Modules/Guild/storeRules';
import type { EquipShelf } from '../../src/Modules/Guild/View/Store/EquipShelf';
import { equipId, plainPiece } from '../../tables/equipment';
import { enterAsSample } from '../entry';
import { answerAlert, pass, see, texts, touch, until } from '../game';

const mate = 10002;
/** With their prices: 60, 80, 120 and 60. */
const [microphone, herLamp, camera, software] = [
  equipId(1, 1, 1, 5, 1),
  equipId(2, 3, 2, 4, 0),
  equipId(1, 4, 2, 5, 1),
  equipId(0, 7, 1, 5, 1),
];

const home = (role: Role) => allGuilds(role)[0];
const stock = (role: Role) => storeOf(home(role));
const listed = ({ equipList }: EquipShelf) => equipList.array.flatMap(place => place?.equipVo.id ?? []);

async function enterStore(goods = [microphone, herLamp, camera, software], prepare?: (role: Role) => void) {
  const visit = await enterAsSample(role => {
    stock(role).pieces = [];
    stock(role).add(
      mate,
      goods.map(cfg_id => ({ cfg_id })),
    );
    prepare?.(role);
  });
  return { ...visit, ...(await openStorehouse()) };
}

test('the player donates a piece, and takes a better one for the score', async () => {
  const { role, hall, store } = await enterStore(undefined, role => {
    role.storeScore = 60;
    role.give([GoodsType.Equip, camera, 1]);
  });
  await touch('兑换');
  await see('请选择要兑换的物品');
  await touchPieces(store.shelf, 2);
  expect([hall.labNeedScore.text, hall.labNeedScore.color]).toEqual(['120', '#FF0000']);
  await touch('兑换');
  await see('积分不够');

  await touch(hall.btnSell);
  const { shelf } = await until(() => store.sellView);
  // Not the bound camera.
  expect(listed(shelf)).toEqual([1, 2, 3, 4, 5, 6].map(part => equipId(1, part, 1, 5, 1)));
  await touch(hall.btnDonate);
  await touch(hall.btnDonate);
  await pass(0.6);
  await touch(hall.btnDonate);
  await answerAlert('确定捐献全部选中的6件物品？', '取消');
  await touchPieces(shelf, 1, 2, 3, 4, 5);
  await pass(0.6);
  await touch(hall.btnDonate);
  await answerAlert('确定捐献全部选中的1件物品？');
  await see('捐献成功');
  expect([listed(shelf).length, shelf.selected]).toEqual([5, []]);
  await touch(hall.sellClose);

  expect(hall.labScore.text).toBe('120');
  expect(hall.labPackNum.text).toBe('(5/100)');
  expect(hall.labNeedScore.color).toBe('#ffe066');
  await touch('兑换');
  await see('兑换成功');
  await see(/【星梦】 兑换 .*专业摄像头/);
  expect([hall.labScore.text, hall.labNeedScore.text]).toEqual(['0', '未选中']);
  expect(listed(store.shelf)).toEqual([microphone, herLamp, software, microphone]);
  expect(role.equipment.filter(({ cfg_id }) => cfg_id === camera)).toHaveLength(2);
});

test('a piece that somebody else takes first leaves the selection, and costs nothing', async () => {
  const { role, hall, store, door } = await enterStore([...Array(40).fill(microphone), herLamp]);
  await touchPieces(store.shelf, 0, 1, 2);
  store.shelf.equipList.scrollTo(40);
  const takeFirst = () => stock(role).remove(mate, stock(role).pieces.slice(0, 1), StoreAct.Exchange);
  takeFirst();
  await see('(40/100)');
  expect(hall.labNeedScore.text).toBe('120');

  door.delay = 300;
  takeFirst();
  await touch('兑换');
  await see('这件设备已经不在仓库里了');
  expect(hall.labPackNum.text).toBe('(39/100)');
  expect(hall.labScore.text).toBe('150');
  expect(role.storeScore).toBe(150);
});

test('the filter narrows the list by all three keys, and keeps the empty places', async () => {
  const { hall, store } = await enterStore();
  const steps = [
    ['品质', '红色', [microphone, camera, software]],
    ['性别', '男性', [microphone, camera]],
    ['阶级', '2阶', [camera]],
    ['男性', '女性', []],
    ['红色', '不限', [herLamp]],
  ] as const;
  for (const [button, option, pieces] of steps) {
    await touch(`${button}   `, hall.storeFilter);
    await touch(option, hall.storeFilter);
    expect(listed(store.shelf)).toEqual(pieces);
    expect(store.shelf.equipList.array).toHaveLength(pieces.length + 96);
  }
  await touch('品质   ');
  await touch('品质   ');
  expect(texts(hall.storeFilter)).toEqual(['品质   ', '2阶   ', '女性   ']);
});

test('arrows compare with what is worn, and a record that is no equipment is left out', async () => {
  const worn = plainPiece(1, 2);
  const { store } = await enterStore([camera, 1001001, plainPiece(1, 1), worn, herLamp], role => {
    for (const piece of role.equipment) if (piece.pos_id === 1) piece.cfg_id = microphone;
  });
  const arrows = store.shelf.equipList.cells.slice(0, 5).map(cell => cell.findChild('upArrow'));
  expect(arrows.map(({ visible, scaleY }) => visible && scaleY)).toEqual([0.8, -0.8, false, false, false]);
});

test('a piece for a later level is not recommended: the level stands there', async () => {
  const { store } = await enterStore([camera, microphone], role => {
    role.base.level = 19;
  });
  const [waiting, ready] = store.shelf.equipList.cells;
  expect([texts(waiting), waiting.findChild('upArrow').visible]).toEqual([['20级', '2阶'], false]);
  expect([texts(ready), ready.findChild('upArrow').visible]).toEqual([['1阶'], true]);
});

test('a leader destroys what the filter lists, until demoted', async () => {
  const { role, hall, store } = await enterStore();
  // The tick for 自动销毁 comes up under the edge of the button.
  for (const wait of [0.7, 0.5]) {
    pointer.down(240, 1102);
    pointer.up(240, 1102);
    await pass(wait);
  }
  expect([hall.ItemCleanView.visible, stock(role).destroysByItself]).toEqual([true, false]);
  await touch('阶级   ', hall.cleanFilter);
  await touch('1阶', hall.cleanFilter);
  await touch(hall.btnDestroy);
  await touch(hall.btnDestroy);
  await answerAlert('确定销毁全部选中的2件物品？');
  await see('销毁成功');
  await see('没有可以销毁的设备');
  expect(listed(store.shelf)).toEqual([herLamp, camera]);
  await touch('自动销毁');
  await until(() => stock(role).destroysByItself);

  for (const member of home(role).members)
    if (member.role_id === role.id) home(role).appoint(member, EnumGuildJob.Senior);
  await touch('自动销毁');
  await pass(0.2);
  expect(hall.cleanCheck.findChild('imgSelect').visible).toBe(true);
  await touch(hall.cleanClose);
  await touch('销毁');
  await see('您已经被降级，没有权限');
});

test('who is put out while donating sees the list of guilds, and keeps the pieces', async () => {
  const { role, hall } = await enterStore();
  const owned = role.equipment.length;
  await touch('捐献');
  await touch('全选');
  await touch(hall.btnDonate);
  expel(home(role), role.id, mate);
  await answerAlert(/确定捐献/);
  await see('你还没有加入公会');
  await touch('创建公会');
  expect(role.equipment).toHaveLength(owned);
});

test.each([
  [2, 3, false],
  [3, 1, false],
  [3, 2, true],
  [4, 0, true],
])('from stage 3 with 2 stars on, a donation of stage %i with %i stars: %s', (step, star, isTaken) => {
  expect(isGoodEnough({ step, star }, { step: 3, star: 2 })).toBe(isTaken);
});
