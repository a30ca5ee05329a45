import type { Rows } from '../../src/Modules/Config/Tables';
import { ask, cut, me, music, say, scene, sound, streamer, tell } from './script';

const xia = streamer(2005, '林夏');
const yu = streamer(2001, '小雨');
const mao = streamer(2004, '老猫');
const caller = { name: '听众', img: 'res/Image/Opera/phone.png' };

/** She stands there while the story speaks. */
const withXia = { skAmi: xia.figure };
const rain = { skAmi: 'res/DragonBones/Opera/rain.sk' };

/** How the company began: played once, before the player has a name. */
const opening = scene(
  10000,
  'alley',
  tell('晚上十一点四十，城市下起了大雨。', { ...rain, ...music(3), bgAni: 2, bgTime: 1200 }),
  tell('你抱着纸箱站在巷口。箱子里有一盆绿萝、一个马克杯，和一张崭新的离职证明。', rain),
  tell('手机只剩百分之二的电。正要冲进雨里，你看见巷子尽头亮着一块招牌——', rain),
  tell('「星光直播」。四个字坏了两个，只剩「星」和「播」还在努力发光。', rain),
  tell('窗户里，一个女孩正对着手机唱歌。没有乐队，雨声就是她的伴奏。', rain),
  say(xia, '谢谢大家！今晚的观众创了新高，一共有……三位！', { ...cut('studio'), action: 'cheer' }),
  say(xia, '第一位是我妈。第二位，是我自己的小号。'),
  say(xia, '第三位嘛……'),
  say(xia, '就是窗外那位，抱着绿萝、听完了整首歌的朋友！', { ...sound(4), action: 'jieshao' }),
  tell('她推开门，把全公司唯一的一把伞塞进你手里。', {
    item: 'res/Image/Opera/umbrella.png',
    itemPosition: 0,
  }),
  ask(
    say(xia, '我叫林夏，当家主播，顺便也是客服、场务和保洁。你呢，来躲雨，还是来应聘？', { action: 'talk' }),
    ['我只是来躲雨的', 0, [say(xia, '巧了，三个月前我也是这么说的。')]],
    ['你们还招人吗？', 0, [say(xia, '招！我们什么人都缺，尤其缺一个……老板。', { action: 'talk' })]],
  ),
  say(xia, '上一任老板昨天卷铺盖走了。留下半年没交的房租、一支话筒，还有我。', sound(310)),
  tell('话音未落，「啪」的一声，整条街的灯都灭了。', {
    ...cut('dark'),
    bgTime: 120,
    ...sound(302),
    shake: { range: 16, time: 0.6 },
  }),
  // Only her voice
  say(xia, '停电了？！完了完了，直播还开着呢！', { skAmi: undefined }),
  tell('你举起手机，打开手电筒，照向她。百分之二的电，刚好够亮一小会儿。', {
    ...cut('blackout'),
    ...withXia,
    ...music(301),
  }),
  tell('雨声里，她笑了笑，又唱了起来。', { ...withXia, action: 'talk' }),
  tell('屏幕上的数字，忽然开始跳动。', { ...withXia, action: 'talk', movie: 'res/Ani/viewers.ani' }),
  tell('手电早就熄了，她一直唱到天亮。直播间里，有一千零一个人。', { ...cut('dawn'), bgTime: 1500, ...sound(104) }),
  say(xia, '一千零一……你看见了吗？他们都在问，那束光是谁！', { action: 'cheer' }),
  say(xia, '我出歌，你出光。这家公司，咱们一起把它点亮，怎么样？', { action: 'talk' }),
  say(xia, '来，新老板，对着镜头说句话吧——你叫什么名字？', { action: 'jieshao' }),
);

const firstDay = scene(
  1001,
  'morning',
  tell('第二天早上八点，星光直播有限公司。全体员工：两人。', music(1)),
  say(xia, '#self#老板早！这是您的椅子，这是您的办公桌。小心，桌子只有三条腿是自愿的。'),
  me('这些纸箱是什么？'),
  say(xia, '上一任老板进的货，五百根荧光棒。他说粉丝见面会用得上。'),
  me('那……粉丝呢？'),
  say(xia, '昨晚来了一千零一个，今早还剩九个。不过你看，有人留言了！', sound(304)),
  tell('「昨晚加班到崩溃，听着你们的歌走回了家。今晚还播吗？」'),
  ask(
    say(xia, '老板，怎么回？'),
    ['播！风雨无阻', 1, [say(xia, '好嘞！那我先去把漏雨的屋顶补上，说不定真有风雨。')]],
    ['先把早饭吃了', 2, [say(xia, '这话比什么企业文化都实在。豆浆油条，我请！')]],
  ),
  say(xia, '对了，隔壁便利店夜班的小雨，凌晨会偷偷做一档电台节目，声音可好听了。'),
  say(xia, '要是能把她签下来，我们公司的人数立刻增长百分之五十！'),
  me('走，去招人。'),
  tell('星光直播，今天正式营业。', sound(104)),
);

const nightRadio = scene(
  3001,
  'night_radio',
  tell('凌晨两点，小雨的深夜电台。今晚你替她导播。', music(3)),
  say(yu, '欢迎收听《还没睡》。我是小雨，窗外也是小雨。'),
  say(yu, '接下来是今晚的最后一通来电。您好？', sound(303)),
  say(caller, '……喂？我没什么想说的。就是家里太安静了，想听见有人说话。'),
  say(yu, '那您不用说话，我给您讲讲我今天卖出去的关东煮吧。'),
  say(yu, '有个小朋友买了一串萝卜，非要分我一半。他说上夜班的人，要吃热的。'),
  say(caller, '……我闺女小时候也这样。她在外地，上夜班。'),
  ask(
    tell('小雨看向玻璃窗这边的你，等你示意。'),
    ['请她给女儿留句话', 3, [say(caller, '闺女，妈没事。冰箱里给你冻了饺子，什么时候回来，什么时候下锅。')]],
    ['放一首老歌', 3, [say(caller, '这首歌……她小时候，我天天哼着哄她睡觉。')]],
  ),
  tell('弹幕安静了很久，然后一条一条亮了起来：「妈，我明天就回家。」', { ...cut('night_radio'), ...sound(309) }),
  say(yu, '#self#，你说，我们的节目有多少人在听呢？'),
  me('一个人在听，就值得播。'),
  say(mao, '说得好！不过提醒二位，你俩的麦一直没关。', { shake: { range: 12, time: 0.4 }, ...sound(307) }),
  tell('那一晚，《还没睡》第一次登上了热门推荐。', sound(104)),
);

export const Opera: Rows<'Opera'> = [...opening, ...firstDay, ...nightRadio];

/** What the answers of the stories bring. */
export const client_award: Rows<'client_award'> = [
  { id: 1, max_times: 1, awards: [[2, 2000]] },
  { id: 2, max_times: 1, awards: [[10, 1001006, 1]] },
  { id: 3, max_times: 1, awards: [[10, 1010001, 1]] },
  { id: 4, max_times: 1, awards: [[1, 20]] },
];
