/*
 * Works at the four benches that raise the stage or star of software, refresh attributes and forge
 * suits, and checks that materials, fight points and shown texts agree. Every test starts with
 * openWith, which prepares the role, opens the bench and hands back the page together with the
 * role on the server. Payments are read from that role and prices from the page, so a mistake on
 * one side cannot hide behind the other. Once a bench is open, door.delay slows the answers, and
 * pass(3) lets the celebration end before the next step.
 */
import { expect, test } from 'vitest';
import { extrasOf, tellPieces } from '../../server/areas/equipment';
import type { Role } from '../../server/Role';
import type { Button } from '../../src/engine';
import { icons } from '../../src/Modules/Common/links/icons';
import { equipment } from '../../src/Modules/Equipment/EquipmentManager';
import { EnumViewType } from '../../src/Modules/Equipment/enums';
import { Panel_EquipForge } from '../../src/Modules/Equipment/View/Panel_EquipForge';
import { Panel_EquipmentFresh } from '../../src/Modules/Equipment/View/Panel_EquipmentFresh';
import { Panel_DeviceStageUp } from '../../src/Modules/Equipment/View/Software/Panel_DeviceStageUp';
import { Panel_DeviceStarUp } from '../../src/Modules/Equipment/View/Software/Panel_DeviceStarUp';
import { CommonItem } from '../../src/Modules/Package/View/CommonItem';
import { GoodsFromTip } from '../../src/Modules/Package/View/GoodsFromTip';
import { items } from '../../tables/make';
import { buy, enterWith, type Outfit, piece } from '../equipment/fixture';
import { pass, see, shown, slip, texts, touch, touchIcon } from '../game';

const [wash, stone, patch, licence, blueprint] = [1002424, 1002501, 1002502, 1002503, 1002504];
/**
 * A hundred of each material, so what a job has cost can be read off as the difference from 100.
 * The return type keeps the pairs as tuples.
 */
const plenty = [wash, stone, patch, licence, blueprint].map((id): [number, number] => [id, 100]);
const held = (role: Role, id: number) => role.count(items(id, 1));

/**
 * The key is also the label of the button that starts the job, so the tests touch and search for
 * it directly. as const keeps the pairs fixed, from which PageOf takes the class of the page.
 */
const pages = {
  进阶: [EnumViewType.DeviceStageUp, Panel_DeviceStageUp],
  升星: [EnumViewType.DeviceStarUp, Panel_DeviceStarUp],
  洗炼: [EnumViewType.EquipFresh, Panel_EquipmentFresh],
  打造: [EnumViewType.EquipForge, Panel_EquipForge],
} as const;
type Job = keyof typeof pages;
type PageOf<J extends Job> = InstanceType<(typeof pages)[J][1]>;

async function openWith<J extends Job>(job: J, outfit: Outfit) {
  // The outfit comes last, so goods named there replace the plentiful ones altogether.
  const visit = await enterWith({ goods: plenty, ...outfit });
  // The extra attributes depend on the type of a piece. They are set after entering, so the client
  // has to be told before the page opens.
  for (const one of visit.role.equipment) one.ext_attrs = extrasOf(one.cfg_id);
  tellPieces(visit.role);
  await pass(1);
  const [type, kind] = pages[job];
  equipment().OpenView(type);
  // see is called with the union of the four pages; the cast narrows it to the page of this job.
  const page = (await see<PageOf<Job>>(kind)) as PageOf<J>;
  await pass(1);
  return { ...visit, page };
}

/**
 * The three spare copies of the software feed the star bench, which uses up a copy along with the
 * licences.
 */
const ready: Outfit = { worn: [piece(1), piece(7)], spare: [piece(7), piece(7), piece(7)] };

