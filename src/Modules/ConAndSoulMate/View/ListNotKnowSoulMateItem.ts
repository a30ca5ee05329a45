import { getInstance } from '../../../Common';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type * as ui from '../../../ui';
import { FightScoreSlider } from '../../CardFight/CommonUse/FightScoreSlider';
import type { beauty } from '../../Config/Tables';
import { heldOf } from '../../Package/heldOf';
import { bag } from '../../Package/PackageManager';
import { shares } from '../../Share/ShareManager';
import { Tips } from '../../TipAlert/Tips';
import { ConAndSoulModel } from '../ConAndSoulModel';
import type { SoulMateData } from '../SoulMate/SoulMateData';
import { showPicture } from './showing';

type Cell = ui.ConAndSoulMate.SoulMateListViewUI.ListNotKnow;

/** The row of `ShareSetting`. */
const tokenShare = 4;

function tokensOf({ piece }: beauty) {
  const [, goods = 0, needed = 0] = piece[0] ?? [];
  return { goods, needed, held: heldOf(goods) };
}

/** A soul mate who is not befriended yet, with the tokens that it takes. */
export class ListNotKnowSoulMateItem extends BaseItemRender<Cell> {
  private readonly bar = new FightScoreSlider(this.nodeItem.Slider, 'ProgressFront', 200, 15);
  private row: beauty;

  constructor(cell: Cell) {
    super(cell);
    cell.BtnKnow.on('click', this, this.befriend);
    cell.BtnGet.on('click', this, this.showSources);
  }

  SetData({ Cfg, CfgQuality }: SoulMateData) {
    const cell = this.nodeItem;
    const { held, needed } = tokensOf(Cfg);
    const isEnough = held >= needed;
    this.row = Cfg;
    cell.TextName.text = Cfg.name;
    cell.TextDes.text = Cfg.des;
    cell.TextPieceCount1.text = String(held);
    cell.TextPieceCount1.color = isEnough ? '#28df87' : '#de263f';
    cell.TextPieceCount1.stroke = isEnough ? 0 : 5;
    cell.TextPieceCount2.text = `/${needed}`;
    cell.ImageRedPoint.visible = isEnough;
    cell.BtnKnow.visible = isEnough || shares().checkShareOpenById(tokenShare);
    cell.BtnGet.visible = !cell.BtnKnow.visible;
    this.bar.MaxNum = needed;
    this.bar.Num = held;
    showPicture(cell.Bg, CfgQuality?.listBgPath);
    showPicture(cell.ImageIcon, Cfg.icon);
  }

  private befriend() {
    const { held, needed } = tokensOf(this.row);
    if (held < needed) Tips.ShowTip('碎片不足');
    else getInstance(ConAndSoulModel).BeautyComposeTos(this.row.id);
  }

  private showSources() {
    bag().ShowGoodsFromTip(tokensOf(this.row).goods);
  }
}
