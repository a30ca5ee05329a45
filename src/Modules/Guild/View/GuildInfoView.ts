/*
 * Runs the guild screen of a member: the hall, the member list, and the tabs for storehouse and
 * activities. It draws from the shared record in guilds(). OnShow asks the server for a fresh
 * record but draws at once from what is held, and the handlers of GuildModel call back here when
 * something has changed. The storehouse, the activities and the view of requests are made when
 * first opened, so other methods must allow for their being null. The owner has to call onDispose
 * to end the listening and dispose of these parts.
 */
import { bus, tell } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { showRules } from '../../Common/texts/showRules';
import { globalRow } from '../../Config/globalRow';
import { GuildRedEnvelopeManager } from '../../GuildRedEnvelope/GuildRedEnvelopeManager';
import type { p_guild_info, p_role_guild } from '../../Net/Proto';
import { Alert } from '../../TipAlert/Alert';
import { GuildTab } from '../enums';
import { guilds } from '../GuildManager';
import { isOfficer } from '../rights';
import { GuildFestivalView } from './GuildFestivalView';
import { GuildSignView } from './GuildSignView';
import { GuildTotalAttr } from './GuildTotalAttr';
import { NoticeBoard } from './NoticeBoard';
import type { PanelGuild } from './PanelGuild';
import { RecruitButton } from './RecruitButton';
import { GuildMemRender } from './Render/GuildMemRender';
import { GuildRecordRender } from './Render/GuildRecordRender';
import { RequestView } from './RequestView';
import { GuildStorehouse } from './Store/GuildStorehouse';
import { model, showExp, showLastButton } from './shared';

/** A row of the table `global`. */
const rulesRow = 504;

/** What a member sees: the hall and the members, and the tabs that lead on to storehouse and activities. */
export class GuildInfoView {
  /** The tab for the next showing; -1: the first. */
  NavToPage = -1;
  /**
   * Null until the button for requests is first pressed, even for an officer.
   */
  requestView: RequestView | null = null;
  storehouseView: GuildStorehouse | null = null;
  festivalView: GuildFestivalView | null = null;
  private readonly notices: NoticeBoard;
  private readonly recruiting: RecruitButton;

  constructor(private readonly screen: PanelGuild) {
    this.notices = new NoticeBoard(screen);
    this.recruiting = new RecruitButton(screen.btnZhaomu);
    BaseItemRender.setListHandler(screen.recordMsgList, GuildRecordRender);
    BaseItemRender.setListHandler(screen.memberList, GuildMemRender);
    screen.btnTab.selectHandler = tab => this.OnSwitch(tab);
    screen.btn1.on('click', this, () => views().popView(GuildSignView));
    screen.btn2.on('click', this, () => views().popView(GuildTotalAttr));
    screen.btnList.on('click', this, this.onShowApplyView);
    screen.btnExit.on('click', this, this.onExit);
    screen.ImgIntro.on('click', this, this.ImgIntroHd);
    bus().on(GuildRedEnvelopeManager.EventGuildRedEnvelopeInfoChange, this, this.UpdtView);
  }

  get IsActive() {
    return this.screen.GuildInfoView.visible;
  }

  SetVisible(show: boolean) {
    this.screen.GuildInfoView.visible = show;
    // The view of requests does not outlast the page it belongs to.
    if (!show) this.requestView?.SetVisible(false);
  }

  OnShow() {
    this.SetVisible(true);
    this.requestView?.SetVisible(false);
    model().GuildInfoTos();
    // A value that is no tab falls back to Info: -1 is not in GuildTab. The wish is used once and
    // reset on the next line, so a later opening starts at the first tab again.
    this.screen.btnTab.selectedIndex = this.NavToPage in GuildTab ? this.NavToPage : GuildTab.Info;
    this.NavToPage = -1;
    tell(CommonEnum.EventKey_GuildUpdateStoreEquip);
    this.notices.discardDrafts();
    this.recruiting.timeLoop();
    // Calls draw directly, since UpdtView would do nothing without a record and leave old content
    // standing.
    this.draw();
  }

  /**
   * Parts that were never opened are null and are skipped. Clearing the fields keeps later calls
   * from reaching disposed parts.
   */
  onDispose() {
    this.storehouseView?.onDispose();
    this.festivalView?.onDispose();
    this.requestView?.onDispose();
    this.storehouseView = this.festivalView = this.requestView = null;
    this.recruiting.onDispose();
    bus().off(GuildRedEnvelopeManager.EventGuildRedEnvelopeInfoChange, this, this.UpdtView);
  }

  OnSwitch(tab: GuildTab) {
    const { screen } = this;
    screen.infoView.visible = tab === GuildTab.Info;
    screen.memberView.visible = tab === GuildTab.Members;
    // Both pages are hidden before the chosen one is shown; the other way round, this would hide
    // the page just opened.
    for (const page of [this.storehouseView, this.festivalView]) if (page?.IsActive) page.SetVisible(false);
    if (tab === GuildTab.Storehouse) {
      this.storehouseView ??= new GuildStorehouse(screen);
      this.storehouseView.OnShow();
    } else if (tab === GuildTab.Activities) {
      this.festivalView ??= new GuildFestivalView(screen);
      this.festivalView.OnShow();
    }
  }

