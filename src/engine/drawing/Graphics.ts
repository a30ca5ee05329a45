import type { Graphics as Paper } from 'pixi.js';
import { pixi } from './screen';
import type { Texture } from './Texture';

type Command = (paper: Paper) => void;

/** What a node draws itself, beneath its children. It stays until `clear`. */
export class Graphics {
  #commands: Command[] = [];

  /** `changed` runs whenever there is something new to draw. */
  constructor(private changed: () => void) {}

  clear() {
    if (!this.#commands.length) return;
    this.#commands = [];
    this.changed();
  }

  rect(x: number, y: number, width: number, height: number, color: string, alpha = 1) {
    this.#add(paper => paper.rect(x, y, width, height).fill({ color, alpha }));
  }

  line(x1: number, y1: number, x2: number, y2: number, color: string, width = 1) {
    this.#add(paper => paper.moveTo(x1, y1).lineTo(x2, y2).stroke({ color, width }));
  }

  /** A slice between two angles in degrees: 0 points right, and they grow clockwise. */
  pie(x: number, y: number, radius: number, start: number, end: number, color: string) {
    const radians = Math.PI / 180;
    const whole = Math.abs(end - start) >= 360;
    this.#add(paper => {
      if (whole) paper.circle(x, y, radius);
      else
        paper
          .moveTo(x, y)
          .arc(x, y, radius, start * radians, end * radians, end < start)
          .closePath();
      paper.fill(color);
    });
  }

  texture(texture: Texture, x: number, y: number, width: number, height: number) {
    this.#add(paper => paint(paper, texture, x, y, width, height));
  }

  /** A picture that is scaled, turned about its upper left corner and moved there. */
  stamp(texture: Texture, x: number, y: number, scaleX: number, scaleY: number, radians: number, alpha = 1) {
    this.#add(paper => {
      const matrix = new pixi.Matrix().scale(scaleX, scaleY).rotate(radians).translate(x, y);
      paper.save().setTransform(matrix).setFillStyle({ alpha });
      paint(paper, texture, 0, 0, texture.width, texture.height).restore();
    });
  }

  get $empty() {
    return this.#commands.length === 0;
  }

  $drawOn(paper: Paper) {
    paper.clear();
    for (const command of this.#commands) command(paper);
  }

  #add(command: Command) {
    this.#commands.push(command);
    this.changed();
  }
}

/** PixiJS would stretch a picture over the edges that its atlas has cut off. */
function paint(paper: Paper, { pixi: picture }: Texture, x: number, y: number, width: number, height: number) {
  const { orig, trim } = picture;
  if (!trim) return paper.texture(picture, 0xffffff, x, y, width, height);
  const [wide, high] = [width / orig.width, height / orig.height];
  return paper.texture(picture, 0xffffff, x + trim.x * wide, y + trim.y * high, trim.width * wide, trim.height * high);
}
