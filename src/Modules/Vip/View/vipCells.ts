/** The cells of the VIP screen. */
import { StringUtil } from '../../../Common';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { config } from '../../Config/ConfigManager';
import { rowsOf } from '../../Config/rowsOf';
import type { Award, vip, vip_card } from '../../Config/Tables';
import { CommonItem } from '../../Package/View/CommonItem';
import { VipCard } from '../cards';
import { investments } from '../InvestManager';
import { VipManager, vips } from '../VipManager';

const screen = () => investments().vipView;

/** The button of a level. */
export class VipLevItem extends BaseItemRender<ui.Vip.Panel_VipUI.listVipLev> {
  SetData({ level }: vip) {
    const { btn, line, red } = this.nodeItem;
    btn.label = level;
    btn.selected = level === vips().chooseLev;
    btn.clickHandler = () => screen()?.vipChooseLev(level);
    line.visible = level !== rowsOf('vip').at(-1)?.level;
    red.visible = vips().canBuyAward(level);
  }
}

/** A card on offer. */
export class VipTopItem extends BaseItemRender<ui.Vip.Panel_VipUI.listVipTop> {
  private readonly item = this.nodeItem.box.addChild(CommonItem.new80());
  private card: vip_card | null = null;

  constructor(cell: ui.Vip.Panel_VipUI.listVipTop) {
    super(cell);
    cell.on('click', this, () => this.card && screen()?.vipChooseCard(this.card));
  }

  SetData(card: vip_card) {
    const { face, txt, img2, TextMoney, des, con, red } = this.nodeItem;
    const isSuper = card.id === VipCard.Super;
    const terms = isSuper ? '' : `${card.open_lv}级免费领取`;
    this.card = card;
    this.item.setDataByArray(card.typeId);
    face.skin = isSuper ? 'VipLounge/superOffer.png' : 'VipLounge/trialOffer.png';
    txt.text = card.name;
    TextMoney.text = card.price;
    img2.visible = card.id === vips().chooseCard?.id;
    des.text = VipManager.canBuy(card.id) ? terms : '已体验';
    con.visible = isSuper;
    red.visible = VipManager.canBuy(card.id, true) > 0;
  }
}

/** A privilege. */
export class VipMiddleItem extends BaseItemRender<ui.Vip.Panel_VipUI.listVipMiddle> {
  SetData(id: number) {
    const right = config().GetConfigByIdAync('VipRight', id);
    this.nodeItem.txt.innerHTML = StringUtil.Str2ColorCode(right?.des ?? '');
  }
}

/** A thing in the pack. */
export class VipBottomItem extends BaseItemRender<ui.Vip.Panel_VipUI.listVipBottom> {
  private readonly item = this.nodeItem.con.addChild(CommonItem.new80());

  SetData(award: Award) {
    this.item.setDataByArray(award);
  }
}
