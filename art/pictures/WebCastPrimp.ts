/*
 * Ties the paths of pictures to the functions that draw them, most of which come from the
 * showroom, with doors and furniture borrowed from the room. Entries hold functions, so this table
 * draws nothing by itself; arrows are used where a drawing needs arguments or another drawing
 * inside it.
 */
import { pictures } from '../declare';
import { plate } from '../ornaments';
import * as showroom from './WebCastPrimp/showroom';
import { door } from './WebCastRoom/controls';
import { furniture } from './WebCastRoom/furniture';

/**
 * Entries such as furniture[2][0] are looked up while the module loads, so a type that is missing
 * there throws at once. Several paths may share one function, as 23010 and 33010 do with
 * furniture[3][0].
 */
export default pictures({
  'WebCast/live_attire_5.png': () => showroom.handle(1),
  'WebCast/live_attire_6.png': () => showroom.handle(-1),
  'WebCastPrimp/crown.png': showroom.crown,
  'WebCastPrimp/door_attributes.png': () => door('grape', 'crown'),
  'WebCastPrimp/forward.png': showroom.forward,
  'WebCastPrimp/halo.png': showroom.halo,
  'WebCastPrimp/inUse.png': () => plate('使用中', 'mint'),
  'WebCastPrimp/max.png': () => plate('已满星', 'gold'),
  'WebCastPrimp/nameTag.png': showroom.nameTag,
  'res/DragonBones/WebCastPrimp/glitter.sk': showroom.glitter,
  'res/Image/WebCast/live_attire_2.png': showroom.hall,
  'res/Image/WebCastPrimp/drawer.png': showroom.drawer,
  'res/Image/WebCastPrimp/parade.png': showroom.parade,
  'res/Image/WebCastPrimp/shopWindow.png': showroom.shopWindow,

  'res/Image/goods/icon_1071001.png': () => showroom.voucher('#ffb3d4', '#f0458f', furniture[3][0]()),
  'res/Image/goods/icon_1071002.png': () => showroom.voucher('#a98bff', '#4f24c9', showroom.crown()),

  'res/Image/LiveDress/roleBg.png': showroom.smallRoom,
  'res/Image/LiveDress/22011.png': furniture[2][0],
  'res/Image/LiveDress/23010.png': furniture[3][0],
  'res/Image/LiveDress/24010.png': furniture[4][0],
  'res/Image/LiveDress/25010.png': furniture[5][0],
  'res/Image/LiveDress/33010.png': furniture[3][0],
  'res/Image/LiveDress/34010.png': furniture[4][0],
  'res/Image/LiveDress/35010.png': furniture[5][0],
  'res/Image/LiveDress/36010.png': furniture[6][0],
});
