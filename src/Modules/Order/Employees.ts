import { getInstance } from '../../Common';
import { CardManager } from '../Card/CardManager';
import { config } from '../Config/ConfigManager';
import { CardIdGetTime, OrderCardAtkData } from './OrderCardAtkData';
import type { OrderManager } from './OrderManager';

interface Roster {
  /** Newest first. */
  sortCardIds: CardIdGetTime[];
  /** In the same order. */
  cardAtkDatas: OrderCardAtkData[];
}

/** The player's cards as employees. Every card reply changes them, so they are lined up only when somebody looks. */
export class Employees {
  private lined: Roster | null = null;

  constructor(private readonly orders: OrderManager) {
    this.clear();
  }

  get roster(): Roster {
    this.lined ??= this.lineUp();
    return this.lined;
  }

  outdate() {
    this.lined = null;
  }

  clear() {
    this.lined = { sortCardIds: [], cardAtkDatas: [] };
  }

  find(cardID: number) {
    return this.roster.cardAtkDatas.find(attack => attack.cardID === cardID);
  }

  private lineUp(): Roster {
    const roster: Roster = { sortCardIds: [], cardAtkDatas: [] };
    const cards = [...getInstance(CardManager).GetCardList()].sort((a, b) => b.ctime - a.ctime);
    for (const { id, ctime } of cards) {
      const row = config().GetConfigByIdAync('card', id);
      if (!row) continue;
      const attack = new OrderCardAtkData();
      // The first attacks spread over one period.
      attack.Init(this.orders.loop.curTime - row.orderAtkFreq * Math.random(), row);
      roster.sortCardIds.push(new CardIdGetTime(id, ctime));
      roster.cardAtkDatas.push(attack);
    }
    return roster;
  }
}
