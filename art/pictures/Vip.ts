/*
 * Pairs the paths of the membership, plan and shop screens with their drawers, most of which come
 * from the modules beside it. Fixed pictures stand in the first table; pack pictures, cards and
 * badges are added from lists. The card paths come from cardFace, which the game's own module
 * supplies, so both sides agree on them. Pay icons depend on the id: up to 100 it is the gem,
 * above that a pack chosen by id % 7, so 101 and 108 both take packs[3]. The two plan signs are
 * each entered under two paths.
 */
import { cardFace, superLevel } from '../../src/Modules/Vip/cards';
import { tables } from '../../tables';
import { each, lettering, pictures } from '../declare';
import { circle, down, drawing, outlined, radial, rect, stroke } from '../drawing';
import { iconPicture } from '../icons';
import { packs } from '../ornaments';
import { gloss } from '../palette';
import { soldOut } from '../selling';
import { sparkle } from '../shapes';
import * as bank from './Vip/bank';
import { badge, card, offer } from './Vip/cards';
import * as lounge from './Vip/lounge';
import * as stall from './Vip/stall';

/**
 * Taken from the level column and not from the position of the row, so the paths stay right if
 * rows are reordered or a level is left out. Cards and badges both run over this list: a new row
 * in the table brings one of each, and card and badge must be able to draw its level.
 */
const levels = tables.vip.map(({ level }) => level);

// The city holds the atlas "Vip", so what only these screens show lies in "VipLounge".
export default pictures(
  {
    'res/Image/Vip/lounge.jpg': lounge.wall,
    'res/Image/Vip/event_bg_vip1.jpg': lounge.trialRoom,
    'res/Image/Vip/event_bg_vip4.jpg': lounge.superRoom,
    'res/Image/Vip/event_bg_vip6.jpg': lounge.ownRoom,
    'res/Image/Vip/event_09.png': lounge.slogan('一步直升VIP4', '已有经验全部保留', 'crown'),
    'res/Image/Vip/event_10.png': lounge.slogan('把至尊送给好友', '得时装，7天返还钻石', 'wrapped-gift'),
    'res/Image/Vip/tray.png': lounge.tray,
    'res/DragonBones/Vip/hostess.sk': lounge.hostess,
    'VipLounge/superOffer.png': () => offer(superLevel),
    'VipLounge/trialOffer.png': () => offer(1),
    'VipLounge/chosen.png': lounge.chosenFrame,
    'VipLounge/right.png': lounge.privilege,
    'VipLounge/level.png': lounge.levelButton(down('#6d3df5', '#35188f'), '#a98bf5'),
    'VipLounge/levelChosen.png': lounge.levelButton(down(gloss.gold[0], '#ff8a3d'), '#fff6dc'),
    'VipLounge/barRim.png': () => drawing(428, 42, rect(2, 2, 424, 38, '#170c33', 19, outlined(gloss.gold[0], 2.5))),
    'VipLounge/link.png': () => drawing(32, 4, rect(0, 0, 32, 4, '#a98bf5')),
    'VipLounge/struck.png': () => drawing(70, 22, stroke('M3 16 L67 6', '#ff5470', 3)),
    'VipLounge/glint.png': () =>
      drawing(80, 80, circle(40, 40, 26, radial('#ffffff', '#ffffff00')) + sparkle(40, 40, 38)),

    'res/Image/Vip/present.png': lounge.seaside,
    'res/Image/Vip/giveWords.png': lettering('好友同享', 'gold', 68),
    'res/Image/Vip/thanksWords.png': lettering('七日回礼', 'gold', 68),
    'res/DragonBones/Vip/islander.sk': lounge.islander,

    'res/Image/Vip/tzzx_006.png': bank.monthHall,
    'res/Image/Vip/tzzx_007.png': bank.levelHall,
    'res/Image/Vip/monthWords.png': lettering('月月生钻', 'gold', 80),
    'res/Image/Vip/mulWords.png': lettering('成长基金', 'gold', 80),
    'res/DragonBones/Vip/monthBanker.sk': bank.monthBanker,
    'res/DragonBones/Vip/mulBanker.sk': bank.levelBanker,
    'Vip/tzzx_001.png': bank.monthSign,
    'Vip/tzzx_002.png': bank.monthSign,
    'Vip/tzzx_003.png': bank.levelSign,
    'Vip/tzzx_004.png': bank.levelSign,
    'VipLounge/gem.png': bank.floatingGem,
    'VipLounge/tab.png': bank.chosenTab,

    'res/Image/Charge/czlb_001.png': stall.stall,
    'res/Image/Charge/czlb_002.png': lettering('每日礼包', 'gold', 72),
    'res/Image/Charge/czlb_003.png': stall.coupon,
    'res/Image/Vip/stallCounter.png': stall.counter,
    'res/DragonBones/Vip/courier.sk': stall.courier,
    'VipLounge/soldOut.png': soldOut,
    'res/Image/pay/icon_#.png': id => iconPicture(id > 100 ? packs[id % 7] : 'gem-stone'),
  },
  each(
    Object.entries(stall.packPictures),
    ([id]) => `res/Image/pay/picture_${id}.png`,
    ([, draw]) => draw(),
  ),
  each(levels, cardFace, card),
  each(levels, level => `Vip/enent_icon_vip${level}.png`, badge),
);
