/*
 * Ties the picture and skeleton paths of the soul mate pages to the code that draws them. Fixed
 * paths lead to ready pieces, letterings and portraits, while those with a # pass an id on to
 * their function. That id is either a soul mate's own, which opens people, homes and datePlaces
 * directly, or a longer one, from which ownerOf finds the soul mate and costumeOf the costume.
 * Rooms and date places are functions: they are called inside the entries, and what they return
 * goes to portraits.backdrop.
 */
import { lettering, numbered, pictures } from '../declare';
import { across, circle, down, drawing, edged, fade, icon, rect } from '../drawing';
import { bust, head } from '../figures/figure';
import { both, film, rose, sparkling } from '../films';
import { medal } from '../ornaments';
import { colour, gloss, quality } from '../palette';
import { stranger } from '../people';
import { heights } from '../skeletons/figure';
import { datePlaces } from './ConAndSoulMate/dates';
import { type Costume, soulMateSkeleton } from './ConAndSoulMate/figure';
import { homes, roseGarden } from './ConAndSoulMate/homes';
import { costumeOf, ownerOf, people } from './ConAndSoulMate/people';
import * as pieces from './ConAndSoulMate/pieces';
import * as portraits from './ConAndSoulMate/portraits';
import { actorHeight, closeBy } from './Opera/skeletons';

/**
 * Takes the costume apart from the person, so that a soul mate's own clothes and those of
 * beauty_skin go the same way. Only a height above heights.fight gets 1.5 as the last argument;
 * heights.fight itself gets 1. The id must be a key of people: nothing checks it here, and the
 * entries that read people[id].own would throw before this is even called.
 */
const figure = (id: number, costume: Costume, height: number) =>
  soulMateSkeleton(people[id], costume, height, height > heights.fight ? 1.5 : 1);

/** The card of a soul mate in a list, with a light behind the portrait. */
const card = () =>
  drawing(
    608,
    304,
    rect(2, 2, 604, 300, across('#ffd9ec', colour.paper), 28, edged(gloss.rose[0], 4)) +
      fade(0.6, circle(126, 150, 108, colour.white)) +
      fade(0.18, icon('sparkling-heart', 520, 216, 72)),
  );

/**
 * In the longer ids the last digit chooses: path_# shows the owner's home when it is 1 and the
 * full figure otherwise, and a story cover gets it as its second argument. Numbering starts at 1,
 * so skillIcon_301 to 305 take signs 0 to 4. The fashion tokens form two runs that adjoin: icons
 * 1032012 to 1032017 show 11, 21 and so on to 61, and 1032018 to 1032023 show 12 to 62. Keep the
 * step of 6 equal to the length of a run, or they overlap. In soulMate_#, beside is cleared after
 * the spread, since an earlier place would let the person's own value win.
 */
