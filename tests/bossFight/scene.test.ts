/*
 * Plays whole boss fights in the real scene and checks what a player sees, hears and is asked. A
 * test signs in, opens a fight with a chosen cast, feeds it entries through fight.frameData, lets
 * the clock run with pass or until, and then reads the scene. The figures live in the shared
 * BossItemController.instance, keyed by place, with the boss at 0. The helpers look them up anew
 * at each call, because a figure may be replaced and the controller is null after a close.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { entrances, places, usual } from '../../art/pictures/BossFight/floorPlan';
import { people } from '../../server/people';
import { getInstance } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import {
  enterFight,
  entry,
  type FightPlan,
  fightAwards,
  fighter,
  moments,
  ownFighter,
  placed,
  playFight,
  seats,
} from '../../src/dev/bossFight';
import { clock, type Sprite } from '../../src/engine';
import { timerCallers } from '../../src/engine/testing';
import { banquets } from '../../src/Modules/Boss/BossManager';
import { BossModel } from '../../src/Modules/Boss/BossModel';
import { FrameType } from '../../src/Modules/Boss/cls/frames';
import { BanquetState } from '../../src/Modules/Boss/enums';
import { BossItemController } from '../../src/Modules/Boss/item/BossItemController';
import { RoleItemState } from '../../src/Modules/Boss/item/enums';
import { NewBossModel } from '../../src/Modules/Boss/NewBossModel';
import { SceneBoss } from '../../src/Modules/Boss/View/SceneBoss';
import { EnumSoundType } from '../../src/Modules/Common/enums';
import { Global } from '../../src/Modules/Common/Global';
import { bag } from '../../src/Modules/Package/PackageManager';
import { SoundManager } from '../../src/Modules/Sound/SoundManager';
import { items } from '../../tables/make';
import { enterAsSample } from '../entry';
import { answerAlert, gone, pass, see, texts, touch, until } from '../game';

const callBackLetter = 1001010;
const spotOf = ({ x, y }: Sprite) => ({ x, y });

afterEach(() => vi.restoreAllMocks());

function figure(place: number) {
  const item = BossItemController.instance?.getItemByPlace(place);
  if (!item) throw new Error(`Nobody stands at place ${place}`);
  return item;
}

/**
 * Gives undefined for an empty place where figure would throw; the test of the own role's move
 * relies on that.
 */
const stageOf = (place: number) => BossItemController.instance?.getRoleItemByPlace(place)?.curState;
/**
 * The number is the health that remains, not the loss: 0 fells the one at the place, and a later
 * positive value revives.
 */
const hp = (place_id: number, new_hp: number) => entry(FrameType.hp, { place_id, new_hp });
const holds = (belong_role: number) => entry(FrameType.belong, { belong_role });

/**
 * Names the clip that skeleton 0 is playing, by its index in the clip list. Clips of roles end in
 * _girl or _man, those of the boss have no ending.
 */
function actionOf(place: number) {
  const skeleton = figure(place).modelItem.getSk(0);
  return skeleton?.clips[skeleton.clipIndex];
}

/** The own role stands at place 1, two others at 2 and 3. */
async function standAround(plan?: FightPlan) {
  await enterAsSample();
  // The last name holds markup, which one test expects to read back literally. With index + 1 the
  // own role gets place 1, and 0 is left to the boss.
  const roles = [ownFighter(), fighter(people[0]), fighter(people[1], { name: '<b>野</b>' })];
  const shown = await enterFight(
    roles.map((role, index) => placed(index + 1, role)),
    plan,
  );
  await pass(0.5);
  return shown;
}

