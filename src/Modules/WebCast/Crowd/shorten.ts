import { clamp } from '../../../Common';
import type { Label } from '../../../engine';

/** Shows as much of a player's text as fits into a width. */
export function shorten(label: Label, text: string, width: number) {
  const characters = [...text];
  label.text = text;
  while (label.textWidth > width && characters.length) {
    const fitting = Math.floor((characters.length * width) / label.textWidth);
    characters.length = clamp(fitting, 0, characters.length - 1);
    label.text = `${characters.join('')}…`;
  }
}
