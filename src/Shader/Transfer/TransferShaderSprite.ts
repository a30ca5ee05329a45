import type { Texture } from '../../engine';
import { EffectShader, EffectSprite, TimedValue } from '../EffectSprite';

const fragment = `
  uniform mediump float time;

  void main() {
    vec4 c = tint * texture2D(texture, uv);
    gl_FragColor = vec4(c.rgb, 1.0) * clamp(1.0 - (time - uv.x) / 0.2, 0.0, 1.0);
  }`;

export class TransferShader extends EffectShader {
  static readonly shader = new TransferShader('TransferShader', 'lowp', fragment);
}

export class TransferShaderValue extends TimedValue {}

/** A picture that fades from left to right. Ahead of the fading edge all of it is opaque. */
export class TransferShaderSprite extends EffectSprite<TransferShaderValue> {
  readonly shaderValue = new TransferShaderValue();

  init(texture: Texture, vb?: number[] | null, ib?: number[] | null) {
    this.show(TransferShader.shader, texture, vb, ib);
    this.startClock(1, () => (this.shaderValue.time += 0.02));
  }
}
