/*
 * Offers what the player may do with one member: give a job, hand over the lead, impeach or expel.
 * The member comes in through onInit, onShow fills the card and picks the options that the two
 * jobs allow, and a chosen option goes to ChangePos. Each of these actions asks for confirmation
 * before a request is sent.
 */
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { EnumGuildJob } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { commonValue } from '../../Config/commonValue';
import { rowsOf } from '../../Config/rowsOf';
import { PlayerHeadItem } from '../../GuildRedEnvelope/View/PlayerHeadItem';
import type { p_role_guild } from '../../Net/Proto';
import { Alert } from '../../TipAlert/Alert';
import { Tips } from '../../TipAlert/Tips';
import { guilds } from '../GuildManager';
import { absenceRow, actionsOn, impeachment } from '../rights';
import { GuildMrgRender, type MemberOption } from './Render/GuildMrgRender';
import { closeOnLeaving, confirmAbout, confirmExpulsion, model } from './shared';

/** A row of the table `Common`. */
const tooSoonRow = 190;

/** The leader gives a member another job, or puts them out. */
export class GuildMrgMember extends ui.Guild.Panel_GuildMrgMemberUI {
  /**
   * With `declare` only the type is narrowed; no new field is set up over the list of the UI
   * class.
   */
  declare mrgList: ListOf<GuildMrgRender>;
  private member: p_role_guild;

  override onInit(member: p_role_guild) {
    // Has to be stored here because onShow and ChangePos read it.
    this.member = member;
    this.btnReturn.on('click', this, this.close, [true]);
    this.btnOut.on('click', this, () => confirmExpulsion(member, this));
    BaseItemRender.setListHandler(this.mrgList, GuildMrgRender, (option: MemberOption) => this.ChangePos(option));
    this.headBox.addChild(new PlayerHeadItem()).showHeadWithVip(member.picture, member.vip_lv);
    closeOnLeaving(this);
  }

  override onShow() {
    const { name, vip_lv, power, level, job } = this.member;
    this.labName.text = name;
    this.labVip.text = `V${vip_lv}`;
    // Follows the name, so its text must be set first: a name at 100 that is 80 wide puts this
    // label at 200.
    this.labVip.x = this.labName.x + this.labName.width + 20;
    this.labVip.visible = vip_lv > 0;
    this.labPower.text = `人气：${power}`;
    this.labLev.text = `成员等级：${level}级`;
    this.labPos.text = `成员职位：${guilds().GetJobNameById(job)}`;
    this.labelGx.text = '历史贡献：0';
    const offered = actionsOn(rowsOf('Guild'), guilds().SelfGuildJob, job);
    // Filtering `options` keeps the order of that table, whatever order actionsOn returns.
    this.mrgList.array = options.filter(({ id }) => offered.includes(id));
  }

  /**
   * An option's id is the new job itself, except for impeachment, which has a request of its own.
   * The card closes at once, while the question may still be open; the callback keeps its own copy
   * of the role id.
   */
  ChangePos({ id }: MemberOption) {
    const { name, role_id } = this.member;
    if (id === impeachment) this.impeach();
    else confirmAbout(`是否确定任命${name}为${guilds().GetJobNameById(id)}`, () => model().GuildSetjobTos(role_id, id));
    this.close();
  }

  private impeach() {
    // The time since the leader was last active. With a limit of 100, an absence of 99 gives the
    // tip and one of 100 asks for confirmation.
    const away = Global.GetServerTime() - this.member.act_time;
    if (away < Number(commonValue(absenceRow))) Tips.ShowTip(commonValue(tooSoonRow) ?? '');
    else
      Alert.ShowAlert('是否确定弹劾？\r\n弹劾后会长一天内未登录,自动将会长转让给您', () => model().GuildImpeachTos());
  }
}

/**
 * Stands below the class that uses it, which works because onShow runs only after the module has
 * loaded.
 */
const options: MemberOption[] = [
  { id: EnumGuildJob.Leader, btnName: '转让', label: '转让为会长', icon: 'Guild/leader.png' },
  { id: impeachment, btnName: '弹劾', label: '弹劾会长', icon: 'Guild/gavel.png' },
  { id: EnumGuildJob.SecondLeader, btnName: '任命', label: '任命副会长', icon: 'Guild/vice.png' },
  { id: EnumGuildJob.Senior, btnName: '任命', label: '任命精英', icon: 'Guild/senior.png' },
  { id: EnumGuildJob.Junior, btnName: '任命', label: '转普通会员', icon: 'Guild/members.png' },
];
