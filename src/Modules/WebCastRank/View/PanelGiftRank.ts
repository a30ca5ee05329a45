import { bus, getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import type { List } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { selectTab } from '../../Common/tabs/selectTab';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { RrimlessDescDivTip } from '../../Common/texts/RrimlessDescDivTip';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { commonValue } from '../../Config/commonValue';
import type { m_live_last_rank_toc, m_live_show_rank_toc, p_live_rank_data } from '../../Net/Proto';
import { showProfile } from '../../RoleInfo/profiles';
import { goodsOfGift, showGiftIcon } from '../../WebCast/View/giftPictures';
import { WebCastModel } from '../../WebCast/WebCastModel';
import { giftRankings } from '../WebCastRankManager';
import { PanelRankAward } from './PanelRankAward';
import { GiftRankItemRender, GiftRankWeekItemRender, placeText, supporterOf } from './rankRows';

type TypeCell = ui.WebCastRank.panel_GiftRankUI.giftList;

const thisWeekTab = 0;
const podium = [1, 2, 3] as const;
type Place = (typeof podium)[number];
/** The row of the table `Common`. */
const rules = 240;
const day = 86400;

/** The rooms that have received the most of a gift this week, and the winners of the last. */
export class PanelGiftRank extends ui.WebCastRank.panel_GiftRankUI {
  declare giftList: List<number, TypeCell>;
  declare rankList: ListOf<GiftRankItemRender>;
  declare lastWeekList: ListOf<GiftRankWeekItemRender>;

  private btnIndex = 0;
  private curType = -1;
  /** The end of the last week that ended before the player's eyes. */
  private endedWeek = 0;
  /** The hosts on the podium. */
  private fontThree: number[] = [];

  override onInit() {
    BaseItemRender.setListHandler(this.giftList, (cell, type, index) => this.btnListUpdate(cell, type, index));
    BaseItemRender.setListHandler(this.rankList, GiftRankItemRender);
    BaseItemRender.setListHandler(this.lastWeekList, GiftRankWeekItemRender);
    this.giftList.mouseHandler = ({ type }, index) => type === 'click' && this.onBtnClick(index);
    this.tab.selectHandler = index => this.OnTabChange(index);
    this.closeBtn.on('click', this, this.close, [true]);
    this.tipsBtn.on('click', this, this.clickTipsBtn);
    this.weekAwardBtn.on('click', this, this.clickWeekAwardBtn);
    for (const place of podium) this[`no${place}Head`].on('click', this, this.headClickHd, [place]);
  }

  override onShow() {
    bus().on(CommonEnum.EventKey_ShowGiftRank, this, this.updateRankList);
    bus().on(CommonEnum.EventKey_ShowWeekGiftRank, this, this.updateWeekRankList);
    selectTab(this.tab, thisWeekTab);
    this.timer.every(1000, this, this.setCountDown);
    this.setCountDown();
    this.living.play(0, true);
  }

  override onHide() {
    bus().off(CommonEnum.EventKey_ShowGiftRank, this, this.updateRankList);
    bus().off(CommonEnum.EventKey_ShowWeekGiftRank, this, this.updateWeekRankList);
    this.timer.stop(this, this.setCountDown);
    this.living.stop();
  }

  private OnTabChange(tab: number) {
    const isThisWeek = tab === thisWeekTab;
    this.noRank.visible = false;
    this.thisWeek.visible = this.weekAwardBtn.visible = isThisWeek;
    this.lastWeekList.visible = !isThisWeek;
    if (!isThisWeek) return getInstance(WebCastModel).m_live_last_rank_tos();
    this.giftList.array = giftRankings().giftTypeList;
    this.onBtnClick(0);
  }

  // This week

  private btnListUpdate({ btn, giftIcon }: TypeCell, type: number, index: number) {
    const gift = giftRankings().getGiftId(type);
    btn.selected = index === this.btnIndex;
    btn.label = goodsOfGift(gift)?.name ?? '';
    showGiftIcon(gift, giftIcon);
  }

  private onBtnClick(index: number) {
    this.btnIndex = index;
    this.curType = this.giftList.array[index] ?? this.curType;
    this.giftList.refresh();
    this.getRankList();
  }

  private getRankList() {
    if (this.curType > 0) getInstance(WebCastModel).m_live_show_rank_tos(this.curType);
  }

  private updateRankList({ rank_val, recv_num, rank_datas }: m_live_show_rank_toc) {
    this.myRoomRankTxt.text = placeText(rank_val);
    this.totalTxt.text = String(recv_num);
    this.setCountDown();
    this.fontThree = rank_datas.slice(0, podium.length).map(entry => entry.recv_id);
    for (const place of podium) this.showPlace(place, rank_datas[place - 1]);
    this.rankList.array = rank_datas.slice(podium.length);
    this.rankList.scrollTo(0);
    this.empty.visible = !this.rankList.array.length;
    this.crowning.play();
  }

  private showPlace(place: Place, entry: p_live_rank_data | undefined) {
    const supporter = supporterOf(entry);
    loadPicture(this[`no${place}Head`], entry?.recv_head ?? null);
    this[`no${place}Txt`].text = entry ? GameStringUtil.GetMoneyFormatZh(entry.recv_num) : '---';
    this[`no${place}NameTxt`].text = entry?.recv_name ?? '虚位以待';
    this[`no${place}BestName`].text = supporter.name;
    this[`no${place}GiftNum`].text = supporter.count;
  }

  /** The layout writes the units into the gaps. */
  private setCountDown() {
    const left = Math.max(0, giftRankings().rank_ovre - Global.GetServerTime());
    const parts = [(left % day) / 3600, (left % 3600) / 60, left % 60].map(part => TimeUtil.addZero(Math.floor(part)));
    this.timeTxt.text = Math.floor(left / day) + ' '.repeat(10) + parts.join(' '.repeat(9));
    if (!left) this.turnWeek();
  }

  private turnWeek() {
    if (this.endedWeek === giftRankings().rank_ovre) return;
    this.endedWeek = giftRankings().rank_ovre;
    this.getRankList();
    if (this.lastWeekList.visible) getInstance(WebCastModel).m_live_last_rank_tos();
  }

  private headClickHd(place: Place) {
    const host = this.fontThree[place - 1];
    if (host) showProfile(host);
  }

  private clickWeekAwardBtn() {
    views().popView(PanelRankAward);
  }

  private clickTipsBtn() {
    const text = commonValue(rules) ?? '';
    views().showMessageUI(RrimlessDescDivTip, ['规则', String(text)]);
  }

  // Last week

  private updateWeekRankList({ datas }: m_live_last_rank_toc) {
    if (datas.length) this.lastWeekList.array = datas;
    // The player may have turned back to this week meanwhile.
    else if (this.lastWeekList.visible) this.showUnclaimedCup();
  }

  /** Its pictures load only now, since it rarely shows. */
  private showUnclaimedCup() {
    this.noRank.visible = true;
    this.unclaimed.skin = 'res/Image/WebCastRank/unclaimed.png';
    this.keeper.url = 'res/DragonBones/WebCastRank/keeper.sk';
  }
}
