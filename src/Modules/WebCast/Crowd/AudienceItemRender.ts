/*
 * Fills one row of the guest list from a guest's data and the row's place.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Box, Label, Picture } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type { p_live_guest } from '../../Net/Proto';

type GuestCell = Box & { headImg: Picture } & Record<'nameTxt' | 'lvTxt' | 'rankTxt' | 'contributeTxt', Label>;

/** A row of the list of all guests. */
export class AudienceItemRender extends BaseItemRender<GuestCell> {
  SetData({ head, name, level }: p_live_guest, index: number) {
    const { headImg, nameTxt, lvTxt, rankTxt, contributeTxt } = this.nodeItem;
    loadPicture(headImg, head);
    nameTxt.text = name;
    lvTxt.text = `Lv.${level}`;
    // The rank is just the place counted from 1, so the list must be handed over already in order.
    rankTxt.text = index + 1;
    contributeTxt.text = '亲密度：0';
  }
}
