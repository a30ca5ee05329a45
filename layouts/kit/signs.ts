import { Box, Image, Label, List, type ListProps, type SpriteProps } from './engine';
import type { LayoutNode } from './jsx-runtime';
import { naturalSize, Piece } from './pieces';
import { Note, type TitleProps } from './texts';

/** Something waits here. Hidden until the screen shows it. */
export const RedDot = (props: SpriteProps): LayoutNode =>
  Piece({ kind: 'dot', width: 28, height: 28, visible: false, mouseEnabled: false, ...props });

interface BadgeProps extends SpriteProps {
  text?: string | number;
  textVar?: string;
  kind?: 'badge' | 'tag';
}
/** A short word or number on a coloured pill. */
export const Badge = ({
  text = '',
  textVar,
  kind = 'badge',
  width = 48,
  height = 34,
  ...box
}: BadgeProps): LayoutNode =>
  Box({
    width,
    height,
    ...box,
    children: [
      Piece({ kind, width, height }),
      Label({
        var: textVar,
        text: String(text),
        width,
        height,
        align: 'center',
        valign: 'middle',
        fontSize: Math.round(height * 0.6),
        color: '#ffffff',
        bold: true,
      }),
    ],
  });

interface AvatarProps extends SpriteProps {
  picture?: string;
  pictureVar?: string;
  ring?: 'avatar' | 'avatar_silver' | 'avatar_bronze' | 'avatar_grape' | 'avatar_rose';
}
/** A portrait in a round frame. */
export const Avatar = ({ picture, pictureVar, ring = 'avatar', width = 88, ...box }: AvatarProps): LayoutNode => {
  const inner = width * 0.82;
  const at = { x: width * 0.09, y: width * 0.09, width: inner, height: inner };
  return Box({
    width,
    height: width,
    ...box,
    children: [
      Image({ skin: picture, var: pictureVar, ...at, round: true }),
      Piece({ kind: ring, width, height: width }),
    ],
  });
};

/** Stars of a rank: set `array`, or let the screen change single ones. */
export const Stars = ({ count = 5, size = 34, ...list }: ListProps & { count?: number; size?: number }): LayoutNode =>
  List({
    repeatX: count,
    repeatY: 1,
    spaceX: -4,
    width: count * (size - 4) + 4,
    height: size,
    ...list,
    children: Piece({ kind: 'star_on', width: size, height: size }),
  });

/** Hangs in a feature that is closed for everybody. `x` is its middle; taps reach what lies behind it. */
export const NotOpen = (props: SpriteProps): LayoutNode =>
  Image({
    var: 'notOpen',
    skin: 'res/Image/Common/notOpen.png',
    x: 360,
    width: 430,
    height: 150,
    anchorX: 0.5,
    mouseEnabled: false,
    overlaps: true,
    ...props,
  });

/** What a list shows when it has nothing to show. */
export const Empty = ({ text = '这里还什么都没有', textVar, ...box }: TitleProps): LayoutNode =>
  Box({
    width: 360,
    height: 250,
    visible: false,
    ...box,
    children: [
      Piece({ kind: 'empty', x: 60, ...naturalSize('empty') }),
      Note({ var: textVar, text, y: 206, width: 360, align: 'center', fontSize: 24 }),
    ],
  });
