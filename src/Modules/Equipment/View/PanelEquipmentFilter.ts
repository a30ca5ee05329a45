import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { icons } from '../../Common/links/icons';
import { mainUi } from '../../MainUI/MainUiManager';
import type { EquipItemVo } from '../../Package/EquipItemVo';
import { equipment } from '../EquipmentManager';
import { isTooEarly } from '../rules/wearing';
import { showName, showWorn } from './comparing';
import { EquipmentPackageItem } from './EquipmentPackageItem';
import { shelve } from './PieceRow';

/** What the role can wear comes first, the newest and strongest on top; then what it can wear soonest. */
function byUse(a: EquipItemVo, b: EquipItemVo) {
  const isLater = isTooEarly(a) || isTooEarly(b);
  return isLater ? a.level - b.level : b.level - a.level || b.power - a.power;
}

/** The pieces of one part that lie in the bag, to choose one for wearing. */
export class PanelEquipmentFilter extends ui.Equipment.Panel_EquipmentFilterUI {
  declare equipmentList: ListOf<EquipmentPackageItem>;

  override onInit(part: number) {
    this.title.text = `选择${CommonEnum.equipmentPart2Str[part]}`;
    this.btn_close.on('click', this, this.close, [true]);
    this.btnMarket.on('click', this, this.openMarket);
    this.showWorn(part);
    BaseItemRender.setListHandler(this.equipmentList, EquipmentPackageItem, () => this.close());
    shelve(this, equipment().getEquipListByPart(part, true).sort(byUse));
  }

  private showWorn(part: number) {
    const worn = showWorn(this, part);
    if (worn) showName(this.wornName, worn);
    else this.wornName.text = '这个位置还空着';
    this.wornPower.text = worn ? `人气 ${worn.power}` : '';
  }

  private openMarket() {
    mainUi().OnClickIcon(icons.Icon_Transaction);
    this.close();
  }
}
