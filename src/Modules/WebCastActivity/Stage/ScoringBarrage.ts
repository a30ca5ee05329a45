import { clock, type Sprite, set, Tween } from '../../../engine';
import { EnumSoundType } from '../../Common/enums';
import type { p_live_chat } from '../../Net/Proto';
import { sounds } from '../../Sound/SoundManager';
import { Barrage } from '../../WebCast/Crowd/Barrage';
import { HeldLanes } from '../../WebCast/Crowd/lanes';
import { LineType } from '../enums';
import { badFlight } from '../rules';
import { type ScoredLine, shows } from '../WebCastActivityManager';
import { Burst, clickEffectItem } from './clickEffectItem';
import { FansDanMuTips } from './FansDanMuTips';

export type BarrageLayers = Record<'normalDanMuLayer' | 'badDanMuLayer' | 'greatDanMuLayer', Sprite>;

const flights: Record<number, { layer: keyof BarrageLayers; ms: [least: number, most: number] } | undefined> = {
  [LineType.plain]: { layer: 'normalDanMuLayer', ms: [3000, 6000] },
  [LineType.bad]: { layer: 'badDanMuLayer', ms: [badFlight, badFlight] },
  [LineType.good]: { layer: 'greatDanMuLayer', ms: [6000, 6000] },
};
/** Milliseconds in which a line fades under its burst. */
const lingering = 500;
const lineHeight = 35;

/** The host taps good lines to score, and bad ones before they reach the left edge, where they cost. */
export class ScoringBarrage {
  private barrage: Barrage<FansDanMuTips>;
  /** Of each lane, from 0 to 1. */
  private paces: Map<number, number>;

  constructor(
    private layers: BarrageLayers,
    lanes: number[],
  ) {
    this.barrage = new Barrage(() => this.makeLine(), new HeldLanes(lanes, clock));
    this.paces = new Map(lanes.map(lane => [lane, Math.random()]));
  }

  addDanMuTips(data: p_live_chat) {
    const flight = flights[data.chat_type];
    if (!flight) return;
    const line = this.barrage.take();
    line.setInfo(data.chat_type, data);
    line.mouseEnabled = shows().isMyRoom && line.type !== LineType.plain;
    const isBad = line.type === LineType.bad;
    const [least, most] = flight.ms;
    this.barrage.fly(line, {
      layer: this.layers[flight.layer],
      to: isBad ? 0 : 10 - line.bg.width,
      ms: lane => least + (most - least) * (this.paces.get(lane) ?? 0),
      onArrival: isBad && shows().isMyRoom ? () => this.getThrough(line) : undefined,
    });
  }

  /** Lines fly on unseen: looking away doesn't stop a bad one. */
  hide() {
    const { normalDanMuLayer, badDanMuLayer, greatDanMuLayer } = this.layers;
    for (const layer of [normalDanMuLayer, badDanMuLayer, greatDanMuLayer]) {
      for (const node of layer.children) node.visible = false;
    }
  }

  private makeLine() {
    const line = new FansDanMuTips();
    // A line moves from under the finger before that is lifted.
    line.on('press', this, () => this.onTap(line));
    return line;
  }

  private onTap(line: FansDanMuTips) {
    if (line.isClear || !shows().isMyRoom) return;
    const isGood = line.type === LineType.good;
    if (isGood) shows().addFansInteractionScore(scored(line));
    else shows().clearFansInterationScore(line.chatSeq);
    sounds().PlaySound(isGood ? EnumSoundType.ReceiveButton : EnumSoundType.OrderMonsterClick);
    this.burst(line, isGood ? Burst.goodTapped : Burst.badTapped);
  }

  private getThrough(line: FansDanMuTips) {
    shows().reduceFansInteractionScore(scored(line));
    this.burst(line, Burst.badThrough);
  }

  private burst(line: FansDanMuTips, kind: Burst) {
    const middle = { x: line.x + line.bg.width / 2, y: line.y + lineHeight / 2 };
    if (line.visible) line.parent.addChild(set(new clickEffectItem(kind), middle));
    line.isClear = true;
    line.mouseEnabled = false;
    Tween.to(line, { alpha: 0 }, lingering, { replace: true, done: () => this.barrage.park(line) });
  }
}

const scored = (line: FansDanMuTips): ScoredLine => ({
  chat_seq: line.chatSeq,
  chat_type: line.type,
  pos: line.toStage({ x: 0, y: 0 }),
});
