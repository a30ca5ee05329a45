/*
 * Stops the reveal of a new card at different times. The card is handed over by `GetNewRole`
 * before `ShowNewRole` is called, so that there is one to show. Scenes that give no time wait 4.5
 * seconds.
 */
import { cards } from '../../Modules/Card/CardManager';
import { CardNewRoleView } from '../../Modules/Card/View/CardNewRoleView';
import { type Preview, previews, see } from '../preview';

const reveal = (card: number, after = 4.5): Preview => ({
  show() {
    cards().GetNewRole(card);
    cards().ShowNewRole();
    return see(CardNewRoleView);
  },
  after,
});

export default previews({
  suspense: reveal(2006, 1.3),
  turning: reveal(2008, 2.05),
  r: reveal(2001),
  sr: reveal(2004),
  ssr: reveal(2006),
  sp: reveal(2007),
});