test('four fell a boss, one dies and revives, the awards fly to the player, and the boss is called back', async () => {
  await enterAsSample(role => role.give(items(callBackLetter, 1)));
  const start = clock.now;
  // Turns a moment of the fight into the wait still left, so time spent in see, touch or until is
  // not counted twice. With 10 s gone since start, reach(12) passes 2 s; clock.now counts
  // milliseconds.
  const reach = (seconds: number) => pass(seconds - (clock.now - start) / 1000);
  const { scene } = await playFight();
  expect(scene.Content.y).toBeLessThan(0);

  await reach(moments.quarrel + 0.7);
  expect(spotOf(scene.Content)).toEqual({ x: -180, y: 0 });
  expect(spotOf(figure(seats.latecomer).node)).toEqual(places[seats.latecomer - 1]);
  expect(figure(seats.rival).titleComp.img_arrow.visible).toBe(true);
  expect(figure(seats.friend).titleComp.txt_name.color).toBe('#ffef67');
  expect(figure(seats.me).titleComp.txt_name.color).toBe('#94e32d');

  await reach(moments.revival - 1);
  expect(actionOf(seats.friend)).toBe('lose6_girl');
  await reach(moments.revival + 0.4);
  expect(stageOf(seats.friend)).toBe(RoleItemState.normal);
  await see('+3000', scene);

  await reach(moments.bossFalls + 2);
  expect(actionOf(0)).toBe('cheer');
  expect(texts(scene.itemNode)).toEqual(['万能碎片', '名师课程', '精炼石', '体力瓶', '经验咖啡']);
  // The node is taken before it is destroyed. Its last x and y can still be read afterwards, and
  // they must lie 50 above the holder's point.
  const [best] = scene.itemNode.children;
  await until(() => best.destroyed);
  expect(spotOf(best)).toEqual({ x: usual.holder.x, y: usual.holder.y - 50 });
  expect(banquets().isInSettle).toBe(false);
  expect(texts()).not.toContain('功能暂未开放');
  await see('Lv.24 街角咖啡馆·老莫', scene);
  await see('00:00:24', scene);

  views().closeAllPopViews();
  const useItem = vi.spyOn(bag(), 'UseItem').mockReturnValue(true);
  await touch(scene.btn_refresh);
  await answerAlert('是否立刻刷新当前场景中的嘉宾?');
  expect(useItem).toHaveBeenCalledExactlyOnceWith(callBackLetter, expect.any(Number), 1);

  await reach(moments.bossReturns + 0.5);
  expect(scene.rebirthInfo.visible).toBe(false);
  expect([figure(0).node.visible, actionOf(0)]).toEqual([true, 'idle']);
});

test('taps choose a target or leave; without a chance left the boss is not to be had', async () => {
  const { fight, scene } = await standAround({ dailyCount: 3 });
  const changeTarget = vi.spyOn(getInstance(BossModel), 'changeTargetTos');
  // Place 3 is felled before the taps. The tap on the own role at 1 and the one on the fallen role
  // at 3 must ask for nothing, which leaves the calls [0] and [2].
  fight.frameData([hp(3, 0)]);
  for (const place of [0, 1, 2, 3]) await touch(figure(place).modelItem.clickArea);
  expect(changeTarget.mock.calls).toEqual([[0], [2]]);
  await see('功能暂未开放');
  // The notice must be gone before the exit is tried, or the last see would be satisfied by this
  // old one.
  await gone('功能暂未开放');

  fight.frameData([entry(FrameType.target, { from: 1, to: 0 })]);
  expect([0, 2].map(place => figure(place).img_targetFlag.visible)).toEqual([true, false]);
  await answerAlert('您今日宴会的合作次数已用完，无法与宾客交谈');

  const leave = vi.spyOn(getInstance(NewBossModel), 'levelBossTos');
  await touch(scene.btn_exit);
  await answerAlert('是否返回休息区？');
  expect(leave).toHaveBeenCalledExactlyOnceWith(BanquetState.fight);
  await see('功能暂未开放');
});

test('in a guild banquet nobody turns on a friend', async () => {
  await standAround({ banquetId: 301 });
  await touch(figure(2).modelItem.clickArea);
  await see('当前场景不能攻击财团同伴');
});

