/*
 * Opens the introduction dialog with a title and a text, each looked up by its id and turned into
 * a string.
 */
import { getInstance } from '../../../Common';
import { UIManager } from '../../../Core/View/UIManager';
import { MsgUI_IntroTip } from '../../Common/View/MsgUI_IntroTip';
import { commonValue } from '../../Config/commonValue';

/** By their rows of `Common`. */
export function showRules(title: number, text: number) {
  getInstance(UIManager).showMessageUI(MsgUI_IntroTip, [String(commonValue(title)), String(commonValue(text))]);
}
