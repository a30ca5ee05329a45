import { colour } from '../../art/palette';
import { RoundButton } from './buttons';
import { AwardCells, type AwardRowProps, Box, type BoxProps, Image, Label, type SpriteProps } from './engine';
import type { LayoutNode } from './jsx-runtime';
import { Piece } from './pieces';
import { Caption } from './texts';

interface ItemCellProps extends BoxProps {
  /** Colour of the goods, 0 to 6. */
  quality?: number;
  icon?: string;
  count?: string | number;
  /** Names for screens that fill the cell themselves. */
  frameVar?: string;
  iconVar?: string;
  countVar?: string;
}
/** Goods in the frame of their quality. For goods of the bag use `CommonItem`, which fills itself. */
export const ItemCell = ({
  quality = 0,
  icon,
  count = '',
  frameVar,
  iconVar,
  countVar,
  width = 104,
  ...box
}: ItemCellProps): LayoutNode =>
  Box({
    width,
    height: width,
    ...box,
    children: [
      Image({ skin: `Common/frame_${quality}.png`, var: frameVar, width, height: width }),
      Image({ skin: icon, var: iconVar, x: width * 0.16, y: width * 0.13, width: width * 0.68, height: width * 0.68 }),
      Caption({
        var: countVar,
        text: String(count),
        x: 4,
        y: width * 0.7,
        width: width - 13,
        align: 'right',
        fontSize: Math.round(width * 0.21),
        strokeColor: colour.ink,
      }),
    ],
  });

/** Awards side by side. The screen calls `show` with those of a table or of the server; what doesn't fit scrolls. */
export const AwardRow = ({ cellSize = 104, width = 560, ...row }: AwardRowProps): LayoutNode =>
  AwardCells({ cellSize, width, height: cellSize + (row.showNames ? 36 : 0), ...row });

const currency = {
  gold: 'Common/token_goldcoin.png',
  diamond: 'Common/token_diamond.png',
  boundDiamond: 'Common/token_diamond_b.png',
  experience: 'Common/token_exp.png',
  energy: 'Common/token_power.png',
  medal: 'Common/token_medal.png',
  dust: 'res/Image/goods/icon_5.png',
};
export type Currency = keyof typeof currency;

interface PriceProps extends SpriteProps {
  money?: Currency;
  amount?: string | number;
  iconVar?: string;
  textVar?: string;
  fontSize?: number;
  color?: string;
}
/** An amount behind the picture of its currency. */
export const Price = ({
  money = 'gold',
  amount = '',
  iconVar,
  textVar,
  fontSize = 24,
  color = colour.ink,
  width = 140,
  ...box
}: PriceProps): LayoutNode => {
  const size = Math.round(fontSize * 1.4);
  return Box({
    width,
    height: size,
    ...box,
    children: [
      Image({ skin: currency[money], var: iconVar, width: size, height: size }),
      Label({
        var: textVar,
        text: String(amount),
        x: size + 6,
        width: width - size - 6,
        height: size,
        valign: 'middle',
        fontSize,
        color,
        bold: true,
      }),
    ],
  });
};

/** A dark pill that shows what the player has; `add` names its plus button. */
export const Money = ({
  money = 'gold',
  amount = '',
  iconVar,
  textVar,
  add,
  width = 170,
  ...box
}: PriceProps & { add?: string }): LayoutNode =>
  Box({
    width,
    height: 44,
    ...box,
    children: [
      Piece({ kind: 'money', x: 12, y: 1, width: width - 12, height: 42 }),
      Image({ skin: currency[money], var: iconVar, y: -1, width: 46, height: 46 }),
      Label({
        var: textVar,
        text: String(amount),
        x: 48,
        width: width - (add ? 92 : 60),
        height: 44,
        align: 'center',
        valign: 'middle',
        fontSize: 22,
        color: '#ffffff',
        bold: true,
      }),
      add && RoundButton({ kind: 'plus', var: add, x: width - 44, width: 44, height: 46 }),
    ],
  });
