import { GoodsType } from '../../src/Modules/Common/enums';
import { earnedBy, hasEnded } from '../../src/Modules/Train/progress';
import { minutesOfCourse } from '../../tables/training';
import { area, refuse } from '../area';
import type { Role } from '../Role';
import { row, tables } from '../tables';
import { minute } from '../time';
import { type Card, cardOf, cardRecord, notOwned } from './cards';
import { vipOf } from './vip';

interface Training {
  /** The slot. */
  index: number;
  card_id: number;
  type: number;
  stime: number;
  etime: number;
}

declare module '../Role' {
  interface Role {
    trainings: Training[];
  }
}

declare module '../deeds' {
  interface Deeds {
    /** To its end; by the row of `train`. */
    trainingDone: number;
    trainingBegun: true;
  }
}

const levelRow = (level: number) => row('card_manage_level', level, 'level');

const openSlots = (role: Role) => tables.TrainSlot.filter(({ vip }) => vip <= vipOf(role).level).map(({ id }) => id);

function training(index: number, card_id: number, type: number, stime: number): Training {
  return { index, card_id, type, stime, etime: stime + minutesOfCourse(type) * minute };
}

/** What goes beyond the top level is lost. */
function teach(card: Card, exp: number) {
  const total = (levelRow(card.mng_lv)?.total_exp ?? 0) + card.mng_exp + exp;
  const reached = tables.card_manage_level.findLast(({ total_exp }) => total_exp <= total);
  if (!reached) return;
  card.mng_lv = reached.level;
  card.mng_exp = levelRow(reached.level + 1) ? total - reached.total_exp : 0;
}

/** Frees the slot, and returns the experience. The card's news follow the reply. */
function finish(role: Role, ending: Training): number {
  role.trainings = role.trainings.filter(one => one !== ending);
  const card = cardOf(role, ending.card_id);
  if (!card) return 0;
  const exp = earnedBy(ending, row('train', ending.type)?.exp ?? 0, role.now);
  teach(card, exp);
  if (hasEnded(ending, role.now)) role.did(`trainingDone:${ending.type}`);
  role.afterReply(() => role.push('m_card_update_toc', { new_card: cardRecord(card) }));
  return exp;
}

/** Streamers learn to manage, by the clock. */
export default area({
  begin(role) {
    role.trainings = [];
    if (!role.sample) return;
    role.trainings.push(training(1, 2005, 3, role.now - 12 * minute), training(2, 2001, 2, role.now - 25 * minute));
    role.give([GoodsType.Prop, 1002401, 3]);
  },

  m_card_train_info_tos: role => ({ train_list: role.trainings, index_list: openSlots(role) }),

  m_card_train_tos(role, { index, card_id, type }) {
    const card = cardOf(role, card_id);
    const course = row('train', type);
    if (!course) return refuse('条件未达成');
    if (!card) return refuse(notOwned);
    if (!openSlots(role).includes(index)) return refuse('这个培训位还没有开放');
    if (role.trainings.some(one => one.index === index)) return refuse('这个培训位已经有人了');
    if (role.trainings.some(one => one.card_id === card_id)) return refuse('这位朋友正在培训');
    if (!levelRow(card.mng_lv + 1)) return refuse('该员工管理等级已满级');
    if (!role.pay(...course.costItem)) return refuse('材料不足');
    const new_train = training(index, card_id, type, role.now);
    role.trainings.push(new_train);
    role.did('trainingBegun');
    return { new_train };
  },

  m_card_train_finish_tos(role, { finish_list }) {
    const ending = role.trainings.filter(({ index }) => finish_list?.includes(index));
    if (!ending.length) return refuse('没有进行中的培训');
    return { finish_list: ending.map(one => ({ key: one.index, value: finish(role, one) })) };
  },
});
