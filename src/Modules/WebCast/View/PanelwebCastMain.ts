import { bus } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { type Sprite, set } from '../../../engine';
import * as ui from '../../../ui';
import { ChatBarView } from '../../Chat/View/ChatBarView';
import { CommonEnum } from '../../Common/CommonEnum';
import { icons } from '../../Common/links/icons';
import { config } from '../../Config/ConfigManager';
import { guide } from '../../Guide/GuideManager';
import { MainUiManager, mainUi } from '../../MainUI/MainUiManager';
import { MainTaskBarView } from '../../Mission/View/MainTaskBarView';
import type { m_live_upgrade_toc } from '../../Net/Proto';
import { TeamBarView } from '../../Team/View/TeamBarView';
import { TopBarType } from '../../UIUpPanel/TopBarType';
import { upperPanel } from '../../UIUpPanel/UIUpperPanelManager';
import { closeLastScreen } from '../../WebCastActivity/showScreens';
import { PanelWebCastActivity } from '../../WebCastActivity/View/PanelWebCastActivity';
import { PanelWebCastActivityStart } from '../../WebCastActivity/View/PanelWebCastActivityStart';
import { WebCastActivityEvent } from '../../WebCastActivity/WebCastActivityEvent';
import { shows } from '../../WebCastActivity/WebCastActivityManager';
import { wardrobe } from '../../WebCastPrimp/PrimpManager';
import { PanelPrimp } from '../../WebCastPrimp/View/PanelPrimp';
import { PanelGiftRank } from '../../WebCastRank/View/PanelGiftRank';
import { startMarquee, stopMarquee } from '../Crowd/marquee';
import { Streamer } from '../Crowd/Streamer';
import { SkillType } from '../enums';
import { furnish } from '../Room/furnish';
import { GiftBoxButton } from '../Room/GiftBoxButton';
import { Invitations } from '../Room/Invitations';
import { RoomCrowd } from '../Room/RoomCrowd';
import { RoomIncome } from '../Room/RoomIncome';
import { RoomLevel } from '../Room/RoomLevel';
import { RoomParty } from '../Room/RoomParty';
import { VisitorControls } from '../Room/VisitorControls';
import { WebCastSkill } from '../Room/WebCastSkill';
import { room, WebCastManager } from '../WebCastManager';
import { PanelContribution } from './PanelContribution';
import { PanelEffect } from './PanelEffect';
import { PanelGiftBox } from './PanelGiftBox';
import { PanelSystemGift } from './PanelSystemGift';
import { PanelWebCastDetail } from './PanelWebCastDetail';

/** The rows of the table `MainUI` that say from when on a button shows. */
const features = { activityBtn: 19, primpBtn: 601, inviteBtnBox: 602 };
/** The point at which lessons wait for the room. */
const tutorialPoint = 1001;

/** A visitor's messages make room for the field to type in. */
const messageAreas = { own: { y: 916, height: 267, spaceY: 5 }, visited: { y: 844, height: 240, spaceY: 6 } };
const boxHeights = { usual: { gifts: -615, earnings: -706 }, firePower: { gifts: -660, earnings: -740 } };

/** The live room: the player's own, or the one that is being visited. Its parts lie in ../Room. */
export class PanelwebCastMain extends ui.WebCast.Panel_WebCastMainUI {
  /** Decided each time it shows. */
  isMyRoom = true;

  readonly streamer = new Streamer(this.playerView);
  readonly giftBoxButton = new GiftBoxButton(this);
  readonly m_mainTaskBar = set(new MainTaskBarView(), { name: 'mainTaskBar', x: 0, y: -70 });
  private crowd = new RoomCrowd(this);
  private level = new RoomLevel(this);
  private income = new RoomIncome(this);
  private invitations = new Invitations(this);
  private party = new RoomParty(this);
  private visitor = new VisitorControls(this);
  private skills = [
    new WebCastSkill(this.skillInfo1, SkillType.barrage),
    new WebCastSkill(this.skillInfo2, SkillType.gift),
  ];

  override onInit() {
    this.myContainer.addChild(this.m_mainTaskBar);
    this.income.start();
    this.gmBtn.visible = MainUiManager.isOpen(null, icons.Icon_GM);
    const doors: [button: Sprite, open: () => void][] = [
      [this.giftBoxBtn, () => views().popView(PanelGiftBox)],
      [this.webCastGiftBtn, () => views().popView(PanelSystemGift)],
      [this.rankBtn, () => views().openView(PanelGiftRank)],
      [this.myLv, () => views().popView(PanelWebCastDetail)],
      [this.activityBtn, () => views().popView(PanelWebCastActivity)],
      [this.playerBtn, () => views().popView(PanelContribution)],
      [this.playerList, () => views().popView(PanelContribution)],
      [this.primpBtn, () => views().openView(PanelPrimp)],
      [this.gmBtn, () => mainUi().OnClickIcon(icons.Icon_GM)],
    ];
    for (const [button, open] of doors) button.on('click', this, open);
  }

  override onShow() {
    const host = room().otherWebCastInfo;
    this.isMyRoom = !host;
    this.arrange();
    this.listen();
    this.streamer.initPlayer();
    this.crowd.onShow();
    this.initPrimp();
    this.updateInviteInfo();
    if (host) this.visitor.initOtherView(host);
    else {
      this.upRoom();
      this.updateSkillInfo(true);
    }
    views().closeView4(PanelContribution);
    startMarquee(this.otherRoomDetail);
    this.living.play(0, true);
    this.timer.afterFrames(1, this, this.callTutorial);
    if (this.isShowMissed()) room().enterWebCastMain();
    else closeLastScreen(this);
  }

