import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { vips } from '../../Vip/VipManager';
import { levelRow } from '../Room/rows';
import { room } from '../WebCastManager';
import { WebCastDetailGiftItem } from './giftCells';
import { skillTypes, WebCastDetailSkillItem } from './WebCastDetailSkillItem';

const giftTab = 0;
/** Where the numbers of the contribution end. */
const rightEdge = 695;

/** Explains the own room: its level, and the gifts and skills that levels unlock. */
export class PanelWebCastDetail extends ui.WebCast.Panel_WebCastDetailUI {
  declare giftList: ListOf<WebCastDetailGiftItem>;
  declare skillList: ListOf<WebCastDetailSkillItem>;

  override onInit() {
    BaseItemRender.setListHandler(this.giftList, WebCastDetailGiftItem);
    BaseItemRender.setListHandler(this.skillList, WebCastDetailSkillItem);
    this.navTab.selectHandler = index => this.onNavSelectChange(index);
    this.closeBtn.on('click', this, this.close, [true]);
  }

  override onShow() {
    this.navTab.selectedIndex = giftTab;
    this.showLevel();
    this.showHost();
    this.rise.play();
  }

  private showLevel() {
    const { curExpTxt, maxExpTxt } = this;
    const { webCastLv, contribute } = room();
    const needed = levelRow(webCastLv + 1)?.contribute;
    this.myLv.text = String(webCastLv);
    this.expBar.setValue(needed ? contribute / needed : 1);
    maxExpTxt.text = needed === undefined ? ' ' : `/${GameStringUtil.GetMoneyFormatZh(needed)}`;
    maxExpTxt.x = rightEdge - maxExpTxt.width;
    curExpTxt.text = GameStringUtil.GetMoneyFormatZh(contribute);
    curExpTxt.x = maxExpTxt.x - curExpTxt.width;
  }

  private showHost() {
    const vip = vips().NowVipLevel;
    this.vipLabel.text = vip ? `V${vip}` : '';
    this.roleName.text = Global.role_name;
    loadPicture(this.imgHead, Global.role_base.picture);
  }

  private onNavSelectChange(tab: number) {
    const isGifts = tab === giftTab;
    this.giftInfo.visible = this.giftList.visible = isGifts;
    this.skillList.visible = !isGifts;
    if (isGifts) this.giftList.array = room().getGiftList();
    else this.skillList.array = skillTypes;
    (isGifts ? this.giftList : this.skillList).scrollTo(0);
  }
}
