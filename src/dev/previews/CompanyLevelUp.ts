/*
 * Shows the company being founded and announced at several levels, and its building menus next to
 * a countdown. The menus are exhibited alone, without the screen that they belong to.
 */
import { EnumCompanyType } from '../../Modules/Company/LevelUp/EnumCompanyType';
import { announceCompany, feedBuilding, foundCompany, menuOf, newCountdown } from '../companyLevelUpSteps';
import { exhibit, previews } from '../preview';

const { Company, HumanResource, DesignDepart } = EnumCompanyType;

const atLevel = (level?: number) => ({ show: () => announceCompany(level), after: 2 });

const widgets = (seconds: number) => ({
  after: 3,
  show() {
    // Fed before the menus are fetched, so that they find the building already under way. The
    // 90,000 seconds of `levellingUp` are 25 hours, a countdown of more than a day.
    feedBuilding(DesignDepart, 1, seconds);
    return exhibit(...[Company, HumanResource, DesignDepart].map(type => menuOf(type).RootNode), newCountdown());
  },
});

export default previews({
  empty: atLevel(),
  founding: { show: foundCompany, after: 1.4 },
  level2: atLevel(2),
  level4: atLevel(4),
  level6: atLevel(6),
  levellingUp: widgets(90_000),
  freeSpeedUp: widgets(2),
});
