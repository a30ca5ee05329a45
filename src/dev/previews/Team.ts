/*
 * Shows the team bar, the team view and the invitations, with a mate or alone. The team is formed
 * on the server side, before the visit or while a view is already open.
 */
import { formTeam } from '../../../server/areas/team';
import { TeamBarView } from '../../Modules/Team/View/TeamBarView';
import type { Visit } from '../entry';
import { openInvitations, openTeam } from '../matchSteps';
import { previews, see, touch } from '../preview';

const withMate =
  (mate: number) =>
  ({ role }: Visit) =>
    formTeam(role, role.id, mate);

export default previews({
  bar: { before: withMate(10002), show: () => see(TeamBarView) },
  folded: async () => touch((await see(TeamBarView)).titleImg),
  alone: openTeam,
  full: { before: withMate(10005), show: openTeam },
  friends: openInvitations,
  async joined({ role }) {
    await openInvitations();
    // Formed after the invitations are open, so the change reaches a view already on screen.
    formTeam(role, role.id, 10002);
  },
  // The argument is evaluated first, so the invitations are open before the text is touched.
  guild: async () => touch('公会成员', await openInvitations()),
  nobody: { before: ({ role }) => (role.friends = []), show: openInvitations },
});
