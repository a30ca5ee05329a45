import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';

/** A building's menu that leads nowhere: its buttons only swallow their taps. */
export class CompanyBtns extends CommonViewObj {
  protected override Init() {
    for (const name of ['BtnDetail', 'BtnLevelUp', 'BtnSpeedUp']) {
      this._rootNode.findChild(name).on('click', this, () => {});
    }
  }
}
