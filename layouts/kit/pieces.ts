/** What screens are made of: the pieces of the interface kit, with their margins filled in by themselves. */
import { kit } from '../../art/kit';
import type { Gloss } from '../../art/palette';
import { colour, gloss } from '../../art/palette';
import {
  Box,
  type BoxProps,
  Button,
  type ButtonProps,
  CheckBox,
  Image,
  type ImageProps,
  Label,
  type LabelProps,
  List,
  type ListProps,
  Panel,
  ProgressProp,
  type SpriteProps,
  Tab,
  type TabProps,
  TextInput,
  type TextInputProps,
} from './engine';
import type { Children, LayoutNode } from './jsx-runtime';

export type Tone = Gloss;

/** The skin of a kit piece, with the margins that belong to it. */
export const skin = (name: string) => {
  const { grid } = kit[name]?.() ?? {};
  if (!kit[name]) throw new Error(`The interface kit has no piece "${name}"`);
  return { skin: `Common/${name}.png`, ...(grid ? { sizeGrid: grid } : {}) };
};
const naturalSize = (name: string) => {
  const { width, height } = kit[name]();
  return { width, height };
};

type PieceProps = ImageProps & { name?: string };
/** Any picture of the kit: `<Piece kind="star_on" x={20} />`. */
export const Piece = ({ kind, ...props }: PieceProps & { kind: string }): LayoutNode =>
  Image({ ...skin(kind), ...props });

/* Texts */

const dark = { color: colour.ink, fontSize: 24 };
/** Plain text, dark on paper. */
export const Text = (props: LabelProps): LayoutNode => Label({ ...dark, ...props });
/** Quieter text for explanations. */
export const Note = (props: LabelProps): LayoutNode =>
  Label({ ...dark, color: colour.soft, fontSize: 20, leading: 6, ...props });
/** White with a rim: readable on any picture. */
export const Caption = (props: LabelProps): LayoutNode =>
  Label({ color: '#ffffff', fontSize: 24, bold: true, stroke: 4, strokeColor: '#5a2fc0', ...props });

interface TitleProps extends SpriteProps {
  text?: string;
  textVar?: string;
  fontSize?: number;
}
/** A headline between two diamonds. */
export const Title = ({ text = '', textVar, fontSize = 26, width = 420, ...box }: TitleProps): LayoutNode =>
  Box({
    width,
    height: 46,
    ...box,
    children: [
      Piece({ kind: 'title', width, height: 46 }),
      Label({
        ...dark,
        var: textVar,
        text,
        width,
        height: 46,
        fontSize,
        bold: true,
        align: 'center',
        valign: 'middle',
      }),
    ],
  });

/** The heading of a part of a page. */
export const Section = ({ text = '', textVar, fontSize = 24, width = 600, ...box }: TitleProps): LayoutNode =>
  Box({
    width,
    height: 36,
    ...box,
    children: [
      Piece({ kind: 'section', width, height: 36 }),
      Label({
        ...dark,
        var: textVar,
        text,
        x: 18,
        width: width - 18,
        height: 34,
        fontSize,
        bold: true,
        valign: 'middle',
      }),
    ],
  });

/* Buttons */

interface MainButtonProps extends ButtonProps {
  tone?: Tone;
  /** Name of the red dot on its corner; the screen shows and hides it. */
  dot?: string;
}
const toned =
  (usual: Tone, wide = 230, high = 70) =>
  ({ tone = usual, dot, width = wide, height = high, children, ...props }: MainButtonProps): LayoutNode =>
    Button({
      ...skin(`btn_${tone}`),
      width,
      height,
      labelSize: Math.round(height * 0.42),
      labelColors: '#ffffff',
      labelStroke: Math.max(3, Math.round(height * 0.06)),
      labelStrokeColor: gloss[tone][2],
      ...props,
      children: dot ? [children, RedDot({ var: dot, x: width - 22, y: -4 })] : children,
    });
/** Go ahead: the one main action of a screen. */
export const MainButton = toned('rose');
/** Collect, buy, gain. */
export const GainButton = toned('gold');
/** Anything else that one may do. */
export const OtherButton = toned('sky');
/** Not now, cancel. */
export const QuietButton = toned('grey');
/** Small, for rows of lists. */
export const SmallButton = toned('rose', 132, 56);

interface RoundButtonProps extends ButtonProps {
  kind?: 'close' | 'back' | 'left' | 'right' | 'plus' | 'minus' | 'help';
}
export const RoundButton = ({ kind = 'close', ...props }: RoundButtonProps): LayoutNode =>
  Button({ ...skin(`btn_${kind}`), width: 64, height: 68, clickSoundType: kind === 'close' ? 3 : 1, ...props });