export default pictures(
  {
    'SoulMate/arrow.png': pieces.arrow,
    'SoulMate/banner.png': pieces.banner,
    'SoulMate/barBack.png': pieces.barBack,
    'SoulMate/barFill.png': pieces.barFill,
    'SoulMate/bond.png': pieces.bond,
    'SoulMate/charm.png': pieces.charm,
    'SoulMate/date.png': pieces.dateButton,
    'SoulMate/dollMachine.png': pieces.dollEntry,
    'SoulMate/fashion.png': pieces.fashionEntry,
    'SoulMate/flourish.png': pieces.flourish,
    'SoulMate/glass.png': pieces.glass,
    'SoulMate/heart.png': pieces.levelHeart,
    'SoulMate/lantern.png': pieces.lantern,
    'SoulMate/mote.png': pieces.mote,
    'SoulMate/namePlate.png': pieces.namePlate,
    'SoulMate/portraitFrame.png': pieces.portraitFrame,
    'SoulMate/story.png': pieces.storyEntry,
    'SoulMate/tagGrape.png': pieces.tag('grape'),
    'SoulMate/tagRose.png': pieces.tag('rose'),
    'SoulMate/tokenBed.png': pieces.tokenBed,
    'SoulMate/veil.png': pieces.lockedVeil,
    'SoulMate/wings.png': pieces.wings,
    'SoulMate/wish.png': pieces.wishEntry,
    'SoulMate/wishShop.png': pieces.shopEntry,
    'res/Image/SoulMate/cardFrame.png': pieces.cardFrame,
    'res/Image/SoulMate/qw_bg002.jpg': pieces.letterPaper,
    'res/Image/SoulMate/bg_01.jpg': () => drawing(72, 128, rect(0, 0, 72, 128, down('#5b3aa8', '#e58ac8'))),
    'res/Image/SoulMate/hy_003.png': () => portraits.backdrop(roseGarden()),
    'SoulMate/half5.png': () => bust(stranger('SoulMate/half5'), 300, 380),
    'res/Image/SoulMate/compose_icon_04.png': () => medal('ribbon', quality[1]),
    'res/Image/SoulMate/compose_icon_11.png': () => medal('glowing-star', quality[5]),
    'res/Image/SoulMate/gxsj.png': lettering('关系升级', 'rose'),
    'res/Image/SoulMate/hy_01.png': card,
    'res/Image/SoulMate/bg_006.jpg': () => portraits.backdrop(roseGarden()),
    'res/Image/SoulMate/hy_04.png': pieces.banner,
    'res/Image/SoulMate/hy_06.png': pieces.namePlate,
    'res/Image/SoulMate/hy_bg.png': pieces.letterPaper,
    'res/Image/SoulMate/hy_head.png': () => head(stranger('SoulMate/hy_head'), 128),
    'res/Image/SoulMate/jhxsz.png': lettering('获得新时装', 'rose'),
    'res/Image/SoulMate/jjxhy.png': lettering('结识新知己', 'rose'),
    'res/Image/SoulMate/jndjts.png': lettering('技能提升', 'sky'),
    'res/Image/SoulMate/sxcg.png': lettering('升星成功', 'gold'),
    'res/Image/SoulMate/wcxy.png': lettering('完成心愿', 'gold'),
    'res/Image/SoulMate_Appearance/path_#.png': id =>
      id % 10 === 1 ? portraits.backdrop(homes[ownerOf(id)]()) : portraits.fullFigure(ownerOf(id)),
    'res/Image/beauty/composeIcon_#.png': portraits.card,
    'res/Image/beauty/icon_#.png': portraits.head,
    'res/Image/beauty_quality/listBgPath_#.png': id => pieces.rosterCard(quality[id + 1]),
    'res/Image/beauty_skin/icon_#.png': portraits.fashionCard,
    'res/Image/beauty_story/icon_#.png': id => portraits.storyCover(ownerOf(id), id % 10),
    'res/Image/Opera/date_#.jpg': id => portraits.backdrop(datePlaces[id]()),
    'res/Image/Opera/music_room.jpg': () => portraits.backdrop(homes[1]()),
    'res/Image/Opera/flower_shop.jpg': () => portraits.backdrop(homes[2]()),
    'res/Image/Opera/garage.jpg': () => portraits.backdrop(homes[3]()),
    'res/Image/Opera/law_office.jpg': () => portraits.backdrop(homes[4]()),
    'res/Image/Opera/live_house.jpg': () => portraits.backdrop(homes[5]()),
    'res/Image/Opera/pier.jpg': () => portraits.backdrop(homes[6]()),
    'res/DragonBones/Opera/soulMate_#.sk': id =>
      closeBy(soulMateSkeleton({ ...people[id], beside: undefined }, people[id].own, actorHeight, 1.5)),
    'res/DragonBones/beauty/defaultSkeleton2_#.sk': id => figure(id, people[id].own, heights.fight),
    'res/DragonBones/beauty/defaultSkeleton_#.sk': id => figure(id, people[id].own, heights.page),
    'res/DragonBones/beauty_skin/skeleton2_#.sk': id => figure(ownerOf(id), costumeOf(id), heights.fight),
    'res/DragonBones/beauty_skin/skeleton_#.sk': id => figure(ownerOf(id), costumeOf(id), heights.page),
  },
  numbered(
    5,
    n => `res/Image/card_skill/skillIcon_${300 + n}.png`,
    n => pieces.skillSign(n - 1),
  ),
  ...[1, 2].map(nth =>
    numbered(
      6,
      id => `res/Image/goods/icon_${1032005 + 6 * nth + id}.png`,
      id => portraits.fashionToken(10 * id + nth),
    ),
  ),
  film('SoulMate/hd_qian2', 150, 256, both(pieces.risingHearts, sparkling(rose, 10)), 2),
);
