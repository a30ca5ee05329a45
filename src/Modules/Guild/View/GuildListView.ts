/*
 * Shows the guilds a player without one can apply to, with a search by name and a button for
 * founding one. Showing the page or searching sends a request, and the reply comes back through
 * SetListData, which fills the list for both.
 */
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type { p_guild } from '../../Net/Proto';
import type { PanelGuild } from './PanelGuild';
import { GuildItemRender } from './Render/GuildItemRender';
import { model, SetCostMoney } from './shared';

const firstPage = 1;
const usualOrder = 1;

/** The guilds that one can join. There are no pages to turn: the others are found by their name. */
export class GuildListView {
  constructor(private readonly screen: PanelGuild) {
    BaseItemRender.setListHandler(screen.guildList, GuildItemRender);
    screen.btnSearch.on('click', this, this.OnSearch);
    screen.btnCreate.on('click', screen, screen.OpenCreateGuildView);
    SetCostMoney(screen);
  }

  OnShow() {
    this.SetVisible(true);
    model().GetGuildListTos(firstPage, usualOrder);
  }

  SetVisible(show: boolean) {
    this.screen.GuildListView.visible = show;
  }

  /**
   * The first two arguments are not used. A null or empty list shows the tip in its place.
   */
  SetListData(_total: number, _page: number, guilds: p_guild[] | null) {
    const { guildList, listTip } = this.screen;
    guildList.array = guilds;
    guildList.scrollTo(0);
    listTip.visible = !guilds?.length;
  }

  /**
   * Alters the entry in the list on show and redraws it. A guild that is not listed, perhaps after
   * another search, changes nothing.
   */
  markRequested(guildId: number, requested: boolean) {
    const { guildList } = this.screen;
    const listed = guildList.array?.find(({ guild_id }) => guild_id === guildId);
    if (listed) listed.requested = requested;
    guildList.refresh();
  }

  OnSearch() {
    const { text } = this.screen.inputSearch;
    // Searching for nothing brings the usual list back.
    if (text) model().GuildSearchTos(text);
    else model().GetGuildListTos(firstPage, usualOrder);
  }
}
