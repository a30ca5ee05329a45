import type { Deed } from '../../server/deeds';

/** "#" is what a goal takes. The goals follow each other, by their names. */
type Series = [text: string, deed: Deed, goals: Record<string, number>];

/** By the tab of the screen. */
const tabs: Record<1 | 2 | 3 | 4, Series[]> = {
  1: [
    ['角色达到#级', 'level', { 初出茅庐: 10, 崭露头角: 20, 小有名气: 40, 名满全城: 60, 星光传奇: 100 }],
    ['人气达到#', 'power', { 有人围观: 10_000, 热搜常客: 100_000, 万人空巷: 300_000, 顶流: 1_000_000 }],
    ['累计登录#天', 'login', { 常来看看: 3, 风雨无阻: 7, 全勤老板: 30 }],
    ['累计获得#金币', 'earned:2', { 第一桶金: 50_000, 财源广进: 500_000, 富甲一方: 5_000_000 }],
    ['累计送出#份礼物', 'giftSent', { 礼轻情意重: 10, 大方的老板: 100, 榜一大佬: 1000 }],
    ['串门#次', 'roomVisited', { 串门新手: 5, 四海皆朋友: 50 }],
  ],
  2: [
    ['拥有#位朋友', 'cardGained', { 三五好友: 3, 高朋满座: 6, 群星荟萃: 8 }],
    ['任意朋友达到#级', 'cardLevel', { 悉心栽培: 10, 独当一面: 30, 当家主播: 60 }],
    ['直播间达到#级', 'roomLevel', { 窗明几净: 3, 蓬荜生辉: 6, 梦想舞台: 10 }],
    ['知己好感达到#级', 'soulMateLevel', { 相谈甚欢: 3, 心有灵犀: 6, 莫逆之交: 10 }],
    ['激活#件时装', 'fashions', { 新衣上身: 1, 百变造型: 4 }],
    ['豪车达到#级', 'carLevel', { 新手上路: 3, 风驰电掣: 8, 车王: 15 }],
    ['部门总等级达到#', 'departmentLevels', { 五脏俱全: 5, 井井有条: 15 }],
    ['完成#次培训', 'trainingDone', { 学有所成: 1, 诲人不倦: 10, 桃李满城: 50 }],
  ],
  3: [
    ['穿戴#件设备', 'equipWorn', { 初具规模: 3, 全副武装: 6 }],
    ['保养总等级达到#', 'maintainLevels', { 一尘不染: 20, 爱机如命: 100, 历久弥新: 300 }],
    ['芯片总等级达到#', 'chipLevels', { 芯芯相印: 5, 算力惊人: 30 }],
    ['精炼总等级达到#', 'refineLevels', { 精益求精: 5, 千锤百炼: 30 }],
    ['合成#件红色设备', 'equipComposed', { 红运当头: 1, 满堂红: 6 }],
  ],
  4: [
    ['通关#个关卡', 'stagePassed', { 第一盏灯: 5, 半城灯火: 10, 满城星光: 15 }],
    ['累计挑战关卡#次', 'stageFight', { 熟能生巧: 20, 百折不挠: 100, 身经百战: 500 }],
    ['完成#次直播活动', 'showPlayed', { 好戏开场: 3, 节目不断: 30, 综艺之王: 200 }],
    ['赢得#场人气比拼', 'battleWon', { 首战告捷: 1, 连战连捷: 10, 所向披靡: 50 }],
    ['抓到#个娃娃', 'dollCaught', { 一抓一个准: 5, 娃娃收藏家: 50 }],
    ['赢得#场赛事', 'contestWon', { 初登赛场: 1, 领奖台常客: 10, 大满贯: 50 }],
  ],
};

/** `type` names a series on the wire. */
export const series = ([1, 2, 3, 4] as const).flatMap(tab =>
  tabs[tab].map(([text, deed, goals], index) => {
    const type = 10 * tab + index + 1;
    const steps = Object.entries(goals).map(([name, need], step) => ({ id: 100 * type + step + 1, name, need }));
    return { type, tab, text, deed, steps };
  }),
);
