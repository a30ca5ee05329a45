/*
 * Shows the role's own pages by going home and tapping labels in turn, after giving the role
 * titles, fashions or another sex.
 */
import { items } from '../../../tables/make';
import { set } from '../../engine';
import { goHome } from '../growSysSteps';
import { previews } from '../preview';

export default previews({
  home: () => goHome(),
  newcomer: { as: 'newcomer', show: () => goHome() },
  attributes: () => goHome('详情'),
  vipTitles: () => goHome('称号'),
  earnedTitles: async ({ role }) => {
    // Sent before the page opens; the title ends 200,000 after the role's present time.
    role.push('m_title_get_toc', { data: { id: 9, active: true, etime: role.now + 200_000 } });
    await goHome('称号', '成就称号');
  },
  fashion: { before: ({ role }) => role.give(items(1070001, 2), items(1070003, 1)), show: () => goHome('时装') },
  tryingOn: { before: ({ role }) => set(role.base, { sex: 2 }), show: () => goHome('时装', '赛博霓虹') },
  fullStars: {
    // Owns fashions 1 and 2 and wears 2.
    before: ({ role }) => set(role, { fashions: { 1: 3, 2: 5 }, wornFashion: 2 }),
    show: () => goHome('时装'),
  },
});
