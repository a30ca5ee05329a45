/*
 * Catches gift animations at fixed times. Each entry names a gift and the seconds that pass after
 * its animation is ready, so several entries can show one gift at different stages, as 3005 at
 * 1.9, 3.25 and 3.9.
 */
import { PanelEffect } from '../../Modules/WebCast/View/PanelEffect';
import { type Preview, previews, until } from '../preview';
import { hush, visitRoom } from '../webCastSteps';

/** A moment of a gift's animation. */
const moment = (gift: number, seconds: number): Preview => ({
  async show(game) {
    await visitRoom(game);
    await hush(game);
    // An effect that is still playing has to end first, or the wait below could take it for this
    // gift's.
    await until(() => !PanelEffect.instance?.isPlay);
    game.server.rules.commands.live_gift(game.role, gift);
    await until(() => PanelEffect.instance?.skArr[0]?.ready);
  },
  after: seconds,
});

export default previews({
  glowSticks: moment(3001, 0.8),
  rose: moment(3002, 0.8),
  megaphone: moment(3003, 0.9),
  balloons: moment(3004, 1.2),
  luckyBag: moment(3008, 1.25),
  carRaces: moment(3005, 1.9),
  carBoosts: moment(3005, 3.25),
  carIsGone: moment(3005, 3.9),
  rocketWaits: moment(3006, 0.7),
  rocketLifts: moment(3006, 1.75),
  rocketFlies: moment(3006, 3),
  rocketBursts: moment(3006, 4.8),
  castleGrows: moment(3007, 1.4),
  castleIsCrowned: moment(3007, 2.5),
  castleShines: moment(3007, 4.4),
});
