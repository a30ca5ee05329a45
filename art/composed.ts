/** Paths that the game puts together while it runs, so that no text holds them whole. */
import { tables } from '../tables';
import { times } from './drawing';
import { bitmapFonts } from './fonts';
import { animationFrames } from './frames';
import { kit } from './kit';
import { particleFiles, particlePictures } from './particles';
import { ownSkeletons } from './skeletons';

/**
 * Two digits at least, so 7 becomes "07": `ChatFace/07_10001.png`, and with the zero written
 * before it `MainUI/vip_007.png`.
 */
const two = (n: number) => String(n).padStart(2, '0');
const numbered = (count: number, name: (n: number) => string) => times(count, i => name(i + 1));

/**
 * Gathers paths from three sources: rows of the tables, lists that other modules keep, and counts
 * written out below. Those counts follow no table, so a longer family of pictures needs its number
 * raised here.
 */
export function composedPaths(): string[] {
  const { card, fashion, CreateRole, Animation, chapter, Comic, MainUI, live_type, LuxuryShipModel, pd_Factory } =
    tables;
  // One card gives five paths, since its avatar is wanted both as a package picture and as a card
  // picture.
  const cards = card.flatMap(({ avatar, bigImg, name_icon, desc_icon }) => [
    `res/Image/Package/${avatar}.png`,
    ...[avatar, bigImg, name_icon, desc_icon].map(name => `res/Image/Card/${name}.png`),
  ]);
  // Bare names, which get their folder and ending below. The column `fashion` is renamed to
  // `figure` to keep it apart from the table of that name.
  const figures = [
    ...fashion.flatMap(({ manFigure, girlFigure }) => [manFigure, girlFigure]),
    ...CreateRole.flatMap(({ head, fashion: figure }) => [head, figure]),
  ];
  // The set drops repeats and keeps the first place of each path. A comic without a background
  // adds nothing, and a live type whose icon holds a slash is passed over. `Comic` and
  // `pd_Factory` names bring their own endings, so none is added. Zeros written before `${n}` suit
  // one digit: a count of 10 would give `emblem_num_010`. Routes are numbered straight through the
  // chapters, so two chapters would give 1 to 30.
  return [
    ...new Set([
      ...Object.keys(kit).map(piece => `Common/${piece}.png`),
      ...Animation.map(({ atlas }) => `res/atlas/Animation/${atlas}.atlas`),
      ...animationFrames(),
      ...bitmapFonts.map(name => `res/Font/${name}.fnt`),
      ...ownSkeletons,
      ...particleFiles,
      ...particlePictures,
      ...cards,
      ...figures.map(name => `res/Image/Role/${name}.png`),
      ...Comic.flatMap(({ bg }) => (bg ? [`res/Image/Comic/${bg}`] : [])),
      ...live_type.filter(({ icon }) => !icon.includes('/')).map(({ icon }) => `res/Image/WebCast/${icon}.png`),
      ...pd_Factory.flatMap(({ res }) => res.map(name => `res/Image/Product/${name}`)),
      ...LuxuryShipModel.flatMap(({ dirAtlas }) => numbered(2, n => `${dirAtlas}/${n}.png`)),
      ...MainUI.map(({ id }) => `MainUINew/Icon_${id}.png`),
      ...numbered(chapter.length * 15, n => `res/Image/PVE/Route_UnLock_${n}.png`),
      ...numbered(12, n => `Lottery/zodiac_common_${n}.png`),
      ...numbered(12, n => `Lottery/zodiac_selected_${n}.png`),
      ...numbered(35, n => `ChatFace/${two(n)}_10001.png`),
      ...numbered(14, n => `MainUI/vip_0${two(n)}.png`),
      ...numbered(14, n => `Vip/enent_icon_vip${n}.png`),
      ...numbered(3, n => `Rank/rank_icon${n}.png`),
      ...numbered(3, n => `Rank/rank_under_${n}.png`),
      ...numbered(5, n => `Renown/emblem_num_0${n}.png`),
      ...numbered(5, n => `Renown/emblem_bottom_0${n}.png`),
      ...numbered(5, n => `Renown/emblem_name_bottom_0${n}.png`),
      ...numbered(6, n => `Activity/sz_ting_0000${n}.png`),
      ...numbered(5, n => `Guild/lw_${n}.png`),
      ...numbered(5, n => `Guild/lw_k_${n}.png`),
      ...numbered(9, n => `Market/icon_tabs_00${n}.png`),
      ...numbered(4, n => `res/Image/Weal/repast_card_00${n}.png`),
      ...numbered(6, n => `res/Image/ParadiseLand/0${n}.png`),
      ...numbered(4, n => `res/Image/Order/beijing0${n}a.png`),
      ...numbered(4, n => `res/Image/Order/beijing0${n}b.png`),
      ...numbered(4, n => `res/Image/Order/beijing0${n}c.jpg`),
      ...['kongzhitai', 'pingtai', 'shengjiang'].flatMap(name => numbered(4, n => `res/Image/Order/${name}0${n}.png`)),
    ]),
  ];
}
