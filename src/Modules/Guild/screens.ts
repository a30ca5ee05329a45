/** The guild's screens, for who redraws them. */
import { findClass } from '../../Common';

/** Null unless it shows. */
export function shownRoot() {
  const root = findClass('PanelGuild')?.Instance;
  return root?.IsActive() ? root : null;
}

export const infoPage = () => shownRoot()?.guildInfoView ?? null;
