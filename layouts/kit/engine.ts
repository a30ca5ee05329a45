/** The kinds of nodes that the engine builds, as elements with typed properties. */
import type * as engine from '../../src/engine';
import type { ProgressProp as ProgressPropNode } from '../../src/Modules/Common/bars/ProgressProp';
import type { ScaleList as ScaleListNode } from '../../src/Modules/Common/lists/ScaleList';
import type { VerticalListEx as VerticalListNode } from '../../src/Modules/Common/lists/VerticalListEx';
import type { AwardRow } from '../../src/Modules/Package/View/AwardRow';
import type { Children, LayoutNode } from './jsx-runtime';

export interface SpriteProps {
  /** The screen's member that holds this node; also its name, unless it has another. */
  var?: string;
  name?: string;
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  anchorX?: number;
  anchorY?: number;
  pivotX?: number;
  pivotY?: number;
  scaleX?: number;
  scaleY?: number;
  skewX?: number;
  skewY?: number;
  rotation?: number;
  alpha?: number;
  visible?: boolean;
  zOrder?: number;
  mouseEnabled?: boolean;
  mouseThrough?: boolean;
  /** Takes taps although nobody listens. */
  solid?: boolean;
  /** Runs over others or is cut off on purpose, with all within it: `npm run look` sees no flaw in that. */
  overlaps?: boolean;
  gray?: boolean;
  blendMode?: 'lighter';
  /** "mask": the mask of its parent. */
  renderType?: 'mask';
  /** A registered class that is built in place of this kind. */
  runtime?: string;
  /** The node's number for the animations of its layout. */
  compId?: number;
  children?: Children;
}

export interface BoxProps extends SpriteProps {
  disabled?: boolean;
}

export interface ViewProps extends BoxProps {
  /** Animations of nodes with a `compId`; each becomes a member of the screen. */
  animations?: LayoutAnimation[];
}

export interface LayoutAnimation {
  name: string;
  id: number;
  frameRate: number;
  action: number;
  nodes: { target: number; keyframes: Record<string, KeyFrame[]> }[];
}

export interface KeyFrame {
  index: number;
  value: number | string | boolean;
  tween: boolean;
  tweenMethod?: string;
  target: number;
  key: string;
}

export interface ImageProps extends SpriteProps {
  /** "Common/k_1.png" from an atlas, or a file: "res/Image/…". */
  skin?: string;
  /** Margins that do not stretch: "top,right,bottom,left". */
  sizeGrid?: string;
  /** Only the disc that fits into it shows. */
  round?: boolean;
}

export interface TextProps extends SpriteProps {
  font?: string;
  fontSize?: number;
  color?: string;
  bold?: boolean;
  italic?: boolean;
  stroke?: number;
  strokeColor?: string;
  align?: 'left' | 'center' | 'right';
  valign?: 'top' | 'middle' | 'bottom';
  wordWrap?: boolean;
  leading?: number;
  /** "top,right,bottom,left" */
  padding?: string;
}

export interface LabelProps extends TextProps {
  text?: string;
}

export interface RichTextProps extends TextProps {
  innerHTML?: string;
}

export interface TextInputProps extends LabelProps {
  prompt?: string;
  /** The characters that may be typed, as inside a character class: "0-9". */
  allow?: string;
  maxLength?: number;
  multiline?: boolean;
  editable?: boolean;
}

export interface ButtonProps extends BoxProps {
  skin?: string;
  selectedSkin?: string;
  sizeGrid?: string;
  stateNum?: number;
  label?: string;
  labelSize?: number;
  /** One colour, or three for normal, over and pressed: "#ffffff,#eeeeee,#dddddd". */
  labelColors?: string;
  labelStroke?: number;
  labelStrokeColor?: string;
  toggle?: boolean;
  selected?: boolean;
  clickSoundType?: number;
}

export interface ProgressBarProps extends BoxProps {
  skin?: string;
  fillSkin?: string;
  /** Margins of both pictures that do not stretch: "top,right,bottom,left". */
  sizeGrid?: string;
  /** 0 to 1 */
  value?: number;
}

/** An axis scrolls as soon as its bar has a skin; '' draws nothing. */
export interface PanelProps extends BoxProps {
  hScrollBarSkin?: string;
  vScrollBarSkin?: string;
}

/** A list repeats the one element that stands in it. */
export interface CellProps extends PanelProps {
  children?: LayoutNode;
}

export interface ListProps extends CellProps {
  repeatX?: number;
  repeatY?: number;
  spaceX?: number;
  spaceY?: number;
  selectEnable?: boolean;
  selectedIndex?: number;
}

export interface TabProps extends BoxProps {
  /** Joined by ",". */
  labels?: string;
  selectedIndex?: number;
  space?: number;
  direction?: 'horizontal' | 'vertical';
  skin?: string;
  selectedSkin?: string;
  /** Buttons with margins share the tab's size. */
  sizeGrid?: string;
  labelSize?: number;
  /** Normal, over, selected. */
  labelColors?: string;
  labelStroke?: number;
  labelStrokeColor?: string;
}

