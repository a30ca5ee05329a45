/** Gives the framework what it needs of the features, which it may not import. */
import { Loader } from '../Core/Loader/Loader';
import { views } from '../Core/View/UIManager';
import { eyes, set } from '../engine';
import { GameDataManager } from '../Manager/GameDataManager';
import { Global } from '../Modules/Common/Global';
import { adapters } from '../Modules/GameSDK/adapters';
import { SDKManager } from '../Modules/GameSDK/SDKManager';
import { net } from '../Modules/Net/NetManager';
import { OperaManager } from '../Modules/Opera/OperaManager';
import { LoadingTip } from '../Modules/TipAlert/LoadingTip';
import { addMenus } from '../Modules/UIUpPanel/menus';
import { room } from '../Modules/WebCast/WebCastManager';
import { declareScreens } from './screens';
// Layouts name this kind of node, and no code needs its class.
import '../Modules/Package/View/AwardRow';

set(eyes, {
  amounts: /\d[\d.]*[KkMB万亿兆]?|[+×\s]/g,
  // Two players may have names that differ by a digit only.
  standsFor: element => (element as { role_id?: number } | null)?.role_id,
  isWaiting: () => net().turns.isWaiting,
});
declareScreens();
addMenus();
SDKManager.adapters = adapters;
views().openHome = () => {
  if (Global.role_id) room().enterWebCastMain();
};
Loader.onLoadFailed = url => (LoadingTip.loadFailUrl = url);
GameDataManager.Instance.afterCleaning = [() => net().CleanData(), () => (OperaManager.playing = false)];
