import { getInstance, tell } from '../../Common';
import { config } from '../Config/ConfigManager';
import { ProductLoop } from './ProductLoop';
import { type Setting, settings } from './settings';
import { type PathKind, paths, type Spot } from './yardPlan';

/** What is fixed about the production scene: its pace, its roads, and which level opens a factory. */
export class ProductManager {
  /** For the `icon` of a row of `pd_Production`. */
  static getIconResPath(icon = 'unknown.png') {
    return `res/Image/ProductionIcon/${icon}`;
  }

  static calDistance(x1: number, y1: number, x2: number, y2: number) {
    return Math.hypot(x2 - x1, y2 - y1);
  }

  static calDistanceByPoint(a: Spot, b: Spot) {
    return ProductManager.calDistance(a.x, a.y, b.x, b.y);
  }

  readonly event = tell;

  getSettingCfgValue2Numer(id: Setting) {
    return settings[id];
  }

  getPathNode(index: number, kind: PathKind): Spot | null {
    return paths[kind][index] ?? null;
  }

  getUnlockLevel(factoryId: number): number | null {
    return config().GetConfigByIdAync('pd_FactoryLock', factoryId)?.unlockLevel ?? null;
  }

  /** True when it is open. */
  checkFactoryLock(factoryId: number) {
    return getInstance(ProductLoop).getFactory(1).level >= (this.getUnlockLevel(factoryId) ?? Infinity);
  }
}

export const setting = (id: Setting) => yard().getSettingCfgValue2Numer(id);

export const yard = () => getInstance(ProductManager);
