import { views } from '../../../Core/View/UIManager';
import type { Box, Label, Picture } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { links } from '../../Common/links/NavigateManager';
import { rowsOf } from '../../Config/rowsOf';
import type { Strengthen } from '../../Config/Tables';
import { adviceOf, columnOf, gradeOf, type LevelColumn, thresholdOf } from '../advice';
import { growth } from '../GrowSysManager';

/** The coach grades the player's fight point, and says where more is to be had. */
export class PanelStrengthen extends ui.GrowSys.Panel_StrengthenUI {
  declare strengList: ListOf<StrengthenItem>;

  override onInit() {
    const column = columnOf(Global.level);
    const { fightPoint } = growth();
    this.closeButton.on('click', this, this.close, [true]);
    this.myPowerNumText.text = String(fightPoint);
    this.sugPowerNumText.text = String(thresholdOf(1, column));
    this.evaNumText.text = gradeOf(fightPoint, column);
    BaseItemRender.setListHandler(this.strengList, StrengthenItem, column);
    this.strengList.array = rowsOf('Strengthen').filter(row => row.isSystem === 1 && row.openLv <= Global.level);
  }
}

class StrengthenItem extends BaseItemRender {
  private readonly column: LevelColumn;
  private link = 0;

  constructor(cell: Box, [[column]]: [[LevelColumn]]) {
    super(cell);
    this.column = column;
    cell.findChild('goButton').on('click', this, this.go);
  }

  SetData(entry: Strengthen) {
    const { goal, progress, isMet } = adviceOf(entry, this.column);
    this.link = entry.goto;
    this.nodeItem.findChild<Picture>('icon').skin = `Strengthen/entry_${entry.id}.png`;
    this.nodeItem.findChild<Label>('desText').text = goal;
    this.nodeItem.findChild<Label>('progressText').text = progress;
    this.nodeItem.findChild('metMark').visible = isMet;
  }

  private go() {
    views().closeView2(PanelStrengthen);
    links().OnLink(this.link);
  }
}
