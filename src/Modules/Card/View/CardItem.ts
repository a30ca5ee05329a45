import { getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { clock } from '../../../engine';
import * as ui from '../../../ui';
import type { card } from '../../Config/Tables';
import type { p_card } from '../../Net/Proto';
import { heldOf } from '../../Package/heldOf';
import { bag } from '../../Package/PackageManager';
import { cards } from '../CardManager';
import { CardModel } from '../CardModel';
import { portrait, type StarList, showPicture, showStars } from './looks';

/** How cards hang on the card screen. */
export const grid = { columns: 3, stepX: 224, stepY: 280, left: 20, top: 10, scale: 1.2 };

/** From SSR on, cards gleam. */
const treasure = 4;

/** After a recruit the others move up; a second tap within so many milliseconds doesn't mean them. */
const settling = 600;

/** A streamer's card: as the player has it, as it waits to be recruited, or as the table tells it. */
export class CardItem extends ui.Card.CardItemUI {
  declare starList: StarList;

  config: card | null = null;
  recruitEnabled = false;
  private changed = 0;

  /** With an index it takes its place in the grid. */
  InitComponent(_ownerName: string, index?: number) {
    this.imgBg.on('click', this, this.OpenCardInfo);
    this.on('click', this, this.tryRecruit);
    if (index === undefined) return;
    this.x = grid.stepX * (index % grid.columns) + grid.left;
    this.y = grid.stepY * Math.floor(index / grid.columns) + grid.top;
    this.scaleX = this.scaleY = grid.scale;
  }

  EnableRecruit() {
    this.recruitEnabled = true;
  }

  SetData(row: card | null) {
    this.showRow(row);
    if (!row) return;
    const own = cards().GetCardInfo(row.id);
    if (own) this.showOwn(row, own);
    else this.showMissing(row);
  }

  /** Shows a streamer as she is when she joins. */
  ShowCfgData(row: card | null) {
    this.showRow(row);
    if (row) this.showGrowth(row, 1, row.star);
  }

  showStar(stars: number) {
    showStars(this.starList, stars, 'Common');
  }

  OpenCardInfo() {
    if (!this.config || !cards().HasGetCard(this.config.id)) return;
    const { id } = this.config;
    if (!cards().PanelCardView?.IsActive()) {
      views().closeAllPopViews();
      return cards().JumpShowCardDetailView(id);
    }
    cards().CardOverView?.SetCardId(id);
    cards().CardOverView?.OnEnable();
  }

  tryRecruit() {
    if (!this.config || clock.now - this.changed < settling) return;
    const { id } = this.config;
    if (this.recruitEnabled && cards().canRecruit(id)) getInstance(CardModel).CardBuyTos(id);
    else if (!cards().HasGetCard(id)) bag().ShowGoodsFromTip(id);
  }

  /** Picture, frame and name, and no marks. */
  private showRow(row: card | null) {
    this.visible = !!row;
    if (!row) return;
    if (this.config && this.config !== row) this.changed = clock.now;
    this.config = row;
    showPicture(this.img, portrait(row.avatar));
    showPicture(this.imgQuality, row.imgQuality2);
    showPicture(this.imgBg, row.cardItemBg);
    this.textName.text = row.name;
    this.jobTxt.text = '';
    const { textLevel, starList, stageBox, shine, imgRedPoint, imgMask, imgRecruit, recruitBox, btnGet } = this;
    for (const mark of [textLevel, starList, stageBox, shine, imgRedPoint, imgMask, imgRecruit, recruitBox, btnGet]) {
      mark.visible = false;
    }
  }

  private showGrowth({ id, quality }: card, level: number, stars: number) {
    this.textLevel.visible = this.starList.visible = true;
    this.shine.visible = quality >= treasure;
    // They don't gleam in step.
    this.shine.rate = 0.8 + (id % 5) / 10;
    this.textLevel.text = `${level}级`;
    this.showStar(stars);
  }

  private showOwn(row: card, { id, level, star, stage }: p_card) {
    this.showGrowth(row, level, star);
    this.stageBox.visible = true;
    this.textStage.text = `+${stage}`;
    this.imgRedPoint.visible = cards().canGrow(id);
  }

  private showMissing({ id, need_list: [[, fragment, needed]] }: card) {
    const canJoin = cards().canRecruit(id);
    this.imgRecruit.visible = canJoin;
    this.imgMask.visible = this.btnGet.visible = !canJoin;
    this.recruitBox.visible = true;
    this.textProgress.text = heldOf(fragment);
    this.textProgress.color = canJoin ? '#fefefe' : '#eb3937';
    this.textRecruitRequire.text = `/${needed}`;
  }
}
