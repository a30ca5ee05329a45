/** The cars on the turntable. */
import { bus } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Box, type Picture, type Sprite, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import { Animator } from '../../Animation/Animator';
import { CommonEnum } from '../../Common/CommonEnum';
import type { car } from '../../Config/Tables';
import type { CarData, CarSkinData } from '../CarData';

const showTime = 900;

/** An effect behind or before the car. */
class Layer {
  private readonly animator = new Animator();
  private looping: number | null = null;

  constructor(private readonly node: Sprite) {
    node.addChild(this.animator);
    this.hide();
  }

  play(id: number, [x, y]: readonly number[], loop: boolean) {
    // A loop that already runs is not started again, so refreshing a cell causes no jump; a
    // one-shot starts on every call.
    if (!loop || id !== this.looping) this.animator.showActionById(id, loop);
    // A one-shot clears this memory, so the same loop starts afresh after it. hide() leaves it
    // alone: playing that loop again then only makes it visible.
    this.looping = loop ? id : null;
    set(this.node, { x, y });
    this.animator.visible = true;
  }

  hide() {
    this.animator.visible = false;
  }

  destroy() {
    this.animator.destroy();
  }
}

/** A car that is the player's has its lamps on, and shines. */
abstract class CarImgItem<Data extends CarData | CarSkinData> extends BaseItemRender {
  data: Data | null = null;
  /** The picture that shows, or is on its way. */
  private asked: string | null = null;
  /**
   * The lamps are looked up inside this picture, so this field has to stay above them.
   */
  private readonly picture: Picture = this.nodeItem.findChild('box_content/img_curCarImg');
  private readonly lamps: Picture[] = ['lightLeft', 'lightRight'].map(name => this.picture.findChild(name));
  protected readonly layers = [1, 2].map(n => new Layer(this.nodeItem.findChild(`box_content/aniNode${n}`)));

  protected abstract rowOf(data: Data): car;

  /** Null while the look is locked. */
  protected get owned(): car | null {
    return this.data && !this.data.isLock ? this.rowOf(this.data) : null;
  }

  SetData(data: Data) {
    this.data = data;
    const { img } = this.rowOf(data);
    // The lamps wait for their picture, or they would be set for a car that is not showing yet. If
    // the same picture is still loading, neither branch runs: the callback reads the data held
    // when it fires.
    if (this.asked !== img) loadPicture(this.picture, img, () => this.refreshLight());
    else if (this.picture.skin === img) this.refreshLight();
    this.asked = img;
    this.refreshEffect();
  }

  refreshEffect() {
    const row = this.owned;
    for (const [i, layer] of this.layers.entries()) {
      // Index 0 of loopEffect and loopPos belongs to aniNode1, index 1 to aniNode2.
      if (row) layer.play(row.loopEffect[i], row.loopPos[i], true);
      else layer.hide();
    }
  }

  refreshLight() {
    const row = this.owned;
    for (const [i, lamp] of this.lamps.entries()) {
      lamp.visible = !!row;
      if (!row) continue;
      [lamp.scaleX, lamp.scaleY] = row.lightScale[i];
      [lamp.x, lamp.y] = row.lightPos[i];
    }
  }

  override onDispose() {
    for (const layer of this.layers) layer.destroy();
  }
}

export class LuxuryCarImgItem extends CarImgItem<CarData> {
  protected rowOf({ carCfg }: CarData) {
    return carCfg;
  }
}

/** It celebrates the activation and each star. */
export class LuxuryCarSkinImgItem extends CarImgItem<CarSkinData> {
  constructor(cell: Box) {
    super(cell);
    bus().on(CommonEnum.EventKey_LuxuryCarStar, this, this.onStar);
  }

  protected rowOf({ carSkinCfg }: CarSkinData) {
    return carSkinCfg;
  }

  override SetData(skin: CarSkinData) {
    // A return to the loops that is still pending from the former skin could cut short a
    // celebration of the new one.
    this.nodeItem.timer.stop(this, this.refreshEffect);
    super.SetData(skin);
  }

  onStar(id?: number) {
    const row = this.owned;
    // Every skin cell hears the event, but only a visible one whose unlocked skin has this id
    // answers. A call without an id matches none.
    if (!row || row.id !== id || !this.nodeItem.visible) return;
    this.refreshLight();
    for (const [i, layer] of this.layers.entries()) layer.play(row.showEffect[i], row.showPos[i], false);
    // The one-shots cleared each layer's memory of its loop, so refreshEffect really starts the
    // loops again here.
    this.nodeItem.timer.after(showTime, this, this.refreshEffect);
  }

  override onDispose() {
    // Listener and timer go first, since either could otherwise play on layers whose animators are
    // destroyed.
    bus().off(CommonEnum.EventKey_LuxuryCarStar, this, this.onStar);
    this.nodeItem.timer.stopAll(this);
    super.onDispose();
  }
}
