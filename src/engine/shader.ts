import type { Container, Mesh, Shader } from 'pixi.js';
import { motions } from './clock';
import { pixi } from './screen';
import { Sprite } from './sprite';
import { Texture } from './texture';

type Uniform = { type: 'f32' | 'vec2<f32>' | 'vec4<f32>' | 'mat4x4<f32>'; value: any };

const defaults: Record<string, () => Uniform> = {
  float: () => ({ type: 'f32', value: 0 }),
  vec2: () => ({ type: 'vec2<f32>', value: new Float32Array(2) }),
  vec4: () => ({ type: 'vec4<f32>', value: new Float32Array(4) }),
  mat4: () => ({ type: 'mat4x4<f32>', value: new Float32Array([1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1]) }),
};

/** PixiJS gives the word "texture" another meaning in GLSL. */
const renamed = (glsl: string) => glsl.replace(/\btexture\b/g, 'ownTexture');

/**
 * A GPU program in GLSL. Its vertex stage gets `position`, `texcoord`, `color`, the matrix `mmat` and the drawing
 * surface's `size`; its fragment stage the sampler `texture`.
 */
export class ShaderProgram {
  /** Names of the uniforms and their GLSL types. */
  readonly uniforms: [type: string, name: string][];
  readonly vertex: string;
  readonly fragment: string;

  constructor(
    vertex: string,
    fragment: string,
    readonly name: string,
  ) {
    this.fragment = renamed(fragment);
    const declarations = `${vertex}\n${fragment}`.matchAll(/\buniform\s+(?:(?:low|medium|high)p\s+)?(\w+)\s+(\w+)/g);
    this.uniforms = [...new Map(Array.from(declarations, ([, type, name]) => [name, type]))].map(([n, t]) => [t, n]);
    // Where it is drawn, PixiJS knows best: the program sees a surface of 1 x 1 and the sprite's own coordinates.
    this.vertex = `
      uniform mat3 uProjectionMatrix;
      uniform mat3 uWorldTransformMatrix;
      uniform mat3 uTransformMatrix;
      ${vertex.replace(/\bvoid\s+main\s*\(\s*(void)?\s*\)/, 'void place()')}
      void main() {
        place();
        vec3 own = vec3(gl_Position.x * 0.5 + 0.5, 0.5 - gl_Position.y * 0.5, 1.0);
        gl_Position = vec4((uProjectionMatrix * uWorldTransformMatrix * uTransformMatrix * own).xy, 0.0, 1.0);
      }`;
  }
}

/** What a program reads: its fields feed the uniforms of their names. Numbers, lists of numbers, and Textures. */
export class ShaderValue {
  texture: Texture | null = null;
  [name: string]: any;

  constructor(
    readonly mainId = 0,
    readonly subId = 0,
  ) {}
}

/** A mesh of triangles that a program of its own draws. Each vertex has 8 numbers: position, texcoord, color. */
export class ShaderSprite extends Sprite {
  #vertices: Float32Array | null = null;
  #indices: Uint16Array | null = null;
  #program: ShaderProgram | null = null;
  #value: ShaderValue | null = null;
  #shader: Shader | null = null;

  setMesh(vertices: Float32Array, indices: Uint16Array, program: ShaderProgram, value: ShaderValue) {
    this.#vertices = vertices;
    this.#indices = indices;
    this.#program = program;
    this.#value = value;
    this.$remake();
  }

  /** The value may change at any time, so it is drawn anew in each frame. */
  $tick() {
    if (this.displayed) this.$redraw();
    else motions.remove(this);
  }

  override $needView() {
    if (this.#value && !this.destroyed) motions.add(this);
    return super.$needView();
  }

  override $makeView(): Container {
    if (!this.#vertices) return super.$makeView();
    const buffer = new pixi.Buffer({
      data: this.#vertices as Float32Array<ArrayBuffer>,
      usage: pixi.BufferUsage.VERTEX,
    });
    const attribute = (format: 'float32x2' | 'float32x4', offset: number) => ({ buffer, format, stride: 32, offset });
    const geometry = new pixi.Geometry({
      attributes: {
        position: attribute('float32x2', 0),
        texcoord: attribute('float32x2', 8),
        color: attribute('float32x4', 16),
      },
      indexBuffer: this.#indices!,
    });
    const { vertex, fragment, name, uniforms } = this.#program!;
    const numbers = uniforms.filter(([type]) => type in defaults);
    const pictures = uniforms.filter(([type]) => type === 'sampler2D');
    this.#shader = new pixi.Shader({
      glProgram: pixi.GlProgram.from({ vertex, fragment, name }),
      resources: {
        numbers: new pixi.UniformGroup(Object.fromEntries(numbers.map(([type, name]) => [name, defaults[type]()]))),
        ...Object.fromEntries(pictures.map(([, name]) => [renamed(name), pixi.Texture.EMPTY.source])),
      },
    });
    return new pixi.Mesh({ geometry: geometry as any, shader: this.#shader as any });
  }

  override $draw() {
    const value = this.#value;
    const shader = this.#shader;
    if (!value || !shader) return;
    const { uniforms } = shader.resources.numbers;
    for (const [type, name] of this.#program!.uniforms) {
      const given = value[name];
      if (given instanceof Texture) shader.resources[renamed(name)] = given.pixi.source;
      else if (given == null || type === 'sampler2D') continue;
      else if (typeof given === 'number') uniforms[name] = given;
      else uniforms[name].set(given);
    }
    if ('size' in uniforms) uniforms.size.fill(1);
    shader.resources.numbers.update();
  }

  override $dropView() {
    const mesh = this.#shader ? (this.$view as Mesh | null) : null;
    const geometry = mesh?.geometry;
    super.$dropView();
    geometry?.destroy(true);
    this.#shader?.destroy();
    this.#shader = null;
  }
}
