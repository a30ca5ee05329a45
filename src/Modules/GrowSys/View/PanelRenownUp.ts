import type { Label } from '../../../engine';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import { Global } from '../../Common/Global';
import type { Award } from '../../Config/Tables';
import { Figure } from '../../Player/View/Figure';
import { AwardsTip } from '../../TipAlert/AwardsTip';
import { growth } from '../GrowSysManager';

/** Rows of `Animation`. */
const [glowBehind, sparksInFront] = [93, 94];
const waist = 470;

/** Celebrates the rank that the player has just reached. */
export class PanelRenownUp extends ui.GrowSys.Panel_RenownUpUI {
  /** Shown once the celebration is over. */
  static reward: Award | null = null;

  private readonly figure = this.roleBox3.addChild(new Figure());

  override onInit() {
    this.bg.on('click', this, this.close, [true]);
    this.figure.setMaskHeight(waist);
    this.effectConHou.addChild(Animator.showEffectById(glowBehind, true, null, false));
    this.effectConQian.addChild(Animator.showEffectById(sparksInFront, true, null, false));
  }

  override onShow() {
    const rank = growth().getRenownCfg(Global.role_base.prestige);
    this.con2.findChild<Label>('role/t1').text = rank?.title ?? '';
    this.figure.updateByRenown();
    this.arriving.play(0, false);
  }

  override onHide() {
    if (PanelRenownUp.reward) AwardsTip.ShowAward(PanelRenownUp.reward, false);
    PanelRenownUp.reward = null;
  }
}
