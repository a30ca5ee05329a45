import { items } from '../../../tables/make';
import { getInstance } from '../../Common';
import { CommonEnum } from '../../Modules/Common/CommonEnum';
import { PanelUserInfoView } from '../../Modules/GrowSys/View/PanelUserInfoView';
import { MainUiManager } from '../../Modules/MainUI/MainUiManager';
import { previews, see, touch } from '../preview';

async function visit(...taps: string[]) {
  getInstance(MainUiManager).OnClickIcon(CommonEnum.Icon_Home);
  await see(PanelUserInfoView);
  for (const words of taps) await touch(words);
}

export default previews({
  home: () => visit(),
  newcomer: { as: 'newcomer', show: () => visit() },
  attributes: () => visit('详情'),
  vipTitles: () => visit('称号'),
  earnedTitles: async ({ role }) => {
    role.push('m_title_get_toc', { data: { id: 9, active: true, etime: role.now + 200_000 } });
    await visit('称号', '成就称号');
  },
  fashion: { before: ({ role }) => role.give(items(1070001, 2), items(1070003, 1)), show: () => visit('时装') },
  tryingOn: () => visit('时装', '赛博霓虹'),
  fullStars: {
    before: ({ role }) => Object.assign(role, { fashions: { 1: 3, 2: 5 }, wornFashion: 2 }),
    show: () => visit('时装'),
  },
});
