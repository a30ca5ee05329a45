import { bus, getInstance, tell } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { springUp } from '../../../Core/View/motion';
import type { Label, List, Picture } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import type { p_kvi, p_live_guest } from '../../Net/Proto';
import { showProfileOfOther } from '../../RoleInfo/profiles';
import { room } from '../WebCastManager';
import { WebCastModel } from '../WebCastModel';
import { showGiftIcon } from './giftPictures';

type RowCell = ui.WebCast.Panel_ContributionUI.itemList;
type GiftCell = ui.WebCast.Panel_ContributionUI.giftList;

const rankingTab = 0;
const medals = ['WebCast/Live48.png', 'WebCast/Live49.png', 'WebCast/Live50.png'];

/** Who has given the most to the room on view, and who is in it. */
export class PanelContribution extends ui.WebCast.Panel_ContributionUI {
  /** The selected tab. */
  static nowType = rankingTab;

  declare itemList: ListOf<contributionItem>;
  declare giftList: List<p_kvi, GiftCell>;

  override onInit() {
    BaseItemRender.setListHandler(this.itemList, contributionItem);
    BaseItemRender.setListHandler(this.giftList, contributionGiftItem);
    this.navTab.selectHandler = index => this.onNavSelectChange(index);
    this.btnCloseContribution.on('click', this, this.closeContribution);
    this.closeBg.on('click', this, this.close, [true]);
    this.giftList.array = [];
  }

  override onShow() {
    this.navTab.selectedIndex = rankingTab;
    getInstance(WebCastModel).m_live_guest_list_tos();
    bus().on(CommonEnum.EventKey_Contribution, this, this.openContributionDetail);
    bus().on(CommonEnum.EventKey_GiftContribution, this, this.showGiftList);
    this.rise.play();
  }

  private onNavSelectChange(tab: number) {
    const guests = tab === rankingTab ? room().giveRankInfo : room().getPlayerList(!room().otherWebCastInfo);
    PanelContribution.nowType = tab;
    // The audience changes in place while guests come and go.
    this.itemList.array = [...guests];
    this.itemList.scrollTo(0);
    this.empty.visible = !guests.length;
  }

  private openContributionDetail(guest: p_live_guest) {
    this.contributionDetail.visible = true;
    springUp(this.contributionDetail);
    showGuest(this, this.contributionNum, guest);
    this.renqiTxt.text = String(guest.power);
  }

  private showGiftList(gifts: p_kvi[]) {
    this.giftList.array = gifts.sort((a, b) => b.key - a.key);
  }

  private closeContribution() {
    this.contributionDetail.visible = false;
  }
}

class contributionItem extends BaseItemRender<RowCell> {
  private guest: p_live_guest;

  constructor(cell: RowCell) {
    super(cell);
    cell.roleDetail.on('click', this, this.onClick);
    cell.imgHead.on('click', this, this.imgHeadHd);
  }

  override SetData(guest: p_live_guest, index: number) {
    const { rankImg, rankText, roleContribution } = this.nodeItem;
    const medal = PanelContribution.nowType === rankingTab ? medals[index] : undefined;
    this.guest = guest;
    rankImg.visible = !!medal;
    rankImg.skin = medal ?? null;
    rankText.visible = !medal;
    rankText.text = String(index + 1);
    showGuest(this.nodeItem, roleContribution, guest);
  }

  private onClick() {
    const host = room().otherWebCastInfo?.role_id ?? Global.role_id;
    getInstance(WebCastModel).m_live_show_give_tos(host, this.guest.id);
    tell(CommonEnum.EventKey_Contribution, [this.guest]);
  }

  private imgHeadHd() {
    showProfileOfOther(this.guest.id);
  }
}

function contributionGiftItem(cell: GiftCell, { key, value }: p_kvi) {
  showGiftIcon(key, cell.iconImg);
  cell.numTxt.text = `X${value}`;
}

interface GuestNodes {
  roleName: Label;
  roleLv: Label;
  vipLabel: Label;
  imgHead: Picture;
}

function showGuest(nodes: GuestNodes, contribution: Label, guest: p_live_guest) {
  nodes.roleName.text = guest.name;
  nodes.roleLv.text = `Lv.${guest.level}`;
  nodes.vipLabel.text = guest.vip > 0 ? `V${guest.vip}` : '';
  contribution.text = `贡献度：${guest.value}`;
  loadPicture(nodes.imgHead, guest.head);
}
