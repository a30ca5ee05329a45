/*
 * Keeps the display over a running fight in step with it by two routes. A frame loop copies the
 * hit points of the own role and its target into the bars, while buffs, skills, the target card
 * and the team are repainted on bus events or on actions of the figures. The controller is fetched
 * anew through fight() rather than kept, and methods return or fall back when there is none.
 * BelongPanel takes care of the shares in the boss, and plain functions at the end answer the
 * idle, scan and buy buttons.
 */
import { bus, getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import { type Label, type List, type Picture, set } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import type { ProgressProp } from '../../Common/bars/ProgressProp';
import { config } from '../../Config/ConfigManager';
import { growth } from '../../GrowSys/GrowSysManager';
import { BossEvent } from '../BossEvent';
import { banquets } from '../BossManager';
import { BossModel } from '../BossModel';
import { addChance, showChancesLeft } from '../chancePurchase';
import { bossPlace, noTarget, UnitAction } from '../cls/UnitAction';
import { BossItemController } from '../item/BossItemController';
import { bossRow } from '../lookups';
import type { BelongRank } from '../records';
import { BelongPanel } from './hud/BelongPanel';
import { BossSkillItem } from './hud/BossSkillItem';
import { PopBossAwardScan } from './PopBossAwardScan';
import { SceneBoss } from './SceneBoss';
import type { BossInfoItem } from './sides/BossInfoItem';
import { BossTeamItem } from './sides/BossTeamItem';
import { Fold } from './sides/Fold';

type Cell<Name extends 'belongList' | 'myBuffList'> = ui.Boss.Panel_BossMainUI[Name]['$cells'][number];

/**
 * Has to agree with the columns of myBuffList, since showBuffDesc works out its place from it.
 */
const buffsInRow = 5;
const green = '#83da0f';

const fight = () => banquets().getFightController();
/**
 * A missing fight or role reads as having no target, so the panel then looks idle.
 */
const ownTarget = () => fight()?.getMainRole()?.curTarget ?? noTarget;
const buffRow = (id: number) => config().GetConfigByIdAync('BossBuff', id);
const showPicture = (path: string | undefined, on: Picture) => loadPicture(on, path ?? null);

/** What lies over a boss fight: the own role, its target and skills, the shares in the boss, and the team. */
export class PanelBossMainView extends ui.Boss.Panel_BossMainUI {
  declare myBuffList: List<number, Cell<'myBuffList'>>;
  declare belongList: List<BelongRank, Cell<'belongList'>>;
  declare stateList: ListOf<BossInfoItem>;
  declare teamList: ListOf<BossTeamItem>;
  declare skillList: ListOf<BossSkillItem>;

  private readonly belong = new BelongPanel(this);

  override onInit() {
    const { myBuffList } = this;
    BaseItemRender.setListHandler(myBuffList, (cell, id) => showPicture(buffRow(id)?.icon, cell.findChild('img_icon')));
    BaseItemRender.setListHandler(this.teamList, BossTeamItem);
    BaseItemRender.setListHandler(this.skillList, BossSkillItem);
    myBuffList.mouseHandler = ({ type }, index) => type === 'click' && this.showBuffDesc(myBuffList.array[index]);
    for (const list of [this.belongList, this.stateList]) list.scrollBar.wheel = false;
    new Fold(this.teamInfo, this.btn_teamFold, { open: 0, folded: -105, ms: 150 });
    this.buffDesc.on('click', this, this.hideBuffDesc);
    this.btn_idle.on('click', this, onIdleClick);
    this.btn_scan.on('click', this, onScanClick);
    this.btn_buy.on('click', this, onBuyClick);
  }

  /** Its files may arrive when the scene has hidden already. */
  override onShow() {
    // Comes before any listener or frame loop is set up, as the methods below count on a running
    // fight.
    if (!banquets().isInFight || !views().getView(SceneBoss)?.visible) return this.close();
    const { belong } = this;
    this.refreshMyInfo();
    belong.refreshBelongInfo();
    this.onTargetChange();
    this.onInitMySkill();
    this.refreshTeam();
    this.updateLeftCnt();
    // Fills the bars at once instead of leaving them stale until the next frame.
    this.update();
    this.timer.everyFrames(1, this, this.update);
    this.watchFigures();
    bus().on(BossEvent.BossEvent_BanquetListUpdate, this, this.updateLeftCnt);
    // Wrapped in an arrow because the bus is given this view as the receiver, while the method
    // belongs to the other panel.
    bus().on(BossEvent.BossEvent_BelongChange, this, () => belong.refreshBelongList());
    bus().on(BossEvent.BossEvent_BelongListUpdate, this, () => belong.refreshBelongList());
    bus().on(BossEvent.BossEvent_BossUpdate, this, () => belong.refreshStateList());
    bus().on(BossEvent.BossEvent_targetChange, this, this.onTargetChange);
    bus().on(BossEvent.BossEvent_InitMySkill, this, this.onInitMySkill);
    bus().on(BossEvent.BossEvent_TeamUpdate, this, this.refreshTeam);
    bus().on(BossEvent.BossEvent_TeamJoin, this, roleId => this.markTeammate(roleId, true));
    bus().on(BossEvent.BossEvent_TeamLeave, this, roleId => this.markTeammate(roleId, false));
  }

  private watchFigures() {
    const [me, boss] = [BossItemController.instance?.getMainRoleItem(), BossItemController.instance?.getBossItem()];
    me?.registerAction(UnitAction.beAttack, this, this.onBeAttack);
    me?.registerAction(UnitAction.addBuff, this, this.refreshMyBuff);
    me?.registerAction(UnitAction.delBuff, this, this.refreshMyBuff);
    // Death hides the target card and rebirth brings it back, both through the isDead check in
    // refreshTargetInfo.
    boss?.registerAction(UnitAction.die, this, this.refreshTargetInfo);
    boss?.registerAction(UnitAction.rebirth, this, this.refreshTargetInfo);
  }

  private update() {
    const controller = fight();
    const me = controller?.getMainRole();
    if (!controller || !me) return;
    const [boss, rival] = [controller.getBoss(), controller.getRoleByPlaceId(me.curTarget)];
    showHp(this.pb_myHp, this.txt_myHp, me.hp, me.roleInfo.max_hp);
    // Without a configured maximum the boss's current points serve as one, so the bar reads full.
    // With no target, or nobody at its place, the bar keeps its last values.
    if (me.curTarget === bossPlace) showHp(this.pb_bossHp, this.txt_bossHp, boss.hp, boss.cfg?.boss_hp ?? boss.hp);
    else if (rival) showHp(this.pb_bossHp, this.txt_bossHp, rival.hp, rival.roleInfo.max_hp);
  }

  // The own role

  private refreshMyInfo() {
    const me = fight()?.getMainRole()?.roleInfo;
    if (!me) return;
    this.txt_myName.text = me.name;
    this.txt_myLevel.text = String(me.level);
    this.txt_myPower.text = String(growth().fightPoint);
    showPicture(me.icon, this.img_myHead);
    this.refreshMyBuff();
  }

  private refreshMyBuff() {
    // The list gets a copy of its own, empty when there is no role.
    this.myBuffList.array = [...(fight()?.getMainRole()?.roleInfo.buff_list ?? [])];
  }

  /** It opens just after the last buff, whichever was touched. */
  private showBuffDesc(buffId: number) {
    const { x, y, spaceX, spaceY, array, cells, parent } = this.myBuffList;
    const buff = buffRow(buffId);
    if (!buff) return;
    // With cells 40 wide, a gap of 5 and 3 buffs, x grows by 3 * 45 - 5 = 130, the right edge of
    // the third. Beyond five the width stops growing: 7 buffs give the right edge of a full row,
    // one row down.
    const corner = parent.toStage({
      x: x + Math.min(buffsInRow, array.length) * (cells[0].width + spaceX) - spaceX,
      y: y + Math.floor(array.length / buffsInRow) * (cells[0].height + spaceY),
    });
    // The list and the box lie in different containers, so the corner goes by way of the stage.
    set(this.box_buffDesc, this.buffDesc.fromStage(corner));
    this.txt_buffName.text = buff.name;
    this.txt_buffDesc.text = buff.des;
    this.buffDesc.visible = true;
  }

  private hideBuffDesc() {
    this.buffDesc.visible = false;
  }

  private onBeAttack() {
    // Hits in quick succession let the running animation finish instead of restarting it.
    if (!this.beAttackAni.isPlaying) this.beAttackAni.play();
  }

  private onInitMySkill() {
    const skills = fight()?.getMySkillList();
    if (skills) this.skillList.array = skills;
  }

  private updateLeftCnt() {
    const type = banquets().banquetCfg?.type;
    // No limit, or one of 0, counts as unlimited: the buy button goes and a fixed text stands in
    // for the number.
    const limit = type && banquets().getMaxCntByType(type);
    this.btn_buy.visible = !!limit;
    // Passes the limit less what is left: 10 and 3 give 7. A kind without an entry counts as
    // untouched and gives 0.
    if (limit) showChancesLeft(this.txt_leftCnt, type, limit - (banquets().leftCntDic.get(type) ?? limit), green);
    else set(this.txt_leftCnt, { text: '无限制', color: green });
  }

  // The target

  private onTargetChange() {
    const isIdle = ownTarget() === noTarget;
    this.btn_idle.selected = this.idleLight.visible = isIdle;
    // The light turns just while idle; without the stop it would go on turning unseen.
    if (isIdle) this.timer.everyFrames(1, this, this.idleRotate);
    else this.timer.stop(this, this.idleRotate);
    this.refreshTargetInfo();
  }

  private idleRotate() {
    // Three degrees a frame make a full turn in 120 frames, and the remainder keeps the angle
    // below 360.
    this.idleLight.rotation = (this.idleLight.rotation + 3) % 360;
  }

  /** A place where nobody stands leaves the card as it was. */
  private refreshTargetInfo() {
    const [controller, place] = [fight(), ownTarget()];
    if (!controller) return;
    const boss = place === bossPlace ? controller.getBoss() : null;
    // Only the boss's death hides the card; a role as target keeps it, dead or not.
    this.targetInfo.visible = place !== noTarget && !boss?.isDead;
    this.btn_scan.visible = !!boss;
    const target = boss ? bossRow(boss.id) : controller.getRoleByPlaceId(place)?.roleInfo;
    if (!target) return;
    // The target is either a row of the boss table or the info of a role, and the two name their
    // picture differently.
    showPicture('headIcon' in target ? target.headIcon : target.icon, this.img_bossHead);
    this.txt_bossName.text = ` Lv.${target.level}  ${target.name}`;
    this.txt_bossPower.text = String(target.power);
    const type = banquets().banquetCfg?.type;
    if (boss) this.txt_dropTip.text = type ? banquets().getDropTip(type) : '';
  }

  // The team

  private refreshTeam() {
    this.teamInfo.visible = !banquets().isPersonBanquet && !banquets().isTalentFight;
    if (!this.teamInfo.visible) return;
    // The data are mere slot numbers, so there are two cells whoever is in the team.
    this.teamList.array = [0, 1];
    this.belong.refreshBelongList();
    for (const { value: figure } of BossItemController.instance?.getEnemyKVList() ?? []) {
      // Sets the mark both ways, so a figure that is no longer a teammate loses it here.
      figure.setTeammate(banquets().checkIsMyTeamate(figure.id));
    }
  }

  /**
   * Changes the mark of the one figure concerned, where refreshTeam goes through them all. The
   * slot numbers stay the same, so the cells are refreshed rather than given new data.
   */
  private markTeammate(roleId: number, isTeammate: boolean) {
    this.teamList.refresh();
    this.belong.refreshBelongList();
    BossItemController.instance?.getRoleItemById(roleId)?.setTeammate(isTeammate);
  }
}

function showHp(bar: ProgressProp, label: Label, hp: number, most: number) {
  // The bar takes a fraction: 300 of 1200 gives 0.25.
  bar.setValue(hp / most);
  label.text = `${hp}/${most}`;
}

/** Stops attacking; or goes on with the last target if that still stands there, and else with the boss. */
function onIdleClick() {
  const [manager, controller, model] = [banquets(), fight(), getInstance(BossModel)];
  if (!controller) return;
  if (ownTarget() === noTarget) {
    const last = controller.getRoleByPlaceId(manager.lastTargetPos);
    // Place and id must both match: someone else may have taken the place since, and then the boss
    // is chosen.
    return model.chooseTarget(last?.id === manager.lastTargetId && !last.isDead ? last.placeId : bossPlace);
  }
  const target = controller.getUnitByPlaceId(ownTarget());
  if (!target) return;
  // Remembered before the target is given up, since the next click reads it to resume. A target
  // that can't be found leaves both the memory and the choice as they were.
  [manager.lastTargetPos, manager.lastTargetId] = [target.placeId, target.id];
  model.chooseTarget(noTarget);
}

function onScanClick() {
  // Looks up the drops of this fight's boss, whoever is the target; without a row nothing opens.
  const drops = bossRow(fight()?.getBoss().id)?.dropTypeIds;
  if (drops) views().popView(PopBossAwardScan, drops);
}

function onBuyClick() {
  // Chances are bought for a kind of banquet, so nothing happens when none is set.
  const type = banquets().banquetCfg?.type;
  if (type) addChance(type);
}
