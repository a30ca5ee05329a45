/*
 * Ties each picture path of the red envelopes to an export of the `paper` module, handed over as
 * it is, with no arguments fixed here. The first entry is a `.sk` path and the others are `.png`,
 * so its export has to suit that kind.
 */
import { pictures } from '../declare';
import * as paper from './GuildRedEnvelope/paper';

export default pictures({
  'res/DragonBones/RedEnvelope/button.sk': paper.button,
  'res/Image/RedEnvelope/gate.png': paper.envelopeGate,
  'res/Image/RedEnvelope/honourGate.png': paper.honourGate,
  'RedEnvelope/lantern.png': paper.lantern,
  'RedEnvelope/vacant.png': paper.vacant,
  'RedEnvelope/sealed.png': paper.sealed,
  'RedEnvelope/unsealed.png': paper.unsealed,
  'RedEnvelope/token.png': paper.token,
  'RedEnvelope/luckyCat.png': paper.luckyCat,

  'res/Image/RedEnvelope/closed.png': paper.closed,
  'res/Image/RedEnvelope/pocket.png': paper.pocket,
  'RedEnvelope/flap.png': paper.flap,
  'RedEnvelope/lining.png': paper.lining,
  'RedEnvelope/card.png': paper.card,
  'RedEnvelope/coin.png': paper.coin,
  'RedEnvelope/cash.png': paper.cash,
  'RedEnvelope/rule.png': paper.rule,
});
