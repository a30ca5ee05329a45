import { LayerManager } from '../../Core/Layer/LayerManager';
import { isShown } from '../../Core/View/isShown';
import { clock, type Sprite, set } from '../../engine';
import { GameDataManager } from '../../Manager/GameDataManager';
import { TipsItem } from './View/TipsItem';

/** A short text that rises over everything else and fades. The next one waits until it is gone. */
export class Tips {
  /** In ms, one after the other. */
  static readonly STAY_TIME = 600;
  static readonly MOVE_TIME = 800;
  static readonly DISAPPEAR_DELAY = 200;
  static readonly DISAPPEAR_TIME = 300;
  static readonly MOVE_START_Y = 500;
  static readonly MOVE_END_Y = 100;
  /** At the lower edge. */
  private static readonly ASIDE_Y = 1212;

  /** The texts that wait, in one part or two. */
  static TipMsgArry: string[][] = [];
  static TipGo: TipsItem | null = null;
  static IsShowing = false;
  static IsShowBg = true;
  static tweenStartTime: number;
  /** One may come up over another. */
  private static celebrations: Sprite[] = [];
  /** Until it is gone: a tip doesn't jump back. */
  private static isAside = false;

  static {
    GameDataManager.Instance.managerList.push(Tips);
  }

  /**
   * A text that waits already isn't added again. "left#right" stands in two colours. Whoever puts a player's words into a
   * text says of which parts it is, for a "#" in them is only a sign.
   */
  static ShowTip(msg: string, showBg: boolean | null = true, parts = (msg ?? '').split('#')) {
    if (Tips.TipMsgArry.some(waiting => waiting.join('#') === parts.join('#'))) return;
    Tips.TipMsgArry.push(parts);
    if (Tips.IsShowing) return;
    Tips.IsShowing = true;
    Tips.TipGo ??= LayerManager.UIMessage.addChild(new TipsItem());
    Tips.IsShowBg = showBg ?? true;
    Tips.TipGo.setStyle(Tips.IsShowBg);
    Tips.ShowNextTip(Tips.TipGo);
    clock.everyFrames(1, Tips, Tips.update, [Tips.TipGo]);
  }

  /** As long as this celebration is seen, tips stand at the lower edge, and not across it. */
  static standAsideFor(celebration: Sprite) {
    const others = Tips.celebrations.filter(other => other !== celebration && !other.destroyed);
    Tips.celebrations = [...others, celebration];
  }

  /** Drops what the last role had still to read. */
  static CleanData() {
    Tips.TipMsgArry = [];
    Tips.celebrations = [];
  }

  private static ShowNextTip(tip: TipsItem) {
    Tips.tweenStartTime = clock.now;
    Tips.isAside = false;
    tip.SetMsgData(Tips.TipMsgArry.shift()!);
    set(tip, { y: Tips.MOVE_START_Y, alpha: 1, visible: true });
    Tips.keepClear(tip);
    tip.arrive(0);
  }

  private static update(tip: TipsItem) {
    const { STAY_TIME, MOVE_TIME, DISAPPEAR_DELAY, DISAPPEAR_TIME, MOVE_START_Y, MOVE_END_Y } = Tips;
    const stayed = clock.now - Tips.tweenStartTime;
    const moved = stayed - STAY_TIME;
    const faded = moved - MOVE_TIME - DISAPPEAR_DELAY;
    tip.arrive(stayed);
    if (moved >= 0 && moved < MOVE_TIME) tip.y = MOVE_START_Y + ((MOVE_END_Y - MOVE_START_Y) * moved) / MOVE_TIME;
    else if (faded >= 0 && faded < DISAPPEAR_TIME && Tips.IsShowBg) tip.alpha = 1 - faded / DISAPPEAR_TIME;
    else if (faded >= 0) Tips.onMsgShowEnd(tip);
    Tips.keepClear(tip);
  }

  private static keepClear(tip: TipsItem) {
    Tips.isAside ||= Tips.celebrations.some(isShown);
    if (Tips.isAside) tip.y = Tips.ASIDE_Y;
  }

  private static onMsgShowEnd(tip: TipsItem) {
    tip.visible = false;
    if (Tips.TipMsgArry.length) return Tips.ShowNextTip(tip);
    clock.stop(Tips, Tips.update);
    Tips.IsShowing = false;
  }
}
