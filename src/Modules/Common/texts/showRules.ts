import { views } from '../../../Core/View/UIManager';
import { commonValue } from '../../Config/commonValue';
import { MsgUI_IntroTip } from './MsgUI_IntroTip';

export function showRules(text = '', title = '规则说明') {
  views().showMessageUI(MsgUI_IntroTip, [title, text]);
}

/** By their rows of the table `Common`. */
export const showRulesOf = (title: number, text: number) =>
  showRules(commonValue(text) ?? '', commonValue(title) ?? '');
