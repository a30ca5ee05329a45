import { area } from '../area';

export default area({
  m_guild_store_tos: () => ({}),
});
