/** The only door to PixiJS. Imported by './screen' when there is a page to draw on; others import its types. */
import 'pixi.js/unsafe-eval';
import 'pixi.js/filters';
import {
  AlphaMask,
  BatchableGraphics,
  Color,
  ColorMatrixFilter,
  Container,
  colorBitGl,
  Filter,
  GlProgram,
  ImageSource,
  NineSliceSprite,
  Sprite,
  Texture,
  TexturePool,
  WebGLRenderer,
} from 'pixi.js';
import { setTextScale, updatePages } from '../text/textPages';
import { greys } from './greys';
import type { Screen } from './screen';

// Named one by one, so that the page loads no more of PixiJS than it uses.
export {
  BlurFilter,
  Buffer,
  BufferUsage,
  Container,
  Geometry,
  GlProgram,
  Graphics,
  ImageSource,
  Matrix,
  Mesh,
  NineSliceSprite,
  Rectangle,
  Shader,
  Sprite,
  StencilMask,
  Texture,
  UniformGroup,
} from 'pixi.js';
export { dropTexts, releaseText, takeText } from '../text/textPages';

/**
 * A picture stretched to a size of its own. Other than a PixiJS sprite it doesn't scale for that, so that children keep
 * their size.
 */
export class Quad extends Sprite {
  #width = Number.NaN;
  #height = Number.NaN;
  #area = { minX: 0, maxX: 0, minY: 0, maxY: 0 };

  constructor(texture: Texture = Texture.EMPTY) {
    super(texture);
    this.allowChildren = true;
  }

