/** The way to each lesson and through it, for previews and tests. */
import type { Role } from '../../server/Role';
import { plainPiece } from '../../tables/equipment';
import { views } from '../Core/View/UIManager';
import { cards } from '../Modules/Card/CardManager';
import { GoodsType } from '../Modules/Common/enums';
import { icons } from '../Modules/Common/links/icons';
import { guide } from '../Modules/Guide/GuideManager';
import { GuideView } from '../Modules/Guide/View/GuideView';
import { mainUi } from '../Modules/MainUI/MainUiManager';
import { PanelMainUI } from '../Modules/MainUI/View/PanelMainUI';
import { stages } from '../Modules/PVE/PVEManager';
import { PVEOperaOverView } from '../Modules/PVE/View/PVEOperaOverView';
import { pass, tap, until } from './play';

interface Way {
  /** What the role has by then. */
  level: number;
  awards?: number[][];
  stage?: number;
  contribution?: number;
  /** Leads to the screen of the lesson. */
  open?: () => void;
}

const icon = (name: string) => () => mainUi().OnClickIcon(name);
const [xiaoYu, herFragment] = [2001, 1010009];

export const overlay = () => views().getView(GuideView);

function enterRoomAnew() {
  views().closeAllOpenViews(false);
  icon(icons.Icon_Product)();
}

/** What a role needs for each lesson. For all others, a new role in its live room will do. */
const ways: Record<number, Way | undefined> = {
  102: { level: 1, stage: 1001, open: () => views().openView(PVEOperaOverView, [1001]) },
  103: { level: 1, stage: 1001, open: () => stages().JumpToStage(1002, true) },
  104: { level: 4, contribution: 1000, open: enterRoomAnew },
  105: { level: 6, awards: [[GoodsType.Prop, herFragment, 30]], open: icon(icons.Icon_Card) },
  106: {
    level: 6,
    awards: [[GoodsType.Card, xiaoYu, 1]],
    open: () => cards().JumpShowCardDetailView(xiaoYu),
  },
  107: { level: 8, awards: [[GoodsType.Equip, plainPiece(1, 1), 1]], open: icon(icons.Icon_EquipMain) },
  108: { level: 12 },
  109: { level: 12, open: () => views().OpenSceneMainUI(PanelMainUI) },
  110: { level: 13, open: icon(icons.Icon_Renown) },
  111: { level: 14, open: icon(icons.Icon_SoulMate) },
  112: { level: 18, stage: 1005, open: icon(icons.Icon_Guild) },
  123: { level: 25, open: icon(icons.Icon_LuxuryCar) },
};

/** Before the role enters. */
export function prepareFor(lesson: number, role: Role) {
  const { level = 1, awards = [], stage = 0, contribution = 0 } = ways[lesson] ?? {};
  role.base.level = level;
  role.contribution = contribution;
  role.give(...awards);
  for (let id = 1001; id <= stage; id++) {
    role.stars[id] = 1;
    role.did(`stagePassed:${id}`);
  }
}

/** Opens the screen of a lesson, which begins it if it is one that a screen begins. */
export async function openScreenOf(lesson: number) {
  ways[lesson]?.open?.();
  await pass(1);
}

/** Brings a role that knows its way into one lesson. */
export async function meet(lesson: number, role: Role) {
  delete role.stored[lesson];
  guide().guideState.remove(lesson);
  guide().initCfg();
  guide().reduceTriggers();
  await openScreenOf(lesson);
  const byEvent = guide().normalTrigger.find(({ id }) => id === lesson);
  if (byEvent && !guide().CurrStep) guide().startGuide(byEvent);
  await until(() => guide().currTrigger?.id === lesson || guide().hasFinish(lesson));
}

/** Waits until a step shows and could be read. Null when the lesson is over. */
export async function nextStep(): Promise<GuideView | null> {
  await until(() => !guide().CurrStep || overlay()?.visible);
  await pass(0.7);
  return overlay();
}

/** Taps where the hand points, or anywhere if there is none. A drag is only watched. */
export async function followHand({ finger, currStep }: GuideView) {
  const { x, y } = finger.visible ? finger : { x: 360, y: 640 };
  if (!currStep?.isWaitSpecial()) await tap(() => ({ x, y }));
  await until(() => guide().CurrStep !== currStep);
}

/** Follows so many steps that show, or all. */
export async function followLesson(steps = Number.POSITIVE_INFINITY) {
  for (let view = await nextStep(); view && steps-- > 0; view = await nextStep()) await followHand(view);
}
