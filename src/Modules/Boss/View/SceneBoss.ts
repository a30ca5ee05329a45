/*
 * Runs the stage of a boss fight. raise builds the figures from the fight controller, marks the
 * target, starts the per-frame update and opens the HUD; takeDown undoes this, and both run again
 * when the own role's object changes. Actions of the figures and events on the bus drive the rest:
 * a death starts a BossFall, the rest card counts down in update, and a rebirth removes the card.
 * Changes of target are requested through BossModel and show once the target event arrives.
 */
import { bus, Debug, getInstance } from '../../../Common';
import { LayerType } from '../../../Core/Layer/LayerType';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { EnumMusicType } from '../../Common/enums';
import { TimeUtil } from '../../Common/time/TimeUtil';
import { heldOf } from '../../Package/heldOf';
import { bag } from '../../Package/PackageManager';
import { CommonItem } from '../../Package/View/CommonItem';
import { sounds } from '../../Sound/SoundManager';
import { Alert } from '../../TipAlert/Alert';
import { BossEvent } from '../BossEvent';
import { banquets } from '../BossManager';
import { BossModel } from '../BossModel';
import type { BossCls } from '../cls/BossCls';
import type { BossFightController } from '../cls/BossFightController';
import type { MainRoleCls } from '../cls/MainRoleCls';
import type { RoleCls } from '../cls/RoleCls';
import { bossPlace, noTarget, UnitAction } from '../cls/UnitAction';
import { BanquetState } from '../enums';
import { BossItem } from '../item/BossItem';
import { BossItemController } from '../item/BossItemController';
import { RoleItemState } from '../item/enums';
import { MainRoleItem, RoleItem } from '../item/RoleItem';
import { bossRow, restLeft } from '../lookups';
import { DamageTxtPool } from '../pool/DamageTxtPool';
import { DialogPool } from '../pool/DialogPool';
import { bossSkills } from '../skill/BossSkillManager';
import { askToLeave } from './fightScene/askToLeave';
import { BossFall } from './fightScene/BossFall';
import { FightFloor } from './fightScene/FightFloor';
import { RecordedTweens } from './fightScene/RecordedTweens';
import { PanelBossMainView } from './PanelBossMainView';
import { PanelBossRebirthView } from './PanelBossRebirthView';
import { PanelBossSelectView } from './PanelBossSelectView';

const guildBackdrop = 'res/Image/Boss/guildBoss_scene.jpg';

/**
 * Asked afresh at each use and possibly null, so callers have to cope with a fight that is gone.
 */
const fight = () => banquets().getFightController();
const ownTarget = () => fight()?.getMainRole()?.curTarget;
const playMusic = (type: EnumMusicType) => sounds().PlayMusic(String(type));

/** The ballroom of a boss fight. Each show builds its figures from the fight's state, and each hide takes them down. */
export class SceneBoss extends ui.Boss.Scene_BossUI {
  /** The boss rests: a card in its place counts down to its return. */
  isBossDead = false;
  /**
   * Set by InitScene and cleared by clearScene, together with both pools; null means that nothing
   * is built.
   */
  itemController: BossItemController | null = null;
  readonly tweenList = new RecordedTweens();
  readonly floor = new FightFloor(this);
  readonly refreshItem = this.refreshItemNode.addChild(new CommonItem(false));

  private damagePool: DamageTxtPool | null = null;
  private dialogPool: DialogPool | null = null;
  /** The own role for which the figures were built. */
  private mainRole: MainRoleCls | null = null;
  /** The falls since the scene was shown; their drops may still lie about. */
  private falls: BossFall[] = [];
  /** From a fall to the boss's return. Blows that come too late tell of the same death again. */
  private isBossDown = false;

  override onInit() {
    // Button handlers are bound here, because raise may run many times in the scene's life; the
    // bus listeners that raise adds are removed by takeDown.
    this.btn_exit.on('click', this, () => askToLeave(() => this.exitBoss()));
    this.btn_refresh.on('click', this, this.onRefreshItemClick);
  }

  override onShow() {
    if (!banquets().isInFight) return this.close();
    playMusic(banquets().isParadiseLand ? EnumMusicType.ParadiseIsland : EnumMusicType.Banquet);
    this.raise();
  }

  override onHide() {
    playMusic(EnumMusicType.MainUI);
    this.takeDown();
  }

  /** The return to the login releases a screen without hiding it. */
  override onDispose() {
    this.clearScene();
  }

  // Building and taking down

  private raise() {
    // The figures come first: the calls below read itemController and mainRole.
    this.InitScene();
    // Called by hand, since the bus listener is added further down and a target may have been
    // chosen earlier.
    this.onTargetChange();
    this.update();
    this.timer.everyFrames(1, this, this.update);
    this.searchlights.play(0, true);
    this.showBossState();
    views().closeView2(PanelBossSelectView);
    views().popView(PanelBossMainView, null, LayerType.UIView);
    bus().on(BossEvent.BossEvent_MainRoleItemDie, this, this.onMainRoleItemDie);
    bus().on(BossEvent.BossEvent_NewPlayer, this, this.onNewPlayer);
    bus().on(BossEvent.BossEvent_targetChange, this, this.onTargetChange);
    bus().on(BossEvent.BossEvent_BelongChange, this, this.onBelongChange);
  }