export interface PagesProps extends BoxProps {
  selectedIndex?: number;
}

export interface SkeletonProps extends SpriteProps {
  url?: string;
  /** How fast it plays; 1 is normal. */
  rate?: number;
}

export interface AnimationProps extends SpriteProps {
  interval?: number;
  loop?: boolean;
}

const flat = (children: Children): LayoutNode[] =>
  Array.isArray(children) ? children.flatMap(flat) : children ? [children] : [];

/** What tells how to build. The node itself hasn't got it. */
type Instruction = 'var' | 'runtime' | 'renderType' | 'compId' | 'children' | 'animations';
type Lacking<P, Node> = Exclude<keyof P, keyof Node | Instruction>;

/** The element of a kind of node, built in or registered. It takes no property that the node lacks. */
export function kind<P extends SpriteProps, Node extends engine.Sprite>(
  type: [Lacking<P, Node>] extends [never] ? string : { theNodeHasNo: Lacking<P, Node> },
) {
  return ({ children, compId, animations, ...props }: P & Pick<ViewProps, 'animations'>): LayoutNode => {
    if (props.var) props.name ??= props.var;
    const node: LayoutNode = { type: type as string, props };
    const child = flat(children);
    if (child.length) node.child = child;
    if (compId !== undefined) node.compId = compId;
    if (animations) node.animations = animations;
    return node;
  };
}

/** For a node that is placed by its middle. */
export const centred = { anchorX: 0.5, anchorY: 0.5 };
/** For a text in the middle of its rectangle. */
export const centredText = { align: 'center', valign: 'middle' } as const;

export const Sprite = kind<SpriteProps, engine.Sprite>('Sprite');
export const Box = kind<BoxProps, engine.Box>('Box');
export const View = kind<ViewProps, engine.LayoutView>('View');
export const Image = kind<ImageProps, engine.Picture>('Image');
export const Label = kind<LabelProps, engine.Label>('Label');
export const RichText = kind<RichTextProps, engine.RichText>('HTMLDivElement');
export const TextInput = kind<TextInputProps, engine.TextInput>('TextInput');
export const Button = kind<ButtonProps, engine.Button>('Button');
export const CheckBox = kind<ButtonProps, engine.CheckBox>('CheckBox');
export const ProgressBar = kind<ProgressBarProps, engine.ProgressBar>('ProgressBar');
export const Panel = kind<PanelProps, engine.Panel>('Panel');
export const List = kind<ListProps, engine.List>('List');
export const Tab = kind<TabProps, engine.Tab>('Tab');
export const Pages = kind<PagesProps, engine.Pages>('ViewStack');
export const Skeleton = kind<SkeletonProps, engine.SkeletonPlayer>('SkeletonPlayer');
export const Animation = kind<AnimationProps, engine.FrameAnimation>('Animation');

// The game's own kinds.

export interface ProgressPropProps extends ImageProps {
  /** The name of the child image that is the bar's fill. */
  imgName?: string;
}

export interface ScaleListProps extends CellProps {
  isVertical?: boolean;
  /** The scale of the cell in focus. */
  maxScale?: number;
  /** The place in focus, counted in cells. */
  scaleIndex?: number;
  space?: number;
}

export interface VerticalListProps extends CellProps {
  spaceY?: number;
}

export interface AwardRowProps extends BoxProps {
  /** The side of a cell. */
  cellSize?: number;
  space?: number;
  /** Where the cells stand while they leave room. */
  align?: 'left' | 'center' | 'right';
  /** Names below the cells; they need 36 more of the height, and cells that are 140 apart. */
  showNames?: boolean;
}

export const AwardCells = kind<AwardRowProps, AwardRow>('AwardRow');
export const ProgressProp = kind<ProgressPropProps, ProgressPropNode>('ui.Common.ProgressProp');
export const ScaleList = kind<ScaleListProps, ScaleListNode>('ScaleList');
export const VerticalListEx = kind<VerticalListProps, VerticalListNode>('VerticalListEx');
export const CommonItem = kind<BoxProps, engine.Box>('ui.Package.CommonItemUI');
export const MailItem = kind<BoxProps, engine.Box>('ui.Mail.MailItemUI');
export const RankActivityItem = kind<BoxProps, engine.Box>('ui.Rank.RankActivityItemUI');
export const TreasureHuntItem = kind<BoxProps, engine.Box>('ui.HuntTreasur.TreasureHuntItemUI');
export const DepartDetailRoleItem = kind<BoxProps, engine.Box>('ui.JobAppoinment.DepartDetailRoleItemUI');
export const DepartStructureRoleItem = kind<BoxProps, engine.Box>('ui.JobAppoinment.DepartStructureRoleItemUI');
export const OrderRoleCard = kind<BoxProps, engine.Box>('ui.Order.OrderRoleUICardUI');
