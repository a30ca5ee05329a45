/*
 * Draws the player's worn equipment around a figure, with fight power, level and experience, and
 * opens the related windows from its buttons. Button handlers are set up in onInit, while onShow
 * subscribes to the bus, draws everything once through refresh and plays the entrance. After that
 * an event redraws as little as it needs: an attribute change touches only the fight power, gained
 * experience only the role's data, changed equipment only the slots. A level-up or a change in the
 * bag runs the full refresh.
 */
import { bus } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { EquipmentRecycleView } from '../../CardRecycle/View/EquipmentRecycleView';
import { ProgressCom } from '../../Common/bars/ProgressCom';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { icons } from '../../Common/links/icons';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { config } from '../../Config/ConfigManager';
import { growth } from '../../GrowSys/GrowSysManager';
import { PanelAttributeView } from '../../GrowSys/View/PanelAttributeView';
import { mainUi } from '../../MainUI/MainUiManager';
import { Figure } from '../../Player/View/Figure';
import { sounds } from '../../Sound/SoundManager';
import { equipment } from '../EquipmentManager';
import { EnumTotleAttrViewType } from '../enums';
import { isRecyclingOpen } from '../rules/redPoints';
import { MsgUI_EquipSuit } from './MsgUI_EquipSuit';
import { showTotal } from './MsgUI_TotleAttr';
import { WornSlot } from './WornSlot';

/** The first page of the equipment screen: the player on a stage, amid what is worn. */
export class Panel_NewWearEquip extends ui.Equipment.Panel_NewWearEquipUI {
  /**
   * Each part finds its node by number, so part 3 needs a child named equipmentSlot3 in
   * box_defaultItem. The slots are built as the panel is constructed and reused by every later
   * redraw.
   */
  readonly slots = equipment().allEquipParts.map(
    part => new WornSlot(this.box_defaultItem.findChild(`equipmentSlot${part}`), part),
  );
  private readonly expBar = new ProgressCom(this.pp_exp, 0, 20);
  private readonly _figure = this.img_fashion.addChild(new Figure());

  override onInit() {
    this.box_defaultItem.visible = equipment().isOpen;
    this.btn_attrInfo.on('click', this, () => views().popView(PanelAttributeView));
    this.BtnMaintainAttr.on('click', this, () => showTotal(EnumTotleAttrViewType.Maintain));
    this.BtnGemstoneAttr.on('click', this, () => showTotal(EnumTotleAttrViewType.Gemstone));
    this.BtnRefineAttr.on('click', this, () => showTotal(EnumTotleAttrViewType.Refine));
    this.BtnEquipSuit.on('click', this, () => views().showMessageUI(MsgUI_EquipSuit));
    this.btn_recycle.on('click', this, () => views().popView(EquipmentRecycleView));
    this.btn_package.on('click', this, () => mainUi().OnClickIcon(icons.Icon_Package));
  }

  override onShow() {
    bus().on(CommonEnum.EventKey_UpdateRoleAttr, this, this.showFightPoint);
    bus().on(CommonEnum.EventKey_RefreshFashion, this, () => this._figure.update());
    bus().on(CommonEnum.EventKey_RoleLevUp, this, this.refresh);
    bus().on(CommonEnum.EventKey_RoleExp, this, this.showRole);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.refresh);
    bus().on(CommonEnum.EventKey_RefreshEquipment, this, this.showSlots);
    bus().on(CommonEnum.EventKey_EquipRecycleSuccess, this, this.showSlots);
    this.refresh();
    this.arriving.play(0, false);
  }

  private refresh() {
    this.showFightPoint();
    this.showRole();
    this.showSlots();
  }

  private showFightPoint() {
    const label = this.txt_fightPoint;
    label.text = growth().fightPoint;
    // Keeps the button clear of the number, but never left of 475. With the label at x 400, a text
    // 50 wide ends at 450, so 470 wins and the button sits at 475; a text 120 wide ends at 520 and
    // pushes it to 525.
    this.btn_attrInfo.x = Math.max(470, label.x + label.textWidth) + 5;
  }

  private showRole() {
    const { exp } = Global.role_base;
    // A level without a row in the table counts as needing 0.
    const needed = config().GetConfigByIdAync('level', Global.level, 'level')?.exp ?? 0;
    this.txt_name.text = Global.role_name;
    this.txt_level.text = Global.level;
    this.txt_exp.text = `${GameStringUtil.GetMoneyFormatZh(exp)}/${GameStringUtil.GetMoneyFormatZh(needed)}`;
    this.expBar.SetValue(exp / needed);
    this.btn_recycle.visible = isRecyclingOpen();
  }

  private showSlots() {
    // The filter is also what redraws the slots: it calls refresh on every one and keeps those
    // that report a change. A call that stops at the first match, such as some, would leave the
    // slots after it stale.
    const changed = this.slots.filter(slot => slot.refresh());
    // One sound plays however many slots changed, and none while the panel is not active.
    if (changed.length && this.IsActive()) sounds().PlaySound(EnumSoundType.OccupationPromote);
    this.recycle_red.visible = equipment().checkRecycleRedPoint();
  }
}