/** An icon to tap, with its name below: entries beside a scene. */
export const IconButton = ({
  icon,
  label = '',
  dot,
  width = 88,
  height = 100,
  ...props
}: ButtonProps & { icon: string; dot?: string }): LayoutNode =>
  Box({
    width,
    height,
    solid: true,
    ...props,
    children: [
      Piece({ kind: 'avatar_back', width: width - 8, height: width - 8, x: 4 }),
      Image({ skin: icon, x: width * 0.18, y: width * 0.14, width: width * 0.64, height: width * 0.64 }),
      Caption({ text: label, y: height - 30, width, align: 'center', fontSize: 21 }),
      dot && RedDot({ var: dot, x: width - 24, y: -2 }),
    ],
  });

/* Frames */

interface WindowProps extends BoxProps {
  title?: string;
  titleVar?: string;
  /** Name of the close button; without it there is none. */
  close?: string;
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

/** The large window with the violet head. Its children begin below the head, 20 from the left edge. */
export const Window = ({
  title = '',
  titleVar,
  close,
  width = 680,
  height = 980,
  x = (720 - width) / 2,
  y = 150,
  children,
  ...box
}: WindowProps): LayoutNode =>
  Box({
    ...springing({ x, y, width, height, ...box }),
    children: [
      Piece({ kind: 'window', width, height }),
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

/** A smaller pop-up, with its title on a ribbon. */
export const Popup = ({
  title = '',
  titleVar,
  close,
  width = 580,
  height = 420,
  x = (720 - width) / 2,
  y = (1280 - height) / 2,
  children,
  ...box
}: WindowProps): LayoutNode =>
  Box({
    ...springing({ x, y, width, height, ...box }),
    children: [
      Piece({ kind: 'popup', width, height }),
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
          strokeColor: gloss.rose[2],
        }),
      close && RoundButton({ var: close, x: width - 48, y: -18 }),
      Box({ x: 24, y: 52, width: width - 48, height: height - 80, children }),
    ],
  });

/** Darkens what lies behind a pop-up, and keeps taps from it. */
export const Mask = (props: SpriteProps): LayoutNode =>
  Image({ ...skin('mask'), width: 720, height: 1280, alpha: 0.6, solid: true, ...props });

type CardKind = 'card' | 'card_mist' | 'card_on' | 'card_gold' | 'card_night' | 'panel' | 'row';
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

/* Goods and money */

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

const currency = {
  gold: 'Common/token_goldcoin.png',
  diamond: 'Common/token_diamond.png',
  boundDiamond: 'Common/token_diamond_b.png',
  experience: 'Common/token_exp.png',
  energy: 'Common/token_power.png',
  medal: 'Common/token_medal.png',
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
      add && RoundButton({ kind: 'plus', var: add, x: width - 40, y: 2, width: 38, height: 40 }),
    ],
  });

/* Signs */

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
      Image({
        skin: picture,
        var: pictureVar,
        ...at,
        children: Image({ ...skin('avatar_back'), width: inner, height: inner, renderType: 'mask' }),
      }),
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
    children: Piece({ kind: 'star_on', name: 'render', renderType: 'render', width: size, height: size }),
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

/* Controls */

interface BarProps extends SpriteProps {
  tone?: Tone;
  /** The piece behind the fill; "money" is seen on dark pictures too. */
  back?: string;
  textVar?: string;
  text?: string;
}
/** A progress bar, with its text in the middle. The screen calls `setValue` with 0 to 1. */
export const Bar = ({
  tone = 'rose',
  back = 'bar_back',
  text = '',
  textVar,
  x = 0,
  y = 0,
  width = 300,
  height = 30,
  ...props
}: BarProps): LayoutNode =>
  // The node is as wide as its fill can get; its rim lies around it.
  ProgressProp({
    imgName: 'fill',
    x: x + 3,
    y: y + 3,
    width: width - 6,
    height: height - 6,
    ...props,
    children: [
      Piece({ kind: back, x: -3, y: -3, width, height }),
      Image({ ...skin(`bar_${tone}`), name: 'fill', width: width - 6, height: height - 6 }),
      (text || textVar) &&
        Caption({
          var: textVar,
          text,
          x: -3,
          y: -3,
          width,
          height,
          align: 'center',
          valign: 'middle',
          fontSize: Math.round(height * 0.68),
          strokeColor: gloss[tone][2],
          stroke: 3,
        }),
    ],
  });

/** Tabs over a page; they stand on its upper edge. */
export const TabStrip = (props: TabProps): LayoutNode =>
  Tab({
    width: 600,
    height: 60,
    space: 6,
    ...skin('tab_off'),
    selectedSkin: 'Common/tab_on.png',
    labelSize: 26,
    labelColors: `#7b5cb8,#7b5cb8,${colour.rose}`,
    ...props,
  });

