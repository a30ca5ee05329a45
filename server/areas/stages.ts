import { GoodsType } from '../../src/Modules/Common/enums';
import type { Award, checkpoint as Stage } from '../../src/Modules/Config/Tables';
import { mainStory, StageEntry, StageType, starsPerStage } from '../../src/Modules/PVE/enums';
import { area, noReply, pairs, type Refusal, type ReplyData, refuse } from '../area';
import { decideFight, type Fight } from '../contests/fight';
import { skillsOf } from '../power';
import { type Role, unbound } from '../Role';
import { row, setting, tables } from '../tables';
import { addEnergy } from './energy';
import { lackOfRoom } from './equipment';

/** It costs and pays when it ends: one that is left, or cut off by a new login, never took place. */
interface StageFight extends Fight {
  stageId: number;
  /** When the client will be playing the last attack; null until its screen is ready. */
  endsAt: number | null;
  outcome: ReplyData<'m_fight_dungeon_end_toc'> | null;
}

declare module '../Role' {
  interface Role {
    /** By stage: the best so far. A story that was seen has one. */
    stars: Record<number, number>;
    /** By chapter: the star counts of the opened boxes. */
    boxes: Record<number, number[]>;
    fight: StageFight | null;
  }
}

declare module '../deeds' {
  interface Deeds {
    /** Every win and every sweep, where "stagePassed" counts the first only. */
    stageWon: number;
  }
}

/** Seconds for which the client plays one attack. */
const attackTime = 2.6 * setting(103);
/** What the client reports when its fight screen is ready. */
const ready = 200;
/** The bosses drop it. */
const crate = 1002020;

const isFight = (stage: Stage) => stage.stageType === StageType.Fight;

const starsOfChapter = (role: Role, chapter: number) =>
  tables.checkpoint
    .filter(stage => stage.chapter === chapter && isFight(stage))
    .reduce((sum, { id }) => sum + (role.stars[id] ?? 0), 0);

const record = (role: Role, id: number) => ({
  dungeon_id: id,
  star: role.stars[id],
  fight_times: role.today(`stageWon:${id}`),
});

function pass(role: Role, id: number, stars: number) {
  const before = role.stars[id] ?? 0;
  role.stars[id] = Math.max(before, stars);
  role.push('m_dungeon_update_toc', { type: mainStory, dungeon: record(role, id) });
  if (!before) role.did(`stagePassed:${id}`);
}

function isOpen(role: Role, { chapter, index, depend }: Stage) {
  const before = depend || tables.checkpoint.find(one => one.chapter === chapter && one.index === index - 1)?.id;
  return !before || role.stars[before] > 0;
}

/** Why a stage can't be played so many times now, if it can't. */
function obstacle(role: Role, stage: Stage, times: number): Refusal | undefined {
  if (!isOpen(role, stage)) return refuse('请先通关前面的关卡');
  if (role.base.level < stage.level) return refuse('等级不足');
  if (role.today(`stageWon:${stage.id}`) + times > stage.fight_times) return refuse('已达到今日上限');
  if (role.energy < times * stage.cost_energy) return refuse('体力不足');
  return undefined;
}

const amountOf = (awards: Award[], kind: GoodsType) =>
  awards.reduce((sum, [type, count]) => sum + (type === kind ? count : 0), 0);

/** Experience and gold by the role's level, and the stage's own awards. The client shows one amount of each. */
function reward(role: Role, stage: Stage) {
  const own = role.stars[stage.id] ? stage.awardList : stage.firstAwardList;
  const { base_exp = 0, base_gold = 0 } = row('level', role.base.level, 'level') ?? {};
  const add_exp = base_exp * stage.reward_value + amountOf(own, GoodsType.Exp);
  const add_gold = base_gold * stage.reward_value + amountOf(own, GoodsType.Gold);
  const goods = own.filter(([type]) => type !== GoodsType.Exp && type !== GoodsType.Gold);
  return { add_exp, add_gold, items: role.give([GoodsType.Exp, add_exp], [GoodsType.Gold, add_gold], ...goods) };
}

function startFight(role: Role, stage: Stage) {
  const { id, base, power } = role;
  role.fight = { ...decideFight(stage, power, role.chance), stageId: stage.id, endsAt: null, outcome: null };
  const { role_name, level } = base;
  const player = { role_id: id, role_name, level, power, hp: role.fight.hp, attr: skillsOf(role.attributes) };
  role.push('m_fight_start_toc', { players: [player], dungeon_id: stage.id, server_time: role.now });
}

function settle(role: Role, { stageId, stars, hp, roleHpLeft, bossHpLeft }: StageFight) {
  const outcome = { dungeon_id: stageId, star: stars, all_hp: hp, rem_hp: roleHpLeft, boss_rem_hp: bossHpLeft };
  const stage = row('checkpoint', stageId);
  addEnergy(role, -(stage?.cost_energy ?? 0));
  role.did(`stageFight:${stageId}`);
  if (!stage || !stars) return { ...outcome, win: false };
  const gained = reward(role, stage);
  role.did(`stageWon:${stageId}`);
  pass(role, stageId, stars);
  return { ...outcome, ...gained, win: true };
}

