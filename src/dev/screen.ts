/**
 * One screen above the started game: "/?screen=Mail.MailView", its bare layout: "/?screen=Mail/MailContentView", or what a
 * call opens: "/?screen=Opera.OperaManager.start(1001)".
 */
import { callFeature, EventDispatcher, findClass, getInstance } from '../Common';
import { UIManager } from '../Core/View/UIManager';
import { clock } from '../engine';
import { Global } from '../Modules/Common/Global';
import * as ui from '../ui';

function find(name: string) {
  const [module, layout] = name.split('/');
  const screen = layout ? (ui as any)[module]?.[`${layout}UI`] : findClass(name);
  if (!screen) throw new Error(`There is no screen "${name}"`);
  return screen;
}

export function showScreen(name: string) {
  const [, feature, method, values] = /^(.+)\.(\w+)\((.*)\)$/.exec(name) ?? [];
  const open = () => {
    const tablesAreIn = !!Global.Money_1;
    if (!tablesAreIn) return;
    clock.stopAll(name);
    getInstance(EventDispatcher).on('OnLoadView', name, () => document.body.setAttribute('data-shown', name), []);
    if (method) callFeature(feature, method, ...JSON.parse(`[${values}]`));
    else getInstance(UIManager).openView(find(name));
  };
  clock.every(100, name, open);
}
