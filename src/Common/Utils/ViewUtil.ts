import { createNode, type LayoutNode, layouts, type Sprite } from '../../engine';

/** A screen class: it carries its layout, or knows its path. */
interface Laid {
  uiView?: LayoutNode;
  UiPath?: string;
}

/** Finds parts of layouts by name, and makes copies of them. */
export class ViewUtil {
  /** The first one, depth first; the given node itself doesn't count. */
  static getItemRenderByName(uiView: LayoutNode | null | undefined, name: string): LayoutNode | null {
    for (const child of uiView?.child ?? []) {
      const found = child.props?.name == name ? child : ViewUtil.getItemRenderByName(child, name);
      if (found) return found;
    }
    return null;
  }

  static cloneComponent<T extends Sprite = Sprite>(uiView: LayoutNode | null | undefined, name: string): T {
    const part = ViewUtil.getItemRenderByName(uiView, name);
    return (part && createNode(part)) as T;
  }

  static GetCompByName(view: Laid, compName: string): LayoutNode | null {
    return ViewUtil.getItemRenderByName(layoutOf(view), compName);
  }

  /** A new node from a part of a screen's layout, or null. */
  static CloneViewComp<T extends Sprite = Sprite>(view: Laid, compName: string): T {
    return ViewUtil.cloneComponent(layoutOf(view), compName);
  }
}

const layoutOf = ({ uiView, UiPath }: Laid) => uiView ?? (UiPath ? layouts.get(UiPath) : null);
