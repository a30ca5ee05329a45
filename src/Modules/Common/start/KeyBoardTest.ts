/*
 * Turns Alt combinations into debugging actions and offers a few functions for trying out skeleton
 * animations. A key press first records whether Alt is held, then looks up its character in
 * `actions` and runs what it finds, provided the log is on. The console functions share the single
 * player in `skTest`, so `TestSkLoad` has to run before the other two have an effect. Whatever an
 * action opens or adds is left in place; releasing the keys undoes nothing.
 */
import { Debug, getInstance } from '../../../Common';
import { scenes } from '../../../Core/Scene/SceneManager';
import { views } from '../../../Core/View/UIManager';
import { type KeyEvent, SkeletonPlayer, set, stage, type TapEvent } from '../../../engine';
import { comics } from '../../Comic/ComicManager';
import { PanelStrengthen } from '../../GrowSys/View/PanelStrengthen';
import { guide } from '../../Guide/GuideManager';
import { LoginModel } from '../../Login/LoginModel';
import { PanelGMView } from '../../Login/View/PanelGMView';
import { mainUi } from '../../MainUI/MainUiManager';
import { OperaManager } from '../../Opera/OperaManager';
import { ServerDebugView } from '../../ServerDebug/ServerDebugView';
import { AwardsTip } from '../../TipAlert/AwardsTip';
import { MathUtil } from '../MathUtil';
import { GameStringUtil } from '../texts/GameStringUtil';

/**
 * Needed on release only: a press reads `altKey` from the event instead.
 */
const alt = 18;

const commands = [
  'buy:1060001,99',
  'buy:1060002,99',
  'buy:1060003,99',
  'coin:1,99999999',
  'coin:2,99999999',
  'coin:3,99999999',
  'add_analyse:1000',
];

/** What Alt does together with a letter or digit. */
const actions: Record<string, () => void> = {
  D: () => Debug.ShowFPS(true),
  1: () => {
    const awards: number[][] = [];
    // `rangle` is called again before each push, so the length is compared with a new result every
    // time and not with one fixed bound.
    while (awards.length < MathUtil.rangle(20, 1)) awards.push([1, 100]);
    AwardsTip.ShowAward(awards);
  },
  X: () => {
    for (const command of commands) getInstance(LoginModel).sendcmd(command);
  },
  C: () => views().openView(PanelStrengthen),
  // Leaves whatever holds the player up: first the opera, then the comic, then the guide.
  Z: () => {
    OperaManager.endOpera();
    comics().stopComic();
    guide().forceFinish();
  },
  Q: () => mainUi().OnClickIcon('Icon_EquipMain'),
  // A caller of its own each time: every press adds another tracer.
  E: () => stage.on('click', {}, traceClick),
  S: () => views().popView(ServerDebugView),
  G: () => views().popView(PanelGMView),
  M: compareDates,
  K: showSkeleton,
};

/** Shortcuts for developers, on a desktop browser while the log is on. */
export class KeyBoardTest {
  /** Alt is held. */
  static ctrl = false;
  static skTest: SkeletonPlayer | null = null;

  static onkeydown(event: KeyEvent) {
    // Whoever leaves the page by Alt+Tab releases the key elsewhere.
    KeyBoardTest.ctrl = event.altKey;
    // The keys of `actions` are characters, so code 68 becomes "D" and 49 becomes "1". A code
    // without an entry finds nothing and the optional call does nothing.
    if (KeyBoardTest.ctrl && Debug.IsShowLog) actions[String.fromCharCode(event.keyCode)]?.();
  }

  static onkeyup(event: KeyEvent) {
    // Releasing the letter leaves the flag set, so several shortcuts can follow while Alt stays
    // down.
    if (event.keyCode === alt) KeyBoardTest.ctrl = false;
  }

  // The following are typed into the browser's console.

  static TestSkLoad(isShow: boolean, path: string, x = 0, y = 0) {
    // Made and put on the stage once; later calls move, hide or reload the same player. Leaving
    // out `x` and `y` puts it back at 0, 0.
    KeyBoardTest.skTest ??= stage.addChild(new SkeletonPlayer());
    set(KeyBoardTest.skTest, { visible: isShow, x, y });
    KeyBoardTest.skTest.load(path);
  }

  static TestSkAnim(nameOrIndex: string | number, loop: boolean) {
    KeyBoardTest.skTest?.play(nameOrIndex, loop);
  }

  static TestSkVal() {
    if (!KeyBoardTest.skTest) return;
    const { clips } = KeyBoardTest.skTest;
    console.log(`动作数量=${clips.length}`);
    clips.forEach((name, index) => {
      console.log(`动作编号=${index}, 动作名称=${name}`);
    });
  }
}

function traceClick({ currentTarget, target }: TapEvent) {
  const [listener, clicked] = [currentTarget, target].map(node => GameStringUtil.GetNodeUIPath(node));
  Debug.logWarn(`点击对象:   ${listener}`, `,  ${clicked}`);
}

function compareDates() {
  const first = new Date();
  // A copy and not a second name for the same date: the `setSeconds` below must leave `first`
  // alone. The first comparison prints false, true, false and the second true, false, false; at
  // second 59 the added one carries over into the next minute.
  const second = new Date(first);
  const compare = () => {
    console.log(second.getTime() > first.getTime());
    console.log(second.getTime() === first.getTime());
    console.log(second.getTime() < first.getTime());
  };
  console.log(`tData=${first.getTime()}`);
  console.log(`tData1=${second.getTime()}`);
  compare();
  second.setSeconds(second.getSeconds() + 1);
  compare();
}

/**
 * Every call adds another skeleton to the current scene and keeps no reference to it; without a
 * scene nothing happens.
 */
function showSkeleton() {
  const scene = scenes().getCurrentScene;
  if (!scene) return;
  const skeleton = scene.addChild(new SkeletonPlayer());
  skeleton.load('Animation/SkJiXieBi/jxb.sk');
  set(skeleton, { x: 300, y: 300, scaleX: 2, scaleY: 2 });
}
