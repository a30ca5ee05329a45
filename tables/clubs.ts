import type { Rows } from '../src/Modules/Config/Tables';
import { tip } from './make';

export const LangTxt: Rows<'LangTxt'> = [
  tip(4101, '已经是最高段位了'),
  tip(4401, '这家俱乐部还没有解锁'),
  tip(4402, '交友次数不足'),
  tip(4403, '对方正在休息，请稍后再来'),
];
