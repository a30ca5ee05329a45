/*
 * Puts several shared widgets side by side in one exhibit. The tabs, the icon and the combo list
 * are first filled with sample words and numbers.
 */
import { ComboItemData, ComboList } from '../../Modules/CardFight/CommonUse/ComboList';
import { ExpAddition } from '../../Modules/Common/nodes/ExpAddition';
import { IconNode } from '../../Modules/Common/nodes/IconNode';
import { TabEx } from '../../Modules/Common/tabs/TabEx';
import * as ui from '../../ui';
import { exhibit, previews } from '../preview';

export default previews({
  async parts() {
    const [tabs, icon, field] = [new TabEx(), new IconNode(), new ui.Common.ComboListUI()];
    tabs.labels = ['每日福利', '七日登录', '成长基金', '等级礼包', '兑换码'];
    tabs.selectedIndex = 0;
    tabs.showRedPoint(1, true);
    icon.SetData(1051001, 12);
    const combo = new ComboList(field);
    // The list works on `field`, so it is `field` that goes on exhibit below. Each entry carries
    // its position as value: '今日' has 0 and '本月' has 2.
    combo.SetItemDatas(['今日', '本周', '本月'].map((text, i) => new ComboItemData(text, i)));
    await exhibit(tabs, icon, new ExpAddition(), new ui.Common.btnAnimationUI(), field);
  },
});
