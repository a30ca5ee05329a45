import { commonValue } from '../Config/commonValue';

/** The role levels that open parts of the main screen. */
export class GuideData {
  /** 1: the bar of the main task, 2: the buttons at the bottom. */
  productLev: number[];

  constructor() {
    this.init();
  }

  init() {
    this.productLev = JSON.parse(commonValue(60) ?? '[]');
  }
}