test('the fight goes on past a role that has left, an unknown skill or place, and markup in a name', async () => {
  const { fight, scene } = await standAround();
  const blow = (from: number, to: number, skill_id = 0) => entry(FrameType.attack, { from, to, skill_id, new_hp: 50 });
  fight.frameData([blow(2, 0), blow(0, 2), blow(3, 1, 777)]);
  await pass(0.1);
  // The node is kept from before the down entry, since figure(2) would throw once the role has
  // left.
  const { node } = figure(2);
  fight.frameData([entry(FrameType.down, { place_id: 2, role_id: people[0].role_id }), blow(1, 2), hp(2, 9)]);
  fight.frameData([entry(FrameType.place, placed(9, fighter(people[2]))), blow(9, 3), blow(0, 9)]);
  await pass(0.6);
  expect(node.children).toEqual([]);
  // A text shows the new health less the old: a role falls from 3000 to 50, which gives -2950, and
  // the boss from 10000 to 50. Six blows leave three texts.
  expect(texts(scene.damageNode)).toEqual(['-9950', '-2950', '-2950']);
  await see('<b>野</b>', scene);
});

test('the player hears the boss, the own blows and the own fall, and nothing of what others do', async () => {
  const heard = vi.spyOn(SoundManager.prototype, 'PlaySound').mock.calls;
  const { fight } = await standAround({ bossId: 3 });
  const blow = (from: number, to: number, new_hp = 50) => entry(FrameType.attack, { from, to, skill_id: 0, new_hp });
  fight.frameData([blow(2, 0, 90), blow(0, 2), blow(3, 2, 0), blow(1, 0), blow(0, 1, 0)]);
  await pass(3);
  const { OrdinaryButton, FightHit, StageFail } = EnumSoundType;
  const sounds = heard.map(([type]) => type).filter(type => type !== OrdinaryButton);
  expect(sounds).toEqual([213, FightHit, FightHit, StageFail]);
});

test('a fall ends on the floor whatever shows are under way, unless a revival calls it off', async () => {
  const { fight } = await standAround();
  fight.frameData([hp(2, 0), hp(3, 0)]);
  await pass(0.8);
  figure(2).playSKAni(1, 'hurt', 200);
  fight.frameData([hp(3, 10), entry(FrameType.place, placed(4, fighter(people[2], { hp: 0 }), 3))]);
  await pass(4);
  expect([2, 3, 4].map(actionOf)).toEqual(['lose6_girl', 'idle_man', 'lose6_girl']);
});

test('a role that its place record revives has its bar back; a record without a role changes nothing', async () => {
  const { fight } = await standAround();
  fight.frameData([hp(2, 0)]);
  await pass(2);
  const again = placed(2, fighter(people[0], { hp: 1500 }));
  // The second record differs only in its role. It comes last, so any effect of it would show in
  // the state and the bar checked below; 1500 of 3000 gives 0.5.
  fight.frameData([again, { ...again, role: null as never }].map(place => entry(FrameType.place, place)));
  expect([stageOf(2), figure(2).titleComp.bar_hp.getValue()]).toEqual([RoleItemState.normal, 0.5]);
});

test('a boss that returns during its fall stays, and a late blow drops nothing twice', async () => {
  const { fight, scene } = await standAround();
  fight.frameData([hp(0, 0)]);
  banquets().bossFightSettle(5, [...fightAwards]);
  await pass(0.3);
  fight.frameData([hp(0, 0)]);
  await pass(2);
  expect(scene.itemNode.children).toHaveLength(fightAwards.length);
  // The boss returns while its fall is still under way. Four seconds later nothing of the fall may
  // have faded or hidden it, and the awards must be gone.
  fight.frameData([hp(0, 100)]);
  await pass(4);
  expect([figure(0).node.visible, figure(0).node.alpha]).toEqual([true, 1]);
  expect(scene.rebirthInfo.visible).toBe(false);
  expect(scene.itemNode.children).toEqual([]);
});

