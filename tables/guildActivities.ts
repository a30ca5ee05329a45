import type { Rows } from '../src/Modules/Config/Tables';
import { tooFewKickers } from '../src/Modules/Guild/kickRules';
import { tip } from './make';

/** What the storehouse and the kick challenge refuse with. */
export const LangTxt: Rows<'LangTxt'> = [
  tip(3241, '这件设备不能捐献'),
  tip(3242, '公会仓库放不下了'),
  tip(3243, '这件设备已经不在仓库里了'),
  tip(3244, '积分不够'),
  tip(4601, '现在不是踢馆时间'),
  tip(4602, tooFewKickers),
  tip(4603, '您已经挑战过该公会成员，不能刷新'),
  tip(4604, '这位对手现在不能挑战'),
];
