import { GoodsType } from '../../src/Modules/Common/enums';
import type { p_letter } from '../../src/Modules/Net/Proto';
import { area, type Data } from '../area';
import { row } from '../tables';

declare module '../Role' {
  interface Role {
    letters: Data<p_letter>[];
  }
}

export default area({
  begin(role) {
    const common = { role_id: role.id, type: 1, sender_name: '星光直播' };
    const welcome = {
      ...common,
      seq: 1,
      title: { id: 201 },
      text: { id: 202 },
      has_read: 0,
      attachment: [
        { type: GoodsType.Gold, count: 5000 },
        { type: GoodsType.Prop, param: 1001001, count: 2, bind: true },
      ],
      recv_time: role.now - 600,
    };
    const news = { ...common, seq: 2, title: { id: 205 }, text: { id: 206 }, has_read: 1, recv_time: role.now - 86400 };
    role.letters = role.sample ? [welcome, news] : [welcome];
  },
  commands: {
    letter(role, type: number, param: number, count: number, bind: number) {
      if (!row('goods', type === GoodsType.Prop ? param : type)) return false;
      const letter = {
        ...{ role_id: role.id, type: 1, sender_name: '星光直播', has_read: 0, recv_time: role.now },
        seq: Math.max(0, ...role.letters.map(({ seq }) => seq ?? 0)) + 1,
        title: { id: 201 },
        text: { id: 202 },
        attachment: [{ type, param, count, bind: !!bind }],
      };
      role.letters.push(letter);
      role.push('m_letter_new_letter_toc', { new_letter: letter });
    },
  },
  m_letter_get_mailbox_tos: role => ({ recv_letters: role.letters }),
});
