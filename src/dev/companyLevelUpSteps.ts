/*
 * Feeds company buildings into the game and builds the small nodes that show them, for previews
 * and tests. Building records go through `feedBuilding` in the form of a server message, and the
 * company's level-up screen is opened on top of them. Founding the company first lifts the guide's
 * state and starts production, then announces level 1. Menus and countdowns are made on their own,
 * outside any scene.
 */
import { BuildingCountdown, BuildingMenu } from '../../layouts/kit/buildings';
import { getInstance } from '../Common';
import { createNode, type Sprite, set } from '../engine';
import { Global } from '../Modules/Common/Global';
import { Build_LevelUp } from '../Modules/Company/LevelUp/Build_LevelUp';
import { CompanyInLevelUpUI } from '../Modules/Company/LevelUp/CompanyInLevelUpUI';
import { companyLevel } from '../Modules/Company/LevelUp/CompanyLevelUpManager';
import { CompanyMenuItem } from '../Modules/Company/LevelUp/CompanyMenuItem';
import { EnumCompanyType } from '../Modules/Company/LevelUp/EnumCompanyType';
import { GuideState } from '../Modules/Guide/enums';
import { guide } from '../Modules/Guide/GuideManager';
import { player } from '../Modules/Player/PlayerManager';
import { ProductLoop } from '../Modules/Products/ProductLoop';
import { ProductTime } from '../Modules/Products/ProductTime';
import { see } from './play';

/** With `seconds`, it is levelling up for so long. */
export function feedBuilding(type: EnumCompanyType, lev: number, seconds = 0) {
  // Zero seconds stay 0, meaning no upgrade is running, instead of becoming the current time.
  const uplev_finish = seconds && Global.GetServerTime() + seconds;
  companyLevel().BuildingGetToc({ data: { type, lev, param: 0, uplev_finish } });
}

/** Without a level, no record of the company has come. */
export function announceCompany(level?: number) {
  // Level 0 counts as no level: no record is sent, but the screen opens all the same.
  if (level) feedBuilding(EnumCompanyType.Company, level);
  player().ShowCompanyLevUp();
  return see(Build_LevelUp);
}

export function foundCompany() {
  guide().guideState.remove(GuideState.buildCompany);
  getInstance(ProductLoop).start();
  return announceCompany(1);
}

export function menuOf(departType: EnumCompanyType) {
  return set(new CompanyMenuItem(createNode(BuildingMenu({})) as Sprite), { departType });
}

export function newCountdown() {
  const node = createNode(BuildingCountdown({})) as Sprite;
  const countdown = new CompanyInLevelUpUI(node, ProductTime.Upgrade);
  countdown.Show(true);
  // The countdown is a separate object, so it is tied to the node here; otherwise it would outlive
  // the node it writes to.
  node.onDispose = () => countdown.Destroy();
  return node;
}
