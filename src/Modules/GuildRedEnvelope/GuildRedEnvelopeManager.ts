import { eventKey, getInstance, tell } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { ChatModel } from '../Chat/ChatModel';
import { Marker } from '../Chat/enums';
import { ChatMsgType } from '../Common/enums';
import { icons } from '../Common/links/icons';
import { guilds } from '../Guild/GuildManager';
import { mainUi } from '../MainUI/MainUiManager';
import type { m_redpacket_get_toc, m_redpacket_list_toc, p_redpacket, p_role_guild } from '../Net/Proto';
import { upperPanel } from '../UIUpPanel/UIUpperPanelManager';
import { isOpenable, ownShareOf } from './envelopes';
import { RedPackageItem } from './View/RedPackageItem';

/** The red envelopes of the player's guild: those that can be opened first, then the newest. */
export class GuildRedEnvelopeManager extends BaseManager {
  static readonly EventGuildRedEnvelopeInfoChange = eventKey('GuildRedEnvelopeManager.EventGuildRedEnvelopeInfoChange');
  static readonly EventOpenRedEnvelope = eventKey('GuildRedEnvelopeManager.EventOpenRedEnvelope');

  private redEnvelopeList: p_redpacket[] = [];

  getRedEnvelopeList() {
    return this.redEnvelopeList;
  }

  getRedEnvelopeById(id: number) {
    return this.redEnvelopeList.find(envelope => envelope.id === id) ?? null;
  }

  getMyOpenEnvelopeInfo(id: number) {
    const envelope = this.getRedEnvelopeById(id);
    return envelope && ownShareOf(envelope);
  }

  hasOpenEnvelope(id: number) {
    return !!this.getMyOpenEnvelopeInfo(id);
  }

  showRedPoint() {
    return this.redEnvelopeList.some(isOpenable);
  }

  /** The members who have sent any, the most generous first. */
  getRankData(): p_role_guild[] {
    const members = guilds().GuildInfo?.mem_list ?? [];
    return members.filter(({ rpk_num }) => rpk_num > 0).sort((a, b) => b.rpk_num - a.rpk_num);
  }

  sendRedMsgToGuild() {
    getInstance(ChatModel).ChatMsgTos(ChatMsgType.Family, 0, Marker.RedEnvelope, true);
  }

  // What the server says

  onGetRedEnvelopeList({ list }: m_redpacket_list_toc) {
    this.redEnvelopeList = list ?? [];
    this.showChange();
    upperPanel().checkCanShowRedPackage();
  }

  onGetRedEnvelopeInfo({ data }: m_redpacket_get_toc) {
    if (!data) return;
    this.redEnvelopeList = [...this.redEnvelopeList.filter(({ id }) => id !== data.id), data];
    this.showChange();
    mainUi().CheckShowRedPoint(icons.Icon_Guild);
  }

  onOpenRedEnvelope() {
    tell(GuildRedEnvelopeManager.EventOpenRedEnvelope);
  }

  private showChange() {
    this.redEnvelopeList.sort((a, b) => Number(isOpenable(b)) - Number(isOpenable(a)) || b.ctime - a.ctime);
    tell(GuildRedEnvelopeManager.EventGuildRedEnvelopeInfoChange);
  }

  /** Also on leaving the guild, when its screens may still be open. */
  override CleanData() {
    if (!this.redEnvelopeList.length) return;
    this.redEnvelopeList = [];
    this.showChange();
    RedPackageItem.show(false);
  }
}

export const envelopes = () => getInstance(GuildRedEnvelopeManager);
