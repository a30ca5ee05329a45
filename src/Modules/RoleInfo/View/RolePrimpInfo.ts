import { ViewUtil } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Box, type Picture, type Sprite, set } from '../../../engine';
import * as ui from '../../../ui';
import { config } from '../../Config/ConfigManager';

/** The kinds of dresses that show: bed, toy, curtain and wall picture. */
const shown = [2, 3, 4, 5];

/** A small picture of how someone's live room is dressed. */
export class RolePrimpInfo {
  readonly primpInfo: Box;
  /** The dresses in use, by kind - 1; 0 for none. */
  primpData: number[] = [];

  constructor(
    readonly root: Sprite,
    x: number,
    y: number,
  ) {
    const copy = ViewUtil.CloneViewComp<Box>(ui.WebCastActivity.WebCastActivityItemUI, 'rolePrimpInfo');
    this.primpInfo = root.addChild(set(copy, { x, y, name: 'primpInfo' }));
  }

  updatePrimp(ids: number[]) {
    this.primpData = ids;
    for (const type of shown) this.setPrimpView(type);
  }

  /** A dress that is missing leaves the picture as it was. */
  setPrimpView(type: number) {
    const id = this.primpData[type - 1];
    if (!id) return console.log(`装扮部位${type - 1}不存在！`);
    const row = config().GetConfigByIdAync('live_dress', id);
    if (!row) return;
    const icon: Picture = this.primpInfo.findChild(`primp${type}/icon`);
    loadPicture(icon, row.image);
    [icon.x, icon.y] = row.minPos[0];
  }

  setPrimpScale(scale: number) {
    this.primpInfo.scaleX = this.primpInfo.scaleY = scale;
  }

  /** Shows the person that the caller has added, or else the picture for nobody. */
  setPrimpVisible(value: boolean) {
    const [role, background] = ['roleImage', 'bgImage'].map(name => this.primpInfo.findChild(name));
    if (role) role.visible = value;
    if (background) background.visible = !value;
  }
}
