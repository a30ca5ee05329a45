import { getInstance } from '../../../../Common';
import { ImgLoader } from '../../../../Core/Loader/ImgLoader';
import { UIManager } from '../../../../Core/View/UIManager';
import type { Box, Label, Picture } from '../../../../engine';
import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import { TimeUtil } from '../../../Common/TimeUtil';
import type { guild_activity } from '../../../Config/Tables';
import { GuildRedEnvelopeManager } from '../../../GuildRedEnvelope/GuildRedEnvelopeManager';
import { GuildRedEnvelopeView } from '../../../GuildRedEnvelope/View/GuildRedEnvelopeView';
import { Tips } from '../../../TipAlert/Tips';
import { GuildManager } from '../../GuildManager';
import { GuildActivity } from '../../kickRules';
import { GuildKickView } from '../Kick/GuildKickView';
import { guild } from '../shared';

const activities: Record<number, { isWaiting(): boolean; enter(): void } | undefined> = {
  [GuildActivity.RedEnvelopes]: {
    isWaiting: () => getInstance(GuildRedEnvelopeManager).showRedPoint(),
    enter: () => getInstance(UIManager).popView(GuildRedEnvelopeView),
  },
  [GuildActivity.KickChallenge]: { isWaiting: () => guild().GuildKickCanGet(), enter: enterKickChallenge },
};

function enterKickChallenge() {
  const isTooSmall = guild().GetGuildCurMenberCount() < GuildManager.guildKickMin;
  if (!guild().GuildKickOpen()) Tips.ShowTip('开服第3天开放');
  else if (isTooSmall) Tips.ShowTip('公会人数不足5人，无法参与公会踢馆');
  else getInstance(UIManager).openView(GuildKickView);
}

function hoursOf([fromHour, fromMinute, toHour, toMinute]: number[]) {
  if (!fromHour) return '全天开启';
  return `活动时间：${fromHour}:${TimeUtil.addZero(fromMinute)}~${toHour}:${TimeUtil.addZero(toMinute)}`;
}

/** The poster of an activity. */
export class GuildFestivalItem extends BaseItemRender {
  private id = 0;

  constructor(cell: Box) {
    super(cell);
    cell.findChild<Box>('btn_enter').on('click', this, this.onEnterClick);
  }

  SetData({ id, name, desc, time, icon }: guild_activity) {
    const cell = this.nodeItem;
    const poster = cell.findChild<Picture>('Icon/IconImg');
    this.id = id;
    cell.findChild<Label>('txt_name').text = name;
    cell.findChild<Label>('txt_desc').text = desc;
    cell.findChild<Label>('txt_time').text = hoursOf(time);
    cell.findChild('imgRedPoint').visible = activities[id]?.isWaiting() ?? false;
    if (icon && icon !== poster.skin) getInstance(ImgLoader).SetImgSource(icon, poster);
  }

  private onEnterClick() {
    activities[this.id]?.enter();
  }
}
