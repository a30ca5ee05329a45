import type { Role } from '../../../server/Role';
import { items } from '../../../tables/make';
import { icons } from '../../Modules/Common/links/icons';
import { temple } from '../../Modules/Mammon/MammonManager';
import { EquipMammonView } from '../../Modules/Mammon/View/EquipMammonView';
import { MammonComposeView } from '../../Modules/Mammon/View/MammonComposeView';
import { MammonMainView } from '../../Modules/Mammon/View/MammonMainView';
import { MammonStrengthView } from '../../Modules/Mammon/View/MammonStrengthView';
import { MammonTipView } from '../../Modules/Mammon/View/MammonTipView';
import { component, feedTemple, fullSet } from '../mammon';
import { pass, previews, see, seeIcon, touch, touchIcon } from '../preview';

const owned = () => temple().mammonComponentData;
const feed = (components = owned(), activated = [1, 3]) => feedTemple(components, 3, activated);

async function tap(...steps: string[]) {
  for (const words of steps) {
    await touch(words);
    await pass(0.6);
  }
}

async function visit(...steps: string[]) {
  await touchIcon(icons.Icon_Mammon);
  const view = await see(MammonMainView);
  await tap(...steps);
  return view;
}

function visitRich(...steps: string[]) {
  feed([
    ...fullSet(2, 3, { mount: 1, level: 2 }),
    ...[8, 5, 0, 12, 3].map((level, i) => component(3 + (i % 3), 3, i + 1, { mount: 3, level })),
    ...fullSet(4, 5, { mount: 4, level: 6 }),
    ...fullSet(5, 3, { mount: 5 }).slice(0, 3),
    component(5, 5, 4),
    component(4, 1, 1, { level: 4 }),
    ...fullSet(3, 5),
    component(3, 5, 2, { level: 2 }),
    ...fullSet(2, 1),
    ...fullSet(1, 3),
  ]);
  return visit(...steps);
}

async function bless(id: number, name: string) {
  await visitRich(name);
  feed([...owned().filter(({ mount }) => mount !== id), ...fullSet(5, 5, { mount: id, level: 9 })], [1, 3, id]);
}

async function chooseRecipe() {
  await visitRich('宝库');
  await touch((await see(EquipMammonView)).componentList.cells[2]);
  await touch('合成', await see(MammonTipView));
  return see(MammonComposeView);
}

async function chooseMaterials() {
  await visitRich('貔貅', '强化', '全选', '双倍经验');
  return see(MammonStrengthView);
}

const at60 = (show: () => Promise<unknown>, after = 1) => ({
  before: ({ role }: { role: Role }) => {
    role.base.level = 60;
    role.give(items(1090021, 3), items(1090022, 4), items(1090023, 5));
  },
  show,
  after,
});

export default previews({
  entry: at60(() => seeIcon(icons.Icon_Mammon)),
  empty: at60(() => visit()),
  emptyBag: at60(() => visit('文财神', '玉如意')),
  emptyFurnace: at60(() => visit('合成')),
  targets: at60(async () => {
    await visit('合成');
    await touch((await see(MammonComposeView)).targetBox);
    await tap('蓝色3星');
  }),
  unlock: at60(async () => touch((await visit()).btnUnlockSlot)),
  blessed: at60(() => visitRich()),
  child: at60(() => visitRich('招财童子')),
  ready: at60(() => visitRich('武财神')),
  activation: at60(() => bless(4, '武财神'), 0.3),
  elder: at60(() => bless(2, '土地公公'), 2),
  streamer: at60(() => bless(5, '星光财神'), 2),
  bag: at60(() => visitRich('宝库')),
  tip: at60(() => visitRich('聚宝盆')),
  materials: at60(async () => touch((await chooseRecipe()).componentBox1)),
  compose: at60(async () => touch((await chooseRecipe()).btnAddAll)),
  composed: at60(async () => {
    const view = await chooseRecipe();
    await tap('一键放入');
    feed([...owned().filter(comp => !view.selectedComps.includes(comp)), component(4, 1, 1)]);
  }, 0.45),
  strengthen: at60(chooseMaterials),
  strengthened: at60(async () => {
    await chooseMaterials();
    const { id } = temple().getMammonComponentByPos(3, 1) ?? {};
    temple().updateMammonComp(component(3, 3, 1, { id, mount: 3, level: 11, exp: 7090 }));
    feed(owned().filter(({ mount }) => mount));
  }, 0.45),
});
