/** The mid-week and weekend activities, and the activity centre. */
import { lettering, numbered, pictures } from '../declare';
import { both, burst, film, glowing, gold, sparkling, spin } from '../films';
import { placeMedal, trophy } from '../honours';
import { gloss } from '../palette';
import { rowOf } from '../rows';
import { presenter } from '../selling';
import { figureSkeleton } from '../skeletons/figure';
import { holdingUp } from '../skeletons/holding';
import * as banners from './ActivityWeek/banners';
import * as collection from './ActivityWeek/collection';
import * as cruise from './ActivityWeek/cruise';
import * as things from './ActivityWeek/things';

/**
 * The looks are kept beside the page heads. Seller holds up a present, banker, holidaymaker and
 * captain go through presenter, and stargazer is built by figureSkeleton directly. Their names are
 * known to the compiler, so renaming one there shows up as an error here.
 */
const { hosts } = banners;
/**
 * Taken in turn by the numbered day leaves: days 1, 4 and 7 are sky, 2 and 5 grape, 3 and 6 rose.
 * The remainder there is a literal 3, so another tone needs that number raised too.
 */
const leafTones = [gloss.sky[1], gloss.grape[1], gloss.rose[1]];

/**
 * Single pictures come first, then numbered sets, then films, whose callbacks get a time and a
 * size. The goal film draws its effects at half size, 83 of 166. The gather film plays a burst
 * backwards: time 0 asks for 0.9 and time 0.9 for 0, so the pieces draw together. The star spins
 * at a third of the size over a glow at full size. The dice names put four zeros before the
 * number, so they suit single digits. An activity id without a row still gets a poster, with an
 * empty title.
 */
export default pictures(
  {
    'res/Image/Charge/event_bg_czlb.png': () => banners.ground('#7646ff'),
    'res/Image/Activity/event_tab2_under2.png': () => banners.ground('#d84fa8'),
    'Activity/tabBar.png': things.tabBar,
    'Activity/tab_on.png': things.chosenTab,
    'Activity/tab_offers.png': things.shopping,
    'Activity/tab_cruise.png': things.lifebuoy,
    'Activity/tab_welfare.png': () => things.hoard(4),
    'Activity/tab_recharge.png': () => things.hoard(2),
    'Activity/tab_party.png': things.balloons,
    'Activity/tab_login.png': () => things.leaf('礼', gloss.rose[1]),
    'Activity/tab_collection.png': things.stardust,
    'Activity/periodBand.png': things.periodBand,
    'res/Image/CommonActivity/img_#.png': id => banners.poster(rowOf('CommonActivity', id)?.title ?? '', id),

    'res/Image/Week/offers.jpg': banners.offers,
    'res/DragonBones/Week/seller.sk': () => holdingUp(hosts.seller, banners.heldPresent, 170),
    'res/Image/Activity/event_txt_mrxg.png': lettering('每日限购', 'gold', 84),
    'Activity/stall.png': things.stall,
    'Activity/discount.png': things.discountBurst,

    'res/Image/Week/vault.jpg': banners.vault,
    'res/DragonBones/Week/banker.sk': () => presenter(hosts.banker),
    'res/Image/Activity/event_txt_lcfl.png': lettering('充值福利', 'gold', 84),

    'res/Image/Week/beach.jpg': banners.beach,
    'res/DragonBones/Week/holidaymaker.sk': () => presenter(hosts.holidaymaker),
    'res/Image/Activity/event_mrcz_txt.png': lettering('每日充值', 'sky', 84),

    'res/Image/Activity/event_bg_zmhd.png': banners.funfair,
    'res/Image/Activity/event_bg_miao.png': banners.luckyCat,
    'Activity/paw.png': banners.paw,
    'res/Image/Activity/event_txt_ldhl.png': lettering('登录好礼', 'gold', 84),
    'res/Image/Activity/event_txt_hlfl.png': lettering('欢乐福利', 'rose', 54),

    'res/Image/Week/harbour.jpg': banners.harbour,
    'res/DragonBones/Week/captain.sk': () => presenter(hosts.captain),
    'res/Image/Activity/event_txt_xyxy.png': lettering('幸运巡游', 'gold', 84),
    'res/Image/Week/sea.jpg': cruise.sea,
    'res/Image/Week/ship.png': cruise.ship,
    'Activity/diceCount.png': cruise.diceCount,

    'res/Image/Week/starMap.jpg': collection.starMap,
    'res/DragonBones/Week/stargazer.sk': () => figureSkeleton(hosts.stargazer, 400, 0.8),
    'res/Image/Week/collect.png': lettering('全服集星', 'gold', 72),
    'res/Image/Week/collectors.png': banners.collectors,
    'res/Image/Activity/event_wheel_under.png': collection.wheel,
    'Activity/pointer.png': collection.pointer,
    'Activity/ball.png': collection.emptyBall,
    'Activity/progress2_eventball.png': collection.ballFill,
    'Activity/ballShine.png': collection.ballShine,
    'Activity/mystery.png': collection.mystery,
    'Activity/mark.png': collection.mark,
    'Activity/stardust.png': things.stardust,
    'Activity/ranking.png': () => trophy(1),
  },
  numbered(5, n => `Activity/hoard_${n}.png`, things.hoard),
  numbered(
    7,
    n => `Activity/day_${n}.png`,
    n => things.leaf(String(n), leafTones[(n - 1) % 3]),
  ),
  numbered(3, n => `Activity/place_${n}.png`, placeMedal),
  numbered(3, n => `Activity/event_brick_${n}.png`, cruise.raft),
  numbered(3, n => `Activity/event_brick_${n}l.png`, cruise.raftGlow),
  numbered(6, n => `Activity/sz_ting_0000${n}.png`, cruise.face),
  film('Cruise/dice', 90, 90, cruise.tumbling),
  film('Cruise/burst', 224, 212, burst(gold), 1),
  film('Cruise/goal', 166, 166, (t, w, h) => both(glowing(gold), sparkling(gold, 10))(t, w / 2, h / 2), 1),
  film('Cruise/light', 120, 130, cruise.fountainOfLight, 1),
  film('Collection/water', 64, 32, collection.ripples),
  film('Collection/gather', 126, 126, (t, w, h) => burst(gold)(0.9 - t, w, h), 1.5),
  film(
    'Collection/star',
    100,
    100,
    (t, w, h) => glowing(gold, 8)(t, w, h) + spin('glowing-star')(t, w / 3, h / 3),
    1.5,
  ),
  film('Collection/full', 136, 136, (t, w, h) => sparkling(gold, 16, 5, 0.14)(t, w * 0.8, h * 0.8), 1.5),
);
