/*
 * Shows the guild pages for a role in its own guild, in another one or in none. Membership is
 * changed on the server side first; `walk` then opens the hall, taps labels and returns the hall
 * for entries that need its lists.
 */
import { admit, allGuilds, guildOf, leave } from '../../../server/guild/world';
import type { Role } from '../../../server/Role';
import { set } from '../../engine';
import { icons } from '../../Modules/Common/links/icons';
import { PanelGuild } from '../../Modules/Guild/View/PanelGuild';
import { pass, previews, see, touch, touchIcon, touchOutside } from '../preview';

type Visit = { role: Role };

/** The sample role's own. */
const home = (role: Role) => allGuilds(role)[0];

const quit = ({ role }: Visit) => leave(home(role), role.id);

/**
 * Leaves the first guild before being admitted to the second, so the role is not in two at once.
 */
function joinAnother({ role }: Visit) {
  quit({ role });
  admit(allGuilds(role)[1], role.id);
}

/** Opens the hall, and touches these in turn. */
const walk =
  (...labels: string[]) =>
  async () => {
    await touchIcon(icons.Icon_Guild);
    const hall = await see(PanelGuild);
    await pass(1);
    // The members tab is tapped through its node in the tab bar, the other labels by their text.
    for (const label of labels) await touch(label === '成员' ? hall.btnTab.findChild('item1') : label);
    return hall;
  };

export default previews({
  hall: walk(),
  asMember: { before: joinAnother, show: walk() },
  recruiting: { show: walk('发布招募'), after: 5 },
  members: walk('成员'),
  membersAsMember: { before: joinAnother, show: walk('成员') },
  card: walk('成员', '林深见鹿'),
  async manage() {
    // `walk` returns a function, hence the second call; the button is sought in the fourth
    // member's cell.
    await touch('管理', (await walk('成员')()).memberList.cells[3]);
  },
  requests: walk('成员', '申请列表'),
  noRequests: {
    before: ({ role }) => set(home(role), { applications: [], joinLevel: 25 }),
    show: walk('成员', '申请列表'),
  },
  sign: walk('每日签到'),
  async signed() {
    await walk('每日签到', '签到')();
    await pass(2);
    await touchOutside();
  },
  attributes: walk('公会属性'),
  highestLevel: { before: ({ role }) => guildOf(role)?.addExp(1e6), show: walk('公会属性') },
  list: {
    before: quit,
    // Without a guild, the hall is read for its guild list.
    show: async () => touch('加入', (await walk()()).guildList.cells[2]),
  },
  nothingFound: {
    before: quit,
    async show() {
      (await walk()()).inputSearch.type('银河');
      await touch('搜索');
    },
  },
  create: { before: quit, show: walk('创建公会') },
});
