/*
 * Offers the actions for one building and passes the player's choice to the manager. Setting
 * departType picks the buttons that fit; a click on a wired one tells an event with the type and
 * departParam, which ShowCompanyLevelUpView notes as the current choice. The appoint button writes
 * the same two manager fields directly.
 */
import { type EventKey, tell } from '../../../Common';
import type { Button } from '../../../engine';
import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';
import { CompanyLevelUpManager, companyLevel, type MenuChoice } from './CompanyLevelUpManager';
import { EnumCompanyType } from './EnumCompanyType';

/** What can be done with a department's building. */
export class CompanyMenuItem extends CommonViewObj {
  /** The number of a plant. */
  departParam: number | null = null;
  private type: EnumCompanyType | null = null;
  /**
   * `declare` emits no initialiser, so what Init assigns can't be reset by this class's own field
   * set-up.
   */
  declare private _btnDetail: Button;
  declare private _btnLevelUp: Button;
  declare private _btnSpeedUp: Button;
  declare private _btnAppoint: Button;

  protected override Init() {
    this._btnDetail = this.wire('BtnDetail', 1, CompanyLevelUpManager.EventCompanyDetail);
    this._btnLevelUp = this.wire('BtnLevelUp', 2, CompanyLevelUpManager.EventCompanyLevelUp);
    this._btnSpeedUp = this.wire('BtnSpeedUp', 3, CompanyLevelUpManager.EventCompanySpeedUp);
    this._btnAppoint = this._rootNode.findChild('BtnAppoint');
    this._btnAppoint.on('click', this, this.appoint);
  }

  get departType() {
    return this.type;
  }

  set departType(type: EnumCompanyType | null) {
    const company = companyLevel();
    const isOverview = type === EnumCompanyType.HumanResource;
    this.type = type;
    this._btnAppoint.label = isOverview ? '总览' : '委任';
    this._btnAppoint.visible = isOverview || (type != null && company.appointType.includes(type));
    // Null, or a type of value 0, leaves the next two buttons as they were; otherwise exactly one
    // of them shows.
    if (!type) return;
    this._btnSpeedUp.visible = company.IsDepartInLevelUp(type);
    this._btnLevelUp.visible = !this._btnSpeedUp.visible;
  }

  Pos(x?: number | null, y?: number | null) {
    if (x != null) this._rootNode.x = x;
    if (y != null) this._rootNode.y = y;
  }

  private wire(name: string, viewType: number, event: EventKey<MenuChoice>) {
    const button: Button = this._rootNode.findChild(name);
    // The fields are read at click time, so one wiring serves whichever building the menu is set
    // to later.
    button.on('click', this, () => {
      tell(event, [viewType, this.type, this.departParam]);
      this.Show(false);
    });
    return button;
  }

  private appoint() {
    const company = companyLevel();
    company.buildingType = this.type;
    company.buildingParam = this.departParam;
  }
}
