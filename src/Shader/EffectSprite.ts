/** What the effects share. Each has a program, a value that feeds it, and a sprite that runs its clock. */
import { ShaderProgram, ShaderSprite, ShaderValue, type Texture } from '../engine';

const vertexStage = `
  attribute vec2 position;
  attribute vec2 texcoord;
  attribute vec4 color;
  uniform vec2 size;
  uniform mat4 mmat;
  varying vec2 uv;
  varying vec4 tint;

  void main() {
    vec4 placed = mmat * vec4(position, 0.0, 1.0);
    gl_Position = vec4((placed.x / size.x - 0.5) * 2.0, (0.5 - placed.y / size.y) * 2.0, placed.z, 1.0);
    uv = texcoord;
    tint = color;
  }`;

/** The fragment stage finds `texture`, `uv` and the vertex colour `tint` declared. Colours are premultiplied. */
export class EffectShader extends ShaderProgram {
  constructor(name: string, precision: 'lowp' | 'mediump' | 'highp', fragment: string) {
    const head = `precision ${precision} float; uniform sampler2D texture; varying mediump vec2 uv; varying vec4 tint;`;
    super(vertexStage, `${head}\n${fragment}`, name);
  }
}

/** A value that changes with its clock. */
export class TimedValue extends ShaderValue {
  time = 0;
}

const corners = [
  [0, 0],
  [1, 0],
  [1, 1],
  [0, 1],
];
const quadOf = ({ width, height }: Texture) => corners.flatMap(([u, v]) => [u * width, v * height, u, v, 1, 1, 1, 1]);
const quadIndices = [0, 1, 3, 3, 1, 2];

/** A picture that is drawn through an effect. Its clock rests while it is off the stage. */
export abstract class EffectSprite<Value extends ShaderValue> extends ShaderSprite {
  abstract readonly shaderValue: Value;
  vbData = new Float32Array();
  ibData = new Uint16Array();
  private clock: { period: number; advance: () => void; runs: boolean } | null = null;

  get iNum() {
    return this.ibData.length;
  }

  /** Without `vb` and `ib`, one rectangle as large as the picture. */
  protected show(program: EffectShader, texture: Texture, vb?: number[] | null, ib?: number[] | null) {
    this.vbData = new Float32Array(vb ?? quadOf(texture));
    this.ibData = new Uint16Array(ib ?? quadIndices);
    this.shaderValue.texture = texture;
    this.setMesh(this.vbData, this.ibData, program, this.shaderValue);
  }

  /** It fires once a frame at most, however short its period in ms. */
  protected startClock(period: number, advance: () => void) {
    this.clock = { period, advance, runs: true };
    this.timer.every(period, this, this.tick);
  }

  protected override onRender() {
    if (this.clock && !this.clock.runs) this.startClock(this.clock.period, this.clock.advance);
  }

  private tick() {
    if (!this.displayed) return this.rest();
    this.clock?.advance();
    this.refresh();
  }

  private rest() {
    if (this.clock) this.clock.runs = false;
    this.timer.stop(this, this.tick);
    this.unload();
  }
}
