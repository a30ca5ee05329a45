import { onTestFinished } from 'vitest';
import { host } from '../../src/engine';

const world = globalThis as any;

/** Puts objects of a host on the global object, until the test is over. */
function install(objects: Record<string, any>) {
  Object.assign(world, objects);
  host.detect();
  onTestFinished(() => {
    for (const name of Object.keys(objects)) delete world[name];
    host.detect();
  });
}

/** A native shell. `heard` are the texts that its SDK got since the last time; `tell` is how it answers. */
export function fakeShell(platform: 'android' | 'ios') {
  const texts: string[] = [];
  const classes = new Set<string>();
  const shell = {
    platform,
    classes,
    call(className: string, method: string, text: string) {
      classes.add(`${className} ${method}`);
      texts.push(text);
    },
    openUrl: (address: string) => texts.push(`open ${address}`),
    heard: () => texts.splice(0),
    tell: (text: string) => world[platform === 'android' ? 'OnAndroidCallBack' : 'OnIosCallBack'](text),
  };
  install({ shell });
  return shell;
}

/**
 * The mini-game platform and the publisher's SDK. Every call is noted; `take` hands over what the oldest one of a name was
 * given, so that a test can answer it. `logins` are the publisher's answers; an error refuses.
 */
export function fakeMiniGame(device: object = { SDKVersion: '2.10.0', version: '7.0', model: 'Phone 8' }) {
  const calls: [name: string, given: any][] = [];
  const logins: any[] = [];
  /** Has every function there is; those that aren't `known` only note. */
  const noting = (known: Record<string, any> = {}): any =>
    new Proxy(known, {
      get: (_, name: string) =>
        known[name] ?? ((...given: any[]) => void calls.push([name, given.length > 1 ? given : given[0]])),
    });
  const later = (name: string) => async () => void calls.push([name, null]);
  const updates = noting();
  const video = noting({ load: later('load'), show: later('show') });
  const wx = noting({
    getSystemInfo: ({ success }: any) => success(device),
    getUpdateManager: () => updates,
    createInnerAudioContext: () => noting(),
    createRewardedVideoAd(options: any) {
      calls.push(['createRewardedVideoAd', options]);
      return video;
    },
  });
  const publisher = noting({
    async login() {
      const answer = logins.shift();
      if (answer instanceof Error) throw answer;
      return answer;
    },
  });
  function GameRalo(config: any) {
    calls.push(['new', config]);
    return publisher;
  }
  install({ wx, GameRalo });
  return {
    logins,
    all: (name: string) => calls.filter(call => call[0] === name).map(([, given]) => given),
    take(name: string): any {
      const index = calls.findIndex(call => call[0] === name);
      return index < 0 ? null : calls.splice(index, 1)[0][1];
    },
  };
}
