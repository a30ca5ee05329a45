import type { Box, Label, Picture, Tab } from '../../../engine';
import { CommonEnum } from '../../Common/CommonEnum';
import { MarketType } from '../../Common/enums';
import { FilterSet } from '../enums';
import { noLimit } from '../terms';
import type { PanelMarketView } from './PanelMarketView';

interface BigTab {
  name: string;
  category: MarketType;
  sex?: 1 | 2;
  /** The labels of its sub-tabs; their categories follow its own. */
  kinds: string[];
}

function bigTabs(): BigTab[] {
  const parts = [1, 2, 3, 4, 5, 6, 7, 8].map(part => CommonEnum.equipmentPart2Str[part]);
  return [
    { name: 'tabAll', category: MarketType.ALL, kinds: [] },
    { name: 'tabMaleEquip', category: MarketType.EQUIP, sex: 1, kinds: parts },
    { name: 'tabFemaleEquip', category: MarketType.EQUIP, sex: 2, kinds: parts },
    { name: 'tabShow', category: MarketType.SHOW, kinds: ['豪车皮肤', '角色时装', '知己时装', '直播间装扮'] },
    { name: 'tabGoods', category: MarketType.GOODS, kinds: ['设备养成', '其他'] },
  ];
}

const subTabHeight = 54;

/** The column of categories. The selected one unfolds its kinds, and a second tap folds them away. */
export class MarketNavTab {
  TabBtnList: Picture[] = [];
  detailTab: Tab;
  curSelectIndex = 0;
  btnHeight = 0;
  private readonly tabs = bigTabs();
  /** They fill the corner while the tabs leave it free. */
  private crates: Picture;

  constructor(private readonly screen: PanelMarketView) {}

  InitView(viewBox: Box) {
    this.TabBtnList = this.tabs.map(({ name }) => viewBox.findChild(name));
    for (const node of this.TabBtnList) node.on('click', this, () => this.OnTabBtnClick(node.name));
    this.btnHeight = this.TabBtnList[0].height - 10;
    this.crates = viewBox.findChild('crates');
    this.detailTab = viewBox.findChild('detailTab');
    this.detailTab.selectHandler = index => this.OnViewSwitch(index);
  }

  OnPageShow() {
    this.OnTabBtnClick('tabAll');
  }

  OnTabBtnClick(name: string) {
    const { detailTab, screen } = this;
    const index = this.tabs.findIndex(tab => tab.name === name);
    const { category, sex, kinds } = this.tabs[index];
    const folds = index === this.curSelectIndex && detailTab.visible;
    this.curSelectIndex = index;
    detailTab.selectedIndex = -1;
    detailTab.visible = kinds.length > 0 && !folds;
    detailTab.labels = kinds.join();
    detailTab.height = kinds.length * subTabHeight;
    this.SetTabBtnPos();

    screen.sexFilterVal = sex ?? noLimit;
    screen.SetFilterShow(category === MarketType.EQUIP ? FilterSet.Equipment : FilterSet.Order);
    if (category === MarketType.ALL) screen.SetDefaultSearch();
    screen.OpenGoodsListView(category);
  }

  SetTabBtnPos() {
    const { detailTab, curSelectIndex, btnHeight, TabBtnList } = this;
    const gap = detailTab.visible ? detailTab.height + detailTab.space : 0;
    detailTab.y = (curSelectIndex + 1) * btnHeight;
    this.crates.visible = TabBtnList.length * btnHeight + gap <= this.crates.y;
    TabBtnList.forEach((node, i) => {
      const isOn = i === curSelectIndex;
      node.y = i * btnHeight + (i > curSelectIndex ? gap : 0);
      node.skin = isOn ? 'Market/left_tabs_highlight.png' : 'Market/left_tabs_common.png';
      node.findChild<Label>('tabName').color = isOn ? '#ffffff' : '#7b5cb8';
      node.findChild<Picture>('tabImg').skin = `Market/icon_tabs_00${i + 1 + (isOn ? TabBtnList.length : 0)}.png`;
    });
  }

  private OnViewSwitch(kind: number) {
    if (kind >= 0) this.screen.OpenGoodsListView(this.tabs[this.curSelectIndex].category + kind + 1);
  }
}
