import { BaseManager } from '../../Manager/BaseManager';
import { GoodsColor } from '../Common/enums';
import { rowsOf } from '../Config/rowsOf';
import { BanquetType } from './enums';
import { bossSetting } from './lookups';

interface Kind {
  name?: string;
  /** Rows of `BossSetting`. */
  settings?: { openLevel?: number; chances?: number; price?: number };
  /** Goods that add a chance, bring back the boss of the fight, and bring back all bosses. */
  goods?: { chance?: number; boss?: number; banquet?: number };
  dropTip?: string;
}

const kinds: Partial<Record<BanquetType, Kind>> = {
  [BanquetType.normal]: {
    name: '国际晚宴',
    settings: { openLevel: 24, chances: 1, price: 16 },
    goods: { chance: 1001004, boss: 1001010, banquet: 1001009 },
    dropTip: '国际晚宴中\n组队每人获得1份奖励',
  },
  [BanquetType.city]: {
    name: '城市晚宴',
    settings: { openLevel: 25 },
    goods: { banquet: 1001011 },
    dropTip: '城市晚宴中\n组队由归属值最高者获得奖励',
  },
  [BanquetType.guild]: { name: '财团晚宴' },
  [BanquetType.person]: { name: '个人晚宴', settings: { openLevel: 26, chances: 18, price: 19 } },
  [BanquetType.paradiseLand]: {
    name: '天堂岛',
    settings: { chances: 21, price: 22 },
    goods: { boss: 1001008, banquet: 1001007 },
  },
};

/** What the tables say of banquets. Where a kind has no limit, price or item, the answer is null. */
export abstract class BanquetRules extends BaseManager {
  getBanquetNameByType(type: BanquetType) {
    return kinds[type]?.name ?? null;
  }

  getOpenLevel(type: BanquetType) {
    return bossSetting(kinds[type]?.settings?.openLevel) ?? 0;
  }

  getMaxCntByType(type: BanquetType) {
    return bossSetting(kinds[type]?.settings?.chances);
  }

  /** Of one chance, in bound diamonds. */
  getPriceByType(type: BanquetType) {
    return bossSetting(kinds[type]?.settings?.price);
  }

  getMaxBuyCntByVip(type: BanquetType, vipLevel: number) {
    const limits = rowsOf('vip').find(({ level }) => level === vipLevel)?.party_buy;
    return limits?.find(([kind]) => kind === type)?.[1] ?? null;
  }

  getCntItemByType(type: BanquetType) {
    return kinds[type]?.goods?.chance ?? null;
  }

  getBossRefreshItemByType(type: BanquetType) {
    return kinds[type]?.goods?.boss ?? null;
  }

  getBanquetRefreshItemByType(type: BanquetType) {
    return kinds[type]?.goods?.banquet ?? null;
  }

  getDropTip(type: BanquetType) {
    return kinds[type]?.dropTip ?? '';
  }

  getHpBarSkin(isMe = false, isTeam = false) {
    return isMe ? 'Boss/pb_blood_01.png' : isTeam ? 'Boss/pb_blood_03.png' : 'Boss/pb_blood_02.png';
  }

  getNameColor(isMe = false, isTeam = false) {
    return isMe ? '#94e32d' : isTeam ? '#ffef67' : '#ffffff';
  }

  /** A row of `Animation`. */
  getDropEffectByColor(color: GoodsColor) {
    const glows: Record<number, number> = { [GoodsColor.Blue]: 249, [GoodsColor.Orange]: 250, [GoodsColor.Red]: 251 };
    return glows[color] ?? 248;
  }
}
