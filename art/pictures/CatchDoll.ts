/*
 * Maps the pictures of the doll machine to their drawers; the dolls also look up their worth in
 * the game's tables, so a change there can alter a picture.
 */
import { tables } from '../../tables';
import { pictures } from '../declare';
import * as machine from './CatchDoll/machine';
import { doll } from './CatchDoll/plush';

/**
 * A doll without a row, or whose row has no wish, counts as 1.
 */
const worthOf = (id: number) => tables.CatchDoll_Doll.find(row => row.id === id)?.wish ?? 1;

export default pictures({
  'res/Image/CatchDoll/catch_doll_bg.png': machine.cabinet,
  'res/Image/CatchDoll/glass.png': machine.glass,
  'res/Image/CatchDoll/track.png': machine.belt,
  'res/Image/CatchDoll/small_2.png': () => doll(2, worthOf(2)),
  'res/Image/CatchDoll_Doll/img_#.png': id => doll(id, worthOf(id)),
  'CatchDoll/lamps.png': machine.lamps,
  'CatchDoll/trolley.png': machine.trolley,
  'CatchDoll/cable.png': machine.cable,
  'CatchDoll/hub.png': machine.hub,
  'CatchDoll/leftArm.png': machine.leftArm,
  'CatchDoll/rightArm.png': machine.rightArm,
  'CatchDoll/button.png': machine.bigButton,
});
