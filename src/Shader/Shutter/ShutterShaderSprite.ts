/*
 * Cuts a picture into cells and clears each from its centre outwards, over and over. `init` fills
 * the value that the shader reads, then a clock moves `time` on.
 */
import { set, type Texture } from '../../engine';
import { EffectShader, EffectSprite, TimedValue } from '../EffectSprite';

/**
 * `fromCentre` runs from 0 in the middle of a cell to 0.5 at its border. With `animTime` 1, a
 * phase of 0.7 gives a progress of 0.25, so the window is half as wide and high as its cell.
 * Before 0.2 the progress is negative and nothing is cut.
 */
const fragment = `
  // Pixels and the clock go beyond what low precision holds.
  uniform mediump float time;
  uniform mediump float texSizeX;
  uniform mediump float texSizeY;
  uniform mediump float fenceWidth;
  uniform mediump float fenceHeight;
  uniform mediump float animTime;
  uniform mediump float loopInterval;

  void main() {
    mediump float progress = (mod(time, loopInterval) - 0.2) / animTime / 2.0;
    mediump vec2 cell = vec2(fenceWidth, fenceHeight);
    mediump vec2 fromCentre = abs(mod(uv * vec2(texSizeX, texSizeY), cell) / cell - 0.5);
    gl_FragColor = progress > max(fromCentre.x, fromCentre.y) ? vec4(0.0) : texture2D(texture, uv);
  }`;

export class ShutterShader extends EffectShader {
  static readonly shader = new ShutterShader('ShutterShader', 'lowp', fragment);
}

/**
 * The shader divides by the cell sizes and `animTime` and takes `mod` by `loopInterval`, so none
 * of these may stay 0.
 */
export class ShutterShaderValue extends TimedValue {
  texSizeX = 0;
  texSizeY = 0;
  fenceWidth = 0;
  fenceHeight = 0;
  animTime = 0;
  loopInterval = 0;
}

/** A picture that opens in a grid of growing windows. */
export class ShutterShaderSprite extends EffectSprite<ShutterShaderValue> {
  readonly shaderValue = new ShutterShaderValue();

  /** The clock counts 1.5 a second. The picture is gone at `animTime` + 0.2, and whole again at `loopInterval`. */
  init(
    texture: Texture,
    fenceWidth: number,
    fenceHeight: number,
    animTime: number,
    loopInterval: number,
    vb?: number[] | null,
    ib?: number[] | null,
  ) {
    const sizes = { texSizeX: texture.width, texSizeY: texture.height, fenceWidth, fenceHeight };
    set(this.shaderValue, sizes, { animTime, loopInterval });
    this.show(ShutterShader.shader, texture, vb, ib);
    // `time` just grows; `mod` in the shader makes the loop.
    this.startClock(17, () => (this.shaderValue.time += 0.05));
  }
}
