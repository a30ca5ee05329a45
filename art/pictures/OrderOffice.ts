/*
 * Ties the picture paths of the order office to the functions that draw them. Single images and
 * skeletons are listed by path, while the parts of the hall are drawn once per mood. The films
 * pair a path and a size with an effect, some of which are first built for a certain lift or
 * colour.
 */
import { numbered, pictures } from '../declare';
import { film, gold, sky as skyBlue } from '../films';
import * as effects from './OrderOffice/effects';
import { controlDesk, floor, lift, moods, platform, sky, wall } from './OrderOffice/hall';
import { operator, robotArm } from './OrderOffice/skeletons';

/**
 * The # stands for the number of a mood, counted from 1: 'beijing0#a' with 2 becomes
 * beijing02a.png, drawn with moods[1]. A mood added to the list therefore adds a file for each of
 * these parts.
 */
const parts = {
  'beijing0#a': wall,
  'beijing0#b': floor,
  'kongzhitai0#': controlDesk,
  'pingtai0#': platform,
  'shengjiang0#': lift,
};

export default pictures(
  {
    'CommonNew/OrderCoin.png': effects.killCoin,
    'Order/AtkFx.png': effects.silverFlash,
    'Order/GetCoinFx.png': effects.glint,
    'Order/sld_guangdian.png': effects.lightPoint,
    'res/DragonBones/Order/JXB_01.sk': robotArm,
    'res/DragonBones/Order/kpxr_worker.sk': operator,
    'res/Image/card/atkBulletPath_#.png': effects.work,
    'res/Image/Order/beijing01c.jpg': () => sky(['#4f9df5', '#8fd0ff', '#e6f4ff'], 'noon'),
    'res/Image/Order/beijing04c.jpg': () => sky(['#4fc3f0', '#b3f0f0', '#fff6cf'], 'morning'),
  },
  ...Object.entries(parts).map(([name, draw]) =>
    numbered(
      moods.length,
      n => `res/Image/Order/${name.replace('#', String(n))}.png`,
      n => draw(moods[n - 1]),
    ),
  ),
  film('Order/InFactory/slsc_chuxian', 360, 480, effects.shaft(79, 74, gold), 1),
  film('Order/InFactory/slsc_jiaosechuxian', 72, 150, effects.shaft(62, 28, skyBlue)),
  film('Order/InFactory/slsc_jinbifeixin', 170, 280, effects.coinJet, 1.5),
  film('Order/InFactory/slsc_wancheng', 192, 192, effects.done),
  film('Order/InFactory/dh_dianji', 106, 70, effects.tap),
  film('Order/InFactory/dh_bao', 106, 106, effects.welding),
  film('Order/CardAtkFx/slsc_feixinbaodianc', 90, 90, effects.smoke),
  film('Order/CardAtkFx/slsc_feixinbaodiand', 90, 90, effects.bang),
);
