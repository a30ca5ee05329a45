import { chat } from '../../Chat/ChatManager';
import { hasForbiddenSign } from './forbiddenSigns';

const longestName = 6;

/** Why a role can't have this name, or null. */
export function faultInName(name: string): string | null {
  if (hasForbiddenSign(name)) return '名字不能包含特殊字符，请重新输入';
  if (name.length > longestName) return '角色名过长，请重新输入';
  if (!name) return '请输入角色名字';
  const letters = name.replace(/\s/g, '');
  return chat().ReplaceShieldWord(letters) === letters ? null : '名字不可用：包含非法字符';
}
