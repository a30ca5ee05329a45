/** What a tap on a link in a line does. */
import { getInstance } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { config } from '../Config/ConfigManager';
import { guilds } from '../Guild/GuildManager';
import { GuildModel } from '../Guild/GuildModel';
import { GuildRedEnvelopeView } from '../GuildRedEnvelope/View/GuildRedEnvelopeView';
import { mainUi } from '../MainUI/MainUiManager';
import type { p_chat_msg } from '../Net/Proto';
import { stages } from '../PVE/PVEManager';
import { Tips } from '../TipAlert/Tips';
import { PanelVip } from '../Vip/View/PanelVip';
import { room } from '../WebCast/WebCastManager';
import { Marker } from './enums';

/** Rows of `MainUI`. */
const vipEntry = 26;
const guildEntry = 27;

/**
 * A marker that has no entry here does nothing when tapped: the table is partial, and followLink
 * calls an entry only if it finds one.
 */
const actions: Partial<Record<Marker, (line: p_chat_msg) => void>> = {
  [Marker.Recruit]: applyToGuild,
  [Marker.LiveRoom]: goToRoom,
  [Marker.RedEnvelope]: openEnvelopes,
  [Marker.VipGift]: openVip,
};

export function followLink(marker: Marker, line: p_chat_msg) {
  actions[marker]?.(line);
}

/** Closes the chat and whatever it was opened over, such as the quiz. */
const leave = () => views().closeAllPopViews();

function goToRoom({ role_id }: p_chat_msg) {
  leave();
  room().goToRoomOf(role_id);
}

/**
 * Unlike the room and the VIP panel, the envelopes open without leave(), so this code doesn't
 * close the chat beneath them.
 */
function openEnvelopes() {
  views().popView(GuildRedEnvelopeView);
}

function openVip() {
  const entry = config().GetConfigByIdAync('MainUI', vipEntry);
  if (!entry) return;
  // A locked entry only shows the level from the second item of its condition, and the chat stays
  // open because leave() comes after this check.
  if (!mainUi().judgeIsOpen(entry)) return Tips.ShowTip(`VIP功能${entry.condition?.[1]}级开启`);
  leave();
  views().openView(PanelVip);
}

/**
 * The checks run from stage to membership to guild id to pending request, and the first that fails
 * ends the tap. An id of 0 or less ends it without a tip.
 */
function applyToGuild({ target_id: guildId }: p_chat_msg) {
  const stage = config().GetConfigByIdAync('MainUI', guildEntry)?.condition?.[1] ?? 0;
  const guild = guilds();
  if (!stages().GetStageStatusById(stage)) {
    const row = config().GetConfigByIdAync('checkpoint', stage);
    if (row) Tips.ShowTip(`通关关卡${row.stageName}解锁公会`);
    return;
  }
  if (guild.HaseGuild()) return Tips.ShowTip('您已经有公会了');
  if (guildId <= 0) return;
  if (guild.GetHasRequestGuild(guildId)) Tips.ShowTip('该公会已经发送过申请');
  else getInstance(GuildModel).GuildRequestTos(guildId);
}
