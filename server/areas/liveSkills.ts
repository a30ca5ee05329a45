import { SkillType } from '../../src/Modules/WebCast/enums';
import { area, pairs, refuse } from '../area';
import { type Room, roomAround, settingPairs, visitorsOf } from '../live/rooms';
import { personOf } from '../people';
import type { Role } from '../Role';
import { row, tables } from '../tables';
import { isGiftBoxFull } from './liveGifts';

declare module '../Role' {
  interface Role {
    /** By type: the row of `skill` that was used last, and when. */
    skillUses: Record<number, { skill_id: number; start_time: number }>;
  }
}

declare module '../deeds' {
  interface Deeds {
    /** By its type. */
    roomSkillUsed: number;
  }
}

const usesADay = settingPairs(471);
const types = pairs(usesADay).map(({ key }) => key);
/** The others are for contests. */
const roomSkills: SkillType[] = [SkillType.barrage, SkillType.gift];
/** In each second, that the host of a visited room uses a skill. */
const hostChance = 1 / 45;

/** A skill grows with the room. */
const skillOf = (room: Room, type: SkillType) =>
  tables.skill.findLast(skill => skill.type === type && skill.condition[1] <= room.level);

function lastUse(role: Role, type: SkillType) {
  const use = role.skillUses[type];
  const skill = use && row('skill', use.skill_id);
  return skill ? { ...skill, start: use.start_time } : { start: 0, cd: 0, effect_time: 0 };
}

export function isSkillRunning(role: Role, type: SkillType, time = role.now): boolean {
  const { start, effect_time } = lastUse(role, type);
  return time >= start && time < start + effect_time / 1000;
}

function coolDown(role: Role, type: SkillType) {
  const { start, cd } = lastUse(role, type);
  return { type, end_time: start + cd };
}

const timesUsed = (role: Role, type: SkillType) => ({ type, times: role.today(`roomSkillUsed:${type}`) });

/** The skills of the live room and of contests. What they do to the room is up to its viewers. */
export default area({
  begin(role) {
    role.skillUses = {};
  },

  whileAwake(role) {
    const host = personOf(role.visiting);
    const room = roomAround(role);
    if (!host?.online || room.show || !role.chance.happens(hostChance)) return;
    const type = role.chance.pick(roomSkills);
    const skill_effect = { skill_id: skillOf(room, type)?.id, start_time: role.now };
    role.push('m_live_skill_use_notify_toc', { role_id: host.role_id, sex: host.sex, type, skill_effect });
  },

  m_live_skill_info_tos: role => ({
    skill_id: types.flatMap(type => skillOf(role.room, type)?.id ?? []),
    skill_cd: types.map(type => coolDown(role, type)),
    skill_times: types.map(type => timesUsed(role, type)),
    skill_effect: Object.values(role.skillUses),
  }),

  m_live_skill_use_tos(role, { type }) {
    const skill = skillOf(role.room, type);
    if (!skill) return refuse('条件未达成');
    if (timesUsed(role, type).times >= usesADay[type]) return refuse('次数已用完');
    if (role.now < coolDown(role, type).end_time) return refuse('还在冷却中');
    if (type === SkillType.gift && isGiftBoxFull(role)) return refuse('礼物箱已满');
    const skill_effect = { skill_id: skill.id, start_time: role.now };
    role.skillUses[type] = skill_effect;
    role.did(`roomSkillUsed:${type}`);
    if (roomSkills.includes(type)) {
      const news = { role_id: role.id, sex: role.base.sex, type, skill_effect };
      for (const guest of visitorsOf(role)) guest.push('m_live_skill_use_notify_toc', news);
    }
    return { skill_effect, skill_cd: coolDown(role, type), skill_times: timesUsed(role, type) };
  },
});
