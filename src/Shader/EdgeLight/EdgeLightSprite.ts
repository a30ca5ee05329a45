import { ShaderValue, type Texture } from '../../engine';
import { EffectShader, EffectSprite } from '../EffectSprite';

const fragment = `
  uniform vec4 _MainTex_TexelSize;
  uniform vec4 _RimLightColor;
  uniform vec2 _size;
  uniform float _angle;
  const float turn = 6.284;

  float nearness(float angle) {
    return 1.0 - min(abs(angle), 1.0);
  }

  float alphaAt(float x, float y) {
    return texture2D(texture, uv + vec2(x, y) * _MainTex_TexelSize.xy).a;
  }

  void main() {
    vec4 c = tint * texture2D(texture, uv);
    vec2 q = uv + _size;
    float apart = turn * (_angle - 0.5) - (q == vec2(0.0) ? 0.0 : atan(q.y, q.x));
    float weight = nearness(apart) + nearness(apart + turn) + nearness(apart - turn);
    float edge = abs(4.0 * c.a - alphaAt(0.5, 0.5) - alphaAt(0.5, -0.5) - alphaAt(-0.5, 0.5) - alphaAt(-0.5, -0.5));
    gl_FragColor = vec4(c.rgb + _RimLightColor.rgb * weight * edge, c.a);
  }`;

export class EdgeLightShader extends EffectShader {
  static readonly shader = new EdgeLightShader('EdgeLightShader', 'mediump', fragment);
}

export class EdgeLightShaderValue extends ShaderValue {
  _MainTex_TexelSize = [0, 0, 1, 1];
  /** Far beyond 1, so that the faintest edge shines. */
  _RimLightColor = [255, 225, 255, 255];
  /** Minus the point around which the light goes. */
  _size = [0, 0];
  _angle = 0;
}

/** A picture with a light that goes around its outline once a second, clockwise. */
export class EdgeLightSprite extends EffectSprite<EdgeLightShaderValue> {
  readonly shaderValue = new EdgeLightShaderValue();

  /** Where the light is, in turns from the left. */
  angle = 0;

  init(texture: Texture, vb?: number[] | null, ib?: number[] | null) {
    this.shaderValue._MainTex_TexelSize.fill(0.1 / texture.sourceWidth, 0, 2);
    this.shaderValue._size = [-0.5, -0.3];
    this.show(EdgeLightShader.shader, texture, vb, ib);
    this.startClock(1, () => this.turn());
  }

  /** Holds until the clock fires again. */
  setAngle(value: number) {
    this.shaderValue._angle = value;
    this.refresh();
  }

  private turn() {
    this.angle = this.angle >= 1 ? 0 : this.angle + this.timer.delta / 1000;
    this.setAngle(this.angle);
  }
}
