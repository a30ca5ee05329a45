/*
 * Shows a fight as a series of attacks between two halves of the screen. On each show it fills
 * both halves from the manager's data and only then reports that it has loaded, upon which the
 * server begins. The manager hands over one blow at a time to RoleAttackCB or BossAttackCB; an
 * Attack plays it and calls the manager back when done. The end of the fight, or a hide, stops
 * both attacks and withdraws the question about leaving.
 */
import { bus, Debug, getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { fontSets } from '../../../Manager/FontManager';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { config } from '../../Config/ConfigManager';
import type { Character } from '../../Config/Tables';
import { player } from '../../Player/PlayerManager';
import { Alert } from '../../TipAlert/Alert';
import { vips } from '../../Vip/VipManager';
import { CardFightManager, type FightView, fight } from '../CardFightManager';
import { RandomCountInRange } from '../CommonUse/RandomCountInRange';
import { EnumUIStepType, nobodyFell } from '../enums';
import { FightModel } from '../FightModel';
import { fightSetting } from '../settings';
import { PopViewMapDes } from '../View/PopViewMapDes';
import { Attack, type Side, wounds } from './Attack';
import { BossInfo, NegoPlayerInfo } from './NegoPlayerInfo';
import { BossRoleItem, PlayerRoleItem, replacePicture } from './NegoRoleItem';

/**
 * t4 and t5 are the fonts that the wounds name for their damage text.
 */
const fonts = ['2_Orange', '3_Red', '1_Yellow', 'YellowOrange', 't4', 't5'];
/** On this report the server begins the fight. */
const loaded = 200;

const vipLevel = () => vips().NowVipLevel;
/**
 * One shared function, because Withdraw is given the same reference that ShowAlert got for the
 * question.
 */
const leaveFight = () => getInstance(FightModel).FightLeaveTos();
const anyPlaceIn = (list: readonly unknown[]) => RandomCountInRange(list.length, 1)[0];

/** The player and a stage's opponent, each in a half of the screen, trade the blows that the manager hands over. */
export class NegotiationFightView extends ui.CardFight.NegotiationFightViewUI implements FightView {
  readonly player = {
    item: new PlayerRoleItem(this.RoleItem),
    info: new NegoPlayerInfo(this.PlayerInfo),
    wound: wounds.player,
    moves: { speak: this.roleSpeaks, hurl: this.roleHurls, reel: this.roleReels },
  } satisfies Side;
  readonly boss = {
    item: new BossRoleItem(this.BossItem),
    info: new BossInfo(this.BossInfo),
    wound: wounds.boss,
    moves: { speak: this.bossSpeaks, hurl: this.bossHurls, reel: this.bossReels },
  } satisfies Side;
  _nowViewStep = EnumUIStepType.None;

  /**
   * The attacks take both sides as arguments, so these two fields must stay below player and boss.
   */
  private roleAttack = new Attack(this.player, this.boss);
  private bossAttack = new Attack(this.boss, this.player);
  private _unlockSkipVIP = fightSetting('vipForSkip');
  private _characterCfg: Character | null = null;
  /** Since it was last shown. */
  private _roleAttackTimes = 0;
  private _preCardRandomIndex: number | null = null;

  override onInit() {
    const { cardFightUI } = fight();
    if (cardFightUI) cardFightUI.FightView = this;
    this.TxtVip.text = `VIP${this._unlockSkipVIP}`;
    this.skipButton.on('click', this, this.skip);
    this.BtnReturn.on('click', this, this.askToLeave);
    for (const font of fonts) fontSets().RegisterFont(font);
  }

  override onShow() {
    // Its screen may have been covered or closed while this one was loading.
    if (!this.IsActive()) return;
    this._roleAttackTimes = 0;
    // The right-hand assignment runs first, so HpMax is set by the time Hp builds its text.
    this.boss.info.Hp = this.boss.info.HpMax = fight().mapData?.hp ?? 0;
    this.skipButton.visible = this.CanShowSkip();
    this.LockNode.visible = !this.CanShowSkip();
    this.lightsOn.play();
    this.opening.play();
    this.living.play(0, true);
    bus().on(CardFightManager.EventHasFightEnd, this, this.EventHasFightEnd);
    this.SetShowData();
    // Comes last, because the report lets the server begin, and the blows need both sides filled
    // in.
    this.OnMapDesViewCloseCB();
  }

  override onHide() {
    bus().off(CardFightManager.EventHasFightEnd, this, this.EventHasFightEnd);
    // No later step of a running attack should play on a view that is hidden.
    this.EventHasFightEnd();
    this.living.stop();
  }

  override onDispose() {
    this.onHide();
    // Stopping an attack leaves the bars sliding, so their tweens are ended separately.
    for (const { info } of [this.player, this.boss]) info.stop();
  }

  private SetShowData() {
    const id = fight().mapData?.characterID ?? 0;
    this._characterCfg = config().GetConfigByIdAync('Character', id, 'id', false);
    if (!this._characterCfg) return Debug.logError(`配置表 Character 中,  id=${id} 未配置`);
    this.showBoss(this._characterCfg);
    this.showPlayer();
    // The manager gets the same callback as after an attack, here with nobodyFell in place of the
    // remaining hit points.
    fight().FightAtkAnimEndCB(nobodyFell);
  }

  private showBoss({ image, sceneBg, power, head, name }: Character) {
    const { item, info } = this.boss;
    item.rest();
    item.Icon = image;
    replacePicture(this.Bg1, sceneBg[0]);
    replacePicture(this.Bg2, sceneBg[1]);
    info.Power = power;
    info.Head = head;
    info.Name = name;
  }

  private showPlayer() {
    const { item, info } = this.player;
    const { power = 0, hp = 0, role_name = '' } = fight().GetPlayerDataByID() ?? {};
    info.Head = player().GetRoleHeadByHeroId(Global.role_base.hero_id);
    info.Power = power;
    info.Hp = info.HpMax = hp;
    info.Name = role_name;
    info.Vip = vipLevel() > 0 ? `V${vipLevel()}` : null;
    item.SetToPlayer();
    item.rest();
    // The player stays out of sight until the player's own first attack, whose play shows the item
    // again.
    item.Show(false);
  }

  private OnMapDesViewCloseCB() {
    this.ChangeToViewStep(EnumUIStepType.Fighting);
    getInstance(FightModel).FightLoadTos(loaded);
  }

  ChangeToViewStep(step: EnumUIStepType) {
    // Only StageDes opens something; the other steps are just recorded.
    if (step === EnumUIStepType.StageDes) views().popView(PopViewMapDes, [fight().mapData?.id ?? 0]);
    this._nowViewStep = step;
  }

  // What the manager hands over

  RoleAttackCB(finalHp: number, hpDelta: number) {
    // The speaker and the words must be set before play shows the bubble, and the count rises only
    // afterwards, so that the first attack still sees 0.
    this.SetRoleAtkView();
    this.roleAttack.play(finalHp, hpDelta);
    this._roleAttackTimes++;
  }

  /** The player has the first word; then the streamers speak, by chance but never twice in a row. */
  private SetRoleAtkView() {
    const cards = fight().pCardDatas;
    this.roleEnters.play();
    if (!this._roleAttackTimes || !cards.length) return this.player.item.SetToPlayer();
    const drawn = anyPlaceIn(cards);
    // With three cards, a 2 drawn after a 2 becomes (2 + 1) % 3 = 0. With a single card the place
    // stays 0 and the same streamer speaks again.
    this._preCardRandomIndex = drawn === this._preCardRandomIndex ? (drawn + 1) % cards.length : drawn;
    this.player.item.SetToCardID(cards[this._preCardRandomIndex].id);
  }

  BossAttackCB(finalHp: number, hpDelta: number) {
    const words = this._characterCfg?.words ?? [];
    // An opponent without words gets an empty bubble instead of keeping the last line.
    this.boss.item.WordTxt = words[anyPlaceIn(words)] ?? '';
    this.bossAttack.play(finalHp, hpDelta);
  }

  SetBossHp(hp: number) {
    // Sets the bar and its trail at once and cuts off a running slide.
    this.boss.info.Hp = hp;
  }

  SetRoleHp(hp: number) {
    this.player.info.Hp = hp;
  }

  private EventHasFightEnd() {
    this.roleAttack.stop();
    this.bossAttack.stop();
    Alert.Withdraw(leaveFight);
  }

  // Buttons

  CanShowSkip() {
    return vipLevel() >= this._unlockSkipVIP;
  }

  private skip() {
    fight().fightSkip = true;
    getInstance(FightModel).m_fight_skip_tos();
  }

  private askToLeave() {
    Alert.ShowAlert('是否退出战斗?', leaveFight, '确定', null, '取消');
  }

  ShowUI(isShow: boolean) {
    const nodes = [this.PlayerInfo, this.BossInfo, this.RoleItem, this.BossItem, this.CardBg, this.SkipNode];
    for (const node of nodes) node.visible = isShow;
  }
}
