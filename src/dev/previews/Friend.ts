/*
 * Shows the friend pages by opening them from the icon and tapping labels in turn. Lists of
 * friends, blocked people and applicants are changed in place beforehand where an entry needs them
 * empty or filled.
 */
import { people } from '../../../server/people';
import { icons } from '../../Modules/Common/links/icons';
import { AddFriendView } from '../../Modules/Friend/View/AddFriendView';
import { previews, see, touch, touchIcon } from '../preview';

/**
 * Turns positions in `people` into role ids.
 */
const ids = (...indexes: number[]) => indexes.map(index => people[index].role_id);

async function open(...buttons: string[]) {
  await touchIcon(icons.Icon_Friend);
  for (const button of buttons) await touch(button);
}

async function search(name: string) {
  await open('添加好友');
  // The text must be in the field before the search button is tapped.
  (await see(AddFriendView)).textInput.text = name;
  await touch('搜索');
}

export default previews({
  friends: () => open(),
  alone: { before: ({ role }) => role.friends.splice(0), show: () => open() },
  blackList: { before: ({ role }) => role.blocked.push(...ids(21, 43)), show: () => open('黑名单') },
  nobodyBlocked: () => open('黑名单'),
  recommended: () => open('添加好友'),
  found: () => search('小'),
  notFound: () => search('无名氏'),
  applicants: { before: ({ role }) => role.applicants.push(...ids(9, 24)), show: () => open('好友申请') },
  noApplicants: { before: ({ role }) => role.applicants.splice(0), show: () => open('好友申请') },
});
