import { chat } from '../../Chat/ChatManager';
import { hasForbiddenSign } from './forbiddenSigns';
import { normalName } from './normalName';

const longestName = 6;

/** Why a role can't have this name, or null. */
export function faultInName(typed: string): string | null {
  if (hasForbiddenSign(typed)) return '名字不能包含特殊字符，请重新输入';
  const name = normalName(typed);
  if (name.length > longestName) return '角色名过长，请重新输入';
  if (!name) return '请输入角色名字';
  const letters = name.replace(/\s/g, '');
  return chat().ReplaceShieldWord(letters) === letters ? null : '名字不可用：包含非法字符';
}
