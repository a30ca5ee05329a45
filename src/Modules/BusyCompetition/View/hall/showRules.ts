/*
 * Shows the intro tip with a title and a text looked up by id; a missing value becomes an empty
 * string.
 */
import { getInstance } from '../../../../Common';
import { UIManager } from '../../../../Core/View/UIManager';
import { MsgUI_IntroTip } from '../../../Common/View/MsgUI_IntroTip';
import { commonValue } from '../../../Config/commonValue';

/** By two rows of the table `Common`. */
export function showRules(title: number, text: number) {
  getInstance(UIManager).showMessageUI(MsgUI_IntroTip, [commonValue(title) ?? '', commonValue(text) ?? '']);
}
