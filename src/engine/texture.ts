import { ImageSource, Texture as PixiTexture, Rectangle, TextureSource } from 'pixi.js';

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

/** A picture, or a part of one. Its size counts in design units, whatever the resolution of its file. */
export class Texture {
  readonly width: number;
  readonly height: number;
  private drawn: PixiTexture | null = null;

  constructor(
    readonly source: TextureSource,
    private member: Member | null = null,
  ) {
    const { w, h } = member ? (member.sourceSize ?? member.frame) : { w: source.pixelWidth, h: source.pixelHeight };
    this.width = Math.round(w / source.resolution);
    this.height = Math.round(h / source.resolution);
  }

  /** Pixels of the whole file. */
  get sourceWidth() {
    return this.source.pixelWidth;
  }
  get sourceHeight() {
    return this.source.pixelHeight;
  }

  /** What the renderer draws. */
  get pixi(): PixiTexture {
    this.drawn ??= this.make();
    return this.drawn;
  }

  part(member: Member) {
    return new Texture(this.source, member);
  }

  private make() {
    const { source, member } = this;
    if (!member) return new PixiTexture({ source });
    const { frame, spriteSourceSize, sourceSize } = member;
    const rect = (x: number, y: number, w: number, h: number) =>
      new Rectangle(x / source.resolution, y / source.resolution, w / source.resolution, h / source.resolution);
    const trimmed = sourceSize && (sourceSize.w !== frame.w || sourceSize.h !== frame.h);
    return new PixiTexture({
      source,
      frame: rect(frame.x, frame.y, frame.w, frame.h),
      orig: trimmed ? rect(0, 0, sourceSize.w, sourceSize.h) : undefined,
      trim: trimmed ? rect(spriteSourceSize?.x ?? 0, spriteSourceSize?.y ?? 0, frame.w, frame.h) : undefined,
    });
  }
}

/** The texture of an image file: of decoded pixels or, without a screen, of the size alone. `scale`: pixels a unit. */
export function textureOf(image: { width: number; height: number }, scale = 1) {
  const decoded = typeof ImageBitmap !== 'undefined' && image instanceof ImageBitmap;
  const source = decoded
    ? new ImageSource({ resource: image, resolution: scale })
    : new TextureSource({ width: image.width / scale, height: image.height / scale, resolution: scale });
  return new Texture(source);
}
