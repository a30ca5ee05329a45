import { bus, clamp } from '../../../Common';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { CommonEnum } from '../../Common/CommonEnum';
import { commonValue } from '../../Config/commonValue';
import { guilds } from '../GuildManager';
import { highestJoinLevel, isOfficer } from '../rights';
import type { PanelGuild } from './PanelGuild';
import { GuildRequireRender } from './Render/GuildRequireRender';
import { model } from './shared';

/** A row of the table `Common`. */
const usualLevelRow = 140;
const nobody = -1;

/** Those who want to join, and the level from which they needn't ask. */
export class RequestView {
  /** How many of the player's own choices the server hasn't answered yet. */
  private unanswered = 0;

  constructor(private readonly screen: PanelGuild) {
    BaseItemRender.setListHandler(screen.applyList, GuildRequireRender);
    screen.btnCloseRequests.on('click', this, this.SetVisible, [false]);
    screen.btnClean.on('click', this, () => model().GuildCleanRequestTos());
    screen.imgCheck.on('click', this, this.toggle);
    screen.inputLev.on('input', this, this.onEdit);
  }

  OnShow() {
    const { btnClean, AutoBox } = this.screen;
    this.SetVisible(true);
    guilds().GuildInfo?.request_list?.sort((a, b) => b.ctime - a.ctime);
    this.UpdtList();
    btnClean.visible = AutoBox.visible = isOfficer(guilds().SelfGuildJob);
    this.unanswered = 0;
    this.showLevel();
  }

  private showLevel() {
    const { inputLev, imgSelect } = this.screen;
    const level = guilds().GuildInfo?.request_cond ?? 0;
    inputLev.text = level > 0 ? level : (commonValue(usualLevelRow) ?? '10');
    imgSelect.visible = level > 0;
  }

  /** Another officer's choice shows at once. The player's own does already, and its answer mustn't disturb their typing. */
  onLevelToc() {
    if (this.unanswered) this.unanswered--;
    else this.showLevel();
  }

  SetVisible(show: boolean) {
    this.screen.requestView.visible = show;
    if (show) bus().on(CommonEnum.EventKey_GuildUpdtRequest, this, this.UpdtList);
    else bus().off(CommonEnum.EventKey_GuildUpdtRequest, this, this.UpdtList);
  }

  /** Whoever comes while it is open stands last, so that nobody moves down under the finger. */
  UpdtList() {
    const requests = guilds().GuildInfo?.request_list ?? [];
    this.screen.applyList.array = requests;
    this.screen.btnClean.disabled = this.screen.noRequests.visible = !requests.length;
  }

  onDispose() {
    this.SetVisible(false);
  }

  private toggle() {
    const { imgSelect, inputLev } = this.screen;
    const level = clamp(Number.parseInt(inputLev.text, 10) || 1, 1, highestJoinLevel);
    imgSelect.visible = !imgSelect.visible;
    inputLev.text = level;
    this.choose(imgSelect.visible ? level : nobody);
  }

  /** A new level holds only once it is ticked. */
  private onEdit() {
    const { imgSelect } = this.screen;
    if (imgSelect.visible) this.choose(nobody);
    imgSelect.visible = false;
  }

  private choose(level: number) {
    this.unanswered++;
    model().GuildRequestCondTos(level);
  }
}
