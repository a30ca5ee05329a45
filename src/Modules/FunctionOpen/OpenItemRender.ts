/*
 * Draws one cell of the feature list and handles the taps on it. `SetData` keeps the feature, and
 * the click handlers read its state at the moment of the tap. A claim goes out through
 * `FunctionOpenModel`; the cell changes when the list is refreshed after the reply.
 */
import { getInstance } from '../../Common';
import { loadPicture } from '../../Core/Loader/ImgLoader';
import { type Box, type Label, set } from '../../engine';
import { BaseItemRender } from '../../Manager/BaseItemRender';
import { bag } from '../Package/PackageManager';
import { ItemTip } from '../Package/View/ItemTip';
import type { FunctionOpenData } from './FunctionOpenData';
import { FunctionOpenModel } from './FunctionOpenModel';

const onPurple = { color: '#ffffff', stroke: 5 };
const onPaper = { color: '#4a2f8f', stroke: 0 };

/** A feature with its present. While that waits, a tap anywhere claims it. */
export class OpenItemRender extends BaseItemRender {
  private cfg: FunctionOpenData | null = null;
  private typeId = 0;

  constructor(cell: Box) {
    super(cell);
    // The two handlers test opposite conditions, so a tap on the item picture claims the present
    // or shows the tip, but never both.
    cell.on('click', this, this.onClick);
    cell.findChild('itemImg').on('click', this, this.onImgClick);
  }

  /**
   * Sets each picture, text and flag either way, so nothing remains of a feature that the cell
   * showed before.
   */
  SetData(feature: FunctionOpenData) {
    const cell = this.nodeItem;
    const isOpen = feature.isGet || feature.isGetAward();
    const shutGround = feature.isNextActivate() ? 'FunctionOpen/xgn_1.png' : 'FunctionOpen/xgn_3.png';
    this.cfg = feature;
    this.showPicture('bgImg', isOpen ? 'FunctionOpen/xgn_2.png' : shutGround);
    this.showPicture('iconImg', feature.cfg.icon);
    set(cell.findChild<Label>('nameTxt'), { text: feature.cfg.name, ...(isOpen ? onPurple : onPaper) });
    cell.findChild<Label>('lvTxt').text = feature.conditionText;
    cell.findChild<Label>('lvTxt').color = isOpen ? '#ffffff' : '#ff2020';
    cell.findChild('getImg').visible = feature.isGet;
    cell.findChild('redImg').visible = feature.isGetAward();
    this.showPresent(feature.cfg.items[0] ?? []);
  }

  private showPresent(award: number[]) {
    // Only the last two numbers count: [1, 2001, 50] gives type 2001 and count 50, [2001] gives an
    // empty count, and an empty award gives type 0.
    const [typeId = 0, count = ''] = award.slice(-2);
    const goods = bag().GetGeneralBaseCfg(typeId);
    this.typeId = typeId;
    this.showPicture('itemImg', goods?.icon ?? null);
    this.showPicture('itemBgImg', bag().GetItemBgColor(goods?.color ?? 0));
    this.nodeItem.findChild<Label>('numTxt').text = count;
  }

  private showPicture(name: string, path: string | null) {
    loadPicture(this.nodeItem.findChild(name), path);
  }

  private onClick() {
    if (this.cfg?.isGetAward()) getInstance(FunctionOpenModel).getRewardTos(this.cfg.id);
  }

  private onImgClick() {
    if (!this.cfg?.isGetAward()) ItemTip.showTip(this.typeId);
  }
}
