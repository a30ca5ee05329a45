import type { Label } from '../../../engine';
import { cards } from '../../Card/CardManager';
import type { ProgressProp } from '../../Common/bars/ProgressProp';
import { levelAt } from '../experience';

interface Texts {
  textCurManageLevel: Label;
  textCurProgress: Label;
  textMaxProgress: Label;
}

/** The manage level that so much experience makes, and how far it reaches into the next. At the top the bar is full. */
export function showManageLevel(texts: Texts, bar: ProgressProp, totalExp: number) {
  const level = levelAt(totalExp);
  const exp = totalExp - cards().GetManagerExpByLevel(level);
  const need = cards().manageRow(level + 1)?.need_exp;
  texts.textCurManageLevel.text = `${level}级`;
  texts.textCurProgress.text = need ? exp : '-';
  texts.textMaxProgress.text = `/${need || '-'}`;
  bar.setValue(need ? exp / need : 1);
}

/** For a card that isn't ours any more. */
export function clearManageLevel(texts: Texts, bar: ProgressProp) {
  texts.textCurManageLevel.text = texts.textCurProgress.text = texts.textMaxProgress.text = '';
  bar.setValue(0);
}
