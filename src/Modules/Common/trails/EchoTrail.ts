import { Debug } from '../../../Common';
import { files, type Sprite, type Texture } from '../../../engine';
import { HostTrail } from './HostTrail';

/** Afterimages: the older, the smaller and fainter, each turned as the node was then. */
export class EchoTrail extends HostTrail {
  static readonly rotationToAngle = Math.PI / 180;

  scaleFactorX = 1;
  scaleFactorY = 1;
  private rotSp: Sprite;
  private maxEcho = 0;
  private interval = 0;
  private trailTexture: Texture | null = null;
  private directOffset = -1;
  private averageOffset = 0;

  /** `rotationSp`: whose rotation the echoes have; `interval`: pixels between two of them. */
  init(rotationSp: Sprite, host: Sprite, fade: number, maxEcho: number, interval: number) {
    this.rotSp = rotationSp;
    this.fade = fade;
    // The newest one lies under the host and isn't drawn.
    this.maxEcho = maxEcho + 1;
    this.interval = interval;
    this.scaleFactorX = this.scaleFactorY = 1;
    this.averageOffset = 0;
    this.join(host);
    this.run();
  }

  /** To be called after `init`, with a picture that has loaded already. */
  setSkin(trailUrl: string, scaleX: number, scaleY: number, isLeft: boolean) {
    this.trailTexture = files.texture(trailUrl);
    this.directOffset = isLeft ? 1 : -1;
    const { width = 0, height = 0 } = this.trailTexture ?? {};
    this.averageOffset = (width * Math.abs(scaleX) + height * Math.abs(scaleY)) / 4;
  }

  protected override follow() {
    if (!this.isFarEnough(this.interval)) return;
    if (this.places.length === this.maxEcho) this.places.shift();
    this.remember(this.rotSp.rotation * EchoTrail.rotationToAngle);
  }

  protected override drawTrail() {
    const texture = this.trailTexture;
    if (!texture) {
      return Debug.logWarn('Trailer Texture is null, please pass a correct url by setSkin method!');
    }
    this.places.slice(0, -1).forEach(({ x, y, angle }, i) => {
      const part = (0.3 * i) / this.maxEcho;
      const scale = 0.5 + part;
      const top = y - this.directOffset * this.averageOffset * scale;
      this.graphics.stamp(texture, x, top, scale * this.scaleFactorX, scale * this.scaleFactorY, angle, 0.6 + part);
    });
  }
}
