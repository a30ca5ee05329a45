/*
 * Shows battles in two ways. A contest for a slot is played through the wall, as a player would;
 * battles of other types are begun and fed by messages pushed from the server's role. There the
 * order counts: the message of entry, then the battle's screen, then skills or buffs.
 */
import type { Role } from '../../../server/Role';
import { BattleType } from '../../Modules/Battle/enums';
import { PanelBattle } from '../../Modules/Battle/View/PanelBattle';
import { PanelPreBattle } from '../../Modules/Battle/View/PanelPreBattle';
import { contestSlot, openSlot, openWall } from '../battleSteps';
import { pass, press, previews, see, shown, touch } from '../preview';

/**
 * The usual second before the picture comes on top: `fight(21.5)` is seen 22.5 seconds after the
 * contest has opened. `begins` sets its own 1.5 instead.
 */
async function fight(seconds: number) {
  await openWall();
  const screen = await contestSlot('新秀橱窗');
  await pass(seconds);
  return screen;
}

/** The server only opens this one: the preview plays it. */
function meet(role: Role, type: BattleType, npc: number) {
  // The player's own entry goes first in the message and the opponent second. Only the player's
  // name, id and power come from the role; the rest is fixed.
  const own = { id: role.id, name: role.base.role_name, sex: 1, fashion: 2, power: role.power, score: 5200 };
  role.push('m_battle_enter_toc', { succ: true, type, object: [own, { id: npc, power: 90_000, score: 3900 }] });
}

/**
 * `id` is the one who casts, and has to be one of the two in the battle: the role's own for
 * `ownSkill`, the opponent's 23 for `enemySkill`.
 */
async function cast(role: Role, npc: number, id: number, skill: number) {
  meet(role, BattleType.club, npc);
  await see(PanelBattle);
  await pass(5);
  role.push('m_battle_skill_toc', { succ: true, id, skill, value: 800 });
}

export default previews({
  async faceOff() {
    await openWall();
    await touch('争夺', await openSlot('新秀橱窗'));
    await see(PanelPreBattle);
  },
  async promotion({ role }) {
    meet(role, BattleType.promotion, 4);
    await see(PanelPreBattle);
  },
  begins: { show: () => fight(0), after: 1.5 },
  running: () => fight(13),
  lastSeconds: () => fight(21.5),
  ownSkill: ({ role }) => cast(role, 4, role.id, 1101),
  enemySkill: ({ role }) => cast(role, 23, 23, 1201),
  shower: { show: ({ role }) => cast(role, 35, role.id, 101), after: 3.2 },
  async buff({ role }) {
    meet(role, BattleType.club, 23);
    const screen = await see(PanelBattle);
    for (const buff of [1, 2]) role.push('m_battle_buff_toc', { succ: true, id: role.id, buff });
    await pass(4);
    press(shown(screen).filter(({ name }) => name === 'skillIcon')[0])();
  },
});
