import type { Rows } from '../src/Modules/Config/Tables';
import { tip } from './make';

/** Why composing, raising software, refreshing or forging is refused. */
export const LangTxt: Rows<'LangTxt'> = [
  '该设备无法合成',
  '材料不符合合成要求',
  '该设备无法继续提升',
  '请至少保留一条未锁定的属性',
  '该设备不可打造',
  '该部位已打造至最高级套装',
].map((name, index) => tip(2261 + index, name));
