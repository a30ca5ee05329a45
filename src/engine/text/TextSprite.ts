import type { Container, Sprite as PixiSprite, Texture as PixiTexture } from 'pixi.js';
import { pixi } from '../drawing/screen';
import { files } from '../files/files';
import { addLookProperties } from '../nodes/lookProperties';
import { Sprite } from '../nodes/Sprite';
import { fontGeneration, onFontsChanged, type PictureFont, pictureFont } from './fonts';
import {
  layOutParagraphs,
  type TextBlock,
  type TextItem,
  type TextLine,
  type TextPiece,
  type TextStyle,
} from './textLayout';
import type { TextPicture } from './textPages';

interface TextLook extends TextStyle {
  align: string;
  valign: string;
  wordWrap: boolean;
  leading: number;
  padding: string;
}

const plainLook: TextLook = {
  font: '',
  fontSize: 24,
  color: '#000000',
  bold: false,
  italic: false,
  stroke: 0,
  strokeColor: '#000000',
  align: 'left',
  valign: 'top',
  wordWrap: false,
  leading: 0,
  padding: '',
};

/** The pictures that a text shows. They are given back when the node is gone, even if nobody destroyed it. */
interface Drawn {
  owner: WeakRef<TextSprite>;
  pictures: TextPicture[];
}

const allDrawn = new Set<Drawn>();
const orphans = new FinalizationRegistry<Drawn>(giveBack);

function giveBack(drawn: Drawn) {
  allDrawn.delete(drawn);
  for (const picture of drawn.pictures) pixi.releaseText(picture);
  drawn.pictures = [];
}

// A font, or the scale of the screen, has changed.
onFontsChanged(font => {
  if (font === undefined) pixi?.dropTexts();
  for (const drawn of allDrawn) {
    const owner = drawn.owner.deref();
    if (font === undefined) drawn.pictures = [];
    else if (!owner?.$items().some(({ style }) => style.font === font)) continue;
    owner?.$changed();
  }
});

/**
 * What texts have in common. Sizes are right at once: our own code lays out the lines, PixiJS only draws them. A line
 * is as high as its font size + 2, or as its highest inline picture.
 */
export abstract class TextSprite extends Sprite {
  /** A font family, or a name given to `registerFont`; '' for the game's own. */
  declare font: string;
  declare fontSize: number;
  declare color: string;
  declare bold: boolean;
  declare italic: boolean;
  /** The width of the outline. Half of it lies beneath the letters. */
  declare stroke: number;
  declare strokeColor: string;
  /** 'left', 'center' or 'middle', 'right' */
  declare align: string;
  /** 'top', 'center' or 'middle', 'bottom' */
  declare valign: string;
  /** Breaks lines at the set width. */
  declare wordWrap: boolean;
  /** Lies between lines; may be negative. */
  declare leading: number;
  /** "top,right,bottom,left" */
  declare padding: string;

  $look = plainLook;
  $block: TextBlock | null = null;
  $generation = 0;
  $drawn: Drawn | null = null;

  /** What there is to write. */
  abstract $items(): TextItem[];

  override get $words(): string {
    return this.$items().reduce((all, { text }) => all + (text ?? ''), '');
  }

  /** The text or its look has changed. */
  $changed() {
    this.$block = null;
    this.$resized();
    this.$redraw();
  }

  get $lines(): TextBlock {
    if (!this.$block || this.$generation !== fontGeneration()) {
      this.$generation = fontGeneration();
      this.$block = this.$layOut();
    }
    return this.$block;
  }

  $layOut(): TextBlock {
    return layOutParagraphs(this.$items(), this.$limit, this.leading);
  }

  get $drawnLines(): TextLine[] {
    return this.$lines.lines;
  }

  get $limit() {
    const { left, right } = this.$padding;
    return this.wordWrap && this.$width > 0 ? Math.max(1, this.$width - left - right) : Number.POSITIVE_INFINITY;
  }

