import { getInstance } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { rowsOf } from '../Config/rowsOf';
import { FunctionOpenData } from './FunctionOpenData';

const allClosed = () =>
  rowsOf('functionOpen')
    .map(row => new FunctionOpenData(row))
    .sort((a, b) => a.id - b.id);

/** Which features the server has opened, and whose presents are claimed. It opens none itself. */
export class FunctionOpenManager extends BaseManager {
  features = allClosed();

  updateFunctionOpenDic(list: { key: number; value: number }[]) {
    for (const { key, value } of list) this.getFunctionOpenData(key)?.updateData(value);
  }

  getFunctionOpenData(id: number): FunctionOpenData | null {
    return this.features.find(feature => feature.id === id) ?? null;
  }

  /** Where the list begins: at the first present that isn't claimed, or at its end. */
  getAwardIndex(): number {
    const first = this.checkHasNotGetFunc();
    return first ? this.features.indexOf(first) : this.features.length - 1;
  }

  getNextOpenData(): FunctionOpenData | null {
    return this.features.find(feature => feature.isNextActivate()) ?? null;
  }

  checkHasNotGetFunc(): FunctionOpenData | null {
    return this.features.find(feature => feature.isGetAward() || feature.isNextActivate()) ?? null;
  }

  checkRedPoint(): boolean {
    return this.features.some(feature => feature.isGetAward());
  }

  override CleanData() {
    this.features = allClosed();
  }
}

export const features = () => getInstance(FunctionOpenManager);
