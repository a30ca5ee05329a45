import { expect, test } from 'vitest';
import { GameServer } from '../../server/GameServer';
import { getInstance } from '../../src/Common';
import type { BaseView } from '../../src/Core/View/BaseView';
import { UIManager } from '../../src/Core/View/UIManager';
import type { Picture } from '../../src/engine';
import { Global } from '../../src/Modules/Common/Global';
import { PanelCreateRole } from '../../src/Modules/Login/View/PanelCreateRole';
import { PanelGMView } from '../../src/Modules/Login/View/PanelGMView';
import { SceneMain } from '../../src/Modules/MainUI/View/SceneMain';
import { MissionModel } from '../../src/Modules/Mission/MissionModel';
import { OperaView } from '../../src/Modules/Opera/View/OperaView';
import { PackageManager } from '../../src/Modules/Package/PackageManager';
import { OpenFunction } from '../../src/Modules/Player/View/OpenFunction';
import { PanelChangeName } from '../../src/Modules/Player/View/PanelChangeName';
import { Role_LevelUp } from '../../src/Modules/Player/View/Role_LevelUp';
import { PanelSettingView } from '../../src/Modules/Setting/View/PanelSettingView';
import { AwardsView } from '../../src/Modules/TipAlert/View/AwardsView';
import { tables } from '../../tables';
import { logIn, startAt } from '../entry';
import { shown, texts, touch, until } from '../game';

const views = () => getInstance(UIManager);
const bag = () => getInstance(PackageManager);
const renameCard = 1002012;
const cards = () => bag().GetPackGoodsNumByTypeId(renameCard);

/** Waits for a screen. */
async function see<T extends BaseView>(screen: new (...args: any[]) => T): Promise<T> {
  await until(() => views().getView(screen)?.displayed);
  return views().getView(screen)!;
}

async function touchIcon(name: string) {
  const { Icon } = tables.MainUI.find(({ OnlyName }) => OnlyName === name)!;
  const find = () => shown().find(node => (node as Picture).skin === Icon);
  await until(find);
  touch(find()!);
}

/** By the panel for developers. */
async function order(command: string) {
  await touchIcon('GM');
  const panel = await see(PanelGMView);
  panel.ipt_gm.text = command;
  touch(panel.btn_excu);
  touch(panel.btn_close);
}

test('a first evening: from the start picture to the city, a new level, a new name, and another role', async () => {
  const server = new GameServer();
  const door = await startAt(server);
  await logIn('newcomer');
  touch((await see(OperaView)).img_end);
  touch((await see(PanelCreateRole)).btn_create);
  await until(() => SceneMain.instance?.displayed && texts().includes('1级'));

  await order('level:15');
  touch(await see(OpenFunction));
  getInstance(MissionModel).MissionCommitTos(1101);
  const awards = await see(AwardsView);
  expect([texts().includes('15级'), views().getView(Role_LevelUp)]).toEqual([true, null]);
  touch(awards.imgBlackMask);
  await see(Role_LevelUp);
  await until(() => !views().getView(Role_LevelUp));

  await order(`buy:${renameCard},3`);
  await until(cards);
  bag().UsePgood(bag().GetPackGoodsByTypeId(renameCard)[0]);
  const { nameTextInput, OKButton } = await see(PanelChangeName);
  nameTextInput.text = '晚风';
  touch(OKButton);
  door.cut();
  await until(() => texts().includes('晚风'));

  await touchIcon('Icon_Setting');
  const settings = await see(PanelSettingView);
  expect([settings.txt_name.text, settings.txt_id.text]).toEqual(['晚风', String(Global.role_id)]);
  touch(settings.btn_switchSetver);

  await logIn('test');
  await until(() => SceneMain.instance?.displayed && texts().includes('40级'));
  expect(texts()).toContain('星梦');
  expect(texts()).not.toContain('晚风');
  expect(views().checkPopListIsEmpty()).toBe(true);
  // One card of its own, where the other has two left.
  await until(cards);
  expect(cards()).toBe(1);
}, 60_000);