// The text is what the page shows after the success: software that went from stage 1 to 2 is now
// offered stage 3, and the forge has 98 of its 100 blueprints left.
test.each<[Job, goods: number, price: number, shows: string]>([
  ['进阶', patch, 5, '设备3阶'],
  ['升星', licence, 5, '3条附加属性'],
  ['洗炼', wash, 1, '(范围100-500)'],
  ['打造', blueprint, 2, '98/2'],
])('%s: a double tap pays once and gains fight points; a refusal is no success', async (job, goods, price, shows) => {
  const { role, door, page } = await openWith(job, ready);
  const before = role.power;
  door.delay = 400;
  await touch(job, page);
  await pass(0.6);
  await touch(job, page);
  await see(shows, page);
  await pass(0.1);
  expect(page.cheer.isPlaying).toBe(true);
  // The celebration must have ended by itself, or the last check of this test would still see the
  // first one.
  await pass(3);
  // Two touches, one payment: the stage bench must be left with 95 patches, not 90.
  expect(held(role, goods)).toBe(100 - price);
  expect(role.power).toBeGreaterThan(before);

  // The first suit has just been forged for this part, so the next attempt goes to another one.
  if (job === '打造') await touch('进阶', page);
  // Emptied on the server without telling the client. The page still believes that it can pay, so
  // the refusal has to come as an answer.
  role.goods.length = 0;
  await touch(job, page);
  await see('材料不足');
  expect(page.cheer.isPlaying).toBe(false);
});

test('on a slow line, whoever taps on replaces no values that have only just come', async () => {
  const { role, door, page } = await openWith('洗炼', ready);
  door.delay = 800;
  await touch('洗炼', page);
  await slip(1900);
  await pass(1);
  await touch('洗炼', page);
  await pass(2);
  // One wash for each of the two touches, which leaves 98; a third payment would make it 97.
  expect(held(role, wash)).toBe(98);
});

test.each<[Job, goods: number, name: string]>([
  ['进阶', patch, '软件补丁'],
  ['升星', licence, '软件授权码'],
  ['洗炼', wash, '洗炼剂'],
  ['打造', blueprint, '套装图纸'],
])('%s: a missing material leads to the shop, and can be used on the return', async (job, goods, name) => {
  // Everything but the one material is in stock, so that alone stands between the player and the
  // job.
  const { role, page } = await openWith(job, { ...ready, goods: plenty.filter(([id]) => id !== goods) });
  const before = role.power;
  await touch(shown(page).filter(node => node instanceof CommonItem && node.typeId === goods)[0]);
  await touch('获取');
  await touch('设备商店', await see(GoodsFromTip));
  await buy(name);
  // The page is used as it stands, without being opened again, so it must have noticed the
  // purchase.
  await touch(job, page);
  await pass(1);
  expect(role.power).toBeGreaterThan(before);
});

test.each<[Job, string, Outfit, shows: string]>([
  ['进阶', 'no software', { worn: [piece(1)] }, '未穿戴'],
  ['进阶', 'the highest stage', { worn: [piece(8, 12)] }, '设备12阶'],
  ['升星', 'the highest star', { worn: [piece(7, 1, 5, 3)] }, '3条附加属性'],
  ['洗炼', 'nothing worn', {}, '穿戴设备后才能洗炼'],
  ['打造', 'nothing worn', {}, '该部位未穿戴任何设备无法进行打造'],
  ['打造', 'a blue piece', { worn: [piece(1, 1, 2)] }, '该设备不可打造'],
])('%s with %s has no button', async (job, _, outfit, shows) => {
  const { page } = await openWith(job, outfit);
  expect(texts(page)).toContain(shows);
  // The list is searched for a text equal to the label, so a sentence that merely contains the
  // word does not count as a button.
  expect(texts(page)).not.toContain(job);
});

test('the chosen software stays chosen, and its stage waits for the level', async () => {
  // Two pieces of software are worn, and the second is chosen by hand. Level 40 lets it go from
  // stage 2 to 3, but not to 4.
  const { page, role } = await openWith('进阶', { level: 40, worn: [piece(7), piece(8, 2)] });
  await touch('智能软件', page);
  await touch('进阶', page);
  await see('设备4阶', page);
  await pass(3);
  await touch('进阶', page);
  await see('等级不足，不能进阶！');
  // The refused attempt left stage 3 in place, and the first software was not raised instead, so
  // the choice had survived the success.
  expect(role.equipment.map(({ cfg_id }) => cfg_id)).toEqual([piece(7), piece(8, 3)]);
});

