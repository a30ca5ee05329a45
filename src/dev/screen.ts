/**
 * One screen for the role of the sample world: "/?screen=Mail.MailView", its bare layout: "/?screen=Mail/MailContentView",
 * or what a call opens: "/?screen=Opera.OperaManager.start(1001)". The game server runs in the page.
 */

import { MemoryDoor } from '../../server/door';
import { GameServer } from '../../server/GameServer';
import { EventDispatcher, getInstance } from '../Common';
import { callFeature, findClass } from '../Common/classes';
import { eventKeys } from '../Common/Event/eventKeys';
import { UIManager } from '../Core/View/UIManager';
import { clock } from '../engine';
import { PanelLoginView } from '../Modules/Login/View/PanelLoginView';
import * as ui from '../ui';

/**
 * With a slash, the name leads to a bare layout: "Mail/MailContentView" becomes MailContentViewUI
 * in the Mail part of ui. Otherwise the whole name goes to findClass.
 */
function find(name: string) {
  const [module, layout] = name.split('/');
  const screen = layout ? (ui as any)[module]?.[`${layout}UI`] : findClass(name);
  if (!screen) throw new Error(`There is no screen "${name}"`);
  return screen;
}

export function showScreen(name: string) {
  new MemoryDoor(new GameServer());
  const isBeforeLogin = name.startsWith('Login');
  let entering = false;
  // Runs every 100 ms and returns early until the game is far enough: first the login screen, then
  // the main view. Names that begin with Login need only the first.
  const open = () => {
    const login = PanelLoginView.Instance;
    if (!login?.displayed && !entering) return;
    if (!isBeforeLogin && !entering) {
      // Set before the login is sent, so later rounds do not send it again.
      entering = true;
      login!.userAcc = 'test';
      login!.OnBtnEnter();
    }
    if (entering && !getInstance(UIManager).mainUIView) return;
    // Ends the repetition, so the screen is opened only once.
    clock.stopAll(name);
    // Listens before anything is opened, or the event could be missed.
    getInstance(EventDispatcher).on(eventKeys.OnLoadView, name, () => document.body.setAttribute('data-shown', name));
    // "Opera.OperaManager.start(1001)" gives the feature "Opera.OperaManager", the method "start"
    // and the values "1001". These are parsed as a JSON array, so texts need double quotes. A
    // plain name does not match and leaves method undefined.
    const [, feature, method, values] = /^(.+)\.(\w+)\((.*)\)$/.exec(name) ?? [];
    if (method) callFeature(feature, method, ...JSON.parse(`[${values}]`));
    else getInstance(UIManager).openView(find(name));
  };
  clock.every(100, name, open);
}
