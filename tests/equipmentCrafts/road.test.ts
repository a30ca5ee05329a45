import { expect, test } from 'vitest';
import { icons } from '../../src/Modules/Common/links/icons';
import { PanelEquipmentFuseNew } from '../../src/Modules/Equipment/View/Compose/PanelEquipmentFuseNew';
import { Popview_NewEquipComposeSelect } from '../../src/Modules/Equipment/View/Compose/Popview_NewEquipComposeSelect';
import { Panel_EquipmentFresh } from '../../src/Modules/Equipment/View/Panel_EquipmentFresh';
import { items } from '../../tables/make';
import { enterAsSample } from '../entry';
import { pass, see, touch, touchIcon } from '../game';

async function tap(...labels: (string | RegExp)[]) {
  for (const label of labels) {
    await touch(label);
    await pass(1);
  }
}

test('a player composes a red microphone, wears it, refreshes it with a lock and forges it', async () => {
  const { role } = await enterAsSample(role => role.give(items(1002424, 3), items(1002504, 2), items(1002501, 10)));
  await touchIcon(icons.Icon_EquipMain);
  await tap('设备合成');
  await touch((await see(PanelEquipmentFuseNew)).ItemNode.children[5]);
  const choice = await see(Popview_NewEquipComposeSelect);
  for (const label of ['一星男装', '1阶', '麦克风', '确定']) await touch(label, choice);
  await tap('自动放入', '合成', /^穿戴\(/, '设备洗炼', '洗炼');

  const [first, second] = role.parts[0].fresh?.vals ?? [];
  await touch((await see(Panel_EquipmentFresh)).NodeAttrs.findChild('attrBox1/attrLock'));
  await tap('洗炼');
  expect(role.parts[0].fresh?.vals).toEqual([first, expect.toSatisfy(value => value !== second), expect.any(Number)]);

  await tap('设备套装', '打造');
  await see('0/2');
  await see(String(role.power));
  expect(role.parts[0].suit_lv).toBe(1);
});
