/*
 * Shows the roster of soul mates, the page of each with its tabs, the dates, and what follows a
 * gift or a new bond. Most scenes open a page with `visit` and touch something on it. Steps in
 * `before` settle which soul mate the role knows and how far the two have come. Where an opera
 * stands in the way, it is ended at once and not played through.
 */
import type { Role } from '../../../server/Role';
import { items } from '../../../tables/make';
import { set } from '../../engine';
import { icons } from '../../Modules/Common/links/icons';
import { PopViewSmAppearance } from '../../Modules/ConAndSoulMate/View/PopViewSmAppearance';
import { PopViewSmCompose } from '../../Modules/ConAndSoulMate/View/PopViewSmCompose';
import { OperaManager } from '../../Modules/Opera/OperaManager';
import { OperaView } from '../../Modules/Opera/View/OperaView';
import { visit } from '../conAndSoulMateSteps';
import { type Preview, pass, previews, see, touch, touchIcon, views } from '../preview';

const openRoster = () => touchIcon(icons.Icon_SoulMate);

async function skipScene() {
  // The opera has to be on the screen before it is ended, or there would be nothing yet to end.
  await see(OperaView);
  OperaManager.endOpera();
}

/**
 * Returns a step for `show`, so a caller inside another step has to call the result as well, as
 * `levelUp` does.
 */
const tapOnPage = (label: string) => async () => touch(label, await visit());

async function date(name?: string) {
  await touch((await visit(name)).dateNode.findChild('BtnDate'));
}

/** The role knows only this one, and is of the sex that she is offered to. */
function knowOnly(role: Role, id: number) {
  // Ids 1 to 3 set the role's sex to 1, ids 4 to 6 set it to 2. The first soul mate is then
  // overwritten in place, so the role must already have one.
  role.base.sex = id > 3 ? 2 : 1;
  set(role.soulMates[0], { id, skin: 0 });
}

/**
 * The id and the name must belong to the same soul mate: the id decides whom the role knows, the
 * name whom `visit` looks for.
 */
const page = (id: number, name: string): Preview => ({
  before: ({ role }) => knowOnly(role, id),
  show: () => visit(name),
});

export default previews({
  roster: openRoster,
  strangers: { before: ({ role }) => role.soulMates.splice(0), show: openRoster },
  page: () => visit(),
  cellist: page(1, '沈清歌'),
  florist: page(2, '夏知微'),
  racer: page(3, '白露'),
  lawyer: page(4, '顾言'),
  singer: page(5, '陆星野'),
  photographer: page(6, '江临'),
  young: { before: ({ role }) => set(role.soulMates[0], { level: 2, exp: 0 }), show: () => visit() },
  touched: async () => {
    const her = await visit();
    // Folds the page up and waits a second, so that the next touch falls on the figure herself.
    await touch('收起');
    await pass(1);
    await touch(her.SmRoleSk);
  },
  skills: tapOnPage('技能'),
  lastLevel: {
    before: ({ role }) => [set(role.soulMates[0], { level: 30, exp: 0, wish: 31 }), set(role, { spirit: 3 })],
    show: () => visit(),
  },
  stories: tapOnPage('故事'),
  storyRead: { before: ({ role }) => (role.soulMateStories[12] = 1), show: tapOnPage('故事') },
  // The entries spread in below do the same for the others, as `date2` to `date6`. The first name
  // has i = 0 and so id 2; its entry keeps the `before` of `page` and replaces the `show`.
  date: () => date(),
  ...Object.fromEntries(
    ['夏知微', '白露', '顾言', '陆星野', '江临'].map((name, i) => [
      `date${i + 2}`,
      { ...page(i + 2, name), show: () => date(name) },
    ]),
  ),
  afterDate: {
    async show() {
      await date();
      await skipScene();
    },
    after: 1.7,
  },
  levelUp: {
    // At 295 little is missing to the next level, and the gifts added here make up the rest.
    before: ({ role }) => [set(role.soulMates[0], { exp: 295 }), role.give(items(1031001, 3))],
    async show() {
      await tapOnPage('赠送礼物')();
      await pass(2);
    },
  },
  befriended: async () => {
    await openRoster();
    await touch('结交');
    // The new bond starts a scene, and the view awaited next comes after it, so the scene is ended
    // first.
    await skipScene();
    await see(PopViewSmCompose);
    await pass(4);
  },
  appearance: async () => {
    await visit();
    views().popView(PopViewSmAppearance);
  },
});
