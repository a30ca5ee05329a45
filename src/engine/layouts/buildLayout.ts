import { Sprite } from '../nodes/Sprite';
import { type LayoutAnimation, Timeline } from './Timeline';

/** The description of a node and all below it. Building never writes to it. */
export interface LayoutNode {
  type: string;
  props: Record<string, any>;
  child?: LayoutNode[];
  /** The node's number for the layout's animations. */
  compId?: number;
  animations?: object[];
}

const kinds = new Map<string, () => new () => Sprite>();
let installed: Record<string, LayoutNode> = {};

/** The layouts of all screens, by path ("Mail/Panel_Mail"). */
export const layouts = {
  install(map: Record<string, LayoutNode>) {
    installed = map;
  },
  get(path: string): LayoutNode {
    return installed[path];
  },
};

/** Names the class of a kind of node. It is given as a function, so that modules may load in any order. */
export function register(name: string, cls: () => new () => Sprite) {
  kinds.set(name, cls);
}

type Members = Record<string, unknown>;

/** One building: the nodes that animations move, and how errors name the layout. */
interface Building {
  owner: object;
  moved: Map<number, Sprite>;
  title: string;
}

/** Props that tell how to build, and aren't the node's. */
const instructions = new Set(['var', 'runtime', 'renderType']);

/**
 * Builds a layout onto an existing node: its properties, children and animations. Each `var`, and each animation under
 * its name, becomes a member of `owner`. What can't be built is left out, with an error line.
 */
export function buildLayout(node: Sprite, layout: string | LayoutNode, owner: object = node): Timeline[] {
  const description = typeof layout === 'string' ? layouts.get(layout) : layout;
  const title = typeof layout === 'string' ? layout : owner.constructor.name;
  if (!description) {
    console.error(`Layout ${title} is missing`);
    return [];
  }
  const building: Building = { owner, moved: new Map(), title };
  fill(node, description, building);
  return ((description.animations ?? []) as LayoutAnimation[]).map(animation => {
    const timeline = new Timeline(animation, node, id => building.moved.get(id));
    give(building, animation.name, timeline);
    return timeline;
  });
}

/** A new node from a description, for cells and copies. It owns the `var`s below it. Null for an unknown kind. */
export function createNode<T extends Sprite = Sprite>(description: LayoutNode): T {
  const node = make(description, description.props.name ?? description.type);
  if (node) buildLayout(node, description);
  return node as T;
}

function make({ type, props }: LayoutNode, title: string): Sprite | null {
  const cls = kinds.get(props.runtime) ?? kinds.get(type);
  if (cls) return new (cls())();
  console.error(`Layout ${title}: unknown kind "${props.runtime ?? type}"`);
  return null;
}

function fill(node: Sprite, { props, child, compId }: LayoutNode, building: Building) {
  for (const key in props) if (!instructions.has(key)) (node as unknown as Members)[key] = props[key];
  if (compId !== undefined) building.moved.set(compId, node);
  for (const description of child ?? []) addTo(node, description, building);
}

function addTo(parent: Sprite, description: LayoutNode, building: Building) {
  const { var: member, renderType } = description.props;
  // What stands in a list is its cell.
  if ('itemRender' in parent) {
    parent.itemRender = description;
    return;
  }
  const node = make(description, building.title);
  if (!node) return;
  fill(node, description, building);
  if (member) give(building, member, node);
  if (renderType === 'mask') parent.mask = node;
  else parent.addChild(node);
}

function give({ owner, title }: Building, member: string, value: Sprite | Timeline) {
  // Building again replaces what an earlier building gave.
  const members = owner as Members;
  const earlier =
    Object.hasOwn(owner, member) && (members[member] instanceof Sprite || members[member] instanceof Timeline);
  if (member in owner && !earlier) console.error(`Layout ${title}: "${member}" is already a member of its screen`);
  else members[member] = value;
}
