/*
 * Ties the paths of the live shows' images to the functions that draw them. The first table holds
 * single pictures; the `numbered` runs after it build both path and picture from a counter. The
 * drawing itself is done in the modules for posters, showroom, signs, stages and tea house, so a
 * new picture needs a function there and a path here. Paths are the contract with whoever loads
 * the images and must not change on one side alone.
 */
import { lettering, numbered, pictures } from '../declare';
import { drawing } from '../drawing';
import { confetti } from '../stage';
import { namedPoster, poster, teamPoster } from './WebCastActivity/posters';
import { carOnPodium, showroom, slides } from './WebCastActivity/showroom';
import * as signs from './WebCastActivity/signs';
import * as stages from './WebCastActivity/stages';
import { hand, lantern, stone, table, teaHouse } from './WebCastActivity/teaHouse';

/**
 * A function that needs no argument is listed bare, and one that needs colours or a number is
 * wrapped in an arrow, so that the table holds something to call and not a finished drawing. The
 * counters start at 1, which is why `slides`, an array, is read at `n - 1`. For the grades 22 is
 * added in the path only: grade 1 is `Live_hd_23` and grade 3 is `Live_hd_25`.
 */
export default pictures(
  {
    'res/Image/WebCast/Live_hd_fs.png': () => poster(1),
    'res/Image/WebCast/Live_hd_hc.png': () => poster(2),
    'res/Image/WebCast/Live_hd_ss.png': () => poster(3),
    'res/Image/WebCast/Live_hd_rl.png': teamPoster,
    'res/Image/WebCastActivity/banner.png': stages.banner,
    'res/Image/WebCastActivity/confetti.png': () => drawing(720, 520, confetti('result', 60, 720, 520)),

    'res/Image/Team/backstage.png': stages.backstage,
    'Team/captain.png': signs.captain,
    'Team/emptySeat.png': signs.emptySeat,
    'Team/offline.png': signs.offline,

    // They stretch, which would make the whole sheet of the shows lossless. That of the room is so already.
    'WebCast/Live_hd_31.png': () => signs.lineGround('#f0305f', '#7a1470', '#ffd0dc'),
    'WebCast/Live_hd_32.png': () => signs.lineGround('#ffd04d', '#ff8a1f', '#fff6d0'),
    'WebCastActivity/beam.png': stages.beam,
    'WebCastActivity/bomb.png': signs.bombSign,
    'WebCastActivity/clock.png': signs.clock,
    'WebCastActivity/heart.png': signs.heartSign,
    'WebCastActivity/scoreBoard.png': signs.scoreBoard,
    'WebCastActivity/scoreFill.png': signs.scoreFill,
    'res/DragonBones/Effect/danmutexiao.sk': signs.bursts,

    'res/Image/WebCastActivity/fansStage.jpg': stages.fansStage,

    'res/Image/WebCast/Live_hd_hc_bg.png': showroom,
    'res/Image/WebCast/Live_hd_hc_01.png': carOnPodium,
    'WebCastActivity/glint.png': signs.glint,

    'res/Image/WebCast/Live_hd_ss_bg.png': teaHouse,
    'res/Image/WebCastActivity/gomokuTable.png': table,
    'res/Image/WebCastActivity/hand_black.png': () => hand('#7c4dff'),
    'res/Image/WebCastActivity/hand_white.png': () => hand('#2fb8a8'),
    'WebCastActivity/Live_hd_04.png': () => stone(true),
    'WebCastActivity/Live_hd_05.png': () => stone(false),
    'WebCastActivity/lantern.png': lantern,

    'res/Image/WebCast/Live25.png': stages.arena,
    'res/Image/WebCastActivity/partnerWanted.png': stages.partnerWanted,
    'WebCastActivity/hotMoment.png': lettering('热力时刻', 'gold', 46),
    'WebCastActivity/name1.png': () => signs.namePlate('rose'),
    'WebCastActivity/name2.png': () => signs.namePlate('sky'),
  },
  numbered(2, row => `res/Image/WebCastActivity/crowd${row}.png`, stages.crowd),
  numbered(
    4,
    n => `res/Image/WebCast/car_info_${n}.png`,
    n => slides[n - 1](),
  ),
  numbered(4, show => `WebCastActivity/Live_hd_image${show}.png`, namedPoster),
  numbered(3, grade => `WebCastActivity/Live_hd_${22 + grade}.png`, signs.grade),
);
