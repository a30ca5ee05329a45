/*
 * Fills the player's home panel from state that lives elsewhere: `Global`, `growth()`, `garage()`
 * and the config tables. `onShow` subscribes to the bus, paints everything through `refresh` and
 * then announces the panel, while `onHide` unsubscribes and announces that it has gone. In
 * between, each event leads to the small refresh method for its part of the panel. Those methods
 * take no event data and read their source anew, so they can run in any order and as often as
 * needed.
 */
import { bus, eventKey, tell } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import type { Label } from '../../../engine';
import * as ui from '../../../ui';
import { ProgressCom } from '../../Common/bars/ProgressCom';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { icons } from '../../Common/links/icons';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { config } from '../../Config/ConfigManager';
import { equipment } from '../../Equipment/EquipmentManager';
import { EnumTotleAttrViewType } from '../../Equipment/enums';
import { MsgUI_EquipSuit } from '../../Equipment/View/MsgUI_EquipSuit';
import { showTotal } from '../../Equipment/View/MsgUI_TotleAttr';
import { garage } from '../../LuxuryCar/NewLuxuryCarManager';
import { mainUi } from '../../MainUI/MainUiManager';
import { Figure } from '../../Player/View/Figure';
import { GrowSysManager, growth, isOpen } from '../GrowSysManager';
import { skillFields, titleEntry } from '../rules';
import { PanelAttributeView } from './PanelAttributeView';
import { PanelTitleView } from './PanelTitleView';

/** The player at home: figure, title, car and attributes. */
export class PanelUserInfoView extends ui.GrowSys.Panel_UserInfoUI {
  static readonly EventUserInfoViewChange = eventKey<[isShow: boolean]>('PanelUserInfoView.EventUserInfoViewChange');

  /**
   * Field initialisers run right after the base constructor, so `pp_exp` and `img_fashion` must
   * already exist by then.
   */
  private readonly expBar = new ProgressCom(this.pp_exp, 0, 20);
  private readonly _figure = this.img_fashion.addChild(new Figure());

  override onInit() {
    this.btn_attrInfo.on('click', this, () => views().popView(PanelAttributeView));
    this.btn_package.on('click', this, () => mainUi().OnClickIcon(icons.Icon_Package));
    this.btn_title.on('click', this, () => views().openView(PanelTitleView));
    // The array holds the argument for `showTotal`, which lets one function serve three buttons
    // that differ only in the kind of total.
    this.BtnMaintainAttr.on('click', this, showTotal, [EnumTotleAttrViewType.Maintain]);
    this.BtnGemstoneAttr.on('click', this, showTotal, [EnumTotleAttrViewType.Gemstone]);
    this.BtnRefineAttr.on('click', this, showTotal, [EnumTotleAttrViewType.Refine]);
    this.BtnEquipSuit.on('click', this, () => views().showMessageUI(MsgUI_EquipSuit));
  }

