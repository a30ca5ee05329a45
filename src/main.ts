import { GameMain } from './Modules/Common/GameMain';

// "/?gallery" and "/?screen=…" are for looking at things while developing.
const wanted = new URLSearchParams(import.meta.env.DEV ? location.search : '');
const screen = wanted.get('screen');
if (wanted.has('gallery')) import('./dev/gallery').then(m => m.openGallery());
// The engine and the start picture come first, the game behind them.
else new GameMain(import('./game'));
if (screen) import('./dev/screen').then(m => m.showScreen(screen));
