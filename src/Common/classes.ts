import { Sprite } from '../engine';
import { getInstance, hasInstance } from './Utils/Singleton';

const classes = new Map<string, any>();

/** Makes the classes of these files known by name. A class counts when its file is named after it. */
export function addClasses(files: Record<string, Record<string, any>>) {
  for (const [path, members] of Object.entries(files)) {
    const name = path.replace(/^.*\/|\.\w+$/g, '');
    const feature = path.match(/Modules\/(\w+)\//)?.[1];
    if (!members[name]) continue;
    if (feature) classes.set(`${feature}.${name}`, members[name]);
    // A name that two features use needs the feature in front.
    classes.set(name, classes.has(name) && classes.get(name) !== members[name] ? null : members[name]);
  }
}

/**
 * A class by the text that stands for it in tables: "CardModel", or "Card.CardModel" where another feature has one of
 * that name. Null: this feature is closed.
 */
export function findClass(name: string): any {
  return classes.get(name) ?? classes.get(name.replace(/^\w+\./, '')) ?? null;
}

/** The one instance of a feature's manager or model, for what it knows. Null: this feature is closed. */
export function findInstance(name: string): any {
  const cls = findClass(name);
  return cls && instanceOf(cls);
}

/** A screen is built by whoever shows it: one that was built here would never be seen. */
function instanceOf(cls: new () => any) {
  return cls.prototype instanceof Sprite && !hasInstance(cls) ? null : getInstance(cls);
}

/** Calls a method, static or of the one instance. Where the feature or the method isn't there yet, nothing happens. */
export function callFeature(name: string, method: string, ...args: any[]): any {
  const cls = findClass(name);
  if (!cls) return null;
  const target = method in cls ? cls : instanceOf(cls);
  return target?.[method]?.(...args);
}
