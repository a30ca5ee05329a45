import { bus } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { type Box, type Label, type List, type Picture, type RichText, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { GoodsColor } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { EquipmentManager, equipment } from '../EquipmentManager';
import type { EquipSuitInfo } from '../EquipSuitInfo';

/** The light colour needs a dark plate, and the dark one a light plate. */
const lit = { color: '#22df53', alpha: 1, plate: 'Common/card_dusk.png', mark: 'Common/tick.png' };
const unlit = { color: '#343c4f', alpha: 0.8, plate: 'Common/card_mist.png', mark: 'Common/lock.png' };

const chosenRow = { skin: 'Equipment/equip_btn_01.png', color: '#ffffff' };
const otherRow = { skin: 'Equipment/equip_btn_01_1.png', color: '#4a2c6d' };

/** A suit is pictured by the pieces that have so many stars. */
const shownStar = 3;

/** The suits, stage by stage: their pieces, and what they bring when these are worn together. */
export class MsgUI_EquipSuit extends ui.Equipment.MsgUI_EquipSuitAttrUI {
  declare ListSuitName: List<EquipSuitInfo, Box>;
  declare ListSuitAttr: List<string, Box>;
  private readonly suits = equipment().suitInfos.filter(Boolean);
  private SelectSuit = this.suits.at(0);

  override onInit() {
    this.BtnClose.on('click', this, this.close, [true]);
    BaseItemRender.setListHandler(this.ListSuitName, (row, suit) => this.drawSuit(row, suit));
    BaseItemRender.setListHandler(this.ListSuitAttr, drawLine);
    this.ListSuitName.mouseHandler = (e, index) => {
      if (e.type === 'click') this.choose(this.suits[index]);
    };
  }

  override onShow() {
    bus().on(EquipmentManager.EventEquipSuitChange, this, this.UpdateView);
    this.UpdateView();
  }

  private choose(suit: EquipSuitInfo) {
    this.SelectSuit = suit;
    this.UpdateView();
  }

  private UpdateView() {
    const suit = this.SelectSuit;
    this.ListSuitName.array = this.suits;
    if (!suit?.Cfg) return;
    for (let part = 1; part <= EquipmentManager.SuitEquipMaxCount; part++) this.drawPart(part, suit.Cfg.step);
    this.ListSuitAttr.array = suit.GetAttrHtmlTxts(lit.color, unlit.color);
  }

  private drawSuit(row: Box, suit: EquipSuitInfo) {
    const { skin, color } = suit === this.SelectSuit ? chosenRow : otherRow;
    const text = `${suit.Cfg?.name}  (${suit.PartCount}/${EquipmentManager.SuitEquipMaxCount})`;
    row.findChild<Picture>('Bg').skin = skin;
    set(row.findChild<Label>('TxtName'), { text, color });
  }

  /** Any piece of the stage lights its place, also one that doesn't count for the suit. */
  private drawPart(part: number, stage: number) {
    const piece = equipment()
      .GetComposeTargetEquipAll(GoodsColor.Red, stage, Global.role_base.sex, shownStar, part)
      .at(0);
    const isWorn = equipment().getCurEquipByPart(part)?.step === stage;
    const { color, alpha, plate } = isWorn ? lit : unlit;
    const picture = this.SuitAttr.findChild<Picture>(`ImgPart${part}`);
    set(this.SuitAttr.findChild<Label>(`TxtPart${part}`), { text: piece?.name ?? '', color, alpha });
    this.SuitAttr.findChild<Picture>(`Plate${part}`).skin = plate;
    set(picture, { visible: !!piece, alpha: isWorn ? 1 : 0.6 });
    if (piece) loadPicture(picture, piece.icon);
  }
}

function drawLine(row: Box, line: string) {
  const { plate, mark } = line.includes(lit.color) ? lit : unlit;
  row.findChild<RichText>('TxtAttr').innerHTML = line;
  row.findChild<Picture>('Plate').skin = plate;
  row.findChild<Picture>('Mark').skin = mark;
}
