import { pointer } from '../../../engine';
import * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { m_live_party_award_toc } from '../../Net/Proto';
import { CommonItem } from '../../Package/View/CommonItem';
import { sounds } from '../../Sound/SoundManager';
import { showsAwards } from './showsAwards';

const plain = '#e6e5fe';
const highlight = '#fbf25f';

/** What a party in the live room has brought, and for what. */
export class LiveAwardsView extends showsAwards(ui.TipAlert.LiveAwardsTipUI, () => new CommonItem(true)) {
  /** What has come while it showed other awards. */
  waiting: m_live_party_award_toc[] = [];

  constructor() {
    super();
    this.closeBy(this.close);
  }

  override onShow({ awards, reason }: m_live_party_award_toc) {
    this.liveDetail1.innerHTML = reasonOf(reason?.msg ?? '');
    this.SetAwardData(awards);
    this.startEffects();
    sounds().PlaySound(EnumSoundType.AwardsShow);
  }

  override close() {
    // The next awards show in the same place.
    pointer.endTap();
    this.endEffects();
    const next = this.waiting.shift();
    if (next) return this.onShow(next);
    this.visible = false;
    super.close();
  }
}

/** "完成【100】人派对奖励": the part in brackets stands out. A text of another form isn't shown. */
function reasonOf(text: string) {
  const parts = text.split(/[【】]/);
  if (parts.length !== 3) return '';
  return parts.map((part, i) => GameStringUtil.GetColorString(part, i === 1 ? highlight : plain)).join('');
}
