import { LayerManager } from '../../../Core/Layer/LayerManager';
import { views } from '../../../Core/View/UIManager';
import { set } from '../../../engine';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { GoodsType, MenuType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { config } from '../../Config/ConfigManager';
import type { goods } from '../../Config/Tables';
import { equipment } from '../../Equipment/EquipmentManager';
import { openPlainTip } from '../../Equipment/View/openTip';
import { p_equip, type p_kvi } from '../../Net/Proto';
import { EquipItemVo } from '../EquipItemVo';
import { EnumBtnsViewType } from '../enums';
import { bag } from '../PackageManager';
import { BtnItem } from './BtnItem';
import { CommonItem } from './CommonItem';
import { TipBtns } from './TipBtns';

const textColor = '#878f98';
const textSize = 22;
const belowText = 20;
const aboveButtons = 18;

/** What an item is, on a card above everything else. */
export class ItemTip extends ui.TipAlert.ItemTipUI {
  /** The goods that were asked for last. */
  static typeId = 0;

  readonly item = this.itemCon.addChild(new CommonItem(false));
  readonly tipBtns = this.View.addChild(set(new TipBtns(), { x: 510, y: 350 }));
  private readonly minHeight = this.imgBg.height;

  /** Equipment has a tip of its own, which also shows the attributes `p_ex_ext`. */
  static showTip(typeId: number, p_ex_ext?: p_kvi[] | null) {
    ItemTip.typeId = typeId;
    const row = bag().GetGeneralBaseCfg(typeId);
    if (!row) return;
    if (row.menuType === MenuType.Equip) showEquipmentTip(row, p_ex_ext);
    else views().showMessageUI(ItemTip);
  }

  override onInit() {
    this.tipBtns.onInit();
    this.bg.on('click', this, () => this.close());
  }

  override onShow() {
    this.tipBtns.onShow();
    LayerManager.UIMessage.addChild(this);
    this.SetData(ItemTip.typeId);
  }

  override onHide() {
    this.tipBtns.onHide();
    bag().forgetTip();
  }

  SetData(typeId: number) {
    const row = bag().GetGeneralBaseCfg(typeId);
    if (!row) return this.close();
    this.t1.text = row.name;
    this.t1.color = CommonEnum.getColorStr(row.color);
    this.t3.text = this.getType(row.type);
    this.t6.innerHTML = row.htmlDes
      ? GameStringUtil.HtmlFilterConfig(row.htmlDes, textColor, textSize)
      : GameStringUtil.GetColorString(row.desc, textColor, textSize);
    this.sheen.skin = `Common/sheen_${row.color}.png`;
    this.showRank(row);
    this.item.setDataByTypeId(typeId);
    this.tipBtns.UpdateBtns(EnumBtnsViewType.Item_Tip, typeId);
    this.arrange();
  }

  getType(type: number): string {
    return config().GetConfigByIdAync('ItemType', type)?.name ?? '';
  }

  /** Its power, or else its stage, or else the level that the role still lacks. */
  private showRank({ id, type, powerNum, level_min }: goods) {
    this.t5.visible = !!powerNum;
    if (powerNum) this.t5.text = powerNum;
    else if (type === GoodsType.Equip) {
      this.t2.text = `阶级：${equipment().getEquipmentCfg(id)?.step ?? 0}`;
    } else {
      this.t2.text = `等级：${level_min}`;
      this.t2.visible = Global.level < level_min;
    }
  }

  /** The card grows with its text and the buttons follow below it; together they stay in the middle. */
  private arrange() {
    const { imgBg, t6, tipBtns } = this;
    imgBg.height = Math.max(this.minHeight, t6.y - imgBg.y + t6.contentHeight + belowText);
    const bottom = imgBg.y + imgBg.height + aboveButtons + tipBtns.showBtns.length * BtnItem.step;
    this.View.y = bottom - BtnItem.step - tipBtns.y;
    this.frame.height = bottom;
  }
}

function showEquipmentTip(row: goods, attributes?: p_kvi[] | null) {
  const piece = new EquipItemVo();
  piece.InitDataByCfg(row);
  if (attributes) piece.m_pequip = set(new p_equip(), { bind: false, ext_attrs: attributes });
  openPlainTip(piece);
}
