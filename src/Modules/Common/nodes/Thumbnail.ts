import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Box, type Label, type Picture, set } from '../../../engine';

const poses = {
  chosen: { scale: 1, flag: { x: -2, y: 30 } },
  other: { scale: 0.83, flag: { x: 6, y: 48 } },
};

interface Looks {
  name: string;
  icon: string;
  quality: number;
  /** The picture that it wears while it is locked. */
  flag: string;
  hasRedPoint: boolean;
}

/** A car or a yacht in the strip below its carousel. */
export abstract class Thumbnail<Vehicle extends { isLock: boolean }> {
  protected readonly frame: Picture;
  private readonly flag: Picture;
  private vehicle: Vehicle | null = null;
  private index = 0;

  constructor(
    private readonly cell: Box,
    onClick: (index: number) => void,
  ) {
    this.frame = cell.findChild('img_bg');
    this.flag = cell.findChild('img_flag');
    cell.on('click', this, () => onClick(this.getIndex()));
  }

  protected abstract looksOf(vehicle: Vehicle): Looks;

  setData(vehicle: Vehicle, isSelected: boolean, index: number) {
    const { cell, frame, flag } = this;
    const looks = this.looksOf(vehicle);
    if (vehicle !== this.vehicle) loadPicture(frame.findChild('img_icon'), looks.icon);
    this.vehicle = vehicle;
    this.index = index;
    frame.skin = `Common/k_${looks.quality}.png`;
    flag.skin = looks.flag;
    flag.visible = frame.findChild('txt_desc').visible = vehicle.isLock;
    cell.findChild<Label>('txt_name').text = looks.name;
    cell.findChild('img_redPoint').visible = looks.hasRedPoint;
    const pose = isSelected ? poses.chosen : poses.other;
    frame.scaleX = frame.scaleY = pose.scale;
    set(flag, pose.flag);
  }

  getIndex() {
    return this.index;
  }
}
