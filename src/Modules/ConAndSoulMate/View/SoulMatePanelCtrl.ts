import type { Panel, Sprite } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import { mates } from '../ConAndSoulManager';
import { canPay } from '../lookups';
import type { SoulMateData } from '../SoulMate/SoulMateData';
import { ListHasKnowSoulMateItem } from './ListHasKnowSoulMateItem';
import { ListNotKnowSoulMateItem } from './ListNotKnowSoulMateItem';

const isReady = ({ Cfg }: SoulMateData) => Number(canPay(Cfg.piece[0]));

const byNearness = (a: SoulMateData, b: SoulMateData) =>
  isReady(b) - isReady(a) || b.Cfg.initQuality - a.Cfg.initQuality || a.id - b.id;

/** The two lists of the roster. Each is as high as its entries; the panel scrolls them together. */
export class SoulMatePanelCtrl {
  private readonly friends: ListOf<ListHasKnowSoulMateItem>;
  private readonly strangers: ListOf<ListNotKnowSoulMateItem>;
  private readonly strangersBlock: Sprite;

  constructor(private readonly panel: Panel) {
    this.friends = panel.findChild('HasKnow/ListHasKnow');
    this.strangers = panel.findChild('NotKnow/ListNotKnow');
    this.strangersBlock = panel.findChild('NotKnow');
    BaseItemRender.setListHandler(this.friends, ListHasKnowSoulMateItem);
    BaseItemRender.setListHandler(this.strangers, ListNotKnowSoulMateItem);
    panel.vScrollBar.wheel = false;
  }

  UpdateView() {
    const { befriended, soulMates } = mates();
    this.friends.height = 193 * befriended.length + 10;
    this.friends.array = befriended.map(({ id }) => id);

    const others = soulMates.filter(mate => !mate.HasKnow).sort(byNearness);
    this.strangers.height = 199 * others.length + 40;
    this.strangers.array = others;
    this.strangersBlock.y = this.friends.height + 35;
    this.strangersBlock.visible = others.length > 0;
    this.panel.refresh();
  }
}
