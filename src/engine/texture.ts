import type { Texture as PixiTexture, TextureSource } from 'pixi.js';
import { pixi } from './screen';

/** Where a picture lies in its file, in pixels. */
export interface Frame {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** What an atlas says of a member: transparent edges may have been cut off. */
export interface Member {
  frame: Frame;
  spriteSourceSize?: { x: number; y: number };
  sourceSize?: { w: number; h: number };
}

/** The pixels of an image file. All textures of the file share them. */
class Pixels {
  #source: TextureSource | null = null;

  /** `scale`: pixels a design unit. */
  constructor(
    readonly image: { width: number; height: number },
    readonly scale: number,
  ) {}

  /** Made when first drawn, so never in Node. */
  get source(): TextureSource {
    this.#source ??= new pixi.ImageSource({ resource: this.image as ImageBitmap, resolution: this.scale });
    return this.#source;
  }

  /** Frees the graphics memory; it fills again when the picture is next drawn. */
  unload() {
    this.#source?.unload();
  }
}

/** A picture, or a part of one. Its size counts in design units, whatever the resolution of its file. */
export class Texture {
  readonly width: number;
  readonly height: number;
  #drawn: PixiTexture | null = null;

  constructor(
    readonly pixels: Pixels,
    private member: Member | null = null,
  ) {
    const whole = { w: pixels.image.width, h: pixels.image.height };
    const { w, h } = member ? (member.sourceSize ?? member.frame) : whole;
    this.width = Math.round(w / pixels.scale);
    this.height = Math.round(h / pixels.scale);
  }

  /** Pixels of the whole file. */
  get sourceWidth() {
    return this.pixels.image.width;
  }
  get sourceHeight() {
    return this.pixels.image.height;
  }

  /** What PixiJS draws; only with a screen. */
  get pixi(): PixiTexture {
    this.#drawn ??= this.#make();
    return this.#drawn;
  }

  part(member: Member) {
    return new Texture(this.pixels, member);
  }

  #make() {
    const { source, scale } = this.pixels;
    if (!this.member) return new pixi.Texture({ source });
    const { frame, spriteSourceSize, sourceSize } = this.member;
    const rect = (x: number, y: number, w: number, h: number) =>
      new pixi.Rectangle(x / scale, y / scale, w / scale, h / scale);
    const trimmed = sourceSize && (sourceSize.w !== frame.w || sourceSize.h !== frame.h);
    return new pixi.Texture({
      source,
      frame: rect(frame.x, frame.y, frame.w, frame.h),
      orig: trimmed ? rect(0, 0, sourceSize.w, sourceSize.h) : undefined,
      trim: trimmed ? rect(spriteSourceSize?.x ?? 0, spriteSourceSize?.y ?? 0, frame.w, frame.h) : undefined,
    });
  }
}

/** The texture of an image file: of decoded pixels or, without a screen, of the size alone. `scale`: pixels a unit. */
export function textureOf(image: { width: number; height: number }, scale = 1) {
  return new Texture(new Pixels(image, scale));
}
