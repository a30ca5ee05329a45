import { StringUtil } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import * as ui from '../../../ui';
import { Sex } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { config } from '../../Config/ConfigManager';
import { growth } from '../../GrowSys/GrowSysManager';

/** Asks for the body of the chosen role instead of a fashion. */
const undressed = -1;

/** A role in full figure, in the fashion it wears. */
export class Figure extends ui.Player.FigureUI {
  /** The name of the picture. */
  bodyRes = '';

  constructor(self = true) {
    super();
    if (self && Global.role_base) this.setRoleData();
  }

  /** What is left out is the player's own. */
  setRoleData(heroId = 0, sex = 0, fashion = 0) {
    const { role_base } = Global;
    if (fashion === undressed) {
      const row = config().GetConfigByIdAync('CreateRole', heroId || role_base.hero_id);
      this.setData(row?.fashion ?? '');
    } else this.setOtherRoleData(sex || role_base.sex, fashion || growth().curFashionId);
  }

  setOtherRoleData(sex: number, fashion: number) {
    const row = config().GetConfigByIdAync('fashion', fashion, 'id', false);
    if (!row) console.warn(`找不到时装id：${fashion}`);
    const isMan = sex === Sex.man;
    if (row) this.setData(isMan ? row.manFigure : row.girlFigure);
    else this.setData(isMan ? 'boyBody_1001' : 'girlBody_1001');
  }

  update() {
    this.setRoleData();
  }

  updateByRenown(_cfg?: unknown) {
    this.update();
  }

  /** Shows the figure down to here only. */
  setMaskHeight(height: number) {
    this.maskImg.height = height;
    this.body.mask = this.maskImg;
  }

  private setData(body: string) {
    if (!body || body === this.bodyRes) return;
    this.bodyRes = body;
    loadPicture(this.body, StringUtil.format('res/Image/Role/{0}.png', body));
  }
}
