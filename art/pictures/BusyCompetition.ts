/*
 * Pairs the picture paths of a business contest with the functions that draw them, from the lobby
 * to the result of a duel. Drawing functions that need no arguments are handed over as they are,
 * the others wrapped in arrows. `exhibit` sets four things to tap above their names, and takes
 * finished shapes made by the two modules for lobby and prizes.
 */
import { lettering, numbered, pictures } from '../declare';
import { ribbonWords } from '../ornaments';
import { board, chandelier, cup, exhibit, lobby, ruleBook } from './BusyCompetition/lobby';
import * as prizes from './BusyCompetition/prizes';
import { lastBox, niche, stall, surprise } from './BusyCompetition/stall';

/**
 * The counts given to `numbered` must fit the lists behind them: `milestone` and `outcome` look up
 * entry n - 1 among four tones and three pictures.
 */
export default pictures(
  {
    'res/Image/BusyCompetition/pvp_under_bg.jpg': lobby,
    'BusyHall/board.png': board,
    'BusyHall/chandelier.png': chandelier,
    'BusyHall/ranking.png': () => exhibit(cup(1, 124), '排行榜'),
    'BusyHall/rewards.png': () => exhibit(prizes.briefcase('rose', 5), '奖励'),
    'BusyHall/shop.png': () => exhibit(surprise, '道具商店'),
    'BusyHall/rules.png': () => exhibit(ruleBook, '规则'),

    'res/Image/BusyCompetition/pvp_txt_shop.png': lettering('商战商店', 'gold'),
    'res/Image/BusyCompetition/stall.png': stall,
    'res/Image/BusyCompetition/lastBox.png': lastBox,
    'res/Image/BusyCompetition/niche.png': niche,
    'res/Image/BusyCompetition/podiumSky.jpg': prizes.podiumSky,
    'res/Image/BusyCompetition/prizeTable.png': prizes.prizeTable,
    'res/Image/Common/contest_award.png': prizes.grandPrize,
    'res/Image/BusyCompetition/exit.png': prizes.exit,

    'res/Image/BusyCompetition/pvp_txt_1.png': () => ribbonWords('商战胜利', 'rose', 'gold'),
    'res/Image/BusyCompetition/pvp_txt_2.png': () => ribbonWords('商战失败', 'grape', 'grey'),
    'res/Image/BusyCompetition/pvp_txt_3.png': () => ribbonWords('势均力敌', 'sky', 'gold'),
    'res/Image/BusyCompetition/confetti.png': prizes.confettiRain,
  },
  numbered(4, n => `BusyHall/milestone_${n}.png`, prizes.milestone),
  numbered(3, n => `res/Image/BusyCompetition/outcome_${n}.png`, prizes.outcome),
);
