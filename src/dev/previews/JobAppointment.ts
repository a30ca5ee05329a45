/*
 * Shows the company with its departments, their charts and single posts. Helpers go from the
 * company into a department, then to a post. Staffing is written to the role beforehand where an
 * entry needs it.
 */
import { set } from '../../engine';
import { DepartDetailView } from '../../Modules/JobAppointment/View/DepartDetailView';
import type { Visit } from '../entry';
import { previews, see, touch, views } from '../preview';
import { enterDepartment, openCompany } from '../trainSteps';

async function chart(type: number, post?: string) {
  await openCompany();
  const view = await enterDepartment(type);
  if (post) await touch(post, view);
}

/**
 * Opens the chart of department 1 first, whichever post is asked for.
 */
async function detail(postId: number) {
  await chart(1);
  views().openView(DepartDetailView, [postId, 0, 1]);
  await see(DepartDetailView);
}

function grown({ role }: Visit) {
  // Cards fill posts 6, 3, 5 and 1 in that order: `staffed(2004, 2002)` puts 2004 in post 6 and
  // 2002 in post 3. At most four cards fit.
  const staffed = (...cards: number[]) => cards.map((card_id, i) => ({ id: [6, 3, 5, 1][i], card_id }));
  role.give([15, 2004, 1], [15, 2006, 1], [15, 2007, 1], [15, 2008, 1]);
  role.departments = [
    { id: 1, lev: 5, careers: staffed(2005, 2001, 2003) },
    { id: 2, lev: 4, careers: staffed(2004, 2002) },
    { id: 3, lev: 5, careers: staffed(2008, 2007, 2006) },
  ];
}

export default previews({
  tower: openCompany,
  grown: { before: grown, show: openCompany },
  founded: {
    before: ({ role }) => {
      role.departments = [1, 2, 3].map(id => ({ id, lev: 0, careers: [] }));
    },
    show: openCompany,
  },
  levelUp: { show: async () => touch('升级', (await openCompany()).Department1), after: 0.3 },
  chart: () => chart(1, '内容总监'),
  vacantChart: () => chart(3),
  picker: {
    // Changes the role's last card, so there must be one.
    before: ({ role }) => set(role.cards.at(-1)!, { mng_lv: 0 }),
    show: () => chart(1, '剪辑师'),
  },
  appointed: { show: () => chart(1, '一键任职'), after: 0.3 },
  post: () => detail(6),
  vacantPost: () => detail(5),
});