  override onShow() {
    bus().on(CommonEnum.EventKey_UpdateRoleAttr, this, this.refreshAttr);
    // A second listener on the same event: a change of the role's attributes can move both the
    // fight points and the six skill values. `EventKey_CompAttrChange` below redraws the skills
    // alone.
    bus().on(CommonEnum.EventKey_UpdateRoleAttr, this, this.refreshCompAttr);
    bus().on(CommonEnum.EventKey_RefreshFashion, this, this.refreshFashion);
    bus().on(CommonEnum.EventKey_RefreshTitle, this, this.refreshTitle);
    bus().on(CommonEnum.EventKey_RoleLevUp, this, this.refreshUserInfo);
    bus().on(CommonEnum.EventKey_RoleExp, this, this.refreshUserInfo);
    bus().on(CommonEnum.RedPoint_GrowSys, this, this.refreshRedPoint);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.refreshRedPoint);
    bus().on(CommonEnum.EventKey_CompAttrChange, this, this.refreshCompAttr);
    bus().on(CommonEnum.EventKey_LuxuryCarUpdate, this, this.refreshLuxury);
    bus().on(GrowSysManager.EventWorldLvChange, this, this.refreshWorldLevel);
    // Nothing is heard while the panel is hidden, so all parts are painted again here. Announcing
    // comes after that, so whoever listens finds the panel filled.
    this.refresh();
    tell(PanelUserInfoView.EventUserInfoViewChange, true);
  }

  override onHide() {
    // Removes the bus listeners by their caller, so another `bus().on` with `this` in `onShow`
    // needs no matching line here. A listener under another caller would stay behind and go on
    // redrawing a hidden panel.
    bus().offCallers(new Set([this]));
    tell(PanelUserInfoView.EventUserInfoViewChange, false);
  }

  refresh() {
    this.refreshAttr();
    this.refreshUserInfo();
    this.refreshTitle();
    this.refreshFashion();
    this.refreshRedPoint();
    this.refreshCompAttr();
    this.refreshLuxury();
  }

  private refreshAttr() {
    const label = this.txt_fightPoint;
    label.text = growth().fightPoint;
    // The text must be set first, as `textWidth` depends on it. The button keeps 5 pixels from the
    // label but never goes left of 319: a label at 200 that is 80 wide gives max(314, 280) + 5 =
    // 319, and one 150 wide gives 355.
    this.btn_attrInfo.x = Math.max(314, label.x + label.textWidth) + 5;
  }

  private refreshUserInfo() {
    const { exp } = Global.role_base;
    const needed = config().GetConfigByIdAync('level', Global.level, 'level')?.exp ?? 0;
    this.txt_name.text = Global.role_name;
    this.txt_level.text = `Lv.${Global.level}`;
    // Follows the name, so it has to come after the new name is set: a name at 40 that is 100 wide
    // puts the level at 155.
    this.txt_level.x = this.txt_name.x + this.txt_name.textWidth + 15;
    this.txt_exp.text = [exp, needed].map(amount => GameStringUtil.GetMoneyFormatZh(amount)).join('/');
    // The bar takes the share of the level, not the amount: 50 of 200 gives 0.25.
    this.expBar.SetValue(exp / needed);
    // Checked again with each level or experience event, so the button can appear without
    // reopening the panel.
    this.btn_title.visible = isOpen(titleEntry);
    // `refresh` doesn't call this itself and relies on this line to fill in the world level.
    this.refreshWorldLevel();
  }

  private refreshWorldLevel() {
    this.txt_worldLv.text = `${growth().commonWorldLv}级`;
  }

  private refreshTitle() {
    const { curTitleId } = growth();
    // An id of 0 stands for no title, as `TitleItem` sends 0 to take one off. An id without a row
    // in the table also ends with the picture hidden.
    const title = curTitleId > 0 ? config().GetConfigByIdAync('title', curTitleId) : null;
    this.img_title.visible = !!title;
    loadPicture(this.img_title, title?.res ?? null);
  }

  private refreshFashion() {
    this._figure.update();
  }

  private refreshRedPoint() {
    this.titleRedPoint.visible = growth().checkTitleRedPoint();
  }

  private refreshCompAttr() {
    for (const [i, field] of skillFields.entries()) {
      // Effects count from 1 and the array from 0: `meili` at index 0 is effect 1. The order of
      // `skillFields` therefore decides which value lands in which label.
      const effect = equipment().getAttrCfg(i + 1);
      // Without a row there is no id to find the labels by, so they keep the text they had.
      if (!effect) continue;
      this.CompAttr.findChild<Label>(`txt_name_${effect.id}`).text = effect.name;
      // Cuts off the fraction, so 12.7 shows as 12.
      this.CompAttr.findChild<Label>(`txt_value_${effect.id}`).text = Math.floor(growth().getAttr(field));
    }
  }

  private refreshLuxury() {
    const id = garage().showSkinId;
    const car = config().GetConfigByIdAync('car', id, 'id', false);
    loadPicture(this.img_luxury, car?.img ?? null);
  }
}
