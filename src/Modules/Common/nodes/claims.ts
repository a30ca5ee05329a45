import { type Button, type Sprite, set } from '../../../engine';
import { AwardState } from '../enums';
import { buttonSkins } from './buttonSkins';

/** The nodes of a `ClaimButton` or a `GoalRow`. With their usual names, the cell itself will do. */
interface ClaimFace {
  button: Button;
  dot?: Sprite;
  /** Takes the button's place when the award is taken. Without one, the button stays, grey. */
  stamp?: Sprite;
  /** Shows while the award waits. */
  lit?: Sprite;
}

export interface ClaimWords {
  canGet?: string;
  unFinish?: string;
  got?: string;
  /** In place of `unFinish`, for a button that leads to where the goal is reached: it isn't grey. */
  goTo?: string;
}

const gold = { skin: 'Common/btn_001.png', labelColors: '#8c5c08,#8c5c08,#8c5c08', labelStrokeColor: '#fff3c9' };
const rose = { ...buttonSkins.main, skin: 'Common/btn_002.png', labelColors: '#ffffff,#ffffff,#ffffff' };

/** Shows whether an award waits. A grey button still takes taps. */
export function showClaim({ button, dot, stamp, lit }: ClaimFace, state: AwardState, words: ClaimWords = {}) {
  const { canGet = '领取', unFinish = '未达成', got = '已领取', goTo } = words;
  const looks = {
    [AwardState.canGet]: { ...gold, label: canGet, gray: false, visible: true },
    [AwardState.unFinish]: { ...rose, label: goTo ?? unFinish, gray: !goTo, visible: true },
    [AwardState.got]: { ...rose, label: got, gray: true, visible: !stamp },
  };
  set(button, looks[state]);
  if (stamp) stamp.visible = state === AwardState.got;
  if (dot) dot.visible = state === AwardState.canGet;
  if (lit) lit.visible = state === AwardState.canGet;
}

export function awardState(isReached: boolean, isTaken: boolean): AwardState {
  if (isTaken) return AwardState.got;
  return isReached ? AwardState.canGet : AwardState.unFinish;
}
