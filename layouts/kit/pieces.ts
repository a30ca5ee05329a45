/** The pictures of the interface kit, with their margins filled in by themselves. */
import type { Drawing } from '../../art/drawing';
import { kit } from '../../art/kit';
import type { Gloss } from '../../art/palette';
import { Image, type ImageProps } from './engine';
import type { LayoutNode } from './jsx-runtime';

export type Tone = Gloss;

const drawn = new Map<string, Drawing>();
/** Each piece is drawn once, however many layouts use it. */
function pieceOf(name: string): Drawing {
  if (!kit[name]) throw new Error(`The interface kit has no piece "${name}"`);
  const piece = drawn.get(name) ?? kit[name]();
  drawn.set(name, piece);
  return piece;
}

/** The skin of a kit piece, with the margins that belong to it. */
export const skin = (name: string) => {
  const { grid } = pieceOf(name);
  return { skin: `Common/${name}.png`, ...(grid ? { sizeGrid: grid } : {}) };
};
export const naturalSize = (name: string) => {
  const { width, height } = pieceOf(name);
  return { width, height };
};

type PieceProps = ImageProps & { name?: string };
/** Any picture of the kit: `<Piece kind="star_on" x={20} />`. */
export const Piece = ({ kind, ...props }: PieceProps & { kind: string }): LayoutNode =>
  Image({ ...skin(kind), ...props });
