import { icons } from '../../Modules/Common/links/icons';
import { previews, touch, touchIcon } from '../preview';

export default previews({
  panel: () => touchIcon(icons.Icon_Setting),

  async feedback() {
    await touchIcon(icons.Icon_Setting);
    await touch('意见反馈');
  },
});
