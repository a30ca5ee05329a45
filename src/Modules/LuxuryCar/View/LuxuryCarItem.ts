import { Thumbnail } from '../../Common/nodes/Thumbnail';
import type { CarSkinData } from '../CarData';
import { garage } from '../NewLuxuryCarManager';

/** A skin in the strip of icons. The one that is driven has a tick. */
export class LuxuryCarItem extends Thumbnail<CarSkinData> {
  override setData(car: CarSkinData, isSelected: boolean, index: number) {
    super.setData(car, isSelected, index);
    this.frame.findChild('img_selected').visible = !car.isLock && car.id === garage().showSkinId;
  }

  protected looksOf({ id, carSkinCfg: { name, icon, quality } }: CarSkinData) {
    const flag = `LuxuryCar/car_title_${garage().checkCarCanActive(id) ? 1 : 2}.png`;
    return { name, icon, quality, flag, hasRedPoint: garage().checkSkinStar(id) };
  }
}
