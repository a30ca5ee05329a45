/*
 * Binds each storeroom drawing to its asset path; the functions are handed over uncalled, and the
 * `.sk` path takes the keeper's skeleton instead of a still picture.
 */
import { pictures } from '../declare';
import { counter, crusher, donationBox, emptyCase, keeper, storeroom, token } from './GuildStore/storeroom';

export default pictures({
  'res/Image/GuildStore/storeroom.jpg': storeroom,
  'res/Image/GuildStore/counter.png': counter,
  'res/DragonBones/GuildStore/keeper.sk': keeper,
  'res/Image/GuildStore/donationBox.png': donationBox,
  'res/Image/GuildStore/crusher.png': crusher,
  'GuildStore/token.png': token,
  'GuildStore/emptyCase.png': emptyCase,
});
