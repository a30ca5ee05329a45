/*
 * Pairs picture paths with the functions that draw them, passed uncalled; `sign` is called right
 * here, since it makes its entry from an icon's name.
 */
import { pictures, sign } from '../declare';
import { broadcast, callingCard, fame, garage, roses, salon } from './RoleInfo/showcase';

export default pictures({
  'res/Image/RoleInfo/card.png': callingCard,
  'res/Image/RoleInfo/broadcast.png': broadcast,
  'RoleCard/fame.png': fame,
  'RoleCard/details.png': sign('identification-card'),
  'RoleCard/team.png': sign('handshake'),

  'RoleInfo/player_01.png': salon,
  'RoleInfo/player_04.png': garage,
  'RoleInfo/roses.png': roses,
});
