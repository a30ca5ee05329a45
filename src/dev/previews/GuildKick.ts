/*
 * Shows the guild's kick challenge: the gate, its prizes and ranking, and both outcomes of a
 * fight. Entries alter the role or the other guilds first and then open the same page.
 */
import { allGuilds } from '../../../server/guild/world';
import { KickResult } from '../../Modules/Guild/enums';
import { GuildKickFail } from '../../Modules/Guild/View/Kick/GuildKickFail';
import { GuildKickSucc } from '../../Modules/Guild/View/Kick/GuildKickSucc';
import type { Visit } from '../entry';
import { challenge, openGuildTab, openKickChallenge } from '../guildSteps';
import { pass, previews, see, touch } from '../preview';

/**
 * Opens the page, starts the challenge with a fixed outcome and lets 28 pass before looking for
 * the matching result view.
 */
const fight =
  (isWon: boolean) =>
  async ({ role }: Visit) => {
    await openKickChallenge();
    await challenge(role, 0, isWon);
    await pass(28);
    await (isWon ? see(GuildKickSucc) : see(GuildKickFail));
  };

export default previews({
  activities: () => openGuildTab('活动'),
  gate: openKickChallenge,
  fewBoundDiamonds: { before: ({ role }) => (role.attr.diamond = 3), show: openKickChallenge },
  fought: {
    before({ role }) {
      const states = [KickResult.Won, KickResult.Open, KickResult.Lost, KickResult.Open];
      // Paired by position: 10026 is won, 10030 open, 10017 lost and 10022 open.
      role.kick.targets = [10026, 10030, 10017, 10022].map((id, i) => ({ id, state: states[i] }));
      role.kick.claimed = [10];
    },
    show: openKickChallenge,
  },
  noRival: {
    before({ role }) {
      // Skips the first guild and cuts every other down to its first member.
      for (const other of allGuilds(role).slice(1)) other.members.length = 1;
    },
    show: openKickChallenge,
  },
  prizes: async () => touch((await openKickChallenge()).box4.findChild('clickArea')),
  async rank() {
    await openKickChallenge();
    await touch('踢馆排行');
  },
  won: fight(true),
  lost: fight(false),
});
