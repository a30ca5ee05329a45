import { RoundButton } from './buttons';
import { Box, type BoxProps, Image, type SpriteProps } from './engine';
import type { LayoutNode } from './jsx-runtime';
import { Piece, skin } from './pieces';
import { Caption, rim } from './texts';

interface WindowProps extends BoxProps {
  title?: string;
  titleVar?: string;
  /** Name of the close button; without it there is none. */
  close?: string;
  /** A dark page in place of the paper, for light texts. */
  dark?: boolean;
  /** Who or what looks over the upper edge, placed from the window's corner. */
  behind?: BoxProps['children'];
}
/** Places a frame by its corner, but anchors it in its middle, from where it springs up when its screen opens. */
const springing = ({ x = 0, y = 0, width = 0, height = 0, ...box }: BoxProps): BoxProps => ({
  name: 'frame',
  x: x + width / 2,
  y: y + height / 2,
  width,
  height,
  anchorX: 0.5,
  anchorY: 0.5,
  solid: true,
  ...box,
});

/** A pop-up of a shape of its own: it draws nothing, and springs up as the others do. */
export const Frame = (box: BoxProps): LayoutNode => Box(springing(box));

/** The large window with the violet head. Its children begin below the head, 20 from the left edge. */
export const Window = ({
  title = '',
  titleVar,
  close,
  dark,
  width = 680,
  height = 980,
  x = (720 - width) / 2,
  y = 150,
  behind,
  children,
  ...box
}: WindowProps): LayoutNode =>
  Box({
    ...springing({ x, y, width, height, ...box }),
    children: [
      behind,
      Piece({ kind: dark ? 'window_dark' : 'window', width, height }),
      Caption({
        var: titleVar,
        text: title,
        x: 90,
        y: 12,
        width: width - 180,
        height: 56,
        align: 'center',
        valign: 'middle',
        fontSize: 36,
        strokeColor: '#4c22b8',
        stroke: 6,
      }),
      close && RoundButton({ var: close, x: width - 76, y: 4 }),
      Box({ x: 20, y: 90, width: width - 40, height: height - 120, children }),
    ],
  });

interface PopupProps extends WindowProps {
  /** A picture of a place, which fills its upper end: 23 narrower than the pop-up, with upper corners of 27. */
  scene?: string;
}
/** A smaller pop-up, with its title on a ribbon. */
export const Popup = ({
  title = '',
  titleVar,
  close,
  dark,
  scene,
  width = 580,
  height = 420,
  x = (720 - width) / 2,
  y = (1280 - height) / 2,
  behind,
  children,
  ...box
}: PopupProps): LayoutNode =>
  Box({
    ...springing({ x, y, width, height, ...box }),
    children: [
      behind,
      Piece({ kind: dark ? 'popup_dark' : 'popup', width, height }),
      scene && Image({ skin: scene, x: 11.5, y: 11.5 }),
      (title || titleVar) && Piece({ kind: 'ribbon_rose', x: width / 2 - 190, y: -30, width: 380, height: 76 }),
      (title || titleVar) &&
        Caption({
          var: titleVar,
          text: title,
          x: width / 2 - 130,
          y: -24,
          width: 260,
          height: 52,
          align: 'center',
          valign: 'middle',
          fontSize: 32,
          strokeColor: rim('rose'),
        }),
      close && RoundButton({ var: close, x: width - 48, y: -18 }),
      Box({ x: 24, y: 52, width: width - 48, height: height - 80, children }),
    ],
  });

/** Darkens what lies behind a pop-up, and keeps taps from it. */
export const Mask = (props: SpriteProps): LayoutNode =>
  Image({ ...skin('mask'), width: 720, height: 1280, alpha: 0.6, solid: true, ...props });

type CardKind =
  'card' | `card_${'mist' | 'on' | 'gold' | 'night' | 'dusk' | 'dusk_on'}` | `${'panel' | 'row'}${'' | '_dark'}`;
interface CardProps extends BoxProps {
  kind?: CardKind;
  /** Name of the card's own picture, for screens that change it. */
  back?: string;
}
const framed =
  (usual: CardKind) =>
  ({ kind = usual, back, width = 600, height = 120, children, ...box }: CardProps): LayoutNode =>
    Box({ width, height, ...box, children: [Piece({ kind, var: back, width, height }), children] });
/** A rounded card on paper white. */
export const Card = framed('card');
/** The bed of a list or a group. */
export const Paper = framed('panel');
/** A row of a list. */
export const ListRow = framed('row');

/** The same three for light texts: white, gold, and the colours of the qualities. */
export const DarkCard = framed('card_dusk');
export const DarkPaper = framed('panel_dark');
export const DarkRow = framed('row_dark');
