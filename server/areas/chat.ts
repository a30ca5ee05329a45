import type { p_chat_msg } from '../../src/Modules/Net/Proto';
import { area, type Data, refuse } from '../area';
import { people, portraitOf } from '../people';
import type { Role } from '../Role';
import { tables } from '../tables';

const lines = [
  '新人报到，请多关照！',
  '今晚八点粉丝见面会，来的都有小礼物',
  '有没有一起打双人联播赛的',
  '公会收人，每天签到就行',
];

declare module '../Role' {
  interface Role {
    bubbles: number[];
  }
}

export default area({
  begin(role) {
    role.bubbles = role.sample ? [1, 2, 3] : [1];
  },
  enter(role) {
    const list = lines.map((body, i): Data<p_chat_msg> => {
      const { role_id, name, level, vip, sex } = people[i];
      const ctime = role.now - (lines.length - i) * 90;
      return {
        channel_id: 1,
        role_id,
        role_name: name,
        role_pic: portraitOf({ sex }),
        role_lev: level,
        role_vip: vip,
        bubble: 1,
        body,
        ctime,
      };
    });
    role.push('m_chat_history_toc', { list });
  },

  m_chat_bubble_list_tos: role => ({
    list: role.bubbles.map(id => ({ id, use: id === 1 })),
  }),

  uses: Object.fromEntries(
    tables.ChatBubble.map(({ id, goodsId }) => [
      goodsId,
      (role: Role) => {
        if (role.bubbles.includes(id)) return refuse('条件未达成');
        role.bubbles.push(id);
      },
    ]),
  ),
});
