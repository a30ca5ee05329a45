/*
 * Opens the settings panel, plainly, with account switching on, or moving on to feedback.
 */
import { icons } from '../../Modules/Common/links/icons';
import { sdk } from '../../Modules/GameSDK/SDKManager';
import { PanelSettingView } from '../../Modules/Setting/View/PanelSettingView';
import { previews, see, touch, touchIcon } from '../preview';

export default previews({
  panel: () => touchIcon(icons.Icon_Setting),

  /** Phones whose shop knows several accounts offer a change. */
  async accounts() {
    // The flag lives on the shared SDK manager: it must be set before the panel opens, and is
    // cleared once the panel is seen.
    sdk().IsSuportSwitchAcc = true;
    await touchIcon(icons.Icon_Setting);
    await see(PanelSettingView);
    sdk().IsSuportSwitchAcc = false;
  },

  async feedback() {
    await touchIcon(icons.Icon_Setting);
    await touch('意见反馈');
  },
});
