import { Tips } from '../TipAlert/Tips';
import { chat } from './ChatManager';

/** What may be sent of a typed text; if that is nothing, the player is told. Blanks go first: they could hide a word. */
export function typedWords(text: string): string {
  const words = text.replace(/\s/g, '');
  if (!words) Tips.ShowTip('消息内容不能为空');
  return chat().ReplaceShieldWord(words);
}
