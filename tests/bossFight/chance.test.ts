/*
 * Throws random frames, taps, rankings, settlements and closings at a running fight, then compares
 * the scene with the fight's own data. All chance comes from one generator seeded by the test's
 * number, so a failing run can be repeated. Changing the order or number of draws gives a
 * different run for the same seed. During the rounds the texts are checked for values that slipped
 * through unformatted; the figures are compared once everything has come to rest.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { random, times } from '../../art/drawing';
import { people } from '../../server/people';
import { views } from '../../src/Core/View/UIManager';
import { enterFight, fightAwards, fighter, ownFighter, placed } from '../../src/dev/bossFight';
import { pointer } from '../../src/engine';
import { banquets } from '../../src/Modules/Boss/BossManager';
import type { FrameEntry } from '../../src/Modules/Boss/cls/frames';
import { BossItemController } from '../../src/Modules/Boss/item/BossItemController';
import { RoleItemState } from '../../src/Modules/Boss/item/enums';
import { PanelBossAwardsView } from '../../src/Modules/Boss/View/PanelBossAwardsView';
import { PanelBossMainView } from '../../src/Modules/Boss/View/PanelBossMainView';
import { PanelBossRebirthView } from '../../src/Modules/Boss/View/PanelBossRebirthView';
import { PopBossAwardScan } from '../../src/Modules/Boss/View/PopBossAwardScan';
import { PopBossTeamMenu } from '../../src/Modules/Boss/View/PopBossTeamMenu';
import { SceneBoss } from '../../src/Modules/Boss/View/SceneBoss';
import { AlertView } from '../../src/Modules/TipAlert/View/AlertView';
import { AlertVipView } from '../../src/Modules/TipAlert/View/AlertVipView';
import { enterAsSample } from '../entry';
import { pass, shown, texts } from '../game';

function closeDialogs() {
  for (const dialog of [AlertView, AlertVipView, PanelBossAwardsView, PopBossAwardScan, PopBossTeamMenu])
    views().closeView2(dialog);
}

afterEach(() => vi.restoreAllMocks());

test.for([3, 5, 8])('after frames and taps by chance (%d), the scene shows what the fight knows', async seed => {
  const next = random(`fight ${seed}`);
  // Repeating a choice makes it likelier: `place` yields 0 in two of nine draws. The arguments are
  // evaluated before one is picked, so the draws inside the rejected ones count as well.
  const any = <T>(...choices: T[]) => choices[Math.floor(next() * choices.length)];
  await enterAsSample();
  const { fight, scene } = await enterFight([placed(1, ownFighter()), placed(2, fighter(people[0]))]);
  const errors = vi.spyOn(console, 'error');
  // Many of the frames make no sense on purpose, so warnings are silenced. Errors are still
  // printed, and a single one fails the test.
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  fight.initMySkill([3001, 999].map(skill_id => ({ skill_id, cd: 0 })));

  const place = () => any(0, 0, 1, 1, 2, 3, 4, 9, -1);
  const hp = () => any(0, -5, 40, 900, 99_999);
  const somebody = () => {
    const more = { hp: hp(), max_hp: any(3000, 0), title_id: any(0, 2, 777), beauty_id: any(0, 1, 777) };
    const looks = { fashion_id: any(1, 1, 777), hero_id: any(10001, 0) };
    return any(ownFighter(more), ...people.slice(0, 4).map(one => fighter(one, { ...more, ...looks })));
  };
  // One record with the fields of every type.
  const record = () => ({
    ...placed(place(), somebody(), any(0, 0, 2)),
    from: place(),
    to: place(),
    skill_id: any(0, 0, 3001, 3002, 777),
    new_hp: hp(),
    new_max_hp: hp(),
    role_id: somebody().role_id,
    belong_role: somebody().role_id,
    buff_id: any(1, 2, 777),
  });
  // Types run from 100 to 112, and one value in four is null. The type is drawn apart from the
  // value, so the record has to carry the fields of them all.
  const frame = () => ({ type: 100 + Math.floor(next() * 13), value: any(record(), record(), record(), null) });

  for (let round = 0; round < 150; round++) {
    fight.frameData(times(3, frame) as FrameEntry[]);
    const [x, y] = [next() * 720, 90 + next() * 970];
    pointer.down(x, y);
    // The ranking is replaced between press and release, so the row under the finger may be gone
    // when the tap ends.
    const ranked = times(any(0, 1, 4), somebody);
    fight.belongList = ranked.map(({ role_id, name }, index) => ({ rank: index + 1, role_id, name, belong: 7 }));
    pointer.up(x, y);
    if (next() < 0.03) banquets().bossFightSettle(somebody().role_id, [...fightAwards, { id: 7777, count: 1 }]);
    if (next() < 0.03) scene.close();
    await pass(any(0.04, 0.1, 0.6));
    // A tap may have closed the scene too, so its state is checked and not just the draw above.
    if (!scene.visible || !scene.parent) views().openView(SceneBoss);
    if (next() < 0.3) closeDialogs();
    expect(texts().filter(text => /undefined|NaN|null/.test(text))).toEqual([]);
  }

  // Six quiet seconds let delayed blows, fades and settlements finish; comparing earlier would
  // catch figures halfway.
  await pass(6);
  expect(errors).not.toHaveBeenCalled();
  const count = (kind: typeof PanelBossMainView | typeof PanelBossRebirthView) =>
    shown().filter(node => node instanceof kind).length;
  expect([count(PanelBossMainView), count(PanelBossRebirthView)]).toEqual([
    1,
    Number(!!BossItemController.instance?.getMainRoleItem()?.unit.isDead),
  ]);
  // For an empty seat both sides yield the same empty value, so a figure without a role fails as
  // surely as a role without a figure. An alpha of 1 rules out one that stayed half faded.
  for (const seat of [1, 2, 3, 4]) {
    const [role, figure] = [fight.getRoleByPlaceId(seat), BossItemController.instance?.getRoleItemByPlace(seat)];
    expect(
      figure && [figure.titleComp.txt_name.text, figure.curState === RoleItemState.dead, figure.node.alpha],
    ).toEqual(role && [role.roleInfo.name, role.isDead, 1]);
  }
  expect(BossItemController.instance?.getBossItem()?.node.visible).toBe(!fight.getBoss().isDead);
});
