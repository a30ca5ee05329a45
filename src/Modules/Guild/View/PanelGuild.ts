import { views } from '../../../Core/View/UIManager';
import type { ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import { Figure } from '../../Player/View/Figure';
import { sounds } from '../../Sound/SoundManager';
import { guilds } from '../GuildManager';
import { GuildActivity } from '../kickRules';
import { GuildCreatView } from './GuildCreatView';
import { GuildInfoView } from './GuildInfoView';
import { GuildListView } from './GuildListView';
import { GuildKickView } from './Kick/GuildKickView';
import type { GuildFestivalItem } from './Render/GuildFestivalItem';
import type { GuildItemRender } from './Render/GuildItemRender';
import type { GuildMemRender } from './Render/GuildMemRender';
import type { GuildRecordRender } from './Render/GuildRecordRender';
import type { GuildRequireRender } from './Render/GuildRequireRender';

/** The guild hall. A member finds the guild's pages there, anybody else the guilds to join. */
export class PanelGuild extends ui.Guild.Panel_GuildUI {
  static Instance: PanelGuild | null = null;

  declare guildList: ListOf<GuildItemRender>;
  declare memberList: ListOf<GuildMemRender>;
  declare applyList: ListOf<GuildRequireRender>;
  declare recordMsgList: ListOf<GuildRecordRender>;
  declare storeRecords: ListOf<GuildRecordRender>;
  declare festivalList: ListOf<GuildFestivalItem>;

  /** The tab that the opening asked for; -1: none. */
  navtoViewIndex = -1;
  guildListView: GuildListView | null = null;
  guildInfoView: GuildInfoView | null = null;
  private readonly figure = this.ownPlace.addChild(new Figure());

  override onInit() {
    PanelGuild.Instance = this;
    this.btn_close.on('click', this, this.close, [true]);
  }

  override onShow(...[tab, kind, activity]: (number | string)[]) {
    this.navtoViewIndex = guilds().HaseGuild() ? Number.parseInt(String(tab ?? -1), 10) : -1;
    if (guilds().HaseGuild()) this.ShowGuildInfoView();
    else this.ShowGuildListView();
    this.figure.update();
    this.living.play(0, true);
    guilds().checkAndRequestGuildChallengeInfo();
    if (kind === 'activity' && Number(activity) === GuildActivity.KickChallenge) {
      views().openView(GuildKickView);
    }
  }

  override onHide() {
    this.living.stop();
  }

  override onDispose() {
    if (PanelGuild.Instance === this) PanelGuild.Instance = null;
    this.guildInfoView?.onDispose();
  }

  ShowGuildListView() {
    this.guildListView ??= new GuildListView(this);
    this.guildListView.OnShow();
    this.guildInfoView?.SetVisible(false);
  }

  ShowGuildInfoView() {
    const hasJustJoined = this.GuildListView.visible;
    this.guildInfoView ??= new GuildInfoView(this);
    this.guildInfoView.NavToPage = this.navtoViewIndex;
    this.navtoViewIndex = -1;
    this.guildInfoView.OnShow();
    this.guildListView?.SetVisible(false);
    if (hasJustJoined) this.celebrate();
    else this.unfurl.play();
  }

  /** Celebrates that the player has joined a guild, or that the guild has reached a new level. */
  celebrate() {
    this.unfurl.play();
    sounds().PlaySound(EnumSoundType.OccupationPromote);
  }

  OpenCreateGuildView() {
    views().popView(GuildCreatView);
  }

  CloseCreateGuildView() {
    views().closeView2(GuildCreatView);
  }

  CloseRequestView() {
    this.guildInfoView?.UpdtRedIcon();
    this.guildInfoView?.requestView?.SetVisible(false);
  }

  RefreshRequestView() {
    this.guildInfoView?.UpdtRedIcon();
    this.guildInfoView?.requestView?.UpdtList();
  }

  UpdtGuildStore() {
    if (this.guildInfoView?.IsActive) this.guildInfoView.SetStoreData();
  }

  UpdtGuildScore() {
    if (this.guildInfoView?.IsActive) this.guildInfoView.UpdtScore();
  }
}
