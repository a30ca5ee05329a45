import type { functionOpen } from '../../src/Modules/Config/Tables';
import { PresentState } from '../../src/Modules/FunctionOpen/enums';
import { area, refuse } from '../area';
import type { Role } from '../Role';
import { row, tables } from '../tables';

declare module '../deeds' {
  interface Deeds {
    /** By the row of `functionOpen`. */
    featurePresent: number;
  }
}

const isOpen = (role: Role, { condition: [kind, value = 0] }: functionOpen) =>
  kind === 1 ? role.base.level >= value : role.total(`stagePassed:${value}`) > 0;

const states = (role: Role) =>
  tables.functionOpen
    .filter(feature => isOpen(role, feature))
    .map(({ id }) => ({
      key: id,
      value: role.total(`featurePresent:${id}`) ? PresentState.Claimed : PresentState.Claimable,
    }));

/** A present for each feature that opens. */
export default area({
  onDeed(role, deed) {
    if (deed === 'level' || deed === 'stagePassed') role.push('m_open_list_toc', { succ: true, list: states(role) });
  },

  m_open_list_tos: role => ({ list: states(role) }),

  m_open_get_tos(role, { id }) {
    const feature = row('functionOpen', id);
    if (!feature || !isOpen(role, feature)) return refuse('条件未达成');
    if (role.total(`featurePresent:${id}`)) return refuse('次数已用完');
    role.did(`featurePresent:${id}`);
    return { awards: role.give(...feature.items) };
  },
});
