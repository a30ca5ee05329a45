import { getInstance } from '../../../Common';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { globalRow } from '../../Config/globalRow';
import { Tips } from '../../TipAlert/Tips';
import { PartyType } from '../../WebCast/enums';
import { room } from '../../WebCast/WebCastManager';
import { WebCastModel } from '../../WebCast/WebCastModel';
import { shows } from '../../WebCastActivity/WebCastActivityManager';
import { FirePowerItem } from './FirePowerItem';

const rulesTab = 0;
/** The row of the table `global`. */
const rules = 456;
/** In ms. A party lasts for minutes. */
const askEvery = 5000;

/** The evening's fire-power parties: their rules, who holds one, and the start of the player's own. */
export class PanelFirePower extends ui.FirePower.Panel_FirePowerUI {
  declare roleList: ListOf<FirePowerItem>;
  private isUpToDate = false;

  override onInit() {
    BaseItemRender.setListHandler(this.roleList, FirePowerItem);
    this.BtnClose.on('click', this, this.close, [true]);
    this.firePowerBtn.on('click', this, this.startFirePower);
    this.navTab.selectHandler = index => this.onNavSelectChange(index);
    this.infoLabel.text = globalRow(rules)?.global_string ?? '';
  }

  override onShow() {
    this.askForParties();
    this.timer.every(askEvery, this, this.askForParties);
    this.showObstacle();
    this.timer.every(1000, this, this.showObstacle);
    this.navTab.selectedIndex = rulesTab;
  }

  private askForParties() {
    getInstance(WebCastModel).m_live_party_list_tos(PartyType.firePower);
  }

  /** The parties of this moment are known. */
  showParties() {
    this.isUpToDate = true;
    this.onNavSelectChange(this.navTab.selectedIndex);
  }

  private onNavSelectChange(tab: number) {
    const isRules = tab === rulesTab;
    this.infoLabel.visible = isRules;
    this.roleList.visible = !isRules;
    this.roleList.array = isRules ? [] : room().firePowerList;
    this.empty.visible = !isRules && this.isUpToDate && !this.roleList.array.length;
  }

  private showObstacle() {
    const { closeS, inviteParty } = room();
    const isOver = room().getSeconds() > closeS && !inviteParty.type;
    this.firePowerBtn.gray = isOver || !!findObstacle();
  }

  private startFirePower() {
    const obstacle = findObstacle();
    if (obstacle) return Tips.ShowTip(obstacle);
    const isOn = room().inviteParty.type || getInstance(WebCastModel).m_live_invite_tos(PartyType.firePower);
    if (!isOn) return;
    this.close();
    room().enterWebCastMain();
  }
}

/** What keeps the player from the own party, be it running or still to start. The server sees to the closing hour. */
function findObstacle(): string | null {
  const { openS, inviteParty, activeUsed, otherWebCastInfo } = room();
  const busy = '正在其他直播活动中';
  if (room().getSeconds() < openS) return '活动时间19:00-23:00';
  if (shows().liveType) return busy;
  if (inviteParty.type) return inviteParty.type === PartyType.firePower ? null : busy;
  if (activeUsed >= 1) return '活动已完成，可前往协助其他主播';
  return otherWebCastInfo ? '请先退出其他主播的直播间' : null;
}
