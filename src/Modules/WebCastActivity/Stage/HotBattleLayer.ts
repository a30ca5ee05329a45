import { EventDispatcher, getInstance } from '../../../Common';
import { clock, type Label, Rect, type SkeletonPlayer, type Sprite } from '../../../engine';
import * as ui from '../../../ui';
import { globalRow } from '../../Config/globalRow';
import { GrowSysManager } from '../../GrowSys/GrowSysManager';
import type { p_live_chat, p_role } from '../../Net/Proto';
import { Barrage } from '../../WebCast/Crowd/Barrage';
import { ComboCards } from '../../WebCast/Crowd/ComboCards';
import { HeldLanes, laneHeights } from '../../WebCast/Crowd/lanes';
import { madeUpLine, oneOf, textsOfType } from '../../WebCast/Crowd/lines';
import { LiveTextType } from '../../WebCast/enums';
import { WebCastManager } from '../../WebCast/WebCastManager';
import { WebCastActivityEvent } from '../WebCastActivityEvent';
import { WebCastActivityManager } from '../WebCastActivityManager';
import { GomokuDanMuTips } from './GomokuDanMuTips';
import { highestViewerLevel } from './ShowFrame';

/** Rows of the table `global`: milliseconds between two viewers, the weights of their deeds, and their gifts. */
const settings = { interval: 133, weights: 134, gifts: 136 };

const setting = (name: keyof typeof settings) => globalRow(settings[name]);

/** A place in the list, as likely as its weight says. */
function drawByWeight(weights: number[]): number {
  let left = Math.random() * weights.reduce((sum, weight) => sum + weight, 0);
  for (const [index, weight] of weights.entries()) {
    left -= weight;
    if (left < 0) return index;
  }
  return 0;
}

/** One member's half of the team show, with a made-up crowd of its own. */
export class HotBattleLayer {
  private barrage = new Barrage(() => new GomokuDanMuTips(), new HeldLanes(laneHeights(11, 50, 200), clock));
  private combos: ComboCards;
  private effectLayer: Sprite;
  private roleSk: SkeletonPlayer;
  private enterLiveBtn: Sprite;

  constructor(private box: Sprite) {
    const look = { source: ui.Title.Panel_TitleBattleUI, restX: 480, isCounted: false };
    this.combos = new ComboCards(box.findChild('comboView'), look);
    this.effectLayer = box.findChild('effectLayer');
    this.effectLayer.clip = new Rect(0, 0, box.width, box.height);
    this.roleSk = box.findChild('skLayer/roleSk');
    this.enterLiveBtn = box.findChild('enterLiveBtn');
  }

  /** Without a member, this half of the stage is empty. */
  show(member: p_role | undefined) {
    const { box } = this;
    box.visible = !!member;
    if (!member) return;
    this.roleSk.url = getInstance(GrowSysManager).getFashionSKUrl(member.fashion, member.sex);
    box.findChild<Label>('roleName').text = member.name;
    this.offerRoomOf(member);
    const interval = setting('interval')?.global_number;
    if (interval) box.timer.every(interval, this, this.showGiftEffect);
  }

  clearAll() {
    this.box.timer.end();
    this.enterLiveBtn.offAll('click');
    this.barrage.clear();
    this.combos.clear();
    this.roleSk.url = '';
  }

  /** A visitor may go on to the room of the host's partner. */
  private offerRoomOf({ id }: p_role) {
    const host = getInstance(WebCastManager).otherWebCastInfo;
    const isOffered = !getInstance(WebCastActivityManager).isMyRoom && !!id && !!host && id !== host.role_id;
    this.enterLiveBtn.visible = this.box.findChild('nameBg2').visible = isOffered;
    this.box.findChild('nameBg1').visible = !isOffered;
    this.enterLiveBtn.on('click', this, () => getInstance(WebCastManager).goToRoomOf(id));
  }

  private showGiftEffect() {
    const viewer = madeUpLine({}, highestViewerLevel);
    const deeds = [this.addDanMuTips, this.showGiftComboTips];
    deeds[drawByWeight(setting('weights')?.global_any ?? [])]?.call(this, viewer);
    getInstance(EventDispatcher).event(WebCastActivityEvent.CHANGE_HOT_GIFT_INFO, [viewer]);
  }

  private addDanMuTips(viewer: p_live_chat) {
    viewer.chat_body = oneOf(textsOfType(LiveTextType.battleBarrage))?.text ?? '';
    const line = this.barrage.take();
    line.setInfo(viewer);
    const to = Math.min(-200, -line.bg.width);
    this.barrage.fly(line, { layer: this.effectLayer, from: this.box.width, to, ms: 2000 });
  }

  private showGiftComboTips(viewer: p_live_chat) {
    const gift = oneOf<[id: number, count: number]>(setting('gifts')?.global_any ?? []);
    if (!gift) return;
    [viewer.gift_id, viewer.gift_num] = gift;
    this.combos.showGiftComboTips(viewer);
  }
}
