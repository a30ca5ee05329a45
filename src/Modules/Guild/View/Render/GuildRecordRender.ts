import type { RichText } from '../../../../engine';
import { BaseItemRender } from '../../../../Manager/BaseItemRender';
import { CommonEnum } from '../../../Common/CommonEnum';
import { GameStringUtil } from '../../../Common/texts/GameStringUtil';
import { TimeUtil } from '../../../Common/time/TimeUtil';
import type { p_guild_event, p_store_log } from '../../../Net/Proto';
import { bag } from '../../../Package/PackageManager';
import { GuildEvent, StoreAct } from '../../enums';
import { guilds } from '../../GuildManager';

const [blue, green] = ['#accfff', '#6bf764'];
const gap = '&nbsp;&nbsp;';

/** "{0}" and "{1}" are names, "{2}" is a job. */
const eventTexts: Record<number, string | undefined> = {
  [GuildEvent.Joined]: '{0} 加入公会 ',
  [GuildEvent.Left]: '{0} 退出了公会 ',
  [GuildEvent.Expelled]: '{0} 将 {1} 踢出公会 ',
  [GuildEvent.Promoted]: '{0} 将 {1} 升为 {2} ',
  [GuildEvent.Demoted]: '{0} 将 {1} 降为 {2} ',
  [GuildEvent.LeaderSucceeded]: `${gap} 会长已自动转让为{0}`,
  [GuildEvent.Impeached]: '{0} 发起了对会长 {1} 的弹劾 ',
  [GuildEvent.ImpeachmentFailed]: `${gap} 弹劾失败 `,
  [GuildEvent.ImpeachmentWon]: `${gap} 弹劾成功,{0} 已成为会长 `,
  [GuildEvent.NoticeChanged]: '{0} 更新了公告 ',
};

const actTexts: Record<number, string | undefined> = {
  [StoreAct.Donate]: ' 捐献 ',
  [StoreAct.Exchange]: ' 兑换 ',
  [StoreAct.Destroy]: ' 销毁 ',
  [StoreAct.ExchangeStone]: ' 兑换 ',
};

const run = (html: string, color: string) => `<font color='${color}'>${html}</font>`;
const nameRun = (name = '') => run(`【${GameStringUtil.HtmlStrDecode(name)}】`, green);
const dateOf = (time: number) => TimeUtil.toYearMonthDayFormat(time * 1000);

/** A line of the guild's chronicle or of the storehouse's log. One that is too long shrinks. */
export class GuildRecordRender extends BaseItemRender {
  SetData(record: p_guild_event | p_store_log) {
    const line = this.nodeItem.findChild<RichText>('recordMsg');
    line.innerHTML = run('act' in record ? storeLine(record) : eventLine(record), blue);
    line.scaleX = line.scaleY = Math.min(1, this.nodeItem.width / line.contentWidth);
  }
}

function eventLine({ event_id, args, create_time }: p_guild_event) {
  const parts = [nameRun(args[0]), nameRun(args[1]), guilds().GetJobNameById(Number.parseInt(args[2], 10))];
  return dateOf(create_time) + (eventTexts[event_id] ?? '').replace(/\{(\d)\}/g, (_, index) => parts[index]);
}

function storeLine({ name, act, equip_id, ctime }: p_store_log) {
  const goods = bag().GetGeneralBaseCfg(equip_id);
  const thing = goods ? gap + run(goods.name, CommonEnum.getColorStr(goods.color)) : '';
  return dateOf(ctime) + nameRun(name) + run(actTexts[act] ?? ' ', green) + thing;
}
