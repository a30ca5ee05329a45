import type { Button, Sprite } from '../../../engine';
import type { MainUI } from '../../Config/Tables';
import { MainUiManager } from '../MainUiManager';

/** The sign above a building. */
export class SceneBtn {
  readonly redPoint: Sprite;

  constructor(
    readonly btn: Button,
    readonly cfg: MainUI,
  ) {
    this.redPoint = btn.findChild('red');
    this.redPoint.visible = false;
  }

  /** A sign is as wide as its name needs. */
  placeRedPoint() {
    this.redPoint.x = this.btn.width - 14;
  }

  isOpen() {
    return MainUiManager.isOpen(this.cfg);
  }

  update() {
    this.btn.visible = this.isOpen();
  }

  get visible() {
    return this.btn.visible;
  }
}
