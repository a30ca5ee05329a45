import { pictures, piece } from '../declare';

export default pictures({
  'RoleInfo/player_01.png': piece('page'),
  'RoleInfo/player_04.png': piece('page'),
});
