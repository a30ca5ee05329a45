/*
 * Shows the guild storehouse and its pickers for donating and destroying. Entries change the first
 * guild's store or the role's own pieces, then open the storehouse and tap pieces by position on a
 * shelf.
 */
import { storeOf } from '../../../server/guild/Store';
import { allGuilds } from '../../../server/guild/world';
import { unbound } from '../../../server/Role';
import { equipId } from '../../../tables/equipment';
import { set } from '../../engine';
import { GoodsType } from '../../Modules/Common/enums';
import type { Visit } from '../entry';
import { openStorehouse, touchPieces } from '../guildSteps';
import { pass, previews, touch, until } from '../preview';

const storeAt = ({ role }: Visit) => storeOf(allGuilds(role)[0]);

async function openPicker(label: string) {
  const { hall, store } = await openStorehouse();
  await touch(label);
  await pass(0.5);
  // Either label ends in one of two views, so this waits for whichever has appeared and takes its
  // shelf.
  return { hall, shelf: await until(() => (store.sellView ?? store.cleanView)?.shelf) };
}

export default previews({
  async storehouse() {
    await touchPieces((await openStorehouse()).store.shelf, 0);
  },
  async tooDear() {
    await touchPieces((await openStorehouse()).store.shelf, 1, 2, 7);
    await touch(/阶级/);
  },
  tooEarly: {
    before({ role }) {
      role.base.level = 25;
    },
    show: openStorehouse,
  },
  empty: { before: visit => set(storeAt(visit), { pieces: [], logs: [] }), show: openStorehouse },
  full: {
    before(visit) {
      const store = storeAt(visit);
      // Adds copies of the first piece until none fits, so the store must already hold one.
      while (store.hasRoomFor(1)) store.add(visit.role.id, [store.pieces[0]]);
    },
    async show() {
      await openStorehouse();
      await touch(/品质/);
      await touch('绿色');
    },
  },
  donate: {
    before: ({ role }) => role.give([unbound + GoodsType.Equip, equipId(2, 3, 2, 4, 0), 2]),
    show: async () => touchPieces((await openPicker('捐献')).shelf, 0, 3),
  },
  nothingToDonate: {
    // Keeps only bound pieces, leaving nothing that can be donated.
    before: ({ role }) => set(role, { equipment: role.equipment.filter(({ bind }) => bind) }),
    show: () => openPicker('捐献'),
  },
  async destroy() {
    const { hall, shelf } = await openPicker('销毁');
    await touchPieces(shelf, 0, 1);
    await touch('自动销毁');
    // Sought inside the hall's filter for destroying, not on the whole screen.
    await touch(/性别/, hall.cleanFilter);
  },
});
