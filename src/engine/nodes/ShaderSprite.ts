import type { Container, Geometry, Shader } from 'pixi.js';
import { pixi } from '../drawing/screen';
import { Texture } from '../drawing/Texture';
import { Sprite } from './Sprite';

type Uniform = { type: 'f32' | 'vec2<f32>' | 'vec4<f32>' | 'mat4x4<f32>'; value: number | Float32Array };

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
    // The program works in the sprite's own coordinates, on a surface of 1 x 1; PixiJS's matrices put that in place.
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
  /** A whole file: the coordinates know nothing of atlases. */
  texture: Texture | null = null;
}

interface Mesh {
  vertices: Float32Array;
  indices: Uint16Array;
  program: ShaderProgram;
  value: ShaderValue;
}

function geometryOf({ vertices, indices }: Mesh): Geometry {
  const buffer = new pixi.Buffer({ data: vertices as Float32Array<ArrayBuffer>, usage: pixi.BufferUsage.VERTEX });
  const attribute = (format: 'float32x2' | 'float32x4', offset: number) => ({ buffer, format, stride: 32, offset });
  const attributes = {
    position: attribute('float32x2', 0),
    texcoord: attribute('float32x2', 8),
    color: attribute('float32x4', 16),
  };
  return new pixi.Geometry({ attributes, indexBuffer: indices });
}

function shaderOf({ vertex, fragment, name, uniforms }: ShaderProgram): Shader {
  const numbers = uniforms.filter(([type]) => type in defaults);
  const pictures = uniforms.filter(([type]) => type === 'sampler2D');
  return new pixi.Shader({
    glProgram: pixi.GlProgram.from({ vertex, fragment, name }),
    resources: {
      numbers: new pixi.UniformGroup(Object.fromEntries(numbers.map(([type, name]) => [name, defaults[type]()]))),
      ...Object.fromEntries(pictures.map(([, name]) => [renamed(name), pixi.Texture.EMPTY.source])),
    },
  });
}

/** A mesh of triangles that a program of its own draws. Each vertex has 8 numbers: position, texcoord, color. */
export class ShaderSprite extends Sprite {
  #mesh: Mesh | null = null;
  #drawn: { geometry: Geometry; shader: Shader } | null = null;

  setMesh(vertices: Float32Array, indices: Uint16Array, program: ShaderProgram, value: ShaderValue) {
    this.#mesh = { vertices, indices, program, value };
    this.$remake();
  }

  /** Shows what has changed in the value. */
  refresh() {
    this.$redraw();
  }

  /** Runs with each drawing of the stage while the mesh is on it. */
  protected onRender() {}

  /** Frees the graphics memory; it fills again when the mesh is next drawn. */
  protected unload() {
    const geometry = this.#drawn?.geometry;
    geometry?.unload();
    for (const buffer of geometry?.buffers ?? []) buffer.unload();
  }

  override $makeView(): Container {
    if (!this.#mesh) return super.$makeView();
    this.#drawn = { geometry: geometryOf(this.#mesh), shader: shaderOf(this.#mesh.program) };
    const view = new pixi.Mesh({ ...this.#drawn, onRender: () => this.onRender() });
    return view.on('removed', () => this.unload());
  }

  override $draw() {
    if (!this.#mesh || !this.#drawn) return;
    const { resources } = this.#drawn.shader;
    const { uniforms } = resources.numbers;
    for (const [type, name] of this.#mesh.program.uniforms) {
      const given = Reflect.get(this.#mesh.value, name);
      if (given instanceof Texture) resources[renamed(name)] = given.pixi.source;
      else if (given == null || type === 'sampler2D') continue;
      else if (typeof given === 'number') uniforms[name] = given;
      else uniforms[name].set(given);
    }
    if ('size' in uniforms) uniforms.size.fill(1);
    resources.numbers.update();
  }

  override $dropView() {
    super.$dropView();
    this.#drawn?.geometry.destroy(true);
    this.#drawn?.shader.destroy();
    this.#drawn = null;
  }
}
