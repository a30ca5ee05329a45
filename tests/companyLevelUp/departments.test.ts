import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { bus, tell } from '../../src/Common';
import { cards } from '../../src/Modules/Card/CardManager';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { WorkState } from '../../src/Modules/Common/enums';
import { Global } from '../../src/Modules/Common/Global';
import type { BuildingRecord } from '../../src/Modules/Company/LevelUp/BuildingData';
import { CompanyLevelUpManager, companyLevel } from '../../src/Modules/Company/LevelUp/CompanyLevelUpManager';
import { CompanyLevelUpModel } from '../../src/Modules/Company/LevelUp/CompanyLevelUpModel';
import { EnumCompanyType } from '../../src/Modules/Company/LevelUp/EnumCompanyType';
import { enterAsSample } from '../entry';
import { pass } from '../game';

const { Company, AnalyseDepart, DesignDepart, SalesDepart, Plant } = EnumCompanyType;
const record = (type: EnumCompanyType, lev: number, more?: Partial<BuildingRecord>) => ({
  type,
  lev,
  param: 0,
  uplev_finish: 0,
  ...more,
});
const endingIn = (seconds: number) => ({ uplev_finish: Global.GetServerTime() + seconds });

/** Events and reports, in order. */
const heard: string[] = [];
const note =
  (name: string) =>
  (...values: unknown[]) =>
    void heard.push([name, ...values].join(' '));

beforeAll(async () => {
  await enterAsSample();
  bus().on(CommonEnum.EventKey_UpgradeBuilding, heard, note('risen'));
  bus().on(CompanyLevelUpManager.EventDepartLevelUpStateChange, heard, note('counting'));
  bus().on(CompanyLevelUpManager.EventDepartLevelUpLeftTimer, heard, note('left'));
  bus().on(CompanyLevelUpManager.EventUpdateBuildingList, heard, note('filed'));
});

beforeEach(() => {
  companyLevel().buildingDataDict.clear();
  companyLevel().plantDataDict.clear();
  companyLevel().buildingType = null;
  heard.length = 0;
  vi.spyOn(CompanyLevelUpModel.prototype, 'BuildingUplevFinishTos').mockImplementation(note('report'));
});

afterEach(() => vi.restoreAllMocks());

test('records are filed by department and plant, and a rise is a higher record or the first of a plant', () => {
  const list = [
    record(Plant, 1, { param: 2, card_ids: [7] }),
    record(Company, 1, { card_ids: [8] }),
    record(DesignDepart, 0, { card_ids: [9] }),
    record(SalesDepart, 1, { param: 4, ...endingIn(-5) }),
  ];
  companyLevel().BuildingListToc({ list });
  companyLevel().BuildingGetToc({ data: record(Company, 2) });
  companyLevel().BuildingGetToc({ data: { ...list[0], lev: 2 } });
  expect(heard).toEqual(['risen 20 2', 'report 15 4', 'filed', 'risen 1', 'filed 1', 'risen 20 2']);
  expect(
    companyLevel()
      .GetDepartAll()
      .map(entry => entry.BuildingType),
  ).toEqual([SalesDepart, Plant]);
  expect([7, 8, 9].map(id => companyLevel().IsAppoint(id))).toEqual([true, false, false]);

  tell(CompanyLevelUpManager.EventCompanyDetail, [1, Plant, 2]);
  expect(companyLevel().GetDepartData()).toBeNull();
  expect(companyLevel().GetDepartData(Plant, 0)?.cfg?.level).toBe(2);
  expect(CompanyLevelUpManager.DepartTypeToStr()).toBe('生产线');
});

test('one timer counts a level-up down, through a speed-up, and reports its end once', async () => {
  companyLevel().BuildingGetToc({ data: record(DesignDepart, 1, endingIn(600)) });
  expect([companyLevel().GetInLevelUpDepart(), companyLevel().IsDepartInSpeedUp(DesignDepart)]).toEqual([
    DesignDepart,
    false,
  ]);
  companyLevel().BuildingGetToc({ data: record(DesignDepart, 1, endingIn(2)) });
  expect(companyLevel().IsDepartInSpeedUp(DesignDepart)).toBe(true);
  await pass(6);
  expect(heard.slice(2)).toEqual(['counting true', 'filed 12', 'left 1', 'left 0', 'report 12 0', 'counting false']);
  expect(companyLevel().GetInLevelUpDepart()).toBe(0);
});

test.each([
  [true, true, ['counting false']],
  [true, false, []],
  [false, true, []],
])('a quick level-up, free %s and successful %s', (isFree, succ, events) => {
  companyLevel().isFreeSpeedUp = isFree;
  companyLevel().BuildingUplevQuickToc(succ);
  expect([heard, companyLevel().isFreeSpeedUp]).toEqual([events, false]);
});

test('prices are made up of the largest items, and the rest of a smallest one', () => {
  expect([0, 600, 601, 3600, 3601, 7200].map(time => companyLevel().CountTimeCost(time))).toEqual([
    0, 2, 4, 12, 12, 22,
  ]);
  expect([-1, 1, 10_000, 12_500].map(amount => companyLevel().CountResourceCost(amount))).toEqual([0, 1, 10, 11]);
  expect(companyLevel().CountResourceCost(12_500, 4)).toBe(60);
});

test('cards are worth their weighted abilities, and 0 where something is missing', () => {
  const [card] = cards().cardList;
  expect(companyLevel().getCardSkillValue(card.id)).toBe(0);
  card.exp = 5;
  Object.assign(card.attr!, { analyze: 10, market: 7 });
  const staffed = [AnalyseDepart, SalesDepart, Company].map(type => record(type, 1, { card_ids: [0, card.id, -1] }));
  companyLevel().BuildingListToc({ list: staffed });
  const entries = staffed.map(({ type }) => companyLevel().GetDepartData(type));
  expect(entries.map(entry => companyLevel().getCardSkillAllValue(entry))).toEqual([13, 8, 0]);
  expect(entries.map(entry => companyLevel().getCardAllAbility(entry))).toEqual([10, 7, 7]);
});

test('the analysis opens places by its level, and its job ends with the clock', () => {
  expect([companyLevel().AnalyseIsUnLock(1), companyLevel().getAnalyseState()]).toEqual([false, WorkState.normal]);
  companyLevel().BuildingGetToc({ data: record(AnalyseDepart, 2) });
  expect([2, 3].map(id => companyLevel().AnalyseIsUnLock(id))).toEqual([true, false]);
  const stateWith = (seconds: number) => {
    companyLevel().setAnalyseInfo({ id: 1, buy_finish: Global.GetServerTime() + seconds });
    return companyLevel().getAnalyseState();
  };
  expect([1, 0].map(stateWith)).toEqual([WorkState.doing, WorkState.finish]);
});

test("the next role begins without the last one's departments", async () => {
  companyLevel().BuildingGetToc({ data: record(SalesDepart, 3, { card_ids: [7], ...endingIn(60) }) });
  await enterAsSample();
  heard.length = 0;
  await pass(2);
  expect([companyLevel().GetDepartAll(), companyLevel().IsAppoint(7), heard]).toEqual([[], false, []]);
});