interface ScrollTabsProps extends BoxProps {
  /** How many tabs are in view. */
  count?: number;
  tabWidth?: number;
}
/** Tabs for which there is not enough room, driven by `TabExComponet`. */
export const ScrollTabs = ({ count = 3, tabWidth = 160, ...box }: ScrollTabsProps): LayoutNode => {
  const width = count * tabWidth;
  return Box({
    width: width + 60,
    height: 60,
    ...box,
    children: [
      Panel({
        name: 'pl_content',
        width,
        height: 60,
        hScrollBarSkin: '',
        children: TabStrip({ name: 'tab_nav', width, space: 0 }),
      }),
      Piece({ kind: 'btn_right', name: 'img_arrow', x: width + 4, width: 56, height: 60 }),
      RedDot({ name: 'img_arrowRedPoint', x: width + 36, y: -4 }),
    ],
  });
};

/** Tabs as pills, for a second level. */
export const PillTabs = (props: TabProps): LayoutNode =>
  Tab({
    width: 600,
    height: 54,
    space: 8,
    ...skin('segment_off'),
    selectedSkin: 'Common/segment_on.png',
    labelSize: 24,
    labelColors: '#7b5cb8,#7b5cb8,#ffffff',
    ...props,
  });

/** A number between a minus and a plus. */
export const Stepper = ({
  minus,
  plus,
  input,
  max,
  width = 300,
  ...box
}: BoxProps & { minus: string; plus: string; input: string; max?: string }): LayoutNode => {
  const room = width - 2 * 66 - (max ? 90 : 0);
  return Box({
    width,
    height: 64,
    ...box,
    children: [
      RoundButton({ kind: 'minus', var: minus, width: 58, height: 62 }),
      Input({ var: input, x: 66, y: 2, width: room, text: '1', align: 'center', allow: '0-9', maxLength: 6 }),
      RoundButton({ kind: 'plus', var: plus, x: 74 + room, width: 58, height: 62 }),
      max && SmallButton({ var: max, tone: 'grape', label: '最大', x: width - 82, y: 3, width: 82 }),
    ],
  });
};

/** A field to type in. */
export const Input = ({
  x = 0,
  y = 0,
  width = 360,
  height = 56,
  visible = true,
  ...input
}: TextInputProps): LayoutNode =>
  Box({
    x,
    y,
    width,
    height,
    visible,
    children: [
      Piece({ kind: 'input', width, height }),
      TextInput({ ...dark, x: 16, width: width - 32, height, valign: 'middle', maxLength: 100, ...input }),
    ],
  });

/** A page of text to read; it scrolls. */
export const LongText = ({ x, y, width = 600, height = 600, ...text }: TextInputProps): LayoutNode =>
  Box({
    x,
    y,
    width,
    height,
    children: [
      Piece({ kind: 'panel', width, height }),
      TextInput({
        ...dark,
        ...{ x: 18, y: 18, width: width - 36, height: height - 36, fontSize: 20, leading: 6 },
        multiline: true,
        editable: false,
        ...text,
      }),
    ],
  });

/** A box to tick, with its meaning beside it. */
export const Check = ({ label = '', ...props }: ButtonProps): LayoutNode =>
  Box({
    x: props.x,
    y: props.y,
    width: 60 + label.length * 24,
    height: 56,
    children: [
      CheckBox({
        ...props,
        skin: 'Common/check_off.png',
        selectedSkin: 'Common/check_on.png',
        x: 0,
        y: 4,
        width: 48,
        height: 48,
      }),
      Text({ text: label, x: 58, height: 56, valign: 'middle' }),
    ],
  });

export const Switch = (props: ButtonProps): LayoutNode =>
  CheckBox({ skin: 'Common/switch_off.png', selectedSkin: 'Common/switch_on.png', width: 92, height: 48, ...props });

/** A speech bubble around its text. */
export const Bubble = ({
  text = '',
  textVar,
  side = 'bubble',
  width = 260,
  height = 100,
  ...box
}: TitleProps & { side?: 'bubble' | 'bubble_left' | 'bubble_right' }): LayoutNode =>
  Box({
    width,
    height,
    ...box,
    children: [
      Piece({ kind: side, width, height }),
      Text({
        var: textVar,
        text,
        x: 26,
        y: 10,
        width: width - 52,
        height: height - 32,
        align: 'center',
        valign: 'middle',
        wordWrap: true,
        fontSize: 22,
      }),
    ],
  });

/** Rows of equal pieces below each other, with an invisible scroll bar. */
export const Rows = ({ children, ...list }: ListProps & { children: Children }): LayoutNode =>
  List({ repeatX: 1, spaceY: 12, vScrollBarSkin: '', ...list, children });
