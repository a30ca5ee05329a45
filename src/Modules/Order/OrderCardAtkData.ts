import type { card } from '../Config/Tables';
import { orders } from './OrderManager';

/** A card, and when the player got it. */
export class CardIdGetTime {
  constructor(
    readonly cardID: number,
    readonly getTime: number,
  ) {}
}

/** The rhythm in which one employee attacks. Times are milliseconds. */
export class OrderCardAtkData {
  cardID: number;
  atkFreq: number;
  /** When the current period began. */
  preAtkTime: number;
  /** Damage before inspires. */
  atkVal: number;
  /** From the start of an attack to the bullet's launch, and to the hit. */
  atkToBulletTime: number;
  atkToHpTime: number;
  /** The bullet's flight. */
  atkMoveTime: number;
  bulletPath: string;
  /** 1 smoke, 2 orange light, 3 silver light. */
  atkFx: number;

  Init(preAtkTime: number, cardCfg: card) {
    this.cardID = cardCfg.id;
    this.atkFreq = cardCfg.orderAtkFreq;
    this.preAtkTime = Math.floor(preAtkTime);
    this.atkToBulletTime = cardCfg.atkToBulletTime;
    this.atkToHpTime = cardCfg.orderAtkHpTime;
    this.atkMoveTime = cardCfg.orderAtkHpTime - cardCfg.atkToBulletTime;
    this.bulletPath = cardCfg.atkBulletPath;
    this.atkFx = cardCfg.atkFx;
    this.UpdateCardAtkVal();
  }

  /** Without a period she never attacks. */
  CanNextAtk(nowTime: number) {
    return this.atkFreq > 0 && this.preAtkTime + this.atkFreq <= nowTime;
  }

  UpdateCardAtkVal() {
    this.atkVal = orders().GetCardFinalAtkByID(this.cardID);
  }
}
