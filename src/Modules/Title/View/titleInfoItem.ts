import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import type { prestige } from '../../Config/Tables';
import { growth } from '../../GrowSys/GrowSysManager';
import { emblemOf, labelOfEffect, nameOfTitle } from '../titles';
import { TitleItemRender } from './TitleItemRender';

type Cell = ui.Title.Panel_TitlePromotionUI.titleList & { itemList: ListOf<TitleItemRender> };

/** The banner of a title, with what it brings. */
export class titleInfoItem extends BaseItemRender<Cell> {
  constructor(cell: Cell) {
    super(cell);
    BaseItemRender.setListHandler(cell.itemList, TitleItemRender);
  }

  SetData(title: prestige) {
    const cell = this.nodeItem;
    const ahead = title.prestige - Global.role_base.prestige;
    loadPicture(cell.emblem, emblemOf(title));
    cell.titleName.text = nameOfTitle(title);
    cell.hasTitle.visible = ahead < 0;
    cell.nowTitle.visible = ahead === 0;
    cell.arrow1.visible = ahead === 0 && title.prestige < growth().allTitles.length;
    cell.arrow2.visible = ahead === 1;
    cell.attrName.text = title.effects.map(([id]) => labelOfEffect(id)).join('\n');
    cell.attrValue.text = title.effects.map(([, value]) => value).join('\n');
    cell.itemList.array = title.reward;
  }
}
