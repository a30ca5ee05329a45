import { bus, Debug } from './Common';
import { eventKeys } from './Common/Event/eventKeys';
import { GameMain } from './Modules/Common/start/GameMain';

// The browser's performance panel tells when each screen came.
bus().on(eventKeys.OnLoadView, performance, cls => performance.mark(cls.UiPath ?? cls.name));

// While the game is worked on, it starts again and again.
if (import.meta.env.DEV) GameMain.titleTime = 0;
else {
  // A player's console stays empty, unless the settings say otherwise.
  Debug.IsShowLog = false;
  Debug.SetLogFunc();
}

const wanted = new URLSearchParams(location.search);
// The engine and the start picture come first, the game behind them.
if (import.meta.env.DEV && wanted.has('gallery')) import('./dev/gallery').then(m => m.openGallery());
else if (import.meta.env.DEV && wanted.has('preview')) import('./dev/preview/page').then(m => m.openPreview());
else new GameMain(import('./game'));
