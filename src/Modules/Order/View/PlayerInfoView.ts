/*
 * Shows the player's picture, name, level, power, experience and VIP level, and keeps no copy of
 * them: each refresh reads them again from Global and the managers. Show switches visibility and
 * listening together. While it listens, each bus event runs just the refresh that belongs to it.
 */
import { bus, type EventKey, getInstance, StringUtil } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { pointer } from '../../../engine';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { icons } from '../../Common/links/icons';
import { config } from '../../Config/ConfigManager';
import { growth } from '../../GrowSys/GrowSysManager';
import { GuideData } from '../../Guide/GuideData';
import { mainUi } from '../../MainUI/MainUiManager';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { vips } from '../../Vip/VipManager';

/** Who the player is, at the top left of the screen. It keeps up to date while it shows. */
export class PlayerInfoView extends ui.Order.PlayerInfoViewUI {
  constructor() {
    super();
    this.Init();
    this.HeadRedPoint.visible = false;
  }

  Init() {
    this.mouseThrough = true;
    this.ImageHead.on('click', this, this.openGrowth);
  }

  set Level(level: number) {
    this.TextLevel.text = `${level}级`;
  }

  set Power(power: number) {
    this.TextPower.text = power;
  }

  set Head(picture: string) {
    loadPicture(this.ImageHead, StringUtil.format('res/Image/Role/{0}.png', picture));
  }

  Show(isShow: boolean) {
    // Sets visibility and then starts or stops listening. Setting visible directly would leave the
    // listeners as they were.
    this.visible = isShow;
    if (isShow) this.OnShow();
    else this.OnHide();
  }

  OnShow() {
    this.TextPower.font = 'mainui';
    this.RefreshName();
    const hero = config().GetConfigByIdAync('CreateRole', Global.role_base.hero_id);
    // If the config has no row for this hero, the picture stays as it was.
    if (hero) this.Head = hero.head;
    this.UpdateView();
    for (const [event, refresh] of this.refreshes) bus().on(event, this, refresh);
  }

  OnHide() {
    for (const [event, refresh] of this.refreshes) bus().off(event, this, refresh);
  }

  /**
   * OnShow and OnHide both walk this list, so what is added is also removed. The array is new on
   * each read, but the methods in it are the same functions, which lets off() find them.
   */
  private get refreshes(): [event: EventKey, refresh: () => void][] {
    return [
      [CommonEnum.EventKey_RoleExp, this.refreshAttr],
      [CommonEnum.EventKey_RoleLevUp, this.UpdtRoleLev],
      [CommonEnum.EventKey_NameUpdt, this.RefreshName],
      [CommonEnum.EventKey_UpdateRoleAttr, this.refreshAttr],
      [CommonEnum.EventKey_VipUpdate, this.UpdateVipShow],
      [CommonEnum.RedPoint_GrowSys, this.updateHeadRedPoint],
    ];
  }

  /**
   * Refreshes the values only; visibility and listeners stay untouched.
   */
  ShowCB(isShow: boolean) {
    if (isShow) this.UpdateView();
  }

  UpdateView() {
    this.Level = Global.role_base.level;
    this.refreshAttr();
    this.UpdateVipShow();
    this.updateHeadRedPoint();
  }

  refreshAttr() {
    const { exp } = Global.role_base;
    const needed = config().GetConfigByIdAync('level', Global.level, 'level')?.exp;
    this.Power = growth().fightPoint;
    // With 30 of 120 points the bar stands at 0.25 and the text reads 30/120. If the level has no
    // row or needs 0, the bar is full and the text is the bare experience, which also avoids a
    // division by zero.
    this.expBar.setValue(needed ? exp / needed : 1);
    this.expTxt.text = needed ? StringUtil.format('{0}/{1}', exp, needed) : exp;
  }

  /** The buttons at the bottom come with a certain level. */
  UpdtRoleLev() {
    this.Level = Global.role_base.level;
    const hasButtons = Global.level >= getInstance(GuideData).productLev[2];
    upperPanel().ShowBottomSystemBtnUI(hasButtons);
    this.refreshAttr();
    this.updateHeadRedPoint();
  }

  RefreshName() {
    this.TextRenown.text = Global.role_name;
  }

  UpdateVipShow() {
    const level = vips().NowVipLevel;
    this.vipTxt.text = `V${level}`;
    // Level 0 means no VIP, so the label is hidden instead of showing V0.
    this.vipTxt.visible = level > 0;
  }

  updateHeadRedPoint() {
    this.HeadRedPoint.visible = growth().checkRedPoint() > 0;
  }

  /** Many screens have their way back there: whoever taps on after leaving one stays out. */
  private openGrowth() {
    if (!pointer.isBlind) mainUi().OnClickIcon(icons.Icon_Home);
  }
}
