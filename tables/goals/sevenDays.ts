import type { Deed } from '../../server/deeds';
import { inWords } from '../make';

type Target = [text: string, deed: Deed, need: number, link: number];

/** Steps of one deed; "#" is what it takes. */
const steps = (text: string, deed: Deed, link: number, ...needs: number[]): Target[] =>
  needs.map(need => [text.replace('#', inWords(need)), deed, need, link]);

const welfare = (day: number): Target[] => [
  [`第${day}天登录游戏`, 'login', 1, 17],
  ...steps('累计活跃度达到#', 'liveness', 17, 60 * day),
  ...steps('累计充值#钻石', 'recharged', 1, 60 * day),
];

/** Two lines of targets a day, by the names of their tabs. */
const lines: Record<string, Target[]>[] = [
  {
    初试啼声: [
      ['通关「第一次开播」', 'stagePassed:1002', 1, 3],
      ['通关「签约考核」', 'stagePassed:1005', 1, 3],
      ...steps('累计挑战关卡#次', 'stageFight', 3, 10),
    ],
    步步高升: steps('角色达到#级', 'level', 17, 5, 10, 15),
  },
  {
    招兵买马: steps('拥有#位朋友', 'cardGained', 5, 2, 3, 4),
    朋友升级: [...steps('任意朋友达到#级', 'cardLevel', 5, 10, 20), ...steps('朋友总等级达到#级', 'cardLevels', 5, 60)],
  },
  {
    人靠衣装: [...steps('激活#件时装', 'fashions', 9, 1, 2), ...steps('任意时装达到#星', 'fashionStar', 9, 1)],
    焕然一新: [...steps('直播间达到#级', 'roomLevel', 22, 3, 5), ...steps('激活#件装扮', 'dressActivated', 21, 2)],
  },
  {
    设备升级: [
      ...steps('穿戴#件设备', 'equipWorn', 10, 6),
      ...steps('穿戴#件橙色设备', 'orangeEquipWorn', 10, 2),
      ...steps('合成#件红色设备', 'equipComposed', 13, 1),
    ],
    精心保养: [
      ...steps('保养总等级达到#', 'maintainLevels', 11, 20, 60),
      ...steps('芯片总等级达到#', 'chipLevels', 12, 10),
    ],
  },
  {
    香车宝马: [...steps('豪车达到#级', 'carLevel', 8, 3, 5), ...steps('拥有#款豪车外观', 'carStyles', 8, 2)],
    经营有道: [
      ...steps('累计获得#金币', 'earned:2', 22, 300_000),
      ...steps('部门总等级达到#', 'departmentLevels', 20, 5),
      ...steps('完成#次培训', 'trainingDone', 19, 1),
    ],
  },
  {
    心有所属: [...steps('结识#位知己', 'soulMateMet', 7, 1), ...steps('知己好感达到#级', 'soulMateLevel', 7, 3, 5)],
    好事成双: [
      ...steps('送给知己#份礼物', 'soulMateGift', 7, 10),
      ...steps('约会#次', 'soulMateDated', 7, 5),
      ...steps('满足#个心愿', 'soulMateWish', 7, 1),
    ],
  },
  {
    巅峰对决: [
      ...steps('争夺推荐位#次', 'battleFought:1', 28, 3),
      ...steps('赢得#场人气比拼', 'battleWon', 28, 3),
      ...steps('参加#场赛事', 'contestEntered', 30, 2),
    ],
    星光闪耀: steps('人气达到#', 'power', 5, 50_000, 100_000, 150_000),
  },
];

/** Each day has three groups: the welfare, and its two lines. */
export const days = lines.map((ofDay, index) => {
  const day = index + 1;
  const groups = [welfare(day), ...Object.values(ofDay)].map((targets, group) =>
    targets.map(([des, deed, need, goTo], step) => ({
      id: 100 * day + 3 * group + step + 1,
      day,
      step,
      des,
      deed,
      need,
      goTo,
    })),
  );
  return { day, names: Object.keys(ofDay), groups };
});

export const targets = days.flatMap(({ groups }) => groups.flat());
