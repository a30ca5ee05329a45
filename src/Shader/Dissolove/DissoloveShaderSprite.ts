/*
 * Draws a picture whose pixels vanish once a clock has raised `time` above their red; calling
 * `init` again doesn't set `time` back.
 */
import type { Texture } from '../../engine';
import { EffectShader, EffectSprite, TimedValue } from '../EffectSprite';

/**
 * `c` is tinted and premultiplied, so translucent parts go early. With steps of 0.02, a red of
 * 0.51 turns grey at 0.48 and is discarded at 0.52.
 */
const fragment = `
  uniform mediump float time;

  void main() {
    vec4 c = tint * texture2D(texture, uv);
    if (c.r < time) discard;
    gl_FragColor = c.r < time + 0.04 ? vec4(0.7, 0.7, 0.7, 1.0) * c.a : c;
  }`;

export class DissoloveShader extends EffectShader {
  static readonly shader = new DissoloveShader('DissoloveShader', 'lowp', fragment);
}

export class DissoloveShaderValue extends TimedValue {}

/** A picture that is eaten away behind a grey seam, its least red parts first. */
export class DissoloveShaderSprite extends EffectSprite<DissoloveShaderValue> {
  readonly shaderValue = new DissoloveShaderValue();

  init(texture: Texture, vb?: number[] | null, ib?: number[] | null) {
    this.show(DissoloveShader.shader, texture, vb, ib);
    this.startClock(17, () => (this.shaderValue.time += 0.02));
  }
}
