/*
 * Shows the card of one component: name, picture, score, level, effects and description, with a
 * row of buttons below. The opener supplies the buttons as labels with handlers, so the card
 * itself doesn't know what they do. `refresh` fills the card when it opens and again whenever the
 * suit event arrives. The two text sections are created once and stacked anew each time, because
 * their heights depend on the text.
 */
import { bus, ViewUtil } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import { type Box, type Button, type List, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { describeEffect } from '../../Common/texts/describeEffect';
import { EquipmentManager } from '../../Equipment/EquipmentManager';
import { TipAttr } from '../../Equipment/View/TipAttr';
import { temple } from '../MammonManager';
import { kindOf, type MammonComponent } from '../records';
import { MammonStrengthView } from './MammonStrengthView';
import { addCell, model } from './pieces';

/**
 * The handler gets no arguments, so whatever it needs, such as the component, must be bound in its
 * closure.
 */
export interface TipButton {
  btnLabel: string;
  clickHandler: () => void;
}

const firstSectionY = 9;
const sectionGap = 10;
const buttonHeight = 65;

/** What can be done with any component that a god wears. */
export const wornButtons = (comp: MammonComponent): TipButton[] => [
  { btnLabel: '卸下', clickHandler: () => model().equip(0, comp.id) },
  { btnLabel: '强化', clickHandler: () => views().popView(MammonStrengthView, [comp]) },
];

/** The card of a component, with the buttons that its opener brings. */
export class MammonTipView extends ui.Mammon.Panel_MammonComponentTipUI {
  declare btnList: List<TipButton, Box>;
  private readonly cell = addCell(this.itemContainer);
  /**
   * Runs after the base constructor, which must have made `PanelAttr` by then. Both sections get
   * their place only in `refresh`.
   */
  private readonly effects = this.addSection('【基础属性】');
  private readonly description = this.addSection('【设备描述】');

  override onInit(_component: MammonComponent, _buttons?: TipButton[]) {
    this.PanelAttr.vScrollBar.wheel = false;
    this.bg_mask.on('click', this, this.close, [true]);
    BaseItemRender.setListHandler(this.btnList, (cell, { btnLabel, clickHandler }) => {
      const button = cell.findChild<Button>('btn');
      button.label = btnLabel;
      // The button doesn't call the handler itself but hands it to `act`, which closes the card
      // first.
      button.on('click', this, this.act, [clickHandler]);
    });
  }

  override onShow(component: MammonComponent, buttons: TipButton[] = []) {
    // Two buttons make a list 130 high; without any it shrinks to 0.
    this.btnList.height = buttonHeight * buttons.length;
    this.btnList.array = buttons;
    // The listener holds on to the component that the card was opened with, and draws that same
    // one again.
    bus().on(EquipmentManager.EventEquipSuitChange, this, () => this.refresh(component));
    this.refresh(component);
  }

  private act(action: () => void) {
    // The card goes first, since a handler may open another view, as the strengthen button does.
    this.close();
    action();
  }

  private addSection(title: string) {
    const node = ViewUtil.CloneViewComp(ui.Equipment.PopviewWearEquipTipUI, 'AttrItem');
    // The row is cloned from the equipment tip's layout and wrapped, so `TipAttr` can fill and
    // measure it.
    const section = new TipAttr(this.PanelAttr.addChild(node));
    set(section.txtTitle, { text: title, color: '#d8d8eb' });
    section.txtName.color = section.txtVal.color = '#8d97c0';
    section.Show(true);
    return section;
  }

  private refresh(component: MammonComponent) {
    const { effects, description, cell } = this;
    // If the config has no row for the component, the card still opens with quality 1 for colour
    // and frame.
    const { name = '', quality = 1 } = kindOf(component) ?? {};
    set(this.txt_name, { text: name, color: CommonEnum.getColorStr(quality) });
    loadPicture(this.typeImg, `Equipment/pz_${quality}.png`);
    this.txt_power.text = temple().getMammonComponentScore(component);
    this.txt_stageLv.text = component.level;
    cell.SetData(component.cfg_id);
    // `itemCfg` is read only after `SetData` has given the cell its goods.
    if (cell.itemCfg) loadPicture(this.picture, cell.itemCfg.icon);
    effects.showLines(component.effect.map(({ key, value }) => describeEffect(key, value)));
    effects.RootNode.y = firstSectionY;
    description.showLines([[cell.itemCfg?.desc ?? '', '']]);
    // The effects need their lines and position first, as their lower edge is measured here. If
    // they end at 109, the description starts at 119.
    description.RootNode.y = effects.UIDownPosY() + sectionGap;
    this.extent.height = description.UIDownPosY() + sectionGap;
    // The panel must learn of the new height set above.
    this.PanelAttr.refresh();
  }
}
