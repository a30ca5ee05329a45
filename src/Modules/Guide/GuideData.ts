import { getInstance } from '../../Common';
import { ConfigManager } from '../Config/ConfigManager';

/** The role levels that open parts of the main screen. */
export class GuideData {
  /** 1: the bar of the main task, 2: the buttons at the bottom. */
  productLev: number[];

  constructor() {
    this.init();
  }

  init() {
    this.productLev = JSON.parse(getInstance(ConfigManager).GetConfigByIdAync('Common', 60)?.Value ?? '[]');
  }
}
