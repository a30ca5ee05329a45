import { type Picture, pointer, type Sprite } from '../../../engine';
import { icons } from '../../Common/links/icons';
import { mainUi } from '../../MainUI/MainUiManager';

export enum Advice {
  AdvanceCard = 1,
  StarCard = 2,
  LevelCard = 3,
  LevelSoulMate = 4,
}

const advices: Record<Advice, [picture: string, feature: string]> = {
  [Advice.AdvanceCard]: ['PVENew/fail_icon_kpsz.png', icons.Icon_Card],
  [Advice.StarCard]: ['PVENew/fail_icon_kpsx.png', icons.Icon_Card],
  [Advice.LevelCard]: ['PVENew/fail_icon_kpsj.png', icons.Icon_Card],
  [Advice.LevelSoulMate]: ['PVENew/fail_icon_hysj.png', icons.Icon_SoulMate],
};

/** A way to grow stronger, offered after a lost fight. */
export class FailupItem {
  constructor(
    box: Sprite,
    private advice: Advice,
    private whenTaken: () => void,
  ) {
    const icon: Picture = box.findChild('Icon');
    icon.skin = advices[advice][0];
    box.on('click', this, this.take);
  }

  private take() {
    // Whoever taps on after the fight has not read it yet.
    if (pointer.isBlind) return;
    mainUi().OnClickIcon(advices[this.advice][1]);
    this.whenTaken();
  }
}
