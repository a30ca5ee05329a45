import { expect, test, vi } from 'vitest';
import { bus, getInstance } from '../../src/Common';
import { CardManager, cards } from '../../src/Modules/Card/CardManager';
import { CardModel } from '../../src/Modules/Card/CardModel';
import { ChatManager } from '../../src/Modules/Chat/ChatManager';
import { Global } from '../../src/Modules/Common/Global';
import { icons } from '../../src/Modules/Common/links/icons';
import { p_attr, p_card } from '../../src/Modules/Net/Proto';
import { tables } from '../../tables';
import { enterAsNewcomer, enterAsSample, leave } from '../entry';
import { hasRedPoint, pass, see } from '../game';

const ids = () => cards().cardList.map(card => card.id);
const record = (fields: Partial<p_card>) =>
  Object.assign(new p_card(), { id: 2001, level: 1, stage: 1, star: 1, exp: 0, active_job: [] }, fields);

const lines: string[] = [];
vi.spyOn(ChatManager.prototype, 'addSystemMsg').mockImplementation(line => line.includes('朋友') && lines.push(line));

test('what can be done with a card', async () => {
  // The role holds 12 of 小雨's fragments and 7 of the first badges.
  await enterAsSample();
  await pass(1);
  const cases: [Partial<p_card>, gold: number, can: string][] = [
    [{ level: 19 }, 950, 'level star'],
    [{ level: 19, exp: 900, star: 2 }, 50, 'level'],
    [{ level: 19, exp: 900, star: 2 }, 49, ''],
    [{ level: 20, star: 5 }, 1e6, 'stage'],
    [{ level: 40, stage: 2, star: 2 }, 1e6, ''],
    [{ level: 100, stage: 5, star: 5 }, 1e6, ''],
    [{ id: 2002, level: 20 }, 1e6, ''],
  ];
  for (const [fields, gold, expected] of cases) {
    cards().SetCardList([record(fields)]);
    Global.role_attr.gold = gold;
    const can = { level: cards().CanLevelUp(2001), stage: cards().CanAdvanceUp(2001), star: cards().CanStarUp(2001) };
    const names = Object.entries(can).flatMap(([name, isSo]) => (isSo ? name : []));
    expect(names.join(' '), JSON.stringify(fields)).toBe(expected);
  }
  expect([2002, 2004, 2006, 9999].map(id => cards().canRecruit(id))).toEqual([false, true, false, false]);
});

test('order, prices, power and manage levels', async () => {
  await enterAsSample();
  const attr = Object.assign(new p_attr(), { meili: 10, xijin: 5, market: 99 });
  const list = [{ id: 2002 }, { attr }, { id: 2003 }, { id: 2004, level: 2 }, { id: 2005 }, { id: 2006, star: 2 }];
  cards().SetCardList(list.map(record));
  expect(ids()).toEqual([2006, 2005, 2004, 2003, 2001, 2002]);
  expect([cards().GetCardPower(2001), cards().GetCardPower(2008)]).toEqual([15, 0]);
  // The table ends at level 100.
  const [nextToLast, last] = tables.card_level.slice(-2).map(({ need_exp }) => need_exp[1]);
  expect(cards().GetCardLvUp10CoinDelta(2001, record({ level: 99, exp: 50 }))).toBe(nextToLast + last - 50);
  expect([0, 599, 600, 1e9].map(exp => cards().GetCardManageLevelByManageExp(exp))).toEqual([0, 2, 3, 20]);
});

test('the red point comes with the last fragment, and goes when nothing can be paid', async () => {
  const { role } = await enterAsSample(role => {
    role.cards = [];
    role.attr.gold = 1;
    role.pay([10, 1010012, 1]);
  });
  await pass(1);
  expect(await hasRedPoint(icons.Icon_Card)).toBe(false);
  role.give([10, 1010012, 1]);
  await pass(1);
  expect(await hasRedPoint(icons.Icon_Card)).toBe(true);
  getInstance(CardModel).CardBuyTos(2004);
  await pass(1);
  expect([ids(), await hasRedPoint(icons.Icon_Card)]).toEqual([[2004], false]);

  cards().TryUpgradeCard(2004);
  await pass(1);
  expect(cards().GetCardInfo(2004)?.exp).toBe(1);
  cards().TryUpgradeCard(2004);
  await see('金币不足');
});

test('new cards are announced once and wait in line; the next role finds none of them', async () => {
  const { role } = await enterAsNewcomer();
  await pass(1);
  lines.length = 0;
  const events: string[] = [];
  bus().on(CardManager.EventGetNewCard, events, id => events.push(`new ${id}`));
  bus().on(CardManager.EventCardUpdate, events, id => events.push(`changed ${id}`));
  role.give([15, 2001, 2], [15, 2005, 1]);
  getInstance(CardModel).UpgradeCardTos(2001);
  await pass(1);
  cards().GetNewRole(2005);
  expect(events).toEqual(['new 2001', 'new 2005', 'changed 2001']);
  expect(lines).toEqual([
    '你获得新<#098cf0>R</>朋友：<#098cf0>小雨</>',
    '你获得新<#ef7203>SSR</>朋友：<#ef7203>林夏</>',
  ]);
  expect([ids(), cards().OldCarAwards.map(({ id }) => id)]).toEqual([[2001, 2005], [1010009]]);

  cards().ShowNewRole();
  expect(cards()).toMatchObject({ ShowCardList: [2005], NewCardList: [], AwardNewCard: [] });
  leave();
  expect([ids(), cards().GetShowCardId(), cards().OldCarAwards]).toEqual([[], 0, []]);
});
