/*
 * Assigns drawings to the picture paths of the Mammon screens and adds three short films. The
 * gods, the temple and the treasures are drawn in their own modules; here they are only placed,
 * scaled or given their arguments. Paths with # pass their number on, either straight to the
 * drawing or split into two arguments first.
 */
import { pictures } from '../declare';
import { drawing, place } from '../drawing';
import { both, burst, film, glowing, gold } from '../films';
import { nameOf } from '../rows';
import { at } from '../shapes';
import { god, nameBoard, throne } from './Mammon/gods';
import * as temple from './Mammon/temple';
import { carp, charm, crystal, goodsIcon, pendant, treasure, vacancy } from './Mammon/treasures';

/** The number of such a picture is ten times the quality, and the position. */
const byGrade = (draw: typeof treasure) => (id: number) => draw(Math.floor(id / 10), id % 10);

/**
 * For the two paths that use byGrade, number 42 becomes quality 4 and position 2, so a position
 * can't go beyond 9. Functions that need arguments are wrapped in arrows. In the tripod picture
 * the flames, 60 wide from 34, are centred on 64, half the canvas, and come first so that the
 * tripod covers their foot.
 */
export default pictures(
  {
    'res/Image/Mammon/hall.jpg': temple.hall,
    'res/Image/Mammon/roof.png': temple.roof,
    'res/Image/Mammon/alcove.png': temple.alcove,
    'res/Image/Mammon/furnace.png': temple.furnace,
    'res/Image/Mammon/flames.png': temple.flames,
    'res/Image/Mammon/carp.png': () => drawing(220, 220, at(108, 104, carp(), 2.1)),
    'res/Image/Mammon/riches.png': () => drawing(400, 400, at(200, 200, temple.riches(0.5, 170, 170), 1.6)),
    'Mammon/wall.png': temple.wall,
    'Mammon/inlay.png': temple.inlay,
    'Mammon/niche.png': () => temple.niche(false),
    'Mammon/niche_lit.png': () => temple.niche(true),
    'Mammon/setting.png': temple.setting,
    'Mammon/cushion.png': temple.cushion,
    'Mammon/chest.png': () => goodsIcon(temple.chest()),
    'Mammon/tripod.png': () =>
      drawing(128, 128, place(temple.flames(), 34, 0, 60) + place(temple.tripod(), 0, 26, 128)),
    'res/Image/mammon/iconBase_#.png': throne,
    'res/Image/mammon/icon_#.png': god,
    'res/Image/mammon/nameTag_#.png': id => nameBoard(nameOf('mammon', id)),
    'res/Image/mammon/needQualityBg_#.png': byGrade(vacancy),
    'res/Image/mammon_equip/icon_#.png': byGrade(treasure),
    'res/Image/goods/icon_1090021.png': () => goodsIcon(crystal('#b06bff', false)),
    'res/Image/goods/icon_1090022.png': () => goodsIcon(crystal('#ff7a3d', true)),
    'res/Image/goods/icon_1090023.png': () => goodsIcon(charm()),
    'res/Image/goods/icon_1090024.png': () => goodsIcon(pendant()),
  },
  film('Mammon/csxt_guang', 300, 300, glowing('#fff3b0', 16), 0.8),
  film('Mammon/csxt_bao', 300, 300, both(burst(gold), temple.riches), 1.2),
  film('Mammon/csxt_xian', 160, 30, temple.stream, 1.2),
);
