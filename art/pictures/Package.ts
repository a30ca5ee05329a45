/*
 * Ties the paths of the bag's pictures to the functions that draw them and hands the whole table
 * to pictures. Most entries pass a function on without calling it, so nothing is drawn while the
 * table is built. The icons of goods share a single entry, whose function gets an id and picks the
 * drawing for it. The paper streamers are added as a numbered set of three.
 */
import { car } from '../cars';
import { numbered, pictures, sign } from '../declare';
import { across, circle, type Drawing, drawing, edged, oval, place, radial, rect, stroke } from '../drawing';
import { head } from '../figures/figure';
import { goods, iconPicture } from '../icons';
import { stranger, streamer } from '../people';
import { rowOf } from '../rows';
import { closeUp } from './Card/portrait';
import { portraitOf } from './Card/portraits';
import { crossroads } from './Package/crossroads';
import * as dialogs from './Package/dialogs';
import * as room from './Package/dressingRoom';
import { fragment, items } from './Package/items';

/** A wide picture as an icon of goods. */
const square = (d: Drawing) => drawing(96, 96, place(d, 1, 22, 94));

/**
 * The first match wins: an own drawing in items, then a fragment of a streamer, then a car, then
 * the icon set with a package as the last resort. So an id in items never reaches the table of
 * goods.
 */
function goodsPicture(id: number) {
  if (id in items) return items[id]();
  // A missing row and an empty or zero pieceAttch both fall through to the next choice.
  const card = rowOf('goods', id)?.pieceAttch;
  if (card) return fragment(closeUp(streamer(card), portraitOf(card), 112, 270));
  // Both bounds are exclusive: 1060021 to 1060025 become cars 11 to 15, while 1060020 itself gets
  // an icon.
  return id > 1060020 && id < 1060026 ? square(car(id - 1060010)) : iconPicture(goods[id] ?? 'package');
}

/** Behind an item whose sources are told: a way across a map at night. */
const wayToGoods = () =>
  drawing(
    552,
    186,
    rect(2, 2, 548, 182, across('#2f1a66', '#1f1142 45'), 20, edged('#a98bf5', 3)) +
      oval(84, 86, 80, 80, radial('#a98bf580', '#a98bf500')) +
      stroke('M200 168 C270 140 300 182 370 164 S460 140 508 156', '#a98bf566', 4, 'stroke-dasharray="2 11"') +
      circle(520, 160, 9, 'none', edged('#ffe184', 3)) +
      circle(520, 160, 3.5, '#ffe184'),
  );

/**
 * The streamer of dialogs is a paper one and takes n from 1 to 3; the one imported from people is
 * a person and takes a card's id.
 */
export default pictures(
  {
    'res/Image/Package/dressingRoom.jpg': room.dressingRoom,
    'res/Image/Package/belongings.png': room.belongings,
    'res/Image/Package/btn_hecheng.png': room.synthesisSign,
    'res/DragonBones/Package/dresser.sk': room.dresser,
    'res/Image/Package/crossroads.png': crossroads,
    'res/Image/Package/showcase.png': dialogs.showcase,
    'res/Image/Package/openGift.png': dialogs.openGift,
    'res/Image/Package/drinksBar.png': dialogs.drinksBar,

    'res/Image/Package/head1501.png': () => head(stranger('Package/head1501'), 128),
    'res/Image/Package/head1514.png': () => head(stranger('Package/head1514'), 128),
    'res/Image/Package/hqtj_bg.png': wayToGoods,
    'res/Image/Package/hs_fc.png': sign('recycling-symbol'),
    'res/Image/Package/item2.png': sign('coin'),
    'res/Image/Package/item7.png': sign('rosette'),
    'res/Image/Package/lb_3_1.png': sign('wrapped-gift'),
    'res/Image/Package/puzzle_1.png': sign('puzzle-piece'),
    'res/Image/Package/yqh1.png': sign('money-with-wings'),
    'res/Image/goods/icon_#.png': goodsPicture,
  },
  numbered(3, n => `res/Image/Package/caidai_${n}.png`, dialogs.streamer),
);
