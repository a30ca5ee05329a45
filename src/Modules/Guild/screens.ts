/** The guild's screens, for who redraws them. */
import { PanelGuild } from './View/PanelGuild';

/** Null unless it shows. */
export const shownRoot = () => (PanelGuild.Instance?.IsActive() ? PanelGuild.Instance : null);

export const infoPage = () => shownRoot()?.guildInfoView ?? null;