  /** NaN gives the texture's own size. */
  stretch(width: number, height: number) {
    if (Object.is(this.#width, width) && Object.is(this.#height, height)) return;
    this.#width = width;
    this.#height = height;
    this.onViewUpdate();
  }

  override get visualBounds() {
    const { orig, trim } = this._texture;
    const scaleX = Number.isNaN(this.#width) ? 1 : this.#width / orig.width;
    const scaleY = Number.isNaN(this.#height) ? 1 : this.#height / orig.height;
    const { x, y, width, height } = trim ?? orig;
    const bounds = this.#area;
    bounds.minX = (trim ? x : 0) * scaleX;
    bounds.maxX = bounds.minX + width * scaleX;
    bounds.minY = (trim ? y : 0) * scaleY;
    bounds.maxY = bounds.minY + height * scaleY;
    return bounds;
  }

  protected override updateBounds() {
    const { minX, maxX, minY, maxY } = this.visualBounds;
    this._bounds.set(minX, minY, maxX, maxY);
  }
}

/** Pixels that may not be there yet. `isThere` is asked whenever the graphics card wants them; without them it gets none. */
export function lateSource(image: { width: number; height: number }, resolution: number, isThere: () => boolean) {
  const source = new ImageSource({ resource: image as ImageBitmap, resolution });
  return Object.defineProperty(source, 'uploadMethodId', { get: () => (isThere() ? 'image' : 'unknown'), set() {} });
}

/** PixiJS keeps a texture of every size that a filter or mask has ever drawn on. */
export const dropSpareTargets = () => TexturePool.clear(true);

// In their pool, drawings would hold on to the pictures that they were last filled with.
const { reset } = BatchableGraphics.prototype;
BatchableGraphics.prototype.reset = function () {
  reset.call(this);
  this.texture = Texture.WHITE;
};

/** Nine-slice pictures that wait to be used again: making one takes longer than all other work on it. */
const grids: NineSliceSprite[] = [];

export function takeGrid(): NineSliceSprite {
  return grids.pop() ?? new NineSliceSprite(Texture.WHITE);
}

export function giveGrid(grid: NineSliceSprite) {
  grid.removeFromParent();
  grid.texture = Texture.WHITE;
  grids.push(grid);
}

const weightsOf = ({ weights }: { weights: number[] }) => `vec3(${weights})`;

// All pictures go through one shader. It draws those with a tint of `greys` without colour, which costs nothing, where a
// filter would draw each of them twice. Grey within grey has a little less blue or green.
Object.assign(colorBitGl, {
  vertex: {
    header: 'in vec4 aColor; out vec3 vWeights;',
    main: `
      vColor *= vec4(aColor.rgb * aColor.a, aColor.a);
      bool isWhite = aColor.r > 0.999 && min(aColor.g, aColor.b) > 0.975;
      vWeights = vec3(0.0);
      if (isWhite && aColor.b < 0.998) vWeights = ${weightsOf(greys.filter)};
      else if (isWhite && aColor.g < 0.998) vWeights = ${weightsOf(greys.node)};`,
  },
  fragment: {
    header: 'in vec3 vWeights;',
    end: 'if (vWeights.r > 0.0) finalColor.rgb = vec3(dot(finalColor.rgb, vWeights));',
  },
});

/** Masks with the opaque part of whatever the mask draws. */
class PictureMask extends AlphaMask {
  #holder: Container;

  constructor(masked: Container, mask: Container) {
    const holder = new Container();
    holder.addChild(mask);
    masked.addChild(holder);
    // The mask lies within what it masks, and must not fade along with it a second time.
    Object.defineProperty(holder, 'groupAlpha', { get: () => 1, set() {} });
    super({ mask: holder });
    this.#holder = holder;
    // PixiJS would read a sprite's texture directly, without its stretching.
    this.renderMaskToTexture = true;
    holder.renderable = true;
    holder.includeInBuild = false;
    masked._maskOptions = { inverse: false, channel: 'alpha' };
  }

  /** PixiJS would mask only where the two overlap, and not at all when they don't. */
  override addBounds() {}

  override destroy() {
    super.destroy();
    this.#holder.removeChildren();
    this.#holder.destroy();
  }
}

export function pictureMask(masked: Container, mask: Container): AlphaMask {
  return new PictureMask(masked, mask);
}

export function colorFilter(matrix: readonly number[]): Filter {
  const filter = new ColorMatrixFilter({ resolution: 'inherit' });
  filter.matrix = matrix.map((value, i) => (i % 5 === 4 ? value / 255 : value)) as ColorMatrixFilter['matrix'];
  return filter;
}

const filterVertex = `
in vec2 aPosition;
out vec2 vTextureCoord;
uniform vec4 uInputSize;
uniform vec4 uOutputFrame;
uniform vec4 uOutputTexture;

void main(void) {
  vec2 position = aPosition * uOutputFrame.zw + uOutputFrame.xy;
  position.x = position.x * (2.0 / uOutputTexture.x) - 1.0;
  position.y = position.y * (2.0 * uOutputTexture.z / uOutputTexture.y) - uOutputTexture.z;
  gl_Position = vec4(position, 0.0, 1.0);
  vTextureCoord = aPosition * (uOutputFrame.zw * uInputSize.zw);
}`;

// Rings of samples around each point; the nearer ones weigh more.
const glowFragment = `
in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform highp vec4 uInputSize;
uniform vec4 uInputClamp;
uniform vec3 uColor;
uniform vec3 uReach;

float opacity(vec2 offset) {
  vec2 at = vTextureCoord + (offset - uReach.yz) * uInputSize.zw;
  return texture(uTexture, clamp(at, uInputClamp.xy, uInputClamp.zw)).a;
}

void main(void) {
  float sum = opacity(vec2(0.0));
  float weights = 1.0;
  for (float ring = 1.0; ring <= 4.0; ring += 1.0) {
    float weight = exp(-ring * ring / 8.0);
    for (float turn = 0.0; turn < 12.0; turn += 1.0) {
      float angle = (turn + 0.5 * ring) * 0.5235988;
      sum += weight * opacity(vec2(cos(angle), sin(angle)) * uReach.x * ring / 4.0);
      weights += weight;
    }
  }
  vec4 picture = texture(uTexture, vTextureCoord);
  float glow = min(1.0, 1.8 * sum / weights) * (1.0 - picture.a);
  finalColor = picture + vec4(uColor * glow, glow);
}`;

export function glowFilter(color: string, blur: number, x: number, y: number): Filter {
  const [red, green, blue] = new Color(color).toRgbArray();
  return new Filter({
    glProgram: GlProgram.from({ vertex: filterVertex, fragment: glowFragment, name: 'glow' }),
    resources: {
      glow: {
        uColor: { value: new Float32Array([red, green, blue]), type: 'vec3<f32>' },
        uReach: { value: new Float32Array([blur, x, y]), type: 'vec3<f32>' },
      },
    },
    padding: blur + Math.max(Math.abs(x), Math.abs(y)),
    resolution: 'inherit',
  });
}

export async function createScreen(): Promise<Screen> {
  const renderer = new WebGLRenderer();
  await renderer.init({
    // On fine screens nobody sees the steps of a slanted edge.
    antialias: devicePixelRatio < 2,
    backgroundColor: '#000000',
    width: 1,
    height: 1,
    skipExtensionImports: true,
  });
  const canvas = renderer.canvas as HTMLCanvasElement;
  // PixiJS believes that what it had bound before the graphics memory was lost still is: empty pictures would be black.
  canvas.addEventListener('webglcontextrestored', () => renderer.resetState());
  return {
    canvas,
    render(world: Container) {
      updatePages(world);
      renderer.render(world);
    },
    resize(width, height, resolution) {
      renderer.resize(width, height, resolution);
      setTextScale(resolution);
    },
    background(color) {
      renderer.background.color = color;
    },
  };
}
