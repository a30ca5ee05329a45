/*
 * Lets the player pick what to compose. The tabs come from the table of compose types, each a pair
 * of quality and stars, and choosing one fills the second list with the recipes whose product
 * matches that pair. A click on a recipe closes the view and hands the recipe to `selectHandler`;
 * the close button tells nobody.
 */
import { type Box, type Label, type List, type Picture, set } from '../../../engine';
import { BaseItemRender, type ListOf, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { config } from '../../Config/ConfigManager';
import { rowsOf } from '../../Config/rowsOf';
import type { MammonComponent_ComposeType as ComposeType, mammon_compose } from '../../Config/Tables';
import { isExactly } from '../records';
import { addCell, onRowClick } from './pieces';

const tabLooks = {
  chosen: { skin: 'Equipment/equip_btn_01.png', color: '#FFFFFF' },
  other: { skin: 'Equipment/equip_btn_01_1.png', color: '#7d83a3' },
};

class QualityItemRender extends BaseItemRender {
  SetData({ typeCfg, selected }: { typeCfg: ComposeType; selected: boolean }) {
    const { skin, color } = selected ? tabLooks.chosen : tabLooks.other;
    this.nodeItem.findChild<Picture>('imgBg').skin = skin;
    set(this.nodeItem.findChild<Label>('textName'), { text: typeCfg.name, color });
  }
}

/**
 * A recipe shares its id with the component that it makes, so quality and stars are looked up
 * there.
 */
const productOf = ({ id }: mammon_compose) => config().GetConfigByIdAync('mammon_equip', id);

/** All that can be composed, by quality and stars. */
export class MammonComposeSelectTargetView extends ui.Mammon.Panel_SelectComposeTargetUI {
  declare qualityList: ListOf<QualityItemRender>;
  declare compList: List<mammon_compose, Box>;
  declare private selectHandler: (recipe: mammon_compose) => void;
  private readonly targetTypes = rowsOf('MammonComponent_ComposeType');

  override onInit(selectHandler: (recipe: mammon_compose) => void) {
    this.selectHandler = selectHandler;
    this.btnClose.on('click', this, this.close, [true]);
    BaseItemRender.setListHandler(this.qualityList, QualityItemRender);
    onRowClick(this.qualityList, ({ typeCfg }) => this.showType(typeCfg));
    BaseItemRender.setListHandler(this.compList, (cell, recipe) => {
      scriptOf(cell, () => addCell(cell)).SetData(recipe.id, 1, true);
      cell.on('click', this, this.choose, [recipe]);
    });
    // The first tab is open from the start. With an empty table there is nothing to show and both
    // lists stay unfilled.
    if (this.targetTypes.length > 0) this.showType(this.targetTypes[0]);
  }

  private showType(type: ComposeType) {
    // The selected tab is found by identity, so `type` must be one of the objects in
    // `targetTypes`, not a copy. Rows hand back the very object that they were given, which keeps
    // this true for clicks.
    this.qualityList.array = this.targetTypes.map(typeCfg => ({ typeCfg, selected: typeCfg === type }));
    // Both values have to match: a tab for quality 4 and 3 stars leaves out a product of quality 4
    // with 5 stars.
    this.compList.array = rowsOf('mammon_compose').filter(row => isExactly(productOf(row), [type.quality, type.star]));
  }

  private choose(recipe: mammon_compose) {
    this.close();
    this.selectHandler(recipe);
  }
}
