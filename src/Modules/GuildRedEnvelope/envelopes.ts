import { Global } from '../Common/Global';
import type { p_redpacket } from '../Net/Proto';

export const ownShareOf = ({ roles }: p_redpacket) =>
  roles?.find(({ role_id }) => role_id === Global.role_base.role_id) ?? null;

/** Something is left in it, and the player has had none of it. */
export const isOpenable = (envelope: p_redpacket) => envelope.left_val > 0 && !ownShareOf(envelope);
