import { getInstance } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { Rect } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { TimeUtil } from '../../Common/time/TimeUtil';
import type { billboard } from '../../Config/Tables';
import type { p_occupy_show } from '../../Net/Proto';
import { Figure } from '../../Player/View/Figure';
import { RolePrimpInfo } from '../../RoleInfo/View/RolePrimpInfo';
import { slots } from '../BillboardManager';
import { BillboardModel } from '../BillboardModel';
import { hourlyRate } from '../slots';
import { SlotCountdowns } from './SlotCountdowns';

type Cell = ui.Billboard.Panel_BillboardUI['list1']['cells'][number];

/** How the holder's room lies in each kind of poster. */
const rooms = { big: { y: -50, scale: 1.5 }, small: { y: 0, scale: 1 } };

/** The poster of a slot: its holder in their live room, or an empty stage. */
export class BillboardItemRender extends BaseItemRender<Cell> {
  private row: billboard;
  private figure = new Figure(false);
  private room: RolePrimpInfo;
  private countdowns = new SlotCountdowns(
    this.nodeItem.timer,
    () => this.showCountdowns(),
    () => getInstance(BillboardModel).m_occupy_list_tos([this.row.id]),
  );

  constructor(cell: Cell, [[kind]]: [[keyof typeof rooms]]) {
    super(cell);
    cell.bgImg1.on('click', this, () => slots().getOccupyInfo(this.row.id));
    cell.poster.clip = new Rect(0, 0, cell.poster.width, cell.poster.height);
    this.room = new RolePrimpInfo(cell.primpBox, 0, rooms[kind].y);
    this.room.setPrimpScale(rooms[kind].scale);
    cell.roleSkContainer.addChild(this.figure).setMaskHeight(400);
  }

  SetData(row: billboard) {
    const { labSlot, labCc, bgImg1, bgImg2, imgNo, primpBox, nameBg, roleSkContainer } = this.nodeItem;
    const record = slots().getOccupyShowById(row.id);
    const holder = record?.role_id ? record : null;
    this.row = row;
    loadPicture(bgImg1, row.frame);
    labSlot.text = row.name;
    labCc.text = hourlyRate(row);
    bgImg2.visible = imgNo.visible = !holder;
    primpBox.visible = nameBg.visible = roleSkContainer.visible = !!holder;
    if (holder) this.showHolder(holder);
    else loadPicture(bgImg2, row.bg_image);
    this.countdowns.start(record);
    this.showDot();
  }

  showDot() {
    this.nodeItem.dot.visible = slots().fullSlot === this.row;
  }

  private showHolder({ role_id, name, power, guild, sex, fashion, dresses }: p_occupy_show) {
    const { labName, labRq, labGh } = this.nodeItem;
    labName.text = name;
    labName.color = role_id === Global.role_id ? '#fff08a' : '#ffffff';
    labRq.text = `人气：${power}`;
    labGh.text = guild && `公会：${guild}`;
    this.room.updatePrimp(dresses);
    this.figure.setOtherRoleData(sex, fashion);
  }

  private showCountdowns() {
    const { imgFight, labZdz, timeImg, labTime } = this.nodeItem;
    const { contest, contestText, protection } = this.countdowns;
    imgFight.visible = contest > 0;
    labZdz.text = contestText;
    timeImg.visible = protection > 0;
    labTime.text = TimeUtil.toTime(protection, 2);
  }
}
