import type { Sprite } from '../../../engine';
import { scriptOf } from '../../../Manager/BaseItemRender';
import { CommonItem } from './CommonItem';

/** The item cell that fills a cell of a list; it is made the first time, and opens its tip. */
export const itemIn = (cell: Sprite, scale = 1) => scriptOf(cell, () => cell.addChild(new CommonItem(true, scale)));
