import type { Box } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { AwardState } from '../../Common/enums';
import { config } from '../../Config/ConfigManager';
import type { Award, DailyPay, pay } from '../../Config/Tables';
import { CommonItem } from '../../Package/View/CommonItem';
import { payments } from '../../Pay/PayManager';
import { player } from '../../Player/PlayerManager';
import { dailyPacks } from '../DailyPayManager';

type PackCell = Box &
  Pick<ui.Vip.Panel_DailyPayUI.listItem, 'title' | 'picture' | 't1' | 'btn1' | 'gotImg'> & {
    list: ListOf<DailyPayItemBtn>;
  };

/** The stall with today's packs. */
export class PanelDailyPay extends ui.Vip.Panel_DailyPayUI {
  static ins: PanelDailyPay | null = null;

  declare listItem: ListOf<DailyPayItem>;
  vo: DailyPay | null = null;

  static updateView() {
    PanelDailyPay.ins?.update();
  }

  override onInit() {
    PanelDailyPay.ins = this;
    BaseItemRender.setListHandler(this.listItem, DailyPayItem);
    this.closeBtn.on('click', this, this.close, [true]);
    this.noPayment.visible = !payments().hasShell;
  }

  override onShow() {
    this.vo = dailyPacks().getDayItem();
    this.update();
  }

  override onHide() {
    player().ShowNextPop();
  }

  override onDispose() {
    if (PanelDailyPay.ins === this) PanelDailyPay.ins = null;
  }

  update() {
    this.listItem.array = this.vo?.payId ?? [];
  }
}

class DailyPayItem extends BaseItemRender<PackCell> {
  vo: pay | null = null;

  constructor(cell: PackCell) {
    super(cell);
    BaseItemRender.setListHandler(cell.list, DailyPayItemBtn);
    cell.btn1.on('click', this, () => this.vo && payments().SDKPay(this.vo, this.vo.description));
  }

  SetData(payId: number, index: number) {
    const { title, picture, list, t1, btn1, gotImg } = this.nodeItem;
    const pack = config().GetConfigByIdAync('pay', payId);
    const isSoldOut = dailyPacks().getState(index) === AwardState.got;
    this.vo = pack;
    title.text = pack?.name ?? '';
    picture.skin = pack?.picture ?? null;
    list.array = pack?.awards ?? [];
    gotImg.visible = isSoldOut;
    btn1.visible = !!pack && !isSoldOut;
    btn1.label = pack && `${pack.rmb}元抢购`;
    btn1.gray = !payments().hasShell;
    btn1.findChild('red').visible = payments().hasShell;
    t1.text = btn1.visible ? `每日限购${dailyPacks().getDayItem()?.count[index]}次` : '';
  }
}

class DailyPayItemBtn extends BaseItemRender {
  private readonly item = this.nodeItem.addChild(new CommonItem());

  SetData(award: Award) {
    this.item.setDataByArray(award);
  }
}
