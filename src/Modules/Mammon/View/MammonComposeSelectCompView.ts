/*
 * Shows the components handed over by the caller and gives the chosen one back through
 * `selectHandler`. It does no filtering of its own, so the caller decides what fits the recipe.
 * Closing by the button or the background calls no handler, which means that nothing was chosen.
 */
import { type Box, type Label, type List, set } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { kindOf, type MammonComponent } from '../records';
import { addCell, showLevel } from './pieces';

/** The components that a recipe would take. */
export class MammonComposeSelectCompView extends ui.Mammon.Panel_SelectComposeCompUI {
  declare compList: List<MammonComponent, Box>;
  declare private selectHandler: (comp: MammonComponent) => void;

  override onInit(comps: MammonComponent[], selectHandler: (comp: MammonComponent) => void) {
    this.selectHandler = selectHandler;
    for (const way of [this.btnClose, this.imgBg]) way.on('click', this, this.close, [true]);
    BaseItemRender.setListHandler(this.compList, (cell, comp) => this.drawRow(cell, comp));
    this.compList.array = comps;
    this.emptySign.visible = comps.length === 0;
  }

  private drawRow(cell: Box, comp: MammonComponent) {
    // A component whose kind isn't found still gets a row, with an empty name and the colour of
    // quality 0.
    const { name = '', quality = 0 } = kindOf(comp) ?? {};
    scriptOf(cell, () => addCell(cell.findChild('iconContainer'))).SetData(comp.cfg_id);
    set(cell.findChild<Label>('textName'), { text: name, color: CommonEnum.chatColor(quality, 1) });
    showLevel(cell, comp.level, '强化等级：');
    cell.on('click', this, this.choose, [comp]);
  }

  private choose(comp: MammonComponent) {
    // Closes before telling the caller, so the handler may go on to open or redraw other views.
    this.close();
    this.selectHandler(comp);
  }
}
