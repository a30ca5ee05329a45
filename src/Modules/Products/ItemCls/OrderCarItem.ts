/*
 * Draws one order car. Each frame the controller's state decides whether the truck drives between
 * its two ends, vanishes or stays as it is. Facing and box are merely noted when they change; a
 * shared dirty flag then makes the next update choose the picture once. Since the object passes
 * from one car to the next, resetDir has to clear its state before each reuse.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Picture, type Sprite, set } from '../../../engine';
import { EnumActionDir } from '../../Common/enums';
import { type OrderCarController, OrderCarState } from '../../Order/OrderCarController';
import { afterDelay, between, facing, park, vehicleSides } from '../pieces';

/** A delivery truck on the screen; it serves one order car after the other. */
export class OrderCarItem {
  private carIcon: Picture;
  private curDir = EnumActionDir.Down;
  private isShowBox = false;
  private isDirty = true;

  constructor(
    readonly carBox: Sprite,
    public controller: OrderCarController,
  ) {
    // Centred, so that the picture stays in place when updatePicture changes its scaleX.
    this.carIcon = set(carBox.findChild<Picture>('icon'), { anchorX: 0.5, anchorY: 0.5 });
  }

  set visible(visible: boolean) {
    this.carBox.visible = visible;
  }

  pos(x: number, y: number) {
    park(this.carBox, { x, y });
  }

  update() {
    const state = this.controller.getCurState();
    if (state === OrderCarState.Go) this.drive();
    else if (state === OrderCarState.Done) this.visible = false;
    if (this.isDirty) this.updatePicture();
  }

  resetDir() {
    // A box still due from the previous order would otherwise appear on the new one.
    this.carBox.timer.stopAll(this);
    this.face(EnumActionDir.Down);
    this.showBox(false);
  }

  showBox(isShowBox: boolean) {
    // An earlier mark is kept: showing and hiding the box between two updates still redraws.
    this.isDirty ||= isShowBox !== this.isShowBox;
    this.isShowBox = isShowBox;
  }

  showBoxDelay(isShowBox: boolean, delay = 0) {
    afterDelay(this.carBox, delay, this, this.showBox, isShowBox);
  }

  onDispose() {
    this.carBox.timer.stopAll(this);
  }

  private drive() {
    const [from, to] = [this.controller.getStartPos(), this.controller.getEndPos()];
    // A truck first met while already driving has had no loading to give it a box.
    this.showBox(true);
    park(this.carBox, between(from, to, this.controller.getCurPercent()));
    this.face(facing(from, to));
  }

  private face(dir: EnumActionDir) {
    this.isDirty ||= dir !== this.curDir;
    this.curDir = dir;
  }

  private updatePicture() {
    // Cleared before the early return, so a direction without a side is not tried again every
    // frame.
    this.isDirty = false;
    const side = vehicleSides[this.curDir];
    if (!side) return;
    // A loaded truck seen from the front uses dingdan_3_00000, an empty one from behind
    // dingdankong_5_00000.
    const name = `${this.isShowBox ? 'dingdan' : 'dingdankong'}_${side.isFront ? 3 : 5}_00000`;
    loadPicture(this.carIcon, `ProductCar/${name}.png`);
    this.carIcon.scaleX = side.scaleX;
  }
}
