import { sendLetter } from '../../../server/areas/mail';
import { items } from '../../../tables/make';
import { icons } from '../../Modules/Common/links/icons';
import { previews, touch, touchIcon } from '../preview';

const openMailbox = () => touchIcon(icons.Icon_Mail);

async function read(title: string) {
  await openMailbox();
  await touch(title);
}

const manyGoods = [1001002, 1010001, 1051001, 1002013, 1002501, 1032011].map((id, i) => items(id, i + 1));

const features = [
  '累充福利',
  '每日充值',
  '天天充值',
  '本周派对',
  '公会踢馆',
  '每日任务',
  '七日目标',
  '七天登录',
  '签到',
];
const leftovers = [
  [1, 1260],
  [2, 86000],
  [8, 4500],
  [15, 2006, 1],
  ...manyGoods,
  items(1071002, 5),
  items(1010013, 40),
];

export default previews({
  mailbox: openMailbox,
  empty: {
    before: ({ role }) => role.letters.splice(0),
    show: openMailbox,
  },
  letter: () => read('欢迎来到星光直播'),
  plain: () => read('一封粉丝来信'),
  link: () => read('主播满意度调查'),
  claimed: () => read('公会周报'),
  parcel: {
    before: ({ role }) => sendLetter(role, '你的包裹到了', manyGoods),
    show: () => read('你的包裹到了'),
  },
  leftovers: {
    before: ({ role }) => sendLetter(role, '没来得及领的奖励', leftovers, [features.join('、')]),
    show: () => read('没来得及领的奖励'),
  },
});