/** The client may ask for the end again, but it is settled only once. */
function endFight(role: Role, fight: StageFight) {
  fight.outcome ??= settle(role, fight);
  role.push('m_fight_dungeon_end_toc', fight.outcome);
}

/** A piece of equipment of the first step. One in four is a good one, which may be sold. */
function pieceFor(role: Role): Award {
  const isGood = role.chance.happens(0.25);
  const quality = isGood ? 4 : 2;
  const pieces = tables.equip.filter(
    ({ sex, step, color }) => sex === role.base.sex && step === 1 && color === quality,
  );
  return [GoodsType.Equip + (isGood ? unbound : 0), role.chance.pick(pieces).id, 1];
}

/** The story's stages with their fights, sweeps and chapter boxes. */
export default area({
  begin(role) {
    role.stars = {};
    role.boxes = role.sample ? { 1: [tables.chapter[0].star[0]] } : {};
    role.fight = null;
    for (const stage of tables.checkpoint.filter(({ id }) => role.sample && id <= 2003)) {
      role.stars[stage.id] = !isFight(stage) ? 1 : stage.index === 3 ? 2 : starsPerStage;
      role.did(`stagePassed:${stage.id}`);
    }
  },

  enter(role) {
    role.fight = null;
  },

  whileAwake(role) {
    const { fight } = role;
    if (fight?.endsAt && !fight.outcome && role.now >= fight.endsAt) endFight(role, fight);
  },

  m_dungeon_list_tos: role => ({ dungeon_list: pairs(role.stars).map(({ key }) => record(role, key)) }),

  m_dungeon_enter_tos(role, { dungeon_id }) {
    const stage = row('checkpoint', dungeon_id);
    if (!stage) return refuse('条件未达成');
    const refusal = obstacle(role, stage, 1);
    if (refusal) return refusal;
    if (isFight(stage)) {
      role.afterReply(() => startFight(role, stage));
      return { error: StageEntry.Fight };
    }
    if (!role.stars[stage.id]) role.give(...stage.firstAwardList);
    pass(role, stage.id, 1);
    return { error: StageEntry.Story };
  },

  /** The client reports again whenever its screen comes back from under another. */
  m_fight_load_tos(role, { process }) {
    const { fight } = role;
    if (process === ready && fight && fight.endsAt === null) {
      fight.endsAt = role.now + Math.floor((fight.attacks.length - 0.5) * attackTime);
      role.push('m_fight_frame_toc', { voList: fight.attacks });
    }
    return noReply;
  },

  m_fight_skip_tos(role) {
    if (role.fight) endFight(role, role.fight);
  },

  m_fight_leave_tos(role) {
    role.fight = null;
  },

  m_dungeon_sweep_tos(role, { dungeon_id, times }) {
    const stage = row('checkpoint', dungeon_id);
    if (!stage || !isFight(stage) || times < 1 || role.stars[stage.id] !== starsPerStage) return refuse('条件未达成');
    const refusal = obstacle(role, stage, times);
    if (refusal) return refusal;
    addEnergy(role, -times * stage.cost_energy);
    const runs = Array.from({ length: times }, () => ({ items: reward(role, stage).items }));
    role.did(`stageFight:${stage.id}`, times);
    role.did(`stageWon:${stage.id}`, times);
    pass(role, stage.id, starsPerStage);
    // The last entry lists everything once more.
    return { awards: [...runs, { items: runs.flatMap(({ items }) => items) }] };
  },

  m_dungeon_chapter_list_tos: role => ({
    chapter_list: pairs(role.boxes).map(({ key, value }) => ({ chapter_id: key, awards: value })),
  }),

  m_dungeon_get_chapter_award_tos(role, { chapter_id, star }) {
    const chapter = row('chapter', chapter_id);
    const awards = chapter?.awards_show[chapter.star.indexOf(star)];
    const opened = role.boxes[chapter_id] ?? [];
    if (!awards || starsOfChapter(role, chapter_id) < star) return refuse('条件未达成');
    if (opened.includes(star)) return refuse('宝箱已经打开过了');
    role.boxes[chapter_id] = [...opened, star];
    role.push('m_dungeon_update_chapter_toc', { chapter: { chapter_id, awards: role.boxes[chapter_id] } });
    return { items: role.give(...awards) };
  },

  uses: {
    [crate]: (role, count) =>
      lackOfRoom(role, [[GoodsType.Equip, 0, count]]) ??
      role.give(...Array.from({ length: count }, () => pieceFor(role))),
  },

  commands: {
    dungeon(role, id: number) {
      if (!row('checkpoint', id)) return false;
      pass(role, id, starsPerStage);
      return true;
    },
  },
});
