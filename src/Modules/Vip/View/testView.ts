import { Debug } from '../../../Common';
import { type List, Sprite, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import type { ScaleList } from '../../Common/lists/ScaleList';
import { TabEx } from '../../Common/tabs/TabEx';

type Cell = ui.Vip.testUI.m_list;

interface Entry {
  nameTxt: string;
  index: number;
}

/** A row of `Animation`. */
const effect = 198;
const entryCount = 50;
const maskStep = 0.2;

/** For developers: a shrinking mask, an effect, both kinds of tabs and both kinds of lists. Nothing opens it. */
export class testView extends ui.Vip.testUI {
  declare m_list: List<Entry, Cell>;
  declare panelList: ScaleList<Entry, Cell>;

  /** No effect is playing. */
  isAc = true;
  /** How much of `aaa` its mask `bbb` leaves. */
  index = 1;
  curIndex = 0;
  private readonly bbb = new Sprite();
  private showAni: Animator | null = null;

  constructor() {
    super();
    Debug.Log(this.aaa.width, this.aaa.height);
    this.drawMask();
    this.aaa.mask = this.bbb;
    this.closeBtn.on('click', this, this.close, [true]);
    const tabs = this.tabNode.addChild(new TabEx());
    tabs.labels = ['111', '222', '333', '444', '455', '666'];
    tabs.selectedIndex = 0;
    this.tab_nav.labels = 'Tab_1,Tab_2,Tab_3';
    for (const bar of [tabs, this.tab_nav]) bar.selectHandler = index => this.onSelect(index);
  }

  override onInit() {
    const entries = Array.from({ length: entryCount }, (_, index) => ({ nameTxt: `第${index + 1}个`, index }));
    for (const list of [this.m_list, this.panelList]) {
      BaseItemRender.setListHandler(list, TestItemRender, (index: number) => this.choose(index));
      list.array = entries;
    }
    this.panelList.onSelectIndexChange = index => {
      this.curIndex = index;
      this.panelList.refreshList();
    };
    set(this.m_list.vScrollBar, { springTime: 200, springDistance: 50 });
  }

  onSelect(tab: number) {
    Debug.Log(`-----${tab}------`);
    if (!this.isAc) return Debug.Log('------动画正在播放中------');
    if (this.showAni) this.showAni.play(0, false);
    else this.showAni = this.startEffect();
    this.isAc = false;
    this.index -= maskStep;
    this.drawMask();
    Debug.Log(this.index);
  }

  private choose(index: number) {
    this.curIndex = this.panelList.selectIndex = index;
  }

  private startEffect() {
    const animator = this.spNode.addChild(Animator.showEffectById(effect, false, null, false));
    animator.on('complete', this, () => {
      Debug.Log('-----动画播放完了------');
      this.isAc = true;
    });
    return animator;
  }

  private drawMask() {
    const { width, height } = this.aaa;
    this.bbb.graphics.clear();
    this.bbb.graphics.rect(0, 0, width * Math.max(0, this.index), height, '#ff0000');
  }
}

class TestItemRender extends BaseItemRender<Cell> {
  private index = 0;

  constructor(cell: Cell, [[choose]]: [[(index: number) => void]]) {
    super(cell);
    cell.on('click', this, () => {
      Debug.Log('点击了按钮');
      choose(this.getIndex());
    });
  }

  SetData({ nameTxt, index }: Entry) {
    this.index = index;
    this.nodeItem.txt.text = nameTxt;
  }

  getIndex() {
    return this.index;
  }
}
