import type { Rows } from '../src/Modules/Config/Tables';
import { redpacket } from './guild';
import { letter, tip } from './make';
import { link } from './player';

/** Using an envelope in the bag follows the link with its goods id, which sends it. */
export const FuncLink: Rows<'FuncLink'> = redpacket.map(({ itemId }) =>
  link(itemId, '公会红包', 'Icon_GuildRedEnvelope', 1, itemId),
);

export const LangTxt: Rows<'LangTxt'> = [
  tip(3621, '这个红包已经过期了'),
  tip(3622, '你已经领过这个红包了'),
  tip(3623, '手慢了，红包已被抢完'),
  ...letter(3624, '红包退回', '你在公会里发的红包没有被抢完，剩下的绑钻退还给你，请查收！'),
];
