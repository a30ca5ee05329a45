/*
 * Draws a picture through a fixed mix of its channels: `init` hands over the mesh and starts no
 * clock.
 */
import { ShaderValue, type Texture } from '../../engine';
import { EffectShader, EffectSprite } from '../EffectSprite';

/**
 * The weights add up to 1, so white stays white and the grey stays within the premultiplied alpha.
 * Opaque pure red becomes a grey of 0.299.
 */
const fragment = `
  void main() {
    vec4 c = tint * texture2D(texture, uv);
    gl_FragColor = vec4(vec3(dot(c.rgb, vec3(0.299, 0.587, 0.114))), c.a);
  }`;

export class GrayShader extends EffectShader {
  static readonly shader = new GrayShader('GrayShader', 'lowp', fragment);
}

export class GrayShaderValue extends ShaderValue {}

/** A picture without its colours. */
export class GrayShaderSprite extends EffectSprite<GrayShaderValue> {
  readonly shaderValue = new GrayShaderValue();

  init(texture: Texture, vb?: number[] | null, ib?: number[] | null) {
    this.show(GrayShader.shader, texture, vb, ib);
  }
}
