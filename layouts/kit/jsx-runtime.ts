/** Turns the layouts' TSX into node descriptions: an element is a function of its props. */

export interface LayoutNode {
  type: string;
  props: Record<string, any>;
  child?: LayoutNode[];
  compId?: number;
  animations?: any[];
}

/** What may stand inside an element; lists are flattened, empty places left out. */
export type Children = LayoutNode | Children[] | '' | false | null | undefined;

export namespace JSX {
  export type Element = LayoutNode;
  export interface ElementChildrenAttribute {
    children: unknown;
  }
}

export const jsx = <P>(element: (props: P) => LayoutNode, props: P): LayoutNode => element(props);
export const jsxs = jsx;

/** `<>…</>`: several nodes where one is expected. */
export const Fragment = (props: { children?: Children }) => props.children as LayoutNode;
