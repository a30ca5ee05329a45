import { TextSprite } from './TextSprite';
import { splitCharacters, type TextItem, type TextLine, type TextPiece } from './textLayout';

/** A text of one style. */
export class Label extends TextSprite {
  $text = '';
  $shown = Number.POSITIVE_INFINITY;

  constructor(text: string | number | null = '') {
    super();
    this.text = text;
  }

  get text(): string {
    return this.$text;
  }
  set text(value: string | number | null) {
    const text = String(value ?? '');
    if (text === this.$text) return;
    this.$text = text;
    this.$changed();
  }

  /** How many characters show; the others keep their places. */
  get shown(): number {
    return this.$shown;
  }
  set shown(count: number) {
    if (count === this.$shown) return;
    this.$shown = count;
    this.$redraw();
  }

  override get $drawnLines(): TextLine[] {
    if (this.$shown === Number.POSITIVE_INFINITY) return super.$drawnLines;
    let left = this.$shown;
    const cut = (piece: TextPiece): TextPiece => {
      const characters = splitCharacters(piece.text);
      const text = characters.slice(0, left).join('');
      left = Math.max(0, left - characters.length);
      return { ...piece, text };
    };
    return this.$lines.lines.map(line => ({ ...line, pieces: line.pieces.map(cut) }));
  }

  /** The widest line, without padding. */
  get textWidth() {
    return this.$lines.width;
  }
  get textHeight() {
    return this.$lines.height;
  }

  get lines(): string[] {
    return this.$lines.lines.map(line => line.pieces.map(piece => piece.text).join(''));
  }

  override $items(): TextItem[] {
    return this.$text ? [{ style: this.$look, text: this.$text }] : [];
  }
}
