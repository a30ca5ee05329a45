import type { Rows } from '../src/Modules/Config/Tables';
import { letter, tip } from './make';

export const LangTxt: Rows<'LangTxt'> = [
  tip(2401, '该商品已售出或已下架'),
  tip(2402, '该商品已过寄售时间'),
  tip(2403, '不能购买自己的商品'),
  tip(2404, '交易密码错误'),
  tip(2405, '该物品不能出售'),
  tip(2406, '出售价格不正确'),
  tip(2407, '交易密码应为4位数字'),
  tip(2408, '摊位已满'),
  tip(2409, '今天输错密码的次数太多了，请明天再试'),
  ...letter(
    2411,
    '你的商品卖出去了',
    '亲爱的老板：\n你寄售的{0}×{1}被{2}买走了，成交价{3}钻石。扣除{4}%的交易税后，货款在附件里。\n——交易所掌柜',
  ),
];
