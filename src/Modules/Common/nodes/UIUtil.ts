import { Debug } from '../../../Common';
import { ImgLoader } from '../../../Core/Loader/ImgLoader';
import { type Box, call, type List, type Panel, Picture, type Sprite, set, type TapEvent } from '../../../engine';

/** Finds the nodes of a layout by name, and does what all screens do with theirs. */
export class UIUtil {
  /** Of nodes with the same name, the last one. */
  childList: Record<string, Sprite> = Object.create(null);

  constructor(
    readonly root: Sprite,
    alert = true,
  ) {
    this.index(root, alert);
  }

  static get(ui: Sprite, alert = true): UIUtil {
    return new UIUtil(ui, alert);
  }

  get<T extends Sprite = Sprite>(name: string): T {
    return (this.childList[name] ?? null) as T;
  }

  setFun<C>(name: string, caller: C, fun: (this: C, e: TapEvent) => void): Sprite {
    return this.get<Sprite>(name).on('click', caller, fun);
  }

  private index(node: Sprite, alert: boolean) {
    for (const child of node.children) {
      if (alert && child.name && child.name in this.childList) {
        Debug.logError(`警告：ui重名${child.name}`);
        Debug.logError(child.name);
      }
      this.childList[child.name] = child;
      this.index(child, alert);
    }
  }

  /** All nodes below, children before their parents. */
  static GetChilds(node: Sprite, getSelf = true): Sprite[] {
    const childs = node.children.flatMap(child => UIUtil.GetChilds(child));
    return getSelf ? [...childs, node] : childs;
  }

  /** Ends a node with all below it. */
  static ReleaseNode(node: Sprite) {
    for (const each of UIUtil.GetChilds(node)) call(() => each.onDispose?.());
    node.destroy();
  }

  static ReleaseNodeChilds(node: Sprite) {
    for (const each of UIUtil.GetChilds(node, false)) {
      call(() => each.onDispose?.());
      each.destroy();
    }
  }

  /** Puts the visible children of a box in a row, each as large as the first: 1 left, 3 right, else centred. */
  static BoxAutoLayout(box: Box | null, distance = 0, align = 2) {
    if (!box?.children.length) return;
    const { width, height } = box.children[0];
    const shown = box.children.filter(child => child.visible);
    const free = box.width - shown.length * width - (shown.length - 1) * distance;
    const start = align === 1 ? 0 : align === 3 ? free : free / 2;
    shown.forEach((child, i) => {
      child.x = start + i * (width + distance);
      child.y = (box.height - height) / 2;
    });
  }

  /** Lets a panel or list scroll sideways without a bar to see. */
  static HidehScrollBar(box: Panel | List | null) {
    if (!box) return;
    box.hScrollBarSkin = ImgLoader.HScrollBarSkin;
    box.hScrollBar.visible = false;
  }

  /** The same up and down. */
  static HidevScrollBar(box: Panel | List | null) {
    if (!box) return;
    box.vScrollBarSkin = ImgLoader.VScrollBarSkin;
    box.vScrollBar.visible = false;
  }

  static addRedPoint(parent: Sprite | null, x = 0, y = 0): Picture {
    const point = set(new Picture('Common/common_042.png'), { x, y });
    return parent ? parent.addChild(point) : point;
  }
}
