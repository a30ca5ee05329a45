/*
 * Gathers event keys, icons, colours and names in one object, with lookups that turn a type or
 * quality number into a text, colour or picture path. The three spread tables come first, so a
 * later key of the same name replaces an earlier one. Colour lookups go through a dictionary that
 * is built on first use and then shared. The methods reach each other through CommonEnum rather
 * than `this`, so they also work when passed on as plain functions.
 */
import { Dictionary } from '../../Common';
import { eventKeys } from '../../Common/Event/eventKeys';
import { loadPicture } from '../../Core/Loader/ImgLoader';
import type { Picture } from '../../engine';
import { EnumEffectID } from './EnumEffectID';
import { cardSkill, EnumAttrType, GoodsColor, GoodsType, partNames } from './enums';
import { featureEvents } from './featureEvents';
import { icons } from './links/icons';

export { LayerType } from '../../Core/Layer/LayerType';
export * from './EnumEffectID';
export * from './enums';

type ColorPair = [dark: string, light: string];

/** Text colours by quality, for dark and for light backgrounds; -1 is for names of players, 0 for all else. */
const textColors: Record<number, ColorPair> = {
  [GoodsColor.Gray]: ['#ffffff', '#343c4f'],
  [GoodsColor.Green]: ['#16b37a', '#0eae37'],
  [GoodsColor.Blue]: ['#66b2ff', '#098cf0'],
  [GoodsColor.Purple]: ['#d943ff', '#bc47e3'],
  [GoodsColor.Orange]: ['#ffce6f', '#ef7203'],
  [GoodsColor.Red]: ['#fe5970', '#ee0a0a'],
  [GoodsColor.Pink]: ['#ff579e', '#f30abf'],
  [-1]: ['#83db0f', '#2e9500'],
};

/**
 * Gray and the -1 of player names have no entry, so getColorName gives an empty string for them.
 */
const colorNames: Record<number, string> = {
  [GoodsColor.Green]: '绿色',
  [GoodsColor.Blue]: '蓝色',
  [GoodsColor.Purple]: '紫色',
  [GoodsColor.Orange]: '橙色',
  [GoodsColor.Red]: '红色',
  [GoodsColor.Pink]: '粉色',
};

/**
 * Stands in for every type that moneyIcons lacks, gold included. priceIcons has no such fallback
 * and gives an empty path instead.
 */
const goldIcon = 'Common/token_goldcoin.png';
const moneyIcons: Record<number, string> = {
  [GoodsType.BidDiamond]: 'Common/token_diamond_b.png',
  [GoodsType.Diamond]: 'Common/token_diamond.png',
  [GoodsType.Busy_Medal]: 'Common/token_medal.png',
  [GoodsType.SevenScore]: 'res/Image/Package/item7.png',
};

const priceIcons: Record<number, string> = {
  [GoodsType.BidDiamond]: 'Common/token_diamond_b.png',
  [GoodsType.Diamond]: 'Common/token_diamond.png',
  [GoodsType.Gold]: 'Common/icon_gold.png',
};

const moneyNames: Record<number, string> = {
  [GoodsType.BidDiamond]: '绑钻',
  [GoodsType.Diamond]: '钻石',
  [GoodsType.Gold]: '金币',
};

const skillNames: Record<number, string> = {
  [cardSkill.analyze]: '调研能力',
  [cardSkill.design]: '设计能力',
  [cardSkill.product]: '生产能力',
  [cardSkill.market]: '销售能力',
};

const attributeNames: Record<number, string> = {
  [EnumAttrType.ZhiXingLi]: '公司执行力',
  [EnumAttrType.GouTongLi]: '公司沟通力',
  [EnumAttrType.ChuangZaoLi]: '公司创造力',
  [EnumAttrType.FenXiLi]: '公司管理力',
};

/** Names, colours and pictures that all features share. */
export const CommonEnum = {
  ...eventKeys,
  ...featureEvents,
  ...icons,

  // Clips of skeletons.
  Animation_Act: 'act',
  Animation_Cele: 'cele',
  Animation_Idle: 'idle',
  Animation_Walk: 'walk',
  Animation_Work: 'work',

  // What the device remembers for each role.
  Local_Order_AutoInspire: 'Order_AutoInspire',
  Local_Order_AutoStageUp: 'Order_AutoStageUp',

  equipmentPart2Str: ['', ...partNames],
  num2Str: ['零', '一', '二', '三', '四', '五', '六', '七', '八', '九', '十'],

  colorString: null as Dictionary<ColorPair> | null,

  initColor() {
    CommonEnum.colorString ??= Object.entries(textColors).reduce(
      (table, [quality, colors]) => table.set(quality, colors),
      new Dictionary<ColorPair>(),
    );
    return CommonEnum.colorString;
  },

  /** `type` 1: on a dark background. */
  chatColor(color = 0, type = 0): string {
    // A quality without a pair takes the colours of entry 0. For -1, `type` 1 gives '#83db0f' and
    // `type` 0 gives '#2e9500'.
    const [dark, light] = CommonEnum.initColor().get(color) ?? textColors[0];
    return type ? dark : light;
  },

  getColorStr: (color: number) => CommonEnum.chatColor(color, 1),

  /** Recolours a text for a light background, or with `type` 1 for a dark one. */
  changeColorType(str: string, type = 0): string {
    // Each pair is replaced in turn over the whole text, so '#16b37a' becomes '#0eae37', or the
    // reverse with `type` 1. No colour may stand in both columns, or a later pair could change it
    // again. The match is exact: '#FFFFFF' in capitals stays as it is.
    for (const entry of CommonEnum.initColor().getEntrys()) {
      const [dark, light] = entry.getValue();
      str = type ? str.replaceAll(light, dark) : str.replaceAll(dark, light);
    }
    return str;
  },

  getColorName: (color = 0) => colorNames[color] ?? '',

  MoneyImgByType: (type: number) => moneyIcons[type] ?? goldIcon,
  getSkinByPriceType: (type: number) => priceIcons[type] ?? '',
  MoneyCnByType: (type: number) => moneyNames[type] ?? '',

  SetMoneyIcon(img: Picture | null, type: number) {
    if (img) loadPicture(img, CommonEnum.MoneyImgByType(type));
  },

  getCardSkillStr: (type: number) => skillNames[type] ?? '',
  getAttrTypeName: (type: number) => attributeNames[type] ?? '',

  AttrTypeImg(attrType: number): string {
    // The limits are tested in rising order, so the first one that fits wins: 1 and anything below
    // it take the first picture, 2 the second, 3 the third, and higher values an empty path.
    if (attrType <= EnumEffectID.CompZhiXingLi) return 'Common/zhixingli.png';
    if (attrType <= EnumEffectID.CompGouTongLi) return 'Common/goutongli.png';
    if (attrType <= EnumEffectID.CompChuangZaoLi) return 'Common/chuangzaoli.png';
    return '';
  },
};