  private takeDown() {
    // Done first, so that events raised during the teardown don't reach the handlers of a
    // half-cleared scene.
    bus().offCallers(new Set([this]));
    views().closeView2(PanelBossMainView);
    this.closeReviveOffer();
    this.searchlights.stop();
    this.clearScene();
    this.tweenList.completeAll();
    // splice empties the list while handing over its contents, so a later teardown doesn't destroy
    // the same drops twice.
    for (const fall of this.falls.splice(0)) fall.destroyDrops();
    this.floor.clear();
  }

  private InitScene() {
    // A second build would leave the first set of pools and figures without an owner.
    if (this.itemController) return;
    this.damagePool = new DamageTxtPool(this.damageNode);
    this.dialogPool = new DialogPool(this.dialogNode);
    this.itemController = new BossItemController();
    bossSkills().init(this.bulletNode);
    const controller = fight();
    if (!controller) return;
    // The floor gets its spots before a figure asks it for a node.
    this.decorate(controller);
    this.addBoss(controller.getBoss());
    this.addMainRole(controller.getMainRole());
    // Players already present take the same path as those who join later.
    for (const { value } of controller.getEnemyKvList()) this.onNewPlayer(value);
  }

  private clearScene() {
    // Stands before the guard, so that the per-frame update stops even if nothing was built.
    this.timer.end();
    if (!this.itemController) return;
    for (const part of [this.damagePool, this.dialogPool, this.itemController]) part?.destroy();
    this.damagePool = this.dialogPool = this.itemController = this.mainRole = null;
    bossSkills().clear();
  }

  private decorate(controller: BossFightController) {
    // Looked up for a guild banquet as well: its backdrop is fixed, but the sound still comes from
    // the row.
    const row = bossRow(controller.getBoss().id);
    const [bossSpot, belongSpot, backdrop] = banquets().isGuildBanquet
      ? [this.place0_guide, this.belongNode_guide, guildBackdrop]
      : [this.place0_normal, this.belongNode_normal, row?.bgRes ?? null];
    this.floor.prepare(bossSpot, belongSpot, controller.getBelongPlaceId());
    loadPicture(this.img_bg, backdrop);
    if (row?.sound) sounds().PlaySound(row.sound);
  }

  private addBoss(boss: BossCls) {
    const item = new BossItem(boss, this.floor.createItemNode('BossItem', bossPlace));
    this.itemController?.setBossItem(item);
    item.registerAction(UnitAction.die, this, this.onBossDie);
    item.registerAction(UnitAction.rebirth, this, this.onBossRebirth);
  }

  private addMainRole(role: MainRoleCls | null) {
    // Recorded even when it is null or has no place in the room. update compares it with the
    // fight's role, and a lasting difference would rebuild the scene at each frame.
    this.mainRole = role;
    const node = role && this.nodeFor(role);
    if (!node) return;
    const item = new MainRoleItem(role, node);
    item.registerAction(UnitAction.beAttack, this, this.onBeAttack);
    item.registerAction(UnitAction.rebirth, this, this.closeReviveOffer);
    this.itemController?.setMainRoleItem(item);
    this.floor.admit(item);
    // A role that is dead at building time gets the offer by a direct call, as raise adds the bus
    // listener later. The item has been handed to the controller by now, which matters because the
    // offer looks it up there and closes without it.
    if (item.curState === RoleItemState.dead) this.onMainRoleItemDie();
  }

  private onNewPlayer(role: RoleCls) {
    const node = this.nodeFor(role);
    if (!node) return;
    const item = new RoleItem(role, node);
    item.setTeammate(banquets().checkIsMyTeamate(role.id));
    // The destroy action hands over a place, and enemies are stored by place below, so both must
    // use the same id.
    item.registerAction(UnitAction.destroy, this, this.onRoleDestroy);
    this.floor.admit(item);
    this.itemController?.setEnemyItem(role.placeId, item);
  }

  /** A role at a place that the room hasn't got fights unseen. */
  private nodeFor({ placeId }: RoleCls) {
    if (this.floor.hasPlaceForRole(placeId)) return this.floor.createItemNode('RoleItem', placeId);
    Debug.logWarn(`SceneBoss has no place ${placeId}`);
    return null;
  }

  private onRoleDestroy(placeId: number) {
    this.itemController?.destroyEnemyItem(placeId);
  }

  /** The own role has moved to another place: figures and HUD start afresh. */
  private followNewMainRole() {
    this.takeDown();
    this.raise();
  }

  // The course of the fight

  private update() {
    // Compares objects, not ids. The return skips the rest, because raise has already called
    // update for the new figures.
    if (fight() && fight()?.getMainRole() !== this.mainRole) return this.followNewMainRole();
    this.floor.walk();
    if (this.isBossDead) this.countDown();
  }

  private onBelongChange() {
    const place = fight()?.getBelongPlaceId();
    if (place) this.floor.queueBelong(place);
  }

