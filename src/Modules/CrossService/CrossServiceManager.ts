/*
 * Names the features played across servers and passes the red-point question on to the banquets
 * manager, asking afresh on each call.
 */
import { getInstance } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { banquets } from '../Boss/BossManager';
import { BanquetType } from '../Boss/enums';

export enum CrossServiceType {
  paradiseLand = 0,
}

/** What is played across servers. It keeps no state. */
export class CrossServiceManager extends BaseManager {
  static getNameByType(type: CrossServiceType) {
    return type === CrossServiceType.paradiseLand ? '天堂岛' : '';
  }

  checkRedPoint() {
    // The answer covers paradise land alone; a further type would need its own check here.
    return banquets().hasChanceLeft(BanquetType.paradiseLand);
  }

  override CleanData() {}
}

export const harbour = () => getInstance(CrossServiceManager);
