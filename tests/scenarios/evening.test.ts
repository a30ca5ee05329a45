import { expect, test } from 'vitest';
import { finishLessons } from '../../server/areas/guide';
import { GameServer } from '../../server/GameServer';
import { getInstance } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import type { Sprite } from '../../src/engine';
import { Global } from '../../src/Modules/Common/Global';
import { PanelCreateRole } from '../../src/Modules/Login/View/PanelCreateRole';
import { PanelGMView } from '../../src/Modules/Login/View/PanelGMView';
import { SceneMain } from '../../src/Modules/MainUI/View/SceneMain';
import { MissionModel } from '../../src/Modules/Mission/MissionModel';
import { OperaView } from '../../src/Modules/Opera/View/OperaView';
import { bag } from '../../src/Modules/Package/PackageManager';
import { OpenFunction } from '../../src/Modules/Player/View/OpenFunction';
import { PanelChangeName } from '../../src/Modules/Player/View/PanelChangeName';
import { Role_LevelUp } from '../../src/Modules/Player/View/Role_LevelUp';
import { PanelSettingView } from '../../src/Modules/Setting/View/PanelSettingView';
import { AwardsView } from '../../src/Modules/TipAlert/View/AwardsView';
import { upperPanel } from '../../src/Modules/UIUpPanel/UIUpperPanelManager';
import { PanelFirstRechargeView } from '../../src/Modules/Weal/View/PanelFirstRechargeView';
import { weal } from '../../src/Modules/Weal/WealManager';
import { PanelwebCastMain } from '../../src/Modules/WebCast/View/PanelwebCastMain';
import { logIn, startAt } from '../entry';
import { gone, see, seeIcon, texts, touch, touchIcon, until } from '../game';

const renameCard = 1002012;
const cards = () => bag().GetPackGoodsNumByTypeId(renameCard);

/** By the panel for developers. */
async function order(command: string, way: Sprite) {
  await touch(way);
  const panel = await see(PanelGMView);
  panel.ipt_gm.text = command;
  await touch(panel.btn_excu);
  await touch(panel.btn_close);
}

test('a first evening: from the start picture to the live room, a new level, the city, a new name, and another role', async () => {
  const server = new GameServer();
  const door = await startAt(server);
  finishLessons(server.roleOf('newcomer'));
  await logIn('newcomer');
  await touch((await see(OperaView)).img_end);
  await touch((await see(PanelCreateRole)).btn_create);
  const room = await see(PanelwebCastMain);
  await see('1级');
  // Level 15 offers the first recharge only once the server has said that it is still to be had.
  await until(() => weal().firstChargeShow());

  await order('level:15', room.gmBtn);
  await touch(await see(OpenFunction));
  getInstance(MissionModel).MissionCommitTos(1101);
  const awards = await see(AwardsView);
  expect([texts().includes('15级'), views().getView(Role_LevelUp)]).toEqual([true, null]);
  await touch(awards.imgBlackMask);
  await see(Role_LevelUp);
  await gone(Role_LevelUp);
  await touch((await see(PanelFirstRechargeView)).btn_close);
  await gone(PanelFirstRechargeView);

  await touch(upperPanel().BottomBtnsUI!._changeSceneBtn.btn);
  await see(SceneMain);
  await order(`buy:${renameCard},3`, await seeIcon('GM'));
  await until(cards);
  bag().UsePgood(bag().GetPackGoodsByTypeId(renameCard)[0]);
  const { nameTextInput, OKButton } = await see(PanelChangeName);
  nameTextInput.text = '晚风';
  await touch(OKButton);
  door.cut();
  await see('晚风');

  await touchIcon('Icon_Setting');
  const settings = await see(PanelSettingView);
  expect([settings.txt_name.text, settings.txt_id.text]).toEqual(['晚风', String(Global.role_id)]);
  await touch(settings.btn_switchSetver);

  await logIn('test');
  await see(SceneMain);
  await see('40级');
  expect(texts()).toContain('星梦');
  expect(texts()).not.toContain('晚风');
  expect(views().checkPopListIsEmpty()).toBe(true);
  // This role has one card of its own; the other one had two left.
  await until(cards);
  expect(cards()).toBe(1);
});
