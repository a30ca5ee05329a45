/*
 * Draws a picture through a fixed colour change: `init` hands over the mesh and starts no clock.
 */
import { ShaderValue, type Texture } from '../../engine';
import { EffectShader, EffectSprite } from '../EffectSprite';

/**
 * The added blue is scaled by alpha, so it can't exceed alpha in premultiplied colour. Opaque
 * white becomes (0.8, 1, 1), and clear pixels stay clear.
 */
const fragment = `
  void main() {
    vec4 c = tint * texture2D(texture, uv);
    gl_FragColor = vec4(c.r * 0.8, c.g, c.b * 0.8 + 0.2 * c.a, c.a);
  }`;

export class FrozenShader extends EffectShader {
  static readonly shader = new FrozenShader('FrozenShader', 'lowp', fragment);
}

export class FrozenShaderValue extends ShaderValue {}

/** A picture with a cold tint. */
export class FrozenShaderSprite extends EffectSprite<FrozenShaderValue> {
  readonly shaderValue = new FrozenShaderValue();

  init(texture: Texture, vb?: number[] | null, ib?: number[] | null) {
    this.show(FrozenShader.shader, texture, vb, ib);
  }
}
