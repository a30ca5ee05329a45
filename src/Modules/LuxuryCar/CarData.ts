import { config } from '../Config/ConfigManager';
import type { car, car_star } from '../Config/Tables';
import type { p_car_style } from '../Net/Proto';

/** A look that comes with a level. */
export class CarData {
  constructor(
    readonly carCfg: car,
    private readonly garage: { readonly carLv: number },
  ) {}

  get id(): number {
    return this.carCfg.id;
  }

  get isLock(): boolean {
    return this.carCfg.unlock_lv > this.garage.carLv;
  }
}

/** A look that is activated with pieces, and then gains stars. */
export class CarSkinData {
  carSkin: p_car_style | null = null;

  constructor(readonly carSkinCfg: car) {}

  get id(): number {
    return this.carSkinCfg.id;
  }

  get isLock(): boolean {
    return !this.carSkin;
  }

  get star(): number {
    return this.carSkin?.star ?? 0;
  }

  get carStarCfg(): car_star | null {
    return this.starRow(this.star, true);
  }

  /** Null while it is locked, and at the top. */
  get nextStarCfg(): car_star | null {
    return this.isLock ? null : this.starRow(this.star + 1, false);
  }

  updateData(record: p_car_style | null) {
    if (record?.id !== this.id) return;
    this.carSkin = record;
    record.effect.sort((a, b) => a.key - b.key);
  }

  private starRow(star: number, warn: boolean) {
    return config().GetConfigByKeysAync('car_star', [this.id, star], ['id', 'star'], warn);
  }
}
