/** A player's steps in the shows of the live room. */
import { clock, pointer } from '../engine';
import { icons } from '../Modules/Common/links/icons';
import { LineType, ShowType } from '../Modules/WebCastActivity/enums';
import { FansDanMuTips } from '../Modules/WebCastActivity/Stage/FansDanMuTips';
import { PanelWebCastActivity } from '../Modules/WebCastActivity/View/PanelWebCastActivity';
import { PanelWebCastActivityStart } from '../Modules/WebCastActivity/View/PanelWebCastActivityStart';
import { answerAlert, gone, pass, see, shown, touch, touchIcon, until } from './play';

/** From the city. */
export async function openProgramme() {
  await touchIcon(icons.Icon_Activity);
  const programme = await see(PanelWebCastActivity);
  await pass(0.5);
  return programme;
}

export async function startShow(type: ShowType) {
  const programme = await openProgramme();
  if (type === ShowType.hotMoment) {
    await touch('组队活动');
    await pass(0.1);
    await touch('前往', programme.liveList1);
    await answerAlert(/是否单人进入/);
  } else await touch('前往', programme.liveList.cells[type - 1]);
  await see(PanelWebCastActivityStart);
  await gone(PanelWebCastActivityStart);
  await see(/^00:/);
}

/** The lines that wait for a tap, and have come far enough for one. */
const waitingLines = () =>
  shown()
    .filter(node => node instanceof FansDanMuTips)
    .filter(({ type, isClear, x }) => type !== LineType.plain && !isClear && x > 0 && x < 360);

export const nextLine = (type: LineType) => until(() => waitingLines().find(line => line.type === type)?.bg);

/** Taps at every line that scores; now and then another one is in the way. */
export async function playFor(seconds: number) {
  for (const end = clock.now + seconds * 1000; clock.now < end; await pass(0.25)) {
    const line = waitingLines().at(-1);
    if (!line) continue;
    const { x, y } = line.toStage({ x: 60, y: 15 });
    pointer.down(x, y);
    pointer.up(x, y);
  }
}
