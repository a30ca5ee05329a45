import { loadPicture } from '../../../../Core/Loader/ImgLoader';
import { views } from '../../../../Core/View/UIManager';
import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import type * as ui from '../../../../ui';
import { TimeUtil } from '../../../Common/time/TimeUtil';
import { globalNumber } from '../../../Config/globalRow';
import type { guild_activity } from '../../../Config/Tables';
import { envelopes } from '../../../GuildRedEnvelope/GuildRedEnvelopeManager';
import { GuildRedEnvelopeView } from '../../../GuildRedEnvelope/View/GuildRedEnvelopeView';
import { Tips } from '../../../TipAlert/Tips';
import { GuildManager, guilds } from '../../GuildManager';
import { GuildActivity, kickSettings, tooFewKickers } from '../../kickRules';
import { GuildKickView } from '../Kick/GuildKickView';

type Cell = ui.Guild.Panel_GuildUI.festivalList;

const activities: Record<number, { isWaiting(): boolean; enter(): void } | undefined> = {
  [GuildActivity.RedEnvelopes]: {
    isWaiting: () => envelopes().showRedPoint(),
    enter: () => views().popView(GuildRedEnvelopeView),
  },
  [GuildActivity.KickChallenge]: { isWaiting: () => guilds().GuildKickCanGet(), enter: enterKickChallenge },
};

function enterKickChallenge() {
  const isTooSmall = guilds().GetGuildCurMenberCount() < GuildManager.guildKickMin;
  if (!guilds().GuildKickOpen()) Tips.ShowTip(`开服第${globalNumber(kickSettings.firstDay)}天开放`);
  else if (isTooSmall) Tips.ShowTip(tooFewKickers);
  else views().openView(GuildKickView);
}

function hoursOf([fromHour, fromMinute, toHour, toMinute]: number[]) {
  if (!fromHour) return '全天开启';
  return `活动时间：${fromHour}:${TimeUtil.addZero(fromMinute)}~${toHour}:${TimeUtil.addZero(toMinute)}`;
}

/** The poster of an activity. */
export class GuildFestivalItem extends BaseItemRender<Cell> {
  private id = 0;

  constructor(cell: Cell) {
    super(cell);
    cell.btn_enter.on('click', this, this.onEnterClick);
  }

  SetData({ id, name, desc, time, icon }: guild_activity) {
    const cell = this.nodeItem;
    this.id = id;
    cell.txt_name.text = name;
    cell.txt_desc.text = desc;
    cell.txt_time.text = hoursOf(time);
    cell.imgRedPoint.visible = activities[id]?.isWaiting() ?? false;
    if (icon) loadPicture(cell.IconImg, icon);
  }

  private onEnterClick() {
    activities[this.id]?.enter();
  }
}
