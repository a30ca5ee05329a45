/*
 * Adds a second texture's colours to a picture and shifts that texture by the time passed since
 * the last frame, so the pace doesn't hang on the frame rate.
 */
import { ShaderValue, type Texture } from '../../engine';
import { EffectShader, EffectSprite } from '../EffectSprite';

/**
 * Subtracting `_Time` moves the light right as it grows. Wholly clear pixels get no light, or the
 * glow would show outside the shape.
 */
const fragment = `
  uniform sampler2D _LightTex;
  uniform vec4 _LightColor;
  uniform float _Time;

  void main() {
    vec4 texel = texture2D(texture, uv);
    vec3 light = texture2D(_LightTex, uv - vec2(_Time, 0.0)).rgb * _LightColor.rgb;
    gl_FragColor = vec4(texel.a == 0.0 ? texel.rgb : texel.rgb + light, texel.a) * tint;
  }`;

export class LogoLightShader extends EffectShader {
  static readonly shader = new LogoLightShader('LogoLightShader', 'mediump', fragment);
}

export class LogoLightShaderValue extends ShaderValue {
  /**
   * Yellow, about 0.74 in red and green; the shader doesn't read the fourth number.
   */
  _LightColor = [188 / 255, 188 / 255, 0, 1];
  /** Where the light is, in widths of the picture: −1 to 1. */
  _Time = -1;
  _LightTex: Texture | null = null;
}

/** A picture over which a light sweeps from left to right, once in two seconds. */
export class LogoLightSprite extends EffectSprite<LogoLightShaderValue> {
  readonly shaderValue = new LogoLightShaderValue();

  init(texture: Texture, textureMask: Texture, vb?: number[] | null, ib?: number[] | null) {
    this.shaderValue._LightTex = textureMask;
    this.show(LogoLightShader.shader, texture, vb, ib);
    this.startClock(1, () => this.sweep());
  }

  private sweep() {
    const place = this.shaderValue._Time + this.timer.delta / 1000;
    // The overshoot is dropped: 0.99 + 0.016 passes 1 and restarts at −1.
    this.shaderValue._Time = place > 1 ? -1 : place;
  }
}
