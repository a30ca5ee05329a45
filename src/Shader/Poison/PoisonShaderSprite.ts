/*
 * Draws a picture through a fixed colour change: `init` hands over the mesh and starts no clock.
 */
import { ShaderValue, type Texture } from '../../engine';
import { EffectShader, EffectSprite } from '../EffectSprite';

/**
 * The added green is scaled by alpha to suit premultiplied colour. Opaque white becomes (0.88, 1,
 * 0.8), opaque black (0.08, 0.2, 0), and clear pixels stay clear.
 */
const fragment = `
  void main() {
    vec4 c = tint * texture2D(texture, uv);
    gl_FragColor = vec4(c.rgb * 0.8 + vec3(0.08, 0.2, 0.0) * c.a, c.a);
  }`;

export class PoisonShader extends EffectShader {
  static readonly shader = new PoisonShader('PoisonShader', 'lowp', fragment);
}

export class PoisonShaderValue extends ShaderValue {}

/** A picture with a green tint. */
export class PoisonShaderSprite extends EffectSprite<PoisonShaderValue> {
  readonly shaderValue = new PoisonShaderValue();

  init(texture: Texture, vb?: number[] | null, ib?: number[] | null) {
    this.show(PoisonShader.shader, texture, vb, ib);
  }
}
