import { GameMain } from './Modules/Common/GameMain';

// The engine and the start picture come first, the game behind them.
if (import.meta.env.DEV && location.search.startsWith('?gallery')) import('./dev/gallery').then(m => m.openGallery());
else new GameMain(import('./game'));
