import { GameMain } from './Modules/Common/GameMain';

// The engine and the start picture come first, the game behind them.
new GameMain(import('./game'));
