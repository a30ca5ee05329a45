import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import { type Label, type List, type Picture, Rect, type Sprite, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import type { BossInfo } from '../../Boss/BossInfo';
import { PopBossAwardScan } from '../../Boss/View/PopBossAwardScan';
import { showRest, stopRest } from '../../Boss/View/sides/showRest';
import { numberedChildren } from '../../Common/nodes/numberedChildren';
import { config } from '../../Config/ConfigManager';
import { itemIn } from '../../Package/View/itemIn';
import { clonePart } from './clonePart';

/** An island of the map, and above it the card of the boss who holds it. */
export class IslandItem {
  readonly nodeItem = clonePart('landItem');
  readonly img_island: Picture = this.nodeItem.findChild('img_island');
  readonly box_bossInfo = clonePart('landInfoItem');
  readonly txt_leftTime: Label = this.box_bossInfo.findChild('txt_leftTime');
  readonly awardList: List<number[], Sprite> = this.box_bossInfo.findChild('awardList');
  bossInfo: BossInfo | null = null;
  /** What ships sail around. Null while the island is hidden. */
  rect: Rect | null = null;

  constructor(
    readonly parentNode: Sprite,
    uiNode: Sprite,
    onClick: (island: IslandItem) => void,
  ) {
    parentNode.addChild(this.nodeItem);
    for (const slot of numberedChildren(this.nodeItem, 'shipNode', 0)) slot.findChild('img_ship').scaleX *= -1;
    set(uiNode.addChild(this.box_bossInfo), { x: parentNode.x, y: parentNode.y - 206 });
    BaseItemRender.setListHandler(this.awardList, (cell, award) => {
      itemIn(cell, 0.45).setDataByArray(award);
    });
    this.box_bossInfo.findChild<Sprite>('btn_scan').on('click', this, this.onScanClick);
    for (const node of [this.img_island, this.box_bossInfo.findChild<Sprite>('img_card')]) {
      node.on('click', this, onClick, [this]);
    }
    this.setData(null);
  }

  /** Without a boss, or for one whose island the tables lack, there is open sea. */
  setData(bossInfo: BossInfo | null) {
    const { parentNode, box_bossInfo: card } = this;
    const cfg = bossInfo?.cfg;
    const island = cfg && config().GetConfigByIdAync('BossIsland', cfg.island);
    this.bossInfo = bossInfo;
    this.rect = null;
    this.nodeItem.visible = card.visible = !!island;
    if (!island) return this.clear();
    const [dx, dy, width, height] = island.rect;
    this.rect = new Rect(parentNode.x + dx, parentNode.y + dy, width, height);
    card.findChild<Label>('txt_name').text = cfg.name;
    card.findChild<Label>('txt_level').text = `(${cfg.level}级)`;
    loadPicture(card.findChild('img_head'), cfg.headIcon);
    loadPicture(this.img_island, island.res);
    this.awardList.array = cfg.dropTypeIds.slice(0, 4);
    showRest(bossInfo, this.txt_leftTime, card.findChild('img_idle'));
  }

  clear() {
    stopRest(this.txt_leftTime);
  }

  private onScanClick() {
    views().popView(PopBossAwardScan, this.bossInfo?.cfg?.dropTypeIds ?? []);
  }
}
