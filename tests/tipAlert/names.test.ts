/*
 * Checks that a player name full of markup reaches the screen as plain letters, both in texts
 * raised by team messages pushed from the server and in a mail about a sale.
 */
import { expect, test } from 'vitest';
import { sendLetter } from '../../server/areas/mail';
import type { Role } from '../../server/Role';
import { see, touch, touchIcon } from '../../src/dev/play';
import { icons } from '../../src/Modules/Common/links/icons';
import { MailContentView } from '../../src/Modules/Mail/View/MailContentView';
import { enterAsSample } from '../entry';

/**
 * A stray closing tag, an opened link and two hash signs: parsing as markup or splitting at a hash
 * would change what is shown.
 */
const name = "甲#</img>#<a href='x'>乙";

test.each<[string, (role: Role) => void]>([
  [`${name}成功加入队伍`, role => role.push('m_team_join_toc', { succ: true, name })],
  [`${name}离开了队伍，队伍解散`, role => role.push('m_team_leave_toc', { succ: true, name })],
  [`${name}邀请你加入队伍，是否加入?`, role => role.push('m_team_invite_toc', { succ: true, name, role_id: 7 })],
])('a name in a text shows letter by letter: "%s"', async (text, happen) => {
  const { role } = await enterAsSample();
  happen(role);
  await see(text);
});

test('a name with a link in it makes no markup of a letter', async () => {
  await enterAsSample(role => sendLetter(role, '你的商品卖出去了', [], [{ goods: 1001001 }, 1, name, 10, 5]));
  await touchIcon(icons.Icon_Mail);
  await touch('你的商品卖出去了');
  const letter = await see(MailContentView);
  // The name has to end up in the plain text field, with the HTML field hidden.
  expect([letter.htmlTxt.visible, letter.textContent.text]).toEqual([false, expect.stringContaining(name)]);
});
