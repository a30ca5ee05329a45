/*
 * Shifts each point of a picture by the difference between two places in a moving wave pattern.
 * `init` stores the picture's size, which the shader needs, before the clock starts.
 */
import type { Texture } from '../../engine';
import { EffectShader, EffectSprite, TimedValue } from '../EffectSprite';

/**
 * Each part of `shift` lies within −2 to 2, so a point moves by at most 4 / width in `uv`: 4
 * pixels sideways.
 */
const fragment = `
  uniform float time;
  uniform float resolutionX;
  uniform float resolutionY;

  vec2 wave(vec2 point) {
    vec2 phase = 8.0 * (point + time / 5.0);
    return vec2(cos(phase.x - phase.y) * cos(phase.y), sin(phase.x + phase.y) * sin(phase.y));
  }

  void main() {
    vec2 shift = wave(uv) - wave(uv + vec2(resolutionX, resolutionY));
    gl_FragColor = texture2D(texture, uv + 2.0 / resolutionX * shift);
  }`;

export class WaterShader extends EffectShader {
  // Pixels and the clock go beyond what medium precision holds.
  static readonly shader = new WaterShader('WaterShader', 'highp', fragment);
}

/**
 * The sprite uses this class, not the one of the same name in `WaterShaderValue.ts`.
 */
export class WaterShaderValue extends TimedValue {
  resolutionX = 0;
  resolutionY = 0;
}

/** A picture that ripples. */
export class WaterShaderSprite extends EffectSprite<WaterShaderValue> {
  readonly shaderValue = new WaterShaderValue();

  init(texture: Texture, vb?: number[] | null, ib?: number[] | null) {
    this.shaderValue.resolutionX = texture.width;
    this.shaderValue.resolutionY = texture.height;
    this.show(WaterShader.shader, texture, vb, ib);
    // Each step adds 8 × 0.5 / 5 = 0.8 to both phases.
    this.startClock(1, () => (this.shaderValue.time += 0.5));
  }
}
