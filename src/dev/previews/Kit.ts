import type { PageHud } from '../../../layouts/kit';
import { BaseView } from '../../Core/View/BaseView';
import { TopBarType } from '../../Modules/UIUpPanel/TopBarType';
import { upperPanel } from '../../Modules/UIUpPanel/UIUpperPanelManager';
import { samplePage } from '../gallery/page';
import { previews, see, views } from '../preview';

class SamplePage extends BaseView {
  static UiRes = ['res/atlas/Common.atlas'];

  override onInit(hud: PageHud) {
    this.addChild(samplePage(hud));
  }
}

/** A full screen under the HUD that it was laid out for. */
const under = (hud: PageHud) => async () => {
  views().openView(SamplePage, [hud]);
  await see(SamplePage);
  const bars = upperPanel();
  bars.ShowUpMonneyUI(hud !== 'none', hud === 'role' ? TopBarType.showRole : TopBarType.showBack);
  bars.ShowBottomSystemBtnUI(hud === 'role');
};

export default previews({ page: under('none'), pageWithMoney: under('money'), pageWithRole: under('role') });
