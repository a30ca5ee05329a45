import { Pool, tell } from '../../../Common';
import { eventKeys } from '../../../Common/Event/eventKeys';
import { LayerManager } from '../../../Core/Layer/LayerManager';
import type { BaseView } from '../../../Core/View/BaseView';
import { views } from '../../../Core/View/UIManager';
import { Sprite, set } from '../../../engine';
import { fontSets } from '../../../Manager/FontManager';
import * as ui from '../../../ui';
import { type AnimatorItem, AnimatorPool } from '../../CardFight/CommonUse/AnimatorPool';
import { FightFloatText } from '../../CardFight/CommonUse/FightFloatText';
import { RandomCountInRange } from '../../CardFight/CommonUse/RandomCountInRange';
import { Panel_Timer } from '../../Order/View/Panel_Timer';
import type { Pair } from '../../PvpSkill/PvpSkillExecutor';
import { PvpSkillManager } from '../../PvpSkill/PvpSkillManager';
import { contest } from '../BusyCompetitionManager';
import { EnumViewType } from '../enums';
import { BusySkItem } from './BusySkItem';
import { BusySkillBullet } from './BusySkillBullet';
import { BusySkillExec } from './BusySkillExec';
import { Panel_Fight } from './Panel_Fight';
import { Panel_Hall } from './Panel_Hall';

/** The number hangs below its point, so that its flight ends under the fighter's chin. */
const damageLook = { font: 'BossRedFont', anchorX: 0.5, pivotY: -75, zOrder: 1 };
const damageTime = 800;
const firstSoulMateSkill = 100;
const barredSkill = 11;

/** The contest's screen. It holds the hall or the fight, and what they share: effects, skill shows, the big countdown. */
export class Panel_BusyCompetition extends ui.BusyCompetition.Panel_BusyCompetitionUI {
  /** A page enters itself here when it shows. */
  ChildView: BaseView | null = null;
  viewType: EnumViewType | null = null;
  readonly skillManager = new PvpSkillManager();
  readonly panelTimer = new Panel_Timer();

  private readonly _animPool = new AnimatorPool();
  private _canShowSkillIDs: number[] = [];
  /** Each page has a node of its own: one that arrives after its node has ended never shows. */
  private pageNode: Sprite | null = null;

  override onInit() {
    const { panelTimer } = this;
    LayerManager.UIMessage.addChild(panelTimer);
    panelTimer.Bg.visible = panelTimer.mouseEnabled = false;
    panelTimer.mouseThrough = true;
    const longest = contest()._perRoundTime / 2;
    this._canShowSkillIDs = PvpSkillManager.skillDic
      .values()
      .filter(skill => skill.id < firstSoulMateSkill && skill.id !== barredSkill && skill.WholeAniTime <= longest)
      .map(skill => skill.id);
    fontSets().RegisterFont(damageLook.font);
    contest().view = this;
  }

  override onShow() {
    this.StartWholeTimer(-1);
    this.ChangeToView(contest().viewType);
  }

  override onHide() {
    this.StartWholeTimer(-1);
    if (this.ChildView) this.ChildView.onHide();
    else this.closePage();
    this.clearEffects();
  }

  override onDispose() {
    this.closePage();
    this.clearEffects();
    this.skillManager.ClearSkillPool();
    Pool.clearBySign(BusySkillExec.PoolName);
    Pool.clearBySign(FightFloatText.PoolName);
    this.panelTimer.destroy();
    if (contest().view === this) contest().view = null;
  }

  /** The page that shows already is refreshed. */
  ChangeToView(viewType: EnumViewType) {
    if (viewType === this.viewType) {
      this.ChildView?.onShow();
      this.timer.later(this, this.tellPageShows);
      return;
    }
    this.ChildView?.onHide();
    this.closePage();
    this.clearEffects();
    this.viewType = viewType;
    if (viewType === EnumViewType.Hall) this.ShowToView(Panel_Hall);
    else if (viewType === EnumViewType.Fight) this.ShowToView(Panel_Fight);
  }

  /** Seconds; 0 or less hides it. */
  StartWholeTimer(time: number) {
    if (!this.panelTimer.destroyed) this.panelTimer.StartTimer(time);
  }

  // Effects and skills, at places on the stage

  NewAnimItem(): AnimatorItem {
    return this._animPool.GetAnimItem();
  }

  SkillEffectFxById(parent: Sprite | null, effectId: number, duration: number, pivot?: Pair, pos?: Pair, scale?: Pair) {
    this.NewAnimItem().PlayFxById1(parent ?? this.FxLayer, effectId, duration, pivot, pos, scale);
  }

  /** 0 when no skill fits into half a round. */
  RandomSkillID(): number {
    const ids = this._canShowSkillIDs;
    return ids[RandomCountInRange(ids.length, 1)[0]] ?? 0;
  }

  /** Plays any skill, and returns its id. */
  ShowSkill(from: BusySkillExec, to: BusySkillExec): number {
    const id = this.RandomSkillID();
    this.skillManager.UseSkill(from, to, id);
    return id;
  }

  ShowAtkTxt(txt: string, x: number, y: number) {
    const text = set(new FightFloatText(), damageLook, { text: txt });
    this.FxLayer.addChild(text).BusyCompFly(x, y, damageTime);
  }

  private ShowToView(cls: new () => BaseView) {
    this.pageNode = this.ViewNode.addChild(set(new Sprite(), { width: this.width, height: this.height }));
    views().addChildView(cls, this.pageNode);
  }

  private closePage() {
    this.ChildView?.close();
    this.pageNode?.destroy();
    this.ChildView = this.pageNode = this.viewType = null;
  }

  /** The HUD follows what was shown last, and that would be this screen rather than its page. */
  private tellPageShows() {
    if (this.ChildView?.IsActive()) tell(eventKeys.UI_ViewOnShow, [this.ChildView]);
  }

  private clearEffects() {
    this.skillManager.StopAllSkills();
    BusySkillBullet.ClearObjAndPool();
    BusySkItem.ClearObjAndPool();
    this._animPool.DestroyAll();
    for (const effect of [...this.FxLayer.children]) effect.destroy();
  }
}
