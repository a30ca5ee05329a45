import { getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { p_kvs } from '../../Net/Proto';
import { room } from '../../WebCast/WebCastManager';
import { WebCastModel } from '../../WebCast/WebCastModel';
import { PanelFirePower } from './PanelFirePower';

type Cell = ui.FirePower.Panel_FirePowerUI.roleList;

const run = (text: string, colour = '#ffffff') => GameStringUtil.GetColorString(text, colour, 21);

/** A streamer whose party is running. */
export class FirePowerItem extends BaseItemRender<Cell> {
  private host = 0;

  constructor(cell: Cell) {
    super(cell);
    cell.gotoBtn.on('click', this, this.gotoWebCast);
  }

  override SetData({ key, val }: p_kvs) {
    const name = run(GameStringUtil.HtmlStrDecode(val), '#f6d96f');
    this.host = key;
    this.nodeItem.roleInfo.innerHTML = run('主播') + name + run('正在进行火力全开，活跃飙升！');
  }

  private gotoWebCast() {
    if (this.host === Global.role_id) room().enterWebCastMain();
    else getInstance(WebCastModel).enterWebCastTos(this.host);
    views().closeView2(PanelFirePower);
  }
}