  get $padding() {
    const [top = 0, right = 0, bottom = 0, left = 0] = this.padding ? this.padding.split(',').map(Number) : [];
    return { top, right, bottom, left };
  }

  override get $contentWidth() {
    const { left, right } = this.$padding;
    return this.$lines.width + left + right;
  }
  override get $contentHeight() {
    const { top, bottom } = this.$padding;
    return this.$lines.height + top + bottom;
  }

  override get $hasRectangle() {
    return true;
  }

  override get $hasPicture() {
    return this.$lines.lines.length > 0;
  }

  override $resized() {
    if (this.wordWrap) this.$block = null;
    super.$resized();
    this.$redraw();
  }

  /** The corner of a line, in own coordinates. */
  $corner(line: { y: number; width: number }) {
    const { top, right, bottom, left } = this.$padding;
    const besides = this.width - left - right - line.width;
    const below = this.height - top - bottom - this.$lines.height;
    return { x: left + besides * share(this.align), y: top + below * share(this.valign) + line.y };
  }

  override $draw(_view: Container) {
    if (!this.$drawn) {
      this.$drawn = { owner: new WeakRef(this), pictures: [] };
      orphans.register(this, this.$drawn);
    }
    allDrawn.add(this.$drawn);
    const before = this.$drawn.pictures;
    const pictures: TextPicture[] = [];
    this.$drawn.pictures = pictures;

    const stamps = new Stamps((this.$under ?? []) as PixiSprite[]);
    for (const line of this.$drawnLines) {
      const corner = this.$corner(line);
      if (this.$clip && (corner.y > this.$clip.bottom || corner.y + line.height < this.$clip.y)) continue;
      for (const piece of line.pieces) {
        const x = corner.x + piece.x;
        const y = corner.y + piece.y;
        const font = pictureFont(piece.style.font);
        if (piece.picture !== undefined) stamps.picture(piece, x, y);
        else if (font) stamps.characters(piece.text, font, x, y);
        else if (piece.text.trim()) pictures.push(stamps.text(piece, x, y));
      }
    }
    // Only now, so that texts that have stayed the same keep their pictures.
    for (const picture of before) pixi.releaseText(picture);
    this.$under = stamps.finish();
  }

  override $dropView() {
    if (this.$drawn) giveBack(this.$drawn);
    super.$dropView();
  }
}

addLookProperties(TextSprite, plainLook);

/** Puts the pictures of a text in place, with the PixiJS sprites of the last time. */
class Stamps {
  private count = 0;

  constructor(private sprites: PixiSprite[]) {}

  text({ text, style }: TextPiece, x: number, y: number): TextPicture {
    const picture = pixi.takeText(text, style);
    for (const part of picture.parts) this.put(part.texture, x + part.x, y + part.y);
    return picture;
  }

  picture({ picture, width, height }: TextPiece, x: number, y: number) {
    const texture = files.texture(picture!);
    if (texture) this.put(texture.pixi, x, y).scale.set(width / texture.width, height / texture.height);
  }

  characters(text: string, font: PictureFont, x: number, y: number) {
    for (const character of text) {
      const texture = font.character(character);
      if (!texture) continue;
      this.put(texture.pixi, x, y);
      x += texture.width + font.spacing;
    }
  }

  /** Drops the sprites that are left over. */
  finish(): PixiSprite[] {
    for (const sprite of this.sprites.splice(this.count)) sprite.destroy();
    return this.sprites;
  }

  private put(texture: PixiTexture, x: number, y: number) {
    // On whole pixels, texts are as sharp as they were drawn.
    this.sprites[this.count] ??= new pixi.Sprite({ roundPixels: true });
    const sprite = this.sprites[this.count++];
    sprite.texture = texture;
    sprite.position.set(x, y);
    sprite.scale.set(1);
    return sprite;
  }
}

/** Where something stands in the room that is left: 0 at its start, 1 at its end. */
function share(align: string) {
  return align === 'center' || align === 'middle' ? 0.5 : align === 'right' || align === 'bottom' ? 1 : 0;
}
