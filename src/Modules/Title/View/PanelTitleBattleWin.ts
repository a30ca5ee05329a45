import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { List } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { PanelBattle } from '../../Battle/View/PanelBattle';
import { EnumSoundType } from '../../Common/enums';
import { growth } from '../../GrowSys/GrowSysManager';
import { sounds } from '../../Sound/SoundManager';
import { emblemOf, labelOfEffect, nameOfTitle } from '../titles';
import { TitleItemRender } from './TitleItemRender';

/** The ceremony for a new title. */
export class PanelTitleBattleWin extends ui.Title.Panel_TitleBattleWinUI {
  declare attrList: List<{ before: string; now: number }, ui.Title.Panel_TitleBattleWinUI.attrList>;
  declare itemList: ListOf<TitleItemRender>;

  override concludes = () => [PanelBattle];

  override onInit() {
    this.clickArea.on('click', this, this.close, [true]);
    BaseItemRender.setListHandler(this.itemList, TitleItemRender);
    BaseItemRender.setListHandler(this.attrList, ({ attrPre, attrNow }, { before, now }) => {
      attrPre.text = before;
      attrNow.text = now;
    });
  }

  override onShow(level: number) {
    const title = growth().getRenownCfg(level);
    const former = growth().getRenownCfg(level - 1)?.effects ?? [];
    loadPicture(this.roleImg, growth().getMyFashionBodyUrl());
    this.arrive.play(0, false);
    this.turning.play(0, true);
    sounds().PlaySound(EnumSoundType.StageWin);
    if (!title) return;
    loadPicture(this.emblem, emblemOf(title));
    this.titleName.text = nameOfTitle(title);
    this.attrList.array = title.effects.map(([id, now], i) => ({
      before: labelOfEffect(id) + (former[i]?.[1] ?? 0),
      now,
    }));
    this.itemList.array = title.reward;
  }
}
