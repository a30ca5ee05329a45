import type { Role } from '../../../server/Role';
import { items } from '../../../tables/make';
import { set } from '../../engine';
import { icons } from '../../Modules/Common/links/icons';
import { NewPanelLuxuryCarView } from '../../Modules/LuxuryCar/View/NewPanelLuxuryCarView';
import { pass, previews, see, touch, touchIcon } from '../preview';

async function visit(...taps: string[]) {
  await touchIcon(icons.Icon_LuxuryCar);
  const showroom = await see(NewPanelLuxuryCarView);
  for (const words of taps) {
    await pass(0.6);
    await touch(words);
  }
  return showroom;
}

const withCar = (car: Partial<Role['car']>, show: () => Promise<unknown>) => ({
  before: ({ role }: { role: Role }) => set(role.car, car),
  show,
});

export default previews({
  showroom: () => visit(),
  first: withCar({ level: 1, exp: 0, show: 1, skins: {}, parts: {} }, () => visit()),
  locked: async () => touch((await visit()).btn_next2),
  levelUp: { show: () => visit('一键升级'), after: 0.5 },
  top: withCar({ level: 15, exp: 0 }, () => visit()),
  parts: () => visit('改装'),
  modified: { show: () => visit('改装', '车灯 Lv.3'), after: 0.2 },
  skill: () => visit('见多识广'),
  skin: { before: ({ role }) => role.give(items(1060021, 4)), show: () => visit('外观') },
  skinReady: () => visit('外观', '夜光黑'),
  skinActivated: { show: () => visit('外观', '夜光黑', '激活'), after: 0.4 },
  skinLocked: () => visit('外观', '沙丘猎手'),
  skinTop: withCar({ skins: { 13: 5 }, show: 13 }, () => visit('外观')),
  skinLast: withCar({ skins: { 15: 2 } }, () => visit('外观')),
});
