import * as ui from '../../../ui';
import { heldOf } from '../../Package/heldOf';
import { bag } from '../../Package/PackageManager';
import { CommonItem } from '../../Package/View/CommonItem';
import { Tips } from '../../TipAlert/Tips';
import { energyBottle, energyPerBottle } from '../enums';
import { stages } from '../PVEManager';

/** The row of `goods` that pictures energy. */
const energy = 11;

/** Offers a bottle from the bag before energy is bought. */
export class PVEBuyEnergyView extends ui.PVE.PanelBuyEnergyUI {
  override onInit() {
    this.leftItemNode.addChild(new CommonItem()).setDataByTypeId(energyBottle, 1);
    this.rightItemNode.addChild(new CommonItem()).setDataByTypeId(energy, energyPerBottle);
    this.btn_close.on('click', this, this.close, [true]);
    this.btn_use.on('click', this, this.useBottle);
    this.btn_buy.on('click', this, this.buy);
    this.showBottles();
    this.timer.everyFrames(1, this, this.showBottles);
  }

  private showBottles() {
    this.txt_leftCnt.text = String(heldOf(energyBottle));
  }

  private useBottle() {
    const [stack] = bag().GetPackGoodsByTypeId(energyBottle);
    if (stack?.m_pgoods) bag().UseItem(energyBottle, stack.m_pgoods.id, 1);
    else Tips.ShowTip('体力瓶不足');
  }

  private buy() {
    stages().buyEnergy();
    this.close();
  }
}
