import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { rowsOf } from '../../Config/rowsOf';
import { GuildSignRender } from './Render/GuildSignRender';
import { closeOnLeaving, showExp } from './shared';

/** The ways to sign in, of which a member takes one a day. */
export class GuildSignView extends ui.Guild.Panel_GuildSignInUI {
  declare listView: ListOf<GuildSignRender>;

  override onInit() {
    this.btn_close.on('click', this, this.close, [true]);
    BaseItemRender.setListHandler(this.listView, GuildSignRender);
    closeOnLeaving(this);
  }

  override onShow() {
    this.updateView();
  }

  updateView() {
    this.listView.array = rowsOf('guild_sign');
    showExp(this.labLev, this);
  }
}
