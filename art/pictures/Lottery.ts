/*
 * Pairs the image paths of the lottery with the code that draws them and passes the result to
 * `pictures`. Single images stand in one record, mostly drawn by the functions of `hall`. The
 * prize signs and the two rows of medallions come from `numbered`, where one counter builds both
 * the path and the drawing, so name and content cannot drift apart.
 */
import { lettering, numbered, pictures, sign } from '../declare';
import { both, burst, film, glowing, gold, rose } from '../films';
import { plate } from '../ornaments';
import { lantern, luckyCat } from './GuildRedEnvelope/paper';
import * as hall from './Lottery/zodiac';

/**
 * The place in this list is the number in the file name: `prize_0` is the crown and `prize_3` the
 * last medal. A longer list needs the count 4 below raised as well.
 */
const prizes = ['crown', '1st-place-medal', '2nd-place-medal', '3rd-place-medal'];

/**
 * `sign(...)` gives back a drawing function. The record takes it uncalled, while the callback for
 * `numbered` calls it at once, just as `hall.medallion` returns a finished drawing there.
 */
export default pictures(
  {
    'res/Image/Lottery/bg.jpg': hall.pavilion,
    'res/Image/Lottery/keeper.png': hall.keeper,
    'res/Image/Lottery/counter.png': hall.counter,
    'res/Image/Lottery/dial.png': hall.dial,
    'res/Image/Lottery/halo.png': hall.halo,
    'res/Image/Lottery/parchment.png': hall.parchment,
    'res/Image/Lottery/lottery_005.png': lettering('幸运生肖', 'gold'),
    'Lottery/cat.png': luckyCat,
    'Lottery/gold.png': hall.gold,
    'Lottery/lantern.png': lantern,
    'Lottery/socket.png': hall.socket,
    'Lottery/lottery_006.png': () => plate('未中奖', 'grape', 22),
    'Lottery/lottery_010.png': () => plate('已中奖', 'rose', 22),
    'Lottery/bought.png': () => plate('已购买', 'mint', 22),
    'Lottery/rank.png': sign('trophy'),
    'Lottery/history.png': sign('scroll'),
    'Lottery/tickets.png': sign('admission-tickets'),
    'Lottery/coin.png': sign('coin'),
  },
  numbered(
    4,
    n => `Lottery/prize_${n - 1}.png`,
    n => sign(prizes[n - 1])(),
  ),
  numbered(
    12,
    n => `Lottery/zodiac_common_${n}.png`,
    n => hall.medallion(n, false),
  ),
  numbered(
    12,
    n => `Lottery/zodiac_selected_${n}.png`,
    n => hall.medallion(n, true),
  ),
  film('Lottery/wheel', 300, 300, both(glowing(gold, 16), burst(rose))),
);
