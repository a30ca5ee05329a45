/*
 * Declares the pictures of the fight by the paths they are saved under, each with the function
 * that draws it. Where a path holds a #, the function is given an id and draws that opponent,
 * place or stage. Most drawings come from the pieces of the fight; the figures and stage posters
 * are composed here from people and places. After the table follow the pictures that come in
 * series: symbols for two atlases, numbered hearts and the films of the effects.
 */
import { each, lettering, numbered, pictures, sign } from '../declare';
import { clip, crop, drawing, edged, group, place, rect } from '../drawing';
import { fullFigure, head } from '../figures/figure';
import { film } from '../films';
import { ribbonWords } from '../ornaments';
import { gloss } from '../palette';
import { opponent, streamer } from '../people';
import { rowOf } from '../rows';
import * as pieces from './CardFight/pieces';
import { haunt, studio } from './CardFight/places';

/** The raised hand points at the player. */
function facingLeft(id: number) {
  // The mirrored figure would lie between -width and 0; moving it by its width brings it back into
  // the picture.
  const { width, height, svg } = fullFigure(opponent(id), false);
  return drawing(width, height, group(`translate(${width} 0) scale(-1 1)`, svg));
}

/** Announces a stage: its opponent, or 小雨 where it is a story. */
function poster(id: number) {
  // An id without a row in Character marks a story, so the lookup has to come before opponent() is
  // asked for that id.
  const who = rowOf('Character', id) ? facingLeft(id) : fullFigure(streamer(2001), false);
  // The place is moved up by 140, so the crop of 460 shows a band from its middle and not its top.
  const picture = crop(0, 0, 720, 460, place(haunt(id), 0, -140, 720) + place(who, 300, -10, 430));
  const rim = rect(3, 3, 714, 454, 'none', 26, edged('#ffd76a', 6));
  // The rim is added after the clipping. Its stroke of 6 lies 3 inside the edge, so it fills the
  // outermost 6 and covers the border of the rounded cut.
  return drawing(720, 460, clip(rect(0, 0, 720, 460, '#000', 28), picture) + rim, { scale: 1 });
}

/** The fight shows its effects three times as large. */
const effectDetail = 3;

/**
 * Functions that need no choice are given as they are; the others are wrapped to fix their tones
 * or sides. The gloom of the player's half falls by 116, about as much as the dividing line does
 * across a width of 720. The hearts stop at 4 because pieces.heart has four tones.
 */
export default pictures(
  {
    'res/Image/Character/head_#.png': id => head(opponent(id), 128),
    'res/Image/Character/image_#.png': facingLeft,
    'res/Image/Character/haunt_#.jpg': haunt,
    'res/Image/Character/studio_#.png': studio,
    'res/Image/checkpoint/imgStage_#.png': poster,

    'res/Image/CardFight/aura.png': pieces.aura,
    'res/Image/CardFight/bossPlate.png': pieces.bossPlate,
    'res/Image/CardFight/desk.png': pieces.desk,
    'res/Image/CardFight/divide.png': pieces.divide,
    'res/Image/CardFight/spark.png': pieces.spark,
    'res/Image/CardFight/versus.png': pieces.versus,
    'CardFight/barBed.png': pieces.barBed,
    'CardFight/barRim.png': pieces.barRim,
    'CardFight/barTrail.png': () => pieces.barFill('#ffffff', '#ffe56d'),
    'CardFight/bar_boss.png': () => pieces.barFill(...gloss.rose),
    'CardFight/bar_role.png': () => pieces.barFill(...gloss.sky),
    'CardFight/bubble_boss.png': () => pieces.bubble('rose', true),
    'CardFight/bubble_role.png': () => pieces.bubble('sky', false),
    'CardFight/remark_boss.png': () => pieces.remark('rose'),
    'CardFight/remark_role.png': () => pieces.remark('sky'),
    'CardFight/gloom_boss.png': () => pieces.gloom(0),
    'CardFight/gloom_role.png': () => pieces.gloom(116),
    'CardFight/flash.png': pieces.flash,

    'res/Image/CardFight/verdict.png': pieces.verdict,
    'res/Image/CardFight/shougouchenggong.png': () => ribbonWords('挑战成功', 'rose', 'gold'),
    'res/Image/CardFight/shougoushibai.png': () => ribbonWords('挑战失败', 'grape', 'grey'),
    'CardFight/headFrame.png': pieces.headFrame,
    'CardFight/markPin.png': pieces.markPin,
    'CardFight/tp_1010_001.png': lettering('及格', 'sky', 76),
    'CardFight/tp_1010_002.png': lettering('优秀', 'rose', 76),
    'CardFight/tp_1010_003.png': lettering('完美', 'gold', 76),
    'CardFight/tp_1010_004.png': lettering('再接再厉', 'grey', 54),
  },
  ...Object.entries({
    czl: 'light-bulb',
    fxl: 'magnifying-glass-tilted-left',
    gtl: 'speech-balloon',
    zxl: 'flexed-biceps',
  }).map(([kind, icon]) => each(['CardFight', 'Management'], atlas => `${atlas}/symbol_${kind}.png`, sign(icon))),
  numbered(4, n => `CardFight/heart_${n}.png`, pieces.heart),
  film('Negotiation/baodian_hong', 130, 130, pieces.bang('#ff4f7a', '啪!'), effectDetail),
  film('Negotiation/baodian_huang', 130, 130, pieces.bang('#ffa51f', '咚!'), effectDetail),
  film('Negotiation/guquan_qian', 90, 90, pieces.scatter('red-heart', 'star', 'blue-heart'), effectDetail),
  film('Negotiation/yusuan_qian', 90, 90, pieces.scatter('coin', 'broken-heart', 'droplet'), effectDetail),
);
