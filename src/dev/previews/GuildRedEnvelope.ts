/*
 * Shows guild red envelopes from the button to the opened envelope, with the list and its ranking.
 * The helpers build on each other: open the list, pick the first envelope, tear it open.
 */
import { trayOf } from '../../../server/areas/redEnvelopes';
import { guildOf } from '../../../server/guild/world';
import { set } from '../../engine';
import { GuildRedEnvelopeDetailView } from '../../Modules/GuildRedEnvelope/View/GuildRedEnvelopeDetailView';
import { GuildRedEnvelopeView } from '../../Modules/GuildRedEnvelope/View/GuildRedEnvelopeView';
import type { Visit } from '../entry';
import { previews, see, touch, views } from '../preview';

async function openList() {
  await touch('抢红包');
  return see(GuildRedEnvelopeView);
}

/**
 * Needs at least one envelope in the list.
 */
async function pickUp() {
  await touch((await openList()).redEnvelopeList.$cells[0]);
  return see(GuildRedEnvelopeDetailView);
}

const tearOpen = async () => touch((await pickUp()).btnOpen);

/**
 * Clears the envelopes and each member's count, so both the list and the ranking are empty. The
 * role must be in a guild.
 */
function forgetAll({ role }: Visit) {
  const guild = guildOf(role)!;
  trayOf(guild).envelopes = [];
  for (const member of guild.members) member.rpk_num = 0;
}

/**
 * Puts the view up directly instead of through its button, so it does not depend on that button
 * being shown.
 */
async function openAnyway(button?: string) {
  views().popView(GuildRedEnvelopeView);
  if (button) await touch(button);
}

export default previews({
  button: () => see('抢红包'),
  list: openList,
  empty: { before: forgetAll, show: () => openAnyway() },
  sealed: pickUp,
  opening: { show: tearOpen, after: 0.9 },
  opened: { show: tearOpen, after: 2.5 },
  taken: () => openAnyway('已领取'),
  tooLate: () => openAnyway('已抢完'),
  ranking: {
    before: ({ role }) => set(guildOf(role)!.member(role.id)!, { rpk_num: 12 }),
    show: () => openAnyway('红包榜'),
  },
  emptyRanking: { before: forgetAll, show: () => openAnyway('红包榜') },
});
