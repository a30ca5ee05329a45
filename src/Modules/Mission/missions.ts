/** What missions tell of themselves. */
import { Sex } from '../Common/enums';
import { Global } from '../Common/Global';
import type { mission } from '../Config/Tables';
import { MissionState } from './enums';
import type { MissionVo } from './MissionVo';

const { done, running, claimed, waiting } = MissionState;
/**
 * The index is the rank: done 0, running 1, claimed 2, waiting 3. A state missing here would get
 * -1 and come first.
 */
const order = [done, running, claimed, waiting];

/** Those whose awards wait come first. */
export const byUrgency = (a: MissionVo, b: MissionVo) => order.indexOf(a.data.state) - order.indexOf(b.data.state);

/**
 * Picked at each call by the player's sex; any value but `man` gets `awards_girl`.
 */
export const awardsOf = (row: mission) => (Global.role_base.sex === Sex.man ? row.awards_boy : row.awards_girl);

export const emblemOf = ({ id }: mission) => `Mission/task_${id}.png`;
