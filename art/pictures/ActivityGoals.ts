/*
 * Maps the output paths of the achievement hall, the seven-day goals and the parties to the
 * functions that draw them. The drawing itself sits in the imported modules, so an entry here
 * settles just the path and the arguments. A function is passed bare when it takes no argument or
 * takes the id as it comes, and is wrapped in an arrow when a tone or a state has to be fixed. Two
 * generated groups follow the fixed table: the medals by tab and the goal icons by link.
 */
import { tables } from '../../tables';
import { each, lettering, numbered, pictures } from '../declare';
import { balloon, brights, stamp } from './ActivityGoals/festive';
import * as week from './ActivityGoals/firstWeek';
import * as fame from './ActivityGoals/hallOfFame';
import * as parties from './ActivityGoals/parties';

/**
 * Several goals may lead to the same link, and the Set folds them together, so rows with links 3,
 * 3 and 22 ask for two pictures rather than three. It is filled once, when the module loads.
 */
const goalLinks = new Set(tables.CommonActivityItem.filter(row => row.finish_type === 2).map(row => row.link_id));

/**
 * The 4 given for the medals has to match the four entries of the medal list in hallOfFame, since
 * a tab beyond them throws there. Goal icons need no such care, because a link without an icon of
 * its own falls back to a default.
 */
export default pictures(
  {
    'res/Image/Achievement/hall.png': fame.hall,
    'res/Image/Achievement/cabinet.png': fame.cabinet,
    'res/DragonBones/Achievement/presenter.sk': fame.presenter,
    'Achievement/headline.png': lettering('成就殿堂', 'gold', 72),
    'Achievement/plaque.png': () => fame.plaque(false),
    'Achievement/plaqueLit.png': () => fame.plaque(true),
    'Achievement/allDone.png': fame.fullCabinet,
    'Achievement/done.png': () => stamp('已达成', '#25c48d'),

    'res/Image/Activity/7days_bg.png': week.morning,
    'res/Image/SevenDayGoal/board.png': week.board,
    'res/DragonBones/SevenDayGoal/guide.sk': week.guide,
    'res/Image/target_seven/icon_#.png': week.dayIcon,
    'SevenDayGoal/headline.png': lettering('七日好礼', 'gold', 84),
    'SevenDayGoal/qrmb_03.png': () => week.dayLeaf(true),
    'SevenDayGoal/qrmb_04.png': () => week.dayLeaf(false),
    'SevenDayGoal/airshipRose.png': () => week.airship('#ff6fae'),
    'SevenDayGoal/airshipGold.png': () => week.airship('#ffb82e'),
    'Vip/tzzx_005.png': () => stamp('已领取', '#1fa876'),
    'Common/qrmb_02.png': () => stamp('已售罄', '#8f889f'),
    'SevenDayGoal/scoreStar.png': week.scoreStar,

    'res/Image/Party/soulmate_bg50.jpg': parties.club,
    'res/Image/Party/server_bg_under.jpg': parties.booth,
    'res/Image/Party/server_txt_kfkh.png': lettering('开服狂欢', 'rose', 84),
    'res/DragonBones/Party/discJockey.sk': parties.discJockey,
    'res/Image/Party/pool.png': parties.pool,
    'res/Image/Party/poolside.png': parties.poolside,
    'res/DragonBones/Party/poolHost.sk': parties.poolHost,
    'Party/weekendHeadline.png': lettering('本周嗨翻天', 'gold', 62),
    'Party/searchlight.png': parties.searchlight,
    'Party/mirrorBall.png': parties.mirrorBall,
    'Party/balloon.png': () => balloon(brights[0]),
    'Party/digit.png': parties.digitTube,
    'Party/ticket.png': parties.ticket,
  },
  numbered(4, tab => `Achievement/medal_${tab}.png`, fame.medal),
  each([...goalLinks], link => `Party/goal_${link}.png`, parties.goalIcon),
);
