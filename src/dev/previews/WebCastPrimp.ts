/*
 * Shows the dressing of the live room: the drawer, the showroom and small rooms drawn without
 * either. A dress number is 100 times its type plus its number within the type, and role.dresses
 * keeps the stars by that number. The helpers openDrawer, choose and showroom take the steps on
 * screen, while wearing prepares the role beforehand.
 */
import { items } from '../../../tables/make';
import { Box, Picture, set } from '../../engine';
import { icons } from '../../Modules/Common/links/icons';
import { RolePrimpInfo } from '../../Modules/RoleInfo/View/RolePrimpInfo';
import { PanelwebCastMain } from '../../Modules/WebCast/View/PanelwebCastMain';
import { DressType } from '../../Modules/WebCastPrimp/enums';
import { PanelPrimp } from '../../Modules/WebCastPrimp/View/PanelPrimp';
import { PanelPrimpList } from '../../Modules/WebCastPrimp/View/PanelPrimpList';
import { PanelPrimpPopView } from '../../Modules/WebCastPrimp/View/PanelPrimpPopView';
import type { Visit } from '../entry';
import { exhibit, pass, previews, see, touch, touchIcon } from '../preview';

async function openDrawer() {
  await touchIcon(icons.Icon_Product);
  await touch((await see(PanelwebCastMain)).primpBtn);
  return see(PanelPrimp);
}

/** Picks a dress, and touches one of its buttons. */
async function choose(name: string, action?: string) {
  // Both texts are looked for only within itemList, so the same words elsewhere on the screen are
  // not touched. The dress comes first, as the button belongs to the chosen one.
  const screen = await openDrawer();
  await touch(name, screen.itemList);
  if (action) await touch(action, screen.itemList);
}

/** Has and uses the dress with this number in each place that can be changed. */
const wearing =
  (number: number, star: number) =>
  ({ role }: Visit) => {
    // usedDresses counts from 0 but types from 1, hence the minus 1. For a type of 2, wearing(5,
    // 2) puts 205 into usedDresses[1] and 2 stars into dresses[205].
    for (let type = DressType.bed; type <= DressType.ornament; type++) {
      role.usedDresses[type - 1] = 100 * type + number;
      role.dresses[100 * type + number] = star;
    }
    role.give(items(1071001, 12), items(1071002, 12));
  };

async function showroom(type: DressType, name?: string) {
  // Calls the drawer's own handler with the type instead of touching a button, then waits for the
  // list that it opens.
  (await openDrawer()).onPrimpList(type);
  const { list } = await see(PanelPrimpList);
  if (name) await touch(name, list);
}

/** As on the billboard, with or without somebody in it. */
function smallRoom(number: number, figure?: string) {
  // The box is 432 by 576 times 0.75, the scale that the room gets below.
  const box = set(new Box(), { width: 324, height: 432 });
  const room = new RolePrimpInfo(box, 0, 0);
  // Fills all seven types with the same number: for 2 these are 102, 202 and so on up to 702.
  room.updatePrimp([1, 2, 3, 4, 5, 6, 7].map(type => 100 * type + number));
  room.setPrimpScale(0.75);
  // The picture is added in either case; without a figure its skin is undefined.
  room.primpInfo.addChild(set(new Picture(), { skin: figure, x: 70, y: 20, scaleX: 0.6, scaleY: 0.6 }));
  return box;
}

export default previews({
  drawer: openDrawer,
  trying: () => choose('樱花阁楼'),
  owned: () => choose('公主床'),
  lastOnShelf: { before: ({ role }) => (role.dresses[205] = 0), show: () => choose('人鱼贝床') },
  saved: { show: () => choose('公主床', '保存'), after: 0.4 },
  curtains: { before: wearing(4, 3), show: async () => touch('窗帘', await openDrawer()) },
  shut: { before: wearing(5, 1), show: async () => touch((await openDrawer()).arrowImg) },
  activate: () => choose('樱花阁楼', '激活'),
  tooDear: () => choose('人鱼贝床', '激活'),
  starUp: {
    before: wearing(5, 2),
    async show() {
      // The same text is touched twice in different places: here in the drawer's list, and after
      // the pause in the PanelPrimpPopView that this opens.
      await choose('人鱼贝床', '升星');
      await pass(0.5);
      await touch('升星', await see(PanelPrimpPopView));
    },
    after: 1.2,
  },
  lastStar: { before: wearing(3, 5), show: () => choose('星河床', '升星') },
  attributes: async () => touch((await openDrawer()).attrBtn),
  manyAttributes: { before: wearing(5, 1), show: async () => touch((await openDrawer()).attrBtn) },
  showroom: { before: wearing(5, 2), show: () => showroom(DressType.bed) },
  // Unlike the bed entries, this one also touches a dress by name without preparing the role for
  // it.
  showroomLocked: () => showroom(DressType.toy, '独角木马'),
  showroomLastStar: { before: ({ role }) => (role.dresses[202] = 5), show: () => showroom(DressType.bed, '公主床') },
  smallRooms: () => exhibit(smallRoom(1), smallRoom(2), smallRoom(4), smallRoom(5, 'res/Image/Role/girl101.png')),
});