  private onTargetChange() {
    const [target, figures] = [ownTarget(), this.itemController];
    if (!fight() || !figures) return;
    figures.getBossItem()?.setTarget(target === bossPlace);
    // Each role is told true or false, which also takes the mark off the former target: with the
    // role at place 3 as target, that one gets true and the others false.
    for (const { value } of figures.getEnemyKVList()) value.setTarget(target === value.placeId);
    if (target === bossPlace) this.alertTipLoop();
  }

  private alertTipLoop() {
    const { banquetCfg, leftCntDic, isNormalBanquet, isPersonBanquet, isParadiseLand } = banquets();
    // Other kinds of banquet yield null and bring no alert. A count of 2 passes silently, 0 brings
    // the alert.
    const left = isNormalBanquet || isPersonBanquet || isParadiseLand ? leftCntDic.get(banquetCfg?.type) : null;
    if (left !== null && left <= 0) Alert.ShowSingleBtnAlert('您今日宴会的合作次数已用完，无法与宾客交谈');
  }

  /** With no boss to fight, the own role hits back. */
  private onBeAttack(from: number) {
    // A role that is fighting another player keeps that target. With the boss dead and no such
    // opponent, the attacker is requested as the new target.
    const isIdle = ownTarget() === bossPlace || ownTarget() === noTarget;
    if (isIdle && fight()?.getBoss().isDead) getInstance(BossModel).changeTargetTos(from);
  }

  private onMainRoleItemDie() {
    views().popView(PanelBossRebirthView);
  }

  private closeReviveOffer() {
    views().closeView2(PanelBossRebirthView);
  }

  // The boss falls, rests and returns

  private showBossState() {
    const boss = this.itemController?.getBossItem();
    if (!boss) return;
    this.txt_rebirthName.text = boss.cfg ? `Lv.${boss.cfg.level} ${boss.cfg.name}` : '';
    // True just for a death whose drop is started below, so that a late blow doesn't start a
    // second fall.
    this.isBossDown = boss.isDead && banquets().needShowDrop();
    this.endRebirthTime();
    // A drop that is due starts the fall and skips the rest card, the change of visibility and
    // endBossFightSettle.
    if (banquets().needShowDrop()) return this.onBossDrop();
    if (boss.isDead) this.startRebirthTime();
    boss.setVisible(!boss.isDead);
    banquets().endBossFightSettle();
  }

  private onBossDie() {
    // The flag goes up after the first blow and down in onBossRebirth, so a death that is reported
    // three times gives one fall.
    if (!this.isBossDown) this.onBossDrop();
    this.isBossDown = true;
  }

  private onBossDrop() {
    const boss = this.itemController?.getBossItem();
    if (boss) this.falls.push(new BossFall(this, boss));
  }

  private onBossRebirth() {
    this.isBossDown = false;
    this.endRebirthTime();
    // A target chosen during the rest, such as another player, is left alone.
    if (ownTarget() === noTarget) getInstance(BossModel).changeTargetTos(bossPlace);
  }

  /**
   * Shows the rest card and makes update count down. The refresh button appears when the bag holds
   * the item for this kind of banquet; with 0 held, or no such item, the card stands without it.
   */
  startRebirthTime() {
    const item = refreshGoods();
    const count = item ? heldOf(item) : 0;
    this.isBossDead = this.rebirthInfo.visible = true;
    this.btn_refresh.visible = count > 0;
    if (item && count) this.refreshItem.setDataByTypeId(item, count);
  }

  /**
   * Ends the countdown and hides the card, without touching the boss's figure or isBossDown.
   */
  endRebirthTime() {
    this.isBossDead = this.rebirthInfo.visible = false;
  }

  private countDown() {
    const info = banquets().bossDic.get(fight()?.getBoss().id);
    if (!info) return;
    // As soon as no rest is left the card goes, and with isBossDead false update stops calling
    // this method.
    const left = restLeft(info.pBoss);
    if (left) this.txt_rebirthTime.text = TimeUtil.GetLeftHMS(left);
    else this.endRebirthTime();
  }

  private onRefreshItemClick() {
    const item = refreshGoods();
    // The first stack is picked before the question, and one piece of it is used on consent.
    // Without an item or a stack no question comes.
    const stack = item && bag().GetPackGoodsByTypeId(item)[0]?.m_pgoods;
    if (stack) Alert.ShowAlert('是否立刻刷新当前场景中的嘉宾?', () => bag().UseItem(item, stack.id, 1));
  }

  // Leaving

  private exitBoss() {
    // During a fight this leaves the fight state and doesn't close the scene itself; with no fight
    // to leave, closing is enough.
    if (banquets().isInFight) banquets().leaveState(BanquetState.fight);
    else this.close();
  }
}

/** What brings the boss back at once, where the kind of banquet has such a thing. */
function refreshGoods() {
  // Without a banquet row there is no type, and callers take the null to mean that no such item
  // exists.
  const type = banquets().banquetCfg?.type;
  return type ? banquets().getBossRefreshItemByType(type) : null;
}
