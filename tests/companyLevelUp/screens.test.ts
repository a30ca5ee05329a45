import { afterEach, expect, test, vi } from 'vitest';
import { tell } from '../../src/Common';
import { announceCompany, feedBuilding, foundCompany, menuOf, newCountdown } from '../../src/dev/companyLevelUpSteps';
import { exhibit } from '../../src/dev/preview';
import { Build_LevelUp } from '../../src/Modules/Company/LevelUp/Build_LevelUp';
import { CompanyLevelUpManager, companyLevel } from '../../src/Modules/Company/LevelUp/CompanyLevelUpManager';
import { CompanyLevelUpModel } from '../../src/Modules/Company/LevelUp/CompanyLevelUpModel';
import { EnumCompanyType } from '../../src/Modules/Company/LevelUp/EnumCompanyType';
import { GuideState } from '../../src/Modules/Guide/enums';
import { GuideManager, guide } from '../../src/Modules/Guide/GuideManager';
import { enterAsSample } from '../entry';
import { gone, pass, see, texts, touch } from '../game';

const { Company, HumanResource, SalesDepart, Plant } = EnumCompanyType;

afterEach(() => vi.restoreAllMocks());

test('the company is founded and named once, and then grows storey by storey', async () => {
  await enterAsSample();
  const named = vi.spyOn(CompanyLevelUpModel.prototype, 'm_pd_comp_set_name_tos');
  const lesson = vi.spyOn(GuideManager.prototype, 'onSpecial');
  const founding = await foundCompany();
  expect(texts(founding)).toEqual(expect.arrayContaining(['公司成立', '公司起名', '星梦的公司']));
  expect(founding.box.visible).toBe(false);
  founding.inputName.text = '加qq传媒';
  await touch('确定');
  await see('名字不可用：包含非法字符');
  await touch('随机');
  await touch('确定');
  await gone(Build_LevelUp);
  Build_LevelUp.closeHd();
  expect([named.mock.calls, lesson.mock.calls]).toEqual([[[expect.stringMatching(/直播$/)]], [[1002]]]);

  const { title, box, house } = await announceCompany(3);
  expect(title.text).toBe('等级提升至3');
  expect(box.children.map(cell => cell.x)).toEqual([0, 150, 300]);
  expect(house.children.filter(storey => storey.visible)).toHaveLength(3);
  await touch('确定');
  await gone(Build_LevelUp);
});

test('before production has begun nothing is founded, and a level without a row still shows', async () => {
  await enterAsSample();
  guide().guideState.remove(GuideState.buildCompany);
  const { title, box } = await announceCompany(99);
  await pass(0.5);
  expect([title.text, box.children]).toEqual(['等级提升至99', []]);
  expect(guide().getState(GuideState.buildCompany)).toBeNull();
});

test("a building's menu offers what its department can do, and notes the choice", async () => {
  await enterAsSample();
  feedBuilding(SalesDepart, 1, 600);
  const menus = [Company, HumanResource, SalesDepart, Plant].map(menuOf);
  const offers = ['详情,升级', '详情,升级,总览', '详情,加速,委任', '详情,升级,委任'];
  expect(menus.map(menu => texts(menu.RootNode).join())).toEqual(offers);

  const [, , sales, plant] = menus;
  const choiceAfter = async (label: string, { RootNode }: typeof plant) => {
    await touch(label, RootNode);
    return [companyLevel().buildingType, companyLevel().buildingParam, RootNode.visible];
  };
  plant.departParam = 2;
  await exhibit(sales.RootNode, plant.RootNode);
  expect(await choiceAfter('委任', plant)).toEqual([Plant, 2, true]);
  expect(await choiceAfter('加速', sales)).toEqual([SalesDepart, null, false]);
});

test('the countdown offers its free speed-up only when no time is left', async () => {
  await enterAsSample();
  const node = newCountdown();
  await exhibit(node);
  const shownAt = (seconds: number) => {
    tell(CompanyLevelUpManager.EventDepartLevelUpLeftTimer, [seconds]);
    return texts(node).join();
  };
  expect([90_061, 59.9, -5].map(shownAt)).toEqual(['1天  01:01:01', '0天  00:00:59', '免费加速,0天  00:00:00']);
  await touch('免费加速');
  await see('功能暂未开放');
  expect(companyLevel().isFreeSpeedUp).toBe(true);
});