test('changes of the holder keep their order, and one who is still walking flashes on arrival', async () => {
  const { fight } = await standAround();
  const [second, third, fourth] = people.map(({ role_id }) => role_id);
  // Finds who stands at the holder's point by y alone, so it needs a floor plan in which no seat
  // shares that y.
  const atThePoint = () => [1, 2, 3, 4].filter(place => figure(place).node.y === usual.holder.y);
  fight.frameData([entry(FrameType.place, placed(4, fighter(people[2]), 5))]);
  // Four changes come in one batch, with a repeat and with a holder who is still on the way. The
  // last one counts, so place 3 must be at the point.
  fight.frameData([second, second, fourth, third].map(holds));
  await pass(0.6);
  expect(atThePoint()).toEqual([3]);
  expect(spotOf(figure(4).node)).toEqual(entrances.right);
  fight.frameData([holds(fourth)]);
  await pass(5);
  expect(atThePoint()).toEqual([4]);
  fight.frameData([holds(Global.role_id)]);
  await pass(0.3);
  expect(atThePoint()).toEqual([1]);
});

test('a speech bubble goes along when its speaker becomes the holder', async () => {
  const { fight, scene } = await standAround();
  banquets().roleSpeakRand = 1;
  // The blow makes place 2 speak and the next entry makes it the holder, so the bubble must end
  // above the new position, not above the seat.
  fight.frameData([entry(FrameType.attack, { from: 2, to: 0, skill_id: 0, new_hp: 9 }), holds(people[0].role_id)]);
  await pass(0.5);
  expect(scene.dialogNode.children.map(spotOf)).toEqual([
    { x: usual.holder.x - figure(2).offset, y: usual.holder.y - 200 },
  ]);
});

test('the own role gets a new figure at another place, and so does all of a second fight', async () => {
  const { fight, scene } = await standAround();
  fight.frameData([entry(FrameType.place, placed(4, ownFighter()))]);
  await pass(0.1);
  expect([stageOf(1), stageOf(4)]).toEqual([undefined, RoleItemState.normal]);
  await enterFight([placed(2, ownFighter())], { bossId: 2 });
  await pass(0.1);
  expect(texts(scene.box_playerNode)).toEqual(['电玩俱乐部·阿电', '[星光公会]', Global.role_name]);
});

test.for([0.6, 2, 3.9])(
  'hidden %d s after the last blow, the scene leaves nothing and can show again',
  async seconds => {
    await enterAsSample();
    const { fight, scene } = await playFight();
    await until(() => fight.getBoss().isDead);
    await pass(seconds);
    // Nodes and figures are collected while the scene is open; after close the controller is null
    // and figure would throw.
    const nodes = new Set<unknown>();
    scene.forEachChildren(node => nodes.add(node));
    const { Content, box_playerNode, itemNode, bulletNode, dialogNode, damageNode } = scene;
    const parts = [scene.floor, ...[0, 1, 2, 3, 4].map(figure)];
    scene.close();

    // A timer may belong to an object that is not a node, such as a figure, hence the second list.
    // Comparing with === takes an unknown caller, which includes would not accept by type.
    const isOurs = (caller: unknown) => nodes.has(caller) || parts.some(part => part === caller);
    expect(timerCallers().filter(isOurs)).toEqual([]);
    expect(
      [...box_playerNode.children, itemNode, bulletNode, dialogNode, damageNode].flatMap(node => node.children),
    ).toEqual([]);
    // A fade that was cut short must leave no trace, or the next fight would start with a pale or
    // hidden figure.
    expect(box_playerNode.children.slice(0, 5)).toMatchObject(
      [0, 1, 2, 3, 4].map(n => ({ name: `place${n}`, alpha: 1, visible: true })),
    );
    expect([BossItemController.instance, Content.x]).toEqual([null, -180]);
    await pass(4);
    expect(banquets().isInSettle).toBe(true);

    views().openView(SceneBoss);
    await see('嘉宾休息中', scene);
    expect([banquets().isInSettle, figure(0).node.visible]).toEqual([false, false]);
    expect(spotOf(figure(seats.me).node)).toEqual(usual.holder);
  },
);
