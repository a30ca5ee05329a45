/*
 * Ties the image paths of the welfare screens to what draws them: functions from the four modules
 * beside it, or words made on the spot with lettering, wordPicture and plate. Single paths stand
 * in one table, and runs of numbered files are added after it through numbered. Numbers in the
 * paths start at 1 while the lists behind them start at 0, so the drawers take one off before they
 * look anything up.
 */
import { lettering, numbered, pictures } from '../declare';
import { wordPicture } from '../fonts';
import { plate } from '../ornaments';
import * as calendar from './Weal/calendar';
import * as diner from './Weal/diner';
import * as presents from './Weal/presents';
import * as showcase from './Weal/showcase';

/**
 * Functions such as presents.hall are handed over uncalled, while lettering and dayButton are
 * called here with their settings. A # in a path stands for the id given to its function: id 3
 * draws showcase.prizes[2]. In the same way day 3 takes the third numeral, and repast_card_004 is
 * listed singly because it belongs to no one meal.
 */
export default pictures(
  {
    'res/Image/Weal/hall.jpg': presents.hall,
    'res/DragonBones/Weal/hostess.sk': presents.hostess,

    'res/Image/Weal/signBanner.jpg': calendar.banner,
    'res/Image/Weal/calendar.png': calendar.sheet,
    'WealNew/signWords.png': lettering('每日签到', 'gold', 72),
    'WealNew/leaf.png': calendar.leaf,
    'WealNew/leafToday.png': calendar.leafToday,
    'WealNew/leafPassed.png': calendar.leafPassed,
    'WealNew/signed.png': calendar.signed,
    'WealNew/double.png': calendar.doubleTag,

    'res/Image/Weal/levelBanner.jpg': presents.levelBanner,
    'WealNew/levelWords.png': lettering('冲级领豪礼', 'gold', 72),
    'res/Image/Background/event_bg_cjqhl.png': presents.payBanner,
    'WealNew/payWords.png': lettering('累充送好礼', 'gold', 72),
    'res/Image/Weal/codeBanner.jpg': presents.codeBanner,
    'WealNew/codeWords.png': lettering('礼包兑换', 'gold', 72),
    'res/Image/Weal/voucher.png': presents.voucher,
    'WealNew/noticeWords.png': lettering('更新有礼', 'gold', 72),
    'res/Image/Weal/noticeBoard.png': presents.noticeBoard,

    'res/Image/Weal/event_bg_7days.png': showcase.stage,
    'WealNew/dayOff.png': showcase.dayButton('grape'),
    'WealNew/dayOn.png': showcase.dayButton('gold'),
    'res/Image/gift_seven/img1_#.png': id => wordPicture(showcase.prizes[id - 1].words, 'gold', 60),
    'res/Image/gift_seven/img2_#.png': id => showcase.prizes[id - 1].draw(),

    'res/Image/Weal/repast_bg.png': diner.room,
    'res/DragonBones/Weal/cook.sk': diner.cook,
    'res/Image/Weal/repast_001.png': diner.setting,
    'res/Image/Weal/repast_002.png': diner.steam,
    'res/Image/Weal/repast_003.png': diner.cloche,
    'res/Image/Weal/repast_card_004.png': diner.leftovers,
    'WealNew/energyGain.png': diner.energyGain,
    'WealNew/mealWords.png': lettering('开饭啦', 'gold', 76),

    'res/Image/Weal/firstRecharge.png': showcase.giftCard,
    'res/DragonBones/Weal/star.sk': showcase.star,
    'res/Image/Weal/First charge_01.png': lettering('首充礼包', 'gold', 88),
    'res/Image/Weal/First charge_02.png': lettering('送SSR主播', 'rose', 54),
    'res/Image/Weal/First charge_03.png': () => plate('任意金额即可领取', 'grape', 30),

    'res/Image/Charge/3days_bg_pink.jpg': presents.chargeBanner,
  },
  numbered(
    7,
    day => `WealNew/day${day}.png`,
    day => plate(`第${'一二三四五六七'[day - 1]}天登录送`, 'rose', 30),
  ),
  numbered(3, meal => `res/Image/Weal/repast_card_00${meal}.png`, diner.reserved),
  numbered(3, meal => `WealNew/meal${meal}.png`, diner.dish),
);
