/*
 * Keeps each department's title, scaffold and upgrade mark in step with the company's data. One
 * refresh() redraws them together, on showing and on two events of the level-up manager, and
 * places the single countdown at the department being built up. Events are heard only between
 * onShow() and onHide().
 */
import { AddEventDispatch, RemoveEventDispatch } from '../../../Common';
import type { Sprite } from '../../../engine';
import type * as ui from '../../../ui';
import { CompanyInLevelUpUI } from '../../Company/LevelUp/CompanyInLevelUpUI';
import { CompanyLevelUpManager, companyLevel } from '../../Company/LevelUp/CompanyLevelUpManager';
import { EnumCompanyType } from '../../Company/LevelUp/EnumCompanyType';
import { BuildingTitleCom } from '../Component/BuildingTitleCom';
import { ProductTime } from '../ProductTime';

/** Only one department at a time can level up. */
export function canLevelUp(type: EnumCompanyType) {
  // Missing data and level 0 both mean no, and so does any department already in progress.
  const level = companyLevel().GetDepartData(type)?.BuildingLevel;
  return !!level && !companyLevel().GetInLevelUpDepart() && companyLevel().CanDepartLevelUp(type, level);
}

/** The company's departments behind the yard, with their levels and the countdown of the one that is being built up. */
export class OfficeController {
  readonly offices: { type: EnumCompanyType; node: Sprite; title: BuildingTitleCom }[];
  private countdown: CompanyInLevelUpUI;

  constructor(private view: ui.Product.Scene_ProductUI) {
    // Each child's name is looked up as a key of the enum, so the layout's node names must match
    // those keys.
    this.offices = view.box_offices.children.map(node => ({
      type: EnumCompanyType[node.name as keyof typeof EnumCompanyType],
      node,
      title: new BuildingTitleCom(node.findChild('title')),
    }));
    this.countdown = new CompanyInLevelUpUI(view.countdown, ProductTime.Upgrade);
  }

  onShow() {
    this.listen(AddEventDispatch);
    this.refresh();
  }

  onHide() {
    this.listen(RemoveEventDispatch);
    // Hiding the marks stops their pulses; the refresh in onShow() brings back those that are due.
    for (const { title } of this.offices) title.showUpgrade(false);
  }

  onDispose() {
    this.countdown.Destroy();
  }

  /**
   * Takes the add or the remove function, so both work on the same list of events and none stays
   * registered.
   */
  private listen(set: typeof AddEventDispatch) {
    set(CompanyLevelUpManager.EventUpdateBuildingList, this, this.refresh);
    set(CompanyLevelUpManager.EventDepartLevelUpStateChange, this, this.refresh);
  }

  private refresh() {
    const rising = companyLevel().GetInLevelUpDepart();
    this.countdown.Show(!!rising);
    for (const { type, node, title } of this.offices) {
      const data = companyLevel().GetDepartData(type);
      title.setName(CompanyLevelUpManager.DepartTypeToStr(type));
      // Without data the title shows level 1, though canLevelUp() then refuses.
      title.setLevel(data?.BuildingLevel ?? 1);
      title.showUpgrade(canLevelUp(type));
      node.findChild<Sprite>('scaffold').visible = type === rising;
      if (type !== rising) continue;
      // Centred across the building, 48 above its lower edge: a node at x 100, 200 wide, with a
      // countdown 80 wide gives x 160.
      this.countdown.Pos(node.x + (node.width - this.view.countdown.width) / 2, node.y + node.height - 48, type);
      this.countdown.PersecondTimerCB(data?.LevelUpLeftTime ?? 0);
    }
  }
}
