/*
 * Binds the paths of the contest's images and skeletons to the functions that draw them, and
 * exports the result as one declaration. A table holds the fixed paths; where a drawing needs
 * words, a tone or a flag, an arrow function supplies them, so the table holds functions and not
 * finished drawings. After it come families of paths built from a place, a tone or a contest id,
 * and the same value goes on to the function that draws.
 */
import { match } from '../../tables/contests';
import { each, numbered, pictures } from '../declare';
import { trophy } from '../honours';
import { medal, ribbonWords } from '../ornaments';
import { splendour } from '../skeletons/things';
import * as pieces from './Match/pieces';
import { emblem, poster, posterFrame } from './Match/posters';
import * as scenes from './Match/scenes';

/**
 * Posters and emblems both run over these ids, so a new row in the contest table gains both
 * pictures without a change here. An id that has no theme in posters.ts borrows that of 107.
 */
const contests = match.map(({ id }) => id);

/**
 * The tones of the podiums are marked as const so that they stay literal types, which stagePodium
 * needs for its Gloss parameter.
 */
export default pictures(
  {
    'res/Image/Match/stadium.jpg': scenes.stadium,
    'res/Image/Match/champion.png': scenes.champion,
    'res/Image/Match/closingTime.png': scenes.closingTime,
    'res/Image/Match/rankHead.png': scenes.rankHead,
    'res/Image/Match/redCarpet.png': scenes.redCarpet,
    'res/Image/Match/boxOffice.png': scenes.boxOffice,
    'res/Image/Match/reminder.png': scenes.reminder,
    'res/Image/Match/posterFrame.png': posterFrame,
    'res/Image/Match/scoreboard.png': pieces.scoreboard,
    'res/Image/Match/desk.png': pieces.desk,
    'res/Image/Match/begins.png': () => ribbonWords('比赛开始', 'rose', 'gold'),
    'res/Image/Match/won.png': () => ribbonWords('挑战成功', 'rose', 'gold'),
    'res/Image/Match/ranked.png': () => ribbonWords('排名奖励', 'grape', 'gold'),
    'res/Image/Match/failed.png': () => ribbonWords('挑战失败', 'grape', 'grey'),
    'res/Image/Match/timedOut.png': () => ribbonWords('时间到了', 'sky', 'grey'),
    'res/DragonBones/Match/ready.sk': () => splendour('#ffd76a', ['idle'], 170),

    'Match/guangzhu.png': () => pieces.followButton('关注', 'rose'),
    'Match/quguang.png': () => pieces.followButton('取关', 'grape'),
    'Match/bell.png': pieces.bell,
    'Match/card.png': pieces.programmeCard,
    'Match/vacancy.png': pieces.vacancy,
    'res/Image/Match/seam.png': pieces.seam,
    'Match/completed.png': pieces.completed,
    'Match/dusk.png': pieces.dusk,
    'Match/heat.png': pieces.heat,
    'Match/place.png': () => pieces.placePlate(false),
    'Match/place_own.png': () => pieces.placePlate(true),
    'Match/prize.png': pieces.prize,
    'Match/rule.png': pieces.rule,
    'Match/selected.png': pieces.selected,
    'Match/skill_1.png': () => medal('megaphone', '#ff4f97', 104),
    'Match/skill_2.png': () => medal('wrapped-gift', '#7646ff', 104),
    'Match/solo.png': () => medal('studio-microphone', '#7646ff', 108),
  },
  numbered(3, place => `Match/cup_${place}.png`, trophy),
  each(['gold', 'rose', 'sky'] as const, tone => `res/Image/Match/podium_${tone}.png`, scenes.stagePodium),
  each(contests, id => `res/Image/Match/poster_${id}.jpg`, poster),
  each(contests, id => `Match/emblem_${id}.png`, emblem),
);
