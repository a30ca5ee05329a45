import { getInstance } from '../../../Common';
import type { Label } from '../../../engine';
import { CardManager } from '../../Card/CardManager';
import type { ProgressProp } from '../../Common/bars/ProgressProp';

interface Texts {
  textCurManageLevel: Label;
  textCurProgress: Label;
  textMaxProgress: Label;
}

/** A manage level, and `exp` measured against what the level `towards` needs. Beyond the top the bar is full. */
export function showManageLevel(texts: Texts, bar: ProgressProp, level: number, exp: number, towards: number) {
  const need = getInstance(CardManager).manageRow(towards)?.need_exp;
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
