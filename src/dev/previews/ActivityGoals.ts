/*
 * Brings up the screens of longer goals: achievements, the seven-day goals with their shop, and
 * the party. The usual way in is the icon that a player touches, followed by touches inside the
 * screen that it opens. Where a state needs progress, money or purchases, `before` changes the
 * role on the server, which happens before that role enters the game.
 */
import { views } from '../../Core/View/UIManager';
import { set } from '../../engine';
import { PanelAchievementView } from '../../Modules/Achievement/View/PanelAchievementView';
import { Panel_SevenDay } from '../../Modules/Activity/View/Panel_SevenDay';
import { icons } from '../../Modules/Common/links/icons';
import { previews, see, touch, touchIcon } from '../preview';

const openAchievements = () => touchIcon(icons.Icon_Achievement);
const openParty = () => touchIcon(icons.Icon_Party);

/**
 * The taps run in order, within this screen: ('第3天', '人靠衣装') picks the day first, then the words
 * on its page. The screen is returned for callers that touch a part rather than words.
 */
async function openSevenDays(...taps: string[]) {
  await touchIcon(icons.Icon_SevenDayGoal);
  const screen = await see(Panel_SevenDay);
  for (const words of taps) await touch(words, screen);
  return screen;
}

export default previews({
  achievements: openAchievements,
  allAchieved: {
    before: ({ role }) => set(role.achieved, { 31: 9, 32: 9, 33: 9, 34: 9, 35: 9 }),
    async show() {
      await openAchievements();
      await touch('设备', await see(PanelAchievementView));
    },
  },
  sevenDays: () => openSevenDays(),
  firstDay: { as: 'newcomer', show: () => views().openView(Panel_SevenDay) },
  targets: () => openSevenDays('第3天', '人靠衣装'),
  shop: () => openSevenDays('福利礼包'),
  fewBoundDiamonds: {
    before: ({ role }) => (role.attr.diamond = 30),
    show: () => openSevenDays('福利礼包'),
  },
  soldOut: { before: ({ role }) => role.did('bought:2041'), show: () => openSevenDays('福利礼包') },
  async box() {
    const screen = await openSevenDays();
    await touch(screen.giftBox5.findChild('clickArea'));
  },
  party: openParty,
  partyOver1000: {
    // A saved 1224 puts the progress past 1000, and the five claimed ids leave none of those
    // awards to collect.
    before: ({ role }) => set(role.activities, { saved: { 101: 1224 }, claimed: [801, 802, 803, 804, 805] }),
    show: openParty,
  },
});
