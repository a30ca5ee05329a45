import type { Rows } from '../src/Modules/Config/Tables';
import { tip } from './make';

export const LangTxt: Rows<'LangTxt'> = [
  '该部位未穿戴设备',
  '保养等级已达上限',
  '保养喷剂不足',
  '精炼等级已达上限',
  '设备阶数不足',
  '芯片槽位尚未解锁',
  '该芯片不能镶嵌在这个部位',
  '这个槽位没有芯片',
  '芯片等级已达上限',
].map((name, index) => tip(2231 + index, name));
