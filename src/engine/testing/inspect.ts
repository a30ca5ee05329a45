/** For tools that judge a screen: what shows, and where. The game itself has no use for it. */

import { Point, Rect } from '../base/geometry';
import { Composite } from '../controls/Composite';
import { ScrollBox } from '../controls/ScrollBox';
import type { Sprite } from '../nodes/Sprite';
import { stage } from '../stage/stage';
import { textWidth } from '../text/fonts';
import { TextSprite } from '../text/TextSprite';
import { splitCharacters, type TextStyle } from '../text/textLayout';

/** A rectangle beyond which nothing of a node shows. */
export interface Frame {
  node: Sprite;
  area: Rect;
  scrollsX: boolean;
  scrollsY: boolean;
}

/** A node that shows. All areas are the stage's. */
export interface Seen {
  node: Sprite;
  /** From the stage down to the node itself. */
  path: Sprite[];
  area: Rect;
  alpha: number;
  frames: Frame[];
}

export interface Letter {
  text: string;
  area: Rect;
  style: TextStyle;
}

/** The upright rectangle around a part of a node. */
export function areaOf(node: Sprite, { x, y, right, bottom }: Rect): Rect {
  const corners = [x, right].flatMap(x => [y, bottom].map(y => node.toStage(new Point(x, y))));
  const [xs, ys] = [corners.map(corner => corner.x), corners.map(corner => corner.y)];
  const [left, top] = [Math.min(...xs), Math.min(...ys)];
  return new Rect(left, top, Math.max(...xs) - left, Math.max(...ys) - top);
}

/** Everything that shows, the inner parts of controls too, in the order of drawing. */
export function seenNodes(node: Sprite = stage, above?: Seen): Seen[] {
  const alpha = (above?.alpha ?? 1) * node.alpha;
  if (!node.visible || node.$masked) return [];
  const area = areaOf(node, new Rect(0, 0, node.width, node.height));
  const seen = {
    node,
    path: [...(above?.path ?? []), node],
    area,
    alpha,
    frames: [...(above?.frames ?? []), ...framesOf(node)],
  };
  const within = [...(node instanceof Composite ? node.$parts : []), ...node.$stacked];
  return [seen, ...within.flatMap(child => seenNodes(child, seen))];
}

function framesOf(node: Sprite): Frame[] {
  // Whatever a mask hides, it hides on purpose.
  if (node.mask) return [{ node, area: areaOf(node, node.mask.bounds()), scrollsX: true, scrollsY: true }];
  if (!node.clip) return [];
  const scrolls = node instanceof ScrollBox;
  const isField = node instanceof TextSprite;
  const [scrollsX, scrollsY] = [isField || (scrolls && !!node.$hBar), isField || (scrolls && !!node.$vBar)];
  return [{ node, area: areaOf(node, node.clip), scrollsX, scrollsY }];
}

/** The characters of a text without its blanks, each as high as its font. */
export function lettersOf(node: TextSprite): Letter[] {
  const letters: Letter[] = [];
  for (const line of node.$drawnLines) {
    const corner = node.$corner(line);
    for (const { text: piece, style, x, y, height } of line.pieces) {
      let left = corner.x + x;
      for (const text of splitCharacters(piece)) {
        const width = textWidth(text, style);
        const area = areaOf(node, new Rect(left, corner.y + y + 1, width, height - 2));
        if (text.trim()) letters.push({ text, area, style });
        left += width;
      }
    }
  }
  return letters;
}

/** What a text says, without its markup. */
export const wordsOf = (node: TextSprite) =>
  node.$lines.lines.flatMap(line => line.pieces.map(piece => piece.text)).join('');

/** Whether there is something to draw on by now. */
export const hasScreen = () => !!stage.$view;

/** The pixels of the screen, which must show the whole stage and no more. */
export function photograph(): ImageData {
  const canvas = stage.snapshot();
  if (!canvas) throw new Error('There is no screen');
  const paper = new OffscreenCanvas(stage.width, stage.height).getContext('2d', { willReadFrequently: true })!;
  paper.drawImage(canvas, 0, 0, stage.width, stage.height);
  return paper.getImageData(0, 0, stage.width, stage.height);
}

/** The same with nothing written; only right after `photograph`. */
export function photographGround(): ImageData {
  const stamps = seenNodes().flatMap(({ node }) => (node instanceof TextSprite && node.$under) || []);
  for (const stamp of stamps) stamp.visible = false;
  const ground = photograph();
  for (const stamp of stamps) stamp.visible = true;
  return ground;
}
