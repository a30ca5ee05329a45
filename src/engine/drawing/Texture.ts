import type { Texture as PixiTexture, TextureSource } from 'pixi.js';
import { set } from '../base/set';
import { clock } from '../time/clock';
import { painting, pixi } from './screen';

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

/** An image file as it came, which takes a small part of the memory of its pixels. */
export interface PackedImage {
  width: number;
  height: number;
  /** Missing when the picture is decoded already, or only its size is known. */
  decode?(): Promise<ImageBitmap>;
}

/** For how long a picture must stay unused before its pixels go, in ms. */
const restAfter = 1000;

/** `grown` runs whenever a picture has been decoded, or has gone to the graphics card. */
export const pixelMemory = { grown() {} };

/** The pixels of an image file. All textures of the file share them. Until they are needed, only the file is kept. */
export class Pixels {
  #source: TextureSource | null = null;
  #bitmap: ImageBitmap | null = null;
  #decoding: Promise<boolean> | null = null;
  #isOnCard = false;
  /** When they were last decoded or asked for, by the game's clock. */
  wantedAt = 0;

  /** `scale`: pixels a design unit. */
  constructor(
    readonly image: PackedImage,
    readonly scale: number,
  ) {}

  get isPacked() {
    return !!this.image.decode && !this.#bitmap && !this.#isOnCard;
  }

  get isDecoded() {
    return !!this.#bitmap;
  }

  get isOnCard() {
    return this.#isOnCard;
  }

  /** The same for all pictures of one drawing, and greater for a later one. */
  get lastDrawn() {
    return this.#source?._gcLastUsed ?? -1;
  }

  /** Made when first drawn, so never in Node. What is drawn while it is packed shows a moment later. */
  get source(): TextureSource {
    this.#source ??= pixi
      .lateSource(this.#bitmap ?? this.image, this.scale, () => this.#goToCard())
      .on('unload', () => (this.#isOnCard = false));
    return this.#source;
  }

  #goToCard() {
    this.#isOnCard = !this.image.decode || !!this.#bitmap;
    if (this.#isOnCard) pixelMemory.grown();
    else this.decode();
    return this.#isOnCard;
  }

  /** False when the file is broken. */
  decode(): Promise<boolean> {
    if (!this.image.decode || this.#bitmap) return Promise.resolve(true);
    this.#decoding ??= this.image
      .decode()
      .then(bitmap => this.#take(bitmap))
      .catch(() => false)
      .finally(() => {
        this.#decoding = null;
      });
    return this.#decoding;
  }

  #take(bitmap: ImageBitmap) {
    this.#bitmap = bitmap;
    this.wantedAt = clock.now;
    pixelMemory.grown();
    if (this.#source) {
      this.#source.autoGarbageCollect = true;
      this.#source.resource = bitmap;
      this.#source.update();
      painting.stale = true;
    }
    return true;
  }

  /** Soon frees the pixels and keeps only the file, unless the picture still shows then or `stay` is called. */
  rest() {
    if (this.image.decode && !this.isPacked) clock.after(restAfter, this, this.#lookOnceMore);
  }

  stay() {
    this.wantedAt = clock.now;
    clock.stopAll(this);
  }

  #lookOnceMore() {
    painting.stale = true;
    clock.afterFrames(2, this, this.#packUnlessDrawn, [this.lastDrawn]);
  }

  #packUnlessDrawn(lastDrawn: number) {
    if (this.lastDrawn !== lastDrawn) return;
    this.unload();
    this.dropDecoded();
  }

  /** Frees the decoded pixels. A copy on the graphics card stays there, also while it isn't drawn. */
  dropDecoded() {
    if (this.#source) set(this.#source, { resource: this.image, autoGarbageCollect: false });
    this.#bitmap?.close();
    this.#bitmap = null;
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
  #opaque: PixiTexture | null = null;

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

  /** What PixiJS draws; only with a screen. */
  get pixi(): PixiTexture {
    this.#drawn ??= this.#make();
    return this.#drawn;
  }

  /** The same without the edges that its atlas has cut off. */
  get opaque(): PixiTexture {
    const { source, frame, trim } = this.pixi;
    this.#opaque ??= trim ? new pixi.Texture({ source, frame }) : this.pixi;
    return this.#opaque;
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

/** The texture of an image file: packed, decoded or, without a screen, its size alone. `scale`: pixels a unit. */
export function textureOf(image: PackedImage, scale = 1) {
  return new Texture(new Pixels(image, scale));
}
