import { GoodsType } from '../../src/Modules/Common/enums';
import { departTypes } from '../../src/Modules/JobAppointment/enums';
import { bondsAmong } from '../../tables/cards';
import { area, granted, refuse } from '../area';
import type { Attributes } from '../power';
import type { Role } from '../Role';
import { row, tables } from '../tables';
import { cardOf, notOwned } from './cards';

interface Department {
  id: number;
  lev: number;
  /** The posts that are filled. */
  careers: { id: number; card_id: number }[];
}

declare module '../Role' {
  interface Role {
    departments: Department[];
  }
}

declare module '../deeds' {
  interface Deeds {
    /** Both by the department. */
    departmentLevelUp: number;
    cardAppointed: number;
  }
}

const levelRow = (id: number, level: number) => tables.comp_unit.find(one => one.departType === id && one.lv === level);
const departmentOf = (role: Role, id: number) => role.departments.find(one => one.id === id);
const holderOf = ({ careers }: Department, post: number) => careers.find(({ id }) => id === post)?.card_id;

/** The client asks once, and hears of every change in this way. */
const company = (role: Role) => ({ succ: true, data: { units: role.departments } });

/** Its level, the manage levels of its staff, and the fetters that are whole within it. */
function attributesOf(role: Role, { id, lev, careers }: Department): Attributes {
  const staff = careers.flatMap(({ card_id }) => cardOf(role, card_id) ?? []);
  const whole = bondsAmong(staff.map(card => card.id));
  return [
    ...(levelRow(id, lev)?.attrs ?? []),
    ...staff.flatMap(({ mng_lv }) => row('card_manage_level', mng_lv, 'level')?.attribute ?? []),
    ...whole.map(({ attribute, bonus }) => [row('effect', attribute, 'name')?.id ?? 0, bonus]),
  ];
}

const sampleDepartments = (): Department[] => [
  {
    id: 1,
    lev: 2,
    careers: [
      { id: 6, card_id: 2005 },
      { id: 3, card_id: 2001 },
    ],
  },
  { id: 2, lev: 2, careers: [{ id: 6, card_id: 2002 }] },
  { id: 3, lev: 1, careers: [] },
];

/** The company's three departments, and who works where. */
export default area({
  begin(role) {
    role.departments = role.sample ? sampleDepartments() : departTypes.map(id => ({ id, lev: 0, careers: [] }));
    // Enough for the first department's next level.
    if (role.sample) role.give([GoodsType.Prop, 1002411, 32], [GoodsType.Prop, 1002414, 18]);
  },

  attributes: role => role.departments.flatMap(department => attributesOf(role, department)),

  m_comp_get_tos: company,

  m_comp_unit_uplev_tos(role, { id }) {
    const department = departmentOf(role, id);
    const level = department && levelRow(id, department.lev);
    if (!department || !level) return refuse('条件未达成');
    if (!levelRow(id, department.lev + 1)) return refuse('部门已经是最高等级了');
    if (!role.pay(...level.uplev_cost)) return refuse('材料不足');
    department.lev++;
    role.did(`departmentLevelUp:${id}`);
    role.push('m_comp_get_toc', company(role));
    return granted;
  },

  /** She leaves the post that she had, and whoever had this one is free again. */
  m_comp_appoint_tos(role, { unit_id, career_id, card_id }) {
    const department = departmentOf(role, unit_id);
    const post = tables.comp_career.find(one => one.unit_id === unit_id && one.career_id === career_id);
    const card = cardOf(role, card_id);
    if (!department || !post) return refuse('条件未达成');
    if (!card) return refuse(notOwned);
    const holder = holderOf(department, career_id);
    if (holder === card_id) return granted;
    if (department.lev < post.unit_lev) return refuse('部门等级不足');
    if (!holder && !post.prev.every(superior => holderOf(department, superior))) return refuse('请先任职前置职位');
    if (!row('card', card_id)?.circle_id.includes(unit_id)) return refuse('这位朋友不擅长这个部门的工作');
    if (card.mng_lv < post.mng_lv) return refuse('管理等级不足，先去培训中心学习吧');
    for (const each of role.departments) each.careers = each.careers.filter(one => one.card_id !== card_id);
    department.careers = [...department.careers.filter(({ id }) => id !== career_id), { id: career_id, card_id }];
    role.did(`cardAppointed:${unit_id}`);
    role.push('m_comp_get_toc', company(role));
    return granted;
  },
});
