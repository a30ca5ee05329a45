import type { Award, Cost, Flag, IdOf, Markup, Picture, Price } from './shapes';

// Items, shops and payment

export interface goods {
  id: number;
  name: string;
  /** Goods type */
  type: number;
  color: number;
  icon: Picture;
  desc: string;
  /** Instead of desc */
  htmlDes?: Markup;
  /** Bag tab: item, material, equipment, card fragment, wealth-god component, gift */
  menuType: 1 | 2 | 3 | 4 | 5 | 6;
  /** 0 = listed in the bag */
  filter: Flag;
  useType: number;
  quickUse: Flag;
  level_min: number;
  /** 5 recycled to dust, 7 fashion */
  kind?: number;
  cost?: Price[];
  param?: Cost[] | number[];
  goTo?: IdOf<'FuncLink'>;
  /** "[1,2]" FuncLink ids: where to get it */
  link?: string;
  powerNum?: number;
  sex_type: 0 | 1 | 2;
  /** How many the dialog offers first; without it, all that can be used at once */
  useNum?: number;
  pieceAttch?: IdOf<'card'>;
  /** Dust for one */
  sell_price?: number;
  marketType?: number;
  marketPrice?: number;
}

export interface goods_compound {
  /** Key: the material */
  meta_id: IdOf<'goods'>;
  count: number;
  item_id: IdOf<'goods'>;
  needs: Price[];
  showRedPoint: Flag;
}

export interface Package_TipBtns {
  id: number;
  type: number;
  name: string;
  unlockLv: number;
  /** Where the button shows: 1 worn, 2 bound, 3 unbound goods */
  tipViews: number[];
}

export interface shop {
  /** Id of the entry that the server sends */
  id: number;
  shop_id: number;
  id_boy: IdOf<'goods'>;
  /** Goods sold */
  id_girl: IdOf<'goods'>;
  type: number;
  amount: number;
  price_type: number;
  price: number;
  original_cost: number;
  /** How often it can be bought a day; below 0 without a limit */
  daily_cnt: number;
  /** The same for a week, and for good */
  weekly_cnt?: number;
  total_cnt?: number;
  server_cnt: number;
}

export interface pay {
  id: number;
  /** 1 mall pack, 2 daily pack */
  type: 1 | 2;
  name: string;
  description: string;
  firstDesc: string;
  rmb: number;
  rate: number;
  coinName: string;
  payId: string;
  priceTag: string;
  picture: Picture;
  icon: Picture;
  awards: Award[];
}

export interface buying_times {
  /** N-th purchase of the day */
  id: number;
  energy_buycost: Price[];
  energy_add: number;
  doll_buyCost: Price[];
  /** [row of live_type, price] */
  live: [number, Price[]][];
  /** [type of contest, price] */
  match: [number, Price[]][];
}

export interface client_award {
  id: number;
  max_times: number;
  awards: Award[];
}
