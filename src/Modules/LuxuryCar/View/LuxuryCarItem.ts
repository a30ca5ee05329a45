import type { Box, Picture } from '../../../engine';
import type { CarSkinData } from '../CarData';
import { garage, showPicture } from './pieces';

const poses = {
  chosen: { scale: 1, flag: { x: -2, y: 30 } },
  other: { scale: 0.83, flag: { x: 6, y: 48 } },
};

/** A skin in the strip of icons. */
export class LuxuryCarItem {
  car: CarSkinData | null = null;
  private index = 0;
  private readonly frame: Picture;
  private readonly flag: Picture;

  constructor(
    private readonly cell: Box,
    onClick: (item: LuxuryCarItem) => void,
  ) {
    this.frame = cell.findChild('img_bg');
    this.flag = cell.findChild('img_flag');
    cell.on('click', this, () => onClick(this));
  }

  setData(car: CarSkinData, isSelected: boolean, index: number) {
    const { cell, frame, flag } = this;
    this.index = index;
    if (car.id !== this.car?.id) this.showSkin(car);
    this.car = car;
    flag.visible = frame.findChild('txt_desc').visible = car.isLock;
    flag.skin = `LuxuryCar/car_title_${garage().checkCarCanActive(car.id) ? 1 : 2}.png`;
    frame.findChild('img_selected').visible = !car.isLock && car.id === garage().showSkinId;
    cell.findChild('img_redPoint').visible = garage().checkSkinStar(car.id);
    const pose = isSelected ? poses.chosen : poses.other;
    frame.scaleX = frame.scaleY = pose.scale;
    Object.assign(flag, pose.flag);
  }

  getIndex() {
    return this.index;
  }

  private showSkin({ carSkinCfg: { quality, icon, name } }: CarSkinData) {
    this.frame.skin = `Common/k_${quality}.png`;
    showPicture(this.frame.findChild('img_icon'), icon);
    this.cell.findChild('txt_name').text = name;
  }
}
