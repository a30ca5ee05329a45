import { getInstance } from '../../../Common';
import type { Box, Button } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type { Opera } from '../../Config/Tables';
import { PlayerModel } from '../../Player/PlayerModel';
import { OperaManager } from '../OperaManager';

/** One of the answers that the player may give. */
export class OperaListItem extends BaseItemRender {
  vo: NonNullable<Opera['options']>[number];
  private _btn: Button;

  constructor(cell: Box) {
    super(cell);
    this._btn = cell.findChild('btn');
    this._btn.on('click', this, () => OperaManager.view?.mayAnswer && this.hd());
  }

  override SetData(option: OperaListItem['vo']) {
    this.vo = option;
    this._btn.label = option[0];
  }

  hd() {
    const [, toIndex, award] = this.vo;
    OperaManager.view?.onNext(toIndex);
    if (award) getInstance(PlayerModel).m_client_award_get_tos(award);
  }
}
