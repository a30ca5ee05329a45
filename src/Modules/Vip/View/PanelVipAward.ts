import { bus, getInstance } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { awardState, showClaim } from '../../Common/nodes/claims';
import { rowsOf } from '../../Config/rowsOf';
import type { vip_give } from '../../Config/Tables';
import { CommonItem } from '../../Package/View/CommonItem';
import { Tips } from '../../TipAlert/Tips';
import { vips } from '../VipManager';
import { VipModel } from '../VipModel';

const isClaimed = (day: number) => !vips().canGetAward(day);
const hasCome = (day: number) => day <= vips().canGetVipDay();

/** A week of thanks for who has given super VIP. */
export class PanelVipAward extends ui.Vip.Panel_VipAwardUI {
  declare awardList: ListOf<awardVipItemRender>;

  override onInit() {
    BaseItemRender.setListHandler(this.awardList, awardVipItemRender);
    this.btnClose.on('click', this, this.close, [true]);
    // The second also tells of a new day.
    for (const event of [CommonEnum.EventKey_GetVipReward, CommonEnum.EventKey_VipUpdate]) {
      bus().on(event, this, this.showDays);
    }
  }

  override onShow() {
    this.showDays();
  }

  private showDays() {
    const days = rowsOf('vip_give');
    const claimed = days.filter(({ id }) => isClaimed(id)).sort((a, b) => a.id - b.id);
    this.awardList.array = [...days.filter(({ id }) => !isClaimed(id)), ...claimed];
  }
}

class awardVipItemRender extends BaseItemRender<ui.Vip.Panel_VipAwardUI.awardList> {
  private readonly items = [this.nodeItem.box1, this.nodeItem.box2].map(box => box.addChild(CommonItem.new80()));

  SetData({ id: day, reward }: vip_give) {
    const { lvTxt, getBtn: button, getImg: stamp, dot, lit } = this.nodeItem;
    lvTxt.text = `登录${day}天`;
    this.items.forEach((item, index) => {
      item.visible = index < reward.length;
      if (item.visible) item.setDataByArray(reward[index]);
    });
    showClaim({ button, stamp, dot, lit }, awardState(hasCome(day), hasCome(day) && isClaimed(day)), {
      unFinish: '领取',
    });
    button.clickHandler = () => claim(day);
  }
}

function claim(day: number) {
  if (hasCome(day)) getInstance(VipModel).m_vip_get_give_award_tos(day);
  else Tips.ShowTip('请明天在来领取');
}
