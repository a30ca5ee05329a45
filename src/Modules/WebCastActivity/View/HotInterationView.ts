/*
 * Drives the team show straight on ShowFrame, without the barrage and score of SoloShow. Each
 * place on the stage has a battle layer, score messages renew the totals and send gains flying,
 * and gift events feed the message list. The frame's onHide drops the bus handlers, and the layers
 * are cleared after it.
 */
import { bus } from '../../../Common';
import { set, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { GoodsType } from '../../Common/enums';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { m_live_type_score_toc, p_awards } from '../../Net/Proto';
import { MessageList } from '../../WebCast/Crowd/MessageList';
import { ShowType } from '../enums';
import { floatingNumber, type NumberBox } from '../Stage/floatingNumber';
import { HotBattleLayer } from '../Stage/HotBattleLayer';
import { mostMessages, ShowFrame } from '../Stage/ShowFrame';
import { WebCastActivityEvent } from '../WebCastActivityEvent';
import { shows } from '../WebCastActivityManager';

/**
 * Awards of other types have no entry here, and showGain passes over them.
 */
const gains: Record<number, { box: NumberBox; x: number; y: number } | undefined> = {
  [GoodsType.Gold]: { box: 'goldBox', x: 320, y: 200 },
  [GoodsType.Exp]: { box: 'expBox', x: 320, y: 250 },
};
const gainRise = 150;

/** The team show: two hosts share a stage, and their crowds bring in gold and experience. */
export class HotInterationView extends ui.WebCastActivity.HotInteractionViewUI {
  private frame = new ShowFrame(this, ShowType.hotMoment);
  private messages = new MessageList(this.msgList, mostMessages);
  private hotBattleLayer = [this.teamPart1, this.teamPart2].map(box => new HotBattleLayer(box));

  /** Its crowds are made up: nobody would see a gift. */
  override onInit() {
    this.showListBtn.visible = false;
  }

  override onShow() {
    this.frame.onShow();
    // Layers and roles are matched by index. With one role, the second layer is handed undefined,
    // and 1 < 2 shows the vacancy below.
    for (const [index, layer] of this.hotBattleLayer.entries()) layer.show(shows().liveRoles[index]);
    this.vacancy.visible = shows().liveRoles.length < this.hotBattleLayer.length;
    this.updateInfo();
    // Wipes the lines of an earlier showing, as the list lives as long as the view.
    this.messages.fill([]);
    bus().on(WebCastActivityEvent.CHANGE_HOT_INTERACTION_INFO, this, this.updateHotInfo);
    bus().on(WebCastActivityEvent.CHANGE_HOT_GIFT_INFO, this, line => this.messages.add(line));
  }

  override onHide() {
    this.frame.onHide();
    for (const layer of this.hotBattleLayer) layer.clearAll();
  }

  private updateHotInfo({ awards }: m_live_type_score_toc) {
    // The flying numbers carry the amounts of this message, while the totals are read from the
    // manager.
    for (const award of awards) this.showGain(award);
    this.updateInfo();
  }

  private updateInfo() {
    const totals = [shows().liveExpNum, shows().liveGoldNum];
    this.infoValue.text = totals.map(total => GameStringUtil.GetMoneyFormatZh(total)).join('\n');
  }

  private showGain({ type, count }: p_awards) {
    const gain = gains[type];
    if (!gain) return;
    const { box, x, y } = gain;
    const number = this.addChild(set(floatingNumber(box, `+${count}`), { x, y }));
    Tween.to(number, { scaleX: 1.2, scaleY: 1.2 }, 100);
    // Starts when the swelling ends at 100 ms. Gold rises from y 200 to 50 by 1100 ms, and the
    // number is then destroyed, or they would pile up on the view.
    Tween.to(number, { scaleX: 1, scaleY: 1, y: y - gainRise }, 1000, { delay: 100, done: () => number.destroy() });
  }
}
