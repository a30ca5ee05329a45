import type { Rows } from '../src/Modules/Config/Tables';
import { good, notice, pictured, tip } from './make';

const bubbles: [name: string, fontColor: string][] = [
  ['默认气泡', '#2a1a4f'],
  ['樱花气泡', '#b3306c'],
  ['星空气泡', '#ffffff'],
  ['像素气泡', '#1d5e3a'],
  ['鎏金气泡', '#7a4300'],
];

/** The first belongs to everybody. */
export const ChatBubble: Rows<'ChatBubble'> = bubbles.map(([name, fontColor], index) => ({
  ...pictured('ChatBubble', { id: index + 1 }, 'skin'),
  name,
  fontColor,
  goodsId: index ? 1072001 + index : 0,
}));

export const goods: Rows<'goods'> = bubbles
  .slice(1)
  .map(([name], index) =>
    good(1072002 + index, name, 3, `使用后解锁聊天${name}，说话都更有底气。`, { useType: 1, link: '[50]' }),
  );

export const LangTxt: Rows<'LangTxt'> = [
  tip(801, '消息内容不能为空'),
  tip(802, '暂时不支持该频道发送信息'),
  tip(803, '对方不想接收你的消息'),
  tip(804, '你已经拥有这个气泡了'),

  // The server takes one of these now and then.
  notice(811, '每天去<#ffce6f>公会</>报个到，大家一起变强！'),
  notice(812, '点一点聊天里的<#ffce6f>头像</>，就能认识新朋友。'),
  notice(813, '换上喜欢的<#ffce6f>聊天气泡</>，让每句话都与众不同。'),
  notice(814, '播得再投入，也别忘了<#ffce6f>起身喝口水</>哦。'),
];
