import { adapters } from './adapters';

/** A store that is full or forbidden loses what is written. */
const texts = (store: 'store' | 'tabStore') => ({
  get available() {
    return attempt(() => {
      adapters[store].setItem('$probe', '1');
      adapters[store].removeItem('$probe');
      return true;
    }, false);
  },
  get: (key: string) => attempt(() => adapters[store].getItem(key), null),
  set: (key: string, text: string) => attempt(() => adapters[store].setItem(key, text), undefined),
  remove: (key: string) => attempt(() => adapters[store].removeItem(key), undefined),
  clear: () => attempt(() => adapters[store].clear(), undefined),
});

function attempt<T>(action: () => T, otherwise: T): T {
  try {
    return action();
  } catch {
    return otherwise;
  }
}

/** Texts that outlive the page. */
export const storage = texts('store');

/** Texts that outlive a reload, and that other tabs don't see. */
export const tabStorage = texts('tabStore');
