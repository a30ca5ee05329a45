import type { Role } from '../../../server/Role';
import { checkpoint } from '../../../tables/stages';
import { icons } from '../../Modules/Common/links/icons';
import { OperaManager } from '../../Modules/Opera/OperaManager';
import { OperaView } from '../../Modules/Opera/View/OperaView';
import { stages } from '../../Modules/PVE/PVEManager';
import { PVEStageView } from '../../Modules/PVE/View/PVEStageView';
import { StageTip } from '../../Modules/PVE/View/StageTip';
import { exhibit, previews, see, touch, touchIcon } from '../preview';

async function openMap(chaptersBack = 0) {
  await touchIcon(icons.Icon_Stage);
  const map = await see(PVEStageView);
  for (let i = 0; i < chaptersBack; i++) await touch(map.btnLastChapter);
  return map;
}

const openStage = async (index: number, chaptersBack = 0) =>
  touch((await openMap(chaptersBack)).stageItemList[index].icon);
const openBox = async (number: number) => touch((await openMap(1)).boxView.findChild(`Box${number}`));

async function sweep(button: string) {
  await openStage(0);
  await touch(button);
}

const passedUpTo =
  (last: number) =>
  ({ role }: { role: Role }) => {
    for (const { id } of checkpoint) if (id <= last) role.stars[id] ??= 2;
  };

const marker = (place: number, isLocked: boolean) => {
  const tip = new StageTip();
  tip.SetData(checkpoint[place], { star: 1 } as never, isLocked);
  return tip;
};

export default previews({
  firstDay: { as: 'newcomer', show: () => stages().JumpToStage(null, false) },
  oldTown: () => openMap(1),
  downtown: () => openMap(),
  starBay: { before: passedUpTo(3004), show: () => openMap() },
  chapters: { before: passedUpTo(3002), show: async () => touch((await openMap()).btn_chapterSelect) },
  twoChapters: async () => touch((await openMap()).btn_chapterSelect),

  newStage: () => openStage(3),
  tooStrong: { before: passedUpTo(3004), show: () => openStage(4) },
  threeStars: () => openStage(1, 1),
  sweep: () => sweep('扫荡'),
  sweeps: { show: () => sweep('扫荡5次'), after: 6 },

  boxClaimed: () => openBox(1),
  boxReady: () => openBox(2),
  boxLocked: () => openBox(3),

  bottle: async () => touch((await openMap()).btnAddEnergy),
  buyEnergy: {
    before: ({ role }) => role.pay([10, 1001006, 3]),
    show: async () => touch((await openMap()).btnAddEnergy),
  },

  async storyOver() {
    await openStage(0, 1);
    await see(OperaView);
    OperaManager.endOpera();
  },
  markers: () => exhibit(marker(0, false), marker(1, false), marker(4, false), marker(3, true)),
});