// Goods of type 10 arrive bound and those of type 1010 do not. The last row has free licences but
// a bound spare copy, and that alone binds the software.
test.each<[Job, goodsType: number, boundCopies: number[], isSaid: boolean]>([
  ['进阶', 1010, [], false],
  ['进阶', 10, [], true],
  ['升星', 1010, [], false],
  ['升星', 1010, [1], true],
])(
  '%s with goods of type %i and bound copies %j: the page says before whether the software will be bound',
  async (...row) => {
    const [job, type, bound, isSaid] = row;
    const { role, page } = await openWith(job, { worn: [piece(7)], spare: [piece(7)], bound, goods: [] });
    role.give([type, patch, 9], [type, licence, 9]);
    await pass(1);
    const isWritten = () => texts(page).includes('材料已绑定，软件也会绑定');
    expect(isWritten()).toBe(isSaid);
    await touch(job, page);
    await pass(3);
    // Worn pieces have a position other than 0, which separates the software from a spare copy.
    const [software] = role.equipment.filter(({ pos_id }) => pos_id);
    // The software has changed, is bound exactly when the page had said so, and the notice is
    // gone.
    expect([software.cfg_id === piece(7), !!software.bind, isWritten()]).toEqual([false, isSaid, false]);
  },
);

test('a star takes a spare copy, never the worn one', async () => {
  const { page } = await openWith('升星', { worn: [piece(7)] });
  expect(texts(page)).toEqual(expect.arrayContaining(['0/1', '100/5']));
  // The licences would be enough, 100 for 5, but there is no spare copy, so the button stays off.
  expect(page.StageUpUI.findChild<Button>('NodeConsume/BtnOK').disabled).toBe(true);
});

test('software without a star is told why it has no button', async () => {
  const { page } = await openWith('升星', ready);
  // Changes the client's own record in place. Nothing announces this, so the page is redrawn by
  // hand below.
  Object.assign(equipment().getCurEquipByPart(7) ?? {}, { star: 0 });
  page.UpdateView();
  expect(texts(page)).toContain('红色一星及以上的软件才能升星');
  expect(texts(page)).not.toContain('升星');
  expect(page.StageMaxUI.findChild('ImgStarMax').visible).toBe(false);
});

test('locked lines keep their values, for goods or, where the player agrees to it, for diamonds', async () => {
  const vals = [7523, 5000, 1200, 9000, 300];
  const outfit: Outfit = { worn: [piece(1, 1, 5, 3), piece(2)], first: { fresh: { vals } }, goods: [[wash, 4]] };
  const { page, role } = await openWith('洗炼', outfit);
  const lock = (line: number) => touch(page.NodeAttrs.findChild(`attrBox${line}/attrLock`));
  // Picks the held and needed washes and the diamonds for locks out of the texts, and adds whether
  // the button is off.
  const price = () => [...texts(page.NodeConsume).filter(text => /\/|\d锁定/.test(text)), page.BtnFresh.disabled];
  // 7523 ten-thousandths of the range from 100 to 500 give 400.9, shown without the fraction.
  expect(texts(page.NodeAttrs)[0].replace(/\s+/g, ' ')).toBe('运营： 400 (75.23%)');

  const agree = () => touch(page.NodeConsume.findChild('attrLock'));

  // A fifth is too many.
  for (const line of [4, 1, 2, 3, 5]) await lock(line);
  // One wash for the job and one for each of the four locked lines make 5. The fifth lock was
  // refused, or it would be 6.
  expect(price()).toEqual(['4/5', '0锁定', true]);
  await agree();
  // With the player's consent the locks cost 20 diamonds each, 80 for four, and one wash remains
  // to be paid.
  expect(price()).toEqual(['4/1', '80锁定', false]);
  for (const line of [2, 3]) await lock(line);
  // Two locks are left, and the 4 washes cover the 3 needed. Diamonds are not touched, although
  // the consent still stands.
  expect(price()).toEqual(['4/3', '0锁定', false]);
  await agree();
  expect(price()).toEqual(['4/3', '0锁定', false]);
  await touch('洗炼', page);
  await pass(3);
  expect(price()).toEqual(['1/3', '0锁定', true]);
  await agree();
  // A single wash is left after paying 3. It covers the job, and the two locks go over to 40
  // diamonds.
  expect(price()).toEqual(['1/1', '40锁定', false]);
  await touch('洗炼', page);
  await pass(3);
  expect(role.parts[0].fresh?.vals?.map((value, i) => value === vals[i])).toEqual([true, false, false, true, false]);
  expect([held(role, wash), role.attr.diamond_white]).toEqual([0, 760]);

  await touch(page.EquipSlots.findChild('2/Click'));
  // The other part starts without locked lines, so the price is back to one wash.
  expect(price()).toEqual(['0/1', '0锁定', true]);
  await lock(1);
  expect(price()).toEqual(['0/2', '0锁定', true]);
});

