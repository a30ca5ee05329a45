import { Debug, Dictionary, getInstance, ObjectUtil, tell } from '../../Common';
import { Loader } from '../../Core/Loader/Loader';
import { LoaderPriority } from '../../Core/Loader/LoaderPriority';
import { PackLoader } from '../../Core/Loader/PackLoader';
import { views } from '../../Core/View/UIManager';
import { call, type Fn } from '../../engine';
import { CommonEnum } from '../Common/CommonEnum';
import { rowsOf } from '../Config/rowsOf';
import type { Opera } from '../Config/Tables';
import { GuideFightStep, GuideState } from '../Guide/enums';
import { guide } from '../Guide/GuideManager';
import { GuideModel } from '../Guide/GuideModel';
import { PlayerManager } from '../Player/PlayerManager';
import { sounds } from '../Sound/SoundManager';
import { OperaData } from './OperaData';
import { OperaView } from './View/OperaView';

const group = 'Opera';
const laterGroup = 'Opera.later';

/** Tells the stories of the table `Opera`, one at a time. */
export class OperaManager {
  static data = new Dictionary<OperaData>();
  /** A story has begun and is not over. */
  static playing = false;
  static nowId = 0;
  static nowIndex = 1;
  /** Runs when the story is over. */
  static callback: Fn | null = null;
  static view: OperaView | null = null;
  /** What floats in the air of every scene. */
  static readonly path = 'res/Ani/operaBg.ani';
  static inited = false;

  static init() {
    for (const row of rowsOf('Opera')) {
      const story = OperaManager.data.get(row.operaId) ?? new OperaData();
      OperaManager.data.set(row.operaId, story);
      if (row.condition) story.condition = row.condition;
      story.step.set(row.index, row);
    }
  }

  static start(operaId: number, callback: Fn | null = null) {
    if (OperaManager.playing) return Debug.Log('剧情播放中，勿重复调用');
    OperaManager.playing = true;
    OperaManager.nowId = operaId;
    tell(CommonEnum.EventKey_Oprea_start, operaId);
    OperaManager.nowIndex = 1;
    OperaManager.callback = callback;
    OperaManager.loadFiles(operaId);
    if (OperaManager.inited) return OperaManager.openUI();
    // The screen beneath takes no taps while the story loads.
    tell(CommonEnum.EventKey_ShowLoadingTip, [false]);
    const open = () => {
      tell(CommonEnum.EventKey_RemoveLoadingTip);
      if (OperaManager.playing && OperaManager.nowId === operaId) OperaManager.openUI();
    };
    getInstance(PackLoader).loadAni(OperaManager.path, open);
  }

  /** The pictures and figures of the first step come while the player opens, all others while the story goes on. */
  private static loadFiles(operaId: number) {
    OperaManager.freeFiles();
    const steps = OperaManager.data.get(operaId)?.step.getEntrys() ?? [];
    const [first = [], ...others] = steps.map(({ value }) => filesOf(value));
    const load = (files: string[], group: string, priority?: number) => {
      if (files.length) getInstance(Loader).load([...new Set(files)], group, null, null, null, priority);
    };
    load(first, group);
    load(others.flat(), laterGroup, LoaderPriority.LOWEST);
  }

  static freeFiles() {
    const loader = getInstance(Loader);
    for (const name of [group, laterGroup]) if (loader.groupCounter.getCount(name)) loader.clearResByGroup(name);
  }

  /** The story of a stage, with the stage's music. */
  static startMissionOpera(operaId: number, missionId: number, callback: Fn | null = null) {
    guide().onFightState(missionId, GuideFightStep.Story);
    sounds().PlayMusic(String(missionId));
    OperaManager.start(operaId, callback);
  }

  /** Starts the story that belongs to this moment of a stage: 1 before the fight, 2 after a win, 3 after a defeat. */
  static judge(missionId: number, node: number, callback: Fn | null = null): boolean {
    const story = OperaManager.data
      .getEntrys()
      .find(({ value: { condition } }) => condition?.id === missionId && condition.node === node);
    if (story) OperaManager.startMissionOpera(Number(story.key), missionId, callback);
    return !!story;
  }

  static openUI() {
    views().popView(OperaView, null, null, true);
  }

  static getNowStep(): Opera | null {
    return OperaManager.data.get(OperaManager.nowId)?.step.get(OperaManager.nowIndex) ?? null;
  }

  /** Without a number, the next step. */
  static next(toIndex = 0) {
    OperaManager.nowIndex = toIndex || OperaManager.nowIndex + 1;
  }

  static endOpera() {
    const { nowId, callback } = OperaManager;
    const player = OperaView.instance;
    OperaManager.playing = false;
    if (player) {
      player.close();
      OperaManager.callback = null;
      call(callback);
      getInstance(GuideModel).store(GuideState.opera + nowId, 1);
      guide().onOperaEnd(nowId);
    }
    // Another story may have begun by now. It has its own music, and pop-ups wait until it is over.
    if (!OperaManager.playing) {
      if (player) getInstance(PlayerManager).checkPopView();
      sounds().reviveMainMusic();
    }
    tell(CommonEnum.EventKey_Oprea_end, nowId);
  }
}

function filesOf(step: Opera): string[] {
  const isFile = (value: unknown): value is string => typeof value === 'string' && Loader.isNeedLoadRes(value);
  const files = ObjectUtil.getAllValue(step).filter(isFile);
  return [...files, ...files.filter(file => file.endsWith('.sk')).map(file => file.replace(/sk$/, 'png'))];
}
