import { vi } from 'vitest';
import { bus, EventDispatcher, getInstance, Singleton } from '../../src/Common';
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { Loader } from '../../src/Core/Loader/Loader';
import { BaseScene } from '../../src/Core/Scene/BaseScene';
import { type SceneClass, SceneManager } from '../../src/Core/Scene/SceneManager';
import { BaseView } from '../../src/Core/View/BaseView';
import { UIManager } from '../../src/Core/View/UIManager';
import { clock, type FileSource, stage } from '../../src/engine';
import { fresh } from '../../src/engine/testing';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { config } from '../../src/Modules/Config/ConfigManager';
import { tables } from '../../tables';

/** The calls and events of all screens, in order. */
export let log: string[] = [];

export const loader = () => getInstance(Loader);

/** What has happened since the last time. */
export function news() {
  clock.step();
  return log.splice(0);
}

type Step = 'onInit' | 'onShow' | 'onHide' | 'onDispose';

/** A screen that logs its life. `doing` runs within the steps. */
export function screen<T extends typeof BaseView>(name: string, resources: string[], base: T, doing: Doing = {}) {
  const Base = base as typeof BaseView;
  const cls = class extends Base {
    static UiRes = resources.map(file => `res/atlas/${file}.atlas`);
    private note(step: Step, params: any[] = []) {
      log.push(`${name}.${step.slice(2).toLowerCase()}${params.length ? ` ${params}` : ''}`);
      doing[step]?.(this);
    }
    override onInit(...params: any[]) {
      this.note('onInit', params);
    }
    override onShow(...params: any[]) {
      this.note('onShow', params);
    }
    override onHide() {
      this.note('onHide');
    }
    override onDispose() {
      this.note('onDispose');
    }
  };
  titles.set(cls, name);
  return cls as unknown as T & { new (): InstanceType<T> };
}

export type Doing = Partial<Record<Step, (view: BaseView) => void>>;

const titles = new Map<any, string>();

export const view = (name: string, resources = [name], doing?: Doing) => screen(name, resources, BaseView, doing);
export const scene = (name: string, resources = [name], doing?: Doing): SceneClass =>
  screen(name, resources, BaseScene, doing);

/** The files that are in use, with the number of those who hold them. */
export function held() {
  const counts = loader().urlCounter.getCounterMap().getEntrys();
  return Object.fromEntries(
    counts.filter(({ value }) => value > 0).map(({ key, value }) => [key.replace(/^.*\/|\.\w+$/g, ''), value]),
  );
}

export function nodes() {
  let count = 0;
  stage.forEachChildren(() => count++);
  return count;
}

/** Numbers that look random and are the same in every run. */
export function dice(seed: number) {
  return (max: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % max;
  };
}

/** Somebody who has all clips, and no pieces. */
export const figureFile = {
  box: [0, 0, 100, 100],
  frames: {},
  bones: [],
  slots: [],
  clips: ['idle', 'play', 'play1', 'play2', 'play3', 'open'].map(name => ({ name, ms: 1000 })),
};

export const everyFile = (address: string) =>
  address.endsWith('.atlas') ? { frames: {}, meta: { image: 'a.png' } } : { width: 8, height: 8, duration: 1 };

/** The game reads its tables from the source. */
export const useTables = () =>
  vi.spyOn(config(), 'GetConfigSync').mockImplementation((name: any) => (tables as any)[name]);

/** An empty game: every file is there, unless others are given. */
export function begin(files: FileSource = everyFile) {
  fresh({ files });
  for (const cls of [UIManager, SceneManager, Loader, EventDispatcher]) Singleton.remove(cls);
  LayerManager.init();
  log = [];
  const nameOf = (node: any) => titles.get(node.constructor);
  bus().on(
    CommonEnum.EventKey_ShowLoadingTip,
    null,
    (isScene: boolean) => void log.push(isScene ? 'big cover' : 'cover'),
  );
  bus().on(CommonEnum.EventKey_RemoveLoadingTip, null, () => void log.push('no cover'));
  bus().on(CommonEnum.UI_ViewOnShow, null, (node: BaseView) => void log.push(`shown ${nameOf(node)}`));
  for (const event of [CommonEnum.OnLoadView, CommonEnum.OnLoadScene]) {
    bus().on(event, null, (cls: any, node: BaseView) => void log.push(`loaded ${titles.get(cls)} ${nameOf(node)}`));
  }
}
