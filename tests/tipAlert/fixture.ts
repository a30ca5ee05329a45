/*
 * Gives the alert, award and cover tests a common start. The layouts of five folders are read
 * once, when the module loads, and begin() then hands them to a fresh engine before each test.
 * After that it drops the shared managers, sets up the layers and tables, and clears the static
 * state of the pop-ups.
 */
import { EventDispatcher, Singleton } from '../../src/Common';
import { LayerManager } from '../../src/Core/Layer/LayerManager';
import { Loader } from '../../src/Core/Loader/Loader';
import { UIManager } from '../../src/Core/View/UIManager';
import { fresh } from '../../src/engine/testing';
import { Alert } from '../../src/Modules/TipAlert/Alert';
import { AwardsTip } from '../../src/Modules/TipAlert/AwardsTip';
import { LoadingTip } from '../../src/Modules/TipAlert/LoadingTip';
import { Tips } from '../../src/Modules/TipAlert/Tips';
import { everyFile, figureFile, useTables } from '../views/fixture';

const sources = import.meta.glob<any>('../../layouts/{Common,Equipment,Login,Package,TipAlert}/*.tsx', { eager: true });
/**
 * Turns '../../layouts/TipAlert/X.tsx' into the key 'TipAlert/X'.
 */
const layouts = Object.fromEntries(
  Object.entries(sources).map(([path, module]) => [
    path.slice('../../layouts/'.length, -'.tsx'.length),
    module.default,
  ]),
);

/** A game that has just started: nothing was ever shown, and every file is there. */
export function begin() {
  fresh({
    layouts,
    files: address => (address.endsWith('.sk') ? figureFile : everyFile(address)),
  });
  for (const cls of [EventDispatcher, Loader, UIManager]) Singleton.remove(cls);
  LayerManager.init();
  useTables();
  // These classes keep their view and queue in static fields, which outlive a test. A view kept
  // from the last one would belong to layers that have since been replaced.
  Object.assign(Alert, { alertView: null, AlertMsgList: [], IsShowing: false });
  Object.assign(AwardsTip, { awardsView: null, waiting: [], IsShowing: false });
  Object.assign(LoadingTip, { loadingTipView: null, fullLoadingView: null, hasInit: false, isShowing: false });
  Object.assign(Tips, { TipGo: null, TipMsgArry: [], IsShowing: false });
}
