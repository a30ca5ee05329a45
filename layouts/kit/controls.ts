import { colour } from '../../art/palette';
import { RoundButton, SmallButton } from './buttons';
import {
  Box,
  type BoxProps,
  type ButtonProps,
  CheckBox,
  Image,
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
import type { LayoutNode } from './jsx-runtime';
import { Piece, skin, type Tone } from './pieces';
import { RedDot } from './signs';
import { Caption, onPaper, Text, type TitleProps } from './texts';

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
          strokeColor: colour.ink,
          stroke: 4,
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
      Piece({ kind: 'btn_left', name: 'img_back', x: width + 4, width: 56, height: 60 }),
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
      TextInput({ ...onPaper, x: 16, width: width - 32, height, valign: 'middle', maxLength: 100, ...input }),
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
        ...onPaper,
        x: 18,
        y: 18,
        width: width - 36,
        height: height - 36,
        fontSize: 20,
        leading: 6,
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

/** Rows of equal pieces below each other, with an invisible scroll bar. The piece is its child. */
export const Rows = (list: ListProps): LayoutNode => List({ repeatX: 1, spaceY: 12, vScrollBarSkin: '', ...list });
