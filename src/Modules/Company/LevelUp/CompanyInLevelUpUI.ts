/*
 * Drives the countdown text over a building and a button that asks to skip the rest of a level-up.
 * For an upgrade, the manager's timer event feeds PersecondTimerCB; for another ProductTime
 * nothing here subscribes, so the text waits for a direct call. A click sets a flag on the manager
 * and then asks the model.
 */
import { bus, getInstance } from '../../../Common';
import type { Button, Label, Sprite } from '../../../engine';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { ProductTime } from '../../Products/ProductTime';
import { CompanyLevelUpManager, companyLevel } from './CompanyLevelUpManager';
import { CompanyLevelUpModel } from './CompanyLevelUpModel';
import type { EnumCompanyType } from './EnumCompanyType';

/** The countdown over a building that is levelling up. Whoever makes it places, shows and destroys it. */
export class CompanyInLevelUpUI {
  departType?: EnumCompanyType;
  private _btnFreeSpeedUp: Button;
  private _textLeftTime: Label;

  constructor(
    private _rootNode: Sprite,
    private _productimeType: ProductTime,
  ) {
    this._btnFreeSpeedUp = _rootNode.findChild('BtnFreeSpeedUp');
    this._textLeftTime = _rootNode.findChild('LeftTimeShow/TextTime');
    _rootNode.findChild<Label>('timeName').text = '';
    this._btnFreeSpeedUp.on('click', this, this.speedUp);
    if (this.isUpgrade) bus().on(CompanyLevelUpManager.EventDepartLevelUpLeftTimer, this, this.PersecondTimerCB);
    this.Show(false);
  }

  private get isUpgrade() {
    return this._productimeType === ProductTime.Upgrade;
  }

  PersecondTimerCB(leftTime: number) {
    const left = Math.max(0, leftTime);
    this._textLeftTime.text = TimeUtil.GetLeftDayHMS(left, ':', '天  ');
    // With 0 free seconds, 5 left gives 5 <= 0, so the button hides; at 0 left it shows.
    this.ShowFreeSpeedUpBtn(this.isUpgrade && left <= companyLevel().GetFreeSpeedUpTime());
  }

  Show(isShow: boolean) {
    this._rootNode.visible = isShow;
  }

  ShowFreeSpeedUpBtn(isShow: boolean) {
    this._btnFreeSpeedUp.visible = isShow;
  }

  Pos(x?: number | null, y?: number | null, departType?: EnumCompanyType) {
    if (x != null) this._rootNode.x = x;
    if (y != null) this._rootNode.y = y;
    // Overwritten even when omitted, whereas a null coordinate keeps the old one.
    this.departType = departType;
  }

  Destroy() {
    // Without this the bus would go on calling a view whose nodes are destroyed.
    bus().off(CompanyLevelUpManager.EventDepartLevelUpLeftTimer, this, this.PersecondTimerCB);
    this._rootNode.destroy();
  }

  private speedUp() {
    const company = companyLevel();
    // Set before the request, since BuildingUplevQuickToc reads the flag when the reply comes and
    // then clears it.
    company.isFreeSpeedUp = true;
    getInstance(CompanyLevelUpModel).BuildingUplevQuickTos(company.departInLevelUp, 0, 0, 0);
  }
}
