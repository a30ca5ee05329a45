/*
 * Binds the resource paths of the chapter maps, stage lists and reward screens to the functions
 * that draw them. A path with # serves a family of pictures, and its function receives the id; the
 * later groups make one path for each number or chapter row. The map, the cover and the moving
 * layer of a chapter are picked by the same repeating cycle of three, so they show the same place.
 */
import { tables } from '../../tables';
import { each, lettering, numbered, pictures, piece } from '../declare';
import { drawing } from '../drawing';
import { head } from '../figures/figure';
import { both, film, glowing, gold } from '../films';
import { medal, plate } from '../ornaments';
import { opponent } from '../people';
import { rowOf } from '../rows';
import { downtown } from './PVE/downtown';
import { finish } from './PVE/finish';
import { lifeOf } from './PVE/life';
import { oldTown } from './PVE/oldTown';
import * as pieces from './PVE/pieces';
import { paint } from './PVE/props';
import { routeLines } from './PVE/route';
import { marker } from './PVE/skeletons';
import * as shown from './PVE/stagePictures';
import { starBay } from './PVE/starBay';

/**
 * The order must agree with the list of maps in PVE/life.ts, or clouds and fireworks would play
 * over the wrong landscape.
 */
const landscapes = [oldTown, downtown, starBay];
/**
 * Chapters count from 1 and the landscapes repeat: chapter 4 gives (4 - 1) % 3 = 0, the old town
 * again. Chapter 0 would give index -1 and fail. The landscape is built anew on each call.
 */
const landscapeOf = (chapter: number) => landscapes[(chapter - 1) % landscapes.length]();

const stageThings = ['', 'house', 'movie-camera', 'key', 'speech-balloon', 'memo'];
/**
 * The last digit of the stage's id chooses the picture: 1003 gives the key, while last digits 6 to
 * 9 run past the list and fall back to the clapper board.
 */
const stageIcon = (id: number) => stageThings[id % 10] ?? 'clapper-board';

/**
 * Route pictures are numbered from 1 while routeLines starts at 0, hence n - 1. Adding a line
 * there adds its path here by itself. The three chests are drawn twice, once at the default size
 * and once with 260.
 */
export default pictures(
  {
    'res/Image/chapter/img1_#.jpg': id => drawing(720, 1280, paint(landscapeOf(id))),
    'res/Image/PVE/finish.png': finish,
    'PVENew/titleBoard.png': pieces.titleBoard,
    'PVENew/dock.png': pieces.dock,
    'PVENew/energyPlate.png': pieces.energyPlate,
    'PVENew/balloon.png': pieces.balloon,

    'PVENew/pve_dz.png': pieces.podium,
    'PVENew/common_stage1.png': pieces.fightPin,
    'PVENew/common_stage2.png': pieces.storyPin,
    'PVENew/common_stage3.png': pieces.bossCrest,
    'PVENew/pve_boss2.png': pieces.bossFrame,
    'PVENew/namePlate.png': pieces.namePlate,
    'PVENew/nextPlate.png': pieces.nextPlate,
    'PVENew/star_dark.png': piece('star_off'),
    'PVENew/star_light.png': piece('star_on'),
    'res/DragonBones/Pve/guankarukou.sk': marker,

    'PVENew/common_boss.png': () => plate('首领', 'rose', 20),
    'PVENew/common_soul.png': () => plate('剧情', 'sky', 20),
    'PVENew/lockhead_man.png': pieces.unknownHead,
    'PVENew/versus.png': pieces.versus,

    'PVENew/threshold.png': () => pieces.threshold(false),
    'PVENew/daily_001.png': () => pieces.threshold(true),
    'PVENew/opened.png': pieces.openedMark,

    'PVENew/tp_012.png': piece('star_off'),
    'PVENew/tp_013.png': piece('star_on'),
    'res/Image/checkpoint/pveImgStage_#.png': shown.stagePicture,
    'res/Image/checkpoint/headIcon_#.png': id => {
      // A stage without a row, or with no character or character 0 in it, gets a medal with the
      // stage's icon in place of a rival's head.
      const rival = rowOf('checkpoint', id)?.characterID;
      return rival ? head(opponent(rival), 96) : medal(stageIcon(id), '#b06bff');
    },

    'PVENew/pve_whd.png': shown.emptyHanded,
    'res/Image/PVE/broom.png': shown.broom,
    'res/Image/PVE/swept.png': lettering('扫荡完成', 'gold', 68),
    'res/Image/goods/icon_1001006.png': shown.bottleIcon,
    'PVENew/sweptStamp.png': shown.sweptStamp,
    'res/Image/PVE/curtainCall.jpg': shown.curtainCall,
    'res/Image/PVE/bow_#.png': shown.bow,
    'res/Image/PVE/storyOver.png': lettering('剧情完成', 'gold', 104),
  },
  numbered(
    routeLines.length,
    n => `res/Image/PVE/Route_UnLock_${n}.png`,
    n => routeLines[n - 1].picture(),
  ),
  each(
    tables.chapter,
    ({ id }) => `res/Image/chapter/cover_${id}.png`,
    ({ id }) => shown.cover(landscapeOf(id)),
  ),
  each(
    tables.chapter,
    ({ id }) => `res/DragonBones/Pve/life_${id}.sk`,
    ({ id }) => lifeOf(id),
  ),
  numbered(3, n => `PVENew/box_${n}.png`, pieces.chest),
  numbered(
    3,
    n => `res/Image/PVE/box_${n}.png`,
    n => pieces.chest(n, 260),
  ),
  ...[1, 2, 3].map(n => film(`effect_box${n}/imgbox${n}`, 160, 160, both(glowing(gold, 10), pieces.rattling(n)))),
);
