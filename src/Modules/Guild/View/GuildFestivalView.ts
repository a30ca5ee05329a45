/*
 * Fills the activities tab of the guild screen with one entry for each row of the table
 * `guild_activity`. The list is filled on each showing and again when the red envelope information
 * changes, until onDispose ends the listening.
 */
import { bus } from '../../../Common';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { banquets } from '../../Boss/BossManager';
import { rowsOf } from '../../Config/rowsOf';
import { GuildRedEnvelopeManager } from '../../GuildRedEnvelope/GuildRedEnvelopeManager';
import type { PanelGuild } from './PanelGuild';
import { GuildFestivalItem } from './Render/GuildFestivalItem';

/** The guild's yard, with a poster for each of its activities. */
export class GuildFestivalView {
  constructor(private readonly screen: PanelGuild) {
    BaseItemRender.setListHandler(screen.festivalList, GuildFestivalItem);
    bus().on(GuildRedEnvelopeManager.EventGuildRedEnvelopeInfoChange, this, this.updateFestivalList);
  }

  get IsActive() {
    return this.screen.festivalView.visible;
  }

  SetVisible(show: boolean) {
    this.screen.festivalView.visible = show;
  }

  OnShow() {
    banquets().endBossFightSettle();
    this.SetVisible(true);
    this.updateFestivalList();
  }

  /**
   * Needs the same event, object and method as the constructor's call, or the listener would stay.
   */
  onDispose() {
    bus().off(GuildRedEnvelopeManager.EventGuildRedEnvelopeInfoChange, this, this.updateFestivalList);
  }

  private updateFestivalList() {
    // Assigned anew though the rows come from a table, so that the entries redraw with the current
    // state.
    this.screen.festivalList.array = rowsOf('guild_activity');
  }
}
