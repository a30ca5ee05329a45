import { Dictionary } from '../../Common';
import type { Opera } from '../Config/Tables';

/** One story: its steps by number, from 1, and the moment of a stage's fight in which it begins by itself. */
export class OperaData {
  step = new Dictionary<Opera>();
  condition?: Opera['condition'];
}
