/*
 * Plays a short entrance for an incoming order and then closes itself. The message given to onInit
 * is kept until onDispose, which sends it on with EventOrderComeEnd. The end of the animation and
 * an unknown order type both go through close, so whoever waits for that event gets it in either
 * case.
 */
import { getInstance, tell } from '../../../Common';
import { set, Tween } from '../../../engine';
import { filters } from '../../../Manager/FiltersManager';
import { type TimeSequenceItem, TimeSequenceManager } from '../../../Manager/TimeSequenceManager';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import { EnumSoundType } from '../../Common/enums';
import { sounds } from '../../Sound/SoundManager';
import { EventOrderComeEnd } from '../events';
import { orders } from '../OrderManager';
import type { m_pd_order_get_toc } from '../records';

/** Announces an order for a second. However it ends, it hands the order on. */
export class PopViewOrderCome extends ui.Order.PopViewOrderComeUI {
  static readonly EventOrderComeEnd = EventOrderComeEnd;

  private toc: m_pd_order_get_toc;
  private steps: TimeSequenceItem | null = null;

  override onInit(toc: m_pd_order_get_toc) {
    this.toc = toc;
  }

  override onShow() {
    this.UpdateView();
  }

  override onDispose() {
    // Stops the steps still to come, which would otherwise act on a popup that is already gone.
    this.steps?.RemoveTimer();
    tell(EventOrderComeEnd, [this.toc]);
  }

  private UpdateView() {
    const row = orders().getOrderCfgByTypeId(this.toc.data.type_id);
    this.visible = !!row;
    // An order type without a config row shows nothing. The close is put off by a timer so that it
    // doesn't happen in the middle of onShow.
    if (!row) return this.timer.after(0, this, this.close);
    this.TextOrderName.text = row.name;
    this.InitPos();
    this.ViewAnim();
    sounds().PlaySound(EnumSoundType.OrderCome);
  }

  private InitPos() {
    // The starting places lie to the left; ViewAnim slides both nodes in from there.
    this.ImageBoss.visible = false;
    this.ImageBoss.x = -76;
    this.NodeInfo.x = -485;
  }

  private ViewAnim() {
    const { ImageBoss: boss, NodeInfo: info } = this;
    // The info slides in first, and the boss sets off at 60, when that tween of 60 is over. Once
    // there, the boss flashes white from 120 until 180.
    this.steps ??= getInstance(TimeSequenceManager)
      .CreateTimeSequence()
      .AddTimeNodeMilSecond(0, () => {
        this.ShowFxAnim();
        Tween.to(info, { x: 0 }, 60);
      })
      .AddTimeNodeMilSecond(60, () => {
        boss.visible = true;
        Tween.to(boss, { x: 173 }, 60);
      })
      .AddTimeNodeMilSecond(120, () => {
        boss.filters = [filters().WhiteColorFilter];
      })
      .AddTimeNodeMilSecond(180, () => {
        boss.filters = [];
      })
      .AddTimeNodeMilSecond(1020, () => this.close());
    this.steps.StartTimer();
  }

  private ShowFxAnim() {
    const rush = Animator.showEffect('Order/OrderCome', 'ddlx_qian', false, null, false);
    this.NodeFx.addChild(set(rush, { y: 348, scaleX: 3, scaleY: 3 }));
  }
}