  // Redrawing

  UpdtView() {
    // A push may come while the page is hidden or before the record is there; neither case draws.
    // OnShow draws everything when the page returns.
    if (this.IsActive && guilds().GuildInfo) this.draw();
  }

  /** Without a record it is blank, so that nothing of an earlier guild shows. */
  private draw() {
    this.SetData(guilds().GuildInfo);
    this.showRights();
    this.requestView?.UpdtList();
    this.SetRecordInfo();
    this.UpdtRedIcon();
  }

  private SetData(info: p_guild_info | null) {
    const { screen } = this;
    // With 12 members and room for 40 this reads 12/40; without a record it is empty.
    const count = info ? `${info.cur_mem}/${guilds().GetGuildMaxMenberCount()}` : '';
    screen.labFightPower.text = String(info?.power ?? '');
    // The name is known from the player's own role data even before the record comes.
    screen.guildName.text = info?.guild_name ?? guilds().SelfGuildName;
    screen.labLeader.text = info?.president_name ?? '';
    screen.memberNum.text = count;
    screen.memberCount.text = `公会成员：${count}`;
    // The sort works in place, on the very array that GetGuildMenberList returns.
    screen.memberList.array = guilds().GetGuildMenberList().sort(byPresenceAndRank);
    screen.imgIcon.visible = !!info;
    if (info) loadPicture(screen.imgIcon, guilds().GetGuildIcon(info.badge));
    this.notices.show();
    showExp(screen.labelLev, screen);
  }

  private showRights() {
    const { screen } = this;
    // Officers can edit the notices and see the buttons for recruiting and for requests. It is
    // worked out on each draw, so a change of job shows with the next one.
    const mayLead = isOfficer(guilds().SelfGuildJob);
    this.notices.setEditable(mayLead);
    showLastButton(screen.infoButtons, screen.btnZhaomu, mayLead);
    showLastButton(screen.memberButtons, screen.btnList, mayLead);
  }

  UpdtRedIcon() {
    const { screen } = this;
    // Only officers get this dot, even if a request list is held for somebody else. A missing list
    // counts as empty.
    const hasRequests = isOfficer(guilds().SelfGuildJob) && !!guilds().GuildInfo?.request_list?.length;
    screen.redIcon.visible = screen.requestRedIcon.visible = hasRequests;
    screen.detailRedIcon.visible = screen.signRedIcon.visible = guilds().canSign();
    screen.storeRedIcon.visible = guilds().IsShowGuildStoreRed();
    screen.festivalRedIcon.visible = guilds().hasActivityToDo();
  }

  /** What happened before the player joined is none of their business. */
  SetRecordInfo() {
    const { recordMsgList } = this.screen;
    // If the player is not found among the members, 0 lets every event through.
    const joined = guilds().GetGuildInfoById(Global.role_id)?.join_time ?? 0;
    // An event in the same second as joining still counts: having joined at 100, of events at 90,
    // 100 and 130 the player sees the last two, and the list scrolls to index 1.
    const events = guilds().GuildInfo?.event_list?.filter(({ create_time }) => create_time >= joined) ?? [];
    recordMsgList.array = events;
    recordMsgList.scrollTo(events.length - 1);
  }

  /**
   * A changed text needs no full draw, so the member list and its order stay as they are.
   */
  UpdtStrInfo() {
    this.screen.guildName.text = guilds().GuildInfo?.guild_name ?? '';
    this.notices.showSaved();
  }

  /** Also redraws the pop-ups about the guild's level, which may have been opened before its record came. */
  UpdtSign() {
    views().getView(GuildSignView)?.updateView();
    views().getView(GuildTotalAttr)?.updateView();
    this.UpdtView();
  }

  /**
   * Does nothing while the storehouse is closed or was never opened.
   */
  SetStoreData() {
    if (this.storehouseView?.IsActive) this.storehouseView.SetData();
  }

  UpdtScore() {
    if (this.storehouseView?.IsActive) this.storehouseView.UpdtStoreScore();
  }

  // Buttons

  private onShowApplyView() {
    // Made once and then reused; onDispose lets go of it.
    this.requestView ??= new RequestView(this.screen);
    this.requestView.OnShow();
  }

  private onExit() {
    Alert.ShowAlert('是否确定退出？', () => model().GuildExitTos());
  }

  private ImgIntroHd() {
    showRules(globalRow(rulesRow)?.global_string);
  }
}

/**
 * Members online come first, then the higher job number, then the higher power; each step counts
 * only if the one before is equal. With a online at job 1 and b offline at job 4, the first step
 * gives 0 - 1 = -1, so a stands first despite the lower job. Any online_state other than 1 counts
 * as absent.
 */
const byPresenceAndRank = (a: p_role_guild, b: p_role_guild) =>
  Number(b.online_state === 1) - Number(a.online_state === 1) || b.job - a.job || b.power - a.power;
