import { Dictionary, tell } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { CommonEnum } from '../Common/CommonEnum';
import { companyLevel } from '../Company/LevelUp/CompanyLevelUpManager';
import { Transport } from './Transport';
import { purchaseTrip, storeTrip } from './trips';

/** The round of buying, making and storing in the production scene. It has no timer: the scene steps it. */
export class ProductLoop extends BaseManager {
  private started = false;
  private readonly purchaseCars = new Dictionary<Transport>();
  private readonly storeCars = new Dictionary<Transport>();

  /** Each of the road's two lanes has room for one forklift. */
  start() {
    if (this.started) return;
    this.started = true;
    this.purchaseCars.set(1, new Transport(1, purchaseTrip));
    this.storeCars.set(2, new Transport(2, storeTrip));
    tell(CommonEnum.EventKey_ProductLoopStart);
  }

  isStart() {
    return this.started;
  }

  step(ms: number) {
    for (const car of this.purchaseCars.values()) car.step(ms);
    for (const car of this.storeCars.values()) car.step(ms);
  }

  /** A production line as it is now. Without a record it has its first level. */
  getFactory(id: number) {
    return { level: Math.max(1, companyLevel().GetPlantData(id)?.BuildingLevel ?? 1) };
  }

  getPurchaseCarList() {
    return this.purchaseCars;
  }

  getStoreCarList() {
    return this.storeCars;
  }

  override CleanData() {
    this.started = false;
    this.purchaseCars.clear();
    this.storeCars.clear();
  }
}
