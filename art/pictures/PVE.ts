import { tables } from '../../tables';
import { lettering, numbered, pictures, piece, sign } from '../declare';
import { drawing, place } from '../drawing';
import { head } from '../figures/figure';
import { kit } from '../kit';
import { banner, medal } from '../ornaments';
import { quality } from '../palette';
import { opponent } from '../people';
import { rowOf } from '../rows';
import { scene } from '../scenes';
import { marker } from './PVE/skeletons';

const stageThings = ['', 'house', 'movie-camera', 'key', 'speech-balloon', 'memo'];

const stageIcon = (id: number) => stageThings[id % 10] ?? 'clapper-board';

/** A round frame that also serves as a mask. */
const filledFrame = () => drawing(100, 100, place(kit.avatar_back(), 6, 6, 88) + place(kit.avatar_rose(), 0, 0, 100));

const route = () =>
  drawing(
    120,
    24,
    [0, 1, 2, 3, 4]
      .map(i => `<circle cx="${12 + i * 24}" cy="12" r="7" fill="#ffe08a" stroke="#fff" stroke-width="2.5"/>`)
      .join(''),
  );

export default pictures(
  {
    'PVENew/common_boss.png': sign('ogre'),
    'PVENew/common_soul.png': sign('growing-heart'),
    'PVENew/common_stage1.png': sign('clapper-board'),
    'PVENew/common_stage2.png': sign('open-book'),
    'PVENew/common_stage3.png': sign('ogre'),
    'PVENew/daily_001.png': lettering('已达成', 'mint'),
    'PVENew/fail_icon_hysj.png': sign('growing-heart'),
    'PVENew/fail_icon_kpsj.png': sign('joker'),
    'PVENew/fail_icon_kpsx.png': sign('glowing-star'),
    'PVENew/fail_icon_kpsz.png': sign('chart-increasing'),
    'PVENew/pve_boss2.png': filledFrame,
    'PVENew/pve_dz.png': piece('pedestal'),
    'PVENew/pve_whd.png': lettering('未获得', 'grey'),
    'PVENew/star_dark.png': piece('star_off'),
    'PVENew/star_light.png': piece('star_on'),
    'PVENew/tp_012.png': piece('star_off'),
    'PVENew/tp_013.png': piece('star_on'),
    'res/Image/chapter/img1_#.jpg': id =>
      scene(['street', 'stage', 'night'][id - 1] ?? 'dusk', `chapter ${id}`, 720, 1280),
    'res/Image/chapter/img2_#.jpg': id =>
      scene(['street', 'stage', 'night'][id - 1] ?? 'dusk', `chapter ${id} b`, 720, 1280),
    'res/Image/checkpoint/headIcon_#.png': id => {
      const rival = rowOf('checkpoint', id)?.characterID;
      return rival ? head(opponent(rival), 96) : medal(stageIcon(id), '#b06bff');
    },
    'res/Image/checkpoint/imgStage_#.png': id => medal(stageIcon(id), quality[1 + (id % 5)], 110),
    'res/Image/checkpoint/pveImgStage_#.png': id =>
      banner(
        ['street', 'stage', 'night'][Math.floor(id / 1000) - 1] ?? 'dusk',
        [stageIcon(id)],
        560,
        260,
        rowOf('checkpoint', id)?.stageName ?? '',
      ),
    'res/DragonBones/Pve/guankarukou.sk': marker,
  },
  numbered(tables.chapter.length * 15, n => `res/Image/PVE/Route_UnLock_${n}.png`, route),
);
