/*
 * Lets the player dress one god: the sockets show what he wears, and below a filter by quality,
 * stars and position stands the list of free components. `onShow` keeps the god and then selects a
 * position in the drop-down, whose callback draws the view for the first time. Later redraws come
 * from `EventMammonDataUpdate` or from a changed filter. Putting on goes out as a request through
 * the model and changes nothing here by itself. Leaving by the close button may end in the offer
 * to activate the blessing.
 */
import { bus } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import type { Box, Label } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { icons } from '../../Common/links/icons';
import type { mammon } from '../../Config/Tables';
import { mainUi } from '../../MainUI/MainUiManager';
import { Alert } from '../../TipAlert/Alert';
import { Tips } from '../../TipAlert/Tips';
import { DropListHandler } from '../DropListHandler';
import { MammonManager, temple } from '../MammonManager';
import { isAtLeast, kindOf, type MammonComponent } from '../records';
import { MammonComposeView } from './MammonComposeView';
import { MammonTipView, type TipButton, wornButtons } from './MammonTipView';
import { addCell, model, showGod, showLevel, socketsOf } from './pieces';

interface Offer {
  comp: MammonComponent;
  mammon: mammon;
}

function putOn({ comp, mammon }: Offer) {
  const kind = kindOf(comp);
  // The condition is the one for the component's own position. If the kind is unknown or falls
  // short, the player gets the tip and no request goes out.
  if (kind && isAtLeast(kind, mammon.condition[kind.pos - 1])) model().equip(mammon.id, comp.id);
  else Tips.ShowTip('所选财神设备不满足要求');
}

class ComponentItemRender extends BaseItemRender {
  declare private offer: Offer;
  private readonly cell = addCell(this.nodeItem, 0.8);

  constructor(node: Box) {
    super(node);
    node.on('click', this, this.showTip);
  }

  SetData(offer: Offer) {
    this.offer = offer;
    const { comp, mammon } = offer;
    const kind = kindOf(comp);
    this.cell.SetData(comp.cfg_id);
    showLevel(this.nodeItem, comp.level);
    // The arrow appears only for an activated god, and only where the position is already filled,
    // since `isBetter` is false for an empty one.
    this.nodeItem.findChild('imgUp').visible =
      !!kind && temple().isMammonActivated(mammon.id) && temple().isBetter(mammon.id, kind);
  }

  private showTip() {
    const { offer } = this;
    // 0 stands for nothing to compose, also when the kind isn't found, and leaves out the second
    // button.
    const target = kindOf(offer.comp)?.composeTarget ?? 0;
    const compose = () => views().popView(MammonComposeView, [target, [offer.comp.id]]);
    const buttons: TipButton[] = [{ btnLabel: '穿戴', clickHandler: () => putOn(offer) }];
    if (target > 0) buttons.push({ btnLabel: '合成', clickHandler: compose });
    views().popView(MammonTipView, [offer.comp, buttons]);
  }
}

/** What a god wears, and the free components that he could. A filter of 0 or less lets all through. */
export class EquipMammonView extends ui.Mammon.Panel_EquipMammonUI {
  declare componentList: ListOf<ComponentItemRender>;
  declare private mammon: mammon;
  private selectedPos = 0;
  private selectedQuality = 0;
  private selectedStar = 0;
  private readonly sockets = socketsOf(this, index => this.onBoxClick(index + 1));

  /**
   * The selectors are built before `onShow` has set the god. That works because building one
   * doesn't call its callback, which would read `this.mammon`.
   */
  readonly qualityDropList = new DropListHandler(
    this.filterBox0,
    ['全部品质', '绿', '蓝', '紫', '橙', '红', '粉'],
    index => {
      // The index serves directly as the quality, so the order of the labels matters: 0 is all, 1
      // the first colour.
      this.selectedQuality = index;
      this.updateList();
    },
  );
  readonly starDropList = new DropListHandler(this.filterBox1, ['全部星级', '1星', '3星', '5星'], index => {
    // Turns the index into stars: 1, 2 and 3 become 1, 3 and 5. The first entry becomes -1, which
    // the filter treats as all.
    this.selectedStar = 2 * index - 1;
    this.updateList();
  });
  readonly posDropList = new DropListHandler(
    this.filterBox2,
    ['全部部位', ...MammonManager.MAMMON_POS_NAMES],
    index => {
      this.selectedPos = index;
      this.updateView();
    },
  );

  override onInit(_god: mammon, _pos?: number) {
    BaseItemRender.setListHandler(this.componentList, ComponentItemRender);
    this.btnClose.on('click', this, this.leave);
    this.btnGetComps.on('click', this, this.goForMore);
  }

  override onShow(god: mammon, pos = 0) {
    this.mammon = god;
    bus().on(MammonManager.EventMammonDataUpdate, this, this.updateView);
    // The god must be set before this line, as the callback runs `updateView` at once. Position 0
    // shows all positions.
    this.posDropList.setSelected(pos);
  }

  private updateView() {
    for (const [i, socket] of this.sockets.entries()) {
      socket.mark('textHint', !socket.wear(this.mammon, i + 1));
      socket.mark('imgSelected', i + 1 === this.selectedPos);
      socket.box.findChild<Label>('textHint').text = this.mammon.defaultHint[i];
    }
    this.updateList();
    showGod(this.mammon, this.imgBase, this.imgIcon, this.imgName);
  }

  private updateList() {
    const wanted = [this.selectedQuality, this.selectedStar, this.selectedPos];
    const passes = (comp: MammonComponent) => {
      const kind = kindOf(comp);
      // All three must pass. Wanted [3, -1, 2] lets through quality 3 at position 2 with any
      // stars. A component whose kind isn't found is left out whatever the filters say.
      return kind && [kind.quality, kind.star, kind.pos].every((value, i) => wanted[i] <= 0 || wanted[i] === value);
    };
    const comps = temple().getAvailableComponents().filter(passes);
    this.componentList.array = comps.map(comp => ({ comp, mammon: this.mammon }));
    this.emptySign.visible = comps.length === 0;
  }

  private onBoxClick(pos: number) {
    const comp = temple().getMammonComponentByPos(this.mammon.id, pos);
    // A filled socket shows its component; an empty one narrows the list to what could go there.
    if (comp) views().popView(MammonTipView, [comp, wornButtons(comp)]);
    else this.posDropList.setSelected(pos);
  }

  private leave() {
    const { id } = this.mammon;
    this.close();
    // Asks only if the blessing could start now: a slot is free, the god isn't activated yet and
    // wears all his components.
    if (!temple().canActivate(id)) return;
    Alert.ShowAlert('是否即刻激活财神庇佑？', () => model().activate(id), '激活庇佑', null, '暂不激活');
  }

  /**
   * Doesn't pass through `leave`, so the offer to activate isn't made on this way out.
   */
  private goForMore() {
    views().closeAllViews();
    mainUi().OnClickIcon(icons.Icon_CrossService);
  }
}
