import { bus, type EventKey } from '../../../Common';
import type { Label, Sprite } from '../../../engine';

/** Drives one node of the card screen: the detail, one of its tabs, or a box. It lives as long as the screen. */
export abstract class CardPart {
  constructor(readonly panelGo: Sprite) {
    // So its listeners end with the screen.
    panelGo.renderScript = this;
  }

  OnEnable() {
    this.panelGo.visible = true;
  }

  ClosePanel() {
    this.panelGo.visible = false;
    bus().offCallers(new Set([this]));
  }

  IsActive(): boolean {
    return this.panelGo.visible;
  }

  /** Listens until it closes. */
  protected listen(method: () => void, ...events: EventKey<unknown[]>[]) {
    for (const event of events) bus().on(event, this, method);
  }

  protected find<T extends Sprite = Sprite>(path: string): T {
    const node = this.panelGo.findChild<T>(path);
    if (!node) throw new Error(`The card screen's "${this.panelGo.name}" has no node "${path}"`);
    return node;
  }

  protected write(path: string, text: string | number, color?: string) {
    const label = this.find<Label>(path);
    label.text = text;
    if (color) label.color = color;
  }

  protected showIf(isShown: boolean, ...paths: string[]) {
    for (const path of paths) this.find(path).visible = isShown;
  }

  protected greyIf(isGrey: boolean, ...paths: string[]) {
    for (const path of paths) this.find(path).gray = isGrey;
  }

  protected onTap(path: string, step: () => void) {
    this.find(path).on('click', this, step);
  }
}