test('a top attribute is promised where the lines can reach its score, and from which star on', async () => {
  const { page } = await openWith('洗炼', { worn: [piece(1, 1, 5, 3), piece(2), piece(7, 1, 5, 3)] });
  const promises: string[] = [];
  // Part 1 has three stars and can reach the score, part 2 has one star and learns from which star
  // on, and part 7 is promised nothing.
  for (const part of [1, 2, 7]) {
    await touch(page.EquipSlots.findChild(`${part}/Click`));
    promises.push(page.maxAttrInfo.text);
  }
  expect(promises).toEqual([
    '极品属性：魅力 +500（总评分达到45000生效）',
    '极品属性：才艺 +500（总评分达到45000生效，3星起可达）',
    '',
  ]);
});

test('the forge shows the suits of the part, and those of the piece that is worn now', async () => {
  const { page, role } = await openWith('打造', { worn: [piece(1), piece(8)] });
  await touch('发烧', page);
  // This suit is too far ahead: the part must begin with the first one, so the page names that and
  // blocks the button.
  expect([page.TxtNextSuit.text, page.BtnForgeSuit.disabled]).toEqual(['该部位接下来打造：入门套装', true]);
  await touch(page.EquipSlots.findChild('8/Click'));
  expect(texts(page.NodeConsume).slice(0, 3)).toEqual([
    '[发烧]1阶初心套装(0/2)',
    '[1]\n控场: 200\n公关: 200\n',
    '[2]\n控场: 400\n公关: 400\n',
  ]);
  // Raised to stage 4 on the server while the page is open. The suit offered must follow the piece
  // without another touch.
  role.equipment[1].cfg_id = piece(8, 4);
  tellPieces(role);
  await see('[发烧]4阶晨曦套装(0/2)', page);
  expect(texts(page)).toContain('100/2');
});

test('the forge counts the parts that are forged for a suit, while their pieces are good enough', async () => {
  const { page, role } = await openWith('打造', { ...ready, worn: [piece(1), piece(2), piece(8)] });
  const counts = async () => {
    const read: string[] = [];
    for (const suit of ['入门', '进阶']) {
      await touch(suit, page);
      // The last five characters are the count, such as '(1/2)'.
      read.push(page.suitName.text.slice(-5));
    }
    return read;
  };
  expect(await counts()).toEqual(['(0/6)', '(0/6)']);
  for (const [part, suit] of [
    [1, '入门'],
    [1, '进阶'],
    [2, '入门'],
    [8, '入门'],
  ] as const) {
    await touch(page.EquipSlots.findChild(`${part}/Click`));
    await touch(suit, page);
    await touch('打造', page);
    await pass(3);
  }
  // Part 8 is still chosen, so this counts the software suits, which have two parts.
  expect(await counts()).toEqual(['(1/2)', '(0/2)']);
  await touch(page.EquipSlots.findChild('1/Click'));
  // Part 1 was forged for both suits and still counts for the first, which therefore has 2 of 6,
  // while the second has 1.
  expect(await counts()).toEqual(['(2/6)', '(1/6)']);
  await touch('入门', page);
  const isLit = (grade: number) => page.NodeConsume.findChild(`attrBg${grade}/attrActive`).visible;
  expect([0, 1, 2].map(isLit)).toEqual([true, false, false]);
  // Puts a blue piece on part 2, a grade that cannot be forged. The part drops out of the count,
  // from 2 to 1.
  for (const one of role.equipment) if (one.cfg_id === piece(2)) one.cfg_id = piece(2, 1, 2);
  tellPieces(role);
  await pass(0.5);
  expect(await counts()).toEqual(['(1/6)', '(1/6)']);
});

test('a page rests while its screen is closed', async () => {
  const { page } = await openWith('打造', ready);
  equipment().equipView?.close();
  // The animation must stop with the screen, or it would run on unseen. Reopening brings back the
  // same page object, and it moves again.
  expect(page.living.isPlaying).toBe(false);
  await touchIcon(icons.Icon_EquipMain);
  await pass(1);
  expect(page.living.isPlaying).toBe(true);
});
