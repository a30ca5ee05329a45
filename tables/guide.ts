import type { GuideStepRow, Rows } from '../src/Modules/Config/Tables';

const xia = 'res/Image/Card/standing_2005.png';

/** One lesson: what starts it, and its steps one after the other. */
function lesson(id: number, trigger: object, ...steps: Partial<GuideStepRow>[]): Rows<'Guide'> {
  const first = 10 * id + 1;
  const rows = steps.map((step, index) => ({
    id: first + index,
    nextId: index < steps.length - 1 ? first + index + 1 : 0,
    clickWait: 0,
    time: 0,
    ...step,
  }));
  return [{ id, trigger, nextId: first }, ...rows];
}

const xiaSays = (text: string, more: Partial<GuideStepRow> = {}) => ({
  templet: 0,
  img: xia,
  text,
  mask: 0.6,
  ...more,
});

/** The player must touch this part of the screen. */
const touch = (path: string) => ({ highlightPath: path, clickPath: path, clickWait: 0.6 });

export const Guide: Rows<'Guide'> = [
  ...lesson(
    101,
    { lv: 2 },
    xiaSays('老板，升级啦！直播间每升一级，来看我们的人就会多一点。'),
    xiaSays('收到的礼物都在右下角，记得常来领取，别让观众的心意过夜。'),
  ),
  ...lesson(
    102,
    { ft: 1001 },
    { openType: 1, panel: 'PVEStageView' },
    xiaSays('地图上亮着的地方，就是我们下一个舞台。', { panel: 'PVEStageView' }),
    xiaSays('来，点一下，准备第一次开播！', touch('stageItemList/1/icon')),
  ),
  ...lesson(
    103,
    { panel: 'PanelCardView' },
    xiaSays('这里是我们的伙伴墙。每位朋友，都有自己的绝活。', { panel: 'PanelCardView' }),
    xiaSays('点开一位，花点金币帮TA升级吧！', touch('cardItemList1/0')),
  ),
];
