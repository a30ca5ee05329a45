import type { Rows } from '../src/Modules/Config/Tables';
import { tip } from './make';

export const LangTxt: Rows<'LangTxt'> = [tip(4801, '上一场比拼还没有结束')];
