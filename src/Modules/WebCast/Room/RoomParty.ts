import { Tween } from '../../../engine';
import { Global } from '../../Common/Global';
import { showRules } from '../../Common/texts/showRules';
import { SecondsLeft } from '../../Common/time/SecondsLeft';
import { TimeUtil } from '../../Common/time/TimeUtil';
import type { p_live_party } from '../../Net/Proto';
import { CommonItem } from '../../Package/View/CommonItem';
import { PartyType } from '../enums';
import type { PanelwebCastMain } from '../View/PanelwebCastMain';
import { room } from '../WebCastManager';
import { InviteGiftItem, type Tier } from './InviteGiftItem';
import { type Setting, setting, settingNumber } from './rows';

const partyNames: Record<number, string> = {
  [PartyType.barrage]: '弹幕邀请',
  [PartyType.gift]: '礼物邀请',
  [PartyType.firePower]: '火力全开',
};

export const partyNameOf = ({ type }: p_live_party) => partyNames[type] ?? partyNames[PartyType.gift];

/** Where a score of 0 stands on the scale, and how far the highest tier lies above it. */
const scale = { foot: 508, height: 400 };

const tierOf = (name: Setting): Tier => ({
  threshold: settingNumber(name),
  award: setting(name)?.global_any?.[0] ?? [],
});

/** The party of the room that the player is in, or null. */
function viewedParty(): p_live_party | null {
  const { otherWebCastInfo, inviteParty } = room();
  const party = otherWebCastInfo ? otherWebCastInfo.party_data : inviteParty;
  return party?.type ? party : null;
}

/** Shows the party that is going on: its time, and for fire power the scale with its chests. */
export class RoomParty {
  private inviteTimeCool: SecondsLeft;
  private inviteGiftItems: InviteGiftItem[];
  private maxInviteScore = settingNumber('tier5') || 1;
  private awardCell: CommonItem | null = null;

  constructor(private view: PanelwebCastMain) {
    this.inviteTimeCool = new SecondsLeft(view.timer, seconds => (view.inviteTimeCD.text = TimeUtil.toTime(seconds)));
    this.inviteGiftItems = ([1, 2, 3, 4, 5] as const).map(
      index => new InviteGiftItem(view[`inviteBox${index}`], tierOf(`tier${index}`), index),
    );
    for (const { node, cfg } of this.inviteGiftItems) {
      node.y = scale.foot - (cfg.threshold / this.maxInviteScore) * scale.height;
    }
    view.inviteGiftInfoBg.on('click', this, this.closeInviteGiftInfo);
    view.firePowerDetail.on('click', this, this.showFirePowerDetail);
  }

  get isFirePower() {
    return viewedParty()?.type === PartyType.firePower;
  }

  refresh() {
    const { view, isFirePower } = this;
    const party = viewedParty();
    const name = party && partyNameOf(party);
    view.otherRoomDetail.text = name ? `正在${name}活动...` : '正在直播中...';
    view.inviteTimeContainer.visible = !!party;
    this.light(!!party);
    view.specialInviteLayer.visible = view.firePowerDetail.visible = isFirePower;
    if (!isFirePower) this.closeInviteGiftInfo();
    if (!party) return this.inviteTimeCool.stop();
    view.inviteTimeName.text = `【${name}】时间：`;
    this.inviteTimeCool.start(party.time - Global.GetServerTime());
    if (isFirePower) this.showScore(party);
  }

  private light(isOn: boolean) {
    const { partyScene, blazeSK } = this.view;
    if (isOn && !partyScene.visible) {
      partyScene.alpha = 0;
      Tween.to(partyScene, { alpha: 1 }, 800, { replace: true });
    }
    partyScene.visible = isOn;
    blazeSK.url = this.isFirePower ? 'res/DragonBones/FirePower/blaze.sk' : '';
  }

  private showScore({ score, share }: p_live_party) {
    this.view.inviteScoreNum.text = score;
    Tween.to(this.view.inviteGiftBar, { scaleY: Math.min(1, score / this.maxInviteScore) }, 200, { replace: true });
    for (const chest of this.inviteGiftItems) chest.updateGiftStatus(score, share.includes(chest.index));
  }

  showInviteGiftInfo(index: number) {
    const { inviteGiftInfoContainer, inviteGiftInfo, inviteGiftName, inviteGiftItem } = this.view;
    const { node, cfg } = this.inviteGiftItems[index - 1];
    inviteGiftInfoContainer.visible = true;
    inviteGiftInfo.y = 320 + node.y;
    inviteGiftName.text = `${cfg.threshold}活跃奖励`;
    this.awardCell ??= inviteGiftItem.addChild(new CommonItem(true, 0.7));
    this.awardCell.setDataByArray(cfg.award);
  }

  closeInviteGiftInfo() {
    this.view.inviteGiftInfoContainer.visible = false;
  }

  private showFirePowerDetail() {
    showRules(setting('firePowerRules')?.global_string);
  }
}
