import * as ui from '../../../ui';
import { PanelBattle } from '../../Battle/View/PanelBattle';
import { EnumSoundType } from '../../Common/enums';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { m_occupy_result_toc } from '../../Net/Proto';
import { sounds } from '../../Sound/SoundManager';
import { coinsIn, slotRow } from '../slots';

const words = (text: string, color = '#829aca') => GameStringUtil.GetColorString(text, color, 30);

/** The slot is won. */
export class BillboardFightSucc extends ui.Billboard.Panel_BillboardWinUI {
  override concludes = () => [PanelBattle];

  override onInit({ area_id, award }: m_occupy_result_toc) {
    this.labTip.innerHTML = [
      words('推荐位争夺成功，恭喜您获得'),
      words(slotRow(area_id)?.name ?? '', '#ffdc66'),
      words('的拥有权，每间隔一段时间可获得金币收益。'),
    ].join('');
    this.labCoin.text = coinsIn(award);
    this.okBtn.on('click', this, this.close, [true]);
  }

  override onShow() {
    this.arrive.play(0, false);
    this.turning.play(0, true);
    sounds().PlaySound(EnumSoundType.StageWin);
  }
}
