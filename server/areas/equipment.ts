import { GoodsType } from '../../src/Modules/Common/enums';
import { extraEffects, freshRows, linesOf } from '../../src/Modules/Equipment/freshValues';
import { attributesOfSuits } from '../../src/Modules/Equipment/suitGrades';
import type { p_equip, p_equip_pos } from '../../src/Modules/Net/Proto';
import { area, type Data, granted, type Refusal, refuse } from '../area';
import type { Attributes } from '../power';
import { type Amount, type Role, unbound } from '../Role';
import { row, tables } from '../tables';
import { sendLetter } from './mail';
import { vipOf } from './vip';

declare module '../Role' {
  interface Role {
    equipment: (Data<p_equip> & { id: number; cfg_id: number; pos_id: number })[];
    /** How far each part is strengthened. */
    parts: (Data<p_equip_pos> & { pos_id: number })[];
    lastEquipment: number;
  }
}

/** One message must have room for all pieces. */
const mostPieces = 500;

export function extrasOf(cfg_id: number) {
  const { pos = 0, star = 0 } = row('equip', cfg_id) ?? {};
  const count = linesOf(pos, star, row('global', freshRows.linesByStar)?.global_any[0]);
  return extraEffects.slice(0, count).map(key => ({ key, value: key }));
}

/** Why so many more pieces can't be taken, if they can't: ask before anything is paid. */
export function lackOfRoom(role: Role, awards: Amount[]): Refusal | null {
  const pieces = awards.reduce((sum, award) => sum + (isPiece(award) ? award[2] : 0), 0);
  return pieces && pieces > roomIn(role) ? refuse('设备太多了，请先回收一些') : null;
}

const isPiece = ([type]: Amount) => type % unbound === GoodsType.Equip;
const roomIn = (role: Role) => Math.max(0, mostPieces - role.equipment.length);

function add(role: Role, cfg_id: number, bind: boolean, pos_id = 0) {
  const piece = { id: ++role.lastEquipment, cfg_id, bind, pos_id, ext_attrs: extrasOf(cfg_id) };
  role.equipment.push(piece);
  return piece;
}

export function receive(role: Role, cfg_id: number, isBound: boolean) {
  const data = add(role, cfg_id, isBound);
  role.push('m_equip_get_toc', { succ: true, data });
  return data;
}

export function openSlots(role: Role) {
  const levels = { 1: role.base.level, 2: vipOf(role).level };
  return tables.equip_GemstoneSlot.filter(({ unlockType }) =>
    unlockType.some(([kind, least]) => levels[kind] >= least),
  );
}

export const mountList = (role: Role): Data<p_equip_pos>[] =>
  role.parts.map(part => ({
    ...part,
    id: role.equipment.find(({ pos_id }) => pos_id === part.pos_id)?.id,
    holes: openSlots(role).map(({ id }) => ({
      hole_id: id,
      gem_id: part.holes?.find(({ hole_id }) => hole_id === id)?.gem_id,
    })),
  }));

export const tellParts = (role: Role) => role.push('m_equip_mount_toc', { succ: true, list: mountList(role) });

/** After pieces have gone or changed. */
export function tellPieces(role: Role) {
  role.push('m_equip_list_toc', { succ: true, list: role.equipment });
  tellParts(role);
}

/** A part with the piece on it and that piece's row; null while nothing is worn there. */
export function wornOn(role: Role, pos: number) {
  const part = role.parts.find(({ pos_id }) => pos_id === pos);
  const piece = part && role.equipment.find(({ pos_id }) => pos_id === pos);
  const kind = piece && row('equip', piece.cfg_id);
  return kind ? { part, piece, kind } : null;
}

/** A part counts while something is worn on it. */
function attributesOfPart(role: Role, { pos_id, strong = 0, refine = 0 }: Role['parts'][number]): Attributes {
  const worn = role.equipment.find(piece => piece.pos_id === pos_id);
  if (!worn) return [];
  const steps = [row('equip_strong', strong), row('equip_refine', refine)];
  return [
    ...(row('equip', worn.cfg_id)?.base_attrs ?? []),
    ...steps.flatMap(step => step?.[`attribute_${pos_id}`] ?? []),
  ];
}

/** All that is worn, with the suits for which its parts are forged. */
const wornPieces = (role: Role) =>
  role.equipment.flatMap(({ pos_id, cfg_id }) => {
    const kind = pos_id && row('equip', cfg_id);
    return kind ? [{ kind, forged: role.parts.find(part => part.pos_id === pos_id)?.suit_lv ?? 0 }] : [];
  });

export default area({
  begin(role) {
    role.lastEquipment = 0;
    role.equipment = [];
    role.parts = [1, 2, 3, 4, 5, 6, 7, 8].map(pos_id => ({
      pos_id,
      strong: role.sample ? 10 : 0,
      refine: role.sample ? 1 : 0,
      fresh: { vals: [] },
    }));
    if (!role.sample) return;
    const pieces = tables.equip.filter(
      ({ sex, step, star }) => (sex === 0 || sex === role.base.sex) && step === 1 && star <= 1,
    );
    for (const { id, pos, color } of pieces) {
      const isWorn = role.equipment.some(({ pos_id }) => pos_id === pos);
      add(role, id, color < 5 || !isWorn, isWorn ? 0 : pos);
    }
  },

  attributes: role => [
    ...role.parts.flatMap(part => attributesOfPart(role, part)),
    ...attributesOfSuits(tables.equip_suit, wornPieces(role)),
  ],

  commands: {
    add_equip(role, id: number) {
      if (!row('equip', id)) return false;
      role.give([GoodsType.Equip, id, 1]);
      return true;
    },
  },

  gains: {
    /** What finds no room waits in the mailbox, and hasn't come yet. */
    [GoodsType.Equip](role, typeId, count, isBound) {
      const fitting = Math.min(count, roomIn(role));
      for (let i = 0; i < fitting; i++) receive(role, typeId, isBound);
      if (count <= fitting) return;
      const type = GoodsType.Equip + (isBound ? 0 : unbound);
      sendLetter(role, '放不下的设备', [[type, typeId, count - fitting]]);
      return fitting ? [[type, typeId, fitting]] : [];
    },
  },

  m_equip_list_tos: role => ({ list: role.equipment }),
  m_equip_mount_tos: role => ({ list: mountList(role) }),

  m_equip_wear_tos(role, { id }) {
    const piece = role.equipment.find(one => one.id === id);
    if (!piece) return refuse('设备不存在');
    const { pos, sex, level } = row('equip', piece.cfg_id)!;
    if (sex && sex !== role.base.sex) return refuse('性别不符合');
    if (level > role.base.level) return refuse('等级不足');
    for (const other of role.equipment) if (other.pos_id === pos) other.pos_id = 0;
    piece.pos_id = pos;
    tellParts(role);
    return granted;
  },
});
