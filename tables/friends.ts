import type { Rows } from '../src/Modules/Config/Tables';
import { tip } from './make';

export const LangTxt: Rows<'LangTxt'> = [
  tip(3321, '没有找到这位玩家'),
  tip(3322, '你们已经是好友了'),
  tip(3323, '已经申请过了，等等对方吧'),
  tip(3324, '请先把对方移出黑名单'),
  tip(3325, '对方暂时不想加好友'),
  tip(3326, '你的好友已满'),
  tip(3327, '对方的好友已满'),
  tip(3328, '这条申请已经处理过了'),
  tip(3329, '对方还不是你的好友'),
  tip(3330, '{0}通过了你的好友申请'),
];
