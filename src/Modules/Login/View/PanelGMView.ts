/*
 * Fills a list with the names of the offered commands and runs whatever stands in the input, by
 * button or by enter key. Each cell is served by a GMItem, which gets the name and the input
 * field. Running goes through `execute`, which decides between client and server.
 */
import type { List } from '../../../engine';
import { BaseItemRender, scriptOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import { UIUtil } from '../../Common/nodes/UIUtil';
import { isForDevelopers } from '../developers';
import { execute, offered } from '../gmCommands';
import { GMItem } from './GMItem';

type Cell = ui.Login.Panel_GMUI.list_gm;

/** Commands for developers, to choose or to type. */
export class PanelGMView extends ui.Login.Panel_GMUI {
  static get gmCmdList() {
    return new Map(offered);
  }

  static excute(command: string) {
    execute(command);
  }

  declare list_gm: List<string, Cell>;
  /** The last command that was run from the input. */
  cmdCur = '';

  override onInit() {
    // Closes before anything is wired, so that without the log setting the list stays empty and
    // the button does nothing.
    if (!isForDevelopers()) return this.close();
    UIUtil.HidevScrollBar(this.list_gm);
    BaseItemRender.setListHandler(this.list_gm, (cell, key) => this.updateItem(cell, key));
    this.list_gm.array = [...PanelGMView.gmCmdList.keys()];
    this.btn_excu.on('click', this, this.onBtnExecClick);
    this.ipt_gm.on('enter', this, this.onBtnExecClick);
    this.btn_close.on('click', this, this.closePanel);
    this.btn_close.clickSoundType = EnumSoundType.UISceneBack;
  }

  updateItem(cell: Cell, key: string) {
    // The cell gets only the name; the command behind it is found through gmCmdList, which is why
    // names must be unique.
    scriptOf(cell, () => new GMItem(cell, this.ipt_gm)).SetData(key);
  }

  onBtnExecClick() {
    this.cmdCur = this.ipt_gm.text;
    PanelGMView.excute(this.cmdCur);
  }

  closePanel() {
    this.close();
  }
}