  override onHide() {
    bus().offCallers(new Set([this]));
    stopMarquee(this.otherRoomDetail);
    this.living.stop();
    this.crowd.onHide();
    this.streamer.leave();
    this.m_mainTaskBar.onHide();
    PanelEffect.instance?.onHide();
  }

  private arrange() {
    const { isMyRoom } = this;
    const hud = upperPanel();
    ChatBarView.show(false);
    TeamBarView.show(false);
    hud.ShowBottomSystemBtnUI(true);
    hud.ShowUpMonneyUI(isMyRoom, TopBarType.showRole);

    this.myContainer.visible = isMyRoom;
    this.otherContainer.visible = !isMyRoom;
    const { y, ...list } = isMyRoom ? messageAreas.own : messageAreas.visited;
    this.generalContainer.y = y;
    set(this.msgList, list);
    this.invitations.closeInvite();
    this.party.closeInviteGiftInfo();
  }

  private listen() {
    const { crowd } = this;
    bus().on(CommonEnum.EventKey_WebCastUp, this, this.upRoom);
    bus().on(CommonEnum.EventKey_RoleLevUp, this, this.onLevelUp);
    bus().on(CommonEnum.EventKey_UpdateRoleAttr, this, () => this.isMyRoom && this.level.initMyInfo());
    bus().on(CommonEnum.EventKey_updatePrimp, this, this.initPrimp);
    bus().on(CommonEnum.EventKey_RefreshFashion, this, this.castMainRefreshFashion);
    bus().on(WebCastActivityEvent.LIVE_TYPE_SYNC_TIMES, this, this.refreshRedPoint);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.onBagChange);

    bus().on(CommonEnum.EventKey_LiveTipsUpdate, this, (line, isMy) => crowd.parseTips(line, isMy));
    bus().on(CommonEnum.EventKey_LiveGuestUpdate, this, (guest, isMy) => crowd.initAudienceList(guest, isMy));
    bus().on(CommonEnum.EventKey_UpdateGiftRankInfo, this, () => crowd.updateGiveRankInfo());

    bus().on(CommonEnum.EventKey_InviteUpdate, this, this.updateInviteInfo);
    bus().on(CommonEnum.EventKey_ShowInviteGiftInfo, this, tier => this.party.showInviteGiftInfo(tier));

    bus().on(WebCastManager.EventSkillsKnown, this, () => this.isMyRoom && this.updateSkillInfo(true));
    bus().on(CommonEnum.EventKey_UpdateSkillInfo, this, () => this.isMyRoom && this.updateSkillInfo(false));
    bus().on(CommonEnum.EventKey_UseSkillEffect, this, use => crowd.useSkillEffect(use));
    bus().on(CommonEnum.EventKey_SkillEffect, this, (secondsGone, skill, sex) =>
      crowd.showSkillEffect(skill.effect_time - secondsGone * 1000, skill, sex),
    );
  }

  /** A show may have begun while another screen lay over the room. The banner of one that begins now leads there. */
  private isShowMissed() {
    return !!room().getNowLiveData()?.type && !views().isOpenOrComing(PanelWebCastActivityStart);
  }

  private callTutorial() {
    if (this.IsActive()) guide().onSpecial(tutorialPoint);
  }

  private upRoom(levelUp?: m_live_upgrade_toc) {
    if (levelUp) this.level.showUpLvView();
    this.level.initMyInfo();
    this.giftBoxButton.refresh();
    if (this.isMyRoom) this.refreshRedPoint();
    this.crowd.updateDanMuInfo();
  }

  private onLevelUp() {
    this.showFeatureButtons();
    this.level.initMyInfo();
  }

  private onBagChange() {
    if (this.isMyRoom) this.refreshRedPoint();
    else this.visitor.updateGiftBagItem();
  }

  private initPrimp() {
    if (this.isMyRoom) this.refreshRedPoint();
    furnish(this.scene, room().otherWebCastInfo?.used_dress ?? wardrobe().useId);
  }

  private castMainRefreshFashion() {
    if (this.isMyRoom) this.streamer.initPlayer();
  }

  private updateSkillInfo(isInit: boolean) {
    for (const skill of this.skills) skill.updateSkillInfo(room().getSkillInfo(skill.type), isInit);
  }

  private refreshRedPoint() {
    this.primpRedPoint.visible = wardrobe().checkRedPoint();
    this.activityRedPoint.visible = shows().checkActivityRedPoint();
    this.presentRedPoint.visible = room().isBoxWorthCollecting;
    mainUi().CheckShowRedPoint(icons.Icon_Product);
  }

  /** The host of a fire-power party has nothing else to do. */
  private get isHostingFirePower() {
    return this.isMyRoom && this.party.isFirePower;
  }

  private updateInviteInfo() {
    const { isHostingFirePower, m_mainTaskBar } = this;
    if (this.isMyRoom) this.invitations.initInviteInfo();
    this.party.refresh();
    this.showFeatureButtons();
    const heights = isHostingFirePower ? boxHeights.firePower : boxHeights.usual;
    this.giftBox.y = heights.gifts;
    this.earningsBox.y = heights.earnings;
    this.skillBox.visible = m_mainTaskBar.visible = !isHostingFirePower;
    // While it listens, the bar shows and hides itself with its task.
    if (isHostingFirePower) m_mainTaskBar.onHide();
    else m_mainTaskBar.onShow();
  }

  private showFeatureButtons() {
    for (const [button, id] of Object.entries(features) as [keyof typeof features, number][]) {
      const row = config().GetConfigByIdAync('MainUI', id);
      this[button].visible = !this.isHostingFirePower && !!row && mainUi().judgeIsOpen(row);
    }
  }
}
