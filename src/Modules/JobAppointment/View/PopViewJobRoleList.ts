/*
 * Lists the cards that may take a post and asks for the appointment of the one picked. Opening
 * keeps the post's index in a static field, the department comes from DepartStructureView, and
 * showing builds the rows from both. A row gets its card, its fitness and the view itself, so that
 * a press can send the request and close the view.
 */
import { getInstance } from '../../../Common';
import { set } from '../../../engine';
import * as ui from '../../../ui';
import { CustomListBase, CustomListItem } from '../../Common/lists/CustomListBase';
import type { p_card } from '../../Net/Proto';
import { bag } from '../../Package/PackageManager';
import { company } from '../JobAppointManager';
import { JobAppointModel } from '../JobAppointModel';
import { DepartStructureView } from './DepartStructureView';
import { bonusOf, cardRow, nameOf, showFace, showPost } from './staff';

type Cell = ui.JobAppoinment.PopViewJobRoleListUI.ListCardRoles;

interface ListJobRoleData {
  card: p_card;
  /** Her manage level is enough for the post. */
  isFit: boolean;
  view: PopViewJobRoleList;
}

const levelColors = { fit: '#ffe184', unfit: '#ff8aa0' };

const qualityOf = ({ id }: p_card) => cardRow(id)?.quality ?? 0;
/**
 * A later key counts when the difference before it is 0: of two cards at manage level 5, quality 4
 * comes before quality 3, and at equal quality the higher id leads.
 */
const bestManagerFirst = (a: p_card, b: p_card) => b.mng_lv - a.mng_lv || qualityOf(b) - qualityOf(a) || b.id - a.id;

/** Who is to take a post. Whether she may, the server judges. */
export class PopViewJobRoleList extends ui.JobAppoinment.PopViewJobRoleListUI {
  static postIndex = 0;
  /** Who held the post when this opened; 0 for nobody. */
  static postRoleId = 0;

  private _listRoles: CustomListBase<ListJobRoleItem>;

  override onInit(postIndex: number, postRoleId: number) {
    set(PopViewJobRoleList, { postIndex, postRoleId });
    this._listRoles = new CustomListBase(this.ListCardRoles, ListJobRoleItem, false, '');
    this.BtnClose.on('click', this, this.close, [true]);
  }

  override onShow() {
    this.UpdateView();
  }

  UpdateView() {
    const { departType } = DepartStructureView;
    const post = company().GetDepartPostCfg(departType, PopViewJobRoleList.postIndex);
    const candidates = company().cardsFor(departType).sort(bestManagerFirst);
    // A post without a row or a level demands 0, and the text then names no limit. With a demand
    // of 3, level 3 fits and level 2 does not.
    const demand = post?.mng_lv ?? 0;
    this._listRoles.ListArray = candidates.map(
      (card): ListJobRoleData => ({ card, isFit: card.mng_lv >= demand, view: this }),
    );
    this.empty.visible = !candidates.length;
    this.postName.text = post?.name ?? '';
    this.postDemand.text = demand ? `需要管理等级${demand}级` : '不限管理等级';
  }
}

class ListJobRoleItem extends CustomListItem {
  private cell: Cell;
  private data: ListJobRoleData;

  override Init(cell: Cell) {
    super.Init(cell);
    this.cell = cell;
    // The handlers read `data` at the press, so a cell filled anew acts on the card it shows now.
    cell.btnAppoint.on('click', this, this.onClickAppoint);
    cell.ImgIcon.on('click', this, this.showSource);
  }

  override SetData(data: ListJobRoleData) {
    const { cell } = this;
    const { id, level, mng_lv } = data.card;
    this.data = data;
    showFace(id, cell.ImgIconBg, cell.ImgIcon, cell.imgQuality);
    showPost(id, cell);
    cell.TxtNameLevel.text = `${nameOf(id)}  Lv.${level}`;
    cell.TxtAdminLv.text = mng_lv;
    cell.TxtAdminLv.color = data.isFit ? levelColors.fit : levelColors.unfit;
    cell.txtAddUp.text = bonusOf(mng_lv);
    // Fitness changes only the looks; onClickAppoint does not check it.
    cell.btnAppoint.gray = !data.isFit;
  }

  private onClickAppoint() {
    const { card, view } = this.data;
    const { departType } = DepartStructureView;
    // The list stays open when the model's call returns nothing truthy.
    if (getInstance(JobAppointModel).m_comp_appoint_tos(departType, PopViewJobRoleList.postIndex, card.id))
      view.close();
  }

  private showSource() {
    bag().ShowGoodsFromTip(this.data.card.id);
  }
}
